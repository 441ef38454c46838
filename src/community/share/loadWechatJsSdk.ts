import { showErrorMessage } from '@/api/toasts';
import { WECHAT_JS_SDK_URL } from '@/constants';
import { $t } from '@/i18n/translate';

import '../communityTexts';

/** What the server signed for the page that asks for it. */
export interface WechatPageConfig {
  appId: string;
  timestamp: number | string;
  noncestr: string;
  signature: string;
}

interface WechatJsSdk {
  ready: (callback: () => void) => void;
  error: (callback: (error: unknown) => void) => void;
  config: (options: object) => void;
}

interface Options {
  wxConfig: WechatPageConfig;
  isDevelopment: boolean;
  onReady?: () => void;
}

function configure({ wxConfig, isDevelopment, onReady = () => undefined }: Options): void {
  try {
    const { wx } = window as unknown as { wx: WechatJsSdk };
    const { appId, timestamp, noncestr: nonceStr, signature } = wxConfig;
    wx.ready(onReady);
    wx.error((error) => console.error(`Wx config API failed, ${JSON.stringify(error)}`));
    wx.config({
      ...{ debug: isDevelopment, appId, timestamp, nonceStr, signature },
      jsApiList: [],
      openTagList: ['wx-open-launch-app'],
    });
  } catch (error) {
    showErrorMessage($t('Cannot detect wx global variable in wx browser'));
    console.error(error);
  }
}

/** Lets a page in WeChat's own browser use its tag that opens the app. */
export function loadWechatJsSdk(options: Options): void {
  const script = document.createElement('script');
  script.src = WECHAT_JS_SDK_URL;
  script.addEventListener('load', () => configure(options));
  document.body.append(script);
}
