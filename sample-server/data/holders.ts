import { memoize } from 'es-toolkit';

import type { Day } from './calendar';
import { toDay } from './calendar';
import type { Company } from './companies';
import { getMainShare } from './companies';
import { toLots } from './capital-history';
import { getCapitalRecords } from './company-capital';
import { fundCollections, fundManagers, funds } from './funds';
import { followShare, getMajorHolders } from './major-holders';
import { PLACES } from './names';
import { findRow } from './price-series';
import { createRandom, nextGaussian, round } from './random';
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
  /** What it holds of so many shares on a day, where other pages tell that. */
  getHoldings?: (day: Day, shares: number) => number;
  fields: object;
  getName: (index: number) => string;
}

/** Older lists of holders aren't on record. */
const FIRST_REPORT = toDay(2012, 1, 1);
const TOP = 10;
/** What those own at most who declare nothing. */
const MAX_SHARE = 0.45;
const NOMINEE = '香港中央结算有限公司';
const INSTITUTION_KINDS = ['社会保障基金', '养老保险管理', '资产管理(香港)', '信托', '证券', '人寿保险'];

/** A holder whose name is written in another way every other year. */
const renames =
  (name: string, otherName: string) =>
  (index: number): string =>
    Math.floor(index / 8) % 2 ? otherName : name;

/** Who acts together with the chairman. */
const FAMILY = { concertPeopleRelationsGroup: 'c1' };

const CONNECT_START = toDay(2014, 11, 17);

const getConnectHoldings = (company: Company, day: Day): number =>
  day < CONNECT_START ? 0 : (findRow(company, day, ['ha_sh'])?.['ha_sh'] ?? 0);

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
      ...(holder.name === parent && { getName: renames(parent, parent.replace('(集团)', '（集团）')) }),
      getHoldings: (day: Day, total: number) => toLots(getShare(day) * total),
    };
  });
  return [
    ...declared,
    { ...named(NOMINEE, 0), getHoldings: (day) => getConnectHoldings(company, day) },
    named(`${chairman.charAt(0)}佩玲`, 0.03, FAMILY),
    named('香港中央结算(代理人)有限公司', 0.12, { notInMarket: true }),
    ...PLACES.map(([place], index) =>
      named(`${place}${index % 2 ? '投资管理中心' : '资本有限公司'}`, 0.022 - index * 0.0012),
    ),
  ];
}

const toFundCandidate = (fund: (typeof funds)[number], index: number): Candidate => {
  const { stockType, tickerId, stockCode, exchange, shortName, managerIds } = fund;
  return {
    weight: 0.012 / (1 + index * 0.2),
    getName: () => shortName,
    fields: {
      stockType,
      tickerId,
      stockCode,
      exchange,
      marketCapRank: 1 + (index % 12),
      netValueRatio: round(0.09 - (index % 9) * 0.008),
      managers: fundManagers.filter(({ _id }) => managerIds.includes(_id)).map(({ name }) => ({ name })),
    },
  };
};

const CANDIDATES: Record<HolderList, (company: Company) => Candidate[]> = {
  majority: getMajorCandidates,
  nolimit: getMajorCandidates,
  fund: () =>
    funds
      .filter(({ areaCode, quirk }) => areaCode === 'cn' && !quirk)
      .slice(0, 34)
      .map(toFundCandidate),
  'fund-collection': () =>
    fundCollections.map(({ name }, index) => ({ weight: 0.02 / (1 + index * 0.3), fields: {}, getName: () => name })),
  institution: () =>
    INSTITUTION_KINDS.map((kind, index) => ({
      weight: 0.03 / (1 + index * 0.4),
      fields: {},
      getName: () => `${PLACES[index]?.[0]}${kind}`,
    })),
};

const splitHoldings = (holdings: number) => [
  { name: '一一三组合', holdings: Math.round(holdings * 0.62) },
  { name: '四零六组合', holdings: holdings - Math.round(holdings * 0.62) },
];

/** The holders of a company at the end of each quarter, oldest first. */
export const getHolderReports = (company: Company, list: HolderList): HolderReport[] =>
  getReportsOf(list)(getMainShare(company));

const getReportsOf = memoize((list: HolderList) =>
  memoize((company: Company): HolderReport[] => {
    // The same holders, with all their shares or with the free ones.
    const isFree = list === 'nolimit';
    const random = createRandom(`holders ${isFree ? 'majority' : list} ${company._id}`);
    const capital = getCapitalRecords(company, undefined);
    const candidates = CANDIDATES[list](company).map((candidate) => ({
      ...candidate,
      weight: candidate.weight * (0.75 + random() * 0.5),
    }));
    return getReports(company)
      .filter(({ day }) => day >= Math.max(company.startDay, FIRST_REPORT))
      .map(({ day, quarter }, index) => {
        const state = capital[Math.max(0, findLastIndex(capital, day))];
        const total = state?.capitalization ?? 0;
        const measured = list === 'majority' ? total : (state?.outstandingSharesA ?? total);
        for (const candidate of candidates) {
          if (random() < 0.3) candidate.weight *= Math.exp(nextGaussian(random) * 0.05);
        }
        const excess = Math.max(1, candidates.reduce((sum, { weight }) => sum + weight, 0) / MAX_SHARE);
        for (const candidate of candidates) candidate.weight /= excess;
        const holders = candidates
          .filter(({ fields }) => !(isFree && 'notInMarket' in fields))
          .map((candidate) => {
            const holdings = candidate.getHoldings?.(day, measured) ?? toLots(candidate.weight * measured);
            return {
              name: candidate.getName(index),
              holdings,
              holdingsToTotalCapitalization: round(holdings / total, 6),
              ...candidate.fields,
              ...(list === 'institution' && candidate === candidates[0] && { details: splitHoldings(holdings) }),
            };
          })
          .sort((a, b) => b.holdings - a.holdings);
        // Quarterly reports of funds name their largest holdings only.
        const isPartial = list === 'fund' && quarter % 2 === 1;
        const shown = list === 'fund' && !isPartial ? holders : holders.slice(0, TOP);
        const sum = (rows: Holder[]) =>
          rows.reduce((total, { holdings, notInMarket }) => total + (notInMarket ? 0 : holdings), 0);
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
  }),
);

/** What somebody has of all shares and of the free ones, if he is among the largest holders. */
export function getHeldParts(company: Company, name: string): Partial<Record<'majority' | 'nolimit', number>> {
  const parts = (['majority', 'nolimit'] as const).flatMap((list) => {
    const report = getHolderReports(company, list).at(-1);
    const holder = report?.shareholders.find((shareholder) => shareholder.name === name);
    return report && holder ? [[list, round(holder.holdings / report.capitalization)]] : [];
  });
  return Object.fromEntries(parts) as ReturnType<typeof getHeldParts>;
}
