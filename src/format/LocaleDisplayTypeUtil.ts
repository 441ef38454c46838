import type { DisplayType } from '@/constants';
import { langSetting } from '@/platform/langSetting';
import type { DisplayTypeInfo } from '@/utils/DisplayTypeUtil';
import { DisplayTypeUtil } from '@/utils/DisplayTypeUtil';

/** Units of the locale that the app was started with. */
export class LocaleDisplayTypeUtil {
  static readonly lang = langSetting.get();

  static getDisplayTypeInfo(displayType: DisplayType | undefined): Partial<DisplayTypeInfo> {
    return DisplayTypeUtil.getDisplayTypeInfo(displayType, LocaleDisplayTypeUtil.lang);
  }
}
