import { toInitials, toSyllables } from './pinyin';
import type { AnySecurity } from './securities';
import { securities } from './securities';

/** How well a keyword meets a security by its code, its name, and how that is spelt, in full or by its initials. */
function rank({ stockCode, shortName }: AnySecurity, keyword: string): number {
  const syllables = toSyllables(shortName);
  const texts = [stockCode.toLowerCase(), shortName.toLowerCase(), toInitials(shortName)];
  const spelt = syllables.map((_, index) => syllables.slice(index).join(''));
  const starts = [...texts, spelt[0] ?? ''];
  if (starts.includes(keyword)) return 0;
  if (starts.some((text) => text.startsWith(keyword))) return 1;
  // Within the full spelling only whole syllables count.
  return texts.some((text) => text.includes(keyword)) || spelt.some((text) => text.startsWith(keyword)) ? 2 : 3;
}

/** The securities that a keyword may mean, whole matches first. */
export const searchSecurities = (keyword: string, stockTypes: readonly string[] | undefined, count: number) =>
  securities
    .filter(({ stockType }) => !stockTypes?.length || stockTypes.includes(stockType))
    .map((security) => ({ security, place: rank(security, keyword) }))
    .filter(({ place }) => place < 3)
    .sort((a, b) => a.place - b.place)
    .slice(0, count)
    .map(({ security }) => security);
