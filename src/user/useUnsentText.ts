import { debounce } from 'es-toolkit';
import { onBeforeUnmount } from 'vue';

import { showWarningMessage } from '@/api/toasts';
import { $t } from '@/i18n/translate';
import { showConfirm } from '@/ui/dialogs';

import type { SendText, TextKind, UnsentText } from './unsentText';
import { openUnsentText } from './unsentText';

/** So long after the last change a text is kept, and an article is saved on the server, too. */
export const KEEP_MS = 400;

interface EditorSettings<T> extends TextKind<T> {
  /** What its author has written so far; nothing when he has emptied it. */
  read: () => T | undefined;
  /** Puts a text in place of the shown one; nothing begins a new one. */
  show: (text: T | undefined) => void;
  /** Hears when what was typed is kept. Without it the phone alone has the text, and its author hears when it can't. */
  onKeep?: () => unknown;
}

/** Said once, until the app starts anew. */
let isWarned = false;

/** Each hears which text the server has got, and from which editor. */
const openEditors = new Set<(place: string, version: string, sender: object) => void>();

/** New texts on their way, by their place and all that goes with them: whether they arrive. */
const underWay = new Map<string, Promise<boolean>>();

async function waitForArrival(id: string, sending: Promise<unknown>): Promise<boolean> {
  try {
    await sending;
    return true;
  } catch {
    return false;
  } finally {
    underWay.delete(id);
  }
}

/**
 * Keeps what is typed in an editor on the phone until the server has it: a moment after the last change, and at once
 * when the editor closes or the page is hidden or left. Nothing is sent by opening a text again.
 */
export function useUnsentText<T>(settings: EditorSettings<T>) {
  const { read, show, onKeep = warn } = settings;
  let current: UnsentText<T> | undefined;
  /** Nothing takes the place of a kept text before its author has chosen. */
  let isAsking = false;
  let isSafe = true;

  /** He can still send it, or copy it, before he leaves. */
  function warn(): void {
    if (isSafe || isWarned) return;
    isWarned = true;
    showWarningMessage($t('This device can’t keep drafts. What isn’t sent is lost when the app is closed.'));
  }

  const keepLater = debounce(() => {
    if (isAsking) return;
    isSafe = current?.keep(read()) ?? true;
    onKeep();
  }, KEEP_MS);

  /** Answers whether what was typed outlasts the app. */
  function keepNow(): boolean {
    keepLater.flush();
    return isSafe;
  }

  async function offer(text: UnsentText<T>, shown: Promise<void> | undefined): Promise<void> {
    await shown;
    const { confirmed } = await showConfirm({
      message: $t('This text was changed elsewhere. What you had written and not sent is still here. Use it instead?'),
      okTitle: $t('use it'),
      cancelTitle: $t('discard it'),
      backdropDismiss: false,
    });
    if (text !== current) return;
    isAsking = false;
    if (confirmed) show(text.kept);
    text.keep(read());
  }

  /**
   * Goes on with a text. Answers what was kept of it, if that is newer than what the server has; else a question offers
   * it, once the sheet is shown that would cover the question.
   */
  function begin(key: string, stored?: T & object, shown?: Promise<void>): T | undefined {
    keepNow();
    const text = openUnsentText<T>(settings, key, stored);
    current = text;
    isAsking = Boolean(text.kept) && text.isOutdated;
    if (!isAsking) return text.kept;
    void offer(text, shown);
    return undefined;
  }

  const getVersion = (text: T | undefined) => text && JSON.stringify(settings.getVersion(text));

  /** An editor that was opened while a new text was on the way doesn't offer it a second time. */
  function hearOfSent(place: string, version: string, sender: object): void {
    const isSame = current?.isNew && current.place === place && getVersion(read()) === version;
    if (isSame && current !== sender) show(undefined);
  }

  /** What another window has sent, or emptied, doesn't stay here to go out again; any other text is kept anew. */
  function onStored(event: StorageEvent): void {
    const removed = current?.isNew ? current.readRemoved(event) : undefined;
    if (!removed) return;
    if (getVersion(removed) === getVersion(read())) show(undefined);
    else keepLater();
  }

  /** Answers nothing when the same new text has arrived from another editor, closed before the server answered. */
  async function send<Answer extends object>(
    text: T,
    request: SendText<T, Answer>,
    getNewKey?: () => string,
  ): Promise<Answer | undefined> {
    keepNow();
    const sender = current as UnsentText<T>;
    const version = getVersion(text) ?? '';
    const id = JSON.stringify([sender.place, version, text]);
    for (let earlier = underWay.get(id); earlier; earlier = underWay.get(id)) {
      if (await earlier) return undefined;
    }
    const sending = sender.send(text, request, getNewKey);
    if (sender.isNew) underWay.set(id, waitForArrival(id, sending));
    const answer = await sending;
    openEditors.forEach((hear) => hear(sender.place, version, sender));
    return answer;
  }

  function drop(): void {
    keepLater.cancel();
    current?.drop();
  }

  const onHidden = (): void => {
    if (document.visibilityState === 'hidden') keepNow();
  };
  document.addEventListener('visibilitychange', onHidden);
  window.addEventListener('pagehide', keepNow);
  window.addEventListener('storage', onStored);
  openEditors.add(hearOfSent);
  onBeforeUnmount(() => {
    keepNow();
    document.removeEventListener('visibilitychange', onHidden);
    window.removeEventListener('pagehide', keepNow);
    window.removeEventListener('storage', onStored);
    openEditors.delete(hearOfSent);
  });

  return { begin, changed: () => keepLater(), keepNow, send, drop };
}
