import type { QuarterReport } from './reports';

/** What a company reports for a period: flows summed over its quarters, everything else as on its last day. */
export interface Figures extends QuarterReport {
  /** Quarters in the period. */
  quarters: number;
  countShares: () => number;
}

const FLOWS = ['revenue', 'operatingCost', 'profit', 'deductedProfit', 'operatingCash', 'dividend'] as const;

export function getFigures(reports: readonly QuarterReport[], countShares = () => NaN): Figures | undefined {
  const last = reports[reports.length - 1];
  if (!last) return undefined;
  const flows = Object.fromEntries(
    FLOWS.map((flow) => [flow, reports.reduce((sum, report) => sum + report[flow], 0)]),
  ) as Record<(typeof FLOWS)[number], number>;
  return { ...last, ...flows, quarters: reports.length, countShares };
}

type Rule = (figures: Figures) => number;

const share =
  (part: number): Rule =>
  ({ staff }) =>
    Math.round(staff * part);
const partOf =
  (whole: Rule, part: number): Rule =>
  (figures) =>
    whole(figures) * part;
const ratio =
  (part: Rule, whole: Rule): Rule =>
  (figures) =>
    part(figures) / whole(figures);

const getRevenue: Rule = ({ revenue }) => revenue;
const getAssets: Rule = ({ assets }) => assets;
/** With that of other shareholders in the subsidiaries. */
const getOwnersEquity: Rule = ({ equity }) => equity * 1.04;
const getLiabilities: Rule = (figures) => figures.assets - getOwnersEquity(figures);
const getCoreProfit: Rule = ({ deductedProfit }) => deductedProfit * 1.15;
const getTotalProfit: Rule = ({ profit }) => profit * 1.21;
const getNetProfit: Rule = ({ profit }) => profit * 1.03;
/** All that lies between the gross profit and the core profit. */
const getExpenses: Rule = (figures) => figures.revenue - figures.operatingCost - getCoreProfit(figures);
/** What customers paid, with the tax on it. */
const getReceipts: Rule = ({ revenue, operatingCash }) => revenue + 0.3 * operatingCash;

const [SALES, ADMINISTRATION, RESEARCH, FINANCE] = [0.35, 0.31, 0.24, 0.06];

const perYear = ({ quarters }: Figures, value: number): number => (value * 4) / quarters;

