/*
 * Checks that sample securities are found by code, by part of a name, by initials and by spelt
 * syllables, even when the last one is cut short.
 */
import { expect, it } from 'vitest';

import { toSyllables } from '../../../sample-server/data/pinyin';
import { searchSecurities } from '../../../sample-server/data/search';
import { securities } from '../../../sample-server/data/securities';

it.each([
  ['699001', '华岭重工'],
  ['华岭重', '华岭重工'],
  ['hlzg', '华岭重工'],
  ['hualingzhonggong', '华岭重工'],
  ['hualingzh', '华岭重工'],
  ['zhonggong', '华岭重工'],
  ['changting', '长汀新股'],
  ['chengzhang', '成长'],
])('"%s" finds %s first', (keyword, name) => {
  expect(searchSecurities(keyword, undefined, 20)[0]?.shortName).toBe(name);
});

it('a keyword begins with a syllable, and the names of all securities can be spelt', () => {
  // These letters occur within "hualing" but start in the middle of a syllable.
  expect(searchSecurities('ualing', undefined, 20)).toEqual([]);
  const names = securities.map(({ shortName }) => shortName);
  // A Han character left after spelling has no syllable; the failure lists the names concerned.
  expect(names.filter((name) => /\p{Script=Han}/u.test(toSyllables(name).join('')))).toEqual([]);
});
