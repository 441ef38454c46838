import type { NodeSpec } from 'prosemirror-model';

import { readTagName } from '../content/extractReferences';
import type { PostMentionType } from '../content/POST_REFERENCE_CONFIG';
import { POST_REFERENCE_CONFIG } from '../content/POST_REFERENCE_CONFIG';

import type { MentionedStock, MentionedTag, MentionedUser } from './MentionNodeView';
import { getStockMentionText, MentionNodeView } from './MentionNodeView';

const { stock, user, tag } = POST_REFERENCE_CONFIG;

const MENTION: NodeSpec = { atom: true, selectable: false, group: 'inline', inline: true };

/** The separator comes first. */
const getInner = ({ childNodes }: HTMLElement): HTMLElement | undefined =>
  childNodes[1] instanceof HTMLElement ? childNodes[1] : undefined;

function readStock(mention: HTMLElement): MentionedStock | undefined {
  const link = getInner(mention);
  const record: MentionedStock = Object.fromEntries(
    Object.entries({ ...stock.attributes, s: 's' }).map(([field, attribute]) => [
      field,
      link?.getAttribute(attribute) ?? undefined,
    ]),
  );
  return record.name && record.areaCode && record.tickerId && record.stockType ? record : undefined;
}

function readUser(mention: HTMLElement): MentionedUser | undefined {
  const link = getInner(mention);
  const userId = link?.getAttribute('user-id');
  return userId ? { _id: userId, name: (link?.textContent ?? '').replace(user.delimiter, '').trim() } : undefined;
}

function readTag(mention: HTMLElement): MentionedTag | undefined {
  const name = readTagName(getInner(mention)?.textContent);
  return name ? { name } : undefined;
}

const createMentionSpec = <T>(
  type: PostMentionType,
  read: (mention: HTMLElement) => T | undefined,
  toText: (record: T) => string,
): NodeSpec => ({
  ...MENTION,
  attrs: { [type]: {} },
  parseDOM: [
    {
      tag: `span.${POST_REFERENCE_CONFIG[type].className}`,
      // Before the rule for links, which would take the mention apart.
      priority: 100,
      getAttrs: (element) => {
        const record = read(element);
        return record ? { [type]: record } : false;
      },
    },
  ],
  toDOM: (node) => new MentionNodeView(type, node, false).dom,
  leafText: (node) => toText(node.attrs[type] as T),
});

const getElement = ({ attrs }: { attrs: Record<string, unknown> }) => attrs['element'] as HTMLElement;

export const mentionNodeSpecs = {
  user: createMentionSpec('user', readUser, ({ name }) => `${user.delimiter}${name}`),
  stock: createMentionSpec('stock', readStock, getStockMentionText),
  tag: createMentionSpec('tag', readTag, ({ name }) => `${tag.delimiter}${name}${tag.delimiter}`),

  /** A mention that can't be read whole is written back as it was found. */
  kept_mention: {
    ...MENTION,
    attrs: { element: {} },
    parseDOM: [stock, user, tag].map(({ className }) => ({
      tag: `span.${className}`,
      priority: 90,
      getAttrs: (element: HTMLElement) => ({ element: element.cloneNode(true) }),
    })),
    toDOM: (node) => getElement(node).cloneNode(true) as HTMLElement,
    leafText: (node) => getElement(node).textContent ?? '',
  } satisfies NodeSpec,
};
