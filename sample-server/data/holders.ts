import { memoize, sumBy } from 'es-toolkit';

import { groupToMap } from '@/utils/groupToMap';

import type { Day } from './calendar';
import { addMonths, getToday, splitDay, toDay } from './calendar';
import type { Company } from './companies';
import { getMainShare } from './companies';
import { toLots } from './capital-history';
import { getCapitalRecords } from './company-capital';
import { getFundPositions } from './fund-positions';
import { fundCollections, getManagers } from './funds';
import { followShare, getMajorHolders } from './major-holders';
import { PLACES } from './names';
import { findRow } from './price-series';
import { createNoise, createWander, round } from './random';
import { getReports } from './reports';
import { findLastIndex } from './series';

export type HolderList = 'majority' | 'nolimit' | 'fund' | 'fund-collection' | 'institution';

interface Holder {
  name: string;
  fullName?: string;
  holdings: number;
  [field: string]: unknown;
}

interface HolderReport {
  day: Day;
  capitalization: number;
  totalCapitalization: number;
  totalHoldings: number;
  topTenShareholdingsHoldings: number;
  count: number;
  shareholders: Holder[];
}

interface Candidate {
  /** Its usual part of the shares; it changes a little now and then. */
  weight: number;
  /** Its shares may be limited. */
  isParent?: boolean;
  /** What it holds of so many shares on a day, where other pages tell that. */
  getHoldings?: (day: Day, shares: number) => number;
  fields: object;
  getName: (index: number) => string;
}

/** Older lists of holders aren't on record. */
const FIRST_REPORT = toDay(2012, 1, 1);
const FIRST_FUND_REPORT = addMonths(getToday(), -36);
const TOP = 10;
/** What those own at most who declare nothing. */
const MAX_SHARE = 0.45;
const NOMINEE = '香港中央结算有限公司';
const INSTITUTION_KINDS = ['社会保障基金', '养老保险管理', '资产管理(香港)', '信托', '证券', '人寿保险'];

/** Who acts together with the chairman. */
const FAMILY = { concertPeopleRelationsGroup: 'c1' };

const CONNECT_START = toDay(2014, 11, 17);

const getConnectHoldings = (company: Company, day: Day): number =>
  day < CONNECT_START ? 0 : (findRow(company, day, ['ha_sh'])?.['ha_sh'] ?? 0);

/** Few holders of shares in Hong Kong keep them under their own names. */
const NOMINATED_PART = 0.99;

const getCapital = memoize((company: Company) => getCapitalRecords(company, undefined));

function findCapital(company: Company, day: Day) {
  const capital = getCapital(company);
  return capital[Math.max(0, findLastIndex(capital, day))];
}

function getMajorCandidates(company: Company): Candidate[] {
  const named = (name: string, weight: number, fields: object = {}): Candidate => ({
    weight,
    fields,
    getName: () => name,
  });
  const holders = getMajorHolders(company);
  const [parent = '', chairman = ''] = holders.map(({ name }) => name);
  const declared = holders.map((holder) => {
    const getShare = followShare(company, holder);
    return {
      ...named(holder.name, 0, holder.name === chairman ? FAMILY : {}),
      ...(holder.name === parent && {
        isParent: true,
        // Written in another way every other year.
        getName: (index: number) => (Math.floor(index / 8) % 2 ? parent.replace('(集团)', '（集团）') : parent),
      }),
      getHoldings: (day: Day, total: number) => toLots(getShare(day) * total),
    };
  });
  return [
    ...declared,
    { ...named(NOMINEE, 0), getHoldings: (day) => getConnectHoldings(company, day) },
    named(`${chairman.charAt(0)}佩玲`, 0.03, FAMILY),
    {
      ...named('香港中央结算(代理人)有限公司', 0, { notInMarket: true }),
      getHoldings: (day) => toLots((findCapital(company, day)?.outstandingSharesH ?? 0) * NOMINATED_PART),
    },
    ...PLACES.map((place, index) =>
      named(`${place}${index % 2 ? '投资管理中心' : '资本有限公司'}`, 0.022 - index * 0.0012),
    ),
  ];
}

const getInstitutions = (): Candidate[] =>
  INSTITUTION_KINDS.map((kind, index) => ({
    weight: 0.03 / (1 + index * 0.4),
    fields: {},
    getName: () => `${PLACES[index]}${kind}`,
  }));

const splitHoldings = (holdings: number) => [
  { name: '一一三组合', holdings: Math.round(holdings * 0.62) },
  { name: '四零六组合', holdings: holdings - Math.round(holdings * 0.62) },
];

/** Tells who holds so many shares at the end of a quarter, which has a number. */
type FindHolders = (day: Day, shares: number, index: number) => Holder[];

/** So many quarters a part stays the same. */
const STEADY = 3;

