import { signedBars } from '@/analytics/shared/signedBars';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { MobileChartService } from '@/charts/core/MobileChartService';
import type { ChartConfig, ChartDataPoint, ChartDataset } from '@/charts/core/types';
import type { DateFlag, DisplayType } from '@/constants';
import {
  ADJUST_DIRECTION,
  DATA_LABELS_TYPE,
  DATE_FLAG_GRANULARITY,
  DISPLAY_TYPE,
  FUND_PRICE_METRICS_NAME,
  GRANULARITY,
  NET_VALUE_NAME,
} from '@/constants';
import { GRANULARITY_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';
import { fundUtil } from '@/utils/fundUtil';

import { getFundMetrics } from '../fundMetrics';
import '../fundTexts';

/** Values that a split or a dividend changes: each also as if there had been none. */
type AdjustedCode = 'nv' | 'netValue' | 'et_shares' | 's';
type Code =
  AdjustedCode | `${AdjustedCode}_forward` | 'fp' | 'et_as' | 'et_snif' | 'subscriptionNetInflow' | 'assetScale';
type Row = { date: Date } & Partial<Record<Code, number | null>>;

export interface SharesData {
  exchangeTradedList: readonly Row[];
  netInflowList: readonly Row[];
  sharesList: readonly Row[];
  assetScaleList: readonly Row[];
  netValueList: readonly Row[];
  dateFlag: DateFlag;
}

export type SharesType = 'normal' | 'forward';

const { FUND_PRICE, NET_VALUE, EXCHANGE_TRADED_SHARES, EXCHANGE_TRADED_ASSET_SCALE } = FUND_PRICE_METRICS_NAME;
const { NUMBER_SMALL, NUMBER_LARGE } = DISPLAY_TYPE;
const { START_END, ANNUAL, MIN_MAX } = DATA_LABELS_TYPE;

interface Series {
  label: string;
  /** Behind the label in the legend. */
  unit: string;
  rows: readonly Row[];
  getValue: (row: Row, index: number) => number | null | undefined;
  axis: string;
  displayType?: DisplayType;
  decimalPlaces?: number;
}

function createSeries({ label, unit, rows, getValue, axis, ...format }: Series): ChartDataset {
  const toPoint = (row: Row, index: number): ChartDataPoint => ({ x: row.date, y: getValue(row, index), unit });
  return { label: `${label} (${$t(unit)})`, displayLabel: label, yAxisID: axis, data: rows.map(toPoint), ...format };
}

/** The running total of what came in; it stays without a number after a day that has none. */
function getTotals(list: readonly Row[]): number[] {
  let total = 0;
  return list.map(({ subscriptionNetInflow }) => (total += subscriptionNetInflow ?? NaN));
}

/** Units of a fund, what they are worth, and the money that comes in and goes out. */
export function createSharesCharts(stock: StockRecord, sharesType: SharesType, data: SharesData) {
  const { areaCode, currency } = stock;
  const { exchangeTradedList, netInflowList, sharesList, assetScaleList, netValueList, dateFlag } = data;
  const { DATASET_TYPE } = MobileChartService.getConfig();
  const hasBoth = fundUtil.isBothHaveEtAndOtcShares(stock);
  const isForward = sharesType === ADJUST_DIRECTION.FORWARD;

  const read = (code: AdjustedCode) => (row: Row) => row[isForward ? (`${code}_forward` as const) : code];
  const sharesLabel = $t(isForward ? 'Forward Adjusted Fund Shares' : 'Fund Shares');
  const netValueLabel = $t(isForward ? 'Forward Adjusted Net Value' : 'Net Value');
  const netValueDecimals = getFundMetrics(areaCode, NET_VALUE).decimalPlaces;

  const createExchangeTradedChart = (): ChartConfig => {
    const common = { rows: exchangeTradedList, decimalPlaces: netValueDecimals };
    const value = hasBoth
      ? { label: $t(getFundMetrics(areaCode, FUND_PRICE).label), getValue: (row: Row) => row[FUND_PRICE] }
      : { label: netValueLabel, getValue: read(NET_VALUE) };
    // The price belongs to the shares as they were, whatever is shown of them.
    const getMarketCap = (row: Row) => Number(row[EXCHANGE_TRADED_SHARES]) * Number(row[FUND_PRICE]);
    const worth = hasBoth
      ? { label: $t('exchange traded Market Cap'), getValue: getMarketCap }
      : { label: $t('asset scale'), getValue: (row: Row) => row[EXCHANGE_TRADED_ASSET_SCALE] || undefined };
    return timeChart({
      areaCode,
      labels: [START_END, ANNUAL, MIN_MAX],
      axes: {
        yAxisLeft: { displayType: NUMBER_SMALL, hasGrid: false },
        yAxisRight1: { position: 'right', displayType: NUMBER_LARGE },
        yAxisRight2: { position: 'right', displayType: NUMBER_LARGE, hasGrid: false },
      },
      datasets: [
        {
          ...DATASET_TYPE.LINE_NO_POINTS(0),
          ...createSeries({ ...common, ...value, unit: currency, axis: 'yAxisLeft' }),
        },
        {
          ...DATASET_TYPE.AREA_LINE_NO_POINTS(1),
          ...createSeries({
            rows: exchangeTradedList,
            label: sharesLabel,
            unit: 'fund units',
            axis: 'yAxisRight1',
            getValue: read(EXCHANGE_TRADED_SHARES),
          }),
          disableDataLabels: true,
        },
        {
          ...DATASET_TYPE.LINE_NO_POINTS(2),
          ...createSeries({ rows: exchangeTradedList, ...worth, unit: 'CNY', axis: 'yAxisRight2' }),
          disableDataLabels: true,
        },
      ],
    });
  };

  const createNetInflowChart = (): ChartConfig => {
    const period = $t(GRANULARITY_LABELS[DATE_FLAG_GRANULARITY[dateFlag as keyof typeof DATE_FLAG_GRANULARITY]] ?? '');
    const totals = getTotals(netInflowList);
    const inflow = createSeries({
      label: period + $t('intraday net inflows'),
      unit: currency,
      rows: netInflowList,
      getValue: (row) => row[FUND_PRICE_METRICS_NAME.EXCHANGE_TRADED_SUBSCRIPTION_NET_INFLOW],
      axis: 'yAxisRight',
    });
    return timeChart({
      areaCode,
      period: { grid: GRANULARITY.YEAR },
      labels: [START_END, MIN_MAX],
      axes: {
        yAxisLeft: { displayType: NUMBER_SMALL, hasGrid: false },
        yAxisRight: { position: 'right', displayType: NUMBER_LARGE },
        netInflow: { position: 'right', displayType: NUMBER_LARGE },
      },
      datasets: [
        {
          ...DATASET_TYPE.LINE_NO_POINTS(0),
          ...createSeries({
            label: netValueLabel,
            unit: currency,
            rows: netValueList,
            getValue: read(NET_VALUE_NAME.NET_VALUE),
            axis: 'yAxisLeft',
            decimalPlaces: netValueDecimals,
          }),
        },
        { ...signedBars(inflow.data), ...inflow, clip: 0, showUpDownColorOfMinMax: true },
        {
          ...DATASET_TYPE.AREA_LINE_NO_POINTS(2),
          ...createSeries({
            label: $t('total subscription net inflow'),
            unit: currency,
            rows: netInflowList,
            getValue: (_, index) => totals[index],
            axis: 'netInflow',
          }),
          showUpDownColorOfMinMax: true,
        },
      ],
    });
  };

  const createSharesChart = (): ChartConfig =>
    timeChart({
      areaCode,
      labels: [START_END, ANNUAL, MIN_MAX],
      axes: {
        yAxisLeft: { displayType: NUMBER_LARGE },
        yAxisRight: { position: 'right', displayType: NUMBER_LARGE, hasGrid: false },
      },
      datasets: [
        {
          ...DATASET_TYPE.AREA_LINE_SM_POINTS(0),
          ...createSeries({
            label: sharesLabel,
            unit: 'fund units',
            rows: sharesList,
            getValue: read('s'),
            axis: 'yAxisLeft',
          }),
        },
        {
          ...DATASET_TYPE.LINE_SM_POINTS(1),
          ...createSeries({
            label: $t('asset scale'),
            unit: currency,
            rows: assetScaleList,
            getValue: (row) => row['assetScale'],
            axis: 'yAxisRight',
          }),
          disableDataLabels: true,
        },
      ],
    });

  const isTraded = exchangeTradedList.length > 0;
  return {
    hasBoth,
    ...(isTraded && { exchangeTraded: createExchangeTradedChart(), netInflow: createNetInflowChart() }),
    ...((hasBoth || (!isTraded && sharesList.length > 0)) && { shares: createSharesChart() }),
  };
}
