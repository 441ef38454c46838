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
const nothing: Rule = () => 0;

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
export const KNOWN_FIGURES: Partial<Record<string, Rule>> = {
  'ps.toi': getRevenue,
  'ps.oi': getRevenue,
  'ps.gp': difference(getRevenue, getCost),
  'ps.op': getTotalProfit,
  'ps.cp': getCoreProfit,
  'ps.cp_r': ratio(getCoreProfit, getRevenue),
  'ps.oc': getCost,
  'ps.toc': (figures) => figures.operatingCost + getExpenses(figures),
  'ps.tas': partOf(getExpenses, 1 - SALES - ADMINISTRATION - RESEARCH - FINANCE),
  'ps.se': partOf(getExpenses, SALES),
  'ps.ae': partOf(getExpenses, ADMINISTRATION),
  'ps.rade': partOf(getExpenses, RESEARCH),
  'ps.fe': partOf(getExpenses, FINANCE),
  'ps.oe_r': ratio(partOf(getExpenses, SALES + ADMINISTRATION + RESEARCH), getRevenue),
  'ps.foe_r': ratio(partOf(getExpenses, SALES + ADMINISTRATION + RESEARCH + FINANCE), getRevenue),
  'ps.oic': difference(getTotalProfit, getCoreProfit),
  'ps.oe': difference(getRevenue, getTotalProfit),
  'ps.sgnae': partOf(getExpenses, SALES + ADMINISTRATION),
  'ps.d_oi': difference(getRevenue, getExports),
  'ps.o_oi': getExports,
  'ps.d_oc': difference(getCost, getExportCost),
  'ps.o_oc': getExportCost,
  'ps.tp': getTotalProfit,
  'ps.ite': difference(getTotalProfit, getNetProfit),
  'ps.np': getNetProfit,
  'ps.npfco': getNetProfit,
  'ps.npatshaoehopc': getProfit,
  'ps.npatmsh': difference(getNetProfit, getProfit),
  'ps.tci': getNetProfit,
  'ps.tciatshaoehopc': getProfit,
  'ps.tciatoshopc': getProfit,
  'ps.tciatmsh': difference(getNetProfit, getProfit),
  'ps.npatoshopc': getProfit,
  'ps.npadnrpatoshaopc': ({ deductedProfit }) => deductedProfit,
  'ps.da': getDividend,
  'ps.d_np_r': ratio(getDividend, getProfit),
  'ps.da_om': getDividend,
  'ps.beps': ratio(getProfit, getShares),
  'ps.deps': ratio(getProfit, getShares),
  'ps.wdroe': (figures) => perYear(figures, figures.deductedProfit) / figures.equity,
  'ps.wroe': (figures) => perYear(figures, figures.profit) / figures.equity,
  'm.roic': (figures) => (figures.profit * 1.1) / (figures.equity + getLiabilities(figures) * 0.38),
  'm.roc': (figures) => getTotalProfit(figures) / (figures.equity + getLiabilities(figures) * 0.28),
  'cfs.crfscapls': getReceipts,
  'cfs.ncffoa': getOperatingFlow,
  'cfs.ncffia': getInvestingFlow,
  'cfs.ncfffa': getFinancingFlow,
  'cfs.stciffoa': partOf(getReceipts, 1.04),
  'cfs.stcoffoa': difference(partOf(getReceipts, 1.04), getOperatingFlow),
  'cfs.stcifia': partOf(getRevenue, 0.1),
  'cfs.stcoffia': difference(partOf(getRevenue, 0.1), getInvestingFlow),
  'cfs.stcifffa': partOf(getRevenue, 0.3),
  'cfs.stcofffa': difference(partOf(getRevenue, 0.3), getFinancingFlow),
  'cfs.np': getNetProfit,
  'cfs.dofx_dooaga_dopba': getDepreciation,
  'cfs.iiop': (figures) => figures.operatingCash - getNetProfit(figures) - getDepreciation(figures),
  'cfs.niicace': getNetFlow,
  'cfs.iocacedtfier': nothing,
  'cfs.bocaceatpe': partOf(getAssets, 0.15),
  'cfs.bocaceatpb': difference(partOf(getAssets, 0.15), getNetFlow),
  'cfs.cpfpfiaolta': partOf(getRevenue, 0.04),
  'bs.ta': getAssets,
  'bs.tca': partOf(getAssets, 0.55),
  'bs.cabb': partOf(getAssets, 0.16),
  'bs.tnca': partOf(getAssets, 0.45),
  'bs.tl': getLiabilities,
  'bs.tcl': partOf(getLiabilities, 0.72),
  'bs.tncl': partOf(getLiabilities, 0.28),
  'bs.sc': getShares,
  'bs.is': nothing,
  'bs.shn_om': ({ shareholders }) => shareholders,
  'bs.ev': partOf(getEquity, 1.4),
  'bs.trwa': partOf(getAssets, 0.62),
  'bs.tlaatc': partOf(getAssets, 0.55),
  'bs.laatc': partOf(getAssets, 0.535),
  'bs.cd': partOf(getAssets, 0.68),
  'bs.npl': getBadLoans,
  'bs.tol': partOf(getBadLoans, 1.1),
  'bs.lofmt3m': partOf(getBadLoans, 0.62),
  'bs.rl': partOf(getBadLoans, 0.23),
  'bs.rlofmt90d': partOf(getBadLoans, 0.08),
  'bs.llr': partOf(getAssets, 0.0165),
  'bs.tsc': getShares,
  'bs.toe': getOwnersEquity,
  'bs.etmsh': difference(getOwnersEquity, getEquity),
  'bs.tetshaoehopc': getEquity,
  'bs.tetoshopc': getEquity,
  'bs.tetoshopc_ps': ratio(getEquity, getShares),
  'bs.gw': ({ goodwill }) => goodwill,
  'bs.shn': ({ shareholders }) => shareholders,
  'bs.ep_stn': getStaff,
  'm.toi_pc': ratio(getRevenue, getStaff),
  'm.oi_pc': ratio(getRevenue, getStaff),
  'm.np_pc': ratio(getNetProfit, getStaff),
  'm.s_pc': ratio(partOf(getRevenue, 0.11), getStaff),
  'bs.ep_pn': partOfStaff(0.004),
  'bs.ep_mn': partOfStaff(0.071),
  'bs.ep_bn': partOfStaff(0.36),
  'bs.ep_jcn': partOfStaff(0.27),
  'bs.ep_hsabn': partOfStaff(0.295),
  'bs.ep_psn': partOfStaff(0.52),
  'bs.ep_spn': partOfStaff(0.11),
  'bs.ep_tsn': partOfStaff(0.22),
  'bs.ep_fon': partOfStaff(0.03),
  'bs.ep_asn': partOfStaff(0.12),
  'bs.ep_osn': nothing,
};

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

