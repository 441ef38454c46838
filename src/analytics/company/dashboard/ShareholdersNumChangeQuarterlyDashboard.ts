import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { defineRankedDashboard } from './defineRankedDashboard';

const NAME = HOT_METRICS_NAME;

export default defineRankedDashboard('ShareholdersNumChangeQuarterlyDashboard', {
  request: (filter, paging) =>
    companyApi.getShareholdersNumQuarterlyChangeDashboard({ ...filter, priceMetricsNames: [] }, paging),
  group: HOT_METRICS_TYPE.SHAREHOLDERS_NUM_CHANGE,
  metrics: {
    targetMetricsNames: [
      NAME.SHAREHOLDERS_NUM_CHANGE_QUARTERLY_LATEST_DATE,
      NAME.SHAREHOLDERS_NUM_CHANGE_QUARTERLY_LATEST_NUMBER,
      NAME.SHAREHOLDERS_NUM_CHANGE_ONE_QUARTER,
      NAME.SHAREHOLDERS_NUM_CHANGE_TWO_QUARTERS,
      NAME.SHAREHOLDERS_NUM_CHANGE_THREE_QUARTERS,
      NAME.SHAREHOLDERS_NUM_CHANGE_ONE_YEAR,
      NAME.SHAREHOLDERS_NUM_CHANGE_TWO_YEARS,
    ],
  },
  separators: [NAME.SHAREHOLDERS_NUM_CHANGE_QUARTERLY_LATEST_NUMBER],
  defaultSortName: NAME.SHAREHOLDERS_NUM_CHANGE_QUARTERLY_LATEST_DATE,
  getTitle: (market) => `${$t('quarterly ranking of changes in the number of shareholders')}_${market}`,
  notes: [
    {
      key: 'Data updated based on periodic financial statements, only display those who has periodic financial statements within 8 months.',
    },
  ],
  hasSection: true,
});
