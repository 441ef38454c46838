import { defineDataPage } from '@/analytics/shared/defineDataPage';

import type { MacroPageSource } from './MacroPage';
import MacroPageView from './MacroPageView.vue';
import './macroTexts';

/** A page of macro-economic series: what it has of its own, in the frame that all of them share. */
export const defineMacroPage = <C extends object>(name: string, page: MacroPageSource<C>) =>
  defineDataPage(name, MacroPageView, { source: page });
