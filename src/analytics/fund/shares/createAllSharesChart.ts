import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig } from '@/charts/core/types';
import { DATA_LABELS_TYPE, DISPLAY_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';
import '@/metrics/metricsTexts';

import type { Adjustment, SharesData } from './sharesSeries';
import { createSeries } from './sharesSeries';

const { NUMBER_LARGE } = DISPLAY_TYPE;

/** All units of a fund, wherever they are sold, and what they are worth. */
export function createAllSharesChart(
  { areaCode, currency }: StockRecord,
  { sharesList, assetScaleList }: Pick<SharesData, 'sharesList' | 'assetScaleList'>,
  { read, sharesLabel }: Adjustment,
): ChartConfig {
  return timeChart({
    areaCode,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL, DATA_LABELS_TYPE.MIN_MAX],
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
}
