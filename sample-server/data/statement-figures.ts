import type { QuarterReport } from './reports';
import { getYear } from './reports';

/** What a company reports for a period: flows summed over its quarters, everything else as on its last day. */
export interface Figures extends QuarterReport {
  /** Quarters in the period. */
  quarters: number;
  countShares: () => number;
}

export const FLOWS = [
  'revenue',
  'exports',
  'operatingCost',
  'profit',
  'deductedProfit',
  'operatingCash',
  'dividend',
] as const;

export function getFigures(reports: readonly QuarterReport[], countShares = () => NaN): Figures | undefined {
  const last = reports[reports.length - 1];
  if (!last) return undefined;
  const flows = Object.fromEntries(
    FLOWS.map((flow) => [flow, reports.reduce((sum, report) => sum + report[flow], 0)]),
  ) as Record<(typeof FLOWS)[number], number>;
  return { ...last, ...flows, quarters: reports.length, countShares };
}

/** The last four quarters up to the report at this index. */
export const getYearFigures = (reports: readonly QuarterReport[], index: number): Figures | undefined =>
  getFigures(getYear(reports, index));

type Rule = (figures: Figures) => number;

const partOf =
  (whole: Rule, part: number): Rule =>
  (figures) =>
    whole(figures) * part;
const difference =
  (whole: Rule, part: Rule): Rule =>
  (figures) =>
    whole(figures) - part(figures);
const ratio =
  (part: Rule, whole: Rule): Rule =>
  (figures) =>
    part(figures) / whole(figures);

const getShares: Rule = ({ countShares }) => countShares();
const getStaff: Rule = ({ staff }) => staff;
const partOfStaff =
  (part: number): Rule =>
  ({ staff }) =>
    Math.round(staff * part);

const getRevenue: Rule = ({ revenue }) => revenue;
const getExports: Rule = ({ exports }) => exports;
const getCost: Rule = ({ operatingCost }) => operatingCost;
const getExportCost: Rule = ({ exports, revenue, operatingCost }) => (operatingCost * exports) / revenue;
const getCoreProfit: Rule = ({ deductedProfit }) => deductedProfit * 1.15;
const getTotalProfit: Rule = ({ profit }) => profit * 1.21;
const getNetProfit: Rule = ({ profit }) => profit * 1.03;
const getProfit: Rule = ({ profit }) => profit;
const getDividend: Rule = ({ dividend }) => dividend;
/** All that lies between the gross profit and the core profit. */
const getExpenses: Rule = (figures) => figures.revenue - figures.operatingCost - getCoreProfit(figures);

const getAssets: Rule = ({ assets }) => assets;
const getEquity: Rule = ({ equity }) => equity;
/** With that of other shareholders in the subsidiaries. */
const getOwnersEquity: Rule = ({ equity }) => equity * 1.04;
const getLiabilities = difference(getAssets, getOwnersEquity);

const getDepreciation: Rule = ({ revenue }) => 0.035 * revenue;
/** What customers paid, with the tax on it. */
const getReceipts: Rule = ({ revenue, operatingCash }) => revenue + 0.3 * operatingCash;
const getOperatingFlow: Rule = ({ operatingCash }) => operatingCash;
const getInvestingFlow: Rule = ({ operatingCash, revenue }) => -0.35 * operatingCash - 0.04 * revenue;
const getFinancingFlow: Rule = ({ profit, revenue }) => 0.03 * revenue - 0.3 * profit;
const getNetFlow: Rule = (figures) => getOperatingFlow(figures) + getInvestingFlow(figures) + getFinancingFlow(figures);

const [SALES, ADMINISTRATION, RESEARCH, FINANCE] = [0.35, 0.31, 0.24, 0.06];

const perYear = ({ quarters }: Figures, value: number): number => (value * 4) / quarters;

/** Who lends dear, lends to those who may not pay. */
const getBadLoans: Rule = (figures) => 0.28 * perYear(figures, figures.revenue);

