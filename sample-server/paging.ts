interface PagingQuery {
  pageIndex?: number;
  pageSize?: number;
  sortName?: string;
  sortOrder?: string;
}

/** Reads "a.b" through records, trying the rest of the path as one key first: some keys hold dots. */
export function readPath(record: unknown, path: string): unknown {
  if (typeof record !== 'object' || record === null) return undefined;
  const fields = record as Record<string, unknown>;
  if (path in fields) return fields[path];
  for (let dot = path.indexOf('.'); dot > 0; dot = path.indexOf('.', dot + 1)) {
    const found = readPath(fields[path.slice(0, dot)], path.slice(dot + 1));
    if (found !== undefined) return found;
  }
  return undefined;
}

/** One page of a list, sorted as asked with missing values last. */
export function getPage<T>(list: T[], query: PagingQuery): { list: T[]; total: number } {
  const { pageIndex = 0, pageSize = 20, sortName, sortOrder } = query;
  const sorted = sortName ? sortRecords(list, sortName, sortOrder === 'asc') : list;
  const start = Number(pageIndex) * Number(pageSize);
  return { list: sorted.slice(start, start + Number(pageSize)), total: list.length };
}

export function sortRecords<T>(list: T[], path: string, isAscending: boolean): T[] {
  const keyed = list.map((item) => ({ item, key: readPath(item, path) as number | string | null | undefined }));
  return keyed
    .sort((a, b) => {
      if (a.key == null || b.key == null) return Number(a.key == null) - Number(b.key == null);
      if (a.key === b.key) return 0;
      return (a.key < b.key ? -1 : 1) * (isAscending ? 1 : -1);
    })
    .map(({ item }) => item);
}
