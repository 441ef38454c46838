import { randomUUID } from 'node:crypto';

/** A signed-up user with all that he can change; lost at the next start. */
export interface SampleUser {
  _id: string;
  name: string;
  phoneNumber: string;
  password: string;
  role: string;
  settings: { themeName: string; searchRecords: { _id: number }[]; pageSettings: Record<string, unknown> };
  date: string;
}

export const VERIFICATION_CODE = '1234';

function createUser(input: Pick<SampleUser, 'name' | 'phoneNumber' | 'password'> & { _id?: string }): SampleUser {
  return {
    _id: randomUUID(),
    role: 'active_user',
    date: '2021-05-12T09:30:00+08:00',
    settings: {
      themeName: 'day',
      searchRecords: [],
      pageSettings: { myFollowedCompanies: { hiddenColumns: [] }, myFollowedFunds: { hiddenColumns: [] } },
    },
    ...input,
  };
}

const users = [createUser({ _id: 'u-1', name: '林知远', phoneNumber: '13800000000', password: 'zoviana1' })];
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
