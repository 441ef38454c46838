import type { AnySecurity } from './securities';
import { securities } from './securities';

/** The securities that a keyword may mean, whole matches first. */
export function searchSecurities(keyword: string, stockTypes: readonly string[] | undefined, count: number) {
  const rank = ({ stockCode, shortName, pinyin }: AnySecurity): number => {
    const texts = [stockCode.toLowerCase(), shortName.toLowerCase(), pinyin];
    if (texts.includes(keyword)) return 0;
    if (texts.some((text) => text.startsWith(keyword))) return 1;
    return texts.some((text) => text.includes(keyword)) ? 2 : 3;
  };
  return securities
    .filter(({ stockType }) => !stockTypes?.length || stockTypes.includes(stockType))
    .map((security) => ({ security, place: rank(security) }))
    .filter(({ place }) => place < 3)
    .sort((a, b) => a.place - b.place)
    .slice(0, count)
    .map(({ security }) => security);
}
