import { memoize } from 'es-toolkit';

import type { Day } from './calendar';
import { getTradingDayFrom, getTradingDayUpTo, splitDay, toDay } from './calendar';
import type { Company } from './companies';
import { getMainShare } from './companies';
import type { CapitalChangeKind } from './capital-history';
import { countClass, getCapitalHistory } from './capital-history';
import { convertibleBonds } from './convertible-bonds';
import { findRow } from './price-series';
import { round } from './random';

interface Dated {
  day: Day;
  [field: string]: unknown;
}

const getPrice = (company: Company, day: Day): number => findRow(company, day, ['sp'])?.['sp'] ?? 1;

const UNITS: Partial<Record<string, string>> = { CNY: '元', HKD: '港元', USD: '美元' };

function describe({ areaCode }: Company, currency: string, perShare: number, transferRatio: number): string {
  const unit = UNITS[currency] ?? currency;
  if (areaCode !== 'cn') return `每股派息${round(perShare, 3)}${unit}`;
  const shares = transferRatio && `转增${round(transferRatio * 10, 2)}股`;
  return ['每10股', shares, perShare && `派${round(perShare * 10, 2)}${unit}(含税)`].filter(Boolean).join('');
}

/** A company of Hong Kong has every kind of plan in one year. */
function getHardCases({ market, isEventful, currency, areaCode }: Company, plans: Dated[]): Dated[] {
  const last = plans[plans.length - 1];
  if (!last || market !== 'h' || !isEventful) return [];
  const { year } = splitDay(Number(last['fsEndDay']));
  const exDay = getTradingDayFrom(toDay(year, 9, 20), areaCode);
  const registerDay = getTradingDayUpTo(exDay - 1, areaCode);
  const [day, fsEndDay] = [toDay(year, 8, 29), toDay(year, 6, 30)];
  const interim = { day, fsEndDay, status: 'implemented', exchangeRate: 1, currency, dividend: 0.05 };
  return [
    { ...interim, exDay, registerDay, type: 'interim_dividend', content: '中期息每股0.05' },
    { ...interim, exDay, type: 'special_dividend', content: '特别息每股0.05' },
    { ...interim, type: 'physical', dividend: 0, content: '以实物分派附属公司股份' },
    { ...interim, status: 'cancelled', abortedDay: toDay(year, 9, 1), content: '中期息每股0.05（已取消）' },
    { ...interim, exDay, currency: 'CNY', exchangeRate: 1.09, content: '中期息每股人民币0.05元' },
  ];
}

/** Where new shares out of the capital reserve are split shares and no dividend. */
const splitsShares = ({ market }: Company): boolean => market !== 'a' && market !== 'b';

/** Every plan that a company has announced, oldest first. */
export function getDividends(company: Company): Dated[] {
  const { currency } = getMainShare(company);
  const plans = getCapitalHistory(company).dividends.map(
    ({ day, fsEndDay, registerDay, exDay, perShare, total, amount, exchangeRate, transferRatio }) => ({
      day,
      fsEndDay,
      ...(exDay && { registerDay, exDay, paymentDay: exDay + (company.market === 'h' ? 14 : 0) }),
      dividend: perShare,
      dividendAmount: amount,
      ...(company.areaCode === 'cn' && { totalShareCapitalBeforeTransfer: total }),
      exchangeRate,
      currency,
      bonusSharesFromProfit: 0,
      bonusSharesFromCapitalReserve: splitsShares(company) ? 0 : transferRatio,
      type: 'dividend',
      status: exDay ? 'implemented' : 'board_director_plan',
      content: describe(company, currency, perShare, transferRatio),
    }),
  );
  return [...plans, ...getHardCases(company, plans)];
}

const listStates = (company: Company, kind: CapitalChangeKind) =>
  getCapitalHistory(company)
    .states.filter((state) => state.kind === kind)
    .map((state) => ({ ...state, before: state.total - state.added }));

