/** Repeatable numbers in [0, 1) that can be read in any order: the same seed gives the same data at every start. */
export function createNoise(seed: number | string): (index: number) => number {
  const start = [...String(seed)].reduce((hash, char) => Math.imul(hash ^ char.charCodeAt(0), 16777619), 2166136261);
  return (index) => {
    const state = (start + Math.imul(index + 1, 0x6d2b79f5)) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

/** The same numbers one after another. */
export function createRandom(seed: number | string): () => number {
  const noise = createNoise(seed);
  let index = 0;
  return () => noise(index++);
}

/** About normally distributed around 0 with deviation 1. */
export function nextGaussian(random: () => number): number {
  return (random() + random() + random() + random() + random() + random() - 3) * Math.SQRT2;
}

/** The same in any order. */
export function createGaussian(seed: number | string): (index: number) => number {
  const noise = createNoise(seed);
  return (index) => {
    let place = index * 6;
    return nextGaussian(() => noise(place++));
  };
}

const OCTAVES = 10;
/** Makes the steps of the sum about 1. */
const OCTAVE_SIZE = 1.725;
/** So many values are worked out at once. */
const RUN = 64;

/** A value that wanders around 0 with steps of about 1 and returns within years; days in order are the quickest to read. */
export function createWander(seed: number | string): (index: number) => number {
  const noise = createNoise(seed);
  const values = new Float64Array(RUN);
  let start = -1;
  return (index) => {
    const place = index % RUN;
    if (index - place !== start) {
      start = index - place;
      fillWander(values, start, noise);
    }
    return values[place]! * OCTAVE_SIZE;
  };
}

/** Adds up waves, each twice as long as the one before. */
function fillWander(values: Float64Array, start: number, noise: (index: number) => number): void {
  values.fill(0);
  for (let octave = 0, length = 1; octave < OCTAVES; octave++, length *= 2) {
    const height = Math.sqrt(length);
    let step = Math.floor(start / length);
    let [from, to] = [noise(step * OCTAVES + octave), noise((step + 1) * OCTAVES + octave)];
    let passed = start % length;
    for (let place = 0; place < RUN; place++, passed++) {
      if (passed === length) {
        step++;
        passed = 0;
        from = to;
        to = noise((step + 1) * OCTAVES + octave);
      }
      values[place]! += (from + (to - from) * (passed / length) - 0.5) * height;
    }
  }
}

export function pick<T>(random: () => number, list: readonly T[]): T {
  return list[Math.floor(random() * list.length)] as T;
}

export function round(value: number, decimals = 4): number {
  const scale = 10 ** decimals;
  return Math.round(value * scale) / scale;
}
