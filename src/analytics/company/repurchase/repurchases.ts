import type { StockRecord } from '@/api/types';
import { ANNOUNCEMENT_CHANNEL, DISPLAY_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';

import { sumPurchasedRatioAcrossPlans } from './sumPurchasedRatioAcrossPlans';

/** What a company bought back of its own shares on one day. */
export interface Repurchase {
  _id: string;
  date: Date;
  methodOfPurchase: string;
  highestPrice?: number;
  lowestPrice?: number;
  avgPrice?: number;
  num: number;
  totalPaid: number;
  totalSharesForCancellation?: number;
  totalSharesForTreasury?: number;
  currency: string;
  candlestick?: { volume?: number };
  numPurchasedInYearSinceResolution?: number;
  amountPurchasedInYearSinceResolution?: number;
  ratioPurchasedSinceResolution: number;
}

export const { EXCHANGE, OTHERS } = ANNOUNCEMENT_CHANNEL;
export const METHODS: string[] = [EXCHANGE, OTHERS];

/** Amount and part of the capital in words. */
function summarise({ currency }: StockRecord, repurchases: readonly Repurchase[]) {
  const total = repurchases.reduce((sum, { totalPaid }) => sum + totalPaid, 0);
  return {
    amount: formatLocal(total, { displayType: DISPLAY_TYPE.NUMBER_LARGE, unit: $t(currency) }),
    ratio: formatLocal(sumPurchasedRatioAcrossPlans([...repurchases].reverse()), {
      displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE,
    }),
  };
}

/**
 * Of the purchases on the exchange, newest first: the whole period, and this year when the period began before it. The
 * others have no ratios.
 */
export function summariseRepurchases(stock: StockRecord, repurchases: readonly Repurchase[], startDate: Date) {
  if (repurchases[0]?.methodOfPurchase !== EXCHANGE) return undefined;
  const yearStart = AreaTimeUtil.toAreaTime(new Date(), stock.areaCode).startOf('year').toDate();
  return {
    period: summarise(stock, repurchases),
    thisYear:
      startDate < yearStart
        ? summarise(
            stock,
            repurchases.filter(({ date }) => date >= yearStart),
          )
        : undefined,
  };
}
