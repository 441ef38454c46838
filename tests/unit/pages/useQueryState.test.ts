import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

import { useQueryState } from '@/pages/useQueryState';
import { toChinaTime } from '@/utils/chinaTime';

const storeConfig = { type: 'local', namespace: 'a.page' } as const;

describe('fields', () => {
  const open = () =>
    useQueryState<{ type: string; ids: number[]; reason: 'all' | number; minimum: number | null; from?: Date }>({
      type: { type: 'text', defaultValue: 'all', allow: ['x', 'y'], storeConfig },
      ids: { type: 'list', defaultValue: [1], storeConfig: { type: 'session', namespace: 'a.page' } },
      reason: { type: 'textOrNumber', defaultValue: 'all', allow: ['all', 1101], storeConfig },
      minimum: { type: 'number', defaultValue: 5, storeConfig },
      from: { type: 'date', storeConfig },
    });

  it('come back as they were assigned, also without a value', () => {
    const { query } = open();
    expect(query).toEqual({ type: 'all', ids: [1], reason: 'all', minimum: 5, from: undefined });
    const from = new Date(2025, 5, 12);
    Object.assign(query, { type: 'y', ids: [], reason: 1101, minimum: null, from });
    expect(open().query).toEqual({ type: 'y', ids: [], reason: 1101, minimum: null, from });
  });

  it('ignore a stored value that the page does not allow, and leave it to the others', () => {
    open().query.type = 'z';
    expect(open().query.type).toBe('all');
    const other = useQueryState({ type: { type: 'text', defaultValue: 'x', allow: [], storeConfig } });
    expect(other.query.type).toBe('z');
  });

  it('take a change made on another page when asked to', () => {
    const [first, second] = [open(), open()];
    first.query.type = 'x';
    expect(second.query.type).toBe('all');
    expect([second.reread(), second.reread(), second.query.type]).toEqual([true, false, 'x']);
  });

  it('keep a choice that a full storage could not take', () => {
    const { query, reread } = open();
    const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
      throw new Error('full');
    });
    query.type = 'x';
    full.mockRestore();
    expect([reread(), query.type]).toEqual([false, 'x']);
  });

  it('never share their default list', () => {
    const ids = [1];
    const { query } = useQueryState({ ids: { type: 'list', defaultValue: ids } });
    query.ids.push(2);
    expect(ids).toEqual([1]);
  });
});

/** On the clock of China, which counts on every phone. */
const at = (text: string): Date => new Date(`${text.includes('T') ? text : `${text}T00`}:00:00+08:00`);

describe('date range', () => {
  // It is still the day before in Europe and America.
  beforeEach(() => void vi.useFakeTimers({ now: at('2025-06-12T02') }));
  afterEach(() => void vi.useRealTimers());

  const open = (span: '3y' | 'currentYear' = '3y') =>
    useQueryState({}, { enableDateRange: true, defaultDiffDateRange: span, storeNamespace: 'a.page' }).query;
  const getDays = ({ startDate, endDate }: { startDate?: Date; endDate: Date }) =>
    [startDate, endDate].map((date) => date && toChinaTime(date).format('YYYY-MM-DD HH:mm'));

  it('covers whole days and is not kept before it is changed', () => {
    expect(getDays(open())).toEqual(['2022-06-12 00:00', '2025-06-12 00:00']);
    expect(getDays(open('currentYear'))).toEqual(['2025-01-01 00:00', '2025-06-12 00:00']);
  });

  it.each([
    ['six months', at('2024-12-12'), at('2025-06-12'), ['2025-07-15', '2026-01-15']],
    ['since this year', at('2025-01-01'), at('2025-06-12'), ['2026-01-01', '2026-01-15']],
    ['five years', at('2020-06-12'), at('2025-06-12'), ['2021-01-15', '2026-01-15']],
    ['without a start', undefined, at('2025-06-12'), [undefined, '2026-01-15']],
    ['a range of the past', at('2020-01-01'), at('2020-12-31'), ['2020-01-01', '2020-12-31']],
  ])('moves on with the days: %s', (_, startDate, endDate, expected) => {
    const query = open();
    query.startDate = startDate;
    query.endDate = endDate;
    vi.setSystemTime(at('2026-01-15T09'));
    expect(getDays(open())).toEqual(expected.map((day) => day && `${day} 00:00`));
  });

  it('keeps six months that began at New Year apart from "since this year"', () => {
    vi.setSystemTime(at('2025-07-01'));
    open().startDate = at('2025-01-01');
    vi.setSystemTime(at('2025-08-01'));
    expect(getDays(open('3y'))[0]).toBe('2025-02-01 00:00');
    expect(getDays(open('currentYear'))[0]).toBe('2025-01-01 00:00');
  });
});
