import { DATA_SOURCES } from '@/analytics/shared/DATA_SOURCES';
import { defineDataPage } from '@/analytics/shared/defineDataPage';
import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_TYPE, INDEX_ID } from '@/constants';

import type { ShareChangeSettings } from './shareChangeSettings';
import ShareChangeStatistics from './ShareChangeStatistics.vue';

const changes: ShareChangeSettings = {
  title: 'director equity change',
  canvasId: 'company-dashboard-director-equity-change',
  group: HOT_METRICS_TYPE.DIRECTOR_EQUITY_CHANGE,
  separators: ['dec_cap_rc_last', 'dec_a_y3'],
  source: { key: 'Data from {source}.', args: { source: DATA_SOURCES.HKEX_NEWS } },
  summary:
    "The net increase in holdings by director this month is <span class='text-danger'>{netIncreasedSharesAmountCurrentMonth}</span>, and the net increase in holdings by director so far this year is <span class='text-danger'>{netIecreasedSharesAmountCurrentYear}</span>.",
  indexId: INDEX_ID.HSI,
  // The sums of this market are those of its directors.
  requestMonths: (...filter) => companyApi.getMajorShareholdersEquityChangeMonthlyAggregationInfoList(...filter),
  requestPage: companyApi.getDirectorEquityChangeDashboard,
};

export default defineDataPage('DirectorEquityChangeStatisticsDashboard', ShareChangeStatistics, { changes });
