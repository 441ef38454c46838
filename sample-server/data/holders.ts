import { sumBy } from 'es-toolkit';

import { groupToMap } from '@/utils/groupToMap';

import type { Day } from './calendar';
import { addMonths, getToday, splitDay, toDay } from './calendar';
import type { Company } from './companies';
import { getMainShare } from './companies';
import { findCapitalRecord } from './company-capital';
import { getFundPositions } from './fund-positions';
import { fundCollections } from './funds';
import type { FindHolders, Holder } from './large-holders';
import { followLargeHolders } from './large-holders';
import { round } from './random';
import { getReports } from './reports';

export type HolderList = 'majority' | 'nolimit' | 'fund' | 'fund-collection' | 'institution';

/** Older lists of holders aren't on record. */
const FIRST_REPORT = toDay(2012, 1, 1);
const FIRST_FUND_REPORT = addMonths(getToday(), -36);
const TOP = 10;

/** The reports of a first and third quarter name the ten largest positions of each fund only. */
function getNamedPositions(company: Company, day: Day) {
  const isHalfYear = splitDay(day).month % 6 === 0;
  return getFundPositions(company, day).filter(({ rank }) => isHalfYear || rank <= TOP);
}

const getFunds = (company: Company, day: Day): Holder[] =>
  getNamedPositions(company, day).map(({ fund, shares, part, rank }) => {
    const { stockType, tickerId, stockCode, exchange, shortName } = fund;
    return {
      ...{ name: shortName, stockType, tickerId, stockCode, exchange },
      holdings: shares,
      marketCapRank: rank,
      netValueRatio: part,
      managers: fund.managers.map(({ name }) => ({ name })),
    };
  });

const getFundCompanies = (company: Company, day: Day): Holder[] => {
  const positions = groupToMap(getNamedPositions(company, day), ({ fund }) => fund.collection);
  return fundCollections.map((collection) => ({
    name: collection.name,
    holdings: sumBy(positions.get(collection) ?? [], ({ shares }) => shares),
  }));
};

function followHolders(company: Company, list: HolderList): FindHolders {
  if (list === 'fund') return (day) => getFunds(company, day);
  if (list === 'fund-collection') return (day) => getFundCompanies(company, day);
  return followLargeHolders(company, list);
}

/** The holders of a company at the end of each quarter, or of the newest ones, oldest first. */
export function getHolderReports(share: Company, list: HolderList, count = Infinity) {
  const company = getMainShare(share);
  // The free B shares have holders of their own.
  const isOfB = share.market === 'b' && list === 'nolimit';
  const findHolders = followHolders(company, isOfB ? 'institution' : list);
  const first = Math.max(company.startDay, list.startsWith('fund') ? FIRST_FUND_REPORT : FIRST_REPORT);
  const days = getReports(company).flatMap(({ day }) => (day >= first ? day : []));
  return days.slice(-count).map((day) => {
    const state = findCapitalRecord(company, day);
    const total = state?.capitalization ?? 0;
    const free = isOfB ? state?.outstandingSharesB : state?.outstandingSharesA;
    const measured = list === 'majority' ? total : (free ?? total);
    const holders = findHolders(day, isOfB ? measured : total, days.indexOf(day))
      .filter(({ holdings }) => holdings)
      .map((holder): Holder => ({ ...holder, holdingsToTotalCapitalization: round(holder.holdings / total, 6) }))
      .sort((a, b) => b.holdings - a.holdings);
    const shown = list === 'fund' ? holders : holders.slice(0, TOP);
    const sum = (rows: Holder[]) => sumBy(rows, ({ holdings, notInMarket }) => (notInMarket ? 0 : holdings));
    return {
      day,
      capitalization: measured,
      totalCapitalization: total,
      totalHoldings: sum(shown),
      topTenShareholdingsHoldings: sum(holders.slice(0, TOP)),
      count: shown.length,
      shareholders: shown,
    };
  });
}

/** What somebody has of all shares and of the free ones, if he is among the largest holders. */
export function getHeldParts(company: Company, name: string): Partial<Record<'majority' | 'nolimit', number>> {
  const parts = (['majority', 'nolimit'] as const).flatMap((list) => {
    const [report] = getHolderReports(company, list, 1);
    const holder = report?.shareholders.find((shareholder) => shareholder.name === name);
    return report && holder ? [[list, round(holder.holdings / report.capitalization)]] : [];
  });
  return Object.fromEntries(parts) as ReturnType<typeof getHeldParts>;
}
