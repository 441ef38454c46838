import { beforeEach, expect, it, vi } from 'vitest';
import type { Router } from 'vue-router';

import { showErrorMessage, showToast } from '@/api/toasts';
import { createDeepLinkHandler } from '@/app/createDeepLinkHandler';
import { reloadOnReturn } from '@/app/forgetLastUser';
import { useBackButton } from '@/app/useBackButton';
import { wipeStorageOnce } from '@/app/wipeStorageOnce';
import { minimizeApp, onBackButton } from '@/platform/nativeApp';

vi.mock('@/api/toasts', () => ({ showErrorMessage: vi.fn(), showToast: vi.fn(), showUnknownError: vi.fn() }));
vi.mock('@/platform/nativeApp', () => ({ minimizeApp: vi.fn(), onBackButton: vi.fn() }));

beforeEach(() => void vi.clearAllMocks());

it('minimises the app at the second press of the back button within its time, unless a sheet takes the press', () => {
  vi.useFakeTimers();
  useBackButton();
  const press = vi.mocked(onBackButton).mock.calls[0]?.[0] as (canGoBack: boolean) => void;
  press(true);
  const sheet = Object.assign(document.createElement('ion-modal'), { presented: true });
  document.body.append(sheet);
  press(false);
  sheet.remove();
  expect(showToast).not.toHaveBeenCalled();
  press(false);
  vi.advanceTimersByTime(1500);
  press(false);
  expect(showToast).toHaveBeenCalledTimes(2);
  expect(minimizeApp).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1499);
  press(false);
  expect(showToast).toHaveBeenCalledTimes(2);
  expect(minimizeApp).toHaveBeenCalledTimes(1);
  vi.useRealTimers();
});

it('opens the in-app path of a deep link and refuses other addresses', async () => {
  const push = vi.fn();
  const open = createDeepLinkHandler({ push } as unknown as Router);
  await open('zoviana://zov.tidegrain/profile/center?profile-center-active=myFollowed');
  expect(push).toHaveBeenCalledExactlyOnceWith('/profile/center?profile-center-active=myFollowed');
  await open('');
  expect(showErrorMessage).not.toHaveBeenCalled();
  await open('zoviana://elsewhere/profile');
  expect(push).toHaveBeenCalledTimes(1);
  expect(showErrorMessage).toHaveBeenCalledTimes(1);
});

it('clears what older versions stored, once', () => {
  localStorage.setItem('lang', '"en"');
  sessionStorage.setItem('left', 'over');
  wipeStorageOnce();
  expect([localStorage.length, sessionStorage.length]).toEqual([1, 0]);
  localStorage.setItem('lang', '"en"');
  wipeStorageOnce();
  expect(localStorage.getItem('lang')).toBe('"en"');
});

it('a step back to a page that was left shows it only to its user, and never the error page of the browser', () => {
  const reload = vi.fn();
  vi.stubGlobal('location', { reload });
  const onLine = vi.spyOn(navigator, 'onLine', 'get');
  document.body.textContent = 'page';
  reloadOnReturn();
  const comeBack = (session: string, isOnLine: boolean) => {
    document.cookie = 'jwt=own';
    window.dispatchEvent(new Event('pagehide'));
    document.cookie = `jwt=${session}`;
    onLine.mockReturnValue(isOnLine);
    window.dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }));
    return [reload.mock.calls.length, document.body.hidden, document.body.textContent];
  };
  expect(comeBack('own', false)).toEqual([0, false, 'page']);
  expect(comeBack('other', true)).toEqual([1, true, 'page']);
  document.body.hidden = false;
  expect(comeBack('other', false)).toEqual([1, false, '当前没有网络，联网后将自动加载']);
  window.dispatchEvent(new Event('online'));
  expect(reload).toHaveBeenCalledTimes(2);
  vi.unstubAllGlobals();
});
