import { createPinia, setActivePinia } from 'pinia';
import { beforeEach, describe, expect, it, vi } from 'vitest';

import { siteApi } from '@/api/siteApi';
import { isNewerVersion } from '@/updates/compareVersions';
import { useNativeUpdateStore } from '@/updates/useNativeUpdateStore';
import { useWebUpdateStore } from '@/updates/useWebUpdateStore';
import { downloadBundle, switchToBundle } from '@/platform/liveUpdate';
import { InstallUpdatePlugin } from '@/platform/nativePlugins';

import { version as ownVersion } from '../../../package.json';

let leaveApp: ((isActive: boolean) => void) | undefined;

vi.mock('@/ui/dialogs', () => ({ showAlert: vi.fn(() => Promise.resolve()) }));
vi.mock('@/platform/nativeApp', () => ({
  getNativeAppInfo: () => Promise.resolve({ version: '2.0.0', build: '20' }),
  getPlatformName: () => 'android',
  onAppStateChange: (listener: typeof leaveApp) => (leaveApp = listener),
}));
vi.mock('@/platform/nativePlugins', () => ({
  InstallTimePlugin: { getInstallTime: () => Promise.resolve({ time: 7 }) },
  InstallUpdatePlugin: {
    downloadAndInstall: vi.fn(),
    haveInstallPermission: vi.fn(),
    showInstallPermissionDialog: vi.fn(),
  },
}));
vi.mock('@/platform/liveUpdate', () => ({
  downloadBundle: vi.fn((bundle: object) => Promise.resolve({ ...bundle, id: 'b' })),
  switchToBundle: vi.fn(() => Promise.resolve()),
  resetToBuiltInBundle: vi.fn(),
}));

const answer = (data: object) => Promise.resolve({ data, status: 200, headers: {} });
const readStored = (key: string) => localStorage.getItem(`zov-app.web-update.${key}`);
const [major, minor, patch] = ownVersion.split('.').map(Number) as [number, number, number];
const nextVersion = `${major}.${minor}.${patch + 1}`;

beforeEach(() => {
  setActivePinia(createPinia());
  vi.clearAllMocks();
  vi.spyOn(console, 'info').mockImplementation(() => undefined);
});

it('compares versions number by number', () => {
  expect(isNewerVersion('1.0.10', '1.0.9')).toBe(true);
  expect(isNewerVersion('1.0.9', '1.0.9')).toBe(false);
  expect(isNewerVersion('1.9.0', '2.0.0')).toBe(false);
  expect(() => isNewerVersion('next', '1.0.0')).toThrow();
});

describe('native update', () => {
  it('offers only a greater build, and asks for the permission once', async () => {
    const latest = vi.spyOn(siteApi, 'getLatestNativeVersion');
    const store = useNativeUpdateStore();
    latest.mockReturnValueOnce(answer({ versionCode: 20, versionBuild: '2.0.0', url: 'u' }) as never);
    expect(await store.checkUpdate()).toBe(false);
    latest.mockReturnValueOnce(answer({}) as never);
    await expect(store.checkUpdate()).rejects.toThrow();

    latest.mockReturnValue(answer({ versionCode: 21, versionBuild: '2.1.0', url: 'u' }) as never);
    vi.mocked(InstallUpdatePlugin.haveInstallPermission).mockResolvedValueOnce({ havePermission: false });
    await store.checkVersionAndUpdate();
    expect(InstallUpdatePlugin.showInstallPermissionDialog).toHaveBeenCalledTimes(1);
    expect(InstallUpdatePlugin.downloadAndInstall).not.toHaveBeenCalled();

    vi.mocked(InstallUpdatePlugin.haveInstallPermission).mockResolvedValueOnce({ havePermission: true });
    await store.checkVersionAndUpdate();
    expect(InstallUpdatePlugin.downloadAndInstall).toHaveBeenCalledWith({ versionCode: '21', downloadUrl: 'u' });
  });
});

describe('web update', () => {
  it('looks again later when nothing is newer', async () => {
    vi.useFakeTimers();
    const latest = vi.spyOn(siteApi, 'getLatestWebVersion').mockReturnValue(answer({ version: ownVersion }) as never);
    await useWebUpdateStore().checkAndUpdate();
    expect(downloadBundle).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(900_000);
    expect(latest).toHaveBeenCalledTimes(2);
    vi.useRealTimers();
  });

  it('switches to a newer bundle and records it', async () => {
    vi.spyOn(siteApi, 'getLatestWebVersion').mockReturnValue(answer({ version: nextVersion }) as never);
    await useWebUpdateStore().checkAndUpdate();
    expect(switchToBundle).toHaveBeenCalledWith({ version: nextVersion, id: 'b' });
    expect(['current-version', 'native-last-update', 'last-update-version-code'].map(readStored)).toEqual([
      `"${nextVersion}"`,
      '7',
      '"20"',
    ]);
  });

  it('counts the bundle of an older native package no more', async () => {
    localStorage.setItem('zov-app.web-update.current-version', '"99.0.0"');
    localStorage.setItem('zov-app.web-update.last-update-version-code', '"19"');
    vi.spyOn(siteApi, 'getLatestWebVersion').mockReturnValue(answer({ version: nextVersion }) as never);
    await useWebUpdateStore().checkAndUpdate();
    expect(switchToBundle).toHaveBeenCalledTimes(1);
  });

  it('does not record a switch that failed', async () => {
    vi.spyOn(console, 'error').mockImplementation(() => undefined);
    vi.spyOn(siteApi, 'getLatestWebVersion').mockReturnValue(answer({ version: nextVersion }) as never);
    vi.mocked(switchToBundle).mockRejectedValueOnce(new Error('broken'));
    await useWebUpdateStore().checkAndUpdate();
    expect(readStored('current-version')).toBeNull();
  });

  it('uses the moment when the user leaves the app', async () => {
    localStorage.setItem('zov-app.web-update.version', JSON.stringify({ version: nextVersion, status: 'success' }));
    useWebUpdateStore();
    leaveApp?.(false);
    await vi.waitFor(() => expect(switchToBundle).toHaveBeenCalledTimes(1));
    expect(readStored('version')).toBeNull();
  });
});
