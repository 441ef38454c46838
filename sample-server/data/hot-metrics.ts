import { memoize, pick, range, sumBy } from 'es-toolkit';

import type { AreaCode } from '@/constants';
import { HOT_METRICS_CONFIG } from '@/metrics/HOT_METRICS_CONFIG';
import type { HotMetricsGroupTable, NamedMetricsDefinition } from '@/metrics/types';
import { getHotMetricsGroupList } from '@/metrics/getHotMetricsGroupList';

import { toWireDate } from './calendar';
import type { PriceTable } from './PriceTable';
import { readValue } from './PriceTable';
import { getLastRows, getPriceTable } from './price-series';
import { round } from './random';
import { withFundFlows } from './index-fund-flows';
import type { RankedMetrics } from './RankedMetrics';
import { getOwnMetrics } from './own-metrics';
import type { AnySecurity } from './securities';
import type { Span } from './series';
import { findSpanBase, getVolatility } from './series';

interface Source {
  table: PriceTable;
  areaCode: AreaCode;
  last: number;
  span: Span;
  /** The last day before the span, -1 when the series is younger. */
  base: number;
}

/** NaN for what the series don't tell. */
type Rule = (source: Source) => number;

const read = ({ table, last }: Source, code: string, index = last): number => readValue(table, code, index) ?? NaN;

/** The value of the last day, of several codes that of all that it has. */
const latest =
  (...codes: string[]): Rule =>
  (source) => {
    const values = codes.map((code) => read(source, code)).filter((value) => !Number.isNaN(value));
    return values.length ? sumBy(values, (value) => value) : NaN;
  };

const share =
  (part: string[], whole: string): Rule =>
  (source) =>
    latest(...part)(source) / read(source, whole);

const change =
  (code: string): Rule =>
  (source) =>
    read(source, code) / read(source, code, source.base) - 1;

const changeOfDay =
  (code: string): Rule =>
  (source) =>
    change(code)({ ...source, base: source.last - 1 });

const YEAR_DAYS = 365.25;

/** Less than a year counts as it is. */
const changeByYear =
  (code: string): Rule =>
  (source) => {
    const { table, last, base } = source;
    const days = table.getDay(last) - table.getDay(base);
    return (1 + change(code)(source)) ** Math.min(1, YEAR_DAYS / days) - 1;
  };

/** The values of the days after the span's base. */
const getValues = (source: Source, code: string): number[] =>
  source.base < 0 || Number.isNaN(read(source, code))
    ? [NaN]
    : range(source.base + 1, source.last + 1).map((index) => Number(readValue(source.table, code, index)));

const sum =
  (code: string): Rule =>
  (source) =>
    sumBy(getValues(source, code), (value) => value);

/** The change of a part of a whole. */
const shareChange =
  (part: string, whole: string): Rule =>
  (source) =>
    read(source, part) / read(source, whole) - read(source, part, source.base) / read(source, whole, source.base);

/** Loans are measured by the traded A shares of a company, and by all that an index or industry is worth. */
const ofMarketCap =
  (createRule: (whole: string) => Rule): Rule =>
  (source) =>
    createRule(Number.isNaN(read(source, 'sp')) ? 'mc' : 'cmc')(source);

const volatility =
  (code: string): Rule =>
  (source) =>
    getVolatility(getValues({ ...source, base: source.last - 1 - (source.span.days ?? 1) }, code)) ?? NaN;

const firstOf =
  (createRule: (code: string) => Rule, ...codes: string[]): Rule =>
  (source) => {
    const code = codes.find((candidate) => !Number.isNaN(read(source, candidate)));
    return code ? createRule(code)(source) : NaN;
  };

/** What the connect bought of a share, less what it sold. */
const boughtShares: Rule = (source) => {
  const prices = getValues(source, 'sp');
  const bought = sumBy(getValues(source, 'mm_nba'), (amount, place) => amount / Number(prices[place]));
  return Number.isNaN(read(source, 'ah_sh')) ? NaN : Math.round(bought);
};

/** What those shares are worth today beyond their price then. */
const buyersProfit: Rule = (source) => Math.round(boughtShares(source) * read(source, 'sp') - sum('mm_nba')(source));

const date = ({ table, last, areaCode }: Source): string => toWireDate(table.getDay(last), areaCode);
const firstDate = (source: Source): string => date({ ...source, last: 0 });

const PRICES = ['zov_fc_rights', 'zov_nv_fc', 'cp', 'ip', 'mc'];

