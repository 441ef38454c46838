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
  const currentVersion = storage.get<string>('current-version') ?? APP_VERSION;
  let pendingBundle = storage.get<WebBundle>('version') ?? { version: '' };
  let recheckTimer: ReturnType<typeof setTimeout> | undefined;

  /** The app restarts into the bundle; one that can't be switched to isn't recorded as running. */
  async function apply(bundle: WebBundle): Promise<void> {
    const { time } = await InstallTimePlugin.getInstallTime();
    const { build } = await getNativeAppInfo();
    const previous = storage.get<string>('current-version');
    storage.remove('version');
    storage.set('current-version', bundle.version);
    storage.set('native-last-update', time);
    storage.set('last-update-version-code', build);
    try {
      await switchToBundle(bundle);
    } catch (error) {
      if (previous === undefined) storage.remove('current-version');
      else storage.set('current-version', previous);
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
    if (!isNewerVersion(latest.version, currentVersion)) {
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
    for (const key of ['current-version', 'native-last-update', 'last-update-version-code']) storage.remove(key);
    await resetToBuiltInBundle();
  }

  void onAppStateChange((isActive) => {
    if (isActive || !pendingBundle.version) return;
    if (isNewerVersion(pendingBundle.version, currentVersion)) {
      apply(pendingBundle).catch((error: unknown) => console.error(describeFailure(error)));
    } else {
      storage.remove('version');
    }
  });

  return { checkAndUpdate, reset };
});
