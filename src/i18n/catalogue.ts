import { LOCALE } from '@/constants';

import { LanguageConfig } from './LanguageConfig';

export type Messages = Record<string, string>;

const modules = import.meta.glob<{ default: Messages }>('./messages/zh/*.ts', { eager: true });

const chinese = new Map<string, string>();

/** Adds texts that come with a part of the app which loads later. */
export function registerMessages(messages: Messages): void {
  for (const [key, text] of Object.entries(messages)) chinese.set(key, text);
}

for (const module of Object.values(modules)) registerMessages(module.default);

/** Under "en" the keys are the texts; every other locale reads Simplified Chinese. */
export function findMessage(key: string): string | undefined {
  const text = chinese.get(key);
  return text && LanguageConfig.getCurrent() === LOCALE.EN ? key : text;
}
