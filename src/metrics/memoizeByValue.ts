import { isPlainObject } from 'es-toolkit';
import { markRaw } from 'vue';

/** Family, table and field: below these levels stand single definitions. */
const CATALOGUE_LEVELS = 3;

/** Components hold catalogues in their state; thousands of definitions must not become reactive there. */
function markLevelsRaw(value: unknown, levels = CATALOGUE_LEVELS): void {
  if (!levels || !isPlainObject(value)) return;
  markRaw(value);
  for (const child of Object.values(value)) markLevelsRaw(child, levels - 1);
}

/** Keeps every result for the life of the app, found again by the value of the arguments; errors are not kept. */
export function memoizeByValue<A extends unknown[], R>(build: (...args: A) => R): (...args: A) => R {
  const results = new Map<string, R>();
  return (...args) => {
    const key = JSON.stringify(args);
    const known = results.get(key);
    if (known !== undefined) return known;
    const result = build(...args);
    markLevelsRaw(result);
    results.set(key, result);
    return result;
  };
}