/** The items that other pages show as well, and the ratios that the formulas of the app don't tell. */
const RULES: (readonly [rule: Rule, ...items: string[]])[] = [
  [getRevenue, 'ps.toi', 'ps.oi'],
  [difference(getRevenue, getCost), 'ps.gp'],
  [getTotalProfit, 'ps.op', 'ps.tp'],
  [getCost, 'ps.oc'],
  [(figures) => figures.operatingCost + getExpenses(figures), 'ps.toc'],
  [partOf(getExpenses, 1 - SALES - ADMINISTRATION - RESEARCH - FINANCE), 'ps.tas'],
  [partOf(getExpenses, SALES), 'ps.se'],
  [partOf(getExpenses, ADMINISTRATION), 'ps.ae'],
  [partOf(getExpenses, RESEARCH), 'ps.rade'],
  [partOf(getExpenses, FINANCE), 'ps.fe'],
  [difference(getTotalProfit, getCoreProfit), 'ps.oic'],
  [difference(getRevenue, getTotalProfit), 'ps.oe'],
  [partOf(getExpenses, SALES + ADMINISTRATION), 'ps.sgnae'],
  [difference(getRevenue, getExports), 'ps.d_oi'],
  [getExports, 'ps.o_oi'],
  [difference(getCost, getExportCost), 'ps.d_oc'],
  [getExportCost, 'ps.o_oc'],
  [difference(getTotalProfit, getNetProfit), 'ps.ite'],
  [getNetProfit, 'ps.np', 'ps.npfco', 'ps.tci', 'cfs.np'],
  [getProfit, 'ps.npatshaoehopc', 'ps.npatoshopc', 'ps.tciatshaoehopc', 'ps.tciatoshopc'],
  [difference(getNetProfit, getProfit), 'ps.npatmsh', 'ps.tciatmsh'],
  [({ deductedProfit }) => deductedProfit, 'ps.npadnrpatoshaopc'],
  [partOf(getTotalProfit, 1.04), 'ps.nonifrs_op'],
  [partOf(getProfit, 1.05), 'ps.nonifrs_opatoehopc'],
  [getDividend, 'ps.da', 'ps.da_om'],
  [ratio(getDividend, getProfit), 'ps.d_np_r'],
  [ratio(getProfit, getShares), 'ps.beps', 'ps.deps'],
  [(figures) => perYear(figures, figures.deductedProfit) / figures.equity, 'ps.wdroe'],
  [(figures) => perYear(figures, figures.profit) / figures.equity, 'ps.wroe'],
  [(figures) => (figures.profit * 1.1) / (figures.equity + getLiabilities(figures) * 0.38), 'm.roic'],
  [(figures) => getTotalProfit(figures) / (figures.equity + getLiabilities(figures) * 0.28), 'm.roc'],
  [getReceipts, 'cfs.crfscapls'],
  [getOperatingFlow, 'cfs.ncffoa'],
  [getInvestingFlow, 'cfs.ncffia'],
  [getFinancingFlow, 'cfs.ncfffa'],
  [partOf(getReceipts, 1.04), 'cfs.stciffoa'],
  [difference(partOf(getReceipts, 1.04), getOperatingFlow), 'cfs.stcoffoa'],
  [partOf(getRevenue, 0.1), 'cfs.stcifia'],
  [difference(partOf(getRevenue, 0.1), getInvestingFlow), 'cfs.stcoffia'],
  [partOf(getRevenue, 0.3), 'cfs.stcifffa'],
  [difference(partOf(getRevenue, 0.3), getFinancingFlow), 'cfs.stcofffa'],
  [getDepreciation, 'cfs.dofx_dooaga_dopba'],
  [(figures) => figures.operatingCash - getNetProfit(figures) - getDepreciation(figures), 'cfs.iiop'],
  [getNetFlow, 'cfs.niicace'],
  [partOf(getAssets, 0.15), 'cfs.bocaceatpe'],
  [difference(partOf(getAssets, 0.15), getNetFlow), 'cfs.bocaceatpb'],
  [partOf(getRevenue, 0.04), 'cfs.cpfpfiaolta'],
  [getAssets, 'bs.ta'],
  [partOf(getAssets, 0.55), 'bs.tca'],
  [partOf(getAssets, 0.16), 'bs.cabb'],
  [partOf(getAssets, 0.45), 'bs.tnca'],
  [getLiabilities, 'bs.tl'],
  [partOf(getLiabilities, 0.72), 'bs.tcl'],
  [partOf(getLiabilities, 0.28), 'bs.tncl'],
  [getShares, 'bs.sc', 'bs.tsc'],
  [partOf(getEquity, 1.4), 'bs.ev'],
  [partOf(getEquity, 0.9), 'bs.evolahib'],
  [partOf(getEquity, 0.75), 'bs.evolib', 'bs.ccap'],
  [partOf(getEquity, 0.15), 'bs.evohib', 'bs.pc_snc'],
  [partOf(getEquity, 1.05), 'bs.acap'],
  [partOf(getEquity, 0.5), 'bs.mcap'],
  [partOf(getEquity, 0.7), 'bs.pc_nc'],
  [partOf(getEquity, 0.55), 'bs.pc_cnc'],
  [partOf(getEquity, 0.32), 'bs.pc_trcr'],
  [partOf(getEquity, 2.35), 'bs.pc_l'],
  [partOf(getAssets, 0.62), 'bs.trwa'],
  [partOf(getAssets, 0.55), 'bs.tlaatc'],
  [partOf(getAssets, 0.535), 'bs.laatc'],
  [partOf(getAssets, 0.68), 'bs.cd'],
  [getBadLoans, 'bs.npl'],
  [partOf(getBadLoans, 1.1), 'bs.tol'],
  [partOf(getBadLoans, 0.62), 'bs.lofmt3m'],
  [partOf(getBadLoans, 0.23), 'bs.rl'],
  [partOf(getBadLoans, 0.08), 'bs.rlofmt90d'],
  [partOf(getAssets, 0.0165), 'bs.llr'],
  [getOwnersEquity, 'bs.toe'],
  [difference(getOwnersEquity, getEquity), 'bs.etmsh'],
  [getEquity, 'bs.tetshaoehopc', 'bs.tetoshopc', 'bs.pc_na'],
  [ratio(getEquity, getShares), 'bs.tetoshopc_ps'],
  [({ goodwill }) => goodwill, 'bs.gw'],
  [({ shareholders }) => shareholders, 'bs.shn', 'bs.shn_om'],
  [getStaff, 'bs.ep_stn'],
  [ratio(getRevenue, getStaff), 'm.toi_pc', 'm.oi_pc'],
  [ratio(getNetProfit, getStaff), 'm.np_pc'],
  [ratio(partOf(getRevenue, 0.11), getStaff), 'm.s_pc'],
  [partOfStaff(0.004), 'bs.ep_pn'],
  [partOfStaff(0.071), 'bs.ep_mn'],
  [partOfStaff(0.36), 'bs.ep_bn'],
  [partOfStaff(0.27), 'bs.ep_jcn'],
  [partOfStaff(0.295), 'bs.ep_hsabn'],
  [partOfStaff(0.52), 'bs.ep_psn'],
  [partOfStaff(0.11), 'bs.ep_spn'],
  [partOfStaff(0.22), 'bs.ep_tsn'],
  [partOfStaff(0.03), 'bs.ep_fon'],
  [partOfStaff(0.1), 'bs.ep_asn'],
  [partOfStaff(0.02), 'bs.ep_osn'],
  [() => 0, 'bs.is', 'cfs.iocacedtfier'],
];

