import { expect, it, vi } from 'vitest';

import { createAppHistory } from '@/app/createAppHistory';

it('quick steps back while one page replaces another become one once that has ended', async () => {
  const history = createAppHistory();
  ['/first', '/second', '/third'].forEach((address) => history.push(address));
  const steps: [address: string, delta: number][] = [];
  history.listen((to, _from, { delta }) => void steps.push([to, delta]));
  document.body.innerHTML = '<div class="ion-page" style="pointer-events: none"></div>';
  for (const address of ['/second', '/first']) {
    window.history.back();
    await vi.waitFor(() => expect(location.pathname).toBe(address));
  }
  expect(steps).toEqual([]);
  document.body.replaceChildren();
  await vi.waitFor(() => expect(steps).toEqual([['/first', -2]]));
  history.destroy();
});
