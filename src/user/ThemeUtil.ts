import type { UserRecord } from '@/api/types';
import { THEME_MODE } from '@/constants';

const DAY_START_HOUR = 8;
const NIGHT_START_HOUR = 20;

type ThemeUser = Pick<UserRecord, 'settings'>;

/** Resolves the theme modes that a user can choose into day or night. */
export class ThemeUtil {
  static readonly DEFAULT_DARK_CONFIG = { brightness: 100, contrast: 90, sepia: 10 };

  private static user: Partial<ThemeUser> | undefined;

  static setUser(user: Partial<ThemeUser> | undefined): void {
    ThemeUtil.user = user;
  }

  static isDark(): boolean {
    const name = ThemeUtil.user?.settings?.themeName;
    return name === THEME_MODE.CUSTOM || name === THEME_MODE.NIGHT;
  }

  static getThemeName(): string {
    return ThemeUtil.user?.settings?.themeName ?? THEME_MODE.DAY;
  }

  static getCustomThemeConfig(): Record<string, number> {
    return ThemeUtil.user?.settings?.customThemeConfig ?? {};
  }

  static getLogicThemeName(): string {
    const name = ThemeUtil.getThemeName();
    if (name === THEME_MODE.SYSTEM) {
      return matchMedia('(prefers-color-scheme: dark)').matches ? THEME_MODE.NIGHT : THEME_MODE.DAY;
    }
    if (name === THEME_MODE.LOOP) {
      const hour = new Date().getHours();
      return hour >= DAY_START_HOUR && hour < NIGHT_START_HOUR ? THEME_MODE.DAY : THEME_MODE.NIGHT;
    }
    return name;
  }
}
