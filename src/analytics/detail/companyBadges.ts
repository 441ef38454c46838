import type { StockRecord } from '@/api/types';
import { MARKET_TYPE } from '@/constants';
import { I18nMarker } from '@/i18n/translate';
import { MutualMarketUtil } from '@/utils/MutualMarketUtil';

interface Badge {
  /** Message key. */
  text: string;
  variant: string;
}

function getConnectBadge(stock: StockRecord): Badge[] {
  const isConnected = MutualMarketUtil.getMutualMarket(stock) !== undefined;
  if (!isConnected && !stock.mutualMarketSellOnlyFlag) return [];
  const connected = stock.mutualMarketsBuySuspendedFlag ? 'text-bg-danger' : 'text-bg-success';
  return [{ text: I18nMarker('connect'), variant: isConnected ? connected : 'text-bg-secondary' }];
}

/** What can be done with a share: the cross-border connect, margin trading, short selling. */
export function getCompanyBadges(stock: StockRecord): Badge[] {
  const { market, marginTradingAndSecuritiesLendingFlag, shortSellingFlag } = stock;
  return [
    ...getConnectBadge(stock),
    ...(market === MARKET_TYPE.A && marginTradingAndSecuritiesLendingFlag
      ? [{ text: I18nMarker('SMT'), variant: 'text-bg-danger' }]
      : []),
    ...(market === MARKET_TYPE.H && shortSellingFlag ? [{ text: I18nMarker('SS'), variant: 'text-bg-danger' }] : []),
  ];
}
