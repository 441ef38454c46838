import { WEIGHTING_TYPE } from '@/constants';

import type { Day } from './calendar';
import { toWireDate } from './calendar';
import type { Company } from './companies';
import type { StockIndex } from './indices';
import type { Alert } from './notification-settings';
import { getSettings, listAlerts } from './notification-settings';
import { getLastRows } from './price-series';
import { getGroups } from './user-stocks';
import type { SampleUser } from './users';
import { getSpanStatistics } from './valuation';
import { weigh } from './weightings';

type Watched = Company | StockIndex;

const POSITION = 'cvpos';

/** What investors borrow is known a day later. */
const DELAYED = ['fpa', 'fra', 'fnpa', 'fb', 'ssa', 'sra', 'snsa', 'sb'];
/** Its first figures are corrected. */
const CORRECTED = 'pm.fpa';

/** What a price metric such as "pb", "pb.ew" or "pb.y10.ew.cvpos" was so many trading days ago. */
function readMetric(security: Watched, metricsName: string, daysAgo: number) {
  const [, code = '', ...variant] = metricsName.split('.');
  const weighting = Object.values(WEIGHTING_TYPE).find((type) => variant.includes(type)) ?? 'mcw';
  const [span, statistic = ''] = variant.filter((part) => part !== weighting);
  const row = getLastRows(security, daysAgo + (DELAYED.includes(code) ? 2 : 1), [code])[0];
  const value = span ? getSpanStatistics(security, span, [code], daysAgo)[code]?.[statistic] : row?.[code];
  if (!row || value == null) return undefined;
  return { day: row.day, value: statistic === POSITION ? value : weigh(security, code, value, weighting) };
}

const DAYS_AGO = [0, 1, 2, 3, 4];

/** The alert with what the metric reached, when that has lain outside the limits for as many days as it must. */
function matchAlert(security: Watched, { _id, ...alert }: Alert) {
  const { metricsName, durationDays, minValue = -Infinity, maxValue = Infinity } = alert;
  const reached: { day: Day; value: number }[] = [];
  for (const daysAgo of DAYS_AGO.slice(0, durationDays)) {
    const metric = readMetric(security, metricsName, daysAgo);
    if (!metric || (metric.value >= minValue && metric.value <= maxValue)) return undefined;
    reached.unshift(metric);
  }
  return {
    ...alert,
    values: reached.map(({ value }) => value),
    ...(metricsName === CORRECTED && { oldValues: reached.map(({ value }) => Math.round(value * 1.02)) }),
    dates: reached.map(({ day }) => toWireDate(day, security.areaCode)),
  };
}

/** The first group of a user's alerts that a security has set off: one of its follow groups, or one for all. */
export function findMatchedAlerts(security: Watched, user: SampleUser) {
  const { areaCode, stockType } = security;
  const followGroups = getGroups(user).filter(({ stockIds }) => stockIds.includes(security._id));
  for (const stockGroup of [...followGroups, undefined]) {
    const { _id: parentGroupId } = getSettings(user, { areaCode, stockType, stockGroupId: stockGroup?._id });
    for (const { _id, name } of getGroups(user, { type: 's_n', parentGroupId })) {
      const settingsList = listAlerts(_id).flatMap((alert) => matchAlert(security, alert) ?? []);
      if (settingsList.length) return { name, stockGroup: stockGroup && { name: stockGroup.name }, settingsList };
    }
  }
  return undefined;
}

/** What a security would set off for somebody who looks for cheap ones. */
export function createExampleAlerts(security: Watched) {
  const metricsName = security.stockType === 'index' ? 'pm.pe_ttm.ew' : 'pm.pe_ttm';
  const minValue = Math.floor(readMetric(security, metricsName, 0)?.value ?? NaN) + 1;
  const alert = matchAlert(security, { _id: '', groupId: '', metricsName, minValue, durationDays: 1 });
  return alert && { name: '估值偏低', settingsList: [alert] };
}
