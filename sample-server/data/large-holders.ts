import { sumBy } from 'es-toolkit';

import type { Day } from './calendar';
import { toDay } from './calendar';
import { toLots } from './capital-history';
import type { Company } from './companies';
import { findCapitalRecord } from './company-capital';
import { followShare, getMajorHolders } from './major-holders';
import { PLACES } from './names';
import { findRow } from './price-series';
import { createNoise, createWander } from './random';

export interface Holder {
  name: string;
  holdings: number;
  [field: string]: unknown;
}

/** Tells who holds so many shares at the end of a quarter, which has a number. */
export type FindHolders = (day: Day, shares: number, index: number) => Holder[];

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
      getHoldings: (day) => toLots((findCapitalRecord(company, day)?.outstandingSharesH ?? 0) * NOMINATED_PART),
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

/** So many quarters a part stays the same. */
const STEADY = 3;

/** Holders whose parts change a little now and then. */
export function followLargeHolders(company: Company, list: 'majority' | 'nolimit' | 'institution'): FindHolders {
  const candidates = list === 'institution' ? getInstitutions() : getMajorCandidates(company);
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
    const limited = (isFree && findCapitalRecord(company, day)?.limitedSharesA) || 0;
    return candidates.flatMap(({ fields, getName, getHoldings, isParent }, place) => {
      const all = getHoldings?.(day, shares) ?? toLots(((weights[place] ?? 0) / excess) * shares);
      const holdings = isParent ? Math.max(0, all - limited) : all;
      if (isFree && 'notInMarket' in fields) return [];
      const details = list === 'institution' && !place && { details: splitHoldings(holdings) };
      return [{ name: getName(index), holdings, ...fields, ...details }];
    });
  };
}
