import type { AreaCode } from '@/constants';

import type { Kind, OfKind } from './asked-securities';
import { findAskedSecurities } from './asked-securities';
import { getChosenSecurities } from './chosen-securities';
import type { Day } from './data/calendar';
import { cutRange, toWireDate } from './data/calendar';
import type { Company } from './data/companies';
import { toStockSummary } from './data/stock-records';
import type { Handler } from './http';
import { getPage } from './paging';

type Body = Record<string, unknown>;

/** Fields that hold days ("day", "exDay") as the dates that the server sends ("date", "exDate"), at any depth. */
export function writeDates(value: unknown, areaCode: AreaCode): unknown {
  if (Array.isArray(value)) return value.map((item) => writeDates(item, areaCode));
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, item]) =>
      /^day$|Day$/.test(key) && typeof item === 'number'
        ? [key.replace(/day$/, 'date').replace(/Day$/, 'Date'), toWireDate(item, areaCode)]
        : [key, writeDates(item, areaCode)],
    ),
  );
}

/**
 * Answers dated records of one kind of securities: of those that the request names, or of all that its market and groups
 * leave; between its dates, newest first. A request for a page gets {`list`, `total`}, like all when `isPaged`.
 */
export function answerDatedList<K extends Kind, T extends { day: Day }>(
  kind: K,
  getRecords: (security: OfKind<K>, body: Body) => T[],
  { isPaged = false }: { isPaged?: boolean } = {},
): Handler {
  return ({ body, user }) => {
    const asked = findAskedSecurities(body) ?? getChosenSecurities(kind, body, user);
    const records = asked
      .filter((security): security is OfKind<K> => security.stockType === kind)
      .flatMap((security) =>
        cutRange(getRecords(security, body), body, security.areaCode).map((record) => ({ record, security })),
      )
      .sort((a, b) => b.record.day - a.record.day);
    const toAnswer = ({ record, security }: (typeof records)[number]) => ({
      stockId: security._id,
      stock: toStockSummary(security),
      ...(writeDates(record, security.areaCode) as object),
    });
    if (!isPaged && body.pageSize === undefined) return records.map(toAnswer);
    if (body.sortName && body.sortName !== 'date') return getPage(records.map(toAnswer), body);
    const { list, total } = getPage(records, { ...body, sortName: undefined });
    return { list: list.map(toAnswer), total };
  };
}

/** Records of the companies of some markets; others have none. */
export const inMarkets =
  <T>(markets: string[], getRecords: (company: Company, body: Body) => T[]) =>
  (company: Company, body: Body): T[] =>
    markets.includes(company.market) ? getRecords(company, body) : [];
