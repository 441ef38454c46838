import { h } from 'vue';

import LatestMajorShareholdersEquityChangeTable from '@/analytics/company/shareholders/LatestMajorShareholdersEquityChangeTable.ce.vue';
import type { MajorChangeRecord } from '@/analytics/company/shareholders/majorChanges';
import { companyApi } from '@/api/companyApi';
import { SortedListUtil } from '@/utils/SortedListUtil';

import { defineLatestList } from '../shared/defineLatestList';

export default defineLatestList<MajorChangeRecord>('LatestMajorShareholdersEquityChange', {
  requestPage: (filter, paging) => companyApi.getMajorShareholdersEquityChangeList(filter, paging),
  prepare: (rows) => SortedListUtil.sort(rows, { iteratees: ['date'], orders: ['desc'] }),
  cards: (initList) => h(LatestMajorShareholdersEquityChangeTable, { initList }),
});
