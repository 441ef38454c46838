import { beforeEach, expect, it, vi } from 'vitest';

const shell = vi.hoisted(() => ({ url: '', openUrl: undefined as ((event: { url: string }) => void) | undefined }));
vi.mock('@capacitor/core', () => ({ Capacitor: { isNativePlatform: () => true } }));
vi.mock('@capacitor/app', () => ({
  App: {
    getLaunchUrl: () => Promise.resolve({ url: shell.url }),
    addListener: (_: string, listener: typeof shell.openUrl) => (shell.openUrl = listener),
  },
}));

/** As when the web view loads. */
async function load() {
  vi.resetModules();
  return import('@/platform/nativeApp');
}

beforeEach(() => sessionStorage.clear());

it('a link opens once for each launch, however often the web view loads anew', async () => {
  shell.url = 'zoviana://first';
  expect(await (await load()).getLaunchUrl()).toBe('zoviana://first');
  const { getLaunchUrl, onUrlOpen } = await load();
  expect(await getLaunchUrl()).toBeUndefined();

  // Some shells name the link that came last.
  const open = vi.fn();
  await onUrlOpen(open);
  shell.url = 'zoviana://second';
  shell.openUrl?.({ url: shell.url });
  expect(open).toHaveBeenCalledExactlyOnceWith('zoviana://second');
  expect(await (await load()).getLaunchUrl()).toBeUndefined();

  sessionStorage.clear();
  expect(await (await load()).getLaunchUrl()).toBe('zoviana://second');
});
