import { sumBy } from 'es-toolkit';

import { DIVIDEND_TYPE } from '@/constants';

import { getNetProfit } from './buildDividendModel';
import type { AnnualDividendGroup, DividendRecord, FsReportRecord } from './dividendRecords';

const isPhysical = ({ type }: DividendRecord): boolean => type === DIVIDEND_TYPE.PHYSICAL;

export const isPaidInCash = ({ dividend = 0, abortedDate }: DividendRecord): boolean => dividend > 0 && !abortedDate;

const paysAnything = (record: DividendRecord): boolean =>
  isPhysical(record) ||
  Number(record.dividend) > 0 ||
  Number(record.bonusSharesFromProfit) > 0 ||
  Number(record.bonusSharesFromCapitalReserve) > 0;

/** What a report's dividends are of its profit; nothing where that says nothing. */
export function computeAnnualDividendRatio(
  report: FsReportRecord,
  dividends: readonly DividendRecord[],
): number | undefined {
  const { t, t_o } = getNetProfit(report);
  const paid = dividends.filter(isPaidInCash);
  const currencies = new Set(dividends.map(({ currency }) => currency));
  const isOfReport = currencies.size === 1 && currencies.has(report.currency);
  const ratio = isOfReport
    ? sumBy(paid, ({ originalValue = 0 }) => originalValue) / Number(t_o)
    : sumBy(paid, ({ value = 0 }) => value) / Number(t);
  return Number.isFinite(ratio) && ratio >= 0 ? ratio : undefined;
}

function getDividendRatio(record: DividendRecord): number {
  const { ownerFs, currency, originalValue, value } = record;
  const { t, t_o } = getNetProfit(ownerFs);
  if (isPhysical(record) || !(Number(t) > 0)) return 0;
  const ratio = currency === ownerFs?.currency ? Number(originalValue) / Number(t_o) : Number(value) / Number(t);
  return Number.isFinite(ratio) ? ratio : 0;
}

export interface ShownDividend extends DividendRecord {
  dividendRatio: number;
  isPhysical: boolean;
  /** The report that it was announced with. */
  matchedFs?: FsReportRecord;
}

export interface DividendYear {
  annualFs: FsReportRecord;
  records: ShownDividend[];
  /** The company decided to pay nothing. */
  noDividend: boolean;
  annualDividendRatio: number;
}

/** The plans worth showing, by annual report. */
export function getDividendYears(
  groups: readonly AnnualDividendGroup[],
  reports: readonly FsReportRecord[],
): DividendYear[] {
  return groups.map(({ annualFs, dividendYearList }) => {
    const paying = dividendYearList.filter(paysAnything);
    const noDividend = !paying.length && dividendYearList.length > 0;
    const records = (noDividend ? dividendYearList.slice(0, 1) : paying).map((record) => ({
      ...record,
      isPhysical: isPhysical(record),
      dividendRatio: getDividendRatio(record),
      matchedFs:
        record.fsEndDate &&
        reports.find(
          ({ firstReportDate, fsEndDate }) =>
            firstReportDate.getTime() === record.accurateDate?.getTime() &&
            fsEndDate?.getTime() === record.fsEndDate?.getTime(),
        ),
    }));
    const counted = records.filter(({ abortedDate }) => !abortedDate);
    return { annualFs, records, noDividend, annualDividendRatio: sumBy(counted, ({ dividendRatio }) => dividendRatio) };
  });
}
