import { I18nMarker } from '@/i18n/translate';
import {
  FUND_FLAG,
  FUND_SECOND_LEVEL,
  FUND_SPECIAL_TYPE,
  FUND_TRADING_TYPE,
  FUND_TRADING_TYPE_EXCHANGES,
} from '@/constants';
import { FUND_SECOND_LEVEL_LABELS, FUND_TRADING_TYPE_LABELS } from '@/i18n/labels/securities';
import type { QueryField } from '@/pages/useQueryState';
import { FormUtil } from '@/utils/FormUtil';

import './fundTexts';

export interface FundFilter {
  fundLevel: string;
  fundTradingType: string;
  fundTypeFlag: string;
}

const LEVELS = ['all', ...Object.values(FUND_SECOND_LEVEL), FUND_SPECIAL_TYPE.MUTUAL_RECOGNITION] as const;
const TRADING_TYPES = ['all', FUND_TRADING_TYPE.EXCHANGE_TRADED, FUND_TRADING_TYPE.OTC] as const;
const FLAGS = ['all', FUND_FLAG.INDEX, FUND_FLAG.ACTIVE] as const;

const LEVEL_LABELS = {
  ...FUND_SECOND_LEVEL_LABELS,
  [FUND_SPECIAL_TYPE.MUTUAL_RECOGNITION]: I18nMarker('mutual-recognition'),
};
const FLAG_LABELS = { [FUND_FLAG.INDEX]: I18nMarker('index fund'), [FUND_FLAG.ACTIVE]: I18nMarker('active fund') };

const translate = { translate: true };

export const getFundFilterOptions = () => ({
  fundLevel: FormUtil.getFormOptions<string>(LEVELS, LEVEL_LABELS, translate),
  fundTradingType: FormUtil.getFormOptions<string>(TRADING_TYPES, FUND_TRADING_TYPE_LABELS, translate),
  fundTypeFlag: FormUtil.getFormOptions<string>(FLAGS, FLAG_LABELS, translate),
});

/** Kept until the app is closed, for each page by itself. */
export function createFundFilterFields(
  namespace: string,
  defaultLevel: (typeof LEVELS)[number],
): { [K in keyof FundFilter]: QueryField<string> } {
  const storeConfig = { type: 'session', namespace } as const;
  const toField = (allow: readonly string[], defaultValue = 'all'): QueryField<string> => ({
    type: 'text',
    defaultValue,
    allow,
    storeConfig,
  });
  return {
    fundLevel: toField(LEVELS, defaultLevel),
    fundTradingType: toField(TRADING_TYPES),
    fundTypeFlag: toField(FLAGS),
  };
}

/** Only equity funds are told apart by the way that they choose their holdings. */
export const hasTypeFlag = ({ fundLevel }: Pick<FundFilter, 'fundLevel'>): boolean =>
  fundLevel === FUND_SECOND_LEVEL.COMPANY;

/** The choices as the services take them; what isn't set is left out. */
export function toFundFields(filter: FundFilter) {
  const { fundLevel, fundTradingType, fundTypeFlag } = filter;
  const isSpecial = fundLevel === FUND_SPECIAL_TYPE.MUTUAL_RECOGNITION;
  const exchanges = (FUND_TRADING_TYPE_EXCHANGES as Partial<Record<string, readonly string[]>>)[fundTradingType];
  return {
    ...(isSpecial ? { fundFirstLevel: fundLevel } : { fundSecondLevel: fundLevel }),
    ...(exchanges && { exchanges }),
    ...(hasTypeFlag(filter) && fundTypeFlag !== 'all' && { fundFlags: [fundTypeFlag] }),
  };
}
