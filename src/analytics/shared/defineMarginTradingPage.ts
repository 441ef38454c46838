import { defineDataPage } from './defineDataPage';
import type { MarginTradingSource } from './MarginTradingSource';
import MarginTradingView from './MarginTradingView.vue';

/** The tab of a security's margin trading and securities lending. */
export const defineMarginTradingPage = (source: MarginTradingSource) =>
  defineDataPage('MarginTradingAndSecuritiesLending', MarginTradingView, { source });
