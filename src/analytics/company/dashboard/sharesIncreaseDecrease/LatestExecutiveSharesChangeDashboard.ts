import { h } from 'vue';

import type { ExecutiveChangeRecord } from '@/analytics/company/seniorExecutive/executiveChanges';
import SeniorExecutiveSharesChangeTable from '@/analytics/company/seniorExecutive/SeniorExecutiveSharesChangeTable.ce.vue';
import { companyApi } from '@/api/companyApi';

import { defineLatestList } from '../shared/defineLatestList';

export default defineLatestList<ExecutiveChangeRecord>('LatestExecutiveSharesChangeDashboard', {
  requestPage: (filter, paging) => companyApi.getExecutiveSharesChangeList(filter, paging),
  cards: (initList) => h(SeniorExecutiveSharesChangeTable, { initList }),
});
