import { BASED_ON_HKEX_NEWS } from '@/analytics/shared/sourceNotes';
import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_TYPE, INDEX_ID } from '@/constants';

import { defineShareChanges } from './defineShareChanges';

export default defineShareChanges('DirectorEquityChangeStatisticsDashboard', {
  title: 'director equity change',
  canvasId: 'company-dashboard-director-equity-change',
  group: HOT_METRICS_TYPE.DIRECTOR_EQUITY_CHANGE,
  separators: ['dec_cap_rc_last', 'dec_a_y3'],
  source: BASED_ON_HKEX_NEWS,
  summary:
    "The net increase in holdings by director this month is <span class='text-danger'>{netIncreasedSharesAmountCurrentMonth}</span>, and the net increase in holdings by director so far this year is <span class='text-danger'>{netIecreasedSharesAmountCurrentYear}</span>.",
  indexId: INDEX_ID.HSI,
  // The sums of this market are those of its directors.
  requestMonths: (...filter) => companyApi.getMajorShareholdersEquityChangeMonthlyAggregationInfoList(...filter),
  requestPage: companyApi.getDirectorEquityChangeDashboard,
});
