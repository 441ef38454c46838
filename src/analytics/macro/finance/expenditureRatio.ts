import type { Granularity } from '@/constants';

import type { MacroRecord } from '../MacroPage';
import { readMacroValue } from '../macroSeries';

export interface BudgetCodes {
  revenue: string;
  expenditure: string;
}

/** How much of its revenue a government spends; a gap where either is missing or zero. */
export const getExpenditureRatios = (
  records: readonly MacroRecord[],
  { revenue, expenditure }: BudgetCodes,
  granularity: Granularity,
) =>
  records.map((record) => {
    const [spent, received] = [expenditure, revenue].map((code) => readMacroValue(record, { code, granularity }));
    return { x: record.date, y: spent && received ? spent / received : undefined };
  });
