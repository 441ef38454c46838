import { defineStore } from 'pinia';
import { ref } from 'vue';

import { siteApi } from '@/api/siteApi';
import { useRequest } from '@/api/useRequest';
import { APP_PACKAGE_ID } from '@/constants';
import { $t } from '@/i18n/translate';
import { isNativePlatform } from '@/platform/isNativePlatform';
import { getNativeAppInfo, getPlatformName } from '@/platform/nativeApp';
import { InstallUpdatePlugin } from '@/platform/nativePlugins';
import { showAlert } from '@/ui/dialogs';

interface NativeVersion {
  versionCode: number;
  versionBuild: string;
  versionName: string;
  downloadUrl: string;
  currentVersionName: string;
}

interface LatestVersion {
  versionCode: number;
  versionBuild: string;
  url: string;
}

/** Newer builds of the native app; installing them is mandatory. */
export const useNativeUpdateStore = defineStore('native_update_store', () => {
  const newNativeVersion = ref<NativeVersion>();
  const downloadStatus = ref<string>();

  if (isNativePlatform()) {
    void InstallUpdatePlugin.addListener('download-status', ({ status }) => (downloadStatus.value = status));
  }

  async function checkUpdate(): Promise<NativeVersion | false> {
    const { version, build } = await getNativeAppInfo();
    const latest = await useRequest().doRequest<LatestVersion>(
      siteApi.getLatestNativeVersion({ app_id: APP_PACKAGE_ID, platform: getPlatformName() }),
    );
    const { versionCode, versionBuild, url } = latest;
    if (!versionCode) throw new Error('The answer names no native version');
    if (versionCode <= Number(build) || !url) return false;
    newNativeVersion.value = {
      versionCode,
      versionBuild,
      versionName: versionBuild,
      downloadUrl: url,
      currentVersionName: version,
    };
    return newNativeVersion.value;
  }

  async function checkPermission(): Promise<boolean> {
    const { havePermission } = await InstallUpdatePlugin.haveInstallPermission();
    if (!havePermission) await InstallUpdatePlugin.showInstallPermissionDialog();
    return havePermission;
  }

  /** However the alert is closed, the download starts. */
  async function update({ versionCode, downloadUrl, currentVersionName, versionName }: NativeVersion): Promise<void> {
    await showAlert({
      title: $t('Update Zov App'),
      message: $t(
        'Version of Zov App is {currentVersionName}, the new version is {versionName}, and this update is mandatory for further usage.',
        { currentVersionName, versionName },
      ),
      okTitle: $t('download & install'),
    });
    await InstallUpdatePlugin.downloadAndInstall({ versionCode: String(versionCode), downloadUrl });
  }

  async function checkVersionAndUpdate(): Promise<void> {
    const version = await checkUpdate();
    if (version && (await checkPermission())) await update(version);
  }

  return { newNativeVersion, downloadStatus, checkUpdate, checkPermission, update, checkVersionAndUpdate };
});
