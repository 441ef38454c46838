import { expect, it } from 'vitest';

import { getToday } from '../../../sample-server/data/calendar';
import type { Company } from '../../../sample-server/data/companies';
import { companies } from '../../../sample-server/data/companies';
import { getExecutiveChanges } from '../../../sample-server/data/holding-changes';
import { addAlert, deleteAlerts, getSettings } from '../../../sample-server/data/notification-settings';
import { createNotification, findNotification } from '../../../sample-server/data/notifications';
import { getGroups } from '../../../sample-server/data/user-stocks';
import type { SampleUser } from '../../../sample-server/data/users';
import { findUser } from '../../../sample-server/data/users';

const reader = findUser(({ _id }) => _id === 'u-1') as SampleUser;
const company = companies.find(({ shortName }) => shortName === '东川物流') as Company;

it('a notification opens as what the feed shows', () => {
  const shown = createNotification('company.cn.mtasl_d.ss', company, reader);
  expect(shown?.stock).toBe(company);
  expect(findNotification(shown?._id ?? '')).toEqual(shown);
});

it('a notification sums up the months before it, however old it is', () => {
  const isOld = (other: Company) => (getExecutiveChanges(other).at(-1)?.day ?? Infinity) < getToday() - 40;
  const old = companies.find((other) => other.market === 'a' && isOld(other));
  const { data } = createNotification('company.cn.es_d.es', old, reader) ?? {};
  expect(data).toMatchObject({ escm_m1: expect.any(Number) });
});

it('an alert names the limits that its receiver has set, once they are left for long enough', () => {
  const { _id: parentGroupId } = getSettings(reader, company);
  const [group] = getGroups(reader, { type: 's_n', parentGroupId });
  const getMatch = (limits: object) => {
    deleteAlerts(() => true);
    addAlert({ groupId: String(group?._id), metricsName: 'pm.mc', durationDays: 2, ...limits });
    return createNotification('company.cn.pm_d.pm', company, reader)?.data;
  };
  expect(getMatch({ minValue: 1, maxValue: 1e15 })).toBeUndefined();
  expect(getMatch({ maxValue: 1 })).toMatchObject({
    matchedSettingsGroup: { name: group?.name, settingsList: [{ maxValue: 1, values: { length: 2 } }] },
  });
});
