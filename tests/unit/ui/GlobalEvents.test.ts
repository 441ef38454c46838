/*
 * Checks how GlobalEvents registers listeners, runs them in order and collects what they return.
 */
import { expect, it, vi } from 'vitest';

import { GlobalEvents } from '@/ui/GlobalEvents';

it('calls the listeners one after another and answers their results', async () => {
  const events = new GlobalEvents();
  const calls: string[] = [];
  const slow = async (text: string) => {
    await Promise.resolve();
    calls.push(`slow ${text}`);
    return 1;
  };
  const quick = (text: string) => calls.push(`quick ${text}`);
  events.on('list:update', slow);
  // Registering the same listener again has no effect: "slow a" appears once in the calls.
  events.on('list:update', slow);
  events.once('list:update', quick);
  // The 2 is the new length that push returns, which shows that quick waited for slow.
  expect(await events.emits('list:update', 'a')).toEqual([1, 2]);
  // A pattern gives one list of results per matching event, and the listener added by once is gone
  // by now.
  expect(await events.emits('list:*', 'b')).toEqual([[1]]);
  expect(calls).toEqual(['slow a', 'quick a', 'slow b']);
});

it('tells an event without listeners from one that nobody knows', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  const events = new GlobalEvents();
  const listener = () => 1;
  events.on('known', () => 0);
  // Replaces the listener registered before, whose 0 is missing from the results.
  events.unique('known', listener);
  expect(await events.emits('known')).toEqual([1]);
  events.removeEventListener('known', listener);
  // The name stays known after its last listener has left, so the answer is an empty list and no
  // warning.
  expect(await events.emits('known')).toEqual([]);
  expect(warn).not.toHaveBeenCalled();
  expect(await events.emits('unknown')).toBeUndefined();
  expect(warn).toHaveBeenCalledExactlyOnceWith('[Global Events] Event listener not registered for "unknown"');
});
