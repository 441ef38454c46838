import { flushPromises, mount } from '@vue/test-utils';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { defineComponent, h, ref } from 'vue';

import { currentUserHolder } from '@/api/currentUserHolder';
import { CancelError } from '@/api/httpClient';
import { showWarningMessage } from '@/api/toasts';
import { showConfirm } from '@/ui/dialogs';
import { setPhoneOwner } from '@/user/phoneOwner';
import type { SendText, WasSent } from '@/user/unsentText';
import { KEEP_MS, useUnsentText } from '@/user/useUnsentText';

vi.mock('@/api/toasts');
vi.mock('@/ui/dialogs');

const NAMESPACE = 'zov-app.publish-test';

beforeEach(() => {
  vi.clearAllMocks();
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  currentUserHolder.setData(undefined);
});

function open(stored?: string) {
  const text = ref(stored ?? '');
  let unsent!: ReturnType<typeof useUnsentText<{ content: string }>>;
  const wrapper = mount(
    defineComponent(() => {
      unsent = useUnsentText<{ content: string }>({
        namespace: NAMESPACE,
        read: () => (text.value ? { content: text.value } : undefined),
        show: (kept) => void (text.value = kept?.content ?? ''),
        getVersion: (written) => written,
      });
      return () => h('div');
    }),
  );
  const begin = (stored?: string) => unsent.begin('a', stored === undefined ? undefined : { content: stored });
  const kept = begin(stored);
  if (kept) text.value = kept.content;
  return {
    text,
    begin,
    close: () => wrapper.unmount(),
    type(typed: string) {
      text.value = typed;
      unsent.changed();
    },
    send: (request: SendText<{ content: string }, object>) => unsent.send({ content: text.value }, request),
  };
}

it('a text is kept a moment after the last change, and at once when the page is hidden or left', async () => {
  const { type } = open();
  const read = () => localStorage.getItem(`${NAMESPACE}.a`) ?? '';
  type('一');
  expect(read()).toBe('');
  await vi.advanceTimersByTimeAsync(KEEP_MS);
  expect(read()).toContain('一');
  type('二');
  window.dispatchEvent(new Event('pagehide'));
  expect(read()).toContain('二');
  type('三');
  vi.spyOn(document, 'visibilityState', 'get').mockReturnValueOnce('hidden');
  document.dispatchEvent(new Event('visibilitychange'));
  expect(read()).toContain('三');
  type('');
  await vi.advanceTimersByTimeAsync(KEEP_MS);
  expect(read()).toBe('');
});

it('whoever writes on a phone that can’t keep his text hears it once', async () => {
  const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });
  const { type } = open();
  for (const typed of ['一', '一二', '']) {
    type(typed);
    await vi.advanceTimersByTimeAsync(KEEP_MS);
    expect(showWarningMessage).toHaveBeenCalledOnce();
  }
  full.mockRestore();
});

it.each([
  ['the same text', '旧', '', '写到一半', 0],
  ['a newer text, which its author gives up for his own', '新', 'confirm', '写到一半', 1],
  ['a newer text, which its author prefers', '新', 'cancel', '新', 1],
  ['what was kept', '写到一半', '', '写到一半', 0],
])('over %s of the server a kept one shows only when that is wanted', async (_, stored, role, shown, questions) => {
  const first = open('旧');
  first.type('写到一半');
  first.close();
  vi.mocked(showConfirm).mockResolvedValue({ confirmed: role === 'confirm', role, data: undefined });
  for (let opening = 0; opening < 2; opening++) {
    const { text, close } = open(stored);
    await flushPromises();
    expect(text.value).toBe(shown);
    close();
  }
  expect(showConfirm).toHaveBeenCalledTimes(questions);
});

it('a kept text stays until its author has chosen, whatever he types before', async () => {
  const first = open('旧');
  first.type('写到一半');
  first.close();
  vi.mocked(showConfirm).mockReturnValueOnce(new Promise(() => {}));
  const second = open('新');
  second.type('新一');
  await vi.advanceTimersByTimeAsync(KEEP_MS);
  second.close();
  vi.mocked(showConfirm).mockResolvedValueOnce({ confirmed: true, role: 'confirm', data: undefined });
  const third = open('新');
  await flushPromises();
  expect(third.text.value).toBe('写到一半');
});

