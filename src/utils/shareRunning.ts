/** A second tap while the first one is still at work: both get the same answer, and only one dialog opens. */
export function shareRunning<Args extends unknown[], T>(work: (...args: Args) => Promise<T>) {
  let running: Promise<T> | undefined;
  return (...args: Args): Promise<T> => (running ??= work(...args).finally(() => (running = undefined)));
}
