import type { Day } from './calendar';
import { getLastTradingDay, readWireDate, toWireDate } from './calendar';
import { getCapitalHistory } from './capital-history';
import type { Company } from './companies';
import { findTopTrades, getConnectInfo } from './connect';
import { publishesOperatingData } from './documents';
import { getEquityChanges, getExecutiveChanges } from './holding-changes';
import { getHotMetrics } from './hot-metrics';
import type { StockIndex } from './indices';
import { findRow, getLastRow } from './price-series';
import { getMajorChanges } from './major-holders';
import { round } from './random';
import { getReports } from './reports';
import { weigh } from './weightings';
import { getShareholderNumbers } from './shareholder-numbers';
import { getShortSales } from './short-selling';
import { getBlockDeals, getTradingAbnormals } from './trading-events';

/** What there is to report, and the day that it belongs to: the last one of trade unless it says another. */
export type Report = { day?: Day | undefined } & Record<string, unknown>;

type Describe<T> = (stock: T) => Report | undefined;

const day = getLastTradingDay('cn');
const toWire = (value: Day): string => toWireDate(value);

/** Whatever a list has of its newest day. */
function ofNewestDay<T extends { day: Day }>(events: T[], describe: (newest: T[]) => Record<string, unknown>) {
  const last = Math.max(...events.map((event) => event.day));
  return events.length ? { day: last, ...describe(events.filter((event) => event.day === last)) } : undefined;
}

const hasMetrics = (metrics: object): boolean => Object.keys(metrics).length > 0;

/** The sums of a group of metrics; nothing for a security that it doesn't list. */
const ofMetrics =
  (group: string): Describe<Company> =>
  (company) => {
    const metrics = getHotMetrics(company, group);
    return hasMetrics(metrics)
      ? { ...metrics, day: readWireDate(metrics['last_data_date'], company.areaCode) }
      : undefined;
  };

const announce = (types: string[], linkText: string): Report => ({
  linkText,
  linkShortText: '公告及通告 - [须予披露的交易]',
  linkUrl: 'https://www.exchange.example/announcement.pdf',
  linkType: 'pdf',
  linkSize: 1832,
  linkFileInfo: '412KB',
  types,
});

const REPORT_NAMES = { 1: '第一季度报告', 2: '半年度报告', 3: '第三季度报告', 4: '年度报告' };

const announceReport: Describe<Company> = (company) => {
  const report = getReports(company).slice(-1)[0];
  return (
    report && { ...announce(['fs_full'], `${report.year}年${REPORT_NAMES[report.quarter]}`), day: report.publishDay }
  );
};

const describeDividend =
  (isDecided: boolean): Describe<Company> =>
  (company) => {
    const plan = getCapitalHistory(company).dividends.slice(-1)[0];
    if (!plan) return undefined;
    const { perShare, transferRatio, registerDay, exDay } = plan;
    const amounts = { dividend: perShare, bonusSharesFromProfit: 0, bonusSharesFromCapitalReserve: transferRatio };
    if (!isDecided || !registerDay || !exDay) return { day: plan.day, ...amounts };
    const dates = { registerDate: toWire(registerDay), exDate: toWire(exDay), paymentDate: toWire(exDay) };
    return { day: registerDay - 7, ...amounts, ...dates };
  };

const inHundredMillions = (amount: number): string => `${round(amount / 1e8, 2)}亿元`;
const inPercent = (ratio: number): string => `${round(ratio * 100, 0)}%`;

