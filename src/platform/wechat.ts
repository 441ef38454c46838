import { isNativePlatform } from './isNativePlatform';
import type { WechatShareOptions } from './nativePlugins';
import { WechatPlugin } from './nativePlugins';

/** Shares through WeChat; false where it isn't installed, as in every browser. */
export async function shareToWechat(options: WechatShareOptions): Promise<boolean> {
  if (!isNativePlatform() || !(await WechatPlugin.isInstalled()).installed) return false;
  await WechatPlugin.share(options);
  return true;
}
