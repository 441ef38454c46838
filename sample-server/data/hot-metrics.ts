import type { AreaCode, DisplayType } from '@/constants';
import { HOT_METRICS_CONFIG } from '@/metrics/HOT_METRICS_CONFIG';
import type { HotMetricsGroupTable, NamedMetricsDefinition } from '@/metrics/types';
import { getHotMetricsGroupList } from '@/metrics/getHotMetricsGroupList';

import { toWireDate } from './calendar';
import type { PriceRow } from './PriceRow';
import { readPriceSeries } from './price-series';
import { createRandom, nextGaussian, round } from './random';
import { withFundFlows } from './index-fund-flows';
import { readStoredMetrics, storeMetrics } from './metrics-store';
import type { RankedMetrics } from './own-metrics';
import { getOwnMetrics } from './own-metrics';
import type { AnySecurity } from './securities';
import type { Span } from './series';
import { findSpanBase, getVolatility } from './series';

interface Source {
  rows: PriceRow[];
  last: PriceRow;
  areaCode: AreaCode;
}

type Rule = (source: Source, span: Span) => number | string | null;

const read = (row: PriceRow | undefined, code: string): number | null => row?.[code] ?? null;

/** The value of the last day. */
const latest =
  (...codes: string[]): Rule =>
  ({ last }) =>
    codes.reduce<number | null>(
      (sum, code) => (read(last, code) === null ? sum : (sum ?? 0) + Number(last[code])),
      null,
    );

const share =
  (part: string[], whole: string): Rule =>
  (source, span) => {
    const [amount, total] = [latest(...part)(source, span), read(source.last, whole)];
    return typeof amount === 'number' && total ? round(amount / total, 6) : null;
  };

const change =
  (code: string): Rule =>
  ({ rows, last }, span) => {
    const index = findSpanBase(rows, span);
    const [base, value] = [index === undefined ? null : read(rows[index], code), read(last, code)];
    return base && value !== null ? round(value / base - 1, 6) : null;
  };

const changeOfDay =
  (code: string): Rule =>
  (source) =>
    change(code)(source, { days: 1 });

const changeByYear =
  (code: string): Rule =>
  (source, span) => {
    const index = findSpanBase(source.rows, span);
    const total = change(code)(source, span);
    if (index === undefined || typeof total !== 'number') return null;
    const days = source.last.day - (source.rows[index]?.day ?? 0);
    return days > 0 ? round((1 + total) ** (365.25 / days) - 1, 6) : null;
  };

const sum =
  (code: string): Rule =>
  ({ rows, last }, span) => {
    const index = findSpanBase(rows, span);
    if (index === undefined || read(last, code) === null) return null;
    return round(
      rows.slice(index + 1).reduce((total, row) => total + Number(row[code] ?? 0), 0),
      6,
    );
  };

/** The change of a part of a whole. */
const shareChange =
  (part: string, whole: string): Rule =>
  ({ rows, last }, span) => {
    const index = findSpanBase(rows, span);
    const getShare = (row: PriceRow | undefined) => (row?.[whole] ? Number(row[part]) / Number(row[whole]) : null);
    const [base, value] = [index === undefined ? null : getShare(rows[index]), getShare(last)];
    return base === null || value === null ? null : round(value - base, 6);
  };

const mean =
  (code: string): Rule =>
  (source, span) => {
    const total = sum(code)(source, span);
    return typeof total === 'number' && span.days ? round(total / span.days, 6) : null;
  };

const volatility =
  (...codes: string[]): Rule =>
  ({ rows, last }, { days = 1 }) => {
    const code = codes.find((candidate) => read(last, candidate) !== null);
    return code && rows.length > days ? getVolatility(rows.slice(-days - 1).map((row) => Number(row[code]))) : null;
  };

const firstOf =
  (createRule: (code: string) => Rule, ...codes: string[]): Rule =>
  (source, span) => {
    const code = codes.find((candidate) => read(source.last, candidate) !== null);
    return code ? createRule(code)(source, span) : null;
  };

const date: Rule = ({ last, areaCode }) => toWireDate(last.day, areaCode);

