import '@/analytics/shared/sharedTexts';
import type { StockRecord } from '@/api/types';
import { PROFIT_STATEMENT_ITEM } from '@/constants';
import type { MessageKey } from '@/i18n/MessageKey';
import { I18nMarker } from '@/i18n/translate';
import { getCompanyFsConfig } from '@/metrics/getCompanyFsConfig';

import '../iiTexts';

const {
  NET_PROFIT_ATTRIBUTABLE_TO_ORDINARY_SHAREHOLDERS_OF_PARENT_COMPANY: NET_PROFIT,
  DIVIDEND_AMOUNT,
  FINANCING_AMOUNT_ON_MARKET,
  DIVIDEND_AMOUNT_ON_MARKET,
} = PROFIT_STATEMENT_ITEM;

interface Item {
  item: string;
  label: MessageKey;
}

/** What dividends are compared with. */
export interface PayoutSettings {
  base: Item;
  dividend: Item;
  ratioLabel: MessageKey;
}

/** The dividends of an index's or industry's members against their profit, or against the money that they raised. */
export function getPayoutSettings(isFinancing: boolean, { areaCode, fsTableType }: StockRecord): PayoutSettings {
  const items = getCompanyFsConfig(areaCode)[fsTableType]?.ps;
  const describe = (item: string): Item => ({ item, label: (items?.[item]?.label ?? item) as MessageKey });
  return isFinancing
    ? {
        base: describe(FINANCING_AMOUNT_ON_MARKET),
        dividend: describe(DIVIDEND_AMOUNT_ON_MARKET),
        ratioLabel: I18nMarker('A stock-Dividend to financing ratio'),
      }
    : {
        base: describe(NET_PROFIT),
        dividend: { item: DIVIDEND_AMOUNT, label: I18nMarker('dividend amount') },
        ratioLabel: I18nMarker('dividend percentage'),
      };
}
