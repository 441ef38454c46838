import { find } from 'linkifyjs';

interface MemoPart {
  text: string;
  /** Address of a link in the memo. */
  href?: string;
}

const MAX_LENGTH = 32;

/** The beginning of a memo with its links; a link that is cut off still leads to its whole address. */
export function getMemoExcerpt(content: string): MemoPart[] {
  const parts: MemoPart[] = [];
  let end = 0;
  const add = (text: string, href?: string) => {
    if (text) parts.push({ text, ...(href && { href }) });
  };
  for (const link of find(content, 'url')) {
    if (link.start >= MAX_LENGTH) break;
    add(content.slice(end, link.start));
    end = Math.min(link.end, MAX_LENGTH);
    add(content.slice(link.start, end), link.href);
  }
  add(content.slice(end, MAX_LENGTH));
  if (content.length > MAX_LENGTH) add('...');
  return parts;
}
