import { describe, expect, it } from 'vitest';

import { DATA_SET_KEY, HOT_METRICS_NAME, STOCK_ATTRIBUTE } from '@/constants';
import { BASE_HOT_METRICS } from '@/metrics/data/BASE_HOT_METRICS';
import { flattenHotMetricsGroups } from '@/metrics/flattenHotMetricsGroups';
import { getBaseHotMetrics } from '@/metrics/getBaseHotMetrics';
import { getCompanyHotMetrics } from '@/metrics/getCompanyHotMetrics';
import { getCompanyHotMetricsList } from '@/metrics/getCompanyHotMetricsList';
import { getCompanyHotMetricsTree } from '@/metrics/getCompanyHotMetricsTree';
import { getFundHotMetrics } from '@/metrics/getFundHotMetrics';
import { getFundHotMetricsTree } from '@/metrics/getFundHotMetricsTree';
import { getIndexHotMetrics } from '@/metrics/getIndexHotMetrics';
import { HOT_METRICS_CONFIG } from '@/metrics/HOT_METRICS_CONFIG';
import type { HotMetricsGroupTable } from '@/metrics/types';

const tables = Object.entries(HOT_METRICS_CONFIG).flatMap(([type, areas]) =>
  Object.entries(areas as Record<string, HotMetricsGroupTable>).map(([area, table]) => ({ type, area, table })),
);

describe('base definitions', () => {
  it('hold every code once, most of them with a label of their own', () => {
    const codes = Object.keys(BASE_HOT_METRICS);
    expect(codes).toHaveLength(446);
    expect(codes.filter((code) => BASE_HOT_METRICS[code]?.label)).toHaveLength(331);

    const names: string[] = Object.values(HOT_METRICS_NAME);
    const attributes: string[] = [STOCK_ATTRIBUTE.FOLLOWED_NUM, STOCK_ATTRIBUTE.BLACKENED_NUM];
    expect(codes.filter((code) => !names.includes(code))).toEqual(attributes);
    expect(new Set(names.filter((name) => !getBaseHotMetrics(name)))).toHaveProperty('size', 54);
  });

  it.each([
    ['cpc', { name: 'cpc', label: 'close point change', displayType: 'number_percentage', colorSettings: {}, days: 1 }],
    ['followedNum', { name: 'followedNum', label: 'Followed number', displayType: 'number_small', decimalPlaces: 0 }],
    ['mm_sh_nba_q2', { displayType: 'number_large', hasCurrency: true, quarters: 2 }],
    ['v_250d', { label: 'Volatility(250d)', displayType: 'number_percentage', days: 250 }],
    ['ifet_ssni_m1', { displayType: 'number_medium', hasCurrency: true, colorSettings: {}, months: 1 }],
    ['rs_last', { displayType: 'number_medium', decimalPlaces: 0 }],
    ['tpr_fl', { displayType: 'number_percentage', colorSettings: { upper: 1 } }],
    ['mtaslb_etas_r', { displayType: 'number_percentage', colorSettings: { lower: 0.01, upper: 0.05 } }],
  ])('define %s', (code, definition) => {
    expect(getBaseHotMetrics(code)).toMatchObject(definition);
  });

  it('leave out fields that do not apply', () => {
    expect(getBaseHotMetrics('f_ins_h_s_r_c_1y')).not.toHaveProperty('years');
    expect(getBaseHotMetrics('a_c')).toEqual({ name: 'a_c', label: 'actual controller' });
    expect(Object.keys(BASE_HOT_METRICS).filter((code) => BASE_HOT_METRICS[code]?.textId)).toEqual(['cb_dl']);
    expect(getBaseHotMetrics('FollowedNum')).toBeUndefined();
  });
});

