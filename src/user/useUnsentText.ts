import { debounce } from 'es-toolkit';
import { onBeforeUnmount } from 'vue';

import { showWarningMessage } from '@/api/toasts';
import { $t } from '@/i18n/translate';
import { showConfirm } from '@/ui/dialogs';

import type { SendText, TextEditor, UnsentText } from './unsentText';
import { openUnsentText } from './unsentText';

/** So long after the last change a text is kept, and an article is saved on the server, too. */
export const KEEP_MS = 400;

interface EditorSettings<T> extends TextEditor<T> {
  /** Hears when what was typed is kept. Without it the phone alone has the text, and its author hears when it can't. */
  onKeep?: () => unknown;
}

/** Said once, until the app starts anew. */
let isWarned = false;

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
  let isClosed = false;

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
    const { kept } = text;
    await shown;
    const { confirmed } = await showConfirm({
      message: $t('This text was changed elsewhere. What you had written and not sent is still here. Use it instead?'),
      okTitle: $t('use it'),
      cancelTitle: $t('discard it'),
      backdropDismiss: false,
    });
    if (text !== current) return;
    isAsking = false;
    if (confirmed) show(kept);
    text.keep(read());
  }

  /**
   * Goes on with a text. Answers what was kept of it, if that is newer than what the server has; else a question offers
   * it, once the sheet is shown that would cover the question.
   */
  function begin(key: string, stored?: T & object, shown?: Promise<void>): T | undefined {
    keepNow();
    // A sheet can be closed before its text has loaded.
    if (isClosed) return undefined;
    const text = openUnsentText<T>(settings, key, stored);
    current = text;
    isAsking = text.isOutdated;
    if (!isAsking) return text.kept;
    void offer(text, shown);
    return undefined;
  }

  const onHidden = (): void => {
    if (document.visibilityState === 'hidden') keepNow();
  };
  document.addEventListener('visibilitychange', onHidden);
  window.addEventListener('pagehide', keepNow);
  onBeforeUnmount(() => {
    keepNow();
    isClosed = true;
    current?.close();
    document.removeEventListener('visibilitychange', onHidden);
    window.removeEventListener('pagehide', keepNow);
  });

  return {
    begin,
    changed: () => keepLater(),
    keepNow,
    /** Whether the server lacks something that was written. */
    isUnsent: () => !isAsking && current?.kept !== undefined,
    /** Answers nothing when the same text has arrived from another editor, or a newer one is on its way. */
    send<Answer extends object>(text: T, request: SendText<T, Answer>, getKey?: () => string | undefined) {
      keepLater.cancel();
      return (current as UnsentText<T>).send(text, request, getKey);
    },
    /** Gives the text up. */
    async drop(deletion?: () => Promise<unknown>): Promise<void> {
      keepLater.cancel();
      await current?.drop(deletion);
    },
  };
}
