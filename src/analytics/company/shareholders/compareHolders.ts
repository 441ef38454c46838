import { cloneDeep, round } from 'es-toolkit';

import type { GRANULARITY, ReportType, ValueOf } from '@/constants';
import { AREA_CODE, GRANULARITY_REPORT_TYPES, HOLDING_CHANGE, SHAREHOLDERS_LIST_STRATEGY } from '@/constants';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';
import type { ShareholderRecord } from '@/utils/companyRecords';
import { StringUtil } from '@/utils/StringUtil';

export type HoldingChange = ValueOf<typeof HOLDING_CHANGE>;
type StrategyType = ValueOf<typeof SHAREHOLDERS_LIST_STRATEGY>;
export type ReportGranularity = keyof typeof GRANULARITY_REPORT_TYPES & ValueOf<typeof GRANULARITY>;
type StrategyField = 'holdings' | 'marketCap';
type AssistStrategyField = 'holdingsToTotalCapitalization';
type ChangeField = StrategyField | AssistStrategyField;
type Direction = 'prev' | 'next';

/** A holder with what became of his shares since the report before and until the next one. */
export interface ComparedShareholder extends ShareholderRecord {
  /** Of the measured capital. */
  holdingsRatio?: number;
  oldStatus?: HoldingChange;
  oldChangeHoldingsRatio?: number;
  newStatus?: HoldingChange;
  newChangeHoldingsRatio?: number;
}

export interface ComparableReport<T extends ComparedShareholder = ComparedShareholder> {
  date: Date;
  totalCapitalization?: number;
  shareholders: T[];
  idShareholderMap?: Map<unknown, T>;
  /** What the marks against the report before compare. */
  changeField?: ChangeField;
}

/** What shows that a holding has changed. */
interface ComparedFields {
  strategyField: StrategyField;
  /** Tells more where the company has issued shares. */
  assistStrategyField?: AssistStrategyField;
}

interface CompareOptions {
  shareholderChangeStatus?: HoldingChange | 'all';
  granularity?: ReportGranularity;
  /** Only interim and annual reports list every holder. */
  hasFundHolding?: boolean;
}

const { NEW, CLEAR, SAME, INCREASE, DECREASE } = HOLDING_CHANGE;

const SHARES_PER_LOT = 100;

const COMPANY_FIELDS: ComparedFields = {
  strategyField: 'holdings',
  assistStrategyField: 'holdingsToTotalCapitalization',
};

function getNameKey(holder: ComparedShareholder): string {
  holder.name = StringUtil.fullToHalfWidth(holder.name ?? '') as string;
  return StringUtil.getStringWithRemovedMeaningless(holder.name).toLocaleLowerCase();
}

/** Whether two entries of neighbouring reports are one holder whose name was written differently. */
function isSameHolder(
  holder: ComparedShareholder,
  key: string,
  other: ComparedShareholder,
  otherKey: string,
  { strategyField, assistStrategyField }: ComparedFields,
): boolean {
  const difference = Math.abs(Number(holder[strategyField]) - Number(other[strategyField]));
  const [ratio, otherRatio] = [holder, other].map((entry) => assistStrategyField && entry[assistStrategyField]);
  const hasSameRatio = ratio != null && otherRatio != null && round(ratio, 4) === round(otherRatio, 4);
  if (!(difference < SHARES_PER_LOT) && !hasSameRatio) return StringUtil.isSimilarText(key, otherKey, 0.05);
  if (difference !== 0) return StringUtil.isSimilarText(key, otherKey, 0);
  if (otherKey && (key.includes(otherKey) || otherKey.includes(key))) return true;
  return StringUtil.isSimilarText(key, otherKey, 0.1);
}

/** Changes between a holder's entries: by the ratio that the server gives, else in hundreds. */
function getDifference(newer: ComparedShareholder, older: ComparedShareholder, field: ChangeField): number {
  const difference = Number(newer[field]) - Number(older[field]);
  return field === 'holdingsToTotalCapitalization' ? round(difference, 4) : Math.round(difference / SHARES_PER_LOT);
}