const PRICES = ['zov_fc_rights', 'zov_nv_fc', 'cp', 'ip', 'mc'];

/** What the series of a security say; a code without its span (its ending) names the rule. */
const RULES: Record<string, Rule> = {
  last_data_date: date,
  start_date: ({ rows, areaCode }) => toWireDate(rows[0]?.day ?? 0, areaCode),
  spc: latest('spc'),
  ta: latest('ta'),
  cpc: ({ last }) => read(last, 'cpc') ?? read(last, 'ic'),
  tr: sum('to_r'),
  v: volatility(...PRICES),
  td_cr: firstOf(change, ...PRICES),

  mm_sh: latest('ha_sh', 'ah_sh'),
  mm_sha: latest('ha_shm', 'ah_shm'),
  mm_sha_mc_r: share(['ha_shm', 'ah_shm'], 'mc'),
  mm_sh_cap_r: share(['ha_shm', 'ah_shm'], 'mc'),
  mm_sh_nba: sum('mm_nba'),
  mm_sha_mc_rc: (source, span) =>
    shareChange(read(source.last, 'ha_shm') === null ? 'ah_shm' : 'ha_shm', 'mc')(source, span),
  mm_sh_cap_rc: (source, span) =>
    shareChange(read(source.last, 'ha_shm') === null ? 'ah_shm' : 'ha_shm', 'mc')(source, span),

  mtaslb_fb: latest('fb'),
  mtaslb_sb: latest('sb'),
  mtaslb: latest('fb', 'sb'),
  mtaslb_mc_r: share(['fb', 'sb'], 'mc'),
  mtaslb_etas_r: share(['fb', 'sb'], 'et_as'),
  mtaslb_fbc: latest('fnpa'),
  npa_o_f: sum('fnpa'),
  fb_mc_rc: shareChange('fb', 'mc'),
  fb_etas_rc: shareChange('fb', 'et_as'),

  iscpc: latest('cpc'),
  cpc_: firstOf(change, 'cp', 'ip'),
  cp_cuc: firstOf(change, 'cp', 'ip'),
  cp_cac: firstOf(changeByYear, 'cp', 'ip'),
  istrcpc: changeOfDay('r_cp'),
  tr_cpc: change('r_cp'),
  tr_cp_cuc: change('r_cp'),
  tr_cp_cac: changeByYear('r_cp'),

  f_p_r: changeOfDay('zov_nv_fc'),
  f_p_r_: change('zov_nv_fc'),
  f_cagr_p_r: changeByYear('zov_nv_fc'),
  f_tas: latest('as'),
  f_tas_d: date,
  fet_as: latest('et_as'),
  fet_as_d: date,
  fet_s: latest('et_shares'),
  fet_s_d_nv: latest('nv'),
  fet_s_d_nv_cr: changeOfDay('nv'),
  fet_s_d_as: latest('et_as'),
  fet_s_ni: sum('et_snif'),
  fet_s_rc: change('et_shares'),
  f_c_d: date,
  f_c_c: latest('fp'),
  f_c_cr: latest('fpc'),
  f_c_a: latest('et_a'),
  f_nv_d: date,
  f_nv: latest('nv'),
  f_nv_cr: changeOfDay('nv'),
  f_pnv_pr: latest('p_nv_pr'),
  f_pnv_pr_avg: mean('p_nv_pr'),

  p_r: changeOfDay('zov_fc_rights'),
  p_r_: change('zov_fc_rights'),
  period_date: ({ rows, areaCode }) => toWireDate(rows[0]?.day ?? 0, areaCode),
  cagr_p_r_: (source, span) => (span.years || span.fromStart ? changeByYear : change)('zov_fc_rights')(source, span),

  ifet_as: latest('fet_as_ma'),
  ifet_sni: sum('fet_snif_ma'),
  ifet_ssni: sum('fet_snif_ma'),

  bii_btmc: latest('bt_mc'),
  bii_btc_v: latest('bt_cv'),
  bii_btc_pr: ({ last }) => (last['bt_cv'] ? round(Number(last['bt_mc']) / Number(last['bt_cv']) - 1) : null),
};

