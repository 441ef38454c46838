import { afterEach, expect, it, vi } from 'vitest';

import { createAppHistory } from '@/app/createAppHistory';

afterEach(() => {
  vi.useRealTimers();
  document.body.replaceChildren();
});

it('a page has its address again after a step back from its sheet, also when the browser has lost its entry', () => {
  vi.useFakeTimers();
  const appHistory = createAppHistory();
  appHistory.push('/below');
  const below = history.state as object;
  appHistory.push('/page');
  const page = history.state as object;
  const dismiss = vi.fn();
  document.body.append(Object.assign(document.createElement('ion-modal'), { presented: true, dismiss }));
  vi.spyOn(history, 'go').mockReturnValue();

  history.replaceState(below, '', '/below');
  window.dispatchEvent(new PopStateEvent('popstate', { state: below }));
  expect(dismiss).toHaveBeenCalled();
  vi.runAllTimers();
  expect([location.pathname, history.state]).toEqual(['/page', page]);
});
