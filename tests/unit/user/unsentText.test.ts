import { flushPromises, mount } from '@vue/test-utils';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { defineComponent, h, ref } from 'vue';

import { currentUserHolder } from '@/api/currentUserHolder';
import { CancelError, RequestError } from '@/api/httpClient';
import { showSuccessMessage, showWarningMessage } from '@/api/toasts';
import { showConfirm } from '@/ui/dialogs';
import { setPhoneOwner } from '@/user/phoneOwner';
import type { SendText, WasSent } from '@/user/unsentText';
import { openUnsentText } from '@/user/unsentText';
import { KEEP_MS, useUnsentText } from '@/user/useUnsentText';
import { PATIENCE_MS } from '@/utils/inTurn';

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

interface Text {
  content: string;
}

async function open(stored?: string, isDraft = false) {
  const text = ref(stored ?? '');
  let unsent!: ReturnType<typeof useUnsentText<Text, string>>;
  const findSent = vi.fn((wasSent: WasSent<Text>) =>
    Promise.resolve(
      ['一', '二', '三'].filter((content) => wasSent({ content }, new Date(), isDraft)).join() || undefined,
    ),
  );
  const wrapper = mount(
    defineComponent(() => {
      unsent = useUnsentText<Text, string>({
        namespace: NAMESPACE,
        read: () => (text.value ? { content: text.value } : undefined),
        show: (kept) => void (text.value = kept?.content ?? ''),
        getVersion: (written) => written,
        findSent,
      });
      return () => h('div');
    }),
  );
  const begin = (stored?: string) => unsent.begin('a', stored === undefined ? undefined : { content: stored });
  const beginning = begin(stored);
  // Whoever waits for a text on its way gives it up in the end.
  await vi.advanceTimersByTimeAsync(PATIENCE_MS);
  await beginning;
  return {
    text,
    findSent,
    begin,
    close: () => wrapper.unmount(),
    type(typed: string) {
      text.value = typed;
      unsent.changed();
    },
    send: (request: SendText<string, object>) => unsent.send({ content: text.value }, request),
  };
}

const fail = () => Promise.reject(new Error('offline'));

it('a text is kept a moment after the last change, and at once when the page is hidden or left', async () => {
  const { type } = await open();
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
  const { type } = await open();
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
  const first = await open('旧');
  first.type('写到一半');
  first.close();
  vi.mocked(showConfirm).mockResolvedValue({ confirmed: role === 'confirm', role, data: undefined });
  for (let opening = 0; opening < 2; opening++) {
    const { text, close } = await open(stored);
    await flushPromises();
    expect(text.value).toBe(shown);
    close();
  }
  expect(showConfirm).toHaveBeenCalledTimes(questions);
});

it('a kept text stays until its author has chosen, whatever he types before', async () => {
  const first = await open('旧');
  first.type('写到一半');
  first.close();
  vi.mocked(showConfirm).mockReturnValueOnce(new Promise(() => {}));
  const second = await open('新');
  second.type('新一');
  await vi.advanceTimersByTimeAsync(KEEP_MS);
  second.close();
  vi.mocked(showConfirm).mockResolvedValueOnce({ confirmed: true, role: 'confirm', data: undefined });
  const third = await open('新');
  await flushPromises();
  expect(third.text.value).toBe('写到一半');
});

it('a text on its way arrives before it opens again; one that is stuck is given up, and comes back', async () => {
  for (const [latency, shown, answered] of [
    [PATIENCE_MS / 2, '', true],
    [PATIENCE_MS * 2, '一段', false],
  ] as const) {
    const first = await open();
    first.type('一段');
    const signals: AbortSignal[] = [];
    const sending = first.send((_, signal) => {
      signals.push(signal);
      return new Promise((resolve) => setTimeout(() => resolve({}), latency));
    });
    const outcome = sending.then(Boolean, (error: unknown) => !(error instanceof CancelError));
    first.close();
    const second = await open();
    expect([second.text.value, await outcome, signals[0]?.aborted]).toEqual([shown, answered, !answered]);
    second.type('另一段');
    second.close();
    await vi.advanceTimersByTimeAsync(latency);
    expect((await open()).text.value).toBe('另一段');
  }
});

