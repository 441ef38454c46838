import { vi } from 'vitest';

/** For what listens as long as the app lives: the next test begins without the listeners that were added since. */
export function trackListeners(): () => void {
  const spies = [window, document].map((target) => ({ target, spy: vi.spyOn(target, 'addEventListener') }));
  return () => {
    for (const { target, spy } of spies) {
      for (const [type, listener] of spy.mock.calls) target.removeEventListener(type, listener as EventListener);
      spy.mockRestore();
    }
  };
}
