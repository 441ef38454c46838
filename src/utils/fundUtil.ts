import dayjs from 'dayjs';

import { EXCHANGE_TYPE, FUND_SECOND_LEVEL, HOT_METRICS_NAMES_RANK_CONFIG, LOCALE } from '@/constants';

interface FundRules {
  __csrcFundId?: string | number;
  masterFundFlag?: boolean;
  lofFundFlag?: boolean;
  closedEnd?: boolean;
  exchange?: string;
  fundSecondLevel?: string;
  name?: string | Partial<Record<string, string>>;
}

interface NetValuePoint {
  date: Date;
  netValue: number;
}

/** Largest rise between two net values that still is a real move. */
const MAX_RISE = { usual: 0.24, qdii: 0.3, afterGap: 0.36 };
const GAP_DAYS = 7;

function isQdii({ fundSecondLevel, name }: FundRules): boolean {
  const chineseName = typeof name === 'string' ? name : name?.[LOCALE.CMN_HANS_CN];
  return fundSecondLevel === FUND_SECOND_LEVEL.QDII || Boolean(chineseName?.includes('QDII'));
}

export const fundUtil = {
  HOT_METRICS_NAMES_RANK_CONFIG,

  /** A share class beside the fund's main one. */
  isSlaveFund: ({ __csrcFundId, masterFundFlag }: FundRules): boolean => Boolean(__csrcFundId) && !masterFundFlag,

  /** Has a price of its own beside its net value. */
  isListed: ({ exchange }: FundRules): boolean => exchange === EXCHANGE_TYPE.SH || exchange === EXCHANGE_TYPE.SZ,

  /** Traded on an exchange and over the counter. */
  isBothHaveEtAndOtcShares: ({ lofFundFlag, closedEnd, exchange }: FundRules): boolean =>
    Boolean(lofFundFlag) || (Boolean(closedEnd) && exchange !== EXCHANGE_TYPE.JJ),

  /** A net value that rose more than a fund can between two dates. */
  isAbnoramlTransaction(fund: FundRules, point: NetValuePoint, previous: NetValuePoint | undefined): boolean {
    if (!previous) return false;
    const isAfterGap = dayjs(point.date).diff(previous.date, 'day') > GAP_DAYS;
    const limit = isAfterGap ? MAX_RISE.afterGap : isQdii(fund) ? MAX_RISE.qdii : MAX_RISE.usual;
    return point.netValue / previous.netValue - 1 > limit;
  },
};
