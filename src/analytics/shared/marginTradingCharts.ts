import type { StockRecord } from '@/api/types';
import { CHART_CONFIG, DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataPoint, ChartDataset } from '@/charts/core/types';
import type { DateFlag, DisplayType, VALUE_MODE, ValueOf } from '@/constants';
import {
  DATA_LABELS_TYPE,
  DATE_FLAG_GRANULARITY,
  DISPLAY_TYPE,
  FUND_PRICE_METRICS_NAME,
  PRICE_METRICS_NAME,
} from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { GRANULARITY_LABELS } from '@/i18n/labels/metrics';
import { $t, I18nMarker } from '@/i18n/translate';
import '@/metrics/metricsTexts';

import { priceLine } from './priceLine';
import './sharedTexts';
import { signedBars } from './signedBars';
import { timeChart } from './timeChart';

export type ValueMode = ValueOf<typeof VALUE_MODE>;

interface DatedRow {
  date: Date;
}

/** Amounts of one day, week or month, and the balances at its end. */
export interface MarginRecord extends DatedRow {
  financingPurchaseAmount?: number | null;
  financingRepaymentAmount?: number | null;
  financingNetPurchaseAmount?: number | null;
  financingBalance?: number | null;
  securitiesSellAmount?: number | null;
  securitiesRepaymentAmount?: number | null;
  securitiesNetSellAmount?: number | null;
  securitiesBalance?: number | null;
}

type MarginField = Exclude<keyof MarginRecord, 'date'>;

export interface MarginChartConfigs {
  balanceChartConfig: ChartConfig;
  financingChartConfig: ChartConfig;
  securitiesChartConfig: ChartConfig;
}

interface MarginChartMetrics {
  /** The line behind the amounts. */
  leftMetrics: { metricsName: string; label: string; displayType: DisplayType; hasCurrency: boolean };
  /** What balances are a part of. */
  rightMetrics: { metricsName: string; label: string };
}

