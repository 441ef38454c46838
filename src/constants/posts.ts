export const POST_CONSTANTS = {
  POST_TYPE: {
    STATE: 'state',
    ARTICLE: 'article',
    COMMENT: 'comment',
  },
  LIST_USAGE: {
    DISCUSSIONS: 'discussions',
    ALL_REPLIES: 'all_replies',
    CONVERSATION: 'conversation',
    FORWARD: 'forward',
    REPLY: 'reply',
    NOTIFICATION: 'notification',
    MANAGEMENT: 'management',
  },
  VISIBILITY: {
    PRIVATE: 'private',
    GROUP: 'group',
    PUBLIC: 'public',
  },
  STATUS: {
    PUBLISHED: 'published',
    DRAFT: 'draft',
    IN_AUDIT: 'in_audit',
    FROZEN: 'frozen',
    DELETED: 'deleted',
    DELETED_BY_ADMIN: 'deleted_by_admin',
  },
  AUDIT_TYPE: {
    POLITICS: 'politics',
    VIOLENT_TERROR: 'violent_terror',
    SCAM_GAMBLING: 'scam_gambling',
    VULGAR: 'vulgar',
    INFRINGEMENT_AND_RUMOR: 'infringement_and_rumor',
    OTHER: 'other',
  },
  AUDIT_STATUS: {
    UNHANDLED: 'unhandled',
    PROCESSING: 'processing',
    DUPLICATED: 'duplicated',
    DECLINED: 'declined',
    DONE: 'done',
  },
  AUDIT_SOURCE: {
    INFORM: 'inform',
    SUBMIT_AUDIT: 'submit_audit',
    ALIYUN: 'aliyun',
  },
  CENSOR_SUGGESTION: {
    BLOCK: 'block',
    REVIEW: 'review',
    PASS: 'pass',
  },
  POST_TAG_STATUS: {
    NORMAL: 'normal',
    FROZEN: 'frozen',
  },
  PRIORITY: {
    PINNED: 1000,
  },
  ACTION_STATUS: {
    EDIT: 'edit',
    FORWARD: 'forward',
    COMMENT: 'comment',
  },
  BRIEF_LINES: 6,
  BRIEF_LENGTH: 95,
  COLLAPSE_LINES: 10,
  COLLAPSE_CHARS: 250,
  MAX_ARTICLE_QUOTE_LENGTH: 250,
  MAX_STOCK_MENTIONS: 5,
  MAX_USER_MENTIONS: 5,
  MAX_POST_TAGS: 5,
  MAX_IMAGES: 15,
  MAX_HISTORY: 5,
  CREATE_INTERVAL: 10,
  HIDDEN_CONTENT: '$HIDDEN$',
  POST_TAG_WILDCARD: '__all__',
  MAP_STATUS_TO_VARIANT: {
    draft: 'info',
    published: 'success',
    frozen: 'danger',
    in_audit: 'warning',
    deleted: 'warning',
  },
  MAP_VISIBILITY_TO_FA_ICON: {
    public: 'bullhorn',
    group: 'users',
    private: 'lock',
  },
  MAP_VISIBILITY_TO_TEXT_VARIANT: {
    public: 'text-primary',
    group: 'text-info',
    private: 'text-muted',
  },
} as const;

export const USER_POST_CONSTANTS = {
  ...POST_CONSTANTS,
  MAX_LENGTH: {
    ARTICLE_TITLE: 32,
    note: 10000,
    blacken: 10000,
    unblacken: 10000,
    article: 50000,
    state: 10000,
  },
} as const;

export const USER_GROUP_CONSTANTS = {
  GROUP_STATUS: {
    NORMAL: 'normal',
    FROZEN: 'frozen',
    DELETED: 'deleted',
  },
  MEMBER_STATUS: {
    IN_GROUP: 'in_group',
    QUIT: 'quit',
    APPLY: 'apply',
    REJECTED: 'rejected',
    CANCELED: 'canceled',
  },
  MEMBER_ROLE: {
    CREATOR: 'creator',
    ADMIN: 'admin',
    MEMBER: 'member',
  },
  MIN_MODIFY_INTERVAL_DAYS: 180,
  MAX_CREATED: 12,
  MAX_JOINED: 36,
  MAX_ADMIN: 5,
  INVITATION_EXPIRE_HOURS: 48,
  APPLY_REJECT_GAP: 7,
} as const;

export const USER_SHARE_CONSTANTS = {
  SHARE_TO: {
    WECHAT_SESSION: 'wechat_session',
    WECHAT_TIMELINE: 'wechat_timeline',
    WECHAT_FAVORITES: 'wechat_favorites',
    LINK: 'link',
  },
  SHARE_TYPE: {
    USER_POST: 'user_post',
  },
  SHARE_EXPIRE: { AMOUNT: 7, UNIT: 'days' },
  SHARE_SCENE: { wechat_session: 0, wechat_timeline: 1, wechat_favorites: 2 },
} as const;

export const STOCK_NOTE_TYPE = {
  NOTE: 'note',
  BLACKEN: 'blacken',
  UNBLACKEN: 'unblacken',
} as const;

export const AUTHOR_FILTER = {
  ALL: 'all',
  MINE: 'mine',
  OTHERS: 'others',
} as const;

export const OWNER_FILTER = {
  ALL: 'all',
  MINE: 'mine',
  OTHERS: 'others',
  MINE_AND_OTHERS_PUBLIC: 'mine_and_others_public',
} as const;

export const FEED_TAB = {
  LATEST: 'latest',
  HOTTEST: 'hottest',
  MY_FOLLOWED: 'my_followed',
} as const;

export const FEED_ORDER = {
  LATEST: 'latest',
  HOTTEST: 'hottest',
} as const;

export const MEMO_SHARE_TYPE = {
  PRIVATE: 'private',
  PUBLIC: 'public',
} as const;

export const MODAL_NAME = {
  CONVERSATION: 'conversation',
  VIEW_IMAGE: 'view_image',
  INFORM_CREATE: 'inform_create',
  USER_DATA_CHART: 'use_data_chart',
  PUB_STATE_ARTICLE: 'publish_state_article',
  MENTION_SEARCH: 'mention_search',
} as const;

export const RESOURCE_TYPE = {
  DATA: 'data',
  PDF: 'pdf',
  EXCEL: 'excel',
} as const;

export const USER_FILE_TYPE = {
  DIR: 'dir',
  FILE: 'file',
} as const;

export const DATA_VALUE_TYPE = {
  NUMBER: 'number',
  STRING: 'string',
  DATE: 'date',
} as const;