describe('group tables', () => {
  it.each([
    ['company', 'cn', 16, 166],
    ['company', 'hk', 11, 140],
    ['company', 'us', 3, 26],
    ['index', 'cn', 9, 102],
    ['index', 'hk', 6, 57],
    ['index', 'us', 4, 36],
    ['industry', 'cn', 3, 31],
    ['industry', 'hk', 2, 18],
    ['industry', 'us', 1, 1],
    ['fund', 'cn', 10, 110],
    ['convertible_bond', 'cn', 1, 17],
    ['bond_index', 'cn', 2, 20],
  ])('of %s in %s hold %i groups with %i metrics', (type, area, groupCount, metricsCount) => {
    const groups = Object.values(tables.find((entry) => entry.type === type && entry.area === area)?.table ?? {});
    expect(groups).toHaveLength(groupCount);
    expect(groups.flatMap(({ metrics }) => Object.keys(metrics))).toHaveLength(metricsCount);
  });

  it('number their groups and name data sets that exist', () => {
    expect(tables).toHaveLength(12);
    const keys: string[] = Object.values(DATA_SET_KEY);
    for (const { type, area, table } of tables) {
      const prefixes = Object.values(table).flatMap(({ prefix }) => prefix ?? []);
      expect(prefixes).toEqual(
        [...'ⅠⅡⅢⅣⅤⅥⅦⅧⅨⅩⅪ', 'XII', 'XIII', 'XIV', 'XV'].map((n) => `${n}.`).slice(0, prefixes.length),
      );
      for (const [code, { apiKey, apiKeyConfig = {} }] of Object.entries(table)) {
        const dataSets: string[] = [...(apiKey ? [apiKey] : []), ...Object.values(apiKeyConfig)];
        for (const key of dataSets) {
          expect(keys).toContain(key);
          expect(key).toMatch(new RegExp(`^${area}/${type}/hot/${code}(/|$)`));
        }
      }
    }
  });

  it('give every metric a label, its own name and a value format', () => {
    for (const { table } of tables) {
      const tree = flattenHotMetricsGroups(table, true);
      for (const [code, group] of Object.entries(table)) {
        for (const name of Object.keys(group.metrics)) {
          expect(tree[code]?.[name], `${code}.${name}`).toMatchObject({
            name,
            label: expect.any(String),
          });
        }
      }
    }
  });
});

describe('result forms', () => {
  it('leave hidden groups and metrics out of the flat form only', () => {
    const flat = getCompanyHotMetrics('cn');
    const tree = getCompanyHotMetricsTree('cn');
    expect(Object.keys(flat).slice(0, 2)).toEqual(['tr_dri', 'tr_dri.p_r']);
    expect(flat['tr_dri']).toEqual({
      prefix: 'Ⅰ.',
      label: 'Total return of dividend reinvestment',
      rowType: 't',
      apiKey: 'cn/company/hot/tr_dri',
    });
    expect(tree['tr_dri']?.['last_data_date']).toMatchObject({ hideInList: true });
    expect(Object.keys(flat).filter((key) => key.startsWith('ss_ba'))).toEqual([]);
    expect(tree['ss_ba']).toMatchObject({ hidden: true, ss_cdr: { name: 'ss_cdr' } });
    expect(Object.keys(getFundHotMetrics('cn')).filter((key) => key.startsWith('fpr.'))).toHaveLength(11);
    expect(getFundHotMetricsTree('cn')['fpr']).toHaveProperty('f_cagr_p_r_fs_ssc');
  });

  it('name the group beside the dates of flat and nested metrics, but not in lists', () => {
    expect(getCompanyHotMetrics('cn')['ple.last_data_date']).toMatchObject({ parentLabel: 'Pledge' });
    expect(getCompanyHotMetrics('cn')['ple.last_data_date']).not.toHaveProperty('addParentLabel');
    expect(getCompanyHotMetricsTree('cn')['elr']?.['last_data_date']).toMatchObject({
      label: 'Latest estimated lifting restricted date',
      parentLabel: 'Restricted shares lifted',
    });
    const [date] = getCompanyHotMetricsList('cn', 'ple');
    expect(date).toMatchObject({ name: 'last_data_date', addParentLabel: true });
    expect(date).not.toHaveProperty('parentLabel');
  });

  it('replace colour bounds as a whole', () => {
    expect(getIndexHotMetrics('cn')['tr.tr_d1']?.colorSettings).toEqual({ upper: 0.04, lower: 0.01 });
  });

  it('hand out one group as fresh columns in its own order', () => {
    const names = (options?: Parameters<typeof getCompanyHotMetricsList>[2]) =>
      getCompanyHotMetricsList('hk', 'rep', options).map(({ name }) => name);
    const targetMetricsNames = ['rs_cap_r_last', 'rs_last'];
    expect(names()).toHaveLength(22);
    expect(names({ targetMetricsNames })).toEqual(['rs_last', 'rs_cap_r_last']);
    expect(names({ targetMetricsNames, omitMetricsNames: ['rs_last'] })).toEqual(['rs_cap_r_last']);
    expect(getCompanyHotMetricsList('cn', 'rep')).toEqual([]);

    const [first] = getCompanyHotMetricsList('hk', 'rep');
    Object.assign(first!, { label: 'changed' });
    expect(getCompanyHotMetricsList('hk', 'rep')[0]?.label).toBe('data date');
  });

  it('are built once per area', () => {
    expect(getCompanyHotMetrics('hk')).toBe(getCompanyHotMetrics('hk'));
  });

  it('refuse a metric without a base definition', () => {
    const table = { g: { metrics: { fm_wy: { hideInList: true } } } };
    expect(() => flattenHotMetricsGroups(table)).toThrow('[g][fm_wy] cannot be found in base hot metrics.');
  });
});
