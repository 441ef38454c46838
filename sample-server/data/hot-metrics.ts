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
  last: number;
  areaCode: AreaCode;
}

type Rule = (source: Source, span: Span) => number | string | null;

const read = ({ table, last }: Source, code: string, index = last): number | null => readValue(table, code, index);

/** The value of the last day. */
const latest =
  (...codes: string[]): Rule =>
  (source) => {
    const values = codes.flatMap((code) => read(source, code) ?? []);
    return values.length ? values.reduce((sum, value) => sum + value, 0) : null;
  };

const share =
  (part: string[], whole: string): Rule =>
  (source, span) => {
    const [amount, total] = [latest(...part)(source, span), read(source, whole)];
    return typeof amount === 'number' && total ? round(amount / total, 6) : null;
  };

const change =
  (code: string): Rule =>
  (source, span) => {
    const index = findSpanBase(source.table, span);
    const [base, value] = [index === undefined ? null : read(source, code, index), read(source, code)];
    return base && value !== null ? round(value / base - 1, 6) : null;
  };

const changeOfDay =
  (code: string): Rule =>
  (source) =>
    change(code)(source, { days: 1 });

const YEAR_DAYS = 365.25;

/** Less than a year counts as it is. */
const changeByYear =
  (code: string): Rule =>
  (source, span) => {
    const { table, last } = source;
    const index = findSpanBase(table, span);
    const total = change(code)(source, span);
    if (index === undefined || typeof total !== 'number') return null;
    const days = table.getDay(last) - table.getDay(index);
    return round((1 + total) ** Math.min(1, YEAR_DAYS / days) - 1, 6);
  };

/** The values of the days after the span's base. */
function getValues(source: Source, code: string, span: Span): number[] | undefined {
  const index = findSpanBase(source.table, span);
  if (index === undefined || read(source, code) === null) return undefined;
  return Array.from({ length: source.last - index }, (_, place) => Number(read(source, code, index + 1 + place)));
}

const sum =
  (code: string): Rule =>
  (source, span) => {
    const values = getValues(source, code, span);
    return values
      ? round(
          values.reduce((total, value) => total + value, 0),
          6,
        )
      : null;
  };

/** The change of a part of a whole. */
const shareChange =
  (part: string, whole: string): Rule =>
  (source, span) => {
    const index = findSpanBase(source.table, span);
    const getShare = (place: number) => {
      const total = read(source, whole, place);
      return total ? Number(read(source, part, place)) / total : null;
    };
    const [base, value] = [index === undefined ? null : getShare(index), getShare(source.last)];
    return base === null || value === null ? null : round(value - base, 6);
  };

const mean =
  (code: string): Rule =>
  (source, span) => {
    const total = sum(code)(source, span);
    return typeof total === 'number' && span.days ? round(total / span.days, 6) : null;
  };

const volatility =
  (code: string): Rule =>
  (source, { days = 1 }) => {
    const values = source.last > days ? getValues(source, code, { days: days + 1 }) : undefined;
    return values ? getVolatility(values) : null;
  };

const firstOf =
  (createRule: (code: string) => Rule, ...codes: string[]): Rule =>
  (source, span) => {
    const code = codes.find((candidate) => read(source, candidate) !== null);
    return code ? createRule(code)(source, span) : null;
  };

type Value = ReturnType<Rule>;

const divide = (part: Value, whole: Value): number | null =>
  typeof part === 'number' && typeof whole === 'number' && whole ? round(part / whole, 6) : null;

/** What the connect bought of a share, less what it sold. */
const boughtShares: Rule = (source, span) => {
  const [amounts, prices] = [getValues(source, 'mm_nba', span), getValues(source, 'sp', span)];
  if (read(source, 'ah_sh') === null || !amounts || !prices) return null;
  return Math.round(amounts.reduce((total, amount, place) => total + amount / Number(prices[place]), 0));
};

/** What those shares are worth today beyond their price then. */
const buyersProfit: Rule = (source, span) => {
  const [shares, paid] = [boughtShares(source, span), sum('mm_nba')(source, span)];
  return shares === null || paid === null
    ? null
    : Math.round(Number(shares) * Number(read(source, 'sp')) - Number(paid));
};

const date: Rule = ({ table, last, areaCode }) => toWireDate(table.getDay(last), areaCode);
const firstDate: Rule = ({ table, areaCode }) => toWireDate(table.getDay(0), areaCode);

const PRICES = ['zov_fc_rights', 'zov_nv_fc', 'cp', 'ip', 'mc'];

