import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { defineRankedDashboard } from './defineRankedDashboard';

const NAME = HOT_METRICS_NAME;

export default defineRankedDashboard('ShareholdersNumChangeRecentlyDashboard', {
  request: (filter, paging) =>
    companyApi.getShareholdersNumRecentlyChangeDashboard({ ...filter, priceMetricsNames: [] }, paging),
  group: HOT_METRICS_TYPE.SHAREHOLDERS_NUM_CHANGE,
  metrics: {
    targetMetricsNames: [
      NAME.SHAREHOLDERS_NUM_CHANGE_RECENTLY_LATEST_DATE,
      NAME.SHAREHOLDERS_NUM_CHANGE_RECENTLY_LATEST_NUMBER,
      NAME.SHAREHOLDERS_NUM_CHANGE_TEN_DAYS,
      NAME.SHAREHOLDERS_NUM_CHANGE_TWENTY_DAYS,
      NAME.SHAREHOLDERS_NUM_CHANGE_THIRTY_DAYS,
      NAME.SHAREHOLDERS_NUM_CHANGE_SIXTY_DAYS,
      NAME.SHAREHOLDERS_NUM_CHANGE_NINETY_DAYS,
    ],
  },
  defaultSortName: NAME.SHAREHOLDERS_NUM_CHANGE_RECENTLY_LATEST_DATE,
  getTitle: (market) => `${$t('recent changes in the number of shareholders and ranking')}_${market}`,
  notes: [
    {
      key: 'Data updated based on periodic financial statements and shareholders interaction(some companies reply shareholders number every two weeks).',
    },
  ],
  hasSection: true,
  hasRange: true,
});
