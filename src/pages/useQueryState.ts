import { computed, reactive, ref } from 'vue';
import type { Ref, WritableComputedRef } from 'vue';

import { createStorage } from '@/platform/storage';
import type { StorageKind } from '@/platform/storage';
import type { SpanCode } from '@/ui/spans';

import type { DateRange, StoredDateRange } from './dateRange';
import { fromStoredDateRange, getDateRange, toStoredDateRange } from './dateRange';

type FieldType = 'text' | 'number' | 'flag' | 'date' | 'list' | 'textOrNumber';

/** One choice of a page. Without `storeConfig` it lives as long as the page. */
export interface QueryField<T> {
  type: FieldType;
  defaultValue?: T;
  /** A stored value outside this list gives the default; an empty list allows everything. */
  allow?: readonly (T extends readonly (infer Item)[] ? Item : T)[];
  /** "local" survives the launch of the app, "session" does not. */
  storeConfig?: { type: StorageKind; namespace: string };
}

interface DateRangeOptions {
  enableDateRange: true;
  defaultDiffDateRange: SpanCode;
  storeNamespace: string;
}

interface DateRangeQuery {
  get startDate(): Date;
  /** Nothing: the range has no start. */
  set startDate(value: Date | undefined);
  endDate: Date;
}

const FITS: Record<FieldType, (value: unknown) => boolean> = {
  text: (value) => typeof value === 'string',
  number: (value) => typeof value === 'number',
  flag: (value) => typeof value === 'boolean',
  date: (value) => typeof value === 'string' && !Number.isNaN(Date.parse(value)),
  list: Array.isArray,
  textOrNumber: (value) => typeof value === 'string' || typeof value === 'number',
};

interface StoredRef<T> {
  field: WritableComputedRef<T>;
  /** Takes the stored value again; true when it has changed. */
  reread: () => boolean;
}

/** Holds `read()`; an assignment is saved at once, a rereading never. */
function createStoredRef<T>(read: () => T, save: (value: T) => void): StoredRef<T> {
  const value = ref(read()) as Ref<T>;
  /** What the storage gave last: a value that it could not take is not lost by a rereading. */
  let known = JSON.stringify(value.value);
  return {
    field: computed({
      get: () => value.value,
      set(next) {
        value.value = next;
        save(next);
        known = JSON.stringify(read());
      },
    }),
    reread() {
      const next = read();
      if (JSON.stringify(next) === known) return false;
      known = JSON.stringify(next);
      value.value = next;
      return true;
    },
  };
}

function createField(name: string, { type, defaultValue, allow, storeConfig }: QueryField<unknown>) {
  const getDefault = (): unknown => (Array.isArray(defaultValue) ? [...defaultValue] : defaultValue);
  if (!storeConfig) return { field: ref(getDefault()), reread: () => false };

  const storage = createStorage(storeConfig.type, storeConfig.namespace);
  const isAllowed = (value: unknown): boolean =>
    !allow?.length || [value].flat().every((item) => (allow as readonly unknown[]).includes(item));
  const read = (): unknown => {
    const value = storage.get(name);
    if (value === null) return null; // emptied on purpose: not the default again
    if (!FITS[type](value) || !isAllowed(value)) return getDefault();
    return type === 'date' ? new Date(value as string) : value;
  };
  return createStoredRef(read, (value) => storage.set(name, value));
}

function createDateRange({ defaultDiffDateRange, storeNamespace }: DateRangeOptions) {
  const storage = createStorage('local', storeNamespace);
  const read = (): DateRange => {
    const stored = storage.get<StoredDateRange>('dateRange');
    return stored ? fromStoredDateRange(stored, defaultDiffDateRange) : getDateRange(defaultDiffDateRange);
  };
  const { field: range, reread } = createStoredRef(read, (value) => storage.set('dateRange', toStoredDateRange(value)));
  const createEnd = <K extends keyof DateRange>(key: K) =>
    computed({
      get: () => range.value[key],
      set: (date) => (range.value = { ...range.value, [key]: date }),
    });
  return { startDate: createEnd('startDate'), endDate: createEnd('endDate'), reread };
}

/**
 * The choices of a page (filters, sort, date range), kept under their names.
 * Pages that share a namespace see one another's changes after `reread`, which answers
 * whether there was one: call it when a page is entered again.
 */
export function useQueryState<T extends object>(
  fields: { [K in keyof T]: QueryField<T[K]> },
  options: DateRangeOptions,
): { query: T & DateRangeQuery; reread: () => boolean };
export function useQueryState<T extends object>(fields: { [K in keyof T]: QueryField<T[K]> }): {
  query: T;
  reread: () => boolean;
};
export function useQueryState(fields: Record<string, QueryField<unknown>>, options?: DateRangeOptions) {
  const created = Object.entries(fields).map(([name, field]) => ({ name, ...createField(name, field) }));
  const range = options && createDateRange(options);
  return {
    query: reactive({
      ...Object.fromEntries(created.map(({ name, field }) => [name, field])),
      ...(range && { startDate: range.startDate, endDate: range.endDate }),
    }),
    reread: () => [...created, ...(range ? [range] : [])].map(({ reread }) => reread()).some(Boolean),
  };
}
