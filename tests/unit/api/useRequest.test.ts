/*
 * Exercises useRequest, which awaits answers, keeps a busy status and reshapes the data it
 * returns. Answers are either settled promises or ones the test settles by hand, so that calls can
 * overlap and finish in a chosen order. Dates, sorting and absent lists are checked on the
 * returned value, the status between the single steps.
 */
import { expect, test } from 'vitest';

import type { ApiResponse } from '@/api/httpClient';
import { useRequest } from '@/api/useRequest';

const answer = (data: unknown, status = 200): Promise<ApiResponse> => Promise.resolve({ data, status, headers: {} });

function createPending() {
  let resolve!: (response: ApiResponse) => void;
  let reject!: (error: Error) => void;
  // The executor runs at once, so both functions are set before they are returned; the exclamation
  // marks above tell the compiler so.
  const promise = new Promise<ApiResponse>((...settlers) => ([resolve, reject] = settlers));
  return { promise, resolve: (data?: unknown) => resolve({ data, status: 200, headers: {} }), reject };
}

test('stays busy until no call is pending and ends as the newest call did', async () => {
  const { status, doRequest } = useRequest();
  expect(status.value).toBe('loading');
  const [older, newer] = [createPending(), createPending()];
  const answers = [doRequest(older.promise), doRequest(newer.promise)];
  older.resolve();
  await expect(answers[0]).resolves.toBeUndefined();
  expect(status.value).toBe('loading');
  newer.reject(new Error('refused'));
  await expect(answers[1]).rejects.toThrow('refused');
  expect(status.value).toBe('fail');

  // Here the older call ends last and fails. The status still becomes success, because the newest
  // call decides and not the last one to finish.
  const [slow, quick] = [createPending(), createPending()];
  const both = [doRequest(slow.promise).catch(() => 'failed'), doRequest(quick.promise)];
  quick.resolve(1);
  await both[1];
  expect(status.value).toBe('loading');
  slow.reject(new Error('late'));
  await both[0];
  expect(status.value).toBe('success');
});

test('sorts answers and turns full instants into dates', async () => {
  const { doRequest } = useRequest();
  // A function gives fresh records to each call, so that no call sees what an earlier one
  // converted or sorted.
  const rows = () => [
    { id: 1, day: '2024-05-31', date: '2024-05-31T00:00:00+08:00' },
    { id: 2, day: '2024-04-30', date: '2024-04-29T16:00:00.000Z' },
    { id: 3, day: '2024-05-31' },
  ];
  const ids = (list: { id: number }[]) => list.map(({ id }) => id);

  const byDate = await doRequest<{ id: number; day: string; date: Date }[]>(answer(rows()), ['date', 'asc']);
  // In UTC row 2 is 29 April 16:00 and row 1 is 30 May 16:00. Row 3 has no date and comes last.
  expect(ids(byDate)).toEqual([2, 1, 3]);
  expect(byDate[0]).toEqual({ id: 2, day: '2024-04-30', date: new Date('2024-04-30T00:00:00+08:00') });

  const byTwo = await doRequest<{ id: number }[]>(answer(rows()), [
    ['day', 'id'],
    ['desc', 'desc'],
  ]);
  // Rows 1 and 3 share the later day, so the second key decides between them, and the higher id
  // comes first.
  expect(ids(byTwo)).toEqual([3, 1, 2]);

  const nested = await doRequest<{ list: { id: number }[] }>(answer({ list: rows() }), { list: ['id', 'desc'] });
  expect(ids(nested.list)).toEqual([3, 2, 1]);
  await expect(doRequest(answer('2024-05-31T00:00:00Z'))).resolves.toEqual(new Date(Date.UTC(2024, 4, 31)));
});

test('takes an absent list for an empty one, but nothing for an answer that was cancelled', async () => {
  const { doRequest } = useRequest();
  const byId = ['id', 'asc'] as const;
  // Arguments and sort orders pair up by position. With an order given, undefined or null becomes
  // an empty list, and { total: 0 } gains one under its key. Status 0 marks a cancelled answer,
  // which stays undefined.
  await expect(
    doRequest(
      [answer(undefined), answer(null), answer({ total: 0 }), answer(null), answer(undefined, 0), []],
      [byId, byId, { list: byId }, { list: byId }, byId, null],
    ),
  ).resolves.toEqual([[], [], { total: 0, list: [] }, { list: [] }, undefined, []]);
});

test('stays busy over several calls in a row when the caller says so', async () => {
  const { status, doRequest, allDone } = useRequest({ changeStatusAfterAllSettled: true });
  await doRequest(answer(1));
  // With this option a finished call leaves the status alone until allDone is called.
  expect(status.value).toBe('loading');
  await doRequest(answer(2));
  allDone();
  expect(status.value).toBe('success');

  const [older, newer] = [createPending(), createPending()];
  const answers = [doRequest(older.promise).catch(() => 'failed'), doRequest(newer.promise)];
  older.reject(new Error('refused'));
  await answers[0];
  newer.resolve();
  await answers[1];
  // A refused call ends the busy state without allDone, and the newer success does not cover it
  // up.
  expect(status.value).toBe('fail');
  await doRequest(answer(1));
  expect(status.value).toBe('loading');
});

test('leaves what people write as they wrote it', async () => {
  const { doRequest } = useRequest();
  const written = '2026-01-01T09:30:00Z';
  // The same text stands under every key, so the key alone decides whether it becomes a date.
  // Similar names differ: memo stays text while memos is converted, and datas stays while
  // dataDates does not. Text nested below user or datas is left alone as well.
  const texts = {
    content: written,
    toContent: written,
    tags: [written],
    memo: written,
    user: { name: written },
    datas: [{ data: [[written]] }],
  };
  const answered = await doRequest(answer([{ ...texts, date: written, dataDates: [written], memos: { at: written } }]));
  const date = new Date(written);
  expect(answered).toEqual([{ ...texts, date, dataDates: [date], memos: { at: date } }]);
});
