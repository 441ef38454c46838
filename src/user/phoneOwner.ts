import type { StorageKind } from '@/platform/storage';
import { createStorage } from '@/platform/storage';

/** What the phone keeps of a user's texts and follow groups. */
const PERSONAL_KEYS: Record<StorageKind, RegExp> = {
  local: /^zov-app\.(publish-|StockFollowedFilter\.)/,
  session: /^zov-app\.unsaved-/,
};

function setOwner(kind: StorageKind, userId: string | undefined): void {
  const storage = createStorage(kind);
  const owners = createStorage(kind, 'zov-app.owner');
  const setAside = createStorage(kind, 'zov-app.set-aside');
  const owner = owners.get<string>('userId');
  if (owner === userId) return;
  if (owner) {
    const keys = storage.keys().filter((key) => PERSONAL_KEYS[kind].test(key));
    const texts = Object.fromEntries(keys.map((key) => [key, storage.get(key)]));
    // First, so that a nearly full storage has room for them.
    keys.forEach(storage.remove);
    if (keys.length) setAside.set(owner, texts);
  }
  owners.remove('userId');
  if (!userId) return;
  const texts = setAside.get<object>(userId) ?? {};
  setAside.remove(userId);
  for (const [key, text] of Object.entries(texts)) if (storage.get(key) === undefined) storage.set(key, text);
  owners.set('userId', userId);
}

/**
 * Unsent texts belong to whoever wrote them: with another user they are set aside, and he finds his own. What nobody
 * owned yet is kept by the first one who signs in. An expired session changes nothing: its user comes back.
 */
export function setPhoneOwner(userId: string | undefined): void {
  setOwner('local', userId);
  setOwner('session', userId);
}
