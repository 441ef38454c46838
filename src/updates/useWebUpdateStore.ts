import { defineStore } from 'pinia';

import { describeFailure } from '@/api/httpClient';
import { siteApi } from '@/api/siteApi';
import { useRequest } from '@/api/useRequest';
import { APP_PACKAGE_ID } from '@/constants';
import { $t } from '@/i18n/translate';
import type { WebBundle } from '@/platform/liveUpdate';
import { downloadBundle, resetToBuiltInBundle, switchToBundle } from '@/platform/liveUpdate';
import { getNativeAppInfo, onAppStateChange } from '@/platform/nativeApp';
import { InstallTimePlugin } from '@/platform/nativePlugins';
import { createStorage } from '@/platform/storage';
import { showAlert } from '@/ui/dialogs';

import { version as APP_VERSION } from '../../package.json';
import { isNewerVersion } from '@/updates/compareVersions';

const RECHECK_MS = 900_000;

/** What is known of the bundle switched to last. */
const RECORD_KEYS = ['current-version', 'native-last-update', 'last-update-version-code'] as const;
type RecordKey = (typeof RECORD_KEYS)[number];

const showNotice = (): Promise<void> =>
  showAlert({
    title: $t('Update'),
    message: $t(
      'For rapidly iterating updates, address issues promptly and deliver new features to our mobile users, Zoviana App has successfully loaded the latest update package for you in the background. This update requires no additional actions from you; simply click confirm to restart the app. We apologize for any inconvenience this may cause.',
    ),
    okTitle: $t('confirm'),
  });

/** Keeps the web bundle inside the native shell up to date. */
export const useWebUpdateStore = defineStore('web_update_store', () => {
  const storage = createStorage('local', 'zov-app.web-update');
  let pendingBundle = storage.get<WebBundle>('version') ?? { version: '' };
  let recheckTimer: ReturnType<typeof setTimeout> | undefined;

  /** A newer native package came with a bundle of its own: what an older one had switched to counts no more. */
  async function getCurrentVersion(): Promise<string> {
    const { build } = await getNativeAppInfo();
    const isOfBuild = storage.get('last-update-version-code') === build;
    return (isOfBuild && storage.get<string>('current-version')) || APP_VERSION;
  }

  function record(values: Record<RecordKey, unknown>): void {
    for (const key of RECORD_KEYS) {
      if (values[key] === undefined) storage.remove(key);
      else storage.set(key, values[key]);
    }
  }

  /** The app restarts into the bundle; one that can't be switched to isn't recorded as running. */
  async function apply(bundle: WebBundle): Promise<void> {
    const { time } = await InstallTimePlugin.getInstallTime();
    const { build } = await getNativeAppInfo();
    const previous = Object.fromEntries(RECORD_KEYS.map((key) => [key, storage.get(key)]));
    storage.remove('version');
    record({ 'current-version': bundle.version, 'native-last-update': time, 'last-update-version-code': build });
    try {
      await switchToBundle(bundle);
    } catch (error) {
      record(previous as Record<RecordKey, unknown>);
      console.error(describeFailure(error));
    }
  }

  async function checkAndUpdate(): Promise<void> {
    clearTimeout(recheckTimer);
    console.info('[web update] check update');
    if (pendingBundle.version) {
      if (pendingBundle.status !== 'pending') return;
      await showNotice();
      await apply(pendingBundle);
      return;
    }
    const latest = await useRequest().doRequest<{ version: string }>(
      siteApi.getLatestWebVersion({ app_id: APP_PACKAGE_ID }),
    );
    if (!isNewerVersion(latest.version, await getCurrentVersion())) {
      console.info('[web update]set timeout for check update');
      recheckTimer = setTimeout(() => {
        checkAndUpdate().catch((error: unknown) => console.error(describeFailure(error)));
      }, RECHECK_MS);
      return;
    }
    pendingBundle = await downloadBundle(latest);
    await showNotice();
    await apply(pendingBundle);
  }

  async function reset(): Promise<void> {
    for (const key of RECORD_KEYS) storage.remove(key);
    await resetToBuiltInBundle();
  }

  async function useLeave(): Promise<void> {
    if (isNewerVersion(pendingBundle.version, await getCurrentVersion())) await apply(pendingBundle);
    else storage.remove('version');
  }

  void onAppStateChange((isActive) => {
    if (isActive || !pendingBundle.version) return;
    useLeave().catch((error: unknown) => console.error(describeFailure(error)));
  });

  return { checkAndUpdate, reset };
});
