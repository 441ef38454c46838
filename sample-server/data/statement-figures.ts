import type { QuarterReport } from './reports';

/** What a company reports for a period: flows summed over its quarters, stocks as on its last day. */
export interface Figures extends Omit<QuarterReport, 'day' | 'publishDay' | 'quarter' | 'year'> {
  /** Quarters in the period. */
  quarters: number;
  shares: number;
  staff: number;
}

const FLOWS = ['revenue', 'operatingCost', 'profit', 'deductedProfit', 'operatingCash', 'dividend'] as const;

export function getFigures(reports: readonly QuarterReport[], shares: number): Figures | undefined {
  const last = reports[reports.length - 1];
  if (!last) return undefined;
  const { assets, equity, goodwill } = last;
  const flows = Object.fromEntries(
    FLOWS.map((flow) => [flow, reports.reduce((sum, report) => sum + report[flow], 0)]),
  ) as Record<(typeof FLOWS)[number], number>;
  const staff = Math.round((last.revenue * 4) / 1.6e6 / 1.05 ** (last.year - 2010)) + 40;
  return { ...flows, assets, equity, goodwill, quarters: reports.length, shares, staff };
}

type Rule = (figures: Figures) => number;

const share =
  (part: number): Rule =>
  ({ staff }) =>
    Math.round(staff * part);
const perYear = ({ quarters }: Figures, value: number): number => (value * 4) / quarters;

/** The metrics that other pages show as well; all others are made up by their kind. */
export const KNOWN_FIGURES: Partial<Record<string, Rule>> = {
  'ps.toi': ({ revenue }) => revenue,
  'ps.oi': ({ revenue }) => revenue,
  'ps.gp': ({ revenue, operatingCost }) => revenue - operatingCost,
  'ps.op': ({ profit }) => profit * 1.21,
  'ps.cp': ({ deductedProfit }) => deductedProfit * 1.15,
  'ps.np': ({ profit }) => profit * 1.03,
  'ps.npatoshopc': ({ profit }) => profit,
  'ps.npadnrpatoshaopc': ({ deductedProfit }) => deductedProfit,
  'ps.npadnrpatoshaopc_npatoshopc_r': ({ profit, deductedProfit }) => deductedProfit / profit,
  'ps.da': ({ dividend }) => dividend,
  'ps.da_om': ({ dividend }) => dividend * 0.96,
  // In some years nobody raises money.
  'ps.fa_om': ({ profit, equity }) => Math.max(0, Math.round(profit * 0.5 * Math.sin(equity))),
  'ps.beps': ({ profit, shares }) => profit / shares,
  'ps.gp_m': ({ revenue, operatingCost }) => (revenue - operatingCost) / revenue,
  'ps.np_s_r': ({ revenue, profit }) => (profit * 1.03) / revenue,
  'm.np_s_r': ({ revenue, profit }) => (profit * 1.03) / revenue,
  'ps.op_s_r': ({ revenue, profit }) => (profit * 1.21) / revenue,
  'ps.wdroe': (figures) => perYear(figures, figures.deductedProfit) / figures.equity,
  'm.wroe': (figures) => perYear(figures, figures.profit) / figures.equity,
  'm.roe': (figures) => (figures.profit * 1.03) / figures.equity,
  'm.roe_atoshaopc': (figures) => figures.profit / figures.equity,
  'm.roe_adnrpatoshaopc': (figures) => figures.deductedProfit / figures.equity,
  'm.roa': (figures) => (figures.profit * 1.03) / figures.assets,
  'm.l': ({ assets, equity }) => assets / equity,
  'm.ta_to': ({ assets, revenue }) => revenue / assets,
  'm.tl_ta_r': ({ assets, equity }) => 1 - equity / assets,
  'cfs.ncffoa': ({ operatingCash }) => operatingCash,
  'cfs.ncffia': ({ operatingCash, revenue }) => -0.35 * operatingCash - 0.04 * revenue,
  'cfs.ncfffa': ({ profit, revenue }) => 0.03 * revenue - 0.3 * profit,
  'm.fcf': ({ operatingCash, revenue }) => operatingCash - 0.04 * revenue,
  'm.ncffoa_np_r': ({ operatingCash, profit }) => operatingCash / (profit * 1.03),
  'm.ncffoa_op_r': ({ operatingCash, profit }) => operatingCash / (profit * 1.21),
  'bs.ta': ({ assets }) => assets,
  'bs.tl': ({ assets, equity }) => assets - equity,
  'bs.toe': ({ equity }) => equity * 1.04,
  'bs.tetoshopc': ({ equity }) => equity,
  'bs.gw': ({ goodwill }) => goodwill,
  'bs.shn': ({ staff }) => staff * 11,
  'bs.ep_stn': ({ staff }) => staff,
  'm.ep_stn': ({ staff }) => staff,
  'm.toi_pc': ({ revenue, staff }) => revenue / staff,
  'm.oi_pc': ({ revenue, staff }) => revenue / staff,
  'm.np_pc': ({ profit, staff }) => (profit * 1.03) / staff,
  'm.s_pc': ({ revenue, staff }) => (0.11 * revenue) / staff,
  'bs.ep_pn': share(0.004),
  'bs.ep_mn': share(0.071),
  'bs.ep_bn': share(0.36),
  'bs.ep_jcn': share(0.27),
  'bs.ep_hsabn': share(0.295),
  'bs.ep_psn': share(0.52),
  'bs.ep_spn': share(0.11),
  'bs.ep_tsn': share(0.22),
  'bs.ep_fon': share(0.03),
  'bs.ep_asn': share(0.12),
  'bs.ep_osn': () => 0,
};
