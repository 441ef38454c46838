import { defineDataPage } from '@/analytics/shared/defineDataPage';

import IiPayout from './IiPayout.vue';

/** Dividends beside the money that was raised. */
export default defineDataPage('IiFinancing', IiPayout, { isFinancing: true });
