import { langSetting } from '@/platform/langSetting';
import { createStorage } from '@/platform/storage';

const MARKER = 'ls-1.0.8-cleared';

/** Older versions left choices behind that this one can't read: once per installation all are cleared. */
export function wipeStorageOnce(): void {
  const storage = createStorage('local');
  if (storage.get(MARKER) !== undefined) return;
  langSetting.keep();
  storage.clear();
  createStorage('session').clear();
  storage.set(MARKER, 1);
}
