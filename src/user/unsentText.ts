import { compact, omit, uniq } from 'es-toolkit';

import { createOwnStorage } from './phoneOwner';

/** How the texts of one kind of editor are kept. */
export interface TextKind<T> {
  namespace: `zov-app.${'publish' | 'unsaved'}-${string}`;
  /** Texts with the same version are the same to the server; nothing means that there is no text. */
  getVersion: (text: T) => unknown;
  /** What its author sets besides. The server may fill it in itself, so it doesn't tell whose text is newer. */
  getSettings?: (text: T) => unknown;
  /** What stays on the phone of a text that is out. */
  getRest?: (sent: T) => unknown;
}

/** What the server may have had when a text was kept: anything else is newer. */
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
  keep: (text: T | undefined) => void;
  drop: () => void;
  /** A text that gets its id from the server goes on under that. */
  send: <Answer>(text: T, request: () => Promise<Answer>, getNewKey?: () => string) => Promise<Answer>;
}

/** Opens what the phone keeps of one text, next to what the server has of it. */
export function openUnsentText<T>(kind: TextKind<T>, initialKey: string, stored?: T): UnsentText<T> {
  const storage = createOwnStorage(kind.namespace);
  const toVersion = (text: T | undefined) =>
    text === undefined ? undefined : (JSON.stringify(kind.getVersion(text)) as string | undefined);
  const toWhole = (text: T | undefined) => text && JSON.stringify([kind.getVersion(text), kind.getSettings?.(text)]);
  let key = initialKey;
  let known = toVersion(stored);
  let knownWhole = toWhole(stored);
  let newest: T | undefined;

  function readKept(): Origin & { text: T | undefined } {
    const found = storage.get<T & Origin>(key);
    return typeof found === 'object' ? { text: omit(found, ['from']) as T, from: found.from } : { text: found };
  }
  const { text: found, from: origin = [] } = readKept();
  /** Of these nobody knows yet whether they have arrived. */
  let sent: (string | undefined)[] = origin;

  function drop(text?: T): void {
    const rest = text && kind.getRest?.(text);
    if (rest === undefined) storage.remove(key);
    else storage.set(key, rest);
  }

  function keep(text: T | undefined): void {
    newest = text;
    const from = uniq(compact([known, ...sent]));
    if (toVersion(text) === undefined || toWhole(text) === knownWhole) drop(text);
    else storage.set(key, typeof text === 'object' && from.length ? { ...text, from } : text);
  }

  const isText = toVersion(found) !== undefined;
  const hasArrived = isText && toWhole(found) === knownWhole;
  if (hasArrived) drop();

  return {
    place: `${kind.namespace}.${initialKey}`,
    isNew: stored === undefined,
    kept: isText && !hasArrived ? found : undefined,
    isOutdated: known !== undefined && !origin.includes(known),
    keep,
    drop: () => drop(),
    async send(text, request, getNewKey) {
      const sentVersion = toVersion(text);
      sent = [...sent, sentVersion].slice(-9);
      keep(newest ?? text);
      const answer = await request();
      known = sentVersion;
      knownWhole = toWhole(text);
      sent = [];
      // Another editor may have begun a text in the same place.
      const isOwn = toVersion(readKept().text) === toVersion(newest);
      if (isOwn) storage.remove(key);
      if (getNewKey) key = getNewKey();
      if (isOwn) keep(newest);
      return answer;
    },
  };
}
