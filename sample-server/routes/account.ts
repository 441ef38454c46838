import { omit } from 'es-toolkit';

import { findSecurity } from '../data/securities';
import { toTableStock } from '../data/stock-records';
import { getOwnUserGroups, getPublicGroupId, getRole } from '../data/user-groups';
import type { SampleUser } from '../data/users';
import { addUser, findUser, VERIFICATION_CODE } from '../data/users';
import type { Routes } from '../http';
import { refuse, Reply } from '../http';
import { forUser, getSignInHeaders } from '../session';

function toUserRecord(user: SampleUser): Record<string, unknown> {
  const searchRecords = user.settings.searchRecords.flatMap(({ _id }) => {
    const security = findSecurity(_id);
    return security ? [toTableStock(security)] : [];
  });
  return {
    isAdmin: false,
    ...omit(user, ['password', 'hasFollowed', 'hasNoGroups']),
    avatar: '',
    publicUserGroupId: getPublicGroupId(user._id),
    userGroups: getOwnUserGroups(user, true).map((group) => ({
      _id: group._id,
      member: { role: getRole(group, user._id) },
    })),
    settings: { ...user.settings, searchRecords },
  };
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Settings arrive with empty records for what doesn't change: those must not wipe anything. */
function mergeSettings(target: Record<string, unknown>, changes: Record<string, unknown>): void {
  for (const [key, value] of Object.entries(changes)) {
    const current = target[key];
    if (isRecord(value) && isRecord(current)) mergeSettings(current, value);
    else if (!isRecord(value) || Object.keys(value).length) target[key] = value;
  }
}

interface SignInBody {
  accountName: string;
  password: string;
  verificationCode: string;
}

export const accountRoutes: Routes = {
  'GET user/users/current': ({ token, user }) =>
    user ? toUserRecord(user) : token ? refuse(401, 'Please sign in first.') : new Reply(200),

  'POST account/verification-code/phone': () => undefined,

  'POST account/sign-up': ({ body }) => {
    if (body.verificationCode !== VERIFICATION_CODE) return refuse(400, 'Invalid verification code.');
    if (findUser(({ phoneNumber }) => phoneNumber === body.phoneNumber)) {
      return refuse(400, 'Phone number already exists.');
    }
    addUser({ name: body.name, phoneNumber: body.phoneNumber, password: body.password });
  },

  'POST account/sign-in/by-account': ({ body }) => {
    const { accountName, password, verificationCode } = body as SignInBody;
    const user = findUser(({ phoneNumber, name }) => accountName === phoneNumber || accountName === name);
    if (!password && verificationCode !== VERIFICATION_CODE) return refuse(400, 'Invalid verification code.');
    if (!user || (password && user.password !== password)) {
      return refuse(400, password ? 'Invalid account name or password.' : 'Phone number is not registered.');
    }
    return new Reply(200, {}, getSignInHeaders(user));
  },

  'PUT user/users/set-settings': forUser(({ body }, user) =>
    mergeSettings(user.settings as unknown as Record<string, unknown>, body.settings ?? body),
  ),

  'PUT user/users/current/modify-password': forUser(({ body }, user) => {
    if (body.verificationCode !== VERIFICATION_CODE) return refuse(400, 'Invalid verification code.');
    user.password = body.password;
  }),

  'POST user/users/check-phone-number/{number}': ({ params, body }) => {
    if (body.verificationCode !== VERIFICATION_CODE) return refuse(400, 'Invalid verification code.');
    return { exists: findUser(({ phoneNumber }) => phoneNumber === params['number']) !== undefined };
  },

  'PUT user/users/current/bind-phone-number': forUser(({ body }, user) => {
    user.phoneNumber = body.phoneNumber;
  }),
};
