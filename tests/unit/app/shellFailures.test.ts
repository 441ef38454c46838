import { mount } from '@vue/test-utils';
import { beforeEach, expect, it, vi } from 'vitest';

import { showUnknownError } from '@/api/toasts';
import { showPdf } from '@/ui/showPdf';
import AboutDialog from '@/user-centre/AboutDialog.vue';

const fail = vi.hoisted(() => () => Promise.reject(new Error('The shell fails')));
vi.mock('@/api/toasts');
vi.mock('@/platform/isNativePlatform', () => ({ isNativePlatform: () => true }));
vi.mock('@/platform/nativeApp', () => ({ getNativeAppInfo: () => Promise.resolve({}) }));
vi.mock('@/platform/nativePlugins', () => ({ PdfViewPlugin: { showPdf: fail } }));
vi.mock('@/updates/useNativeUpdateStore', () => ({
  useNativeUpdateStore: () => ({ newNativeVersion: {}, checkPermission: fail }),
}));

beforeEach(() => void vi.spyOn(console, 'error').mockReturnValue());

it.each([
  ['a PDF', () => showPdf({ url: 'https://x/a.pdf', linkType: 'PDF' })],
  [
    'the update that the versions offer',
    () => {
      const stubs = { DialogModal: { template: '<div><slot /></div>' } };
      return mount(AboutDialog, { global: { stubs } }).get('button').trigger('click');
    },
  ],
])('whoever can not open %s is told', async (_, open) => {
  vi.mocked(showUnknownError).mockClear();
  await open();
  await vi.waitFor(() => expect(showUnknownError).toHaveBeenCalledOnce());
});
