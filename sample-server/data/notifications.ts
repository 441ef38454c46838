import { omit } from 'es-toolkit';

import type { Day } from './calendar';
import { getLastTradingDay } from './calendar';
import { companies } from './companies';
import { getConstituentChanges } from './constituent-history';
import { indices } from './indices';
import type { Report } from './notification-reports';
import { NOTIFICATION_REPORTS } from './notification-reports';
import { findRow } from './price-series';
import type { AnySecurity } from './securities';
import { findSecurity } from './securities';
import type { SampleUser } from './users';
import { findUser } from './users';

/** What the server reported about a security, or about the market as a whole. */
export interface SampleNotification {
  /** The model's id; behind a "-" the security and the receiver. */
  _id: string;
  modelId: string;
  userId?: string | undefined;
  day: Day;
  stock?: AnySecurity | undefined;
  data: object;
  /** The data were corrected since. */
  dataFixed?: boolean | undefined;
  priceMetrics?: object | undefined;
  href?: string | undefined;
}

const MARKET_NEWS = 'sys.icc_d.icc';
const TRADE_CODES = ['sp', 'spc', 'spa', 'cp', 'cpc', 'ta', 'to_r', 'tv'];

const describeMarket = (): Report => {
  // All are reviewed on the same days.
  const [index] = indices;
  const day = index && getConstituentChanges(index).at(-1)?.day;
  return { day, changedDay: day, href: 'https://www.index.example/changes' };
};

/** What a model reports to a user; nothing when it has nothing to tell. Without a user it gives an example. */
export function createNotification(
  modelId: string,
  stock: AnySecurity | undefined,
  receiver?: SampleUser,
): SampleNotification | undefined {
  const report = stock ? NOTIFICATION_REPORTS.get(modelId)?.(stock as never, receiver) : describeMarket();
  if (!report) return undefined;
  const { day = getLastTradingDay(stock?.areaCode ?? 'cn'), dataDay = day, dataFixed, href, ...data } = report;
  return {
    _id: receiver ? `${modelId}-${stock?._id ?? ''}-${receiver._id}` : modelId,
    modelId,
    userId: receiver?._id,
    day,
    stock,
    data: { ...data, dataDay },
    dataFixed,
    priceMetrics: stock && omit(findRow(stock, dataDay, TRADE_CODES) ?? { day }, ['day']),
    href,
  };
}

export const modelIds: readonly string[] = [...NOTIFICATION_REPORTS.keys(), MARKET_NEWS];

/** What a model may tell, for who receives nothing yet. */
function findExample(modelId: string): SampleNotification | undefined {
  if (modelId === MARKET_NEWS) return createNotification(modelId, undefined);
  const [stockType, areaCode] = modelId.split('.');
  for (const stock of stockType === 'index' ? indices : companies) {
    const isPlain = stock.areaCode === areaCode && !stock.delistedDay && !('quirk' in stock && stock.quirk);
    const example = isPlain && createNotification(modelId, stock);
    if (example) return example;
  }
  return undefined;
}

/** One that a user has received, or an example. */
export function findNotification(id: string): SampleNotification | undefined {
  const [, modelId = '', stockId, userId] = /^([\w.]+)-(\d*)-(.+)$/.exec(id) ?? [];
  const receiver = findUser(({ _id }) => _id === userId);
  return receiver ? createNotification(modelId, findSecurity(stockId), receiver) : findExample(id);
}

/** Those that their receivers have removed from their feeds. */
export const deletedNotificationIds = new Set<string>();
