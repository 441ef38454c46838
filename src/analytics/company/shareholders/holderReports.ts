import { sumBy } from 'es-toolkit';

import type { ReportType } from '@/constants';
import { groupToMap } from '@/utils/groupToMap';
import { SortedListUtil } from '@/utils/SortedListUtil';

import type { ComparableReport, ComparedShareholder } from './compareHolders';

interface ConcertGroup {
  holdings: number;
  ratio: number;
}

export interface ListedShareholder extends ComparedShareholder {
  /** Of all shares. */
  holdingsToTotalCapitalizationRatio?: number;
}

/** Who held a company at the end of a quarter. */
export interface ShareholdersReport extends ComparableReport<ListedShareholder> {
  /** What the list is measured against: all shares, or those of a market that circulate. */
  capitalization?: number;
  totalHoldings?: number;
  topTenShareholdingsHoldings?: number;
  /** Of funds that hold the company. */
  count?: number;
  totalHoldingsRatio?: number;
  topTenShareholdingsHoldingsRatio?: number;
  /** By the name of the group. */
  relationGroupDataMap?: Map<unknown, ConcertGroup>;
}

export interface HolderPrice {
  date: Date;
  sp?: number | null;
}

export interface HolderStatement {
  date: Date;
  reportType?: ReportType;
}

export const getRatio = (part: number | null | undefined, whole: number | undefined): number | undefined =>
  part == null || !whole ? undefined : part / whole;

/** Adds to each report what its holders own of the company, alone and in concert; the prices are oldest first. */
export function measureHolders(reports: readonly ShareholdersReport[], prices: readonly HolderPrice[]): void {
  for (const report of reports) {
    const { capitalization, totalCapitalization, shareholders } = report;
    report.totalHoldingsRatio = getRatio(report.totalHoldings, capitalization);
    report.topTenShareholdingsHoldingsRatio = getRatio(report.topTenShareholdingsHoldings, capitalization);
    const price = SortedListUtil.getLteItemFromSortedList(prices, 'asc', report, ({ date }) => date)?.sp;
    for (const holder of shareholders) {
      const { holdings, notInMarket } = holder;
      holder.holdingsRatio = notInMarket ? 0 : getRatio(holdings, capitalization);
      holder.holdingsToTotalCapitalizationRatio = notInMarket ? 0 : getRatio(holdings, totalCapitalization);
      if (holdings && price) holder.marketCap ??= holdings * price;
    }
    const inConcert = shareholders.filter(({ concertPeopleRelationsGroup }) => concertPeopleRelationsGroup != null);
    const groups = groupToMap(inConcert, ({ concertPeopleRelationsGroup }) => concertPeopleRelationsGroup);
    report.relationGroupDataMap = new Map(
      [...groups].map(([name, members]) => [
        name,
        {
          holdings: sumBy(members, ({ holdings }) => holdings ?? 0),
          ratio: sumBy(members, ({ holdingsToTotalCapitalizationRatio }) => holdingsToTotalCapitalizationRatio ?? 0),
        },
      ]),
    );
  }
}
