/*
 * Turns a failed request into what the user sees: a sign-out, a sign-in or phone-binding prompt, a
 * notice or an error message. handleResponseError sorts the failure, report picks the reaction by
 * status, and the handlers held in module state carry it out. Until handlers are registered those
 * reactions do nothing, while the messages from showRefusal still appear.
 */
import { isSharePage } from '@/platform/hostPage';
import { $t } from '@/i18n/translate';

import { createBlockedNotice } from './blockedNotice';
import type { BlockedNotice } from './blockedNotice';
import type { ApiResponse, RequestOptions } from './httpClient';
import { CancelError, isSignInMissing, NO_RESPONSE, RequestError } from './httpClient';
import { showErrorMessage, showUnknownError } from './toasts';
import type { ApiErrorBody } from './types';

interface ErrorPolicyHandlers {
  signOut: () => unknown;
  openSignIn: () => unknown;
  openPhoneBinding: () => unknown;
  showNotice: (notice: BlockedNotice) => unknown;
}

/** Addresses whose failures are only logged. */
const IGNORED_ERROR_URLS = ['/api/user/notifications/unread/count'];

const ignore = () => undefined;
let handlers: ErrorPolicyHandlers = {
  signOut: ignore,
  openSignIn: ignore,
  openPhoneBinding: ignore,
  showNotice: ignore,
};

/** What lies above this layer is handed in at start-up. */
export function registerErrorPolicyHandlers(newHandlers: ErrorPolicyHandlers): void {
  handlers = newHandlers;
}

/** Shows what the server says about a refusal. */
export function showRefusal(response: ApiResponse): void {
  // A missing body or error object ends up as an empty object here, so message is undefined and
  // showUnknownError runs. A ValidationError ends there too, whatever its message says.
  const { name, message, params } = (response.data as ApiErrorBody | undefined)?.error ?? {};
  if (message && name !== 'ValidationError') showErrorMessage($t(message, params));
  else showUnknownError();
}

function report(status: number, response: ApiResponse): void {
  if (status === 401) {
    handlers.signOut();
    // On a share page a 401 signs the user out without asking for a new sign-in.
    if (!isSharePage()) handlers.openSignIn();
  } else if (status === 423) {
    handlers.openPhoneBinding();
  } else if (status === 429) {
    handlers.showNotice(createBlockedNotice(response.headers));
  } else {
    showRefusal(response);
  }
}

/** Decides once what the user sees of a failed request; the failure is passed on marked as handled. */
export async function handleResponseError(failure: unknown, { isSilent }: RequestOptions = {}): Promise<ApiResponse> {
  if (failure instanceof CancelError) return NO_RESPONSE;
  // Without a response there is no status to act on, so the failure goes on unmarked.
  if (!(failure instanceof RequestError) || !failure.response) throw failure;
  if (IGNORED_ERROR_URLS.some((url) => failure.url.includes(url))) {
    console.error(`Request error ignore: ${failure.url}`);
    return NO_RESPONSE;
  }
  failure.__handled = true;
  // isSilent holds back the report unless the sign-in is missing; the failure is marked and
  // rethrown either way.
  if (!isSilent || isSignInMissing(failure)) report(failure.response.status, failure.response);
  throw failure;
}
