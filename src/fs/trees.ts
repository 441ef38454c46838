import type { AreaCode } from '@/constants';

import { CN_STATEMENTS } from './data/CN_STATEMENTS';
import { HK_STATEMENTS } from './data/HK_STATEMENTS';
import { US_STATEMENTS } from './data/US_STATEMENTS';
import type { PackedStatements, StatementTree, StatementTrees } from './types';
import { unpackFormulaItem, unpackItem, unpackStatements } from './unpackStatements';

const STATEMENTS: Record<AreaCode, PackedStatements> = { cn: CN_STATEMENTS, hk: HK_STATEMENTS, us: US_STATEMENTS };

/** The tree of an area is unpacked when it is first read. */
function createTrees(unpack: typeof unpackItem): StatementTrees {
  const trees: Partial<Record<AreaCode, StatementTree>> = {};
  const read = (areaCode: AreaCode) => (trees[areaCode] ??= unpackStatements(STATEMENTS[areaCode], unpack));
  return {
    get cn() {
      return read('cn');
    },
    get hk() {
      return read('hk');
    },
    get us() {
      return read('us');
    },
  };
}

/** Statement items with the expressions that compute them from the fields of a report. */
export const FS_ITEMS_CONFIG = createTrees(unpackItem);

/** The same items with display formulas. */
export const FS_FORMULA_ITEMS_CONFIG = createTrees(unpackFormulaItem);
