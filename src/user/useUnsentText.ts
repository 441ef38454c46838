import { debounce } from 'es-toolkit';
import { computed, onBeforeUnmount, shallowRef } from 'vue';

import { CancelError } from '@/api/httpClient';
import { showSuccessMessage, showWarningMessage } from '@/api/toasts';
import { $t } from '@/i18n/translate';
import { showConfirm } from '@/ui/dialogs';

import type { SendText, TextKind, UnsentText } from './unsentText';
import { openUnsentText } from './unsentText';

/** So long after the last change a text is kept, and an article is saved on the server, too. */
export const KEEP_MS = 400;

interface TextEditor<T, Found> extends TextKind<T, Found> {
  /** What its author has written so far; nothing when he has emptied it. */
  read: () => T | undefined;
  /** Puts a text in place of the shown one; nothing begins a new one. */
  show: (text: T | undefined) => void;
  /** Hears when what was typed is kept. Without it the phone alone has the text, and its author hears when it can't. */
  onKeep?: () => unknown;
}

/** Said once, until the app starts anew. */
let isWarned = false;

/**
 * Keeps what is typed in an editor on the phone until the server has it: a moment after the last change, and at once
 * when the editor closes or the page is hidden or left. Nothing is sent by opening a text again.
 */
export function useUnsentText<T extends string | object, Found = unknown>(editor: TextEditor<T, Found>) {
  const { read, show, onKeep = warn } = editor;
  const current = shallowRef<UnsentText<T, Found>>();
  /** Nothing takes the place of a kept text before its author has chosen. */
  let isAsking = false;
  let isSafe = true;
  let openings = 0;
  let isClosed = false;

  /** He can still send it, or copy it, before he leaves. */
  function warn(): void {
    if (isSafe || isWarned) return;
    isWarned = true;
    showWarningMessage($t('This device can’t keep drafts. What isn’t sent is lost when the app is closed.'));
  }

  const keepLater = debounce(() => {
    if (isAsking || !current.value) return;
    isSafe = current.value.keep(read());
    onKeep();
  }, KEEP_MS);

  /** Answers whether what was typed outlasts the app. */
  function keepNow(): boolean {
    keepLater.flush();
    return isSafe;
  }

  async function offer(text: UnsentText<T, Found>, shown: Promise<void> | undefined): Promise<void> {
    const kept = text.readKept();
    isAsking = true;
    await shown;
    const { confirmed } = await showConfirm({
      message: $t('This text was changed elsewhere. What you had written and not sent is still here. Use it instead?'),
      okTitle: $t('use it'),
      cancelTitle: $t('discard it'),
      backdropDismiss: false,
    });
    if (text !== current.value) return;
    isAsking = false;
    if (confirmed) show(kept);
    text.keep(read());
  }

  /**
   * Shows a text: what was kept of it, or what the server has when that is newer. A question then offers what was kept,
   * once the sheet is shown that would cover the question.
   */
  async function begin(key: string | (() => string), stored?: T, shown?: Promise<void>): Promise<void> {
    keepNow();
    current.value = undefined;
    isAsking = false;
    const opening = ++openings;
    const text = await openUnsentText(editor, key, stored);
    // Its sheet shows another text by then, or none.
    if (isClosed || opening !== openings) return;
    if (text.isOut) {
      // What is written next would take its place.
      text.keep(undefined);
      showSuccessMessage($t('What you sent last has arrived.'));
    }
    current.value = text;
    show((!text.isOutdated && text.readKept()) || text.stored);
    if (text.isOutdated) void offer(text, shown);
  }

  const onHidden = (): void => {
    if (document.visibilityState === 'hidden') keepNow();
  };
  document.addEventListener('visibilitychange', onHidden);
  window.addEventListener('pagehide', keepNow);
  onBeforeUnmount(() => {
    keepNow();
    isClosed = true;
    // What isn't on its way by now waits on the phone: the next sheet may open it.
    current.value = undefined;
    document.removeEventListener('visibilitychange', onHidden);
    window.removeEventListener('pagehide', keepNow);
  });

  return {
    begin,
    /** Nothing is written before the text is there. */
    isReady: computed(() => Boolean(current.value)),
    changed: () => keepLater(),
    keepNow,
    /** What was written and the server lacks. */
    readKept: () => (isAsking ? undefined : current.value?.readKept()),
    async send<Answer>(text: T, request: SendText<Found, Answer>): Promise<Answer> {
      keepLater.cancel();
      if (!current.value) throw new CancelError();
      return current.value.send(text, request);
    },
    /** Gives the text up. */
    async drop(deletion?: () => Promise<unknown>): Promise<void> {
      keepLater.cancel();
      await current.value?.drop(deletion);
    },
  };
}
