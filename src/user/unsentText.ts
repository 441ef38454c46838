import { compact, isEmptyObject, omit, pick, uniq } from 'es-toolkit';

import type { ApiDate } from '@/api/types';
import { hashText } from '@/utils/hashText';

import type { PersonalName } from './phoneOwner';
import { createOwnStorage } from './phoneOwner';

/** How the texts of one kind of editor are kept. */
export interface TextKind<T> {
  namespace: PersonalName;
  /** Texts with the same version are the same to the server; nothing means that there is no text. */
  getVersion: (text: T) => unknown;
  /** What its author sets besides. The server may fill it in itself, so it doesn't tell whose text is newer. */
  getSettings?: (text: T) => unknown;
  /** What stays on the phone of a text that is out. */
  getRest?: (sent: T) => unknown;
}

/** Marks of what the server may have had when a text was kept: anything else is newer. */
interface Origin {
  from: string[];
  /** Went out at these times, and nobody knows yet whether they have arrived. */
  sent: Partial<Record<string, number>>;
}

/** Whether a record of the server, of this date, can be what was sent before without an answer. */
export type WasSent<T> = (text: T, date: ApiDate | undefined) => boolean;

/** Sends a text. Of a new one that went out before, the server may have a record already. */
export type SendText<T, Answer> = (wasSent?: WasSent<T>) => Promise<Answer>;

export interface UnsentText<T> {
  place: string;
  /** The server has nothing of it yet. */
  isNew: boolean;
  kept: T | undefined;
  /** The server's text has changed since this one was kept. */
  isOutdated: boolean;
  /** Answers whether the text outlasts the app. */
  keep: (text: T | undefined) => boolean;
  drop: () => void;
  /** The text when another window has just taken it out of the storage: it is out, or emptied there. */
  readRemoved: (event: StorageEvent) => T | undefined;
  /** A text that gets its id from the server goes on under that. */
  send: <Answer>(text: T, request: SendText<T, Answer>, getNewKey?: () => string) => Promise<Answer>;
}

/** The clock of a phone is hardly further off. */
const TOLERANCE_MS = 300_000;

/** Opens what the phone keeps of one text, next to what the server has of it. */
export function openUnsentText<T>(kind: TextKind<T>, initialKey: string, stored?: T): UnsentText<T> {
  const storage = createOwnStorage(kind.namespace);
  function toMark(text: T | undefined): string | undefined {
    if (text === undefined) return undefined;
    const version = JSON.stringify(kind.getVersion(text)) as string | undefined;
    return version && hashText(version);
  }
  const toWhole = (text: T | undefined) => text && JSON.stringify([kind.getVersion(text), kind.getSettings?.(text)]);
  let key = initialKey;
  let known = toMark(stored);
  let knownWhole = toWhole(stored);
  let newest: T | undefined;

  const readKept = () => storage.get<T>(key);
  const getOriginKey = () => `${key}.origin`;
  const readOrigin = () => storage.get<Origin>(getOriginKey()) ?? { from: [], sent: {} };
  const found = readKept();
  const opened = readOrigin();
  /** Stays known when another editor of the same text hears that it has arrived. */
  const hadBefore = [...opened.from, ...Object.keys(opened.sent)];
  /** Whatever this editor sends is one text, however it was changed between two tries. */
  const own: string[] = [];

  function drop(text?: T): void {
    const rest = text && kind.getRest?.(text);
    storage.remove(getOriginKey());
    if (rest === undefined) storage.remove(key);
    else storage.set(key, rest);
  }

  function keep(text: T | undefined, { from, sent } = readOrigin()): boolean {
    newest = text;
    if (toMark(text) === undefined || toWhole(text) === knownWhole) {
      drop(text);
      return true;
    }
    storage.set(getOriginKey(), { from: uniq(compact([known, ...hadBefore, ...from])), sent });
    return storage.set(key, text);
  }

  function noteArrival(mark: string): void {
    const { from, sent } = readOrigin();
    storage.set(getOriginKey(), { from: [...from, mark], sent: omit(sent, [mark]) });
  }

  const isText = toMark(found) !== undefined;
  const hasArrived = isText && toWhole(found) === knownWhole;
  if (hasArrived) drop();

  return {
    place: `${kind.namespace}.${initialKey}`,
    isNew: stored === undefined,
    kept: isText && !hasArrived ? found : undefined,
    isOutdated: known !== undefined && !hadBefore.includes(known),
    keep,
    drop: () => drop(),
    readRemoved({ key: changed, oldValue }) {
      if (changed !== `${kind.namespace}.${key}` || !oldValue || toMark(readKept()) !== undefined) return undefined;
      return JSON.parse(oldValue) as T;
    },
    async send(text, request, getNewKey) {
      const mark = toMark(text) ?? '';
      const { from, sent } = readOrigin();
      own.push(mark);
      const unanswered = pick(sent, own);
      const wasSent: WasSent<T> = (candidate, date) =>
        new Date(date ?? 0).getTime() > (unanswered[toMark(candidate) ?? ''] ?? Infinity) - TOLERANCE_MS;
      keep(newest ?? text, { from, sent: { [mark]: Date.now(), ...sent } });
      const answer = await request(isEmptyObject(unanswered) ? undefined : wasSent);
      known = mark;
      knownWhole = toWhole(text);
      // Another editor may have begun a text in the same place.
      const isOwn = toMark(readKept()) === toMark(newest);
      if (isOwn) drop();
      else noteArrival(mark);
      if (getNewKey) key = getNewKey();
      if (isOwn) keep(newest);
      return answer;
    },
  };
}
