import { randomUUID } from 'node:crypto';

import { remove } from 'es-toolkit';

import { addGroup } from './user-stocks';
import type { SampleUser } from './users';

/** What a user subscribed to for one area, one kind of security and one follow group, or for all groups. */
interface SubscriptionSettings {
  _id: string;
  tickNotificationIds: string[];
}

/** Limits of a price metric: what lies outside them for so many days is reported. */
export interface Alert {
  _id: string;
  groupId: string;
  metricsName: string;
  minValue?: number;
  maxValue?: number;
  durationDays: number;
  index?: number;
}

const settings = new Map<string, SubscriptionSettings>();
const alerts: Alert[] = [];

type Place = Partial<Record<'areaCode' | 'stockType' | 'stockGroupId', unknown>>;

export function getSettings(user: SampleUser, { areaCode, stockType, stockGroupId }: Place): SubscriptionSettings {
  const key = [user._id, areaCode, stockType, stockGroupId ?? 'all'].join();
  const known = settings.get(key);
  if (known) return known;
  const created: SubscriptionSettings = { _id: randomUUID(), tickNotificationIds: [] };
  settings.set(key, created);
  if (user.hasFollowed && !stockGroupId && areaCode === 'cn') fillSettings(user, created, stockType === 'index');
  return created;
}

/** The first settings of a user who has been here for long. */
function fillSettings(user: SampleUser, record: SubscriptionSettings, isIndex: boolean): void {
  const addSettingGroup = (name: string) =>
    addGroup(user, { type: 's_n', name, shareType: 'public', parentGroupId: record._id })._id;
  const [first, second] = [addSettingGroup('估值偏低'), addSettingGroup('交易活跃')];
  if (isIndex) {
    addAlert({ groupId: first, metricsName: 'pm.pe_ttm.mcw', minValue: 30, durationDays: 1 });
    return;
  }
  record.tickNotificationIds = ['company.cn.a_d.fr', 'company.cn.mm_d'];
  addAlert({ groupId: first, metricsName: 'pm.pe_ttm.y10.cvpos', minValue: 0.1, durationDays: 3 });
  addAlert({ groupId: first, metricsName: 'pm.pb', minValue: 1, durationDays: 1 });
  addAlert({ groupId: first, metricsName: 'pm.gone.long.ago', maxValue: 1, durationDays: 1 });
  addAlert({ groupId: second, metricsName: 'pm.fpa', maxValue: 1e8, durationDays: 3 });
}

export const listAlerts = (groupId: unknown): Alert[] =>
  alerts.filter((alert) => alert.groupId === groupId).sort((a, b) => (a.index ?? 0) - (b.index ?? 0));

export function addAlert(input: Omit<Alert, '_id'>): Alert {
  const alert = { index: listAlerts(input.groupId).length, ...input, _id: randomUUID() };
  alerts.push(alert);
  return alert;
}

export function updateAlert(id: unknown, changes: Partial<Alert>): void {
  const { metricsName, minValue, maxValue, durationDays } = changes;
  const alert = alerts.find(({ _id }) => _id === id);
  if (alert) Object.assign(alert, { metricsName, minValue, maxValue, durationDays });
}

export function sortAlerts(orders: Pick<Alert, '_id' | 'index'>[]): void {
  for (const { _id, index } of orders) {
    const alert = alerts.find((other) => other._id === _id);
    if (alert) alert.index = index;
  }
}

export const deleteAlerts = (isGone: (alert: Alert) => boolean): void => void remove(alerts, isGone);
