import type { StockRecord } from '@/api/types';
import {
  BALANCE_SHEET_ITEM,
  EXPRESSION_CALCULATE_TYPE,
  FS_METRICS_NAME,
  FS_TABLE_TYPE,
  GRANULARITY,
} from '@/constants';
import { $t } from '@/i18n/translate';
import { getCompanyFsConfig } from '@/metrics/getCompanyFsConfig';
import { readPath } from '@/utils/readPath';

import '../companyTexts';
import type { StaffCard, StaffGroup, StaffLine } from './staffCards';

/** The figures of one annual report by period, table, field and kind of value. */
export interface StaffReport {
  date: Date;
}

const toBalanceSheet = (...codes: string[]): string[] => codes.map((code) => `bs.${code}`);

const NET_PROFIT = `m.${FS_METRICS_NAME.NET_PROFIT_PER_CAPITA}`;
const SALARIES = `m.${FS_METRICS_NAME.SALARIES_PER_CAPITA}`;
const STAFF = `bs.${BALANCE_SHEET_ITEM.EMPLOYEE_PROFILE_STAFF_NUMBER}`;
const EDUCATIONS = toBalanceSheet(
  BALANCE_SHEET_ITEM.EMPLOYEE_PROFILE_PHD_NUMBER,
  BALANCE_SHEET_ITEM.EMPLOYEE_PROFILE_MASTER_NUMBER,
  BALANCE_SHEET_ITEM.EMPLOYEE_PROFILE_BACHELOR_NUMBER,
  BALANCE_SHEET_ITEM.EMPLOYEE_PROFILE_JUNIOR_COLLEGE_NUMBER,
  BALANCE_SHEET_ITEM.EMPLOYEE_PROFILE_HIGH_SCHOOL_AND_BELOW_NUMBER,
);
const POSITIONS = toBalanceSheet(
  BALANCE_SHEET_ITEM.EMPLOYEE_PROFILE_PRODUCTION_STAFF_NUMBER,
  BALANCE_SHEET_ITEM.EMPLOYEE_PROFILE_SALES_PERSON_NUMBER,
  BALANCE_SHEET_ITEM.EMPLOYEE_PROFILE_TECHICAL_STAFF_NUMBER,
  BALANCE_SHEET_ITEM.EMPLOYEE_PROFILE_FINANCIAL_OFFICER_NUMBER,
  BALANCE_SHEET_ITEM.EMPLOYEE_PROFILE_ADMINISTRATION_STAFF_NUMBER,
  BALANCE_SHEET_ITEM.EMPLOYEE_PROFILE_OTHER_STAFF_NUMBER,
);

/** Banks and their kin have operating income, but no total. */
const getIncomeName = ({ fsTableType }: StockRecord): string =>
  `m.${
    fsTableType === FS_TABLE_TYPE.NON_FINANCIAL
      ? FS_METRICS_NAME.TOTAL_OPERATING_INCOME_PER_CAPITA
      : FS_METRICS_NAME.OPERATING_INCOME_PER_CAPITA
  }`;

export const getStaffMetricsNames = (stock: StockRecord): string[] => [
  getIncomeName(stock),
  NET_PROFIT,
  SALARIES,
  STAFF,
  ...EDUCATIONS,
  ...POSITIONS,
];

export function toCnStaffCard(stock: StockRecord, report: StaffReport): StaffCard {
  const tables = getCompanyFsConfig(stock.areaCode)[stock.fsTableType] as Record<string, object> | undefined;
  const read = (name: string) =>
    readPath(report, `${GRANULARITY.YEAR}.${name}.${EXPRESSION_CALCULATE_TYPE.TOTAL}`) as number | undefined;
  const toLine = (name: string): StaffLine => {
    const definition = readPath(tables, name) as
      | { label?: string; hasCurrency?: number; displayType?: StaffLine['displayType']; decimalPlaces?: number }
      | undefined;
    return {
      label: $t(definition?.label),
      value: read(name),
      displayType: definition?.displayType,
      // People come whole.
      decimalPlaces: definition?.decimalPlaces ?? (definition?.hasCurrency ? undefined : 0),
      // The report itself may be in another currency.
      ...(definition?.hasCurrency && { unit: stock.currency }),
    };
  };
  const [incomeName, staff] = [getIncomeName(stock), read(STAFF)];
  const toShare = (name: string, of: number | undefined, label?: string) => {
    const value = read(name);
    return value !== undefined && of ? [{ label, ratio: value / of }] : [];
  };
  const toGroup = (title: string, names: string[]): StaffGroup[] => {
    const lines = names.filter(read).map((name) => ({ ...toLine(name), shares: toShare(name, staff) }));
    return lines.length ? [{ title, lists: [{ lines }] }] : [];
  };
  return {
    date: report.date,
    lines: [
      toLine(incomeName),
      toLine(NET_PROFIT),
      {
        ...toLine(SALARIES),
        shares: [
          ...toShare(SALARIES, read(incomeName), $t('proportion of total operating income')),
          ...toShare(SALARIES, read(NET_PROFIT), $t('proportion of net profit')),
        ],
      },
      toLine(STAFF),
    ],
    groups: [
      ...toGroup($t('classified by educational background'), EDUCATIONS),
      ...toGroup($t('classified by position'), POSITIONS),
    ],
  };
}
