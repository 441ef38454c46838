import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartFsRecord } from '@/charts/core/types';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, REPORT_TYPE } from '@/constants';
import { PRICE_METRICS_NAME_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';
import { getIndustryFsConfig } from '@/metrics/getIndustryFsConfig';
import { readPath } from '@/utils/readPath';
import { getGranularityBySpan } from '@/utils/reportPeriods';
import { SortedListUtil } from '@/utils/SortedListUtil';

import './iiTexts';

export const SHAREHOLDERS_METRIC = 'bs.shn';

/** Holds the number under its weighting, period, metric and kind of value. */
export type ShareholdersReport = ChartFsRecord & { date: Date; metrics?: object };

export interface WorthRow {
  date: Date;
  mc?: number | null;
  cmc?: number | null;
}

const readNumber = (report: ShareholdersReport): number | undefined =>
  readPath(report, `metrics.mcw.q.${SHAREHOLDERS_METRIC}.t`) as number | undefined;

/** The shareholders of an industry's companies, and what each of them holds on average; all lists oldest first. */
export function createShareholdersChart(
  { areaCode, fsTableType, currency }: StockRecord,
  reports: readonly ShareholdersReport[],
  rows: readonly WorthRow[],
  { startDate, endDate }: { startDate: Date; endDate: Date },
): ChartConfig {
  const { LINE_NO_POINTS, AREA_LINE_SM_POINTS } = DATASET_TYPE;
  const metric = getIndustryFsConfig(areaCode)[fsTableType]?.bs?.['shn'];
  const marketCap = $t(PRICE_METRICS_NAME_LABELS.mc);
  return timeChart({
    areaCode,
    dateFlag: getGranularityBySpan(startDate, endDate),
    fsList: reports.filter(({ reportType }) => reportType === REPORT_TYPE.ANNUAL_REPORT),
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_LARGE },
      yAxisRight: { position: 'right', displayType: metric?.displayType, hasGrid: false },
      yAxisRight2: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_MEDIUM, unit: currency, hasGrid: false },
    },
    datasets: [
      {
        ...LINE_NO_POINTS(0),
        label: `${marketCap} (${$t(currency)})`,
        displayLabel: marketCap,
        data: rows.map(({ date, mc }) => ({ x: date, y: mc, currency })),
      },
      {
        ...AREA_LINE_SM_POINTS(1),
        yAxisID: 'yAxisRight',
        label: $t(metric?.label ?? SHAREHOLDERS_METRIC),
        data: reports.map((report) => ({ x: report.date, y: readNumber(report) })),
      },
      {
        ...LINE_NO_POINTS(2),
        yAxisID: 'yAxisRight2',
        label: $t('per capita circulating market value'),
        data: rows.flatMap((row) => {
          const report = SortedListUtil.getLteItemFromSortedList(reports, 'asc', row, ({ date }) => date);
          return report ? [{ x: row.date, y: Number(row.cmc ?? NaN) / Number(readNumber(report)), currency }] : [];
        }),
      },
    ],
  });
}
