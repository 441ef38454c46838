import { CancelError, describeFailure, RequestError } from './httpClient';
import { showUnknownError } from './toasts';

/** Whether there is nothing to tell: the request was cancelled, or the error policy has told the user. */
export const isSettled = (error: unknown): boolean =>
  error instanceof CancelError || (error instanceof RequestError && Boolean(error.__handled));

export function reportFailure(error: unknown): void {
  if (isSettled(error)) return;
  console.error(describeFailure(error));
  showUnknownError();
}
