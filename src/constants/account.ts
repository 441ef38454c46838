export const USER_ROLE = {
  SEED_USER: 'seed_user',
  ACTIVE_USER: 'active_user',
  ENTERPRISE: 'enterprise',
  DEALER: 'dealer',
  DS_OPS: 'ds_ops',
  ADMINISTRATOR: 'administrator',
  BOSS: 'boss',
} as const;

export const VERIFICATION_CODE_TYPE = {
  PHONE_SIGN_UP: 'p_sign_up',
  PHONE_SIGN_IN: 'p_sign_in',
  PHONE_BIND_ACCOUNT: 'p_bind_account',
  UNIQUE_NAME_BIND_ACCOUNT: 'u_n_bind_account',
  PHONE_MODIFY_PASSWORD: 'p_modify_pw',
  DELETE_ACCOUNT: 'del_account',
} as const;

export const SIGN_IN_ACCOUNT_TYPE = {
  THIRD_PARTY: 'third_party',
  PHONE: 'phone',
  ACCOUNT: 'account',
} as const;

export const THIRD_PARTY_PLATFORM = {
  QQ: 'qq',
  WEIBO: 'wb',
  WECHAT: 'wechat',
} as const;

export const THIRD_PARTY_PLATFORM_ICON = {
  qq: { icon: 'qq' },
  wechat: { icon: 'weixin' },
  wb: { icon: 'weibo' },
} as const;

export const THEME_MODE = {
  SYSTEM: 'system',
  DAY: 'day',
  NIGHT: 'night',
  LOOP: 'loop',
  CUSTOM: 'custom',
} as const;

export const BLOCK_SOURCE = {
  MANUAL: 'manual',
  AUTO_ACCESS_FREQUENCY_AGGREGATION: 'auto_afa',
} as const;

export const SIGNED_IN_FILTER = {
  ALL: 'all',
  LOGGED: 'logged',
  NOT_LOGGED: 'not_logged',
} as const;

export const NOTIFICATION_TYPE = {
  FEEDBACK_COMMENT_TO_POST: 'fb_c_p',
  FEEDBACK_COMMENT_TO_COMMENT: 'fb_c_c',
  SYSTEM_TO_USER: 'sys_u',
  DEALER_TO_USER: 'dealer_u',
  GROUP_INVITATION_ACCEPT: 'g_i_a',
  GROUP_MEMBER_QUIT: 'g_m_q',
  GROUP_MEMBER_REVOKE: 'g_m_r',
  GROUP_MEMBER_APPLICATION: 'g_m_a',
  GROUP_MEMBER_APPLICATION_CANCELED: 'g_m_a_c',
  GROUP_MEMBER_APPLICATION_APPROVED: 'g_m_a_p',
  GROUP_MEMBER_APPLICATION_REJECTED: 'g_m_a_r',
  GROUP_MEMBER_ROLE_CHANGE: 'g_m_r_c',
  USER_POST_COMMENT: 'u_p_c',
  USER_POST_USER_MENTION: 'up_u_r',
  USER_POST_THUMBS_UP: 'up_t_u',
  USER_POST_STATUS_TO_FROZEN: 'up_s_t_f',
  USER_POST_STATUS_TO_DELETED: 'up_s_t_d',
  USER_POST_STATUS_TO_DELETED_BY_ADMIN: 'up_s_t_d_b_a',
  USER_POST_STATUS_AUDIT_TO_PUBLISHED: 'up_s_t_p',
  USER_POST_STATUS_TO_AUDIT: 'up_s_t_a',
} as const;

export const NOTIFICATION_CATEGORY = {
  POST_THUMBS_UP: 'postThumbUp',
  POST_COMMENT: 'postComment',
  POST_REFERENCE: 'postReference',
  GROUP: 'group',
  FEEDBACK: 'feedback',
  SYSTEM: 'system',
  SUBSCRIBED: 'subscribed',
} as const;