/** None where one of the reports lacks the number. */
function getStatus(difference: number): HoldingChange | undefined {
  if (Number.isNaN(difference)) return undefined;
  return difference > 0 ? INCREASE : difference < 0 ? DECREASE : SAME;
}

const getRatioChange = (newer: ComparedShareholder, older: ComparedShareholder): number =>
  Number(newer.holdingsRatio) - Number(older.holdingsRatio);

/** Oldest first, also for report dates without a list; the given reports stay as they are. */
export function getCompnayShareholdersTableColumnList<T extends ComparableReport>(
  reports: readonly T[],
  fsRecords: readonly { date: Date; reportType?: ReportType }[],
  { shareholderChangeStatus = 'all', granularity, hasFundHolding }: CompareOptions = {},
): (T | ComparableReport)[] {
  const reportsByTime = new Map(cloneDeep([...reports]).map((report) => [report.date.getTime(), report]));
  const reportTypes = new Map(fsRecords.map(({ date, reportType }) => [date.getTime(), reportType]));
  const first = reports[0]?.date.getTime() ?? -Infinity;
  const times = [...reportsByTime.keys(), ...[...reportTypes.keys()].filter((time) => time >= first)];
  const isKept = (time: number) => {
    const reportType = reportTypes.get(time);
    const kept: readonly string[] | undefined = granularity && GRANULARITY_REPORT_TYPES[granularity];
    return !kept || (reportType !== undefined && kept.includes(reportType));
  };
  const columns = [...new Set(times)]
    .filter(isKept)
    .sort((a, b) => a - b)
    .map((time) => reportsByTime.get(time) ?? { date: new Date(time), shareholders: [] });
  parseCompanyShareholdersListId(columns, COMPANY_FIELDS);
  const strategyType = hasFundHolding
    ? SHAREHOLDERS_LIST_STRATEGY.FIXED_ITEMS_ON_INTERIM_AND_ANNUAL_REPORT
    : SHAREHOLDERS_LIST_STRATEGY.FIXED_ITEMS_ON_EACH_REPORT;
  const marked = parseShareholdersList(columns, { strategyType, ...COMPANY_FIELDS });
  return filterByShareholderChangeStatus(marked, shareholderChangeStatus);
}

/** Gives every holder an id that lasts from report to report. */
export function parseCompanyShareholdersListId(reports: readonly ComparableReport[], fields: ComparedFields): void {
  const lists = [...reports].sort((a, b) => b.date.getTime() - a.date.getTime()).map((report) => report.shareholders);
  const ids = new Map<string, unknown>();
  let count = 0;
  const createId = () => `holder-${++count}`;

  for (const holders of lists) {
    const known = new Set<unknown>();
    for (const holder of holders) {
      const key = getNameKey(holder);
      if (holder.id == null) continue;
      if (known.has(holder.id)) holder.id = createId();
      known.add(holder.id);
      ids.set(key, holder.id);
    }
  }
  lists.forEach((holders, index) => {
    const candidates = (lists[index - 1] ?? []).map((other) => ({ other, otherKey: getNameKey(other) }));
    for (const holder of holders) {
      const key = getNameKey(holder);
      if (!ids.has(key)) {
        const match = candidates.find(({ other, otherKey }) => isSameHolder(holder, key, other, otherKey, fields));
        ids.set(key, match?.other.id ?? createId());
      }
      holder.id = ids.get(key) as string;
    }
  });
}

