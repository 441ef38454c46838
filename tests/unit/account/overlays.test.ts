import { loadingController, modalController } from '@ionic/vue';
import { flushPromises } from '@vue/test-utils';
import { beforeEach, expect, it, vi } from 'vitest';

import { createModalService } from '@/account/createModalService';
import { hideLoading, showLoading } from '@/api/loading';

vi.mock('@/api/toasts');
vi.mock('@ionic/vue', async (importOriginal) => ({
  ...(await importOriginal<object>()),
  modalController: {},
  loadingController: {},
}));

/** Overlays that open and close a moment after they are told to, as the UI kit's do. */
function createController() {
  const shown: object[] = [];
  return {
    shown,
    create: async () => {
      let tellDismissed: (value?: unknown) => void;
      const dismissed = new Promise((resolve) => (tellDismissed = resolve));
      const overlay = {
        present: async () => void (await Promise.resolve(), shown.push(overlay)),
        dismiss: async () => void (await Promise.resolve(), shown.splice(shown.indexOf(overlay), 1), tellDismissed()),
        onDidDismiss: () => dismissed,
      };
      return overlay;
    },
    getTop: async () => shown[shown.length - 1],
    async dismiss() {
      const top = shown[shown.length - 1] as { dismiss: () => Promise<void> } | undefined;
      if (!top) throw new Error('overlay does not exist');
      await top.dismiss();
    },
  };
}

const modals = createController();
const loadings = createController();

beforeEach(() => {
  Object.assign(modalController, modals);
  Object.assign(loadingController, loadings);
});

it('shows a modal once, again after it was closed in whatever way, and after its content failed to load or came too late', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const load = vi.fn().mockResolvedValue({ default: {} });
  load.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce(undefined);
  const service = createModalService(load, () => ({}));
  await service.show();
  await service.show();
  expect(modals.shown).toHaveLength(0);
  await Promise.all([service.show(), service.show()]);
  expect(modals.shown).toHaveLength(1);
  await (modals.shown[0] as HTMLIonModalElement).dismiss();
  await service.show();
  expect(modals.shown).toHaveLength(1);
  await service.hide();
  await service.hide();
  expect(modals.shown).toHaveLength(0);
});

it('leaves no loading overlay behind when several are shown and hidden at once', async () => {
  await showLoading();
  void showLoading();
  void showLoading();
  void hideLoading();
  await flushPromises();
  expect(loadings.shown).toHaveLength(1);
  await Promise.all([hideLoading(), hideLoading()]);
  expect(loadings.shown).toHaveLength(0);
});
