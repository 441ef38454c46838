import { defineDataPage } from '@/analytics/shared/defineDataPage';

import RankedDashboard from './RankedDashboard.vue';
import type { RankedDashboardSettings } from './rankedDashboardSettings';

/** A page that ranks the companies of its market by one group of metrics. */
export const defineRankedDashboard = (name: string, settings: RankedDashboardSettings) =>
  defineDataPage(name, RankedDashboard, { settings });
