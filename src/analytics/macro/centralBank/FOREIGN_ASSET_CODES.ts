import { MACRO_METRICS_NAME } from '@/constants';

const { FOREIGN_EXCHANGE, MONETARY_GOLD, OTHER_FOREIGN_ASSETS } = MACRO_METRICS_NAME;

/** What the central bank owns abroad, the largest part first. */
export const FOREIGN_ASSET_CODES = [FOREIGN_EXCHANGE, MONETARY_GOLD, OTHER_FOREIGN_ASSETS];
