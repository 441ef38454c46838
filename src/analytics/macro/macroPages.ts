import type { PageList } from '@/pages/pageTree';

/** The economy in charts; the navigation tree gives order and names. */
export const macroPages: PageList = {
  'priceIndex.cn.cpi': () => import('./priceIndex/cn/Cpi'),
  'priceIndex.cn.ppi': () => import('./priceIndex/cn/Ppi'),
  'priceIndex.cn.pmi': () => import('./priceIndex/cn/Pmi'),
  'priceIndex.us.cpi': () => import('./priceIndex/us/Cpi'),
  'priceIndex.us.ppi': () => import('./priceIndex/us/Ppi'),
  'priceIndex.us.pmi': () => import('./priceIndex/us/Pmi'),
};
