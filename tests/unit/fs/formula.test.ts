/*
 * Checks how formula text is laid out for reading and what two patterns extract from formulas: the
 * ids in brackets, and the parts of a moving average.
 */
import { describe, expect, it } from 'vitest';

import { formatFormulaText, FORMULA_ID_REGEX, MAVG_REGEX } from '@/fs/formula';

describe('formatFormulaText', () => {
  // A hyphen or slash inside a name has to survive: PE-TTM, EV/EBIT and the date keep theirs,
  // while operators between terms gain spaces.
  it.each([
    ['（[a]+[b]）/2', ' ([a] + [b]) / 2'],
    ['PE-TTM/PS-TTM', 'PE-TTM / PS-TTM'],
    ['a  -EV/EBIT', 'a - EV/EBIT'],
    ['x-2023-12-31', 'x - 2023-12-31'],
    ['<strong>a</strong>*2', '<strong>a</strong> * 2'],
    ['a--b', 'a - -b'],
    ['-a', '-a'],
  ])('lays out %s', (text, expected) => {
    expect(formatFormulaText(text)).toBe(expected);
  });
});

describe('patterns of formulas', () => {
  it('find the ids between brackets', () => {
    expect(Array.from('[a]b]+[]/[_id:1]'.matchAll(FORMULA_ID_REGEX), ([, id]) => id)).toEqual(['a', '_id:1']);
  });

  // Cases without an expression expect no match: an unquoted window, unequal quotes, or brackets
  // nested too deeply.
  it.each<[text: string, expression?: string, window?: string]>([
    [`mavg([x], '20d')`, '[x]', '20d'],
    [`MAVG( [x]+[y] , '3TD' )`, '[x]+[y]', '3TD'],
    [`mavg(([x]+[y])/2,"1y")`, '([x]+[y])/2', '1y'],
    [`mavg([x], 20d)`],
    [`mavg([x], '20d")`],
    [`mavg((([x])), '1y')`],
  ])('read the moving average %s', (text, expression, window) => {
    const [match] = text.matchAll(MAVG_REGEX);
    expect([match?.[1]?.trim(), match?.[3]]).toEqual([expression, window]);
  });

  it('answer at once for a hostile formula', () => {
    const start = performance.now();
    // The call is never closed, so a pattern that retried each split of the 20,000 spaces would
    // exceed the limit.
    expect(`mavg(${' '.repeat(20_000)}x`.match(MAVG_REGEX)).toBeNull();
    expect(performance.now() - start).toBeLessThan(500);
  });
});
