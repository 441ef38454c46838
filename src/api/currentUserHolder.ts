import type { UserRecord } from './types';

let current: Partial<UserRecord> = {};

/** The signed-in user for code that must not know the user store; empty while signed out. */
export const currentUserHolder = {
  setData(user: Partial<UserRecord> | undefined): void {
    current = user ?? {};
  },
  getData: (): Partial<UserRecord> => current,
};
