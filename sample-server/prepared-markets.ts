import { setImmediate } from 'node:timers/promises';

import { once } from 'es-toolkit';

import { companies } from './data/companies';
import { indices } from './data/indices';
import { getLastRow } from './data/price-series';

/** Works out what nearly every answer reads, one security after another, so that the first answers wait for less. */
export const prepareMarkets = once(async (): Promise<void> => {
  for (const security of [...companies, ...indices]) {
    getLastRow(security);
    await setImmediate();
  }
});
