import type { PackedStatements } from '../types';

export const CN_STATEMENTS: PackedStatements = {
  ps: { items: {}, families: {} },
  bs: { items: {}, families: {} },
  cfs: { items: {}, families: {} },
  m: { items: {}, families: {} },
  pm: { items: {}, families: {} },
};