it('a text that waits for another one of its kind keeps its own words', async () => {
  const kind = { namespace: NAMESPACE, getVersion: ({ content }: Text) => content } as const;
  const first = await openUnsentText(kind, () => 'a', { content: '一' });
  const sending = first.send({ content: '二' }, () => new Promise((resolve) => setTimeout(resolve, KEEP_MS)));
  const openings = ['a', 'b'].map((key) => openUnsentText(kind, () => key, { content: '一' }));
  await vi.advanceTimersByTimeAsync(KEEP_MS);
  await sending;
  const texts = await Promise.all(openings);
  expect(texts.map(({ stored }) => stored?.content)).toEqual(['二', '一']);
});

it('a new text goes on with what an earlier try has left on the server: a draft, or what is out with the same words', async () => {
  const refusal = new RequestError('', '', '', { status: 400, headers: {}, data: {} });
  for (const [tries, text, found, isDraft] of [
    [['一'], '一', '一'],
    [['一', '二'], '三', undefined],
    [['一', '二'], '三', '一,二', true],
    // A refused one has left nothing.
    [[], '一', undefined],
  ] as const) {
    localStorage.clear();
    const { type, send, close } = await open(undefined, isDraft);
    for (const content of tries) {
      type(content);
      await expect(send(fail)).rejects.toThrow('offline');
    }
    type(text);
    await expect(send(() => Promise.reject(refusal))).rejects.toBe(refusal);
    const request = vi.fn(() => Promise.resolve({}));
    await send(request);
    expect(request).toHaveBeenCalledExactlyOnceWith(found, expect.any(AbortSignal));
    close();
    expect((await open()).text.value).toBe('');
  }
});

it.each([
  ['is out: another one begins', false, '', undefined],
  ['waits on the server as a draft: its author goes on', true, '一', '一'],
])('a new text whose answer got lost %s', async (_, isDraft, shown, found) => {
  const first = await open();
  first.type('一');
  await expect(first.send(fail)).rejects.toThrow('offline');
  first.close();
  const { text, type, send } = await open(undefined, isDraft);
  expect(text.value).toBe(shown);
  expect(showSuccessMessage).toHaveBeenCalledTimes(isDraft ? 0 : 1);
  type('四');
  const request = vi.fn(() => Promise.resolve({}));
  await send(request);
  expect(request).toHaveBeenCalledExactlyOnceWith(found, expect.any(AbortSignal));
});

it('nobody waits for a search for words that never went out', async () => {
  const first = await open();
  first.type('一');
  await expect(first.send(fail)).rejects.toThrow('offline');
  first.type('二');
  first.close();
  const { text, findSent } = await open();
  expect(text.value).toBe('二');
  expect(findSent).not.toHaveBeenCalled();
});

it('a text begun since stays when the server says late that the one before it is out', async () => {
  const { text, findSent, begin, type, send } = await open();
  type('一');
  await expect(send(fail)).rejects.toThrow('offline');
  let answer = () => {};
  findSent.mockReturnValueOnce(new Promise((resolve) => (answer = () => resolve('一'))));
  const closedOpening = begin();
  await begin();
  type('四');
  await vi.advanceTimersByTimeAsync(KEEP_MS);
  answer();
  await closedOpening;
  await begin();
  expect(text.value).toBe('四');
});

it('a long text takes no more room with each sending that fails', async () => {
  const { type, send } = await open('旧');
  const long = '长'.repeat(1000);
  for (let i = 0; i < 30; i++) {
    type(`${long}${i}`);
    await expect(send(fail)).rejects.toThrow('offline');
  }
  expect(localStorage.getItem(`${NAMESPACE}.a`)?.length).toBeLessThan(2 * long.length);
  // Any of them may have arrived all the same.
  expect((await open(`${long}3`)).text.value).toBe(`${long}29`);
  expect(showConfirm).not.toHaveBeenCalled();
});

it('an editor that closes before its text has loaded asks nothing', async () => {
  const first = await open('旧');
  first.type('写到一半');
  first.close();
  const second = await open('旧');
  second.close();
  await second.begin('新');
  expect(showConfirm).not.toHaveBeenCalled();
  expect((await open('旧')).text.value).toBe('写到一半');
});

it('an editor that is still open when another user signs in keeps its text for its own author', async () => {
  setPhoneOwner('u-1');
  currentUserHolder.setData({ _id: 'u-1' });
  const { type, send, close } = await open();
  setPhoneOwner('u-2');
  type('甲');
  const request = vi.fn();
  await expect(send(request)).rejects.toThrow(CancelError);
  expect(request).not.toHaveBeenCalled();
  close();
  currentUserHolder.setData({ _id: 'u-2' });
  expect((await open()).text.value).toBe('');
  setPhoneOwner('u-1');
  currentUserHolder.setData({ _id: 'u-1' });
  expect((await open()).text.value).toBe('甲');
});
