import type { SampleUser } from './data/users';
import { signIn } from './data/users';
import type { Handler, SampleRequest } from './http';
import { refuse } from './http';

/** A handler that answers 401 to everybody who isn't signed in. */
export const forUser =
  (handler: (request: SampleRequest, user: SampleUser) => unknown): Handler =>
  (request) =>
    request.user ? handler(request, request.user) : refuse(401, 'Please sign in first.');

/** The browser is that user's from now on. */
export const getSignInHeaders = (user: SampleUser): Record<string, string> => ({
  'Set-Cookie': `jwt=${signIn(user)}; Path=/; SameSite=Lax`,
});
