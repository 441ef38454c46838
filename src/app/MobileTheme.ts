import { THEME_MODE } from '@/constants';
import { useUserStore } from '@/user/useUserStore';

/** Decides between the light and the dark look and applies it to the document. */
export class MobileTheme {
  static isDark(): boolean {
    return useUserStore().themeName === THEME_MODE.NIGHT;
  }

  static getMobileTheme(): 'dark' | 'light' {
    return MobileTheme.isDark() ? 'dark' : 'light';
  }

  static applyTheme(): 'dark' | 'light' {
    const theme = MobileTheme.getMobileTheme();
    document.body.classList.toggle('dark', theme === 'dark');
    document.documentElement.setAttribute('data-bs-theme', theme);
    return theme;
  }
}
