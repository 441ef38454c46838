import type { BrowserContext } from 'playwright-core';

export interface ShellSettings {
  /** The address that the app was launched with. */
  launchUrl?: string;
  /** The newest native build that the server knows; 20 runs. */
  newestBuild?: number;
}

interface NativeRequest {
  url: string;
  method: string;
  params?: Record<string, string | string[]>;
  data?: object;
}

interface ShellWindow extends Window {
  shellCalls: string[];
  shellListeners: Partial<Record<string, ((event: object) => void)[]>>;
}

/** Puts the app into a native shell whose plug-ins answer from here, through the real bridge. */
export async function installShell(context: BrowserContext, settings: ShellSettings = {}): Promise<void> {
  await context.addInitScript(({ launchUrl, newestBuild = 20 }) => {
    const shell = window as unknown as ShellWindow & Record<string, unknown>;
    shell.shellCalls = [];
    shell.shellListeners = {};
    const request = async ({ url, method, params = {}, data }: NativeRequest) => {
      const path = new URL(url).pathname;
      if (path.endsWith('site/app/native-latest')) {
        return {
          status: 200,
          headers: {},
          data: { versionCode: newestBuild, versionBuild: '2.1.0', url: 'https://x/a.apk' },
        };
      }
      if (path.endsWith('site/app/latest')) return { status: 200, headers: {}, data: { version: '0.0.1' } };
      const body = method === 'GET' ? undefined : JSON.stringify(data ?? {});
      const fields = Object.entries(params).flatMap(([name, value]) => [value].flat().map((item) => [name, item]));
      const response = await fetch(`${path}?${new URLSearchParams(fields)}`, {
        method,
        body,
        headers: { 'Content-Type': 'application/json' },
      });
      const text = await response.text();
      return { status: response.status, headers: {}, data: text ? (JSON.parse(text) as unknown) : '' };
    };
    const answers: Record<string, (options: never) => unknown> = {
      'App.getInfo': () => ({ version: '2.0.0', build: '20' }),
      'App.getLaunchUrl': () => (launchUrl ? { url: launchUrl } : null),
      'App.minimizeApp': () => undefined,
      'ScreenOrientation.lock': ({ orientation }: { orientation: string }) => {
        document.documentElement.dataset['screen'] = orientation;
      },
      'ScreenOrientation.removeAllListeners': () => undefined,
      'WebReadyNotifierPlugin.notifyReady': () => undefined,
      'InstallUpdatePlugin.haveInstallPermission': () => ({ havePermission: true }),
      'InstallUpdatePlugin.downloadAndInstall': () => undefined,
      'NotificationPlugin.hasNotificationPermission': () => ({ havePermission: true, couldShowDialog: false }),
      'Camera.checkPermissions': () => ({ photos: 'granted' }),
      'Camera.getPhoto': () => Promise.reject(new Error('User denied access to camera')),
      'CapacitorUpdater.notifyAppReady': () => ({}),
      'CapacitorHttp.request': request,
    };
    const plugins = new Map<string, string[]>();
    for (const key of Object.keys(answers)) {
      const [plugin = '', method = ''] = key.split('.');
      plugins.set(plugin, [...(plugins.get(plugin) ?? []), method]);
    }
    shell['CapacitorCustomPlatform'] = { name: 'android', plugins: {} };
    shell['Capacitor'] = {
      PluginHeaders: [...plugins].map(([name, methods]) => ({
        name,
        methods: [
          ...methods.map((method) => ({ name: method, rtype: 'promise' })),
          { name: 'addListener', rtype: 'callback' },
          { name: 'removeListener', rtype: 'promise' },
        ],
      })),
      nativePromise: async (plugin: string, method: string, options: object) => {
        if (plugin !== 'CapacitorHttp') shell.shellCalls.push(`${plugin}.${method}`);
        return answers[`${plugin}.${method}`]?.(options as never);
      },
      nativeCallback: (plugin: string, _: string, { eventName }: { eventName: string }, listener: () => void) => {
        (shell.shellListeners[`${plugin}.${eventName}`] ??= []).push(listener);
        return Promise.resolve('listener');
      },
    };
  }, settings);
}