/** The items that other pages show as well, and the ratios that the formulas of the app don't tell. */
export const KNOWN_FIGURES: Partial<Record<string, Rule>> = {
  'ps.toi': ({ revenue }) => revenue,
  'ps.oi': ({ revenue }) => revenue,
  'ps.gp': ({ revenue, operatingCost }) => revenue - operatingCost,
  'ps.op': getTotalProfit,
  'ps.cp': getCoreProfit,
  'ps.cp_r': ratio(getCoreProfit, getRevenue),
  'ps.oc': ({ operatingCost }) => operatingCost,
  'ps.toc': (figures) => figures.operatingCost + getExpenses(figures),
  'ps.tas': partOf(getExpenses, 1 - SALES - ADMINISTRATION - RESEARCH - FINANCE),
  'ps.se': partOf(getExpenses, SALES),
  'ps.ae': partOf(getExpenses, ADMINISTRATION),
  'ps.rade': partOf(getExpenses, RESEARCH),
  'ps.fe': partOf(getExpenses, FINANCE),
  'ps.oe_r': ratio(partOf(getExpenses, SALES + ADMINISTRATION + RESEARCH), getRevenue),
  'ps.foe_r': ratio(partOf(getExpenses, SALES + ADMINISTRATION + RESEARCH + FINANCE), getRevenue),
  'ps.tp': getTotalProfit,
  'ps.ite': ({ profit }) => profit * 0.18,
  'ps.np': getNetProfit,
  'ps.npfco': getNetProfit,
  'ps.npfdco': () => 0,
  'ps.npatshaoehopc': ({ profit }) => profit,
  'ps.npatmsh': (figures) => getNetProfit(figures) - figures.profit,
  'ps.tci': getNetProfit,
  'ps.tciatshaoehopc': ({ profit }) => profit,
  'ps.tciatoshopc': ({ profit }) => profit,
  'ps.tciatmsh': (figures) => getNetProfit(figures) - figures.profit,
  'ps.natooci': () => 0,
  'ps.npatoshopc': ({ profit }) => profit,
  'ps.npadnrpatoshaopc': ({ deductedProfit }) => deductedProfit,
  'ps.da': ({ dividend }) => dividend,
  'ps.d_np_r': ({ profit, dividend }) => dividend / profit,
  'ps.da_om': ({ dividend }) => dividend,
  'ps.beps': ({ profit, countShares }) => profit / countShares(),
  'ps.deps': ({ profit, countShares }) => profit / countShares(),
  'ps.gp_m': ({ revenue, operatingCost }) => (revenue - operatingCost) / revenue,
  'ps.wdroe': (figures) => perYear(figures, figures.deductedProfit) / figures.equity,
  'ps.wroe': (figures) => perYear(figures, figures.profit) / figures.equity,
  'm.roic': (figures) => (figures.profit * 1.1) / (figures.equity + getLiabilities(figures) * 0.38),
  'm.roc': (figures) => getTotalProfit(figures) / (figures.equity + getLiabilities(figures) * 0.28),
  'cfs.crfscapls': getReceipts,
  'cfs.ncffoa': ({ operatingCash }) => operatingCash,
  'cfs.ncffia': ({ operatingCash, revenue }) => -0.35 * operatingCash - 0.04 * revenue,
  'cfs.ncfffa': ({ profit, revenue }) => 0.03 * revenue - 0.3 * profit,
  'cfs.cpfpfiaolta': ({ revenue }) => 0.04 * revenue,
  'm.lwi_ta_r': ratio(partOf(getLiabilities, 0.38), getAssets),
  'm.lv_r': ratio(partOf(getAssets, 0.92), getLiabilities),
  'm.q_r': ratio(partOf(getAssets, 0.39), partOf(getLiabilities, 0.72)),
  'bs.ta': getAssets,
  'bs.tca': partOf(getAssets, 0.55),
  'bs.cabb': partOf(getAssets, 0.16),
  'bs.tnca': partOf(getAssets, 0.45),
  'bs.fa': partOf(getAssets, 0.24),
  'bs.tl': getLiabilities,
  'bs.tcl': partOf(getLiabilities, 0.72),
  'bs.tncl': partOf(getLiabilities, 0.28),
  'bs.lwi': partOf(getLiabilities, 0.38),
  'bs.tsc': ({ countShares }) => countShares(),
  'bs.toe': getOwnersEquity,
  'bs.etmsh': (figures) => getOwnersEquity(figures) - figures.equity,
  'bs.tetshaoehopc': ({ equity }) => equity,
  'bs.tetoshopc': ({ equity }) => equity,
  'bs.tetoshopc_ps': ({ equity, countShares }) => equity / countShares(),
  'bs.gw': ({ goodwill }) => goodwill,
  'bs.shn': ({ shareholders }) => shareholders,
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

/** Ratios of banks, brokers and insurers that keep to a usual level. */
export const USUAL_LEVELS: Partial<Record<string, number>> = {
  'm.ct1car': 0.105,
  'm.t1car': 0.12,
  'm.car': 0.15,
  'm.nim': 0.0175,
  'm.nis': 0.0165,
  'm.laatc_cd_r': 0.8,
  'm.npl_tlaatc_r': 0.013,
  'm.llr_npl_r': 2.3,
  'm.llr_tlaatc_r': 0.03,
  'm.tol_tlaatc_r': 0.014,
  'm.lofmt3m_tlaatc_r': 0.008,
  'm.rl_tlaatc_r': 0.003,
  'm.rlofmt90d_tlaatc_r': 0.001,
  'm.rorwa': 0.012,
  'ps.c_i_r': 0.29,
  'm.pc_rcr': 2.2,
  'm.pc_clr': 0.18,
  'm.pc_lcr': 2,
  'm.pc_nsfr': 1.5,
  'm.pc_nc_na_r': 0.7,
  'm.pc_nc_l_r': 0.3,
  'm.pc_na_l_r': 0.42,
  'm.pc_pesaid_nc_r': 0.15,
  'm.pc_pnesaid_nc_r': 1.9,
  'bs.coresr': 1.5,
  'bs.compsr': 2.1,
};
