/** The service that replaces the web bundle inside the native shell. Call it on a device only. */
const loadUpdater = async () => import('@capgo/capacitor-updater');

export interface WebBundle {
  id?: string;
  version: string;
  status?: string;
}

type DownloadOptions = Parameters<Awaited<ReturnType<typeof loadUpdater>>['CapacitorUpdater']['download']>[0];

/** Without this notice the service takes the running bundle for broken and goes back. */
export async function notifyBundleStarted(): Promise<void> {
  await (await loadUpdater()).CapacitorUpdater.notifyAppReady();
}

/** The server's version record says where the bundle lies and how it is verified. */
export const downloadBundle = async (version: unknown): Promise<WebBundle> =>
  (await loadUpdater()).CapacitorUpdater.download(version as DownloadOptions);

/** The app restarts into the bundle. */
export async function switchToBundle(bundle: WebBundle): Promise<void> {
  await (await loadUpdater()).CapacitorUpdater.set({ id: String(bundle.id) });
}

export async function resetToBuiltInBundle(): Promise<void> {
  await (await loadUpdater()).CapacitorUpdater.reset();
}