/** What the series of a security say; a code without its span (its ending) names the rule. */
const RULES: Record<string, Rule | typeof date> = {
  last_data_date: date,
  start_date: firstDate,
  spc: latest('spc'),
  ta: latest('ta'),
  cpc: firstOf(latest, 'cpc', 'ic'),
  tr: sum('to_r'),
  v: firstOf(volatility, ...PRICES),
  td_cr: firstOf(change, ...PRICES),

  mm_sh: latest('ha_sh', 'ah_sh'),
  mm_sha: latest('ha_shm', 'ah_shm'),
  mm_sha_mc_r: share(['ha_shm', 'ah_shm'], 'mc'),
  mm_sh_cap_r: share(['ha_shm', 'ah_shm'], 'cmc'),
  mm_sh_nba: sum('mm_nba'),
  mm_sh_nbv: boughtShares,
  mm_shc_v_r: (source) => boughtShares(source) / sum('tv')(source),
  mm_sh_nbp: buyersProfit,
  mm_sh_nbpr: (source) => buyersProfit(source) / Math.abs(sum('mm_nba')(source)),
  mm_sha_mc_rc: firstOf((code) => shareChange(code, 'mc'), 'ha_shm', 'ah_shm'),
  mm_sh_cap_rc: firstOf((code) => shareChange(code, 'cmc'), 'ha_shm', 'ah_shm'),

  mtaslb_fb: latest('fb'),
  mtaslb_sb: latest('sb'),
  mtaslb: latest('fb', 'sb'),
  mtaslb_mc_r: ofMarketCap((whole) => share(['fb', 'sb'], whole)),
  mtaslb_etas_r: share(['fb', 'sb'], 'et_as'),
  mtaslb_fbc: latest('fnpa'),
  // The only one in shares: what was lent is told by its worth.
  mtaslb_smc: (source) => Math.round(read(source, 'snsa') / read(source, 'sp')),
  npa_o_f: sum('fnpa'),
  fb_mc_rc: ofMarketCap((whole) => shareChange('fb', whole)),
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
  f_pnv_pr_avg: (source) => sum('p_nv_pr')(source) / Number(source.span.days),

  p_r: changeOfDay('zov_fc_rights'),
  p_r_: change('zov_fc_rights'),
  period_date: firstDate,
  cagr_p_r_: changeByYear('zov_fc_rights'),

  ifet_as: latest('fet_as_ma'),
  ifet_sni: sum('fet_snif_ma'),
  ifet_ssni: sum('fet_snif_ma'),

  bii_btmc: latest('bt_mc'),
  bii_btc_v: latest('bt_cv'),
  bii_btc_pr: (source) => read(source, 'bt_mc') / read(source, 'bt_cv') - 1,
};

const ENDING = /_(?:[dwmqy]\d+|\d+[dwy]|fys|ys|ytd|fs)$/;

/** The span of a metric stands in its definition; those from a start on are told by the code. */
function getSpan({ name, days, weeks, months, quarters, years }: NamedMetricsDefinition): Span {
  if (/_(?:fys|ys)$/.test(name)) return { fromYearStart: true };
  if (name.endsWith('_fs')) return { fromStart: true };
  return { days, weeks, months, quarters, years };
}

const getMetricsByGroup = memoize((security: AnySecurity) =>
  memoize((group: string) => createHotMetrics(security, group)),
);

const getGroups = ({ stockType, areaCode }: AnySecurity): HotMetricsGroupTable => {
  const groups = (HOT_METRICS_CONFIG[stockType] as Partial<Record<AreaCode, HotMetricsGroupTable>>)[areaCode] ?? {};
  // Every index tells its sums of several years, which only the mainland's rankings list.
  return stockType === 'index' ? { ...groups, ...pick(HOT_METRICS_CONFIG.index.cn, ['cp']) } : groups;
};

/** Every metric of one group of a security; an empty record when the group doesn't list it. */
export const getHotMetrics = (security: AnySecurity, group: string): RankedMetrics =>
  getMetricsByGroup(security)(group);

/** What the metrics of a company that no rule tells are worked out from. */
const OWN_CODES = ['sp', 'mc', 'ha_sh', 'fb'];

function createHotMetrics(security: AnySecurity, group: string): RankedMetrics {
  const groups = getGroups(security);
  const [lastRow] = getLastRows(security, 1, security.stockType === 'company' ? OWN_CODES : []);
  const own = groups[group] && lastRow && getOwnMetrics(security, group, lastRow);
  if (!own) return {};
  const { areaCode } = security;
  const table = security.stockType === 'index' ? withFundFlows(security) : getPriceTable(security);
  // Not every index counts dividends.
  if (group === 'tr_cp' && !table.columns['r_cp']) return {};
  const last = table.length - 1;
  const metrics = getHotMetricsGroupList(groups, group).map((definition) => {
    const { name } = definition;
    if (own[name] !== undefined) return [name, own[name]] as const;
    const stem = name.replace(ENDING, '');
    const rule = RULES[name] ?? (stem === name ? undefined : (RULES[`${stem}_`] ?? RULES[stem]));
    const span = getSpan(definition);
    const value = rule?.({ table, areaCode, last, span, base: findSpanBase(table, span) ?? -1 }) ?? NaN;
    return [name, typeof value === 'string' ? value : Number.isFinite(value) ? round(value, 6) : null] as const;
  });
  return Object.fromEntries(metrics);
}