/** The parts of a statement that are large in most companies, or in those with such statements; below 0 what is taken off. */
export const MAIN_PARTS: Partial<Record<string, number>> = {
  i: 10,
  fa: 20,
  nraar: 10,
  ar: 6,
  ppe: 20,
  ia: 3,
  cip: 3,
  npaap: 10,
  ap: 6,
  cl: 4,
  stl: 4,
  ltl: 10,
  bp: 4,
  capr: 8,
  surr: 4,
  rtp: 20,
  // Of banks
  cabwcb: 30,
  fiafvtpol: 20,
  fiaac: 60,
  diafvtoci: 30,
  dapfbaofi: 30,
  // Of results
  nii: 60,
  ii: 20,
  ie: -9,
  nfaci: 12,
  faci: 12,
  face: -2,
  ivi: 8,
  baae: 10,
  'bank cilor': 8,
  'security nii': 8,
  nfifb: 6,
  nfifib: 2,
  nfifam: 2,
  ep: 40,
  pi: 60,
  pctri: -2,
  ciupr: -1,
  iifb: 3,
  iefb: -1,
  nifaci: 3,
  niface: -1,
  s: 4,
  ce: 30,
  crcfri: -1,
  iiicr: 40,
  irrcfri: -1,
  faceoio: 10,
  arfri: -0.5,
  nrifefrich: -0.5,
  ercfri: -0.5,
  ieife: 10,
  iiife: -1,
  // Of cash flows
  cpfpcarls: 40,
  cptofe: 10,
  cpft: 5,
  crfii: 10,
  cpfi: 10,
  crfl: 20,
  cpfbrp: 20,
  cpfdapdoi: 5,
};
