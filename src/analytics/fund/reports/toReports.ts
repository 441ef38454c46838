import type { ChartFsRecord } from '@/charts/core/types';
import type { AreaCode } from '@/constants';
import { QUARTER_REPORT_TYPE } from '@/constants';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';

/** The reports that dated records come from, as the time axis names them: by the quarter that they close. */
export const toReports = (records: readonly { date: Date }[], areaCode: AreaCode): ChartFsRecord[] =>
  records.map(({ date }) => {
    const quarter = AreaTimeUtil.toAreaTime(date, areaCode).quarter() as keyof typeof QUARTER_REPORT_TYPE;
    return { date, reportType: QUARTER_REPORT_TYPE[quarter] };
  });
