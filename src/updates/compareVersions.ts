const parse = (version: string): number[] => {
  const parts = version.split('.').map(Number);
  if (parts.length !== 3 || parts.some(Number.isNaN)) throw new Error(`Invalid version: ${version}`);
  return parts;
};

/** Whether a version, written major.minor.patch, is greater than another. */
export function isNewerVersion(version: string, current: string): boolean {
  const [left, right] = [parse(version), parse(current)];
  const index = left.findIndex((part, place) => part !== right[place]);
  return index >= 0 && (left[index] as number) > (right[index] as number);
}
