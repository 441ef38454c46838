import { defineAsyncComponent } from 'vue';
import type { Component } from 'vue';

import type { StockType } from '@/constants';

/** Each kind of security has a panel of its own above its tabs. */
const PANELS: Partial<Record<StockType, Component>> = {
  company: defineAsyncComponent(() => import('./InfoCompany.vue')),
  fund: defineAsyncComponent(() => import('./InfoFund.vue')),
  index: defineAsyncComponent(() => import('./InfoIndex.vue')),
  industry: defineAsyncComponent(() => import('./InfoIndustry.vue')),
  bond_index: defineAsyncComponent(() => import('./InfoBondIndex.vue')),
};

export const getHeaderPanel = (stockType: StockType): Component | undefined => PANELS[stockType];