/** New shares are A shares: those listed elsewhere beside them were all sold at the listing. */
const listSales = (company: Company, kind: 'ipo' | 'spo' | 'allotment') =>
  listStates(company, kind).flatMap((state) => {
    if (!company.classPart) return state;
    return kind === 'ipo' ? { ...state, added: countClass(company, state).all } : [];
  });

/** What new shares bring in when they are sold at this part of the day's price. */
const offer = (company: Company, { day, added }: { day: Day; added: number }, discount: number) => {
  const sharePrice = round(getPrice(company, day) * discount, 2);
  const offerAmount = Math.round(sharePrice * added);
  return { exchangeRate: 1, currency: company.currency, day, sharePrice, sharesOffered: added, offerAmount };
};

export const getSpos = (company: Company) =>
  listSales(company, 'spo').map((state, index) => {
    const offered = offer(company, state, 0.86);
    return {
      ...offered,
      // Some holders pay with assets.
      offerAmountFromCash: Math.round(offered.offerAmount * (index % 2 ? 1 : 0.6)),
      beforeSpoCapitalStructure: state.before,
      totalExpenses: Math.round(offered.offerAmount * 0.012),
      issuingObject: '不超过35名特定投资者',
      issuingPricingMethod: '不低于定价基准日前20个交易日均价的80%',
    };
  });

export const getIpos = (company: Company) =>
  listSales(company, 'ipo').map((state) => {
    const offered = offer(company, state, 0.7);
    const issuingMethod = '网下询价配售与网上申购相结合';
    return {
      ...offered,
      totalExpenses: Math.round(offered.offerAmount * 0.06),
      issuingObject: '符合条件的投资者',
      issuingMethod,
      content: issuingMethod,
    };
  });

/** Done ones, and one that was given up. */
export const getAllotments = (company: Company) =>
  listSales(company, 'allotment').flatMap(({ before, ...state }) => {
    const { sharePrice, sharesOffered, offerAmount, ...offered } = offer(company, state, 0.55);
    const done = {
      ...offered,
      exDay: state.day,
      status: 'implemented',
      allotmentRatio: round(sharesOffered / before, 2),
      allotmentPrice: sharePrice,
      allotmentShares: sharesOffered,
      predictAllotmentShares: sharesOffered,
      predictFundRasingAmount: offerAmount,
      fundRasingAmount: Math.round(offerAmount * 0.98),
      underwritingMethod: '代销',
      raiseFundsFor: '补充流动资金及偿还银行贷款',
    };
    return [done, { ...done, day: state.day - 200, exDay: state.day - 200, status: 'terminated' }];
  });

/** What a company has raised in cash since its listing, that first. */
export const getIssues = memoize((company: Company): { day: Day; amount: number }[] => [
  ...getIpos(company).map(({ day, offerAmount }) => ({ day, amount: offerAmount })),
  ...getSpos(company).map(({ day, offerAmountFromCash }) => ({ day, amount: offerAmountFromCash })),
  ...getAllotments(company)
    .filter(({ status }) => status === 'implemented')
    .map(({ day, predictFundRasingAmount }) => ({ day, amount: predictFundRasingAmount })),
  ...getConversions(company).map(({ day, convertAmount }) => ({ day, amount: convertAmount })),
]);

/** Shares that bonds were changed into, by year. */
export function getConversions(company: Company): { day: Day; convertAmount: number }[] {
  if (!convertibleBonds.some((bond) => bond.company === company)) return [];
  const last = getCapitalHistory(company).dividends.slice(-3, -1);
  const first = 20_000_000 * (1 + (company._id % 7));
  return last.map(({ fsEndDay }, index) => ({ day: fsEndDay, convertAmount: first * (index + 1) }));
}

export const getSplits = (company: Company): Dated[] =>
  splitsShares(company)
    ? listStates(company, 'transfer').map(({ day, total, before }) => ({
        day: day - 30,
        exDay: day,
        influenceDay: day,
        splitRatio: round(total / before),
      }))
    : [];