const { NUMBER_SMALL, NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;

const MARKET_CAP = { metricsName: PRICE_METRICS_NAME.MARKET_CAP, label: I18nMarker('Market Cap') };

export const MARGIN_CHART_METRICS_BY_STOCK_TYPE: Partial<Record<string, MarginChartMetrics>> = {
  company: {
    leftMetrics: {
      metricsName: PRICE_METRICS_NAME.ZOV_FORWARD_ADJUSTED_STOCK_PRICE,
      label: I18nMarker('Zoviana Forward Adjusted Stock Price'),
      displayType: NUMBER_SMALL,
      hasCurrency: true,
    },
    rightMetrics: {
      metricsName: PRICE_METRICS_NAME.CIRCULATION_MARKET_CAP,
      label: I18nMarker('Circulation Market Cap'),
    },
  },
  fund: {
    leftMetrics: {
      metricsName: FUND_PRICE_METRICS_NAME.NET_VALUE,
      label: I18nMarker('fund net value'),
      displayType: NUMBER_SMALL,
      hasCurrency: true,
    },
    rightMetrics: { metricsName: 'exchangeTradedAssetScale', label: I18nMarker('Exchange Traded Asset Scale') },
  },
  index: {
    leftMetrics: {
      metricsName: PRICE_METRICS_NAME.CLOSE_POINT,
      label: I18nMarker('Close Point'),
      displayType: NUMBER_SMALL,
      hasCurrency: false,
    },
    rightMetrics: MARKET_CAP,
  },
  industry: {
    leftMetrics: { ...MARKET_CAP, displayType: NUMBER_LARGE, hasCurrency: true },
    rightMetrics: MARKET_CAP,
  },
};

const readNumber = (row: DatedRow, field: string): number | null | undefined =>
  (row as unknown as Record<string, number | null | undefined>)[field];

/** What a chart of amounts bought and paid back is made of. */
interface FlowSeries {
  label: string;
  field: MarginField;
}

/**
 * The balances, the financing and the securities lending of one security, each against its price. The mode changes
 * the balances only; both lists are oldest first and stay as they are.
 */
export function buildMarginTradingChartConfigs(
  stock: Pick<StockRecord, 'stockType' | 'areaCode' | 'currency'>,
  dataType: ValueMode,
  leftList: readonly DatedRow[],
  marginList: readonly MarginRecord[],
  dateFlag: DateFlag,
): MarginChartConfigs {
  const { stockType, areaCode, currency } = stock;
  const metrics = MARGIN_CHART_METRICS_BY_STOCK_TYPE[stockType];
  if (!metrics) throw new Error(`No margin trading of ${stockType}`);
  const { leftMetrics, rightMetrics } = metrics;
  const { RED_COLOR_INDEX, GREEN_COLOR_INDEX } = CHART_CONFIG;

  const isProportion = dataType === 'proportion';
  const currencyText = $t(currency);
  const period = $t(GRANULARITY_LABELS[DATE_FLAG_GRANULARITY[dateFlag as keyof typeof DATE_FLAG_GRANULARITY]] ?? '');
  const suffix = isProportion ? $t('Proportion of {type}', { type: $t(rightMetrics.label) }) : '';
  const formatAmount = (value: unknown) =>
    formatLocal(value, { displayType: NUMBER_LARGE, unit: currencyText, trimZeroPoints: true });

  const leftDataset = priceLine(
    leftMetrics.hasCurrency ? stock : {},
    leftList,
    leftMetrics.metricsName,
    leftMetrics.label,
    leftMetrics.displayType,
  );
  const createChart = (datasets: ChartDataset[], rightAxes: Parameters<typeof timeChart>[0]['axes']) =>
    timeChart({
      areaCode,
      labels: [DATA_LABELS_TYPE.MIN_MAX],
      axes: { yAxisLeft: { displayType: leftMetrics.displayType }, ...rightAxes },
      datasets: [leftDataset, ...datasets],
    });

  /** An amount, or its part of the whole. */
  const toBalancePoint = (row: MarginRecord, field: MarginField): ChartDataPoint => {
    const amount = row[field];
    if (!isProportion) return { x: row.date, y: amount, currency };
    const whole = readNumber(row, rightMetrics.metricsName);
    return { x: row.date, y: amount != null && whole ? amount / whole : undefined, value: amount };
  };
  const balanceType = isProportion ? NUMBER_PERCENTAGE : NUMBER_LARGE;
  const createBalanceLine = (label: string, field: MarginField, colorIndex: number): ChartDataset => ({
    ...DATASET_TYPE.AREA_LINE_NO_POINTS(colorIndex),
    yAxisID: 'yAxisRight2',
    label: isProportion ? label + suffix : `${label}(${currencyText})`,
    displayLabel: label + suffix,
    data: marginList.map((row) => toBalancePoint(row, field)),
    getFormattedValue: ({ raw }) =>
      isProportion
        ? `${formatLocal(raw.y, { displayType: balanceType, trimZeroPoints: true })} (${label}: ${formatAmount(raw.value)})`
        : formatAmount(raw.y),
  });
  const financingBalance = $t('Financing Balance');
  const balanceChartConfig = createChart(
    [
      {
        ...signedBars(marginList.map((row) => toBalancePoint(row, 'financingNetPurchaseAmount'))),
        yAxisID: 'yAxisRight1',
        label: `${period}${$t('increase')}(${financingBalance})${suffix}`,
        dataLabelDisplayTypes: [DATA_LABELS_TYPE.MIN_MAX],
        showUpDownColorOfMinMax: true,
        getFormattedValue: ({ raw }) =>
          isProportion
            ? formatLocal(raw.y == null ? raw.y : Math.abs(raw.y), { displayType: balanceType })
            : formatLocal(raw.y, { displayType: balanceType, unit: currencyText }),
      },
      createBalanceLine(financingBalance, 'financingBalance', 3),
      { ...createBalanceLine($t('Securities Balance'), 'securitiesBalance', 5), hidden: true },
    ],
    {
      yAxisRight1: { position: 'right', displayType: balanceType, hasGrid: false },
      yAxisRight2: { position: 'right', displayType: balanceType, hasGrid: false },
    },
  );

  const createFlowChart = (net: FlowSeries, increase: FlowSeries, decrease: FlowSeries): ChartConfig => {
    const getLabel = ({ label }: FlowSeries) => `${$t(label)}(${period})`;
    const createSeries = (series: FlowSeries, sign = 1): ChartDataset => ({
      label: getLabel(series),
      yAxisID: 'yAxisRight',
      data: marginList.map((row) => {
        const amount = row[series.field];
        return { x: row.date, y: amount == null ? amount : sign * amount, currency };
      }),
      getFormattedValue: ({ raw }) => formatAmount(raw.y == null ? raw.y : sign * raw.y),
    });
    const lastDecrease = [...marginList].reverse().find((row) => row[decrease.field] != null);
    return createChart(
      [
        { ...DATASET_TYPE.AREA_LINE_NO_POINTS(11), ...createSeries(net) },
        { ...DATASET_TYPE.BAR(RED_COLOR_INDEX), ...createSeries(increase), stack: 'flow' },
        {
          ...DATASET_TYPE.BAR(GREEN_COLOR_INDEX),
          ...createSeries(decrease, -1),
          stack: 'flow',
          // Drawn below zero, but said as the amount that it is.
          hideShowTip: true,
          additionalInfos: lastDecrease && [
            {
              date: lastDecrease.date,
              label: getLabel(decrease),
              value: lastDecrease[decrease.field],
              displayType: NUMBER_LARGE,
              currency,
            },
          ],
        },
      ],
      { yAxisRight: { position: 'right', displayType: NUMBER_LARGE, hasGrid: false } },
    );
  };

  return {
    balanceChartConfig,
    financingChartConfig: createFlowChart(
      { label: I18nMarker('net purchase amount of financing'), field: 'financingNetPurchaseAmount' },
      { label: I18nMarker('financing purchase amount'), field: 'financingPurchaseAmount' },
      { label: I18nMarker('financing repayment amount'), field: 'financingRepaymentAmount' },
    ),
    securitiesChartConfig: createFlowChart(
      { label: I18nMarker('net selling amount of securities lending'), field: 'securitiesNetSellAmount' },
      { label: I18nMarker('securities sell amount'), field: 'securitiesSellAmount' },
      { label: I18nMarker('securities repayment amount'), field: 'securitiesRepaymentAmount' },
    ),
  };
}
