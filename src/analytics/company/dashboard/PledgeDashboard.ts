import { DATA_SOURCES } from '@/analytics/shared/DATA_SOURCES';
import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { defineRankedDashboard } from './defineRankedDashboard';

export default defineRankedDashboard('PledgeDashboard', {
  request: (filter, paging) => companyApi.getPledgeDashboard(filter, paging),
  group: HOT_METRICS_TYPE.PLEDGE,
  defaultSortName: HOT_METRICS_NAME.PLEDGE_SHARES_TO_SHARE_CAPITAL_RATIO,
  getTitle: () => $t('pledge'),
  notes: [
    { key: 'Data from {source}.', args: { source: DATA_SOURCES.CSDS } },
    { key: 'Updated every week on Monday {time}.', args: { time: '5:00PM' } },
  ],
});
