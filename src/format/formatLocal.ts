import { langSetting } from '@/platform/langSetting';

import type { FormatDataOptions } from './formatData';
import { formatData } from './formatData';

/** The text of a value with the units of the user's language. */
export const formatLocal = (value: unknown, options?: Omit<FormatDataOptions, 'lang'>): string =>
  formatData(value, { ...options, lang: langSetting.get() });
