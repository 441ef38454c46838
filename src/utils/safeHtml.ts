import { EMBED_CLASS_NAMES, HIDDEN_CONTENT_CLASS, MENTION_CLASS_NAMES } from './postReferenceNames';

const KNOWN_CLASSES = new Set([
  ...Object.values(MENTION_CLASS_NAMES),
  ...Object.values(EMBED_CLASS_NAMES),
  ...HIDDEN_CONTENT_CLASS.split(' '),
  ...'d-block minified-img m-2 text-primary icon text-danger ms-2 text-muted text-break'.split(' '),
]);
/** Nesting of lists in older posts. */
const LIST_INDENT = /^ql-indent-\d+$/;

/** Class names that the app's own editor writes. Others could lend a post the app's looks, or the whole screen. */
export const keepKnownClasses = (value: string): string =>
  value
    .split(/\s+/)
    .filter((name) => KNOWN_CLASSES.has(name) || LIST_INDENT.test(name))
    .join(' ');

const IN_APP = 'https://in.app';

function parseAddress(address: string): URL | undefined {
  try {
    return new URL(address, IN_APP);
  } catch {
    return undefined;
  }
}

/** A path of the app, judged as the browser reads it: "//host" and "/\host" lead away. */
export const isInAppPath = (address: string): boolean =>
  address.startsWith('/') && parseAddress(address)?.origin === IN_APP;

/** A whole web address; what has no scheme of its own is none. */
export function isWebAddress(address: string): boolean {
  const url = parseAddress(address);
  return url !== undefined && url.origin !== IN_APP && /^https?:$/.test(url.protocol) && /^\s*https?:/i.test(address);
}
