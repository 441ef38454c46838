import { $t, I18nMarker } from '@/i18n/translate';

import '../notificationsTexts';

const PROPORTIONS: Partial<Record<string, string>> = {
  cn: I18nMarker('proportion of outstanding shares A'),
  hk: I18nMarker('proportion of capitalization H'),
};

/** What the shares of a company are a part of, by its area. */
export function getProportionLabel(areaCode: string | undefined): string {
  const label = PROPORTIONS[areaCode ?? ''];
  return label ? $t(label) : '';
}
