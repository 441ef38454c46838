import { FROM_MAINLAND_EXCHANGES } from '@/analytics/shared/sourceNotes';
import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_TYPE, INDEX_ID } from '@/constants';

import { defineShareChanges } from './defineShareChanges';

export default defineShareChanges('MajorShareholdersEquityChangeStatisticsDashboard', {
  title: 'shareholders shares change',
  canvasId: 'company-dashboard-cumulative-major-shareholders-equity-change',
  group: HOT_METRICS_TYPE.MAJORITY_SHAREHOLDERS_SHARES_CHANGE,
  separators: ['mssc_cap_rc_last', 'mssca_y3'],
  source: FROM_MAINLAND_EXCHANGES,
  summary:
    "The net increase in holdings by major shareholders this month is <span class='text-danger'>{netIncreasedSharesAmountCurrentMonth}</span>, and the net increase in holdings by major shareholders so far this year is <span class='text-danger'>{netIecreasedSharesAmountCurrentYear}</span>.",
  indexId: INDEX_ID.ZZQZ,
  requestMonths: (...filter) => companyApi.getMajorShareholdersEquityChangeMonthlyAggregationInfoList(...filter),
  requestPage: companyApi.getMajorShareholdersEquityChangeDashboard,
});
