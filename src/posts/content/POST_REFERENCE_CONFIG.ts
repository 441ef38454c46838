/*
 * Holds the names and address rules by which typed parts of a post's HTML are recognised: type
 * names, class names, attributes, delimiters and limits. A type's value is also its key in the
 * config, so code goes from a type to its class by a plain lookup and builds selectors from that.
 * Nothing here changes after loading.
 */
import { UPLOAD_CONFIG } from '@/constants';
import { EMBED_CLASS_NAMES, MENTION_CLASS_NAMES, TOOLTIP_ATTRIBUTES } from '@/utils/postReferenceNames';

export const POST_MENTION_TYPE = { USER: 'user', STOCK: 'stock', TAG: 'tag' } as const;

export const POST_EMBED_TYPE = {
  METRICS_COMPARE: 'metrics_compare',
  USER_DATA: 'user_data',
  IMAGE: 'image',
  ATTACHMENT: 'attachment',
} as const;

/**
 * These values are also the keys of POST_REFERENCE_CONFIG. The entry for 'link' has no className,
 * so a lookup of the class works for mentions and embeds only.
 */
export const POST_REFERENCE_TYPE = { ...POST_MENTION_TYPE, ...POST_EMBED_TYPE, LINK: 'link' } as const;

export type PostMentionType = (typeof POST_MENTION_TYPE)[keyof typeof POST_MENTION_TYPE];

/** Stands on both sides of every mention, so that the caret finds a place beside it. */
export const MENTION_SEPARATOR = '\uFEFF';

/**
 * Spread at the end of both the image and the link entry, so a key of the same name written
 * earlier in an entry would be overridden. The protocols carry their colon, the form in which
 * URL.protocol gives them.
 */
const WEB_ADDRESS = { protocols: ['http:', 'https:'], allowRelative: false, maxLength: 2048 };

/** How the typed parts of a post's stored HTML are written and read. */
export const POST_REFERENCE_CONFIG = {
  stock: {
    className: MENTION_CLASS_NAMES.stock,
    delimiter: '$',
    tooltipId: TOOLTIP_ATTRIBUTES.stock,
    attributes: {
      name: 'stock-name',
      exchange: 'stock-exchange',
      stockCode: 'stock-code',
      stockType: 'stock-type',
      tickerId: 'ticker-id',
      areaCode: 'area-code',
      source: 'source',
    },
  },
  user: { className: MENTION_CLASS_NAMES.user, delimiter: '@' },
  tag: { className: MENTION_CLASS_NAMES.tag, delimiter: '#', maxLength: 20 },
  metrics_compare: {
    className: EMBED_CLASS_NAMES.metrics_compare,
    infoAttribute: 'zov-template-info',
    valueSplitor: '|',
  },
  user_data: { className: EMBED_CLASS_NAMES.user_data, idAttribute: 'zov-user-data-id' },
  image: {
    className: EMBED_CLASS_NAMES.image,
    imageIdAttr: 'image-id',
    imageKeyAttr: 'image-key',
    hosts: [new URL(UPLOAD_CONFIG.production.qiniu.CDN_HOST).hostname],
    ...WEB_ADDRESS,
  },
  link: {
    tooltipId: TOOLTIP_ATTRIBUTES.link,
    whitelist: [
      /^\/analytics\/(company|index|industry|fund|fund-collection|bond|fund-manager)/,
      /^\/profile\/(user|center)/,
    ],
    errors: {
      RELATIVE_NOT_ALLOWED: 'relative_not_allowed',
      PROTOCOLS_NOT_ALLOWED: 'protocols_not_allowed',
      PORTS_NOT_ALLOWED: 'ports_not_allowed',
      HOSTS_NOT_ALLOWED: 'hosts_not_allowed',
      LENGTH_EXCEED: 'length_exceed',
    },
    ...WEB_ADDRESS,
  },
  attachment: { className: EMBED_CLASS_NAMES.attachment },
} as const;
