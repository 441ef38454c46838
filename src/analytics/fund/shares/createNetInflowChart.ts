import { signedBars } from '@/analytics/shared/signedBars';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig } from '@/charts/core/types';
import {
  DATA_LABELS_TYPE,
  DATE_FLAG_GRANULARITY,
  DISPLAY_TYPE,
  FUND_PRICE_METRICS_NAME,
  GRANULARITY,
  NET_VALUE_NAME,
} from '@/constants';
import { GRANULARITY_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';

import { getFundMetrics } from '../fundMetrics';
import type { Adjustment, SharesData, SharesRow } from './sharesSeries';
import { createSeries } from './sharesSeries';

const { NUMBER_SMALL, NUMBER_LARGE } = DISPLAY_TYPE;

/** The running total of what came in; it stays without a number after a day that has none. */
function getTotals(rows: readonly SharesRow[]): number[] {
  let total = 0;
  return rows.map(({ subscriptionNetInflow }) => (total += subscriptionNetInflow ?? NaN));
}

/** The money that came in and went out, beside the net value of those days. */
export function createNetInflowChart(
  { areaCode, currency }: StockRecord,
  { netInflowList, netValueList, dateFlag }: Pick<SharesData, 'netInflowList' | 'netValueList' | 'dateFlag'>,
  { read, netValueLabel }: Adjustment,
): ChartConfig {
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
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.MIN_MAX],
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
          decimalPlaces: getFundMetrics(areaCode, FUND_PRICE_METRICS_NAME.NET_VALUE).decimalPlaces,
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
}
