import { findInsertion } from '@/utils/findInsertion';

import { round } from './random';

/** Negative ratios count as dearer than any positive one: positives, zeros, negatives, each ascending. */
const getRank = (value: number): number => (value > 0 ? value : value === 0 ? 1e15 : 2e15 + value);

/** Keeps the values of a growing series in rank order, so that each day's quantiles are cheap. */
export class RankedValues {
  private readonly values: number[];

  constructor(values: number[] = []) {
    this.values = [...values].sort((a, b) => getRank(a) - getRank(b));
  }

  add(value: number): void {
    this.values.splice(this.findIndex(value), 0, value);
  }

  remove(value: number): void {
    this.values.splice(this.findIndex(value), 1);
  }

  private findIndex(value: number): number {
    return findInsertion(this.values, (known) => getRank(known) < getRank(value));
  }

  private getQuantile(share: number): number | undefined {
    return this.values[Math.floor(share * (this.values.length - 1) + 0.5)];
  }

  /** The statistics of the series when this is its newest value. */
  summarise(current: number): Record<string, number | undefined> {
    const positives = this.values.filter((value) => value > 0);
    const regular = positives.length ? positives : this.values;
    return {
      cv: current,
      ...this.getLines(current),
      minv: this.values[0],
      maxv: this.values[this.values.length - 1],
      avgv: round(regular.reduce((sum, value) => sum + value, 0) / regular.length),
    };
  }

  getLines(current: number): Record<string, number | undefined> {
    return {
      cvpos: this.values.length > 1 ? round(this.findIndex(current) / (this.values.length - 1), 6) : undefined,
      q8v: this.getQuantile(0.8),
      q5v: this.getQuantile(0.5),
      q2v: this.getQuantile(0.2),
    };
  }
}
