/** The net value of a fund as if it had reinvested all that it paid out. */
export interface FundRecord {
  date: Date;
  zov_nv_fc?: number | null;
}

/** The close points of an index; "r_cp" has the dividends reinvested, a bond index has "ip" alone. */
export interface IndexRecord {
  date: Date;
  cp?: number | null;
  r_cp?: number | null;
  ip?: number | null;
}

export type IndexMetricsName = 'cp' | 'r_cp';

/** An index multiplied by a weight, to which a yearly rate is added; both are fractions. */
export interface Benchmark {
  indexWeight: number;
  indexFloatingRatio: number;
}
