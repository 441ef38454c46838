import { currentUserHolder } from '@/api/currentUserHolder';
import type { KeyValueStorage } from '@/platform/storage';
import { createStorage } from '@/platform/storage';

/** So begins what the phone keeps of a user's texts and follow groups: the next user would find the rest. */
const PERSONAL = ['zov-app.publish-', 'zov-app.unsaved-', 'zov-app.StockFollowedFilter.'] as const;

export type PersonalName = `${(typeof PERSONAL)[number]}${string}`;

type Texts = Partial<Record<string, unknown>>;

interface OwnStorage extends Pick<KeyValueStorage, 'get' | 'set' | 'remove'> {
  /** Another user has signed in: whatever is sent now would be his. */
  isForeign: () => boolean;
}

const storage = createStorage('local');
const owners = createStorage('local', 'zov-app.owner');
const setAside = createStorage('local', 'zov-app.set-aside');

/** Whose texts the phone holds: the last one's who was signed in. */
export const getPhoneOwner = (): string | undefined => owners.get('userId');

/**
 * Unsent texts belong to whoever wrote them: with another user they are set aside, and he finds his own. What nobody
 * owned yet is kept by the first one who signs in. An expired session changes nothing: its user comes back.
 */
export function setPhoneOwner(userId: string | undefined): void {
  const owner = getPhoneOwner();
  if (owner === userId) return;
  if (owner) {
    const keys = storage.keys().filter((key) => PERSONAL.some((start) => key.startsWith(start)));
    const texts = Object.fromEntries(keys.map((key) => [key, storage.get(key)]));
    // First, so that a nearly full storage has room for them.
    keys.forEach(storage.remove);
    if (keys.length) setAside.set(owner, texts);
  }
  owners.remove('userId');
  if (!userId) return;
  const texts = setAside.get<Texts>(userId) ?? {};
  setAside.remove(userId);
  for (const [key, text] of Object.entries(texts)) if (storage.get(key) === undefined) storage.set(key, text);
  owners.set('userId', userId);
}

/**
 * The texts of the user who is signed in now. They stay his when the phone becomes another one's while he still has an
 * editor open, here or in another window.
 */
export function createOwnStorage(namespace: PersonalName): OwnStorage {
  const userId = currentUserHolder.getData()._id ?? getPhoneOwner();
  const inUse = createStorage('local', namespace);
  const isInUse = (): boolean => !userId || getPhoneOwner() === userId;
  const getAside = (): Texts => setAside.get<Texts>(userId as string) ?? {};

  return {
    isForeign: () => !isInUse() && getPhoneOwner() !== undefined,
    get: <T>(key: string) => (isInUse() ? inUse.get<T>(key) : (getAside()[`${namespace}.${key}`] as T | undefined)),
    set: (key, text) =>
      isInUse()
        ? inUse.set(key, text)
        : setAside.set(userId as string, { ...getAside(), [`${namespace}.${key}`]: text }),
    remove(key) {
      if (isInUse()) inUse.remove(key);
      else setAside.set(userId as string, { ...getAside(), [`${namespace}.${key}`]: undefined });
    },
  };
}
