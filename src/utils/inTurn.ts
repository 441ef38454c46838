/** On a dead line nobody waits any longer. */
export const PATIENCE_MS = 3000;

interface Turn {
  /** Its result; nothing after a failure. */
  end: Promise<unknown>;
  abort: () => void;
}

/** The last one of each subject. */
const turns = new Map<string, Turn>();

/** What is stuck is given up. */
async function finish({ end, abort }: Turn, patience = PATIENCE_MS): Promise<unknown> {
  const impatience = setTimeout(abort, patience);
  return end.finally(() => clearTimeout(impatience));
}

/** Waits for all that is being done to a subject. Answers the last result. */
export async function waitForTurns(subject: string): Promise<unknown> {
  const deadline = Date.now() + PATIENCE_MS;
  let result: unknown;
  for (let turn = turns.get(subject); turn; turn = turns.get(subject))
    result = (await finish(turn, deadline - Date.now())) ?? result;
  return result;
}

/** Does one thing after another to the same subject. It is given up with the `whole` that it is a part of. */
export function inTurn<Result>(
  subject: string,
  task: (signal: AbortSignal) => Promise<Result>,
  whole?: AbortSignal,
): Promise<Result> {
  const before = turns.get(subject);
  const controller = new AbortController();
  const abort = (): void => controller.abort();
  whole?.addEventListener('abort', abort);
  if (whole?.aborted) abort();
  async function run(): Promise<Result> {
    if (before) await finish(before);
    return task(controller.signal);
  }
  const work = run();
  const leave = (): void => void (turns.get(subject) === turn && turns.delete(subject));
  const turn: Turn = { end: work.catch(() => undefined).finally(leave), abort };
  turns.set(subject, turn);
  return work;
}
