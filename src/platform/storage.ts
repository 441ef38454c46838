import { uniq } from 'es-toolkit';

export type StorageKind = 'local' | 'session';

export interface KeyValueStorage {
  get: <T>(key: string) => T | undefined;
  /** Answers whether the value outlasts the app: a full or blocked storage leaves it in memory alone. */
  set: (key: string, value: unknown) => boolean;
  remove: (key: string) => void;
  keys: () => string[];
  clear: () => void;
}

/** Newer than what the storage still has under the same keys. */
const inMemory = { local: new Map<string, string>(), session: new Map<string, string>() };

function getStorage(kind: StorageKind): Storage | undefined {
  try {
    return kind === 'local' ? window.localStorage : window.sessionStorage;
  } catch {
    return undefined; // blocked by the browser
  }
}

function store(kind: StorageKind, key: string, text: string): boolean {
  const storage = getStorage(kind);
  try {
    storage?.setItem(key, text);
    return Boolean(storage);
  } catch {
    return false; // full
  }
}

/** JSON values under "namespace.key"; unreadable ones count as empty. */
export function createStorage(kind: StorageKind, namespace = ''): KeyValueStorage {
  const prefix = namespace && `${namespace}.`;
  const memory = inMemory[kind];
  const keys = (): string[] =>
    uniq([...Object.keys(getStorage(kind) ?? {}), ...memory.keys()]).flatMap((key) =>
      key.startsWith(prefix) ? key.slice(prefix.length) : [],
    );
  function remove(key: string): void {
    memory.delete(prefix + key);
    getStorage(kind)?.removeItem(prefix + key);
  }
  return {
    keys,
    remove,
    get<T>(key: string): T | undefined {
      const text = memory.get(prefix + key) ?? getStorage(kind)?.getItem(prefix + key);
      if (text == null) return undefined;
      try {
        return JSON.parse(text) as T;
      } catch {
        return undefined;
      }
    },
    set(key, value) {
      const text = JSON.stringify(value ?? null);
      const isStored = store(kind, prefix + key, text);
      if (isStored) memory.delete(prefix + key);
      else memory.set(prefix + key, text);
      return isStored;
    },
    clear: () => keys().forEach(remove),
  };
}
