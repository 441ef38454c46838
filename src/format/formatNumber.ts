interface NumberPattern {
  isGrouped: boolean;
  decimalPlaces: number;
  isPercentage: boolean;
}

const patterns = new Map<string, NumberPattern>();

function readPattern(source: string): NumberPattern {
  let pattern = patterns.get(source);
  if (!pattern) {
    pattern = {
      isGrouped: source.includes(','),
      decimalPlaces: /\.(0*)/.exec(source)?.[1]?.length ?? 0,
      isPercentage: source.endsWith('%'),
    };
    patterns.set(source, pattern);
  }
  return pattern;
}

/** Up to here the correction below stays under half a digit. */
const MAX_SCALED = 5e14;

/** Rounds a half up as it reads in decimals: 1.005 is 1.01, though the stored number lies just below it. */
function writeDigits(value: number, decimalPlaces: number): string {
  const factor = 10 ** decimalPlaces;
  const scaled = Math.round(value * factor * (1 + 2 * Number.EPSILON));
  if (scaled > MAX_SCALED) {
    return value.toLocaleString('en-US', {
      useGrouping: false,
      minimumFractionDigits: decimalPlaces,
      maximumFractionDigits: decimalPlaces,
    });
  }
  if (!decimalPlaces) return String(scaled);
  const digits = String(scaled).padStart(decimalPlaces + 1, '0');
  return `${digits.slice(0, -decimalPlaces)}.${digits.slice(-decimalPlaces)}`;
}

function groupThousands(digits: string): string {
  const point = digits.indexOf('.');
  let end = point < 0 ? digits.length : point;
  let text = digits.slice(end);
  for (; end > 3; end -= 3) text = `,${digits.slice(end - 3, end)}${text}`;
  return digits.slice(0, end) + text;
}

/** Writes a finite number with a pattern such as "0,0.00" or "0.00%". */
export function formatNumber(value: number, source: string): string {
  const { isGrouped, decimalPlaces, isPercentage } = readPattern(source);
  const digits = writeDigits(Math.abs(isPercentage ? value * 100 : value), decimalPlaces);
  const sign = value < 0 && /[1-9]/.test(digits) ? '-' : '';
  return `${sign}${isGrouped ? groupThousands(digits) : digits}${isPercentage ? '%' : ''}`;
}
