import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig } from '@/charts/core/types';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, FUND_PRICE_METRICS_NAME } from '@/constants';
import { $t } from '@/i18n/translate';
import { fundUtil } from '@/utils/fundUtil';

import { getFundMetrics } from '../fundMetrics';
import type { Adjustment, SharesRow } from './sharesSeries';
import { createSeries } from './sharesSeries';

const { FUND_PRICE, NET_VALUE, EXCHANGE_TRADED_SHARES, EXCHANGE_TRADED_ASSET_SCALE } = FUND_PRICE_METRICS_NAME;
const { NUMBER_SMALL, NUMBER_LARGE } = DISPLAY_TYPE;

/** The price belongs to the units as they were, whatever is shown of them. */
const getMarketCap = (row: SharesRow): number => Number(row[EXCHANGE_TRADED_SHARES]) * Number(row[FUND_PRICE]);

/** The units on the exchange with what one and all are worth: at their price where others are sold elsewhere. */
export function createExchangeTradedChart(
  stock: StockRecord,
  rows: readonly SharesRow[],
  { read, sharesLabel, netValueLabel }: Adjustment,
): ChartConfig {
  const { areaCode, currency } = stock;
  const [value, worth] = fundUtil.isBothHaveEtAndOtcShares(stock)
    ? [
        { label: $t(getFundMetrics(areaCode, FUND_PRICE).label), getValue: (row: SharesRow) => row[FUND_PRICE] },
        { label: $t('exchange traded Market Cap'), getValue: getMarketCap },
      ]
    : [
        { label: netValueLabel, getValue: read(NET_VALUE) },
        { label: $t('asset scale'), getValue: (row: SharesRow) => row[EXCHANGE_TRADED_ASSET_SCALE] || undefined },
      ];
  return timeChart({
    areaCode,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: { displayType: NUMBER_SMALL, hasGrid: false },
      yAxisRight1: { position: 'right', displayType: NUMBER_LARGE },
      yAxisRight2: { position: 'right', displayType: NUMBER_LARGE, hasGrid: false },
    },
    datasets: [
      {
        ...DATASET_TYPE.LINE_NO_POINTS(0),
        ...createSeries({
          ...value,
          rows,
          unit: currency,
          axis: 'yAxisLeft',
          decimalPlaces: getFundMetrics(areaCode, NET_VALUE).decimalPlaces,
        }),
      },
      {
        ...DATASET_TYPE.AREA_LINE_NO_POINTS(1),
        ...createSeries({
          label: sharesLabel,
          getValue: read(EXCHANGE_TRADED_SHARES),
          rows,
          unit: 'fund units',
          axis: 'yAxisRight1',
        }),
        disableDataLabels: true,
      },
      {
        ...DATASET_TYPE.LINE_NO_POINTS(2),
        ...createSeries({ ...worth, rows, unit: 'CNY', axis: 'yAxisRight2' }),
        disableDataLabels: true,
      },
    ],
  });
}
