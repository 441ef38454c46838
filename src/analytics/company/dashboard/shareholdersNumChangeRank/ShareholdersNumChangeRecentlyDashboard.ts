import { defineDataPage } from '@/analytics/shared/defineDataPage';
import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME } from '@/constants';
import { $t } from '@/i18n/translate';

import ShareholdersNumRanking from './ShareholdersNumRanking.vue';

const NAME = HOT_METRICS_NAME;

export default defineDataPage('ShareholdersNumChangeRecentlyDashboard', ShareholdersNumRanking, {
  title: $t('recent changes in the number of shareholders and ranking'),
  note: {
    key: 'Data updated based on periodic financial statements and shareholders interaction(some companies reply shareholders number every two weeks).',
  },
  metricsNames: [
    NAME.SHAREHOLDERS_NUM_CHANGE_RECENTLY_LATEST_DATE,
    NAME.SHAREHOLDERS_NUM_CHANGE_RECENTLY_LATEST_NUMBER,
    NAME.SHAREHOLDERS_NUM_CHANGE_TEN_DAYS,
    NAME.SHAREHOLDERS_NUM_CHANGE_TWENTY_DAYS,
    NAME.SHAREHOLDERS_NUM_CHANGE_THIRTY_DAYS,
    NAME.SHAREHOLDERS_NUM_CHANGE_SIXTY_DAYS,
    NAME.SHAREHOLDERS_NUM_CHANGE_NINETY_DAYS,
  ],
  defaultSortName: NAME.SHAREHOLDERS_NUM_CHANGE_RECENTLY_LATEST_DATE,
  hasRange: true,
  requestPage: companyApi.getShareholdersNumRecentlyChangeDashboard,
});
