import '@/analytics/company/companyTexts';
import { adjustedPriceLine } from '@/analytics/shared/priceLine';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord, StockSummary } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig } from '@/charts/core/types';
import { DATA_LABELS_TYPE, DISPLAY_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

/** A day on which indices took a company in or dropped it. */
export interface StockCollectionChangeRecord {
  date: Date;
  /** Those that hold it from then on. */
  stockCollectionIds?: number[];
  addedIds?: number[];
  removedIds?: number[];
}

export interface StockCollectionChangeHistory {
  stockCollectionChangeInfoList: StockCollectionChangeRecord[];
  stockCollections?: StockSummary[];
}

export interface AdjustedPriceRecord {
  date: Date;
  zov_fc_rights?: number | null;
}

/** How many indices hold a company, against its price. */
export function createIndicesChart(
  stock: StockRecord,
  changes: readonly StockCollectionChangeRecord[],
  prices: readonly AdjustedPriceRecord[],
): ChartConfig {
  const { NUMBER_SMALL } = DISPLAY_TYPE;
  return timeChart({
    areaCode: stock.areaCode,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: { displayType: NUMBER_SMALL, isWhole: true, hasGrid: false },
      yAxisRight: { position: 'right', displayType: NUMBER_SMALL },
    },
    datasets: [
      {
        ...DATASET_TYPE.LINE_MD_POINTS(0),
        label: $t('Indices Number'),
        showUpDownColorOfMinMax: true,
        stepped: 'before',
        decimalPlaces: 0,
        data: changes.map(({ date, stockCollectionIds }) => ({ x: date, y: stockCollectionIds?.length ?? 0 })),
      },
      {
        ...adjustedPriceLine(stock, prices),
        ...DATASET_TYPE.LINE_NO_POINTS(1),
        yAxisID: 'yAxisRight',
      },
    ],
  });
}
