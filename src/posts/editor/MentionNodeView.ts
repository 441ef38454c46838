import type { StockSummary } from '@/api/types';
import { STOCK_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';
import { RouteUrlUtil } from '@/router/RouteUrlUtil';

import type { PostMentionType } from '../content/POST_REFERENCE_CONFIG';
import { MENTION_SEPARATOR, POST_REFERENCE_CONFIG } from '../content/POST_REFERENCE_CONFIG';

/** What a mention names; a stored one knows only what stands in its attributes. */
export type MentionedStock = Partial<StockSummary> & { source?: string; s?: string };
export interface MentionedUser {
  _id: string;
  name: string;
}
export interface MentionedTag {
  name: string;
}

const { stock: stockConfig, user: userConfig, tag: tagConfig } = POST_REFERENCE_CONFIG;

export function getStockMentionText({ stockType, name, stockCode, exchange }: MentionedStock): string {
  const place = stockType === STOCK_TYPE.FUND_MANAGER ? ` (${$t('fund manager')})` : `(${stockCode}.${exchange})`;
  return ` ${stockConfig.delimiter}${name}${place}${stockConfig.delimiter} `;
}

function createLink(text: string, address: string | undefined): HTMLAnchorElement {
  const link = document.createElement('a');
  if (address) link.setAttribute('href', address);
  link.setAttribute('target', '_blank');
  link.textContent = text;
  return link;
}

function createStock(stock: MentionedStock, isMobile: boolean): HTMLElement {
  const address = RouteUrlUtil.getStockDetailUrl(stock as StockSummary, { isMobile });
  const link = createLink(getStockMentionText(stock), address);
  link.setAttribute(stockConfig.tooltipId, '');
  for (const [field, attribute] of Object.entries({ ...stockConfig.attributes, s: 's' })) {
    const value = stock[field as keyof MentionedStock];
    if (value != null) link.setAttribute(attribute, String(value));
  }
  return link;
}

function createUser({ _id: userId, name }: MentionedUser, isMobile: boolean): HTMLElement {
  const options = { params: { userId } };
  const address =
    RouteUrlUtil.getUrl('profile.user', { ...options, isMobile }) ?? RouteUrlUtil.getUrl('profile.user', options);
  const link = createLink(` ${userConfig.delimiter}${name} `, address);
  link.setAttribute('user-id', userId);
  return link;
}

function createTag({ name }: MentionedTag): HTMLElement {
  const words = document.createElement('span');
  words.className = 'text-primary';
  words.textContent = ` ${tagConfig.delimiter}${name}${tagConfig.delimiter} `;
  return words;
}

const CREATE: Record<PostMentionType, (record: never, isMobile: boolean) => HTMLElement> = {
  stock: createStock,
  user: createUser,
  tag: createTag,
};

/** A mention as the editor shows it and as it is stored. */
export class MentionNodeView {
  readonly config;
  readonly dom = document.createElement('span');

  constructor(
    readonly mentionType: PostMentionType,
    node: { attrs: Record<string, unknown> },
    isMobile: boolean,
  ) {
    this.config = POST_REFERENCE_CONFIG[mentionType];
    const create = CREATE[mentionType];
    if (!create) throw new Error(`${mentionType} node view not exists`);
    const inner = create(node.attrs[mentionType] as never, isMobile);
    inner.setAttribute('contenteditable', 'false');
    this.dom.className = this.config.className;
    this.dom.append(MENTION_SEPARATOR, inner, MENTION_SEPARATOR);
  }
}
