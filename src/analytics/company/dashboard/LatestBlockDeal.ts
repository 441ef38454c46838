import { h } from 'vue';

import BlockDealTable from '@/analytics/company/capitalFlow/BlockDealTable.ce.vue';
import type { BlockDealRecord } from '@/analytics/company/capitalFlow/tradingRecords';
import { companyApi } from '@/api/companyApi';

import { defineLatestList } from './shared/defineLatestList';

export default defineLatestList<BlockDealRecord>('LatestBlockDeal', {
  requestPage: (filter, paging) =>
    companyApi.getBlockDealList(filter, { ...paging, sortName: 'date', sortOrder: 'desc' }),
  cards: (dataList) => h(BlockDealTable, { dataList }),
});