/** Announced some weeks before the report, within a few percent of what that says. */
const forecastProfit: Describe<Company> = (company) => {
  const reports = getReports(company);
  const last = reports.slice(-1)[0];
  if (!last) return undefined;
  const sumUp = (year: number) =>
    reports
      .filter((report) => report.year === year && report.quarter <= last.quarter)
      .reduce((sum, { profit }) => sum + profit, 0);
  const [profit, before] = [sumUp(last.year), sumUp(last.year - 1)];
  if (profit <= 0 || before <= 0) return undefined;
  const [minProfit, maxProfit] = [0.95, 1.05].map((part) => Math.round((profit * part) / 1e6) * 1e6) as [
    number,
    number,
  ];
  const [minProfitChangeRatio, maxProfitChangeRatio] = [round(minProfit / before - 1), round(maxProfit / before - 1)];
  const change = profit / before - 1;
  return {
    day: last.day + 14,
    fsEndDate: toWire(last.day),
    performanceType: `${Math.abs(change) > 0.5 ? 'sharply' : 'mildly'}_${change < 0 ? 'decrease' : 'increase'}`,
    minProfit,
    maxProfit,
    minProfitChangeRatio,
    maxProfitChangeRatio,
    content: `<p>预计净利润为<b>${inHundredMillions(minProfit)}至${inHundredMillions(maxProfit)}</b>，同比变动${inPercent(minProfitChangeRatio)}至${inPercent(maxProfitChangeRatio)}。</p>`,
    reason: `<p>${change < 0 ? '原材料价格上涨，海外订单减少。' : '海外订单增加，原材料价格回落。'}</p>`,
  };
};

const countShareholders: Describe<Company> = (company) => {
  const numbers = getShareholderNumbers(company).slice(-6);
  const last = numbers[numbers.length - 1];
  return (
    last && {
      day: last.isInterim ? last.day : getReports(company).slice(-1)[0]?.publishDay,
      fiveRecentData: numbers
        .map(({ day: known, total }, index) => ({
          date: toWire(known),
          total,
          change: total / (numbers[index - 1]?.total ?? total) - 1,
          zovForwardAdjusted: findRow(company, known, ['zov_fc_rights'])?.['zov_fc_rights'],
        }))
        .slice(1)
        .reverse(),
    }
  );
};

const listMajorChanges: Describe<Company> = (company) =>
  ofNewestDay(getMajorChanges(company), (changes) => ({
    ...getHotMetrics(company, 'mssc'),
    changeDetails: changes.map((change) => {
      const price = change['averagePrice'] ?? change['candlestickAveragePrice'];
      return { ...change, priceFloor: change['priceFloor'] ?? price, priceCeiling: change['priceCeiling'] ?? price };
    }),
  }));

const listBranches: Describe<Company> = (company) =>
  ofNewestDay(getTradingAbnormals(company), (disclosures) => ({
    tradingAbnormalList: disclosures.map((disclosure) => ({
      ...disclosure,
      institutionBuyList: [{ buyAmount: disclosure['institutionBuyAmount'] }],
      institutionSellList: [{ sellAmount: disclosure['institutionSellAmount'] }],
    })),
  }));

const describeConnect =
  (direction: 'ha' | 'ah'): Describe<Company> =>
  (company) => {
    const windows = Object.entries(getConnectInfo(company, direction).latest).flatMap(([days, window]) => [
      [`mm_sh_nbv_d${days}`, window.netBuyShares],
      [`mm_sh_nba_d${days}`, window.netBuyAmount],
      [`mm_sh_cap_rc_d${days}`, window.netBuySharesRatio],
    ]);
    return windows.length
      ? { ...getHotMetrics(company, `mm_${direction}`), ...Object.fromEntries(windows) }
      : undefined;
  };

/** Only of shares that were among the most traded ones. */
const listTurnovers =
  (direction: 'ha' | 'ah'): Describe<Company> =>
  (company) => {
    const day = getLastRow(company)?.day ?? 0;
    const detailList = findTopTrades(company, direction, day).map(({ company: _, row: __, ...trade }) => ({
      ...trade,
      currency: company.currency,
    }));
    return detailList.length ? { detailList } : undefined;
  };

export const alert = (settings: object[], stockGroup?: object): Report => ({
  matchedSettingsGroup: { name: '估值偏低', stockGroup, settingsList: settings },
});

/** A metric that lies within a user's limits since the last day. */
export const createAlert = (metricsName: string, value: number, limits: object): object => ({
  ...{ metricsName, durationDays: 1, values: [value], dates: [toWire(day)] },
  ...limits,
});

const alertOfValuation: Describe<Company> = (company) => {
  const value = getLastRow(company)?.['pe_ttm'];
  return value && value > 0 ? alert([createAlert('pm.pe_ttm', value, { maxValue: Math.ceil(value) })]) : undefined;
};

