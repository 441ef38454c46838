import type { Component } from 'vue';

import type { StockType } from '@/constants';

/** Each kind of security has a panel of its own above its tabs. */
const PANELS: Partial<Record<StockType, () => Promise<{ default: Component }>>> = {
  company: () => import('./InfoCompany.vue'),
  fund: () => import('./InfoFund.vue'),
  index: () => import('./InfoIndex.vue'),
  industry: () => import('./InfoIndustry.vue'),
  bond_index: () => import('./InfoBondIndex.vue'),
};

export const loadHeaderPanel = async (stockType: StockType): Promise<Component | undefined> =>
  (await PANELS[stockType]?.())?.default;