/** Marks every holder against his entries in the neighbouring reports; oldest first. */
export function parseShareholdersList<T extends ComparableReport>(
  reports: readonly T[],
  { strategyType, strategyField, assistStrategyField }: ComparedFields & { strategyType: StrategyType },
): T[] {
  const sorted = [...reports].sort((a, b) => a.date.getTime() - b.date.getTime());
  for (const report of sorted) report.idShareholderMap = new Map(report.shareholders.map((item) => [item.id, item]));
  const find = (direction: Direction, holder: ComparedShareholder, index: number) =>
    _getCompareShareholder(direction, holder.id, index, sorted, strategyType);

  sorted.forEach((report, index) => {
    const older = sorted[index - 1];
    if (!older) return;
    report.changeField = strategyField;
    if (!assistStrategyField || older.totalCapitalization === report.totalCapitalization) return;
    // New shares for all: those who kept their part of the company have neither bought nor sold.
    const pairs = report.shareholders.flatMap((holder) => {
      const other = find('prev', holder, index);
      return other ? [[holder, other] as const] : [];
    });
    const changed = pairs.filter(([holder, other]) => getDifference(holder, other, strategyField) !== 0);
    const keptRatio = changed.filter(([holder, other]) => {
      const change = Number(holder[assistStrategyField]) - Number(other[assistStrategyField]);
      return Math.round(change / 10) === 0;
    });
    if (keptRatio.length > pairs.length - changed.length) report.changeField = assistStrategyField;
  });
  sorted.forEach((report, index) => {
    const next = sorted[index + 1];
    for (const holder of report.shareholders) {
      if (report.changeField) {
        _setStatus('prev', holder, find('prev', holder, index), report.changeField);
      }
      if (next?.changeField) {
        _setStatus('next', holder, find('next', holder, index), next.changeField);
      }
    }
  });
  return sorted;
}

/** The same holder in the nearest report that would list him. */
export function _getCompareShareholder(
  direction: Direction,
  id: unknown,
  index: number,
  reports: readonly ComparableReport[],
  strategyType: StrategyType,
): ComparedShareholder | undefined {
  const step = direction === 'prev' ? -1 : 1;
  for (let place = index + step; ; place += step) {
    const report = reports[place];
    const found = report?.idShareholderMap?.get(id);
    if (!report || found) return found;
    const isPartial =
      strategyType === SHAREHOLDERS_LIST_STRATEGY.FIXED_ITEMS_ON_INTERIM_AND_ANNUAL_REPORT &&
      AreaTimeUtil.toAreaTime(report.date, AREA_CODE.CN).quarter() % 2 === 1;
    if (report.shareholders.length && !isPartial) return undefined;
  }
}

export function _setStatus(
  direction: Direction,
  holder: ComparedShareholder,
  other: ComparedShareholder | undefined,
  field: ChangeField,
): void {
  if (direction === 'prev') {
    holder.oldStatus = other ? getStatus(getDifference(holder, other, field)) : NEW;
    if (other) holder.oldChangeHoldingsRatio = getRatioChange(holder, other);
  } else {
    holder.newStatus = other ? getStatus(getDifference(other, holder, field)) : CLEAR;
    if (other) holder.newChangeHoldingsRatio = getRatioChange(other, holder);
  }
}

export function filterByShareholderChangeStatus<T extends ComparableReport>(
  reports: T[],
  status: HoldingChange | 'all',
): T[] {
  if (status === 'all') return reports;
  const field = status === CLEAR ? 'newStatus' : 'oldStatus';
  for (const report of reports) report.shareholders = report.shareholders.filter((item) => item[field] === status);
  return reports;
}

/** How a holding has moved: by a ratio where the record has it, else by hundreds of shares. */
export function getShareholderChanges<T extends object>(
  holder: T,
  other: T,
  ratioField: keyof T,
  holdingsField: keyof T,
): { status: HoldingChange | undefined; changes: number } {
  const hasRatio = holder[ratioField] != null;
  const changes = hasRatio
    ? round(Number(holder[ratioField]) - Number(other[ratioField]), 4)
    : Math.round((Number(holder[holdingsField]) - Number(other[holdingsField])) / SHARES_PER_LOT);
  return { status: getStatus(changes), changes };
}
