import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataPoint, ChartDataset } from '@/charts/core/types';
import { markLine } from '@/charts/markLine';
import type { AreaCode } from '@/constants';
import { DISPLAY_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';
import { formatAreaDate } from '@/utils/dateText';
import type { DrawdownPoint } from '@/utils/drawdown';

import { priceLine } from './priceLine';
import './sharedTexts';
import { timeChart } from './timeChart';

const formatShare = (value: number): string => formatLocal(value, { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE });

/** Each day's distance from the highest value, which the tooltip names. */
function drawdownArea(points: readonly DrawdownPoint[], areaCode: AreaCode, colorIndex: number): ChartDataset {
  return {
    ...DATASET_TYPE.AREA_LINE_NO_POINTS(colorIndex),
    yAxisID: 'yAxisRight',
    label: $t('Drawdown'),
    data: points.map(({ date, value, startDate }) => ({ x: date, y: value ?? 0, startDate })),
    getCustomFormattedValue({ raw }) {
      const { y, startDate } = raw as ChartDataPoint & Pick<DrawdownPoint, 'startDate'>;
      if (!y) return $t('Currently the highest value');
      const date = formatAreaDate(startDate, { areaCode });
      return `${$t('current drawdown')}(${$t('compare to {date}', { date })}): ${formatShare(y)}`;
    },
  };
}

/** Upright lines where the deepest drawdown began and where it ended; none before the first date of the chart. */
function markDrawdown(
  { date, value, startDate }: DrawdownPoint,
  { firstDate = startDate, areaCode, days }: { firstDate?: Date; areaCode: AreaCode; days?: number },
) {
  const toText = (day: Date) => formatAreaDate(day, { areaCode });
  const depth = $t('Maximum drawdown') + formatShare(value ?? 0);
  const duration = days === undefined ? '' : `, ${$t('maximum drawdown days')}${days}${$t('days')}`;
  return {
    start: markLine({
      scaleID: 'xAxis',
      value: startDate < firstDate ? firstDate : startDate,
      text: `${toText(startDate)}: ${$t('Starting point')}`,
      position: 'end',
    }),
    bottom: markLine({ scaleID: 'xAxis', value: date, text: `${toText(date)}: ${depth}${duration}` }),
  };
}

interface DrawdownChartSettings {
  stock: StockRecord;
  points: readonly DrawdownPoint[];
  prices: Parameters<typeof priceLine>[1];
  code: string;
  label: string;
  currency?: string;
  decimalPlaces?: number;
  maximum?: DrawdownPoint;
  days?: number;
  areaColor: number;
}

export function createDrawdownChart(settings: DrawdownChartSettings): ChartConfig {
  const { stock, points, prices, code, label, maximum, days, areaColor } = settings;
  const { areaCode } = stock;
  return timeChart({
    areaCode,
    labels: [],
    axes: {
      yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_SMALL },
      yAxisRight: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE, hasGrid: false },
    },
    datasets: [priceLine(settings, prices, code, label), drawdownArea(points, areaCode, areaColor)],
    annotation: maximum && { annotations: markDrawdown(maximum, { firstDate: prices[0]?.date, areaCode, days }) },
  });
}