/** Holders whose parts change a little now and then. */
function followCandidates(list: HolderList, company: Company, candidates: Candidate[]): FindHolders {
  // The same holders, with all their shares or with the free ones.
  const isFree = list === 'nolimit';
  const seed = `holders ${isFree ? 'majority' : list} ${company._id}`;
  const [noise, wanders] = [createNoise(seed), candidates.map((_, place) => createWander(`${seed} ${place}`))];
  return (day, shares, index) => {
    const weights = candidates.map(({ weight }, place) => {
      const step = Math.floor((index + place) / STEADY);
      return weight * (0.75 + noise(place) * 0.5) * Math.exp(Number(wanders[place]?.(step)) * 0.05);
    });
    const excess = Math.max(1, sumBy(weights, (weight) => weight) / MAX_SHARE);
    const limited = (isFree && findCapital(company, day)?.limitedSharesA) || 0;
    return candidates.flatMap(({ fields, getName, getHoldings, isParent }, place) => {
      const all = getHoldings?.(day, shares) ?? toLots(((weights[place] ?? 0) / excess) * shares);
      const holdings = isParent ? Math.max(0, all - limited) : all;
      if (isFree && 'notInMarket' in fields) return [];
      const details = list === 'institution' && !place && { details: splitHoldings(holdings) };
      return [{ name: getName(index), holdings, ...fields, ...details }];
    });
  };
}

/** The reports of a first and third quarter name the ten largest positions of each fund only. */
function getNamedPositions(company: Company, day: Day) {
  const isHalfYear = splitDay(day).month % 6 === 0;
  return getFundPositions(company, day).filter(({ rank }) => isHalfYear || rank <= TOP);
}

const getFunds = (company: Company, day: Day): Holder[] =>
  getNamedPositions(company, day).map(({ fund, shares, part, rank }) => {
    const { stockType, tickerId, stockCode, exchange, shortName } = fund;
    return {
      ...{ name: shortName, stockType, tickerId, stockCode, exchange },
      holdings: shares,
      marketCapRank: rank,
      netValueRatio: part,
      managers: getManagers(fund).map(({ name }) => ({ name })),
    };
  });

const getFundCompanies = (company: Company, day: Day): Holder[] => {
  const positions = groupToMap(getNamedPositions(company, day), ({ fund }) => fund.collectionId);
  return fundCollections.map(({ _id, name }) => ({
    name,
    holdings: sumBy(positions.get(_id) ?? [], ({ shares }) => shares),
  }));
};

const FINDERS: Record<HolderList, (company: Company) => FindHolders> = {
  majority: (company) => followCandidates('majority', company, getMajorCandidates(company)),
  nolimit: (company) => followCandidates('nolimit', company, getMajorCandidates(company)),
  fund: (company) => (day) => getFunds(company, day),
  'fund-collection': (company) => (day) => getFundCompanies(company, day),
  institution: (company) => followCandidates('institution', company, getInstitutions()),
};

/** The holders of a company at the end of each quarter, or of the newest ones, oldest first. */
export function getHolderReports(share: Company, list: HolderList, count = Infinity): HolderReport[] {
  const company = getMainShare(share);
  const findHolders = FINDERS[list](company);
  const first = Math.max(company.startDay, list.startsWith('fund') ? FIRST_FUND_REPORT : FIRST_REPORT);
  const days = getReports(company).flatMap(({ day }) => (day >= first ? day : []));
  return days.slice(-count).map((day) => {
    const state = findCapital(company, day);
    const total = state?.capitalization ?? 0;
    const measured = list === 'majority' ? total : (state?.outstandingSharesA ?? total);
    const holders = findHolders(day, total, days.indexOf(day))
      .filter(({ holdings }) => holdings)
      .map((holder) => ({ ...holder, holdingsToTotalCapitalization: round(holder.holdings / total, 6) }))
      .sort((a, b) => b.holdings - a.holdings);
    const shown = list === 'fund' ? holders : holders.slice(0, TOP);
    const sum = (rows: Holder[]) => sumBy(rows, ({ holdings, notInMarket }) => (notInMarket ? 0 : holdings));
    return {
      day,
      capitalization: measured,
      totalCapitalization: total,
      totalHoldings: sum(shown),
      topTenShareholdingsHoldings: sum(holders.slice(0, TOP)),
      count: shown.length,
      shareholders: shown,
    };
  });
}

/** What somebody has of all shares and of the free ones, if he is among the largest holders. */
export function getHeldParts(company: Company, name: string): Partial<Record<'majority' | 'nolimit', number>> {
  const parts = (['majority', 'nolimit'] as const).flatMap((list) => {
    const [report] = getHolderReports(company, list, 1);
    const holder = report?.shareholders.find((shareholder) => shareholder.name === name);
    return report && holder ? [[list, round(holder.holdings / report.capitalization)]] : [];
  });
  return Object.fromEntries(parts) as ReturnType<typeof getHeldParts>;
}
