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
  name: string;
  /** Its usual part of the shares; it changes a little now and then. */
  weight?: number;
  /** What it holds of so many shares on a day, where other pages tell that. */
  getHoldings?: (day: Day, shares: number) => number;
  fields?: object;
}

/** What those own at most who declare nothing. */
const MAX_SHARE = 0.45;
const INSTITUTION_KINDS = [
  ...['社会保障基金', '养老保险管理', '资产管理(香港)', '信托', '证券', '人寿保险'],
  ...['财产保险', '企业年金计划', '资产管理', '期货'],
];

/** Who acts together with the chairman. */
const FAMILY = { concertPeopleRelationsGroup: 'c1' };

const CONNECT_START = toDay(2014, 11, 17);

const getConnectHoldings = (company: Company, day: Day): number =>
  day < CONNECT_START ? 0 : (findRow(company, day, ['ha_sh'])?.['ha_sh'] ?? 0);

/** Few holders of shares in Hong Kong keep them under their own names. */
const NOMINATED_PART = 0.99;

/** The parent stands first. */
function getMajorCandidates(company: Company): Candidate[] {
  const holders = getMajorHolders(company);
  const chairman = holders[1]?.name ?? '';
  return [
    ...holders.map((holder) => {
      const getShare = followShare(company, holder);
      return {
        name: holder.name,
        getHoldings: (day: Day, total: number) => toLots(getShare(day) * total),
        ...(holder.name === chairman && { fields: FAMILY }),
      };
    }),
    { name: '香港中央结算有限公司', getHoldings: (day) => getConnectHoldings(company, day) },
    { name: `${chairman.charAt(0)}佩玲`, weight: 0.03, fields: FAMILY },
    {
      name: '香港中央结算(代理人)有限公司',
      getHoldings: (day) => toLots((findCapitalRecord(company, day)?.outstandingSharesH ?? 0) * NOMINATED_PART),
      fields: { notInMarket: true },
    },
    ...PLACES.map((place, index) => ({
      name: `${place}${index % 2 ? '投资管理中心' : '资本有限公司'}`,
      weight: 0.022 - index * 0.0012,
    })),
  ];
}

const getInstitutions = (): Candidate[] =>
  INSTITUTION_KINDS.map((kind, index) => ({ name: `${PLACES[index]}${kind}`, weight: 0.03 / (1 + index * 0.4) }));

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
    const weights = candidates.map(({ weight = 0 }, place) => {
      const step = Math.floor((index + place) / STEADY);
      return weight * (0.75 + noise(place) * 0.5) * Math.exp(Number(wanders[place]?.(step)) * 0.05);
    });
    const excess = Math.max(1, sumBy(weights, (weight) => weight) / MAX_SHARE);
    const limited = (isFree && findCapitalRecord(company, day)?.limitedSharesA) || 0;
    return candidates.flatMap(({ name, fields = {}, getHoldings }, place) => {
      if (isFree && 'notInMarket' in fields) return [];
      const isParent = list !== 'institution' && !place;
      const all = getHoldings?.(day, shares) ?? toLots(((weights[place] ?? 0) / excess) * shares);
      const holdings = isParent ? Math.max(0, all - limited) : all;
      const details = list === 'institution' && !place && { details: splitHoldings(holdings) };
      // The parent is written in another way every other year.
      const written = isParent && Math.floor(index / 8) % 2 ? name.replace('(集团)', '（集团）') : name;
      return [{ name: written, holdings, ...fields, ...details }];
    });
  };
}
