import { mount } from '@vue/test-utils';
import { createPinia } from 'pinia';
import { expect, it } from 'vitest';
import { defineComponent, ref } from 'vue';

import { getCompanyBadges } from '@/analytics/detail/companyBadges';
import { getWebsiteUrl } from '@/analytics/detail/getWebsiteUrl';
import { getSubtitle } from '@/analytics/detail/securityTitles';
import { useStockMemo } from '@/analytics/detail/useStockMemo';
import type { StockMemo, StockRecord } from '@/api/types';
import { globalEvents } from '@/ui/GlobalEvents';

const createStock = (fields: Record<string, unknown>): StockRecord =>
  ({
    _id: 7,
    stockType: 'company',
    areaCode: 'cn',
    market: 'a',
    exchange: 'sh',
    stockCode: '699001',
    ...fields,
  }) as never;

it.each([
  [{ mutualMarkets: ['ha'] }, ['connect text-bg-success']],
  [{ mutualMarkets: ['ha'], mutualMarketsBuySuspendedFlag: true }, ['connect text-bg-danger']],
  [{ mutualMarketSellOnlyFlag: true }, ['connect text-bg-secondary']],
  [{ marginTradingAndSecuritiesLendingFlag: true, shortSellingFlag: true }, ['SMT text-bg-danger']],
  [
    { areaCode: 'hk', market: 'h', mutualMarkets: ['ah'], shortSellingFlag: true },
    ['connect text-bg-success', 'SS text-bg-danger'],
  ],
  [{ areaCode: 'us', market: 'us', mutualMarkets: ['ha'] }, []],
])('marks what can be done with a share: %o', (fields, badges) => {
  expect(getCompanyBadges(createStock(fields)).map(({ text, variant }) => `${text} ${variant}`)).toEqual(badges);
});

it.each([
  ['https://a.example, https://b.example', 'https://a.example'],
  ['www.a.example www.b.example', 'https://www.a.example'],
  ['a.example:8080/x', 'https://a.example:8080/x'],
  ['javascript:alert(1)', undefined],
  [' ', undefined],
])('links to the first web page of "%s"', (text, url) => {
  expect(getWebsiteUrl(text)).toBe(url);
});

it.each([
  [{ hotMetrics: { tr_dri: { last_data_date: new Date('2024-05-30T16:00:00Z') } } }, '699001.sh 2024-05-31 (Fri)'],
  [{}, '699001.sh --'],
  [{ stockType: 'industry', source: 'sw_2021', level: 'three' }, '699001 申万2021版 三级 (--)'],
])('tells the code and the day of the data: %o', (fields, text) => {
  expect(getSubtitle(createStock(fields))).toBe(text);
});

it('the memo of the record follows the editor and the lists, but not memos of other securities', async () => {
  const stock = ref(createStock({}));
  const told: string[] = [];
  for (const name of ['unshift-memo', 'update-memo-from-container', 'delete-memo-from-container']) {
    globalEvents.on(name, ({ content }: StockMemo) => void told.push(`${name} ${content}`));
  }
  let pageCount = 0;
  let editor: ReturnType<typeof useStockMemo> | undefined;
  mount(
    defineComponent({
      setup: () => void (editor = useStockMemo(stock, () => pageCount++)),
      render: () => null,
    }),
    { global: { plugins: [createPinia()] } },
  );
  const createMemo = (content: string, stockId = 7): StockMemo => ({ _id: `m${stockId}`, stockId, content });

  editor?.onChange(createMemo('new'));
  editor?.onChange(createMemo('changed'));
  expect([stock.value.memo?.content, pageCount]).toEqual(['changed', 2]);
  await globalEvents.emits('update-memo-from-list', createMemo('of another', 8));
  await globalEvents.emits('delete-memo-from-list', createMemo('of another', 8));
  await globalEvents.emits('update-memo-from-list', createMemo('from the list'));
  expect([stock.value.memo?.content, pageCount]).toEqual(['from the list', 3]);
  editor?.onDelete(createMemo('from the list'));
  expect(stock.value.memo).toBeUndefined();
  expect(told).toEqual([
    'unshift-memo new',
    'update-memo-from-container changed',
    'delete-memo-from-container from the list',
  ]);
});
