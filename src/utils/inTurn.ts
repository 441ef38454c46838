const running = new Map<unknown, Promise<void>>();

/** Does one thing after another to the same subject, whatever became of the one before. */
export async function inTurn<Result>(subject: unknown, task: () => Promise<Result>): Promise<Result> {
  while (running.has(subject)) await running.get(subject);
  const result = task();
  const end = () => void running.delete(subject);
  running.set(subject, result.then(end, end));
  return result;
}
