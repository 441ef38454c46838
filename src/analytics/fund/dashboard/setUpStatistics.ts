import { indexLine } from '@/analytics/shared/indexLine';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartTooltipItem } from '@/charts/core/types';
import type { Granularity } from '@/constants';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, GRANULARITY } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';
import { SortedListUtil } from '@/utils/SortedListUtil';

import '../fundTexts';

interface KindStatistics {
  fundSecondLevel: string;
  count?: number;
  amount?: number;
}

/** Funds launched in a period, and what they raised. */
export interface SetUpPeriod {
  date: Date;
  setUpNumber?: number;
  setUpAssetScale?: number;
  statistics?: KindStatistics[];
}

export type IndexClose = { date: Date; cp?: number | null };

export interface SetUpStatistics {
  index: StockRecord;
  closes: IndexClose[];
  /** Oldest first, each with the last close point up to its date. */
  periods: (SetUpPeriod & { cp?: number | null })[];
}

const CURRENCY = 'CNY';

export const findKind = ({ statistics }: SetUpPeriod, level: string): KindStatistics | undefined =>
  statistics?.find(({ fundSecondLevel }) => fundSecondLevel === level);

export const addClosePoints = (periods: readonly SetUpPeriod[], closes: readonly IndexClose[]) =>
  periods.map((period) => ({
    ...period,
    cp: SortedListUtil.getLteItemFromSortedList<IndexClose, { date: Date }>(closes, 'asc', period, ({ date }) => date)
      ?.cp,
  }));

/** The days of a week belong to the year that has most of them. */
const getWeek = (date: Date): string => AreaTimeUtil.toAreaTime(date, 'cn').format('GGGG-[w]WW');

export function createSetUpChart(
  { index, closes, periods }: SetUpStatistics,
  level: string,
  levelText: string,
  granularity: Granularity,
): ChartConfig {
  const [first, last] = [periods[0]?.date, periods[periods.length - 1]?.date];
  const format = (displayType: typeof DISPLAY_TYPE.NUMBER_LARGE | typeof DISPLAY_TYPE.NUMBER_SMALL) => ({
    displayType,
    ...(granularity === GRANULARITY.WEEK && {
      getFormattedValue: ({ raw }: ChartTooltipItem) =>
        `${formatLocal(raw.y, { displayType, decimalPlaces: raw.decimalPlaces, unit: raw.currency && $t(raw.currency) })} (${getWeek(raw.x as Date)})`,
    }),
  });
  return timeChart({
    areaCode: 'cn',
    period: { ticks: granularity, grid: granularity },
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAixsSetUpAssetScale: { displayType: DISPLAY_TYPE.NUMBER_LARGE },
      yAixsSetUpNumber: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_SMALL, isWhole: true, hasGrid: false },
      yAixsIndexClosePoint: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_MEDIUM, hasGrid: false },
    },
    datasets: [
      {
        ...DATASET_TYPE.BAR(0),
        maxBarThickness: 100,
        label: levelText + $t('set up asset scale'),
        ...format(DISPLAY_TYPE.NUMBER_LARGE),
        data: periods.map((period) => ({
          x: period.date,
          y: level === 'all' ? period.setUpAssetScale : findKind(period, level)?.amount,
          currency: CURRENCY,
        })),
      },
      {
        ...DATASET_TYPE.LINE_SM_POINTS(1),
        yAxisID: 'yAixsSetUpNumber',
        label: levelText + $t('set up number'),
        ...format(DISPLAY_TYPE.NUMBER_SMALL),
        data: periods.map((period) => ({
          x: period.date,
          y: level === 'all' ? period.setUpNumber : findKind(period, level)?.count,
          decimalPlaces: 0,
        })),
      },
      {
        ...indexLine(
          index.name,
          closes.filter(({ date }) => first && last && date >= first && date <= last),
        ),
        ...DATASET_TYPE.LINE_NO_POINTS(2),
        yAxisID: 'yAixsIndexClosePoint',
        displayType: DISPLAY_TYPE.NUMBER_MEDIUM,
        disableDataLabels: false,
        hideShowTip: false,
      },
    ],
  });
}
