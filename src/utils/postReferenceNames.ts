/** Names that mark the typed parts of a post's stored HTML. */
export const MENTION_CLASS_NAMES = {
  stock: 'zov-stock-reference',
  user: 'zov-user-reference',
  tag: 'zov-post-tag',
} as const;

export const TOOLTIP_ATTRIBUTES = {
  stock: 'wuz-yb-stock-tooltip',
  link: 'zov-link-tooltip',
} as const;

/** What older posts carry in place of the stock attribute. */
export const OLD_STOCK_TOOLTIP_ATTRIBUTE = 'vue-yb-stock-tooltip';
