import type { PackedStatements } from '../types';

export const HK_STATEMENTS: PackedStatements = {
  ps: { items: {}, families: {} },
  bs: { items: {}, families: {} },
  cfs: { items: {}, families: {} },
  m: { items: {}, families: {} },
  pm: { items: {}, families: {} },
};
