import { describe, expect, it } from 'vitest';
import { isReactive, reactive } from 'vue';

import type { AreaCode } from '@/constants';
import { FS_FORMULA_ITEMS_CONFIG } from '@/fs/trees';
import { findMessage } from '@/i18n/catalogue';
import { PINYIN_MAP } from '@/metrics/data/PINYIN_MAP';
import { getCompanyCompareFsConfig } from '@/metrics/getCompanyCompareFsConfig';
import { getCompanyFsConfig } from '@/metrics/getCompanyFsConfig';
import { getCompanyFsItemsConfig } from '@/metrics/getCompanyFsItemsConfig';
import { getCompanyHotMetrics } from '@/metrics/getCompanyHotMetrics';
import { getCompanyMixedMetricsFsConfig } from '@/metrics/getCompanyMixedMetricsFsConfig';
import { getCompanyNotificationFsConfig } from '@/metrics/getCompanyNotificationFsConfig';
import { getCompanyStatementFsConfig } from '@/metrics/getCompanyStatementFsConfig';
import { getConvertibleBondCompareFsConfig } from '@/metrics/getConvertibleBondCompareFsConfig';
import { getConvertibleBondFsConfig } from '@/metrics/getConvertibleBondFsConfig';
import { getConvertibleBondPriceMetrics } from '@/metrics/getConvertibleBondPriceMetrics';
import { getFundCompareFsConfig } from '@/metrics/getFundCompareFsConfig';
import { getFundFsConfig } from '@/metrics/getFundFsConfig';
import { getFundManagerPriceMetrics } from '@/metrics/getFundManagerPriceMetrics';
import { getIndexFsConfig } from '@/metrics/getIndexFsConfig';
import { getIndexNotificationFsConfig } from '@/metrics/getIndexNotificationFsConfig';
import { getIndustryFsConfig } from '@/metrics/getIndustryFsConfig';
import { mergeTotalConfig } from '@/metrics/mergeTotalConfig';
import type { FsConfig } from '@/metrics/types';

const AREAS: AreaCode[] = ['cn', 'hk', 'us'];
const CATALOGUES: [string, (areaCode: AreaCode) => FsConfig, AreaCode[]][] = [
  ['companies', getCompanyFsConfig, AREAS],
  ['indices', getIndexFsConfig, AREAS],
  ['industries', getIndustryFsConfig, AREAS],
  ['funds', getFundFsConfig, ['cn']],
  ['fund managers', getFundManagerPriceMetrics, AREAS],
  ['convertible bonds', getConvertibleBondFsConfig, ['cn']],
];

const getFields = (config: FsConfig, table: 'pm' | 'fs_a' | 'bs', family: keyof FsConfig = 'non_financial') =>
  Object.keys(config[family]?.[table] ?? {});

describe('catalogues', () => {
  it.each(CATALOGUES)('of %s name every metric in both languages', (_, getFsConfig, areas) => {
    const nameless = areas.flatMap((area) =>
      Object.entries(getFsConfig(area)).flatMap(([family, tables]) =>
        Object.entries(tables).flatMap(([table, fields]) =>
          Object.entries(fields)
            .filter(([, { displayLabel, label, prefix }]) => !displayLabel && !findMessage(label ?? '') && !prefix)
            .map(([field, { label }]) => `${area}.${family}.${table}.${field} ${label}`),
        ),
      ),
    );
    expect(nameless).toEqual([]);
  });

  it('hold their tables in one order, those of an area shared by all families', () => {
    const cn = getCompanyFsConfig('cn');
    expect(Object.keys(cn.bank ?? {})).toEqual(['pm', 'hm', 'bs', 'ps', 'cfs', 'm', 'fs_a']);
    expect(cn.bank?.hm).toBe(getCompanyHotMetrics('cn'));
    expect(cn.security?.fs_a).toBe(cn.bank?.fs_a);
    const us = getCompanyFsConfig('us');
    expect(Object.keys(us)).toEqual(['non_financial', 'hybrid']);
    expect(Object.keys(us.hybrid ?? {})).toEqual(['pm', 'hm', 'bs', 'ps', 'cfs', 'm']);
    expect(Object.keys(getIndustryFsConfig('cn').bank ?? {})).toEqual(['pm', 'bs', 'ps', 'cfs', 'm']);
    expect(Object.keys(getFundFsConfig('cn').fake ?? {})).toEqual(['pm', 'bs', 'hm']);
  });

  it('hold only what applies to their kind of security', () => {
    expect(getFields(getCompanyFsConfig('cn'), 'pm')).not.toContain('cp');
    expect(getFields(getIndexFsConfig('cn'), 'pm')).toContain('cp');
    expect(getFields(getIndexFsConfig('hk'), 'pm')).not.toContain('to_r');
    expect(getFields(getCompanyFsConfig('hk'), 'pm')).toContain('to_r');
  });

  it('are built once for each list of statistics', () => {
    expect(getCompanyFsConfig('hk')).toBe(getCompanyFsConfig('hk'));
    expect(getCompanyFsConfig('hk', ['cvpos'])).toBe(getCompanyFsConfig('hk', ['cvpos']));
    expect(getFields(getCompanyFsConfig('hk', ['cvpos']), 'pm')).not.toContain('pe_ttm.y1.q2v');
    expect(getFields(getCompanyFsConfig('hk'), 'pm')).toContain('pe_ttm.y1.q2v');
  });

  it('stay plain records in the state of a component', () => {
    const state = reactive({ table: getCompanyFsConfig('cn').non_financial?.pm });
    expect(isReactive(state.table)).toBe(false);
  });
});

