import { SETTINGS_GROUP_TYPE, STOCK_TYPE } from '@/constants';

export const FUND_TABLE = { areaCode: 'cn', stockType: STOCK_TYPE.FUND } as const;

export const FOLLOWED_FUND_TABLE = { ...FUND_TABLE, groupType: SETTINGS_GROUP_TYPE.FOLLOWED_FUND } as const;
