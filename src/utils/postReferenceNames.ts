/** Names that mark the typed parts of a post's stored HTML. */
export const MENTION_CLASS_NAMES = {
  stock: 'zov-stock-reference',
  user: 'zov-user-reference',
  tag: 'zov-post-tag',
} as const;

export const EMBED_CLASS_NAMES = {
  metrics_compare: 'zov-metrics-compare-chart',
  user_data: 'zov-embed-user-data',
  image: 'zov-image-block',
  attachment: 'zov-attachment',
} as const;

export const TOOLTIP_ATTRIBUTES = {
  stock: 'wuz-yb-stock-tooltip',
  link: 'zov-link-tooltip',
} as const;

/** What older posts carry in place of the stock attribute. */
export const OLD_STOCK_TOOLTIP_ATTRIBUTE = 'vue-yb-stock-tooltip';

/** The look of the text that stands for withheld or deleted content. */
export const HIDDEN_CONTENT_CLASS = 'hidden-content text-capitalize text-body-tertiary d-inline';
