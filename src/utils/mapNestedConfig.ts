import { cloneDeep } from 'es-toolkit';

type NestedConfig<T> = Record<string, Record<string, Record<string, T>>>;

/** Maps the leaves of a three-level configuration: true keeps a copy, nothing or false leaves out. */
export function mapNestedConfig<T, R = T>(
  config: NestedConfig<T>,
  map: (leaf: T, fieldKey: string, tableKey: string, familyKey: string) => R | boolean | null | undefined,
): NestedConfig<R> {
  const result: NestedConfig<R> = {};
  for (const [familyKey, tables] of Object.entries(config)) {
    for (const [tableKey, fields] of Object.entries(tables)) {
      for (const [fieldKey, leaf] of Object.entries(fields)) {
        const mapped = map(leaf, fieldKey, tableKey, familyKey);
        if (mapped === false || mapped == null) continue;
        const family = (result[familyKey] ??= {});
        (family[tableKey] ??= {})[fieldKey] = mapped === true ? (cloneDeep(leaf) as unknown as R) : (mapped as R);
      }
    }
  }
  return result;
}