/** What the series of a security say; a code without its span (its ending) names the rule. */
const RULES: Record<string, Rule> = {
  last_data_date: date,
  start_date: firstDate,
  spc: latest('spc'),
  ta: latest('ta'),
  cpc: (source) => read(source, 'cpc') ?? read(source, 'ic'),
  tr: sum('to_r'),
  v: firstOf(volatility, ...PRICES),
  td_cr: firstOf(change, ...PRICES),

  mm_sh: latest('ha_sh', 'ah_sh'),
  mm_sha: latest('ha_shm', 'ah_shm'),
  mm_sha_mc_r: share(['ha_shm', 'ah_shm'], 'mc'),
  mm_sh_cap_r: share(['ha_shm', 'ah_shm'], 'cmc'),
  mm_sh_nba: sum('mm_nba'),
  mm_sh_nbv: boughtShares,
  mm_shc_v_r: (source, span) => divide(boughtShares(source, span), sum('tv')(source, span)),
  mm_sh_nbp: buyersProfit,
  mm_sh_nbpr: (source, span) => {
    const paid = sum('mm_nba')(source, span);
    return divide(buyersProfit(source, span), typeof paid === 'number' ? Math.abs(paid) : null);
  },
  mm_sha_mc_rc: firstOf((code) => shareChange(code, 'mc'), 'ha_shm', 'ah_shm'),
  mm_sh_cap_rc: firstOf((code) => shareChange(code, 'cmc'), 'ha_shm', 'ah_shm'),

  mtaslb_fb: latest('fb'),
  mtaslb_sb: latest('sb'),
  mtaslb: latest('fb', 'sb'),
  mtaslb_mc_r: share(['fb', 'sb'], 'mc'),
  mtaslb_etas_r: share(['fb', 'sb'], 'et_as'),
  mtaslb_fbc: latest('fnpa'),
  // The only one in shares: what was lent is told by its worth.
  mtaslb_smc: (source) => Math.round(Number(read(source, 'snsa')) / Number(read(source, 'sp'))),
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
  period_date: firstDate,
  cagr_p_r_: changeByYear('zov_fc_rights'),

  ifet_as: latest('fet_as_ma'),
  ifet_sni: sum('fet_snif_ma'),
  ifet_ssni: sum('fet_snif_ma'),

  bii_btmc: latest('bt_mc'),
  bii_btc_v: latest('bt_cv'),
  bii_btc_pr: (source) => {
    const worth = read(source, 'bt_cv');
    return worth ? round(Number(read(source, 'bt_mc')) / worth - 1) : null;
  },
};

const ENDING = /_(?:[dwmqy]\d+|\d+[dwy]|fys|ys|ytd|fs)$/;

/** The span of a metric stands in its definition; those from a start on are told by the code. */
function getSpan({ name, days, weeks, months, quarters, years }: NamedMetricsDefinition): Span {
  if (/_(?:fys|ys|ytd)$/.test(name)) return { fromYearStart: true };
  if (name.endsWith('_fs')) return { fromStart: true };
  return { days, weeks, months, quarters, years };
}

type MetricsByGroup = Partial<Record<string, RankedMetrics>>;

const cache = new Map<number, MetricsByGroup>();

const getGroups = ({ stockType, areaCode }: AnySecurity): HotMetricsGroupTable =>
  (HOT_METRICS_CONFIG[stockType] as Partial<Record<AreaCode, HotMetricsGroupTable>>)[areaCode] ?? {};

/** Every metric of one group of a security; an empty record when the group doesn't list it. */
export function getHotMetrics(security: AnySecurity, group: string): RankedMetrics {
  const known = cache.get(security._id) ?? {};
  cache.set(security._id, known);
  return (known[group] ??= createHotMetrics(security, group));
}

/** What the metrics of a company that no rule tells are worked out from. */
const OWN_CODES = ['sp', 'mc', 'ha_sh', 'fb'];

function createHotMetrics(security: AnySecurity, group: string): RankedMetrics {
  const groups = getGroups(security);
  const [lastRow] = getLastRows(security, 1, security.stockType === 'company' ? OWN_CODES : []);
  const own = groups[group] && lastRow && getOwnMetrics(security, group, lastRow);
  if (!own) return {};
  const { areaCode } = security;
  const table = security.stockType === 'index' ? withFundFlows(security) : getPriceTable(security);
  const source = { table, last: table.length - 1, areaCode };
  const metrics = getHotMetricsGroupList(groups, group).map((definition) => {
    const { name } = definition;
    if (own[name] !== undefined) return [name, own[name]] as const;
    const stem = name.replace(ENDING, '');
    const rule = RULES[name] ?? (stem === name ? undefined : (RULES[`${stem}_`] ?? RULES[stem]));
    return [name, rule ? rule(source, getSpan(definition)) : null] as const;
  });
  return Object.fromEntries(metrics);
}
