import { mapValues } from 'es-toolkit';

import type { StockType } from '@/constants';
import { STOCK_TYPE_FOLLOWED_GROUP_TYPE } from '@/constants';

import { getConstituents } from './data/constituents';
import type { AnySecurity } from './data/securities';
import { findSecurity, securities } from './data/securities';
import { getGroups } from './data/user-stocks';
import type { SampleUser } from './data/users';

type Body = Record<string, unknown>;

const isOneOf = (wanted: unknown, value: unknown): boolean =>
  Array.isArray(wanted) ? !wanted.length || wanted.includes(value) : wanted === value;

/** The last two digits stand in for the ranges of numbers that real boards have. */
function isInSection({ exchange, tickerId }: AnySecurity, section: unknown): boolean {
  if (section === exchange) return true;
  const growth = exchange === 'sh' ? 'sh_sti' : `${exchange}_gem`;
  return section === (tickerId % 100 >= 80 ? growth : `${exchange}_mb`);
}

function isConstituent(security: AnySecurity, indexId: unknown): boolean {
  const index = findSecurity(indexId);
  return security.stockType === 'company' && index?.stockType === 'index' && getConstituents(index).includes(security);
}

/** The field of a security that each field of a request asks for, with one value or several. */
const FIELDS: Record<string, string> = {
  market: 'market',
  areaCode: 'areaCode',
  source: 'source',
  level: 'level',
  series: 'series',
  fsTableType: 'fsTableType',
  exchanges: 'exchange',
  fundFirstLevel: 'firstLevel',
  fundSecondLevel: 'secondLevel',
  fundSecondLevels: 'secondLevel',
};

type Filter = (security: AnySecurity, wanted: unknown) => boolean;

/** What the fields of a request ask of a security. */
const FILTERS: Record<string, Filter> = {
  ...mapValues(
    FIELDS,
    (field): Filter =>
      (security, wanted) =>
        isOneOf(wanted, (security as unknown as Body)[field]),
  ),
  stockBourseType: isInSection,
  fundFlags: (security, wanted) =>
    !Array.isArray(wanted) || wanted.every((flag) => security.stockType === 'fund' && security.flags.includes(flag)),
  selectedIndexId: (security, wanted) =>
    security.stockType === 'fund' ? security.index?._id === wanted : isConstituent(security, wanted),
};

/** The securities of one kind that a request's filters and the groups of the signed-in user leave. */
export function getChosenSecurities(stockType: StockType, body: Body, user?: SampleUser): AnySecurity[] {
  const filters = Object.entries(body).flatMap(([field, wanted]) => {
    const isWanted = FILTERS[field];
    return isWanted && wanted != null && wanted !== 'all'
      ? [(security: AnySecurity) => isWanted(security, wanted)]
      : [];
  });
  const chosen = securities.filter(
    (security) => security.stockType === stockType && filters.every((isChosen) => isChosen(security)),
  );
  const { groupIds } = body;
  if (groupIds == null || groupIds === 'all') return chosen;
  const types = STOCK_TYPE_FOLLOWED_GROUP_TYPE as Partial<Record<StockType, string>>;
  const groups = user ? getGroups(user, { type: types[stockType] }) : [];
  const shown = Array.isArray(groupIds) ? groups.filter(({ _id }) => groupIds.includes(_id)) : groups;
  const followed = new Set(shown.flatMap(({ stockIds }) => stockIds));
  return chosen.filter(({ _id }) => followed.has(_id));
}
