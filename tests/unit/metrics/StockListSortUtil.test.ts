import { describe, expect, it } from 'vitest';

import { StockListSortUtil } from '@/metrics/StockListSortUtil';
import type { FsConfig } from '@/metrics/types';

const config: FsConfig = {
  non_financial: {
    ps: { toi: { hasCurrency: 1 } },
    pm: { mc: { hasCurrency: 1 }, 'pe_ttm.y10.cvpos': {}, pe_ttm: {} },
    hm: { 'mm_ha.mm_sha': { hasCurrency: true } },
    fs_a: { accountingFirm: {} },
  },
};

const createRow = (id: string, value: number | undefined, exchangeRate?: number) => ({
  id,
  stock: { followedNum: value },
  pm: { mc: value, pe_ttm: value, 'pe_ttm.y10.cvpos': value, exchangeRate },
  hm: { mm_ha: { mm_sha: value }, exchangeRate },
  fsm: { q: { ps: { toi: { t: value, t_y2y: value } }, custom: { X: { t: value } } }, exchangeRate },
});
const rows = [createRow('none', undefined), createRow('dollars', 2, 7), createRow('yuan', 5), createRow('loss', -1, 1)];

const sort = (sortName: string, order: 'asc' | 'desc' = 'desc') =>
  StockListSortUtil.sort(rows, sortName, order, () => config)
    .map(({ id }) => id)
    .join(' ');

describe('StockListSortUtil', () => {
  it.each([
    ['stock.followedNum', 'yuan dollars loss none'],
    ['cn.non_financial.pm.mc', 'dollars yuan loss none'],
    ['cn.non_financial.pm.pe_ttm.y10.cvpos', 'yuan dollars loss none'],
    ['cn.non_financial.hm.mm_ha.mm_sha', 'dollars yuan loss none'],
    ['cn.non_financial.fsm.q.ps.toi.t', 'dollars yuan loss none'],
    ['cn.non_financial.fsm.q.custom.X.t', 'yuan dollars loss none'],
  ])('sorts by %s, money in one currency', (sortName, expected) => {
    expect(sort(sortName)).toBe(expected);
  });

  it('leaves growth rates of money unconverted', () => {
    expect(sort('cn.non_financial.fsm.q.ps.toi.t_y2y')).toBe('yuan dollars loss none');
  });

  it('counts a loss as the dearest valuation', () => {
    expect(sort('cn.non_financial.pm.pe_ttm')).toBe('loss yuan dollars none');
    expect(sort('cn.non_financial.pm.pe_ttm', 'asc')).toBe('dollars yuan loss none');
  });

  it.each(['cn.non_financial.fsm.q.ps.toi', 'cn.non_financial.pm.unknown', 'cn.reit.pm.mc'])(
    'keeps the rows for the unknown column %s',
    (sortName) => {
      expect(sort(sortName)).toBe('none dollars yuan loss');
    },
  );
});
