import { markLine } from '@/charts/markLine';
import '@/analytics/shared/sharedTexts';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataPoint, ChartDataset } from '@/charts/core/types';
import type { DateFlag } from '@/constants';
import { DATA_LABELS_TYPE, DISPLAY_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { escapeHtml } from '@/i18n/escapeHtml';
import { $t } from '@/i18n/translate';
import { formatAreaDate } from '@/utils/dateText';

import '../fundTexts';
import type { Benchmark, FundRecord, IndexMetricsName, IndexRecord } from './fittingRecords';
import { getFittingSeries } from './fittingSeries';

interface FittingChartSettings {
  fund: StockRecord;
  index: StockRecord;
  fundList: readonly FundRecord[];
  indexList: readonly IndexRecord[];
  metricsName: IndexMetricsName;
  benchmark: Benchmark;
  dateFlag: DateFlag;
}

const toShare = (value: unknown): string => formatLocal(value, { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE });
const toPercent = (value: number): number => Number((value * 100).toFixed(6));

/** A negative number stands in parentheses behind a plus. */
const toTerm = (value: number): string => (value < 0 ? `(${value.toFixed(4)})` : value.toFixed(4));

/** How the benchmark follows from the index, unless it is the index itself. */
function getFormula(name: string, { indexWeight, indexFloatingRatio }: Benchmark): string {
  if (indexWeight === 1 && indexFloatingRatio === 0) return '';
  return `(${name} * ${toPercent(indexWeight)}% + ${toPercent(indexFloatingRatio)}% * N${$t('year')})`;
}

export function createFittingChart(settings: FittingChartSettings): ChartConfig {
  const { fund, index, fundList, indexList, metricsName, benchmark, dateFlag } = settings;
  const { areaCode } = fund;
  const series = getFittingSeries(fundList, indexList, metricsName, benchmark, areaCode);
  const relative = $t('Relative starting point');

  const createLine = (name: string, text: string, data: ChartDataPoint[], colorIndex: number): ChartDataset => ({
    ...DATASET_TYPE.LINE_NO_POINTS(colorIndex),
    label: name + relative + text,
    disableDataLabels: true,
    data,
    getCustomFormattedValue: ({ raw }) => [`${escapeHtml(name)}${relative}:`, `${text} ${toShare(raw.y)}`],
  });

  const returnName = $t(metricsName === 'cp' ? 'yield rate' : 'total return');
  const differenceName = $t('absolute return difference(funds relative value / index relative value - 1)');
  const difference: ChartDataset = {
    ...DATASET_TYPE.AREA_LINE_NO_POINTS(2),
    yAxisID: 'yAxisRight',
    label: differenceName,
    data: series.difference,
    getCustomFormattedValue({ raw }) {
      const { y, relativeFundNetValue, relativeClosePoint } = raw as (typeof series.difference)[number];
      const terms = `((1 + ${toTerm(relativeFundNetValue)}) / (1 + ${toTerm(relativeClosePoint)}) - 1)`;
      return [`${differenceName}:`, `${toShare(y)} ${terms}`];
    },
  };

  const { start } = series;
  const hasLateStart = start && fundList[0] && start.getTime() !== fundList[0].date.getTime();
  return timeChart({
    areaCode,
    dateFlag,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE },
      yAxisRight: {
        position: 'right',
        displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE,
        keepsDecimals: true,
        hasGrid: false,
      },
    },
    datasets: [
      createLine(fund.shortName || fund.name, $t('Dividend with reinvestment return rate'), series.fund, 0),
      createLine(index.name, returnName + getFormula(returnName, benchmark), series.benchmark, 1),
      difference,
    ],
    ...(hasLateStart && {
      annotation: {
        annotations: {
          start: markLine({
            scaleID: 'xAxis',
            value: start,
            text: `${$t('start time of compare')}: ${formatAreaDate(start, { areaCode })}`,
          }),
        },
      },
    }),
  });
}