const alertOfDividends: Describe<Company> = (company) => {
  const value = getLastRow(company)?.['dyr'];
  return value ? alert([createAlert('pm.dyr', value, { minValue: Math.floor(value * 1000) / 1000 })]) : undefined;
};

const alertOfIndex: Describe<StockIndex> = (index) => {
  const value = weigh(index, 'pe_ttm', getLastRow(index)?.['pe_ttm'] ?? 0, 'ew');
  return alert([createAlert('pm.pe_ttm.ew', value, { maxValue: Math.ceil(value) })], { name: '宽基' });
};

const always =
  (report: Report): Describe<Company> =>
  () =>
    report;

const MAINLAND: Record<string, Describe<Company>> = {
  'a_d.fr': announceReport,
  'a_d.od': (company) => (publishesOperatingData(company) ? announce(['o_d'], '关于主要经营数据的公告') : undefined),
  'a_d.ea': always(announce(['eac'], '年度权益分派实施公告')),
  'a_d.frf': always(announce(['fsfc'], '年度业绩预告')),
  'a_d.spo': always(announce(['spo'], '向特定对象发行A股股票预案')),
  ...Object.fromEntries(['bdp', 'shmp', 'cp'].map((phase) => [`d_d.${phase}`, describeDividend(false)])),
  ...Object.fromEntries(['i', 'di'].map((phase) => [`d_d.${phase}`, describeDividend(true)])),
  ...Object.fromEntries(['c', 't'].map((phase) => [`d_d.${phase}`, always({ dividend: 0 })])),
  'pf_d.pf': forecastProfit,
  'shn_d.shn': countShareholders,
  'es_d.es': (company) =>
    ofNewestDay(getExecutiveChanges(company), (changeDetails) => ({ ...getHotMetrics(company, 'esc'), changeDetails })),
  'msec_d.msec': listMajorChanges,
  'bd_d.bd': (company) => ofNewestDay(getBlockDeals(company), (blockDealList) => ({ blockDealList })),
  'ta_d.ta': listBranches,
  'mm_d.ss': describeConnect('ha'),
  'mm_d.ttn': listTurnovers('ha'),
  'mtasl_d.ss': ofMetrics('mtasl'),
  'pm_d.pm': alertOfValuation,
};

const listDirectorChanges: Describe<Company> = (company) =>
  ofNewestDay(
    getEquityChanges(company).filter(({ type }) => type === 'director'),
    (changes) => ({
      ...getHotMetrics(company, 'director_equity_change'),
      changeDetails: changes.map(({ disclosureReasons, ...change }) => ({
        ...change,
        disclosureReasonCodes: (disclosureReasons as { code: number }[]).map(({ code }) => code),
      })),
    }),
  );

const describeShortSales: Describe<Company> = (company) => {
  const sales = getShortSales(company).trading.slice(-1)[0];
  const row = sales && findRow(company, sales.day, ['sp', 'tv']);
  if (!row) return undefined;
  return { day: row.day, shares: sales.shares, amount: Math.round(sales.shares * Number(row['sp'])), tv: row['tv'] };
};

const HONG_KONG: Record<string, Describe<Company>> = {
  'a_d.fr': announceReport,
  'a_d.srp': always(announce(['srp'], '翌日披露报表')),
  'dec_d.dec': listDirectorChanges,
  'ass_d.ss': ofMetrics('ss'),
  'tss_d.ss': describeShortSales,
  'r_d.r': ofMetrics('rep'),
  'mm_d.ss': describeConnect('ah'),
  'mm_d.ttn': listTurnovers('ah'),
  'pm_d.pm': alertOfDividends,
};

const keyed = <T extends object>(prefix: string, models: Record<string, Describe<T>>): [string, Describe<never>][] =>
  Object.entries(models).map(([id, describe]) => [`${prefix}.${id}`, describe as Describe<never>]);

/** What each model says about a security. */
export const NOTIFICATION_REPORTS = new Map([
  ...keyed('company.cn', MAINLAND),
  ...keyed('company.hk', HONG_KONG),
  ...keyed('index.cn', { 'pm_d.pm': alertOfIndex }),
  ...keyed('index.hk', { 'pm_d.pm': alertOfIndex }),
]);
