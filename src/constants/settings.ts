/** Base address of the server's API; another origin is called with cookies. */
export const API_BASE_URL: string = import.meta.env?.['VITE_API_BASE_URL'] ?? '/api/';

export const SITE_HOST = 'www.zoviana.example';
export const API_HOST = 'api.zoviana.example';
export const RESOURCE_HOST = 'res.zoviana.example';
export const WWW_HOST = 'www.zoviana.example';

/** Where investors ask companies questions: the site of the Shanghai exchange, and that for all others. */
export const SSE_INTERACTION_HOST = 'interaction.sse.example';
export const CN_INFO_INTERACTION_HOST = 'interaction.cninfo.example';

export const LANG_KEY = 'lang';
export const DEFAULT_AVATAR_PATH = '/static/img/user-avatar-default.png';
/** What stands beside a shared link whose post has no picture. */
export const SHARE_PICTURE_URL = `https://${RESOURCE_HOST}/static/img/share-thumb.png`;
export const LOGO_URL = `https://${RESOURCE_HOST}/static/img/logo50x50.png`;
export const WECHAT_JS_SDK_URL = 'https://res.wx.qq.com/open/js/jweixin-1.6.0.js';

export const APP_PACKAGE_ID = 'com.zoviana.tidegrain';

const DEEP_LINK_SCHEME = 'zoviana:';
const DEEP_LINK_HOST = 'zov.tidegrain';
export const DEEP_LINK_PREFIX = `${DEEP_LINK_SCHEME}//${DEEP_LINK_HOST}`;

export const REPORT_DATE_TOLERANCE_DAYS = 5;
export const DEFAULT_DECIMAL_PLACES = 3;

export const WECHAT_APP_TYPE = {
  ZOV_APP: 'zov_app',
  SERVICE_ACCOUNT: 'service_account',
} as const;

export const WECHAT_APP_CONFIG = {
  zov_app: { APP_ID: 'wx0000000000000000' },
  service_account: { APP_ID: 'wx0000000000000001' },
} as const;

export const ANALYTICS_CONFIG = {
  development: {
    HOST: 'http://127.0.0.1:3100',
    WEBSITE_ID: {
      HYBRID_APP: '00000000-0000-4000-8000-000000000001',
      WEB: '00000000-0000-4000-8000-000000000002',
    },
  },
  production: {
    HOST: (import.meta.env?.['VITE_ANALYTICS_HOST'] as string | undefined) ?? '',
    WEBSITE_ID: {
      HYBRID_APP: '00000000-0000-4000-8000-000000000003',
      WEB: '00000000-0000-4000-8000-000000000004',
    },
  },
} as const;

/** Where the pictures of old posts were kept. */
export const FORMER_IMAGE_HOST = 'https://img-old.zoviana.example';

export const UPLOAD_CONFIG = {
  forbiddenKey: '/default/forbidden.png',
  maxFileSize: 4194304,
  production: {
    qiniu: { CDN_HOST: 'https://img.zoviana.example', bucket: 'image' },
  },
  development: {
    qiniu: { CDN_HOST: 'https://img-dev.zoviana.example', bucket: 'image' },
    aliyun: { CDN_HOST: 'https://oss-dev.zoviana.example', bucket: 'image-test' },
  },
} as const;

export const UPLOAD_USAGE = {
  FEEDBACK: 'feedback',
  POST: 'post',
  INFORM: 'inform',
  FILES: 'files',
  APP_UPDATE: 'app-update',
  BLACK_LIST: 'black-list',
  PHONE_BIND: 'phone-bind',
  AVATAR: 'avatar',
} as const;

export const UPLOAD_FILE_TYPE = {
  IMAGE: 'image',
  PDF: 'pdf',
  EXCEL: 'excel',
  APK: 'apk',
  IOS_INSTALLER: 'ios-installer',
  APP_WEB: 'app-web',
} as const;
