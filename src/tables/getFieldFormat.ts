import { DISPLAY_TYPE } from '@/constants';

import { getFixedCharacters } from './getFixedCharacters';
import type { TableMetricField } from './TableMetricField';

/** How the formatted-value element shows a column's values in a row of that currency. */
export const getFieldFormat = (field: TableMetricField, currency: string | undefined) => ({
  displayType: field.displayType,
  decimalPlaces: field.decimalPlaces,
  unit: field.hasCurrency ? currency : undefined,
  fixedCharacters: getFixedCharacters(currency),
  lowAccuracy: field.displayType === DISPLAY_TYPE.NUMBER_LARGE,
});

/** A column with colour settings colours its values, by these bounds or by the sign. */
export const getFieldColor = ({ colorSettings }: TableMetricField) => ({
  hasColor: Boolean(colorSettings),
  colorSettings,
});
