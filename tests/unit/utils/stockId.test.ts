import { describe, expect, it } from 'vitest';

import { FUND_COLLECTION_ID, INDEX_ID } from '@/constants';
import { stockIdsConfig } from '@/constants/config/sys/stock/stockIdsConfig';
import { getStockId, isHShareWithAShare, parseStockId } from '@/utils/stockId';

describe('stock ids', () => {
  it('builds ids and refuses what has no place in them', () => {
    expect(getStockId('cn', '000001')).toBe(1);
    expect(getStockId('hk', 6030)).toBe(1000000000006030);
    expect(getStockId('cn', 5, 'industry', { industrySource: 'sw' })).toBe(2010000000005);
    expect(getStockId('cn', 'x')).toBeUndefined();
    expect(() => getStockId('cn', 1, 'bond')).toThrow('illegal stockType: bond');
    expect(() => getStockId('xx' as 'cn', 1, 'bond')).toThrow('illegal areaCode: xx');
    expect(() => getStockId('cn', 1e12)).toThrow('[cn][company] illegal tickerId: 1000000000000');
    expect(getStockId('cn', 1e10, 'industry', { industrySource: 'sw' })).toBe(2020000000000);
    expect(() => getStockId('cn', 1e10 + 1, 'industry', { industrySource: 'sw' })).toThrow('[cn][industry][sw]');
    expect(() => getStockId('cn', 1, 'industry')).toThrow('unknow industrySource');
  });

  it.each([
    [1000000000006030, { areaCode: 'hk', stockType: 'company', tickerId: 6030, market: 'h', stockCode: '06030' }],
    [1e14 + 7, { areaCode: 'us', stockType: 'company', tickerId: 7, market: 'us' }],
    [INDEX_ID.HS300, { areaCode: 'cn', stockType: 'index', tickerId: 300, market: 'a', stockCode: '000300' }],
    [
      FUND_COLLECTION_ID.STOCK,
      { areaCode: 'cn', stockType: 'fund_collection', tickerId: 500000001, market: 'a', stockCode: '500000001' },
    ],
    [2010000000005, { areaCode: 'cn', stockType: 'industry', tickerId: 5, market: 'a', industrySource: 'sw' }],
    [200011, { areaCode: 'cn', stockType: 'company', tickerId: 200011, market: 'b', stockCode: '200011' }],
  ])('reads %d', (id, parts) => {
    expect(parseStockId(id)).toEqual(parts);
  });

  it('knows share pairs and boards', () => {
    const { getPairedMarketsStockIds, getStockBourseTypeByStock, getStockAId, getStockPairs } = stockIdsConfig;
    expect(getPairedMarketsStockIds({ market: 'a', _id: 488 })).toEqual([200488, 1000000000001812]);
    expect(getStockAId('ha', 1000000000006030)).toBe(600030);
    expect(isHShareWithAShare(1000000000006030)).toBe(true);
    expect(isHShareWithAShare(1000000000000981)).toBe(false);
    const getBoard = (_id: number) => getStockBourseTypeByStock({ areaCode: 'cn', _id, tickerId: _id });
    expect([688000, 688001, 200011, 900901, 430001].map(getBoard)).toEqual([
      'sh_mb',
      'sh_sti',
      'sz_mb',
      undefined,
      'bj',
    ]);
    const pairs = getStockPairs('ba');
    pairs[0]![0] = 0;
    expect(getStockPairs('ba')[0]![0]).toBe(11);
  });
});
