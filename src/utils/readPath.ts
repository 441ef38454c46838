/**
 * Reads a dotted path. Some records have keys that hold dots themselves, so the longest
 * key that exists wins; a path through a list reads the field of every entry.
 */
export function readPath(source: unknown, path: string): unknown {
  if (source == null) return undefined;
  if (Array.isArray(source) && !/^\d+(\.|$)/.test(path)) return source.map((item) => readPath(item, path));
  if (typeof source !== 'object') return undefined;
  const record = source as Record<string, unknown>;
  if (path in record) return record[path];
  for (let dot = path.lastIndexOf('.'); dot > 0; dot = path.lastIndexOf('.', dot - 1)) {
    const key = path.slice(0, dot);
    if (key in record) return readPath(record[key], path.slice(dot + 1));
  }
  return undefined;
}
