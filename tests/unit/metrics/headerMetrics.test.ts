import { describe, expect, it } from 'vitest';

import type { StockRecord } from '@/api/types';
import { BondIndexHeaderMetricsUtil } from '@/metrics/BondIndexHeaderMetricsUtil';
import { CompanyHeaderMetricsUtil } from '@/metrics/CompanyHeaderMetricsUtil';
import { FundHeaderMetricsUtil } from '@/metrics/FundHeaderMetricsUtil';
import { IiHeaderMetricsUtil } from '@/metrics/IiHeaderMetricsUtil';

const $t = (key?: string | null) => key ?? '';

const createStock = <T extends Partial<StockRecord>>(fields: T) =>
  ({
    areaCode: 'cn',
    market: 'a',
    stockType: 'company',
    fsTableType: 'non_financial',
    priceMetrics: { sp: 2, mc: 100, cmc: 60, mc_om: 40 },
    ...fields,
  }) as unknown as StockRecord & T;

describe('company headers', () => {
  const names = ['ipoDate', 'ceo', 'outstandSharesA', 'outstandSharesB', 'sharesH', 'sharesPerLot', 'mc_om'];
  const getLabels = (fields: Partial<StockRecord>) =>
    CompanyHeaderMetricsUtil.getPriceMetricsList(createStock(fields), names, { $t }).map(({ label }) => label);

  it.each([
    [{ areaCode: 'cn', market: 'b' }, ['IPO Date', 'Outstanding Shares B', 'Market Cap B']],
    [{ areaCode: 'hk', market: 'h' }, ['IPO Date', 'shares H', 'shares per lot', 'Market Cap H']],
    [{ areaCode: 'us', market: 'u' }, ['first trading date', 'CEO']],
  ] as [Partial<StockRecord>, string[]][])('of %o list what applies', (fields, labels) => {
    expect(getLabels(fields)).toEqual(labels);
  });

  it('compute share counts and explain valuations', () => {
    const stock = createStock({});
    const [shares, pe] = CompanyHeaderMetricsUtil.getPriceMetricsList(stock, ['totalCapitalization', 'pe_ttm'], { $t });
    expect(shares).toMatchObject({ value: 50, displayType: 'number_large', decimalPlaces: 0 });
    expect(pe).toMatchObject({ name: 'pe_ttm', label: 'PE-TTM', description: expect.stringContaining('<strong>') });
    const unpriced = createStock({ priceMetrics: {} });
    expect(
      CompanyHeaderMetricsUtil.getPriceMetricsList(unpriced, ['totalCapitalization'], { $t })[0]?.value,
    ).toBeUndefined();
  });

  it('show hot metrics with their additional values', () => {
    const stock = createStock({ hotMetrics: { ple: { ps_shbt10sh_r: 0.3, ps_mc: 8 } } });
    const requests = [
      {
        metricsType: 'ple',
        metricsName: 'ps_shbt10sh_r',
        routeName: 'pledge',
        additionalMetricsConfigList: [{ metricsName: 'ps_mc', classes: 'text-primary' }],
      },
      { metricsType: 'mm_ah', metricsName: 'mm_sh_cap_r' },
    ];
    expect(CompanyHeaderMetricsUtil.getHotMetricsList(stock, requests)).toMatchObject([
      {
        name: 'ps_shbt10sh_r',
        value: 0.3,
        routeName: 'pledge',
        additionalMetricsList: [{ name: 'ps_mc', value: 8, hasCurrency: true, classes: 'text-primary' }],
      },
    ]);
  });
});

describe('index headers', () => {
  it('drop what the area does not have and take weighted valuations', () => {
    const stock = createStock({ areaCode: 'hk', stockType: 'index', priceMetrics: { pe_ttm: { mcw: 9 }, cp: 20000 } });
    const names = ['caculationMethod', 'rebalancingFrequency', 'series', 'hotSpots', 'stocksNum', 'pe_ttm', 'pb', 'cp'];
    const list = IiHeaderMetricsUtil.getPriceMetricsList(stock, names, { $t });
    expect(list.map(({ name, value }) => [name, value])).toEqual([
      ['series', undefined],
      ['stocksNum', undefined],
      ['pe_ttm', 9],
      ['pb', undefined],
      ['cp', 20000],
    ]);
    expect(list[1]?.routeName).toBe('index.detail.constituents.list');
    expect(list[4]?.useDefaultMaxDisplayValue).toBe(true);
  });

  it('of bond indices know their own figures only', () => {
    const stock = createStock({ areaCode: 'hk', priceMetrics: { ip: 1200, bt_mc: 5 } });
    const names = ['ip', 'bt_mc', 'rebalancingFrequency', 'pe_ttm'];
    expect(BondIndexHeaderMetricsUtil.getPriceMetricsList(stock, names, { $t })).toMatchObject([
      { name: 'ip', label: 'close point', value: 1200 },
      { name: 'bt_mc', label: 'bonds total market cap', hasCurrency: true, value: 5 },
    ]);
  });
});

describe('fund headers', () => {
  const getList = (fields: Record<string, unknown>, requests: { metricsName: string; metricsType?: string }[]) =>
    FundHeaderMetricsUtil.getFluidMetricsList(createStock(fields as Partial<StockRecord>), requests, { $t });

  it.each([
    [{ indexFundFlag: true, etfFundFlag: true, lofFundFlag: true }, 'index fund(ETF,LOF)'],
    [{ fundFirstLevel: 'mutual_recognition', fundSecondLevel: 'hybrid' }, 'mutual-recognition'],
    [{ fundSecondLevel: 'bond' }, 'bond-type'],
  ])('describe the fund type of %o', (fields, value) => {
    expect(getList(fields, [{ metricsName: 'fundType' }])).toMatchObject([{ label: 'fund type', value }]);
  });

  it('turn a negative premium into a discount', () => {
    const request = { metricsType: 'f_nlacan', metricsName: 'f_pnv_pr' };
    const getPremium = (value: number) => getList({ hotMetrics: { f_nlacan: { f_pnv_pr: value } } }, [request])[0];
    expect(getPremium(-0.02)).toMatchObject({ label: 'discount rate', value: 0.02, colorValue: -0.02 });
    expect(getPremium(0.03)).toMatchObject({ label: 'fund price net value premium rate', value: 0.03 });
    expect(getPremium(0.03)).not.toHaveProperty('colorValue');
  });

  it('leave margin trading out for funds without it, and empty lists without a value', () => {
    const requests = [
      { metricsType: 'mtasl', metricsName: 'mtaslb_fb' },
      { metricsName: 'managers' },
      { metricsName: 'sh_t_t' },
    ];
    const fields = { managers: [], lastFsMetrics: { latestTurnoverRate: 1.5 } };
    expect(getList(fields, requests)).toMatchObject([
      { name: 'managers', isStockArray: true, value: undefined },
      { name: 'sh_t_t', label: 'shareholdings turnover rate', value: 1.5 },
    ]);
    expect(getList({ marginTradingAndSecuritiesLendingFlag: true }, requests)[0]?.name).toBe('mtaslb_fb');
  });
});
