import { mergeWith, omit } from 'es-toolkit';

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
    const { accountName, password, verificationCode } = body;
    const user = findUser(({ phoneNumber, name }) => accountName === phoneNumber || accountName === name);
    if (!password && verificationCode !== VERIFICATION_CODE) return refuse(400, 'Invalid verification code.');
    if (!user || (password && user.password !== password)) {
      return refuse(400, password ? 'Invalid account name or password.' : 'Phone number is not registered.');
    }
    return new Reply(200, {}, getSignInHeaders(user));
  },

  // What doesn't change arrives as an empty record, which must not wipe anything.
  'PUT user/users/set-settings': forUser(({ body }, user) => {
    mergeWith(user.settings, body.settings ?? body, (_, value) => (Array.isArray(value) ? value : undefined));
  }),

  'PUT user/users/current/modify-password': forUser(({ body }, user) => {
    if (body.verificationCode !== VERIFICATION_CODE) return refuse(400, 'Invalid verification code.');
    user.password = body.password;
  }),

  'POST user/users/check-phone-number/{number}': ({ params, body }) => {
    if (body.verificationCode !== VERIFICATION_CODE) return refuse(400, 'Invalid verification code.');
    return { exists: findUser(({ phoneNumber }) => phoneNumber === params['number']) !== undefined };
  },

  'PUT user/users/current/bind-phone-number': forUser(({ body }, user) => {
    const isOwner = !user.phoneNumber || body.oldPhoneVerificationCode === VERIFICATION_CODE;
    if (!isOwner) return refuse(400, 'Invalid verification code.');
    user.phoneNumber = body.phoneNumber;
  }),
};
