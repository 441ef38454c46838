import { priceLine } from '@/analytics/shared/priceLine';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, PRICE_METRICS_NAME } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';

import type { ShareholdersNumReport } from './shareholdersNumbers';

const { NUMBER_SMALL, NUMBER_MEDIUM, NUMBER_LARGE } = DISPLAY_TYPE;

/** The number of shareholders against the share price. */
export function createShareholdersNumChart(
  stock: StockRecord,
  { shareholdersNumList, priceMetricsList, dateFlag }: ShareholdersNumReport,
): ChartConfig {
  const price: ChartDataset = {
    ...priceLine(
      stock,
      priceMetricsList,
      PRICE_METRICS_NAME.ZOV_FORWARD_ADJUSTED_STOCK_PRICE,
      'zoviana forward adjusted stock price',
    ),
    yAxisID: 'yAxisLeft',
    hideShowTip: true,
  };
  const number: ChartDataset = {
    ...DATASET_TYPE.AREA_LINE_SM_POINTS(1),
    label: $t('shareholders number'),
    yAxisID: 'yAxisRight',
    displayType: NUMBER_MEDIUM,
    showUpDownColorOfMinMax: true,
    data: [...shareholdersNumList].reverse().map(({ date, total }) => ({ x: date, y: total })),
    getFormattedValue: ({ raw }) =>
      formatLocal(raw.y, { displayType: NUMBER_MEDIUM, decimalPlaces: 0 }) + $t('persons'),
  };
  return timeChart({
    areaCode: stock.areaCode,
    datasets: [price, number],
    axes: {
      yAxisLeft: { displayType: NUMBER_SMALL },
      yAxisRight: { position: 'right', displayType: NUMBER_LARGE, hasGrid: false },
    },
    dateFlag,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.MIN_MAX],
  });
}
