type Level<T> = T extends object ? NonNullable<T[keyof T]> : never;
/** What stands below a configuration's three keys. */
type Leaf<C> = Level<Level<Level<C>>>;
type Levels = Record<string, Record<string, Record<string, unknown>>>;

/** Catalogues copy thousands of plain records; a general deep copy is much slower. */
function copyPlain(value: unknown): unknown {
  if (typeof value !== 'object' || !value) return value;
  if (Array.isArray(value)) return value.map(copyPlain);
  const copy: Record<string, unknown> = {};
  for (const key in value) copy[key] = copyPlain((value as Record<string, unknown>)[key]);
  return copy;
}

/** Maps the leaves of a three-level configuration: true keeps a copy, nothing or false leaves out. */
export function mapNestedConfig<C extends object>(
  config: C,
  map: (leaf: Leaf<C>, fieldKey: string, tableKey: string, familyKey: string) => Leaf<C> | boolean | null | undefined,
): C {
  const result: Levels = {};
  for (const [familyKey, tables] of Object.entries(config as Levels)) {
    for (const [tableKey, fields] of Object.entries(tables)) {
      for (const [fieldKey, leaf] of Object.entries(fields)) {
        const mapped = map(leaf as Leaf<C>, fieldKey, tableKey, familyKey);
        if (mapped === false || mapped == null) continue;
        const family = (result[familyKey] ??= {});
        (family[tableKey] ??= {})[fieldKey] = mapped === true ? copyPlain(leaf) : mapped;
      }
    }
  }
  return result as C;
}
