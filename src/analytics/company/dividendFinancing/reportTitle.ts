import dayjs from 'dayjs';

import type { ChartDataPoint, ChartTooltipItem, ChartTooltipOptions, DateInput } from '@/charts/core/types';
import type { AreaCode } from '@/constants';
import { REPORT_TYPE_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';
import { formatAreaDate } from '@/utils/dateText';

export interface ReportPoint extends ChartDataPoint {
  /** When the report came out. */
  reportDate?: DateInput;
}

/** The usual title of a tooltip, with the report that the point stands for; one that is still to come has no date. */
export function describeReport(usual: ChartTooltipOptions, items: ChartTooltipItem[], areaCode: AreaCode): string {
  const { reportType, reportDate = new Date() } = (items[0]?.raw ?? {}) as ReportPoint;
  const label = REPORT_TYPE_LABELS[reportType ?? ''];
  const title = `${[usual.callbacks.title(items)].flat().join('')}${label ? $t(label) : ''}`;
  if (dayjs(reportDate).isAfter(dayjs())) return title;
  return `${title}(${$t('reported on {date}', { date: formatAreaDate(reportDate, { areaCode }) })})`;
}
