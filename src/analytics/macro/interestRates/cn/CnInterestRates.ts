/*
 * Shows benchmark lending and deposit rates in two charts, each with its own choice of term. One
 * request brings the records of both kinds for all terms, and each chart then picks its kind by
 * type and its term by the chosen code. rateLines draws them as steps, since a benchmark holds
 * until it is changed.
 */
import { MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { MACRO_METRICS_NAME_LABELS } from '@/i18n/labels/macro';
import { I18nMarker } from '@/i18n/translate';
import { getDateRange } from '@/pages/dateRange';

import { defineMacroPage } from '../../defineMacroPage';
import { rateLines } from '../ratePage';

const M = MACRO_METRICS_NAME;
const { INTEREST_RATES, LOANS_INTEREST_RATES } = MACRO_DATA_TYPE;

/**
 * Serves both as the values of the choice and as part of the request, so a term added here is
 * offered and loaded together. The codes also need a name in MACRO_METRICS_NAME_LABELS, which
 * labels the choice and the line.
 */
const LENDING_TERMS: string[] = [
  M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_WITHIN_M6,
  M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_M6_TO_Y1,
  M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_WITHIN_Y1,
  M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_Y1_TO_Y3,
  M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_Y3_TO_Y5,
  M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_Y1_TO_Y5,
  M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_MORE_THAN_Y5,
];
/**
 * Used like the lending terms, but its records are of the type INTEREST_RATES.
 */
const DEPOSIT_TERMS: string[] = [
  M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_DEPOSIT,
  M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_M3,
  M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_HY,
  M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_Y1,
  M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_Y2,
  M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_Y3,
  M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_Y5,
];

export default defineMacroPage('CnInterestRates', {
  choices: {
    lendingMetricsName: { values: LENDING_TERMS, labels: MACRO_METRICS_NAME_LABELS, isList: true },
    depositMetricsName: { values: DEPOSIT_TERMS, labels: MACRO_METRICS_NAME_LABELS, isList: true },
  },
  // Ignores the page's query and takes a fixed range of fifty years. Decided rates may stay
  // unchanged for long, so a short range could hold no record at all.
  getFilter: () => ({
    ...getDateRange('50y'),
    types: [INTEREST_RATES, LOANS_INTEREST_RATES],
    metricsNames: [...LENDING_TERMS, ...DEPOSIT_TERMS],
  }),
  charts: [
    {
      canvasId: 'macro-cn-lending-rate-chart',
      title: 'lending rates',
      choices: ['lendingMetricsName'],
      // The list holds one code, so the chart has a single line, which takes the first colour. The
      // type must be the one of loans: with the deposit type no lending record would match.
      build: (records, { lendingMetricsName }) =>
        rateLines(records, { type: LOANS_INTEREST_RATES, codes: [lendingMetricsName], isDecided: true }),
    },
    {
      canvasId: 'macro-cn-deposit-rate-chart',
      title: 'deposit interest rate',
      choices: ['depositMetricsName'],
      // Reads the deposit records out of the same mixed list, independently of the lending term
      // chosen above.
      build: (records, { depositMetricsName }) =>
        rateLines(records, { type: INTEREST_RATES, codes: [depositMetricsName], isDecided: true }),
    },
  ],
  notes: [
    {
      key: I18nMarker(
        'Reform of deposit rates in 2015: The ceiling was raised from 1.2 to 1.3 times the benchmark in March and to 1.5 times in May; in August that of time deposits of more than one year was lifted, and since October commercial banks and rural cooperative institutions have none.',
      ),
    },
    {
      key: I18nMarker(
        'On 22 November 2014 the benchmark of loans was reduced to three terms: up to one year, one to five years, over five years.',
      ),
    },
    {
      key: I18nMarker(
        'Since 22 November 2014 the central bank no longer publishes a benchmark for time deposits of five years.',
      ),
    },
  ],
});
