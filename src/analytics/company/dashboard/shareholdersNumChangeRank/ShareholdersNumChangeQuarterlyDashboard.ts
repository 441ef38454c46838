import { defineDataPage } from '@/analytics/shared/defineDataPage';
import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME } from '@/constants';
import { $t } from '@/i18n/translate';

import ShareholdersNumRanking from './ShareholdersNumRanking.vue';

const NAME = HOT_METRICS_NAME;

export default defineDataPage('ShareholdersNumChangeQuarterlyDashboard', ShareholdersNumRanking, {
  title: $t('quarterly ranking of changes in the number of shareholders'),
  note: {
    key: 'Data updated based on periodic financial statements, only display those who has periodic financial statements within 8 months.',
  },
  metricsNames: [
    NAME.SHAREHOLDERS_NUM_CHANGE_QUARTERLY_LATEST_DATE,
    NAME.SHAREHOLDERS_NUM_CHANGE_QUARTERLY_LATEST_NUMBER,
    NAME.SHAREHOLDERS_NUM_CHANGE_ONE_QUARTER,
    NAME.SHAREHOLDERS_NUM_CHANGE_TWO_QUARTERS,
    NAME.SHAREHOLDERS_NUM_CHANGE_THREE_QUARTERS,
    NAME.SHAREHOLDERS_NUM_CHANGE_ONE_YEAR,
    NAME.SHAREHOLDERS_NUM_CHANGE_TWO_YEARS,
  ],
  separators: [NAME.SHAREHOLDERS_NUM_CHANGE_QUARTERLY_LATEST_NUMBER],
  defaultSortName: NAME.SHAREHOLDERS_NUM_CHANGE_QUARTERLY_LATEST_DATE,
  requestPage: companyApi.getShareholdersNumQuarterlyChangeDashboard,
});
