import { PINYIN_MAP } from './data/PINYIN_MAP';
import type { FsConfig } from './types';

/** Gives every named metric of a catalogue its search key, unless it has one. */
export function fillPinyin(config: FsConfig): void {
  for (const family of Object.values(config)) {
    for (const table of Object.values(family)) {
      for (const definition of Object.values(table)) {
        const pinyin = definition.label && !definition.pinyin && PINYIN_MAP[definition.label];
        if (pinyin) definition.pinyin = pinyin;
      }
    }
  }
}
