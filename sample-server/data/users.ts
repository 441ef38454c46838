import { randomUUID } from 'node:crypto';

/** A signed-up user with all that he can change; lost at the next start. */
export interface SampleUser {
  _id: string;
  name: string;
  phoneNumber: string;
  password: string;
  role: string;
  isAdmin?: boolean;
  /** His follow groups are filled from the start. */
  hasFollowed?: boolean;
  /** He has no follow group at all. */
  hasNoGroups?: boolean;
  thirdPartyAccounts: Record<string, unknown>;
  settings: { themeName: string; searchRecords: { _id: number }[]; pageSettings: Record<string, unknown> };
  date: string;
}

export const VERIFICATION_CODE = '1234';

type UserInput = Pick<SampleUser, 'name' | 'phoneNumber' | 'password'> & Partial<SampleUser>;

function createUser(input: UserInput): SampleUser {
  return {
    _id: randomUUID(),
    role: 'active_user',
    thirdPartyAccounts: {},
    date: '2021-05-12T09:30:00+08:00',
    settings: {
      themeName: 'day',
      searchRecords: [],
      pageSettings: { myFollowedCompanies: { hiddenColumns: [] }, myFollowedFunds: { hiddenColumns: [] } },
    },
    ...input,
  };
}

const PASSWORD = 'zoviana1';

/** The first ones also write posts. */
export const users = [
  createUser({
    _id: 'u-1',
    name: '林知远',
    phoneNumber: '13800000000',
    password: PASSWORD,
    hasFollowed: true,
    thirdPartyAccounts: { wechat: { nickname: '知远' } },
  }),
  createUser({
    _id: 'u-2',
    name: '管理员周宁',
    phoneNumber: '13800000001',
    password: PASSWORD,
    isAdmin: true,
    hasFollowed: true,
  }),
  createUser({ _id: 'u-3', name: '沈老板', phoneNumber: '13800000002', password: PASSWORD, role: 'boss' }),
  createUser({ _id: 'u-4', name: '新来的许然', phoneNumber: '13800000003', password: PASSWORD, hasNoGroups: true }),
  // From another platform, without a phone number yet.
  createUser({ name: '微信用户', phoneNumber: '', password: PASSWORD, thirdPartyAccounts: { wechat: {} } }),
];
const userIdsByToken = new Map<string, string>();

export const findUser = (isWanted: (user: SampleUser) => boolean): SampleUser | undefined => users.find(isWanted);

export function addUser(input: Pick<SampleUser, 'name' | 'phoneNumber' | 'password'>): SampleUser {
  const user = createUser(input);
  users.push(user);
  return user;
}

export function signIn(user: SampleUser): string {
  const token = randomUUID();
  userIdsByToken.set(token, user._id);
  return token;
}

export function getUserByToken(token: string | undefined): SampleUser | undefined {
  const id = token && userIdsByToken.get(token);
  return id ? findUser(({ _id }) => _id === id) : undefined;
}
