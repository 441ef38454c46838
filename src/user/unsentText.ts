import { compact, isEmptyObject, omit, pick, uniq } from 'es-toolkit';

import { CancelError } from '@/api/httpClient';
import type { ApiDate } from '@/api/types';
import { hashText } from '@/utils/hashText';
import { inTurn } from '@/utils/inTurn';

import type { PersonalName } from './phoneOwner';
import { createOwnStorage } from './phoneOwner';

/** An editor, and how its texts are kept. */
export interface TextEditor<T> {
  namespace: PersonalName;
  /** What its author has written so far; nothing when he has emptied it. */
  read: () => T | undefined;
  /** Puts a text in place of the shown one; nothing begins a new one. */
  show: (text: T | undefined) => void;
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

/** Where a text stands, for all editors that open it. What was written lies in the storage. */
interface Place<T> {
  key: string;
  /** What the server has; nothing of a new text. */
  known?: { mark: string; whole: string } | undefined;
  /** Opened last. */
  editor?: TextEditor<T> | undefined;
  /** Sent, but not there yet. */
  waiting: Set<string>;
}

const places = new Map<string, unknown>();

/** The clock of a phone is hardly further off, and nobody posts the same again so soon. */
const TOLERANCE_MS = 10_000;

export type UnsentText<T> = ReturnType<typeof openUnsentText<T>>;

/** Opens a text, next to what the server has of it: whoever opens the same one finds where it stands. */
export function openUnsentText<T>(editor: TextEditor<T>, initialKey: string, stored?: T) {
  const storage = createOwnStorage(editor.namespace);
  const getName = (key: string) => `${editor.namespace}.${key}`;
  const place = (places.get(getName(initialKey)) ?? { key: initialKey, waiting: new Set() }) as Place<T>;
  places.set(getName(initialKey), place);
  /** Whatever one editor sends is one text, however it was changed between two tries. */
  const tries: string[] = [];
  /** Of its drafts only the newest goes out. */
  let draft = '';

  function identify(text: T | undefined): Place<T>['known'] {
    const version = text === undefined ? undefined : (JSON.stringify(editor.getVersion(text)) as string | undefined);
    if (text === undefined || version === undefined) return undefined;
    return { mark: hashText(version), whole: version + JSON.stringify(editor.getSettings?.(text)) };
  }

  const getOriginKey = () => `${place.key}.origin`;
  const readOrigin = () => storage.get<Origin>(getOriginKey()) ?? { from: [], sent: {} };
  function readKept(): T | undefined {
    const kept = storage.get<T>(place.key);
    return identify(kept) && kept;
  }

  /** Keeps what the server doesn't have. Answers whether it outlasts the app. */
  function keep(text: T | undefined): boolean {
    const own = identify(text);
    if (own && own.whole !== place.known?.whole) {
      const { from, sent } = readOrigin();
      storage.set(getOriginKey(), { from: uniq(compact([...from, place.known?.mark])), sent });
      return storage.set(place.key, text);
    }
    const rest = own && editor.getRest?.(text as T);
    storage.remove(getOriginKey());
    if (rest === undefined) storage.remove(place.key);
    else storage.set(place.key, rest);
    return true;
  }

  /** Notes that a text goes out. Answers how it is known again, if an earlier try may have arrived. */
  function noteSending(text: T, isDraft: boolean): WasSent<T> | undefined {
    const mark = identify(text)?.mark ?? '';
    const { from, sent } = readOrigin();
    storage.set(getOriginKey(), { from, sent: { [mark]: Date.now(), ...sent } });
    tries.push(mark);
    const unanswered = isDraft ? sent : pick(sent, tries);
    if (isEmptyObject(unanswered)) return undefined;
    return (candidate, date) =>
      new Date(date ?? 0).getTime() > (unanswered[identify(candidate)?.mark ?? ''] ?? Infinity) - TOLERANCE_MS;
  }

  /** The server has a text. What was written since stays. */
  function settle(text: T, newKey?: string): void {
    const newest = readKept();
    const { from, sent } = readOrigin();
    const isOver = !place.known && newKey === undefined;
    if (newKey !== undefined) {
      keep(undefined);
      places.delete(getName(place.key));
      places.set(getName(newKey), Object.assign(place, { key: newKey }));
    }
    place.known = identify(text);
    storage.set(getOriginKey(), { from, sent: omit(sent, [place.known?.mark ?? '']) });
    keep(newest);
    if (!isOver) return;
    // An editor that was opened meanwhile doesn't offer it a second time.
    const other = place.editor === editor ? undefined : place.editor;
    if (identify(other?.read())?.mark === place.known?.mark) other?.show(undefined);
    place.known = undefined;
  }

  place.known = identify(stored);
  place.editor = editor;
  if (identify(readKept())?.whole === place.known?.whole) keep(undefined);
  const { from, sent } = readOrigin();
  const origins = [...from, ...Object.keys(sent)];

  return {
    get kept() {
      return readKept();
    },
    /** The server's text has changed since this one was kept. */
    isOutdated: Boolean(readKept() && place.known) && !origins.includes(place.known?.mark ?? ''),
    keep,
    /**
     * Sends a text. Answers nothing when the same one has arrived from another editor, or a newer draft is waiting.
     * `getKey` belongs to what can be written on while it is saved: under that key it goes on, if it does.
     */
    send<Answer extends object>(text: T, request: SendText<T, Answer>, getKey?: () => string | undefined) {
      const id = hashText(JSON.stringify(text));
      keep(text);
      if (getKey) {
        place.waiting.delete(draft);
        draft = id;
      }
      place.waiting.add(id);
      // Drafts go out one after another, other texts wait for the same one.
      return inTurn(getKey ? place : getName(`${place.key}.${id}`), async (): Promise<Answer | undefined> => {
        if (!place.waiting.has(id)) return undefined;
        if (storage.isForeign()) throw new CancelError();
        const answer = await request(noteSending(text, Boolean(getKey))).catch((error: unknown) => {
          if (getKey) place.waiting.delete(id);
          // Its author has sent another one since.
          else if (!place.known && !readKept()) keep(text);
          throw error;
        });
        place.waiting.delete(id);
        settle(text, getKey?.());
        return answer;
      });
    },
    /** Gives the text up. The deletion of its record waits for a save on its way. */
    async drop(deletion?: () => Promise<unknown>): Promise<void> {
      place.waiting.clear();
      keep(undefined);
      if (deletion) await inTurn(place, deletion);
    },
    close() {
      if (place.editor === editor) place.editor = undefined;
    },
  };
}
