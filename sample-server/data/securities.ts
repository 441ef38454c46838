import type { BondIndex } from './bond-indices';
import { bondIndices } from './bond-indices';
import type { Company } from './companies';
import { companies } from './companies';
import type { Fund } from './funds';
import { funds } from './funds';
import type { StockIndex } from './indices';
import { indices } from './indices';
import type { Industry } from './industries';
import { industries } from './industries';

export type AnySecurity = Company | Fund | StockIndex | Industry | BondIndex;

/** All securities with a page; within a kind those that show a special case come first. */
export const securities: AnySecurity[] = [...companies, ...indices, ...industries, ...bondIndices, ...funds];

const securitiesById = new Map(securities.map((security) => [security._id, security]));

export const findSecurity = (stockId: unknown): AnySecurity | undefined => securitiesById.get(Number(stockId));
