import { I18nMarker } from '@/i18n/translate';

export const SIGN_IN_AND_UP_TAB = {
  SIGN_IN: 'sign_in',
  SIGN_IN_VIA_VERFICIATION: 'sign_in_via_verficiation',
  SIGN_UP: 'sign_up',
} as const;

export const SIGN_IN_AND_UP_TAB_LABELS = {
  [SIGN_IN_AND_UP_TAB.SIGN_IN]: I18nMarker('sign in'),
  [SIGN_IN_AND_UP_TAB.SIGN_IN_VIA_VERFICIATION]: I18nMarker('sign in via verification'),
  [SIGN_IN_AND_UP_TAB.SIGN_UP]: I18nMarker('sign up'),
};
