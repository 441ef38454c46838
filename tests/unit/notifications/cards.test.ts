import { mount } from '@vue/test-utils';
import { describe, expect, it } from 'vitest';
import type { Component } from 'vue';

import SnCnCompanyMajorShareholdersEquityChange from '@/notifications/cards/SnCnCompanyMajorShareholdersEquityChange.vue';
import SnCnCompnayPerformanceForecast from '@/notifications/cards/SnCnCompnayPerformanceForecast.vue';
import SnCompanyTopTenMutualMarket from '@/notifications/cards/SnCompanyTopTenMutualMarket.vue';
import SnHkCompanyDirectorEquityChange from '@/notifications/cards/SnHkCompanyDirectorEquityChange.vue';
import SnPriceMetrics from '@/notifications/cards/SnPriceMetrics.ce.vue';

const HOSTILE = '<img src=x onerror=alert(1)>';
const DAY = '2026-06-30T00:00:00+08:00';
const CN = { stockType: 'company', areaCode: 'cn', currency: 'CNY', exchange: 'sh' };

function show(card: Component, data: object, rest: object = {}) {
  const notification = { _id: 'n', modelId: 'company.cn.x_d.x', stock: CN, data: { dataDate: DAY, ...data }, ...rest };
  const wrapper = mount(card, {
    props: { lang: 'cmn_hans_cn', notification },
    global: { stubs: { StockRouterLink: true } },
  });
  expect(wrapper.find('img').exists()).toBe(false);
  const read = (selector: string) => wrapper.findAll(selector).map((element) => element.text().replace(/\s+/g, ' '));
  return { read, content: read('.zov-sn-content').join() };
}

describe('a forecast', () => {
  it('names the report by the quarter in its area, and writes the ranges that it has', () => {
    const { read } = show(SnCnCompnayPerformanceForecast, {
      fsEndDate: '2024-06-29T16:00:00Z',
      performanceType: 'unsure',
      maxProfit: 2e8,
      minProfitChangeRatio: 0,
      reason: `<b>订单</b>${HOSTILE}`,
    });
    expect(read('p').slice(0, 2)).toEqual(['2024-06-30 中报 不确定', '预计本期净利润: --~2.00亿元']);
    expect(read('.zov-sn-bar')).toEqual(['订单']);
  });

  it('has no line without an amount', () => {
    const data = { fsEndDate: '2025-12-30T16:00:00Z', performanceType: 'unsure', minProfit: 0 };
    expect(show(SnCnCompnayPerformanceForecast, data).read('p')).toEqual(['2025-12-31 年报 不确定']);
  });
});

it('sold shares are written as positive numbers, an equal price once, a name as text', () => {
  const change = { priceFloor: 10.5, priceCeiling: 10.5, quantityHeldAfterChange: 1e6, sharesHeldAfterChange: 0.1 };
  const { read } = show(SnCnCompanyMajorShareholdersEquityChange, {
    changeDetails: [
      { ...change, shareholderName: HOSTILE, changeQuantity: -12_000, sharesChangeRatio: -0.0012 },
      { ...change, shareholderName: '东川', changeQuantity: 500, sharesChangeRatio: 0.01, priceFloor: 10.1 },
    ],
  });
  const [sold, bought] = read('li');
  expect(sold).toContain(`${HOSTILE}以10.50元的价格减持0.12%（1.20万股）`);
  expect(bought).toContain('东川以10.10元~10.50元的价格增持1.00%（500股）');
  expect(read('tbody tr')).toHaveLength(5);
});

it('a filing of a director keeps its notes and its link, whatever its reason', () => {
  const { read } = show(SnHkCompanyDirectorEquityChange, {
    changeDetails: [
      { name: '周宁', disclosureReasonCodes: [1112], concatDirectorName: '林知远', modified: true },
      { name: '沈原', disclosureReasonCodes: [1101], numOfSharesInvolvedList: [] },
    ],
  });
  expect(read('li')).toEqual(['(与林知远重复)(数据已更正)详情', '沈原以--的价格买入--。详情']);
});

it('the top ten show one column or the other, and a sum of several channels', () => {
  const channel = { mutualMarketType: 'ah', exchange: 'sz', currency: 'HKD', totalTurnover: 3e8 };
  const traded = { ...channel, buyTurnover: 2e8, sellTurnover: 1e8 };
  const one = show(SnCompanyTopTenMutualMarket, { detailList: [traded] }, { priceMetrics: { ta: 1e9 } });
  expect(one.read('tbody tr')).toEqual(['港股通(深)2.00亿港币1.00亿港币1.00亿港币10.00%']);
  const untold = { ...channel, buyTurnover: 0, sellTurnover: 0 };
  const { read } = show(SnCompanyTopTenMutualMarket, { detailList: [untold, { ...untold, exchange: 'sh' }] });
  expect([one, { read }].map((card) => card.read('thead th').includes('买卖成交额'))).toEqual([false, true]);
  expect(read('tbody tr')).toHaveLength(3);
});

describe('an alert', () => {
  const setting = { metricsName: 'pm.pe_ttm.y10.cvpos', durationDays: 1, values: [0.08], maxValue: 0.1 };
  const alert = (settingsList: object[], rest = {}) => ({
    matchedSettingsGroup: { name: HOSTILE, settingsList, ...rest },
  });

  it('tells of data from an earlier day, by instant and not by text', () => {
    const { content } = show(
      SnPriceMetrics,
      alert([
        { ...setting, dates: ['2026-06-29T16:00:00Z'] },
        { ...setting, durationDays: 2, dates: [new Date('2026-06-28T16:00:00Z'), DAY], values: [0.08, 0.07] },
      ]),
    );
    expect(content.match(/为T\+N更新，数据日期为/g)).toHaveLength(1);
    expect(content).toContain('2026-06-29, 2026-06-30');
    expect(content).toContain('PE-TTM统计值(10年)·分位点%连续2日超过阈值，达到：8.00%, 7.00%');
  });

  it('names its group and a metric that has gone, each as text', () => {
    const group = { stockGroup: { name: HOSTILE } };
    const { read } = show(SnPriceMetrics, alert([{ ...setting, metricsName: 'pm.long.gone', values: [12.3] }], group));
    expect(read('p')[0]).toBe('long.gone超过阈值，达到：12.30。');
    expect(read('p')[1]).toContain(`${HOSTILE}(公司)`);
  });
});
