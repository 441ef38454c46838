import '@/analytics/company/companyTexts';
import { indexLine } from '@/analytics/shared/indexLine';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartTooltipItem } from '@/charts/core/types';
import type { AreaCode, DateFlag, DisplayType } from '@/constants';
import { AREA_CURRENCY, DATA_LABELS_TYPE, DISPLAY_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import type { MessageKey } from '@/i18n/MessageKey';
import { $t } from '@/i18n/translate';

import type { IndexPrice } from '../shared/marketSeries';
import { toPoints } from '../shared/marketSeries';

export type BusinessRecord = { date: Date } & Record<string, unknown>;

/** Two figures of the margin-trading business in one chart. */
export interface BusinessChart {
  canvasId: string;
  /** The close points of the broad index stand behind them. */
  hasIndex?: boolean;
  series: readonly {
    label: MessageKey;
    field: string;
    displayType: DisplayType;
    isMoney?: boolean;
  }[];
  /** Both figures are measured on the same axis. */
  hasCommonAxis?: boolean;
}

interface BusinessData {
  index: StockRecord;
  prices: IndexPrice[];
  records: BusinessRecord[];
  areaCode: AreaCode;
  dateFlag: DateFlag;
}

const AXIS_IDS = ['leftYaxis', 'rightYaxis', 'rightYaxis1'] as const;

export function createBusinessChart(
  { hasIndex, hasCommonAxis, series }: BusinessChart,
  { index, prices, records, areaCode, dateFlag }: BusinessData,
): ChartConfig {
  const first = hasIndex ? 1 : 0;
  const getAxisId = (position: number) => AXIS_IDS[first + (hasCommonAxis ? 0 : position)] ?? AXIS_IDS[2];
  const axes = series.map(({ displayType }, position) => [
    getAxisId(position),
    {
      position: first + position ? ('right' as const) : ('left' as const),
      displayType,
      hasGrid: first + position === 0,
    },
  ]);
  return timeChart({
    areaCode,
    dateFlag,
    labels: [DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      ...(hasIndex && { [AXIS_IDS[0]]: { displayType: DISPLAY_TYPE.NUMBER_SMALL } }),
      ...Object.fromEntries(axes),
    },
    datasets: [
      ...(hasIndex
        ? [
            {
              ...indexLine(index.name, prices),
              ...DATASET_TYPE.AREA_LINE_NO_POINTS(0),
              label: index.name + $t('Close Point'),
            },
          ]
        : []),
      ...series.map(({ label, field, displayType, isMoney }, position) => ({
        ...DATASET_TYPE.LINE_NO_POINTS(first + position),
        yAxisID: getAxisId(position),
        label: $t(label),
        getFormattedValue: ({ raw }: ChartTooltipItem) =>
          formatLocal(raw.y, { displayType, trimZeroPoints: true, unit: raw.currency && $t(raw.currency) }),
        data: toPoints(records, (record) => record[field] as number, isMoney ? AREA_CURRENCY[areaCode] : undefined),
      })),
    ],
  });
}
