export type StorageKind = 'local' | 'session';

export interface KeyValueStorage {
  get: <T>(key: string) => T | undefined;
  set: (key: string, value: unknown) => void;
  remove: (key: string) => void;
  keys: () => string[];
  clear: () => void;
}

function getStorage(kind: StorageKind): Storage | undefined {
  try {
    return kind === 'local' ? window.localStorage : window.sessionStorage;
  } catch {
    return undefined; // blocked by the browser
  }
}

/** JSON values under "namespace.key"; a full or blocked storage and unreadable values count as empty. */
export function createStorage(kind: StorageKind, namespace = ''): KeyValueStorage {
  const prefix = namespace && `${namespace}.`;
  const keys = (): string[] =>
    Object.keys(getStorage(kind) ?? {}).flatMap((key) => (key.startsWith(prefix) ? key.slice(prefix.length) : []));
  return {
    keys,
    get<T>(key: string): T | undefined {
      const text = getStorage(kind)?.getItem(prefix + key);
      if (text == null) return undefined;
      try {
        return JSON.parse(text) as T;
      } catch {
        return undefined;
      }
    },
    set(key, value) {
      try {
        getStorage(kind)?.setItem(prefix + key, JSON.stringify(value ?? null));
      } catch {
        // Full: the choice lives on in memory only.
      }
    },
    remove(key) {
      getStorage(kind)?.removeItem(prefix + key);
    },
    clear() {
      for (const key of keys()) getStorage(kind)?.removeItem(prefix + key);
    },
  };
}
