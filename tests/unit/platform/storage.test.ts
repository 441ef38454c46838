import { afterEach, describe, expect, it, vi } from 'vitest';

import { clearCookies, readCookie, setCookie } from '@/platform/cookies';
import { langSetting } from '@/platform/langSetting';
import { createStorage } from '@/platform/storage';

afterEach(() => vi.restoreAllMocks());

describe('createStorage', () => {
  it('keeps namespaces apart', () => {
    const [first, second] = [createStorage('local', 'a'), createStorage('local', 'a2')];
    first.set('key', { list: [1, null] });
    second.set('key', false);
    expect(localStorage.getItem('a.key')).toBe('{"list":[1,null]}');
    expect(createStorage('session', 'a').get('key')).toBeUndefined();
    first.clear();
    expect([first.get('key'), second.get('key')]).toEqual([undefined, false]);
    second.remove('key');
    expect(localStorage).toHaveLength(0);
  });

  it('keeps the newest value in memory while the storage is full or blocked', () => {
    const storage = createStorage('local', 'a');
    expect(storage.set('key', 'old')).toBe(true);
    const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
      throw new DOMException('full', 'QuotaExceededError');
    });
    expect([storage.set('key', 'new'), storage.set('other', 1)]).toEqual([false, false]);
    expect([storage.get('key'), storage.keys()]).toEqual(['new', ['key', 'other']]);
    full.mockRestore();
    expect([storage.set('key', 'newest'), localStorage.getItem('a.key')]).toEqual([true, '"newest"']);

    vi.spyOn(window, 'localStorage', 'get').mockImplementation(() => {
      throw new DOMException('blocked', 'SecurityError');
    });
    expect([storage.set('key', 2), storage.get('key')]).toEqual([false, 2]);
    storage.clear();
    expect(storage.keys()).toEqual([]);
  });

  it('takes unreadable values for none', () => {
    localStorage.setItem('a.broken', '{');
    expect(createStorage('local', 'a').get('broken')).toBeUndefined();
  });
});

it('keeps the locale as plain text, also an empty one', () => {
  expect(langSetting.get()).toBe('cmn_hans_cn');
  langSetting.set('en');
  expect([langSetting.get(), localStorage.getItem('lang')]).toEqual(['en', 'en']);
  localStorage.setItem('lang', '');
  expect(langSetting.get()).toBe('');
});

it('sets and forgets the cookies of the page, but for the language', async () => {
  await setCookie('https://api.example', 'lang', 'en');
  await setCookie('https://api.example', 'jwt', 'a;b');
  await setCookie('https://api.example', 'other', '1');
  expect([readCookie('jwt'), document.cookie]).toEqual(['a%3Bb', 'lang=en; jwt=a%3Bb; other=1']);
  await clearCookies();
  expect(document.cookie).toBe('lang=en');
});
