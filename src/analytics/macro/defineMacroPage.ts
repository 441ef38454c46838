import { defineDataPage } from '@/analytics/shared/defineDataPage';

import type { MacroPage } from './MacroPage';
import MacroPageView from './MacroPageView.vue';

/** A page of macro-economic series: what it has of its own, in the frame that all of them share. */
export const defineMacroPage = <C extends object>(name: string, page: MacroPage<C>) =>
  defineDataPage(name, MacroPageView, { page });