it('a sending that ends takes only what it sent, also out of an editor opened since', async () => {
  let answer: (value?: unknown) => void = () => undefined;
  const request = () => new Promise<object>((resolve) => (answer = resolve as never));
  for (const [typed, left] of [
    [undefined, ''],
    ['另一段', '另一段'],
  ] as const) {
    const first = open();
    first.type('一段');
    const sending = first.send(request);
    first.close();
    const second = open();
    expect(second.text.value).toBe('一段');
    if (typed) second.type(typed);
    answer();
    await sending;
    second.close();
    expect([second.text.value, open().text.value]).toEqual([left, left]);
  }
});

it('a new text that fails after its editor was closed comes back, also when another one was sent since', async () => {
  let fail: (error: Error) => void = () => undefined;
  const first = open();
  first.type('甲');
  const sending = first.send(() => new Promise((_, reject) => (fail = reject)));
  first.close();
  const second = open();
  second.type('乙');
  await second.send(() => Promise.resolve({}));
  second.close();
  fail(new Error('offline'));
  await expect(sending).rejects.toThrow('offline');
  expect(open().text.value).toBe('甲');
});

it('a new text that is sent from several editors arrives once, also when the first sending fails', async () => {
  for (const [fails, requests] of [
    [false, 1],
    [true, 2],
  ] as const) {
    const request = vi.fn(async () => {
      await vi.advanceTimersByTimeAsync(0);
      if (fails && request.mock.calls.length === 1) throw new Error('offline');
      return {};
    });
    const first = open();
    first.type('一段');
    const sendings = [first.send(request)];
    first.close();
    const others = [open(), open()];
    sendings.push(...others.map(({ send }) => send(request)));
    const answers = (await Promise.allSettled(sendings)).map((result) => result.status === 'fulfilled' && result.value);
    expect(answers).toEqual(fails ? [false, {}, undefined] : [{}, undefined, undefined]);
    expect(request).toHaveBeenCalledTimes(requests);
    others.forEach(({ close }) => close());
    expect(open().text.value).toBe('');
  }
});

it('a text that may have arrived is known again, also after a change in the same editor, but not as a new one', async () => {
  const asked: unknown[] = [];
  const fail = (wasSent?: WasSent<{ content: string }>) => {
    asked.push(['一', '二', '三'].filter((content) => wasSent?.({ content }, new Date())).join(''));
    expect(wasSent?.({ content: '一' }, new Date(Date.now() - 60_000))).toBeFalsy();
    return Promise.reject(new Error('offline'));
  };
  for (const texts of [
    ['一', '二'],
    ['二', '三'],
    ['', '二'],
  ]) {
    const { type, send, close } = open();
    for (const typed of texts) {
      type(typed);
      if (typed) await expect(send(fail)).rejects.toThrow('offline');
      else await vi.advanceTimersByTimeAsync(KEEP_MS);
    }
    close();
  }
  expect(asked).toEqual(['', '一', '二', '二', '']);
});

it('a long text takes no more room with each sending that fails', async () => {
  const { type, send } = open('旧');
  const long = '长'.repeat(1000);
  for (let i = 0; i < 30; i++) {
    type(`${long}${i}`);
    await expect(send(() => Promise.reject(new Error('offline')))).rejects.toThrow('offline');
  }
  expect(localStorage.getItem(`${NAMESPACE}.a`)?.length).toBeLessThan(2 * long.length);
  // Any of them may have arrived all the same.
  expect(open(`${long}3`).text.value).toBe(`${long}29`);
  expect(showConfirm).not.toHaveBeenCalled();
});

it('an editor that closes before its text has loaded asks nothing', async () => {
  const first = open('旧');
  first.type('写到一半');
  first.close();
  const second = open('旧');
  second.close();
  second.begin('新');
  await flushPromises();
  expect(showConfirm).not.toHaveBeenCalled();
  expect(open('旧').text.value).toBe('写到一半');
});

it('an editor that is still open when another user signs in keeps its text for its own author', async () => {
  setPhoneOwner('u-1');
  currentUserHolder.setData({ _id: 'u-1' });
  const { type, send, close } = open();
  setPhoneOwner('u-2');
  type('甲');
  const request = vi.fn();
  await expect(send(request)).rejects.toThrow(CancelError);
  expect(request).not.toHaveBeenCalled();
  close();
  currentUserHolder.setData({ _id: 'u-2' });
  expect(open().text.value).toBe('');
  setPhoneOwner('u-1');
  currentUserHolder.setData({ _id: 'u-1' });
  expect(open().text.value).toBe('甲');
});
