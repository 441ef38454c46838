import { groupBy, sumBy } from 'es-toolkit';

import { getChosenSecurities } from '../chosen-securities';
import type { Day } from '../data/calendar';
import {
  cutRange,
  getLastTradingDay,
  getQuarterEnds,
  getSamplePeriod,
  getToday,
  readWireDate,
  sampleSeries,
  toWireDate,
} from '../data/calendar';
import { getCollectionMembers, getHoldings, getRaisedAmount, sumInflows } from '../data/fund-collections';
import type { Fund } from '../data/funds';
import { funds, isListed } from '../data/funds';
import type { TradingDays } from '../data/PriceTable';
import { getTradingDays } from '../data/PriceTable';
import { getFundPeople, toStockSummary } from '../data/stock-records';
import type { Handler, Routes } from '../http';
import { getPage } from '../paging';

/** The trading days between the dates of a request. */
function getMarketDays({ startDate, endDate }: Record<string, unknown>): TradingDays {
  const last = getLastTradingDay('cn');
  return getTradingDays(readWireDate(startDate) ?? last, Math.min(readWireDate(endDate) ?? last, last), 'cn');
}

const listDays = ({ length, getDay }: TradingDays): Day[] => Array.from({ length }, (_, index) => getDay(index));

const launches: Handler = ({ body }) => {
  const getPeriod = getSamplePeriod(body.granularity) ?? ((day: Day) => day);
  const launched = cutRange(
    funds.map((fund) => ({ fund, day: fund.startDay })),
    body,
    'cn',
  );
  const byPeriod = groupBy(launched, ({ day }) => getPeriod(day));
  return sampleSeries(listDays(getMarketDays(body)), (day) => day, body.granularity).map((day) => {
    const kinds = groupBy(byPeriod[getPeriod(day)] ?? [], ({ fund }) => fund.secondLevel);
    const statistics = Object.entries(kinds).map(([fundSecondLevel, list]) => ({
      fundSecondLevel,
      count: list.length,
      amount: sumBy(list, ({ fund }) => getRaisedAmount(fund)),
    }));
    return {
      date: toWireDate(day),
      setUpNumber: sumBy(statistics, ({ count }) => count),
      setUpAssetScale: sumBy(statistics, ({ amount }) => amount),
      statistics,
    };
  });
};

/** A kind without exchange-traded funds has no records. */
const inflows: Handler = ({ body }) => {
  const days = getMarketDays(body);
  const dates = listDays(days).map((day) => toWireDate(day));
  return (body.stockIds as number[]).flatMap((stockId) => {
    const members = getCollectionMembers(stockId).filter(isListed);
    if (!members.length) return [];
    const sums = sumInflows(members, days);
    return dates.map((date, index) => ({ stockId, date, exchangeTradedNetInflow: sums[index] }));
  });
};

const holdings: Handler = ({ body }) => {
  const members = getCollectionMembers(body.stockIds[0]);
  const ends = getQuarterEnds(readWireDate(body.startDate) ?? 0, readWireDate(body.endDate) ?? getToday());
  const quarterlyInfos = ends.map((day) => ({ date: toWireDate(day), ...getHoldings(members, day) }));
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

const texts: Handler = ({ body, user }) => {
  const chosen = getChosenSecurities('fund', body, user) as Fund[];
  const quarter = readWireDate(body.date) ?? getToday();
  const { list, total } = getPage(
    chosen.filter(({ startDay }) => startDay < quarter),
    body,
  );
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
  'POST fund/strategy-and-operation/latest-date': () =>
    toWireDate(getQuarterEnds(getToday() - 200, getToday() - 25).at(-1) ?? 0),
  'POST fund/strategy-and-operation/list': texts,
};