export const NOTIFICATION_CATEGORY_TYPES = {
  postThumbUp: ['up_t_u'],
  postComment: ['u_p_c'],
  postReference: ['up_u_r'],
  group: ['g_i_a', 'g_m_q', 'g_m_r', 'g_m_a', 'g_m_a_c', 'g_m_a_p', 'g_m_a_r', 'g_m_r_c'],
  feedback: ['fb_c_p', 'fb_c_c'],
  system: ['sys_u', 'dealer_u', 'up_s_t_f', 'up_s_t_d', 'up_s_t_d_b_a', 'up_s_t_p', 'up_s_t_a'],
} as const;

export const NOTIFICATION_STATUS = {
  UNREAD: 'unread',
  READ: 'read',
  DELETED: 'deleted',
} as const;

export const SUBSCRIBED_DATA_TYPE = {
  ANNOUNCEMENT_DATA: 'a_d',
  DIVIDEND_DATA: 'd_d',
  PERFORMANCE_FORECAST_DATA: 'pf_d',
  SHAREHOLDERS_NUM_DATA: 'shn_d',
  AGGREGATE_SHORT_SELLING_DATA: 'ass_d',
  TRADING_SHORT_SELLING_DATA: 'tss_d',
  REPURCHASE_DATA: 'r_d',
  EXECUTIVE_SHARES_DATA: 'es_d',
  DIRECTOR_EQUITY_CHANGE_DATA: 'dec_d',
  PRICE_METRICS_DATA: 'pm_d',
  INDICES_CONSTITUENT_CHANGED_DATA: 'icc_d',
  MUTUAL_MARKET_DATA: 'mm_d',
  MARGIN_TRADING_AND_SECURITIES_LENDING_DATA: 'mtasl_d',
  BLOCK_DEAL_DATA: 'bd_d',
  TRADING_ABNORMAL_DATA: 'ta_d',
  MAJROR_SHAREHOLDERS_EQUITY_CHANGE_DATA: 'msec_d',
} as const;

export const INDEX_NOTIFICATION_TYPE = {
  INDICES_CONSTITUENT_CHANGED: 'icc',
} as const;

export const SYS_NOTIFICATION_TYPE = INDEX_NOTIFICATION_TYPE;

export const MESSAGE_SOURCE = {
  SYSTEM: 'system',
  FEEDBACK: 'feedback',
} as const;

export const FEEDBACK_TYPE = {
  BUG: 'bug',
  IMPROVEMENT: 'improvement',
  REQUIREMENT: 'requirement',
} as const;

export const FEEDBACK_TYPE_VARIANT = {
  bug: 'danger',
  improvement: 'info',
  requirement: 'success',
} as const;

export const FEEDBACK_STATUS = {
  UNHANDLED: 'unhandled',
  ACCEPTED: 'accepted',
  PROCESSING: 'processing',
  IMPLEMENTED: 'implemented',
  DUPLICATED: 'duplicated',
  DECLINED: 'declined',
} as const;

export const FEEDBACK_STATUS_VARIANT = {
  all: 'secondary',
  unhandled: 'danger',
  accepted: 'info',
  processing: 'success',
  implemented: 'primary',
  duplicated: 'warning',
  declined: 'secondary',
} as const;

export const FOLLOWED_GROUP_FILTER = {
  ALL: 'all',
  MY_FOLLOWED: 'my_followed',
  MY_FOLLOWED_GROUPS: 'my_followed_groups',
} as const;

export const FOLLOWED_FILTER_FIELD = {
  STOCK_CODE: 'stockCode',
  INDUSTRY: 'industry',
  FUND: 'fund',
  FUND_COLLECTION: 'fundCollection',
  MEMO: 'memo',
} as const;

export const GROUP_TARGET_SCOPE = {
  ALL_GROUPS: 'all_groups',
  CURRENT_GROUP: 'current_group',
} as const;

export const STORED_PARAM_TYPE = {
  DCF: 'dcf',
  PEG: 'peg',
  INDEX_FITTING: 'index_fitting',
  SCATTER_CHART: 'scatter_chart',
  INDUSTRY_CROWDING_SW2021: 'industry_crowding_sw2021',
  INDUSTRY_CROWDING_SW: 'industry_crowding_sw',
  INDUSTRY_CROWDING_CNI: 'industry_crowding_cni',
  INDUSTRY_CROWDING_HSI: 'industry_crowding_hsi',
  INTERACTION: 'interaction',
  ASSET: 'asset',
  DEBT: 'debt',
} as const;
