/*
 * Builds the balance of payments page, which shows accounts in US dollars by year or by quarter.
 * The charts are kept as plain data: a chart lists its entries, and an entry names an account and
 * tells whether it is an area or a bar. createChart turns such a list into a page chart, whose
 * build step hands the loaded records and the chosen granularity to createDataset once per entry.
 * The codes in the entries and those in the request are separate lists that must agree, since a
 * chart can only draw accounts that were asked for.
 */
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartDataset } from '@/charts/core/types';
import type { Granularity } from '@/constants';
import { DISPLAY_TYPE, EXPRESSION_CALCULATE_TYPE, GRANULARITY, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import type { MessageKey } from '@/i18n/MessageKey';
import { $t } from '@/i18n/translate';

import { AT_ENDS_AND_YEARS, SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { granularityChoice } from '../granularityChoice';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import type { MacroChart, MacroRecord } from '../MacroPage';
import type { MacroSeries } from '../macroSeries';
import { macroSeries } from '../macroSeries';

const M = MACRO_METRICS_NAME;
const { YEAR, QUARTER } = GRANULARITY;
const { CHAIN, TOTAL } = EXPRESSION_CALCULATE_TYPE;

/** An account as an area, or as a bar on those of the same stack. */
interface Entry {
  /**
   * The bare account code. getFilter joins the granularity to it with a dot, while createDataset
   * hands the two to macroSeries as separate fields.
   */
  code: string;
  /**
   * Present for a bar and absent for an area; createDataset picks the chart type by this field
   * alone. Bars of one stack pile up, and the two stacks stand side by side at the same date.
   */
  stack?: 'stack1' | 'stack2';
  label?: MessageKey;
  /**
   * Chart.js draws a dataset with a higher order further back and counts a missing order as 0, so
   * an area with 2 or 4 lies behind bars that have none.
   */
  order?: number;
}

interface AccountChart {
  /**
   * Becomes part of the canvas id, so it must be unique in CHARTS: 'financial-account' gives
   * 'macro-balance-of-payments-financial-account-chart'.
   */
  name: string;
  title: MessageKey;
  entries: readonly Entry[];
  height?: number;
}

const area = (code: string, order?: number): Entry => ({ code, order });
const bar = (code: string, label?: MessageKey): Entry => ({ code, stack: 'stack1', label });
const secondBar = (code: string, label?: MessageKey): Entry => ({ code, stack: 'stack2', label });

/**
 * The place of an entry in its list is also its colour index, so moving an entry recolours the
 * chart. In the services detail the six bars take 0 to 5 and the area, listed last, takes 6.
 */
const CHARTS: readonly AccountChart[] = [
  {
    name: 'current-account',
    title: '1. Current Account BOP',
    entries: [area(M.BOP_CURRENT_ACCOUNT), bar(M.BOP_CURRENT_ACCOUNT_CREDIT), bar(M.BOP_CURRENT_ACCOUNT_DEBIT)],
  },
  {
    name: 'current-account-detail',
    title: '1. Current Account Detail BOP',
    entries: [
      area(M.BOP_CURRENT_ACCOUNT, 4),
      bar(M.BOP_GOODS),
      bar(M.BOP_SERVICES),
      secondBar(M.BOP_FIRST_INCOME),
      secondBar(M.BOP_SECOND_INCOME),
    ],
  },
  {
    name: 'services-detail',
    title: '1.a.b Services Detail BOP',
    entries: [
      bar(M.BOP_SERVICES_PROCESSING),
      bar(M.BOP_SERVICES_TRANSPORTATION),
      bar(M.BOP_SERVICES_CONSTRUCTION),
      bar(M.BOP_SERVICES_TRAVEL),
      bar(M.BOP_SERVICES_INTELLECTUAL_PROPERTY_USE),
      bar(M.BOP_SERVICES_TELECOM_COMPUTER_INFORMATION),
      area(M.BOP_SERVICES, 2),
    ],
    height: 260,
  },
  {
    name: 'capital-and-financial-account',
    title: '2. Capital And Financial Account BOP',
    entries: [area(M.BOP_CAPITAL_AND_FINANCIAL_ACCOUNT, 2), bar(M.BOP_CAPITA_ACCOUNT), bar(M.BOP_FINANCIAL_ACCOUNT)],
  },
  {
    name: 'financial-account',
    title: '2.2 Financial Account BOP',
    entries: [area(M.BOP_FINANCIAL_ACCOUNT, 2), bar(M.BOP_NO_RESERVE_FINANCIAL_ACCOUNT), bar(M.BOP_REVERSE_ASSETS)],
  },
  {
    name: 'no-reserve-financial-account',
    title: '2.2.1 No Reserve Financial Account BOP',
    entries: [
      area(M.BOP_NO_RESERVE_FINANCIAL_ACCOUNT, 4),
      bar(M.BOP_DIRECT_INVESTMENT),
      bar(M.BOP_SECURITITES_INVESTMENT),
      bar(M.BOP_FINANCIAL_DERCIVATIVES),
      bar(M.BOP_OTHER_INVESTMENT),
    ],
    height: 260,
  },
  {
    name: 'security-investment',
    title: '2.2.1.2 Security Investment BOP',
    entries: [
      area(M.BOP_SECURITITES_INVESTMENT, 2),
      bar(M.BOP_SECURITITES_INVESTMENT_ASSETS, 'China outward securities investment'),
      bar(M.BOP_SECURITIES_INVESTMENT_LIABILITIES, 'Overseas investment in Chinese securities'),
    ],
  },
  {
    name: 'security-investment-detail',
    title: '2.2.1.2 Security Investment Detail BOP',
    entries: [
      bar(M.BOP_SECURITITES_INVESTMENT_ASSETS_EQUITY, 'China outward equity investment'),
      bar(M.BOP_SECURITITES_INVESTMENT_ASSETS_BONDS, 'China outward bonds investment'),
      secondBar(M.BOP_SECURITIES_INVESTMENT_LIABILITIES_EQUITY, 'Overseas investment in Chinese equity'),
      secondBar(M.BOP_SECURITIES_INVESTMENT_LIABILITIES_BONDS, 'Overseas investment in Chinese bonds'),
    ],
  },
  {
    name: 'error-and-omission',
    title: '3. Error And Omission BOP',
    entries: [
      bar(M.BOP_CURRENT_ACCOUNT),
      bar(M.BOP_CAPITAL_AND_FINANCIAL_ACCOUNT),
      area(M.BOP_ERRORS_AND_OMISSIONS, 2),
    ],
  },
];

/**
 * The bars that keep their value labels; createDataset turns the labels off on the other bars.
 * Areas are not checked against this list.
 */
const LABELLED_BARS: readonly string[] = [
  M.BOP_SECURITITES_INVESTMENT_ASSETS_EQUITY,
  M.BOP_SECURITIES_INVESTMENT_LIABILITIES_EQUITY,
];

/**
 * Later spreads win here: the result of macroSeries goes over the style preset, and the entry's
 * own label and order go over both. An entry without a label or order adds no such key, so an
 * undefined value can't wipe out what was set before.
 */
function createDataset(
  records: readonly MacroRecord[],
  { code, stack, label, order }: Entry,
  color: number,
  series: Omit<MacroSeries, 'code'>,
): ChartDataset {
  const own = macroSeries(records, { ...series, code });
  return {
    ...(stack
      ? { ...DATASET_TYPE.BAR(color), stack, disableDataLabels: !LABELLED_BARS.includes(code) }
      : { ...DATASET_TYPE.AREA_LINE_SM_POINTS(color), cubicInterpolationMode: 'monotone' }),
    ...own,
    trimZeroPoints: true,
    ...(label && { label: $t(label) }),
    ...(order && { order }),
  };
}

const createChart = ({ name, title, entries, height }: AccountChart): MacroChart<{ granularity: Granularity }> => ({
  canvasId: `macro-balance-of-payments-${name}-chart`,
  title,
  height,
  // Granularity decides the kind of value as well as the period: quarters are read as CHAIN, years
  // as TOTAL. Reading it from the choices inside build keeps the datasets in step with the records
  // that were loaded for it.
  build: (records, { granularity }) => ({
    period: granularity,
    labels: AT_ENDS_AND_YEARS,
    axes: { yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_LARGE } },
    datasets: entries.map((entry, index) =>
      createDataset(records, entry, index, {
        granularity,
        valueType: granularity === QUARTER ? CHAIN : TOTAL,
        currency: 'USD',
      }),
    ),
  }),
});

export default defineMacroPage('BalanceOfPayments', {
  sources: [MACRO_SOURCES.FOREIGN_EXCHANGE_ADMINISTRATION],
  spans: SPANS,
  choices: { granularity: granularityChoice([YEAR, QUARTER]) },
  // The granularity is part of the requested names, so switching it changes the filter and makes
  // useMacroPage load again instead of redrawing. An account added to CHARTS has to be listed here
  // too.
  getFilter: ({ granularity }) => ({
    types: [MACRO_DATA_TYPE.BOP_USD],
    metricsNames: [
      M.BOP_CURRENT_ACCOUNT,
      M.BOP_CURRENT_ACCOUNT_CREDIT,
      M.BOP_CURRENT_ACCOUNT_DEBIT,
      M.BOP_GOODS,
      M.BOP_SERVICES,
      M.BOP_SERVICES_PROCESSING,
      M.BOP_SERVICES_TRANSPORTATION,
      M.BOP_SERVICES_TRAVEL,
      M.BOP_SERVICES_CONSTRUCTION,
      M.BOP_SERVICES_INTELLECTUAL_PROPERTY_USE,
      M.BOP_SERVICES_TELECOM_COMPUTER_INFORMATION,
      M.BOP_FIRST_INCOME,
      M.BOP_SECOND_INCOME,
      M.BOP_CAPITAL_AND_FINANCIAL_ACCOUNT,
      M.BOP_CAPITA_ACCOUNT,
      M.BOP_FINANCIAL_ACCOUNT,
      M.BOP_DIRECT_INVESTMENT,
      M.BOP_SECURITITES_INVESTMENT,
      M.BOP_FINANCIAL_DERCIVATIVES,
      M.BOP_OTHER_INVESTMENT,
      M.BOP_SECURITITES_INVESTMENT_ASSETS,
      M.BOP_SECURITITES_INVESTMENT_ASSETS_EQUITY,
      M.BOP_SECURITITES_INVESTMENT_ASSETS_BONDS,
      M.BOP_SECURITIES_INVESTMENT_LIABILITIES,
      M.BOP_SECURITIES_INVESTMENT_LIABILITIES_EQUITY,
      M.BOP_SECURITIES_INVESTMENT_LIABILITIES_BONDS,
      M.BOP_NO_RESERVE_FINANCIAL_ACCOUNT,
      M.BOP_REVERSE_ASSETS,
      M.BOP_ERRORS_AND_OMISSIONS,
    ].map((code) => `${granularity}.${code}`),
    dateFlag: granularity,
  }),
  charts: CHARTS.map(createChart),
});
