const RISING = '255, 39, 40';
const FALLING = '44, 160, 44';

/** The colours of a bar by the sign of its value. */
export function signedColors(value: number | null | undefined): { backgroundColor: string; borderColor: string } {
  const color = Number(value) < 0 ? FALLING : RISING;
  return { backgroundColor: `rgba(${color}, 0.75)`, borderColor: `rgba(${color}, 0.95)` };
}
