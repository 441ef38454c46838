import { CancelError, describeFailure, RequestError } from './httpClient';
import { showUnknownError } from './toasts';

/** Tells the user of a failure, unless the error policy has already done so. */
export function reportFailure(error: unknown): void {
  if (error instanceof CancelError || (error instanceof RequestError && error.__handled)) return;
  console.error(describeFailure(error));
  showUnknownError();
}