describe('valuation statistics', () => {
  const getGroup = (config: FsConfig, field: string) =>
    Object.entries(config.non_financial?.pm ?? {}).filter(([, { targetFieldName }]) => targetFieldName === field);

  it('of companies follow their metric, with a picker entry behind them', () => {
    const pm = getCompanyFsConfig('cn').non_financial?.pm ?? {};
    expect(getGroup(getCompanyFsConfig('cn'), 'pe_ttm')).toHaveLength(49);
    expect(getGroup(getCompanyFsConfig('cn'), 'dyr')).toHaveLength(43);
    const fields = Object.keys(pm);
    expect(fields[fields.indexOf('pe_ttm') + 1]).toBe('pe_ttm.y1.cvpos');
    expect(fields[fields.indexOf('pe_ttm') + 49]).toBe('pe_ttm_pos_statistics');
    expect(pm['pe_ttm_pos_statistics']?.defaultFieldName).toBe('pe_ttm.y1.cvpos');
    expect(pm['pe_ttm.y10.cvpos']).toMatchObject({
      displayType: 'number_percentage',
      colorSettings: { lower: 0.2, upper: 0.8 },
      displayLabel: 'PE-TTM统计值(10年)·分位点%',
      isValueStatistics: true,
    });
    expect(pm['pe_ttm.y10.q5v']?.pinyin).toBe('pe-ttmtjz10n50%fwdz');
    expect(pm['pe_ttm']).not.toHaveProperty('isFictive');
  });

  it('of indices exist once for each weighting', () => {
    const pm = getIndexFsConfig('cn').non_financial?.pm ?? {};
    expect(getGroup(getIndexFsConfig('cn'), 'pe_ttm')).toHaveLength(246);
    expect(getGroup(getIndexFsConfig('cn'), 'dyr')).toHaveLength(216);
    expect(pm['pe_ttm']).toMatchObject({ isFictive: true, defaultFieldName: 'pe_ttm.mcw' });
    expect(pm['pe_ttm.mcw']).toMatchObject({ hasOnlyMetricsType: true, pinyin: 'pe-ttmszjq' });
    expect(pm['pe_ttm.y10.mcw.cvpos']).not.toHaveProperty('colorSettings');
    expect(pm['pb.y10.mcw.q2v']?.decimalPlaces).toBe(pm['pb']?.decimalPlaces);
  });
});

describe('views', () => {
  it('leave out what their feature does not offer', () => {
    const mixed = getCompanyMixedMetricsFsConfig('cn');
    expect(getFields(mixed, 'fs_a')).toEqual(['auditOpinionType', 'accountingFirm']);
    expect(mixed.bank?.hm).not.toHaveProperty(['tr_dri.p_r']);
    expect(Object.keys(getCompanyStatementFsConfig('hk').reit ?? {})).toEqual(['bs', 'ps', 'cfs', 'm']);
    expect(Object.keys(getCompanyCompareFsConfig('cn').bank ?? {})).toEqual(['pm', 'bs', 'ps', 'cfs', 'm']);
    expect(getFields(getConvertibleBondCompareFsConfig('cn'), 'pm', 'fake')).toHaveLength(8);
  });

  it('of notifications hold four statistics and no other view of the area changes', () => {
    const company = getFields(getCompanyNotificationFsConfig('cn'), 'pm');
    expect(company.filter((field) => field.startsWith('pb.y1.'))).toEqual(
      ['cvpos', 'q2v', 'q5v', 'q8v'].map((type) => `pb.y1.${type}`),
    );
    expect(company).not.toContain('sp');
    expect(getFields(getCompanyFsConfig('cn'), 'pm').filter((field) => field.startsWith('pb.y1.'))).toHaveLength(8);
    expect(getFields(getIndexNotificationFsConfig('cn'), 'pm')).not.toContain('cp');
  });

  it('of compared funds depend on the exchange', () => {
    const getCompared = (exchange: 'sz' | 'jj') => getFundCompareFsConfig({ areaCode: 'cn', exchange });
    expect(getFields(getCompared('jj'), 'pm', 'fake')).toEqual(['d_w_rrr', 'nv', 'tnv']);
    expect(getFields(getCompared('sz'), 'pm', 'fake')).toHaveLength(12);
    expect(getFields(getCompared('jj'), 'bs', 'fake')).toHaveLength(26);
  });

  it('have entries of their own', () => {
    const entry = getCompanyStatementFsConfig('us').hybrid?.ps?.['toi'];
    Object.assign(entry!, { label: 'changed' });
    expect(getCompanyFsConfig('us').hybrid?.ps?.['toi']?.label).not.toBe('changed');
  });
});

