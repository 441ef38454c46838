import type { Note } from '@/analytics/shared/Notes.vue';
import { I18nMarker } from '@/i18n/translate';

import '../macroTexts';

export const COUNTED_MONTHLY: Note = { key: I18nMarker('Data are collected monthly.') };

export const NO_LONGER_DISCLOSED: Note = {
  key: I18nMarker('Zhongdeng Company will no longer disclose this data after August 2023.'),
  isWarning: true,
};
