import { pick } from 'es-toolkit';

import type { MetricsDefinition } from './types';

/** The fields that say how a value is written, as far as they are set. */
export const pickFormat = (definition: MetricsDefinition): MetricsDefinition =>
  pick(definition, ['displayType', 'decimalPlaces']);
