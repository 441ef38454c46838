import { delay, isEmptyObject } from 'es-toolkit';

import { CancelError, RequestError } from '@/api/httpClient';
import type { ApiDate } from '@/api/types';
import { hashText } from '@/utils/hashText';
import { inTurn, waitForTurns } from '@/utils/inTurn';

import type { PersonalName } from './phoneOwner';
import { createOwnStorage } from './phoneOwner';

/**
 * Whether a record of the server, of this date, is what went out before without an answer. A draft may have got other
 * words since; with other words than a record that is out, a text is another one.
 */
export type WasSent<T> = (text: T, date?: ApiDate, isDraft?: boolean) => boolean;

/** How the texts of one kind of editor are kept, and known again. */
export interface TextKind<T, Found> {
  namespace: PersonalName;
  /** Texts with the same version are the same to the server; nothing means that there is no text. */
  getVersion: (text: T) => unknown;
  /** What stays on the phone of a text that is out. */
  getRest?: (sent: T) => unknown;
  /** Looks for a new text among its author's newest ones on the server. */
  findSent?: (wasSent: WasSent<T>, text: T) => Promise<Found | undefined>;
}

/** Sends a text. Of a new one, an earlier try may have left a record on the server: that becomes it. */
export type SendText<Found, Answer> = (found: Found | undefined, signal: AbortSignal) => Promise<Answer>;

/** Marks of what the server may have beside a kept text. With anything else there, somebody has changed it since. */
interface Origin {
  from: string[];
  /** Went out at these times, and no answer came. */
  sent: Record<string, number>;
}

/** The clock of a phone is hardly further off, and nobody posts the same again so soon. */
const TOLERANCE_MS = 10_000;
/** So long a text that may be out keeps its editor waiting, beside what was stuck before. */
const SEARCH_MS = 2000;

const isRefused = (error: unknown): boolean =>
  error instanceof RequestError && error.response !== undefined && error.response.status < 500;

/** Its author goes on with the text, and an answer would come too late. */
const givenUp = (signal: AbortSignal): Promise<never> =>
  new Promise((_, reject) => {
    const giveUp = (): void => reject(new CancelError());
    if (signal.aborted) giveUp();
    else signal.addEventListener('abort', giveUp);
  });

export type UnsentText<T extends string | object, Found> = Awaited<ReturnType<typeof openUnsentText<T, Found>>>;

/**
 * Opens a text: what the phone keeps of it, next to what the server has. What is on its way from a sheet that was closed
 * arrives first, or is given up, so nobody else ever changes an open text.
 */
export async function openUnsentText<T extends string | object, Found>(
  kind: TextKind<T, Found>,
  givenKey: string | (() => string),
  initial?: T,
) {
  const storage = createOwnStorage(kind.namespace);
  const getKey = typeof givenKey === 'string' ? () => givenKey : givenKey;
  // Where a text gets another key with its record, all texts of the kind take turns.
  const subject = typeof givenKey === 'string' ? `${kind.namespace}.${givenKey}` : kind.namespace;
  const arrived = (await waitForTurns(subject)) as { key: string; text: T } | undefined;
  let key = getKey();
  /** What the server has; nothing of a new text. */
  let stored = initial && (arrived?.key === key ? arrived.text : initial);

  const getOriginKey = (): string => `${key}.origin`;
  const readOrigin = (): Origin => storage.get<Origin>(getOriginKey()) ?? { from: [], sent: {} };

  /** Short, since many are kept; nothing where there is no text. */
  function getMark(text: T | undefined): string | undefined {
    const version = text === undefined ? undefined : (JSON.stringify(kind.getVersion(text)) as string | undefined);
    return version && hashText(version);
  }

  function readKept(): T | undefined {
    const kept = storage.get<T>(key);
    return getMark(kept) === undefined ? undefined : kept;
  }

  /** Keeps what the server doesn't have. Answers whether it outlasts the app. */
  function keep(text: T | undefined): boolean {
    const isText = getMark(text) !== undefined;
    if (isText && JSON.stringify(text) !== JSON.stringify(stored)) {
      const { from, sent } = readOrigin();
      storage.set(getOriginKey(), { from: stored ? [getMark(stored)] : from, sent });
      return storage.set(key, text);
    }
    const rest = isText && kind.getRest?.(text as T);
    storage.remove(getOriginKey());
    if (rest) storage.set(key, rest);
    else storage.remove(key);
    return true;
  }

  function isOutdated(): boolean {
    const { from, sent } = readOrigin();
    const marks = [getMark(readKept()), ...from, ...Object.keys(sent)];
    return stored !== undefined && readKept() !== undefined && !marks.includes(getMark(stored));
  }

  /** The record that an earlier try of a new text has left. */
  async function findSent(text: T, { sent }: Origin, areDraftsMeant = true): Promise<Found | undefined> {
    if (stored || isEmptyObject(sent)) return undefined;
    const start = Math.min(...Object.values(sent));
    return kind.findSent?.((other, date, isDraft) => {
      const mark = getMark(other) ?? '';
      const isTry = mark in sent && (isDraft ? areDraftsMeant : mark === getMark(text));
      return isTry && (!date || new Date(date).getTime() > start - TOLERANCE_MS);
    }, text);
  }

  /** Whether a new text is out although no answer came. On a bad line nobody can tell. */
  async function isOut(): Promise<boolean> {
    const kept = readKept();
    const origin = readOrigin();
    // With words that never went out it can't be: nobody waits for the answer.
    if (!kept || !((getMark(kept) ?? '') in origin.sent)) return false;
    const found = await Promise.race([findSent(kept, origin, false), delay(SEARCH_MS)]).catch(() => undefined);
    return found !== undefined;
  }

  async function deliver<Answer>(text: T, request: SendText<Found, Answer>, signal: AbortSignal) {
    if (storage.isForeign()) throw new CancelError();
    const origin = readOrigin();
    storage.set(getOriginKey(), { ...origin, sent: { [getMark(text) as string]: Date.now(), ...origin.sent } });
    try {
      const found = await Promise.race([findSent(text, origin), givenUp(signal)]);
      const answer = await Promise.race([request(found, signal), givenUp(signal)]);
      // What was written since stays, under the key of the record that there may be now.
      const newest = readKept();
      keep(undefined);
      stored = text;
      key = getKey();
      keep(newest);
      return { key, text, answer };
    } catch (error) {
      if (isRefused(error)) storage.set(getOriginKey(), origin);
      throw error;
    }
  }

  return {
    stored,
    readKept,
    /** Whether somebody has changed the server's text since this one was kept. */
    isOutdated: isOutdated(),
    isOut: await isOut(),
    keep,
    /** Sends a text once nothing else of it is on its way. */
    async send<Answer>(text: T, request: SendText<Found, Answer>): Promise<Answer> {
      keep(text);
      const { answer } = await inTurn(subject, (signal) => deliver(text, request, signal));
      return answer;
    },
    /** Gives the text up, and with it its record. */
    async drop(deletion?: () => Promise<unknown>): Promise<void> {
      keep(undefined);
      if (deletion) await inTurn(subject, (signal) => Promise.race([deletion(), givenUp(signal)]));
    },
  };
}
