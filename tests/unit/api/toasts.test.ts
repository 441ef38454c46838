/*
 * Checks that showErrorMessage opens no second toast for a text still on screen.
 */
import { flushPromises } from '@vue/test-utils';
import { expect, it, vi } from 'vitest';

import { toastController } from '@/api/toastController';
import { showErrorMessage } from '@/api/toasts';

it('what fails several times at once is told once, and again when it fails later', async () => {
  let dismiss: () => void = () => undefined;
  // Each call replaces dismiss, so it closes the toast opened last, that of 'b', which may then be
  // shown again.
  const onDidDismiss = () => new Promise<void>((resolve) => (dismiss = resolve));
  const create = vi.spyOn(toastController, 'create');
  create.mockResolvedValue({ present: vi.fn(), onDidDismiss } as never);
  for (const message of ['a', 'a', 'b']) showErrorMessage(message);
  await vi.waitFor(() => expect(create).toHaveBeenCalledTimes(2));
  await flushPromises();
  dismiss();
  await flushPromises();
  showErrorMessage('b');
  await vi.waitFor(() => expect(create).toHaveBeenCalledTimes(3));
});
