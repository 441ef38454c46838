import { FUND_COLLECTION_ID, FUND_SECOND_LEVEL } from '@/constants';

import { getChosenSecurities } from '../chosen-securities';
import {
  addMonths,
  cutRange,
  getSampling,
  getToday,
  readWireDate,
  sampleSeries,
  splitDay,
  toDay,
  toWireDate,
} from '../data/calendar';
import type { Fund } from '../data/funds';
import { getMarketRows } from '../data/market-sums';
import { createRandom, nextGaussian, round } from '../data/random';
import { getFundPeople, toStockSummary } from '../data/stock-records';
import { getUserByToken } from '../data/users';
import type { Handler, Routes } from '../http';
import { getPage } from '../paging';

const LEVELS = Object.values(FUND_SECOND_LEVEL);

/** Launches of a period: some kinds had none. */
function getLaunches(day: number, weight: number) {
  const random = createRandom(`launches ${day}`);
  const statistics = LEVELS.flatMap((fundSecondLevel) => {
    const count = Math.floor(random() ** 2 * 14 * weight);
    return count ? { fundSecondLevel, count, amount: Math.round(count * (3e8 + random() * 9e8)) } : [];
  });
  const add = (field: 'count' | 'amount') => statistics.reduce((sum, kind) => sum + kind[field], 0);
  return { setUpNumber: add('count'), setUpAssetScale: add('amount'), statistics };
}

const launches: Handler = ({ body }) => {
  const days = cutRange(getMarketRows('cn'), body, 'cn');
  const sampling = getSampling(body.granularity);
  const weight = { day: 0.2, week: 1, month: 4, quarter: 12, year: 50 }[sampling];
  return sampleSeries(days, ({ day }) => day, sampling).map(({ day }) => ({
    date: toWireDate(day),
    ...getLaunches(day, weight),
  }));
};

/** A kind without exchange-traded funds has no records. */
const inflows: Handler = ({ body }) =>
  (body.stockIds as number[])
    .filter((stockId) => stockId !== FUND_COLLECTION_ID.FOF)
    .flatMap((stockId) =>
      cutRange(getMarketRows('cn'), body, 'cn').map(({ day }) => {
        const random = createRandom(`inflow ${stockId} ${day}`);
        return {
          stockId,
          date: toWireDate(day),
          exchangeTradedNetInflow: random() < 0.05 ? 0 : Math.round(nextGaussian(random) * 2e9 + 3e8),
        };
      }),
    );

const getQuarterEnds = (first: number, last: number): number[] => {
  const ends: number[] = [];
  for (let start = toDay(splitDay(first).year, 1, 1); start <= last; start = addMonths(start, 3)) {
    const end = addMonths(start, 3) - 1;
    if (end >= first && end <= last) ends.push(end);
  }
  return ends;
};

const holdings: Handler = ({ body }) => {
  const [stockId] = body.stockIds as [number];
  const ends = getQuarterEnds(readWireDate(body.startDate) ?? 0, readWireDate(body.endDate) ?? getToday());
  const quarterlyInfos = ends.map((day) => {
    const random = createRandom(`holdings ${stockId} ${day}`);
    const assetScale = Math.round(4e12 * (0.9 + random() * 0.2));
    const worth = Math.round(assetScale * (0.7 + random() * 0.1));
    return { date: toWireDate(day), assetScale, marketShareholdingsMarketCapMap: { a: worth, h: round(worth / 9) } };
  });
  return { quarterlyInfos, shareholdings: [], stocks: [] };
};

const OUTLOOKS = [
  '报告期内宏观经济延续修复，制造业投资保持韧性，消费温和回升。展望后市，我们认为流动性仍将保持合理充裕，结构性机会大于整体性机会。',
  '海外主要经济体货币政策转向，人民币汇率企稳。国内政策持续发力，市场风险偏好有所抬升，但企业盈利的回升仍需时间验证。',
];
const OPERATIONS = [
  '本基金在报告期内保持较高仓位，增持了盈利确定性较强的高端制造与公用事业，减持了估值偏高的部分消费品。\n个股选择上坚持自下而上，注重现金流与分红能力。',
  '本基金采用完全复制法跟踪标的指数，报告期内日均跟踪偏离度控制在合同约定的范围之内，并按基金合同处理申购赎回与成份调整。',
];

const texts: Handler = ({ body, token }) => {
  const chosen = getChosenSecurities('fund', body, getUserByToken(token)) as Fund[];
  const quarter = readWireDate(body.date) ?? getToday();
  const listed = body.fundFirstLevel ? [] : chosen.filter(({ startDay }) => startDay < quarter);
  const { list, total } = getPage(listed, body);
  return {
    list: list.map((fund, index) => ({
      fund: { ...toStockSummary(fund), ...getFundPeople(fund) },
      ...(index % 4 !== 3 && {
        announcement: {
          linkUrl: 'https://www.fund.example/report.pdf',
          linkText: `${fund.shortName}定期报告`,
          linkType: 'pdf',
        },
      }),
      declarationDate: toWireDate(quarter + 21),
      ...(index % 3 && { mo: OUTLOOKS[index % 2] }),
      sao: OPERATIONS[fund.index ? 1 : 0],
    })),
    total,
  };
};

/** Whole markets of funds: launches, flows, holdings and what managers write. */
export const fundMarketRoutes: Routes = {
  'POST fund/statistics/set-up': launches,
  'POST fund-collection/price-metrics/list': inflows,
  'POST fund-collection/shareholdings/list': holdings,
  'POST fund/strategy-and-operation/latest-date': () => {
    const { year, month } = splitDay(getToday() - 25);
    return toWireDate(toDay(year, Math.floor((month - 1) / 3) * 3 + 1, 1) - 1);
  },
  'POST fund/strategy-and-operation/list': texts,
};
