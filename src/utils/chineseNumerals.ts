type DigitValue = number | string;

const DIGITS: readonly [characters: string, value: DigitValue][] = [
  ['○O\uFF2F\u041E\uFF10〇零\uF9B2', 0],
  ['一壹', 1],
  ['二两贰', 2],
  ['三叁', 3],
  ['四肆', 4],
  ['五伍', 5],
  ['六\uF9D1陆', 6],
  ['七柒', 7],
  ['八捌', 8],
  ['九玖', 9],
  ['+十拾', '0+'],
  ['百佰', '00+'],
  ['千仟', '000+'],
  ['万', '0000+'],
  ['亿', '00000000+'],
];

/** A character's digit, or its unit as zeros with a "+" behind. */
export const DIGIT_MAP: Readonly<Record<string, DigitValue>> = Object.fromEntries(
  DIGITS.flatMap(([characters, value]) => [...characters].map((character) => [character, value])),
);

/** How many places a last digit has that follows a unit directly: 1万5 is 15000. */
const DIGIT_TAIL_LENGTH: Partial<Record<string, number>> = { 百: 2, 佰: 2, 千: 3, 仟: 3, 万: 4, 亿: 8 };

const LARGE_UNIT = /[万亿]/;
const isUnit = (value: DigitValue | undefined): value is string => typeof value === 'string';

/** Turns the "+" of a small unit into the zeros of the large unit that it belongs to: 十二万 is 120000. */
function raiseUnit(piece: string, rest: string): string {
  const large = LARGE_UNIT.exec(rest)?.[0];
  return large ? piece.replace(/\+$/, String(DIGIT_MAP[large])) : piece;
}

export function chineseDigitToNumber(text: string | undefined): number {
  if (!text) return NaN;
  if (/^[\d.]+$/.test(text)) return Number.parseFloat(text);
  let sum = '';
  for (let position = 0; position < text.length; position++) {
    const character = text[position] as string;
    const before = DIGIT_MAP[text[position - 1] ?? ''];
    const isLast = position === text.length - 1;
    if (/\d/.test(character)) {
      const places = isUnit(before) && isLast ? (DIGIT_TAIL_LENGTH[text[position - 1] as string] ?? 0) : 0;
      sum += character.padEnd(places, '0');
      continue;
    }
    const value = DIGIT_MAP[character];
    if (value === undefined) return NaN;
    const piece = String(value);
    const isSmallUnit = isUnit(value) && !LARGE_UNIT.test(character);
    if (isLast && position > 0) {
      sum += isUnit(before) && before.length > 2 && !isUnit(value) ? piece.padEnd(before.length - 1, '0') : piece;
    } else {
      sum +=
        (position === 0 && isUnit(value) ? '1' : '') + (isSmallUnit ? raiseUnit(piece, text.slice(position)) : piece);
    }
  }
  return sum
    .replace(/\+$/, '')
    .split('+')
    .reduce((total, part) => total + Number(part || 0), 0);
}
