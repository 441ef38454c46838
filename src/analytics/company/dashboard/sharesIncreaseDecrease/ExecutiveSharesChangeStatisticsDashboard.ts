import { FROM_MAINLAND_EXCHANGES } from '@/analytics/shared/sourceNotes';
import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_TYPE, INDEX_ID } from '@/constants';

import { defineShareChanges } from './defineShareChanges';

export default defineShareChanges('ExecutiveSharesChangeStatisticsDashboard', {
  title: 'executive shares change',
  canvasId: 'company-dashboard-executive-shares-change',
  group: HOT_METRICS_TYPE.EXECUTIVE_SHARES_CHANGE,
  separators: ['esc_cap_rc_last', 'escm_y3'],
  source: FROM_MAINLAND_EXCHANGES,
  summary:
    "The net increase in holdings by executives this month was <span class='text-danger'>{netIncreasedSharesAmountCurrentMonth}</span>, and the net increase in holdings by executives this year was <span class='text-danger'>{netIecreasedSharesAmountCurrentYear}</span>.",
  indexId: INDEX_ID.ZZQZ,
  requestMonths: (...filter) => companyApi.getExecutiveSharesChangeMonthlyAggregationInfoList(...filter),
  requestPage: companyApi.getExecutiveSharesChangeDashboard,
});