const ENDING = /_(?:[dwmqy]\d+|\d+[dwy]|fys|ys|ytd|fs)$/;

/** The span of a metric stands in its definition; those from a start on are told by the code. */
function getSpan({ name, days, weeks, months, quarters, years }: NamedMetricsDefinition): Span {
  if (/_(?:fys|ys|ytd)$/.test(name)) return { fromYearStart: true };
  if (name.endsWith('_fs')) return { fromStart: true };
  return { days, weeks, months, quarters, years };
}

const SIZES: Partial<Record<DisplayType, (random: () => number) => number>> = {
  number_large: (random) => Math.round(1e6 * Math.exp(random() * 8)),
  number_medium: (random) => Math.round(1e4 * Math.exp(random() * 6)),
  number_small: (random) => Math.ceil(random() * 60),
  number_percentage: (random) => round(random() * 0.3),
};

/** A value that fits the metric's kind, for what no series tells. */
function invent({ displayType = 'string', colorSettings }: NamedMetricsDefinition, random: () => number, day: string) {
  if (displayType === 'date') return day;
  if (displayType === 'boolean') return random() < 0.5;
  const size = SIZES[displayType]?.(random) ?? null;
  const isSigned = colorSettings && !Object.keys(colorSettings).length;
  return isSigned && size !== null ? size * Math.sign(nextGaussian(random)) : size;
}

type MetricsByGroup = Record<string, RankedMetrics>;

const cache = readStoredMetrics<MetricsByGroup>();

/** Every metric of one group of a security; an empty record when the group doesn't list it. */
export const getHotMetrics = (security: AnySecurity, group: string): RankedMetrics =>
  getAllHotMetrics(security)[group] ?? {};

/** The metrics of all groups at once, so that the series needn't be kept. */
export function getAllHotMetrics(security: AnySecurity): MetricsByGroup {
  const known = cache.get(security._id);
  if (known) return known;
  const series = readPriceSeries(security);
  const rows = security.stockType === 'index' ? withFundFlows(security, series) : series;
  const groups = HOT_METRICS_CONFIG[security.stockType] as Partial<Record<AreaCode, HotMetricsGroupTable>>;
  const table = groups[security.areaCode] ?? {};
  const metrics = Object.fromEntries(
    Object.keys(table).map((group) => [group, createHotMetrics(security, rows, table, group)]),
  );
  cache.set(security._id, metrics);
  return metrics;
}

function createHotMetrics(
  security: AnySecurity,
  rows: PriceRow[],
  table: HotMetricsGroupTable,
  group: string,
): RankedMetrics {
  const last = rows[rows.length - 1];
  const own = last && getOwnMetrics(security, group, last);
  if (!last || !own) return {};
  const { areaCode } = security;
  const source = { rows, last, areaCode };
  const random = createRandom(`${group} ${security._id}`);
  const metrics = getHotMetricsGroupList(table, group).map((definition) => {
    const { name } = definition;
    const invented = invent(definition, random, toWireDate(last.day, areaCode));
    const stem = name.replace(ENDING, '');
    const rule = RULES[name] ?? (stem === name ? undefined : (RULES[`${stem}_`] ?? RULES[stem]));
    return [name, rule ? rule(source, getSpan(definition)) : invented] as const;
  });
  return { ...Object.fromEntries(metrics), ...own };
}

const PAUSE_MS = 20;

/**
 * Works out one security's figures a turn, so that the first ranking needn't wait for those of all. Answers what stops
 * it.
 */
export function prepareMetrics(securities: readonly AnySecurity[]): () => void {
  const missing = securities.filter(({ _id }) => !cache.has(_id));
  let timer: NodeJS.Timeout | undefined;
  const prepare = (index: number): void => {
    const security = missing[index];
    if (security) getAllHotMetrics(security);
    if (index + 1 < missing.length) timer = setTimeout(prepare, PAUSE_MS, index + 1).unref();
    else if (security) void storeMetrics(cache).catch(console.error);
  };
  timer = setTimeout(prepare, PAUSE_MS, 0).unref();
  return () => clearTimeout(timer);
}
