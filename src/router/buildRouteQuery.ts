/*
 * Turns a link's values into a query string: names are looked up as written, kebab-cased for the
 * address, and dropped when their text is empty.
 */
import dayjs from 'dayjs';
import { kebabCase } from 'es-toolkit';

/**
 * An empty result makes buildRouteQuery leave the pair out; a plain 0 or false becomes "0" or
 * "false" and stays.
 */
function toText(value: unknown, values: Record<string, unknown>): string {
  if (value == null) return '';
  if (Array.isArray(value)) return value.join(',');
  // Uses the local calendar day, so the time of day is lost.
  if (value instanceof Date) return dayjs(value).format('YYYY-MM-DD');
  // A computed value gets the whole record, both as this and as its argument; a falsy result
  // becomes empty text.
  if (typeof value === 'function') return String(value.call(values, values) || '');
  return String(value);
}

/** The query of a link: the template ":startDate&:stockIds" names the values that it carries. */
export function buildRouteQuery(template: string, values: Record<string, unknown>): string {
  // The leading colon is optional. With startDate set to 5 January 2024, ":startDate&:stockIds"
  // and no stockIds gives "?start-date=2024-01-05". Encoding comes last, so the joining "=" and
  // "&" stay literal.
  const pairs = template
    .split('&')
    .map((key) => key.replace(/^:/, ''))
    .map((key) => [kebabCase(key), toText(values[key], values)] as const)
    .filter(([, text]) => text)
    .map((pair) => pair.map(encodeURIComponent).join('='));
  return pairs.length ? `?${pairs.join('&')}` : '';
}
