import type { Day } from './calendar';
import { addMonths, getQuarterEnds, getToday, splitDay, toDay, toWireDate } from './calendar';
import { findRow, getLastRow } from './price-series';
import { getShareParts } from './fund-positions';
import type { Fund } from './funds';
import { funds, isListed } from './funds';
import { createRandom, round } from './random';

/** Reports come out two months after the end of their half year; before 2020 they hold no details. */
const PUBLISHED_AFTER_MONTHS = 2;
const FIRST_REPORT = toDay(2020, 6, 30);

function getHalfYearEnds({ startDay, delistedDay = Infinity }: Fund): Day[] {
  const last = Math.min(addMonths(getToday(), -PUBLISHED_AFTER_MONTHS), delistedDay);
  const first = Math.max(startDay, FIRST_REPORT);
  return getQuarterEnds(first, last).filter((day) => splitDay(day).month % 6 === 0);
}

function getScale(fund: Fund, day: Day): number {
  const row = findRow(fund, day, ['as', 'et_as']);
  return row?.['as'] ?? row?.['et_as'] ?? 0;
}

/** Who holds the fund at the end of each half year. */
export function getHolderStructures(fund: Fund) {
  const random = createRandom(`holders ${fund._id}`);
  let institutions = 0.2 + random() * 0.5;
  const usualHolding = 4e4 + random() * 2e4;
  return getHalfYearEnds(fund).map((day, index) => {
    institutions = Math.min(0.95, Math.max(0.03, institutions + (random() - 0.5) * 0.1));
    const feeders = fund.quirk === 'feeder-holders' && index === 5 ? 0.12 : undefined;
    const held = round(institutions * (1 - (feeders ?? 0)));
    return {
      day,
      h_a: Math.round(getScale(fund, day) / (usualHolding * (0.95 + random() * 0.1))),
      ins_h_s_r: held,
      ind_h_s_r: round(1 - held - (feeders ?? 0)),
      ...(feeders && { f_f_s_r: feeders }),
    };
  });
}

/** What managers and custodian took in each half year; a fund that was wound up in between reports on that day. */
export function getFees(fund: Fund) {
  const { management, custodian } = fund.feeRates;
  const days = getHalfYearEnds(fund);
  const isOffQuarter = fund.flags.includes('lofFundFlag') && days.length > 6;
  return days.map((end, index) => {
    const day = isOffQuarter && index === 5 ? end - 16 : end;
    const scale = getScale(fund, day);
    // One report names the rates alone.
    const hasAmounts = !(isOffQuarter && index === 6);
    return {
      day,
      m_f_r: management,
      c_f_r: custodian,
      ...(hasAmounts && { m_f: Math.round((scale * management) / 2), c_f: Math.round((scale * custodian) / 2) }),
    };
  });
}

/** How much of its shares a fund bought and sold in each half year. */
export function getTurnovers(fund: Fund) {
  const random = createRandom(`trades ${fund.family ?? fund._id}`);
  return getHalfYearEnds(fund).flatMap((day, index) => {
    const scale = getScale(fund, day);
    const { all: part } = getShareParts(fund, day);
    if (!part) return [];
    const turnover = index === 8 ? 0 : round((fund.index ? 0.3 : 1.4) * (0.6 + random()));
    const bought = Math.round(scale * turnover * (0.45 + random() * 0.1));
    return {
      day,
      bs: {
        sh_t_t: turnover,
        sh_b_a: bought,
        sh_s_a: Math.round(scale * turnover) - bought,
        ei_c: Math.round(scale * part),
      },
    };
  });
}

export function getDividends(fund: Fund) {
  return fund.dividends.map(({ day, exDay, amount }, index) => {
    const row = findRow(fund, day, ['shares', 'nv']);
    const shares = row?.['shares'] ?? 0;
    return {
      day,
      exDay,
      dividend: amount,
      dividendShares: shares,
      dividendAmount: Math.round(shares * amount),
      ...(index !== 1 && { dividendRate: round(amount / (row?.['nv'] ?? 1)) }),
    };
  });
}

const getTradedName = (fund: Fund): string => (isListed(fund) ? fund.shortName.slice(-8) : '');

/** What funds that hold gold write. */
const GOLD = {
  investment_o: '紧密跟踪国内黄金现货价格，追求跟踪偏离度和跟踪误差最小化。',
  investment_s: '本基金主要投资于在交易所挂牌交易的黄金现货合约。',
  p_c_benchmark: ['国内黄金现货合约收益率'],
};

export function getProfile(fund: Fund) {
  const { shortName, stockCode, name, startDay, family, secondLevel, index } = fund;
  const last = getLastRow(fund);
  const classes = family ? funds.filter((other) => other.family === family) : [];
  const getShares = (other: Fund) => getLastRow(other)?.['shares'] ?? null;
  const benchmark = index ? `${index.shortName}收益率×95%` : '沪深300指数收益率×80%';
  return {
    name,
    short_name: shortName,
    ...(isListed(fund) && { e_t_short_name: getTradedName(fund), ipo_date: toWireDate(startDay) }),
    m_stock_code: classes[0]?.stockCode ?? stockCode,
    op_mode: fund.flags.includes('closedEnd') ? '契约型封闭式' : '契约型开放式',
    inception_date: toWireDate(startDay),
    shares: last?.['shares'],
    date: last && toWireDate(last.day),
    investment_o: index
      ? `紧密跟踪${index.shortName}，追求跟踪偏离度和跟踪误差最小化。`
      : '在控制风险的前提下，追求基金资产的长期稳健增值。',
    investment_s: index
      ? '本基金主要采用完全复制法，按照成份券在标的指数中的权重构建投资组合，并随其变动相应调整。'
      : '本基金主要采用自下而上的方法精选个股，并根据宏观经济和市场估值水平调整各类资产的配置比例。',
    p_c_benchmark: [benchmark, index ? '＋银行活期存款利率(税后)×5%' : '＋中债综合指数收益率×20%'],
    ...(secondLevel === 'commodity' && GOLD),
    risk_r_c:
      secondLevel === 'bond'
        ? '预期风险和收益低于股票型基金、混合型基金。'
        : '预期风险和收益高于债券型基金和货币市场基金。',
    f_c_name: `${fund.collection.name}管理有限公司`,
    c_name: '东川银行股份有限公司',
    ...(classes.length > 1 && {
      s_f_short_names: classes.map((other) => other.shortName),
      ...(classes.some(isListed) && { s_f_e_t_short_names: classes.map(getTradedName) }),
      s_f_stock_codes: classes.map((other) => other.stockCode),
      s_f_shares: classes.map(getShares),
    }),
  };
}