export const KNOWN_FIGURES: Partial<Record<string, Rule>> = Object.fromEntries(
  RULES.flatMap(([rule, ...items]) => items.map((item) => [item, rule])),
);

/** Ratios of banks, brokers and insurers that keep to a usual level. */
export const USUAL_LEVELS: Partial<Record<string, number>> = {
  ct1car: 0.105,
  t1car: 0.12,
  car: 0.15,
  nim: 0.0175,
  nis: 0.0165,
  pc_rcr: 2.2,
  pc_clr: 0.18,
  pc_lcr: 2,
  pc_nsfr: 1.5,
  pc_nc_na_r: 0.7,
  pc_nc_l_r: 0.3,
  pc_na_l_r: 0.42,
  pc_pesaid_nc_r: 0.15,
  pc_pnesaid_nc_r: 1.9,
  coresr: 1.5,
  compsr: 2.1,
};

/** The items that are large parts of most statements, or of one kind, by their size; below 0 what is taken off. */
const SIZES: Record<string, string[]> = {
  '60': ['fiaac', 'nii', 'pi', 'ppl'],
  '40': ['ep', 'iiicr', 'cpfpcarls'],
  '30': ['cabwcb', 'diafvtoci', 'dapfbaofi', 'ce'],
  '20': ['fa', 'ppe', 'rtp', 'fiafvtpol', 'ii', 'crfl', 'cpfbrp'],
  '10': ['i', 'nraar', 'npaap', 'ltl', 'nfaci', 'faci', 'baae', 'faceoio', 'ieife', 'cptofe', 'crfii', 'cpfi'],
  '8': ['capr', 'ivi', 'bank cilor', 'security nii'],
  '5': ['ar', 'ap', 'cl', 'stl', 'bp', 'surr', 's', 'nfifb', 'cpft', 'cpfdapdoi'],
  '3': ['ia', 'cip', 'iifb', 'nifaci', 'nfifib', 'nfifam'],
  '-1': ['face', 'pctri', 'ciupr', 'iefb', 'niface', 'crcfri', 'irrcfri', 'arfri', 'nrifefrich', 'ercfri', 'iiife'],
  '-9': ['ie'],
};

export const MAIN_PARTS: Partial<Record<string, number>> = Object.fromEntries(
  Object.entries(SIZES).flatMap(([size, items]) => items.map((item) => [item, Number(size)])),
);