describe('fund and bond tables', () => {
  it('follow the market configuration', () => {
    const { pm = {}, bs = {} } = getFundFsConfig('cn').fake ?? {};
    expect(Object.keys(pm)).toHaveLength(13);
    expect(pm['fpc']).toMatchObject({ label: 'Close Price Change', exchanges: ['sz', 'sh'], colorSettings: {} });
    expect(Object.keys(bs)).toHaveLength(26);
    expect(bs['hi']).toMatchObject({ rowType: 't', prefix: 'Ⅰ.' });
    expect(Object.keys(getConvertibleBondPriceMetrics('cn'))).toHaveLength(9);
    expect(getFundManagerPriceMetrics('cn').fake?.pm).toEqual({
      pr: { label: 'return rate of managed fund', displayType: 'number_percentage' },
    });
  });

  it('refuse fields that nothing defines, apart from title rows', () => {
    const create = (rowType?: 'twop') => ({ fake: { pm: { x: { label: 'x', rowType } } } });
    expect(mergeTotalConfig('cn', create('twop'), {})).toEqual(create('twop'));
    expect(() => mergeTotalConfig('cn', create(), {})).toThrow('[cn, fake, pm, x] cannot be found in total config');
  });
});

describe('the catalogue of item expressions', () => {
  it('parses the rows that have one', () => {
    const us = getCompanyFsItemsConfig('us');
    expect(us).toBe(getCompanyFsItemsConfig('us'));
    expect(Object.keys(us.non_financial ?? {})).toEqual(['ps', 'bs', 'cfs', 'm', 'pm', 'hm']);
    expect(us.non_financial?.pm?.['pe_ttm']).toMatchObject({
      expressionType: 'number_aby',
      fieldsConfig: { ps: { npatoshopc: expect.anything() } },
    });
    expect(us.non_financial?.pm?.['pe_ttm.y1.cv']).not.toHaveProperty('fieldsConfig');
    expect(us.non_financial?.pm?.['pe_ttm_pos_statistics']).toMatchObject({ defaultFieldName: 'pe_ttm.y1.cv' });
    expect(us.bank).toBeUndefined();
  });
});

describe('search keys', () => {
  it('exist for all metrics with a name in the statements, without capitals', () => {
    const labels = Object.values(FS_FORMULA_ITEMS_CONFIG).flatMap((tree) =>
      Object.values(tree).flatMap((tables) =>
        Object.values(tables).flatMap((items) => Object.values(items).flatMap(({ label }) => label ?? [])),
      ),
    );
    expect(Object.keys(PINYIN_MAP)).toHaveLength(1355);
    expect(labels.filter((label) => !PINYIN_MAP[label])).toEqual([]);
    expect(Object.values(PINYIN_MAP).filter((key) => !/^[^A-Z\u4e00-\u9fff]+$/.test(key ?? ''))).toEqual([]);
  });

  it.each([
    ['Market Cap', 'sz'],
    ['Dividend Yield Ratio', 'gxl'],
    ['Dividend Yield Ratio statistics', 'gxstjz'],
    ['margin trading and securities lending', ' rzrq'],
    ['actual controller', 'actual controller'],
    ['subtract:', 'j:'],
    ['Ⅳ.', 's、'],
    ['PEV', undefined],
    ['Close Point', undefined],
  ])('of %s: %s', (label, key) => {
    expect(PINYIN_MAP[label]).toBe(key);
  });

  it('are found on metrics', () => {
    expect(getCompanyFsConfig('hk').non_financial?.pm?.['mc']?.pinyin).toBe('sz');
    expect(getIndexFsConfig('cn').non_financial?.pm?.['cp']).not.toHaveProperty('pinyin');
  });
});
