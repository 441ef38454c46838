import { EXPRESSION_CALCULATE_TYPE } from '@/constants';
import { labelMap } from '@/i18n/labels/labelMap';
import { I18nMarker } from '@/i18n/translate';

import type { MacroChoice } from './MacroPage';
import './macroTexts';

const { TOTAL, TOTAL_Y2Y_GROWTH } = EXPRESSION_CALCULATE_TYPE;

export type TotalOrGrowth = typeof TOTAL | typeof TOTAL_Y2Y_GROWTH;

/** Amounts or their growth. */
export const dataTypeChoice: MacroChoice<TotalOrGrowth> = {
  values: [TOTAL, TOTAL_Y2Y_GROWTH],
  labels: labelMap({ [TOTAL]: I18nMarker('gross'), [TOTAL_Y2Y_GROWTH]: I18nMarker('growth rate') }),
};
