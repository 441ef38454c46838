import { isPlainObject } from 'es-toolkit';

interface CleanFlags {
  ignoreNullValue?: boolean;
  ignoreUndefinedValue?: boolean;
  ignoreEmptyString?: boolean;
  ignoreEmptyObject?: boolean;
  ignoreZeroValue?: boolean;
  ignoreNaNValue?: boolean;
  /** All of the above but the zero. */
  ignoreNullUndefinedNaNEmptyValue?: boolean;
}

export interface CleanedData {
  dbData: unknown;
  /** Dotted paths of the fields that were dropped. */
  ignoreKeys: string[];
  /** Every stored leaf with its dotted path. */
  keyValueEntries: [string, unknown][];
}

const isEmptyRecord = (value: unknown): boolean => isPlainObject(value) && !Object.keys(value as object).length;

/** Records and lists are cleaned field by field; dates and ids of the database are values. */
const isContainer = (value: unknown): value is Record<string, unknown> => Array.isArray(value) || isPlainObject(value);

function isIgnored(value: unknown, flags: CleanFlags): boolean {
  const ignoresAll = flags.ignoreNullUndefinedNaNEmptyValue;
  if (value === '') return Boolean(flags.ignoreEmptyString || ignoresAll);
  if (value === null) return Boolean(flags.ignoreNullValue || ignoresAll);
  if (value === undefined) return Boolean(flags.ignoreUndefinedValue || ignoresAll);
  if (Number.isNaN(value)) return Boolean(flags.ignoreNaNValue || ignoresAll);
  if (value === 0) return Boolean(flags.ignoreZeroValue);
  return isEmptyRecord(value) && Boolean(flags.ignoreEmptyObject || ignoresAll);
}

/** Turns a nested record into the record to store. Entries of lists are never dropped. */
export function cleanForDbData(source: Record<string, unknown> | unknown[], flags: CleanFlags = {}): CleanedData {
  const ignoreKeys: string[] = [];
  const keyValueEntries: [string, unknown][] = [];

  function clean(container: Record<string, unknown> | unknown[], parentKey: string, isInList: boolean): unknown {
    const isList = Array.isArray(container);
    const isInside = isInList || isList;
    const result: Record<string, unknown> | unknown[] = isList ? [] : {};
    for (const [key, value] of Object.entries(container)) {
      const path = parentKey ? `${parentKey}.${key}` : key;
      if (!isList && isIgnored(value, flags)) {
        if (!isInside) ignoreKeys.push(path);
        continue;
      }
      const stored = isContainer(value) ? clean(value, path, isInside) : value;
      const isEmptied = isContainer(value) && isEmptyRecord(stored);
      const dropsEmptied = Boolean(flags.ignoreEmptyObject || flags.ignoreNullUndefinedNaNEmptyValue);
      if (isEmptied && !isInside && dropsEmptied) continue;
      (result as Record<string, unknown>)[key] = stored;
      // The leaves of a record have been entered on the way.
      const isLeaf = !isPlainObject(stored) || isEmptied;
      if (!isInside && isLeaf) keyValueEntries.push([path, stored]);
    }
    return result;
  }

  return { dbData: clean(source, '', false), ignoreKeys, keyValueEntries };
}
