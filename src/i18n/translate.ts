import { escapeHtml } from './escapeHtml';
import { findMessage } from './catalogue';
import type { MessageArguments } from './messageFormat';
import { formatMessage } from './messageFormat';
import type { SafeHtml } from './SafeHtml';

/** The text of a message key in the user's language; a key without a text is shown as it is written. */
export function $t(key: string | null | undefined, args?: MessageArguments): string {
  const message = findMessage(key ?? '');
  if (message) return formatMessage(message, args);
  console.warn(`'${key}'  not translate`);
  return key ?? '';
}

/** A message with markup, to be shown as HTML: its arguments may come from users or the server. */
export function tHtml(key: string, args: MessageArguments = {}): SafeHtml {
  const escaped = Object.fromEntries(Object.entries(args).map(([name, value]) => [name, escapeHtml(value)]));
  return $t(key, escaped) as SafeHtml;
}

/** Marks a message key that a table holds for later display. */
export const I18nMarker = <K extends string>(key: K): K => key;
