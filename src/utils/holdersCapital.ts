import dayjs from 'dayjs';
import { sumBy } from 'es-toolkit';

import type { CapitalStructureRecord, ShareholderRecord } from './companyRecords';
import { groupToMap } from './groupToMap';
import { SortedListUtil } from './SortedListUtil';

/** The share capital that the holdings of a report are measured against, by company and time of the report. */
export type CapitalStructureMap = Map<number, Map<number, CapitalStructureRecord>>;

type Holder = ShareholderRecord & { stockId: number; date: Date; holdings: number };
type HolderListType = 'majority' | 'nolimit';
interface ListedStock {
  _id: number;
  ipoDate?: Date;
}

const DAY_MS = 86_400_000;
const SAFE_DAYS = 15;
/** Longest wait for a capital that can hold what the unrestricted holders own. */
const LONG_WAIT_MONTHS = 3;
/** A better fitting capital counts only when it really differs. */
const TOLERANCE = 0.02;

export const getSafeShareholdersDiffDays = (): number => SAFE_DAYS;

const getTime = ({ date }: { date: Date }): number => date.getTime();
const sumHoldings = (holders: readonly Holder[]): number => sumBy([...holders], ({ holdings }) => holdings);

export const _getCapitalization = (record: CapitalStructureRecord, type: HolderListType): number =>
  (type === 'majority' ? record.capitalization : record.outstandingSharesA) ?? 0;

/** Those of a window, oldest first; the lists are newest first. */
const getWindow = (
  records: readonly CapitalStructureRecord[],
  start: number,
  end = start + SAFE_DAYS * DAY_MS,
): CapitalStructureRecord[] => records.filter(({ date }) => date.getTime() >= start && date.getTime() <= end).reverse();

const findNewestUntil = (records: readonly CapitalStructureRecord[], date: Date): CapitalStructureRecord | undefined =>
  SortedListUtil.getLteItemFromSortedList(records, 'desc', { date }, (record) => record.date);

function findForMajority(
  records: readonly CapitalStructureRecord[],
  holders: readonly Holder[],
  time: number,
  ipoDate: Date | undefined,
): CapitalStructureRecord | undefined {
  const date = new Date(time);
  const isBeforeIpo = ipoDate && time < ipoDate.getTime() && time > ipoDate.getTime() - SAFE_DAYS * DAY_MS;
  const found =
    findNewestUntil(records, date) ??
    (isBeforeIpo
      ? SortedListUtil.getGteItemFromSortedList(records, 'desc', { date }, (record) => record.date)
      : undefined);
  if (!found) {
    console.error('No share capital for the holders of a report', { stockId: holders[0]?.stockId, ipoDate, date });
    return undefined;
  }
  const total = sumHoldings(holders);
  if (total < found.capitalization) return found;
  return getWindow(records, time).find((record) => record.date > found.date && record.capitalization > total);
}

function findForNolimit(
  records: readonly CapitalStructureRecord[],
  holders: readonly Holder[],
  time: number,
  known: CapitalStructureRecord | undefined,
): CapitalStructureRecord | undefined {
  const found = known ?? findNewestUntil(records, new Date(time));
  if (!found) return undefined;
  const total = sumHoldings(holders.filter(({ notInMarket }) => !notInMarket));
  if (total < _getCapitalization(found, 'nolimit')) return found;
  const holdsAll = (record: CapitalStructureRecord) => _getCapitalization(record, 'nolimit') > total;
  const nextDays = getWindow(records, time).filter(holdsAll);
  return (
    nextDays.find(({ date, capitalization }) => date > found.date && capitalization === found.capitalization) ??
    nextDays.find(({ date }) => date.getTime() > time) ??
    getWindow(records, time, dayjs(time).add(LONG_WAIT_MONTHS, 'month').valueOf()).find(holdsAll)
  );
}

/** Where several capitals can hold what a report lists, the one that keeps the ratio of the report before wins. */
export function _correctCapitalStructureInteligently(
  holders: readonly Holder[],
  records: readonly CapitalStructureRecord[],
  entries: Map<number, CapitalStructureRecord>,
  { type }: { type: HolderListType },
): void {
  const reports = [...groupToMap(holders, getTime)].reverse();
  reports.slice(1).forEach(([time, list], index) => {
    const [previousTime, previousList] = reports[index] as [number, Holder[]];
    const [previous, current] = [entries.get(previousTime), entries.get(time)];
    if (!previous || !current) return;
    const total = sumHoldings(list);
    const others = getWindow(records, time).filter(
      (record) => record !== current && _getCapitalization(record, type) > total,
    );
    const target = sumHoldings(previousList) / _getCapitalization(previous, type);
    const getDistance = (record: CapitalStructureRecord) => Math.abs(total / _getCapitalization(record, type) - target);
    const best = others.reduce((a, b) => (getDistance(b) < getDistance(a) ? b : a), current);
    const change = _getCapitalization(best, type) / _getCapitalization(current, type) - 1;
    if (Math.abs(change) > TOLERANCE) entries.set(time, best);
  });
}

export function getMajorityShareholdersStockIdTimeCapitalStructureMap(
  holders: readonly Holder[],
  records: readonly CapitalStructureRecord[],
  stocks: readonly ListedStock[],
): CapitalStructureMap {
  const result: CapitalStructureMap = new Map();
  const recordsOfStocks = groupToMap(records, ({ stockId }) => stockId);
  for (const [stockId, ownHolders] of groupToMap(holders, (holder) => holder.stockId)) {
    const ownRecords = recordsOfStocks.get(stockId);
    if (!ownRecords) continue;
    const ipoDate = stocks.find(({ _id }) => _id === stockId)?.ipoDate;
    const entries = new Map<number, CapitalStructureRecord>();
    for (const [time, list] of groupToMap(ownHolders, getTime)) {
      const record = findForMajority(ownRecords, list, time, ipoDate);
      if (record) entries.set(time, record);
    }
    if (!entries.size) continue;
    _correctCapitalStructureInteligently(ownHolders, ownRecords, entries, { type: 'majority' });
    result.set(stockId, entries);
  }
  return result;
}

export function getNolimitShareholdersStockIdTimeCapitalStructureMap(
  majorityHolders: readonly Holder[],
  nolimitHolders: readonly Holder[],
  records: readonly CapitalStructureRecord[],
  stocks: readonly ListedStock[],
): CapitalStructureMap {
  if (!majorityHolders.length || !nolimitHolders.length || !records.length) return new Map();
  const result = getMajorityShareholdersStockIdTimeCapitalStructureMap(majorityHolders, records, stocks);
  const recordsOfStocks = groupToMap(records, ({ stockId }) => stockId);
  for (const [stockId, ownHolders] of groupToMap(nolimitHolders, (holder) => holder.stockId)) {
    const ownRecords = recordsOfStocks.get(stockId);
    if (!ownRecords) continue;
    const entries = result.get(stockId) ?? new Map<number, CapitalStructureRecord>();
    for (const [time, list] of groupToMap(ownHolders, getTime)) {
      const record = findForNolimit(ownRecords, list, time, entries.get(time));
      if (record) entries.set(time, record);
      else entries.delete(time);
    }
    if (!entries.size) continue;
    _correctCapitalStructureInteligently(ownHolders, ownRecords, entries, { type: 'nolimit' });
    result.set(stockId, entries);
  }
  return result;
}
