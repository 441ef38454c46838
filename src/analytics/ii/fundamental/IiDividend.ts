import { defineDataPage } from '@/analytics/shared/defineDataPage';

import IiPayout from './IiPayout.vue';

/** Dividends beside the profit that they were paid from. */
export default defineDataPage('IiDividend', IiPayout, {});
