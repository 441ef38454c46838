import { compact, omit, uniq } from 'es-toolkit';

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
  from?: string[];
}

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
  send: <Answer>(text: T, request: () => Promise<Answer>, getNewKey?: () => string) => Promise<Answer>;
}

/** What is kept beside a text says nothing to its editor. */
const splitKept = <T>(found: (T & Origin) | undefined): Origin & { text: T | undefined } =>
  typeof found === 'object' ? { text: omit(found, ['from']) as T, from: found.from } : { text: found };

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

  const readKept = () => splitKept(storage.get<T & Origin>(key));
  const { text: found, from: origin = [] } = readKept();
  /** Of these nobody knows yet whether they have arrived. */
  let sent: (string | undefined)[] = origin;

  function drop(text?: T): void {
    const rest = text && kind.getRest?.(text);
    if (rest === undefined) storage.remove(key);
    else storage.set(key, rest);
  }

  function keep(text: T | undefined): boolean {
    newest = text;
    const from = uniq(compact([known, ...sent]));
    if (toMark(text) !== undefined && toWhole(text) !== knownWhole)
      return storage.set(key, typeof text === 'object' && from.length ? { ...text, from } : text);
    drop(text);
    return true;
  }

  const isText = toMark(found) !== undefined;
  const hasArrived = isText && toWhole(found) === knownWhole;
  if (hasArrived) drop();

  return {
    place: `${kind.namespace}.${initialKey}`,
    isNew: stored === undefined,
    kept: isText && !hasArrived ? found : undefined,
    isOutdated: known !== undefined && !origin.includes(known),
    keep,
    drop: () => drop(),
    readRemoved({ key: changed, oldValue }) {
      if (changed !== `${kind.namespace}.${key}` || !oldValue || toMark(readKept().text) !== undefined)
        return undefined;
      return splitKept(JSON.parse(oldValue) as T & Origin).text;
    },
    async send(text, request, getNewKey) {
      const sentMark = toMark(text);
      sent.push(sentMark);
      keep(newest ?? text);
      const answer = await request();
      known = sentMark;
      knownWhole = toWhole(text);
      sent = [];
      // Another editor may have begun a text in the same place.
      const isOwn = toMark(readKept().text) === toMark(newest);
      if (isOwn) storage.remove(key);
      if (getNewKey) key = getNewKey();
      if (isOwn) keep(newest);
      return answer;
    },
  };
}
