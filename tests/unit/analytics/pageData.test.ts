import { flushPromises } from '@vue/test-utils';
import { beforeEach, describe, expect, it } from 'vitest';

import { usePageData } from '@/analytics/shared/usePageData';

const open = (name: string, rangeNamespace?: string) =>
  usePageData(name, {
    span: '3y',
    rangeNamespace,
    choices: {
      type: ['all', 'increase'],
      window: { values: [5, 20, 60], defaultValue: 20, storage: 'page' },
      unit: { values: ['share', 'ratio'], storage: 'session', namespace: 'shared' },
    },
    load: async (_, { type, window, unit }) => [type, window, unit],
  });

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});

describe('page data', () => {
  it('keeps each choice as long as the page says and loads when one changes', async () => {
    const first = open('a');
    await first.load();
    expect(first.answer.value).toEqual(['all', 20, 'share']);
    first.change({ type: 'increase', window: 60, unit: 'ratio' });
    await flushPromises();
    expect(first.answer.value).toEqual(['increase', 60, 'ratio']);

    expect({ ...open('a').query }).toMatchObject({ type: 'increase', window: 20, unit: 'ratio' });
    expect({ ...open('b').query }).toMatchObject({ type: 'all', unit: 'ratio' });
    sessionStorage.clear();
    expect({ ...open('a').query }).toMatchObject({ type: 'increase', unit: 'share' });
  });

  it('loads on a later visit only when another page has changed what it shares', async () => {
    const [page, other, stranger] = [open('a', 'range'), open('b', 'range'), open('c')];
    await page.load();
    expect(page.enter()).toBe(false);
    other.change({ startDate: new Date('2020-05-01T00:00:00+08:00') });
    expect(page.enter()).toBeInstanceOf(Promise);
    expect(page.query.startDate).toEqual(other.query.startDate);
    expect(stranger.enter()).toBe(false);
  });

  it('has no range unless it asks for one', () => {
    expect(Object.keys(usePageData('d', { load: async () => 1 }).query)).toEqual([]);
  });
});
