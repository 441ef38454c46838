import type { MarketType } from '@/constants';
import type { ShareholderRecord } from '@/utils/companyRecords';
import * as disclosureCalendar from '@/utils/disclosureCalendar';
import * as holdersCapital from '@/utils/holdersCapital';
import { StringUtil } from '@/utils/StringUtil';

import { getTableCsvContent } from './getTableCsvContent';

const SUBSTANTIAL_SHAREHOLDING_RATIO = 0.05;
const SAME_HOLDER_SHARES = 100;

/** Nominees who hold for others. */
const CLEARING_NOMINEES = [
  '香港中央结算有限公司',
  '香港中央结算(代理人)有限公司',
  '香港中央结算代理人有限公司',
  '香港中央结算代理人有限公司/香港中央结算有限公司',
];

/** The substantial holders, whose shares don't really circulate. */
function getMarketANotEffectiveShareholders<T extends ShareholderRecord>(
  holders: readonly T[],
  { capitalization }: { capitalization: number },
): T[] {
  const isSubstantial = (holdings: number | null | undefined) =>
    Number(holdings) / capitalization >= SUBSTANTIAL_SHAREHOLDING_RATIO;
  return holders.filter(
    ({ notInMarket, name = '', holdings, majority }) =>
      !notInMarket &&
      !CLEARING_NOMINEES.includes(name) &&
      (isSubstantial(holdings) || isSubstantial(majority?.holdings)),
  );
}

/** Takes shares of other markets out of the holdings; changes the holders. */
function correctHoldingsOfNolimitShareholders(holders: readonly ShareholderRecord[], market: MarketType): void {
  for (const holder of holders) {
    if (holder.shareholdingsH && holder.shareholdingsH === holder.otherShareholdings) delete holder.shareholdingsH;
    const { holdings, shareholdingsH = 0, otherShareholdings = 0, marketTypes = [] } = holder;
    const elsewhere = shareholdingsH + otherShareholdings;
    if (!elsewhere) {
      holder.notInMarket = !marketTypes.includes(market);
      continue;
    }
    const rest = (holdings ?? 0) - elsewhere;
    if (rest <= 0) holder.notInMarket = true;
    if (!holder.notInMarket) holder.holdings = rest;
  }
}

/** Whether entries of two reports are of one holder. */
function isSame(name: string, holdings: number, otherName: string, otherHoldings: number): boolean {
  if (Math.abs(holdings - otherHoldings) >= SAME_HOLDER_SHARES) return false;
  const [first = '', ...others] = name.split(/[—－-]/);
  const getKey = StringUtil.getStringWithRemovedMeaningless;
  return StringUtil.isSimilarText(getKey(others.length ? others.join('') : first), getKey(otherName));
}

/** Holders of mainland companies: against the share capital, and by when they are published. */
export const ShareholdersUtil = {
  ...disclosureCalendar,
  ...holdersCapital,
  getMarketANotEffectiveShareholders,
  correctHoldingsOfNolimitShareholders,
  isSame,
  getTableCsvContent,
};
