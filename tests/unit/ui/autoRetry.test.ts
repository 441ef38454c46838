/*
 * Checks what is loaded again by itself after a failure and what is not. Two blocks share one
 * loader, and a stubbed IntersectionObserver lets the tests decide when they are in view, while
 * isConnectionLost plays the network. A request without an answer is repeated once the connection
 * is back and a block is seen; a refusal by the server is not. The last test does the same for the
 * code of a lazy component.
 */
import { flushPromises, mount } from '@vue/test-utils';
import { beforeEach, expect, it, vi } from 'vitest';
import { defineComponent, h } from 'vue';

import { isConnectionLost } from '@/api/connection';
import { useLoader } from '@/api/useLoader';
import { userApi } from '@/api/userApi';
import { lazyComponent } from '@/ui/lazyComponent';
import StatusWrapper from '@/ui/StatusWrapper.vue';

import { Refusal, serveRequests } from '../../support/serveRequests';

vi.mock('@/api/toasts');

/** What the blocks of a page are told about their place on the screen. */
let scroll: (isIntersecting: boolean) => Promise<void>;

beforeEach(() => {
  vi.spyOn(console, 'error').mockReturnValue();
  // The flag lives in a module and is shared by the tests, so each one starts from a clear state.
  isConnectionLost.value = false;
  // Holds the callbacks of observers that are active now; the observed element itself plays no
  // part.
  const watched = new Set<(entries: object[]) => void>();
  vi.stubGlobal(
    'IntersectionObserver',
    class {
      constructor(readonly tell: (entries: object[]) => void) {}
      observe = () => void watched.add(this.tell);
      disconnect = () => void watched.delete(this.tell);
    },
  );
  scroll = async (isIntersecting) => {
    // Works on a copy, because a callback may disconnect or add observers. Flushing after each one
    // lets the first block's request finish before the second block is told.
    for (const tell of [...watched]) {
      tell([{ isIntersecting }]);
      await flushPromises();
    }
  };
});

/**
 * Fails as a lost connection does, without an answer from the server.
 */
const getNoAnswer = () => Promise.reject(new Error('no connection'));

/** Two blocks that show the same answer. */
async function openPage(answer: unknown) {
  // Replaces the answer for later requests and returns a new list that records them, so the first
  // load isn't in it.
  const serve = (next: unknown) => serveRequests({ 'GET user/users/current': next });
  serve(answer);
  const page = defineComponent(() => {
    const { status, run } = useLoader((doRequest) => doRequest(userApi.getCurrent()));
    void run();
    // Both blocks get the same status and the same run, so a retry by either one serves both.
    return () => [1, 2].map(() => h(StatusWrapper, { status: status.value, onRetry: run }));
  });
  const wrapper = mount(page, { global: { stubs: { IonSpinner: true } } });
  await flushPromises();
  const countFailures = () => wrapper.findAll('.is-fail').length;
  return { serve, countFailures };
}

it('what has failed without a connection loads once there is one and it is in view, once for all blocks', async () => {
  const { serve, countFailures } = await openPage(getNoAnswer);
  const requests = serve({});
  await scroll(true);
  isConnectionLost.value = false;
  await flushPromises();
  await scroll(false);
  // Being connected again isn't enough: as long as the blocks are out of view, nothing is
  // requested and both still show the failure.
  expect([requests, countFailures()]).toEqual([[], 2]);
  await scroll(true);
  // Two blocks came into view, but one request has cleared both.
  expect([requests, countFailures()]).toEqual([['GET user/users/current'], 0]);
});

it('what the server has refused waits for a tap', async () => {
  // The server did answer here, so neither the connection coming back nor scrolling into view
  // starts a request.
  const { serve, countFailures } = await openPage(new Refusal(500));
  const requests = serve({});
  isConnectionLost.value = true;
  await flushPromises();
  isConnectionLost.value = false;
  await flushPromises();
  await scroll(true);
  expect([requests, countFailures()]).toEqual([[], 2]);
});

it('code that a lost connection has kept back comes once there is one', async () => {
  // The first call fails and later ones succeed, which makes the second attempt visible as text.
  const load = vi.fn().mockRejectedValueOnce(new Error('no connection'));
  load.mockResolvedValue({ __esModule: true, default: () => h('p', 'text') });
  // Set before the component is mounted, so that its first load fails while the connection counts
  // as lost.
  isConnectionLost.value = true;
  const Lazy = lazyComponent(load);
  const wrapper = mount(() => h('div', h(Lazy)));
  await flushPromises();
  expect(wrapper.text()).toBe('');
  isConnectionLost.value = false;
  await flushPromises();
  expect(wrapper.text()).toBe('text');
});
