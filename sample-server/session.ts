import type { SampleUser } from './data/users';
import { getUserByToken, signIn } from './data/users';
import type { Handler, SampleRequest } from './http';
import { refuse } from './http';

/** A handler that answers 401 to everybody who isn't signed in. */
export function forUser(
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- each handler names the body that it reads
  handler: (request: SampleRequest<any>, user: SampleUser) => unknown,
): Handler {
  return (request) => {
    const user = getUserByToken(request.token);
    return user ? handler(request, user) : refuse(401, 'Please sign in first.');
  };
}

/** The browser is that user's from now on. */
export const getSignInHeaders = (user: SampleUser): Record<string, string> => ({
  'Set-Cookie': `jwt=${signIn(user)}; Path=/; SameSite=Lax`,
});
