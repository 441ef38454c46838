import { groupBy, round } from 'es-toolkit';

import { timeChart } from '@/analytics/shared/timeChart';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { MobileChartService } from '@/charts/core/MobileChartService';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import { markLine } from '@/charts/markLine';
import type { AreaCode } from '@/constants';
import { CURRENCY_PAIRS, DEFAULT_DECIMAL_PLACES, DISPLAY_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import type { MessageKey } from '@/i18n/MessageKey';
import { $t } from '@/i18n/translate';
import { formatAreaDate } from '@/utils/dateText';

import { AT_ENDS_AND_YEARS } from '../chartPresets';
import '../macroTexts';

const { NUMBER_PERCENTAGE, NUMBER_SMALL } = DISPLAY_TYPE;
const RATE_DECIMALS = 5;

export type BaseCurrency = keyof typeof CURRENCY_PAIRS;
export const BASE_CURRENCIES = Object.keys(CURRENCY_PAIRS) as BaseCurrency[];

const SHOWN_CURRENCIES: readonly string[] = [
  'CNY',
  'USD',
  'HKD',
  'JPY',
  'EUR',
  'GBP',
  'SGD',
  'RUB',
  'CAD',
  'AUD',
  'MOP',
  'TWD',
  'INR',
  'MYR',
];

const DEFAULT_QUOTES: Record<BaseCurrency, string> = { CNY: 'USD', HKD: 'CNY', USD: 'CNY' };

export const getCurrencyName = (code: string): string => $t(code === 'CNY' ? 'RMB' : code);

/** What a currency can be exchanged for, in the order of the shorter of both lists. */
export function getQuoteCurrencies(base: BaseCurrency): string[] {
  const pairs: readonly string[] = CURRENCY_PAIRS[base];
  const [shorter, longer] =
    pairs.length <= SHOWN_CURRENCIES.length ? [pairs, SHOWN_CURRENCIES] : [SHOWN_CURRENCIES, pairs];
  return shorter.filter((code) => longer.includes(code));
}

/** Those of the chosen currencies that the base can be exchanged for, else its usual one. */
export function fitQuotes(base: BaseCurrency, quotes: readonly string[]): string[] {
  const offered = getQuoteCurrencies(base);
  const fitting = quotes.filter((code) => offered.includes(code));
  return fitting.length ? fitting : [DEFAULT_QUOTES[base]];
}

export interface ExchangeRate {
  date: Date;
  toCurrency: string;
  close: number;
}

/** A currency index beside the rates. */
export interface CurrencyIndex {
  label: MessageKey;
  rows: readonly { date: Date; value: number }[];
}

export interface ExchangeRates {
  areaCode: AreaCode;
  from: string;
  to: readonly string[];
  rates: readonly ExchangeRate[];
  index?: CurrencyIndex;
}

const getPairName = (from: string, to: string): string =>
  $t('[{fromCurrency}] to [{toCurrency}] exchange rate', {
    fromCurrency: getCurrencyName(from),
    toCurrency: getCurrencyName(to),
  });

const groupRates = (rates: readonly ExchangeRate[]) =>
  groupBy(
    rates.map(({ date, toCurrency, close }) => ({ date, toCurrency, value: round(close, RATE_DECIMALS) })),
    ({ toCurrency }) => toCurrency,
  );

/** How rates and index have moved since the first day that all of them know. */
export function relativeRatesChart({ areaCode, from, to, rates, index }: ExchangeRates): ChartConfig {
  const groups = groupRates(rates);
  const series = [
    ...to.map((code) => ({
      label: getPairName(from, code),
      name: $t('exchange rate'),
      rows: groups[code] ?? [],
      decimalPlaces: DEFAULT_DECIMAL_PLACES as number | undefined,
    })),
    ...(index
      ? [
          {
            label: $t(index.label),
            name: $t(index.label),
            rows: index.rows,
            decimalPlaces: index.label === 'usdx' ? DEFAULT_DECIMAL_PLACES : undefined,
          },
        ]
      : []),
  ];
  const start = MobileChartService.getCommonStartDate([...Object.values(groups), ...(index ? [index.rows] : [])]);
  return timeChart({
    areaCode,
    labels: AT_ENDS_AND_YEARS,
    axes: { yAxis1: { displayType: NUMBER_PERCENTAGE } },
    datasets: series.map(({ label, name, rows, decimalPlaces }, position): ChartDataset => ({
      ...DATASET_TYPE.LINE_NO_POINTS(position),
      label: label + $t('growth'),
      data: MobileChartService.getRelativeData(rows, {
        relativeX: start,
        xIteratee: ({ date }) => date,
        yIteratee: ({ value }) => value,
      }),
      getFormattedValue({ raw }) {
        const plain = formatLocal(raw.value, { displayType: NUMBER_SMALL, decimalPlaces });
        return `${formatLocal(raw.y, { displayType: NUMBER_PERCENTAGE })} (${name}: ${plain})`;
      },
    })),
    getTooltip: () => ({ itemSort: (a, b) => (b.raw.y ?? 0) - (a.raw.y ?? 0) }),
    annotation: start && {
      annotations: {
        start: markLine({
          scaleID: 'xAxis',
          value: start,
          text: `${$t('start time of compare')}: ${formatAreaDate(start, { areaCode })}`,
          position: 'end',
        }),
      },
    },
  });
}

/** The rates themselves, each on a scale of its own, and the index on the right. */
export function absoluteRatesChart({ areaCode, from, to, rates, index }: ExchangeRates): ChartConfig {
  const groups = groupRates(rates);
  return timeChart({
    areaCode,
    labels: AT_ENDS_AND_YEARS,
    axes: {
      ...Object.fromEntries(
        to.map((code, position) => [
          `yAxis${position}`,
          { displayType: NUMBER_SMALL, unit: code === 'CNY' ? 'RMB' : code, color: position },
        ]),
      ),
      ...(index && { yAxisUsdx: { position: 'right', displayType: NUMBER_SMALL } }),
    },
    datasets: [
      ...to.map((code, position) => ({
        ...DATASET_TYPE.LINE_NO_POINTS(position),
        yAxisID: `yAxis${position}`,
        label: getPairName(from, code),
        decimalPlaces: DEFAULT_DECIMAL_PLACES,
        data: (groups[code] ?? []).map(({ date, value }) => ({ x: date, y: value })),
      })),
      ...(index
        ? [
            {
              ...DATASET_TYPE.LINE_NO_POINTS(to.length),
              yAxisID: 'yAxisUsdx',
              label: $t(index.label),
              data: index.rows.map(({ date, value }) => ({ x: date, y: value })),
            },
          ]
        : []),
    ],
  });
}
