/** When a value counts as high or low; without bounds its sign decides. */
export interface ColorSettings {
  lower?: number;
  upper?: number;
  isOppsite?: boolean;
}

interface ColoredValue {
  value?: unknown;
  /** Decides in place of the value. */
  colorValue?: number;
  colorSettings?: ColorSettings;
}

/** Above 0 for the colour of a rise, below 0 for that of a fall, 0 for none. */
export function getColorSign({ value: given, colorValue, colorSettings }: ColoredValue): number {
  if (colorValue !== undefined && Number.isFinite(colorValue)) return colorValue;
  const value = typeof given === 'boolean' ? Number(given) : given;
  if (typeof value !== 'number' || Number.isNaN(value)) return 0;
  if (!colorSettings) return value;
  const { lower, upper, isOppsite } = colorSettings;
  const direction = isOppsite ? -1 : 1;
  if (lower === undefined && upper === undefined) return direction * Math.sign(value);
  if (lower !== undefined && value <= lower) return -direction;
  if (upper !== undefined && value >= upper) return direction;
  return 0;
}
