import { describe, expect, it, vi } from 'vitest';

import type { AreaCodeToFsConfigMap } from '@/metrics/MetricsUtil';
import { MetricsUtil } from '@/metrics/MetricsUtil';
import type { CustomFsMetricsRecord, FsConfig } from '@/metrics/types';

vi.mock('@/metrics/getCompanyFsItemsConfig', () => ({
  getCompanyFsItemsConfig: () => ({
    non_financial: {
      ps: { np: { expression: '(ps.np.q4)' }, title: {} },
      bs: { ta: { expression: '(bs.ta.q4)' } },
    },
  }),
}));

const createRecord = (_id: string, formula: string): CustomFsMetricsRecord => ({
  _id,
  formula,
  name: `metric ${_id}`,
  areaCode: 'cn',
  fsTableType: 'non_financial',
});

const config: FsConfig = {
  non_financial: {
    ps: { toi: { label: 'Total operating income' } },
    pm: { pb: { label: 'PB' }, 'pe_ttm.y10.cvpos': { displayType: 'number_percentage' } },
    hm: { 'tr_dri.p_r': { name: 'p_r' } },
  },
  bank: { pm: { pb: { label: 'PB' } } },
};
const map: AreaCodeToFsConfigMap = { cn: config };

describe('metric ids', () => {
  it.each([
    ['cn.non_financial.ps.toi.extra', { tableName: 'ps', fieldName: 'toi' }],
    ['cn.non_financial.fs_a.reportDate', { tableName: 'fs_a', fieldName: 'reportDate' }],
    ['cn.non_financial.pm.pe_ttm.y10.cvpos', { tableName: 'pm', fieldName: 'pe_ttm.y10.cvpos' }],
    [
      'cn.non_financial.hm.tr_dri.p_r',
      { tableName: 'hm', fieldName: 'tr_dri.p_r', stockHotMetricsType: 'tr_dri', stockHotMetricsName: 'p_r' },
    ],
    ['cn.non_financial.other.x', { tableName: 'other' }],
  ])('take %s apart', (id, info) => {
    expect(MetricsUtil.getMetricsInfo(id)).toEqual({ areaCode: 'cn', fsTableType: 'non_financial', ...info });
  });

  it.each([
    [{ granularity: 'y10', metricsType: 'mcw', statisticsDataType: 'q5v' }, '.y10.mcw.q5v'],
    [{ granularity: 'y10', statisticsDataType: 'q5v' }, '.y10.q5v'],
    [{ metricsType: 'mcw' }, '.mcw'],
    [{ granularity: 'y10' }, ''],
  ] as const)('put %o together', (options, ending) => {
    expect(MetricsUtil.getMetricsId('cn', 'hybrid', 'pm', 'pe_ttm', options)).toBe(`cn.hybrid.pm.pe_ttm${ending}`);
  });

  it('resolve to definitions with their place, each once, without the missing ones', () => {
    const id = 'cn.non_financial.pm.pe_ttm.y10.cvpos';
    expect(MetricsUtil.getMetricsList([id, 'cn.non_financial.ps.none', id], config)).toEqual([
      {
        id,
        areaCode: 'cn',
        fsTableType: 'non_financial',
        tableName: 'pm',
        fieldName: 'pe_ttm.y10.cvpos',
        displayType: 'number_percentage',
      },
    ]);
  });

  it('that address one value are reduced to the last of them, at the first place', () => {
    const ids = ['cn.non_financial.pm.pb', 'cn.non_financial.ps.toi', 'cn.bank.pm.pb', 'cn.bank.pm.none'];
    expect(MetricsUtil.uniqMetricsIds(ids, map)).toEqual(['cn.bank.pm.pb', 'cn.non_financial.ps.toi']);
  });

  it('of user-defined metrics count only with their record', () => {
    const customFsMetricsList = [createRecord('a', '[ps.np.q4]'), createRecord('b', '[ps.none.q4]')];
    const ids = ['_id:a', '_id:b', '_id:c'];
    expect(MetricsUtil.filterMetricsIds(ids, map, { customFsMetricsList })).toEqual(['_id:a', '_id:b']);
    expect(MetricsUtil.uniqMetricsIds(ids, map, { customFsMetricsList })).toEqual(['_id:a']);
    expect(MetricsUtil.filterCustomMetricsIds([...ids, 'cn.bank.pm.pb', '_id:a'])).toEqual(['a', 'b', 'c']);
    expect(MetricsUtil.checkMetricsIsCustom(undefined)).toBe(false);
  });

  it('give names', () => {
    expect(MetricsUtil.getMetricsName({ metricsId: 'cn.bank.pm.pe_ttm.mcw' })).toBe('pm.pe_ttm.mcw');
    expect(MetricsUtil.getMetricsName({ metricsId: '_id:a' })).toBe('_id:a');
    expect(MetricsUtil.getMetricsName({ metricsId: '_id:a', rowType: 't' })).toBeUndefined();
  });
});

describe('user-defined statement metrics', () => {
  it('become columns with the expressions of their items', () => {
    const info = MetricsUtil.getCustomFsMetricsInfo(createRecord('a', '[ps.np.q4]/[bs.ta.avg]'));
    expect(info).toMatchObject({
      id: '_id:a',
      tableName: 'custom',
      fieldName: 'a',
      name: 'metric a',
      formula: '[ps.np.q4]/[bs.ta.avg]',
      expression: '((ps.np.q4)/(((bs.ta.FQ) + (bs.ta.q4)) / 2))',
      expressionForParse: '((ps.np.q4)/(((bs.ta.q4) + (bs.ta.q4)) / 2))',
      tableNames: ['ps', 'bs'],
    });
  });

  it('open the metrics that they name, and drop unknown ones', () => {
    const customFsMetricsList = [createRecord('b', '[_id:c]*2'), createRecord('c', '[ps.np.q4]')];
    const record = createRecord('a', '（[_id:b]+1）');
    expect(MetricsUtil.getCustomFsMetricsInfo(record, { customFsMetricsList })?.expression).toBe(
      '( ((((ps.np.q4))*2)+1) )',
    );
    expect(MetricsUtil.getCustomFsMetricsInfo(record)?.expression).toBe('( (+1) )');
    expect(MetricsUtil.getCustomFsMetricsChildrenMetricsIds({ ...record, id: '_id:a', formula: '[_id:b]+[ps.np.avg]' }))
      // the metric itself comes first
      .toEqual(['_id:a', '_id:b', 'cn.non_financial.ps.np']);
  });

  it('are left out when they cannot be computed', () => {
    const circle = [createRecord('a', '[_id:b]'), createRecord('b', '1+[_id:a]')];
    expect(MetricsUtil.getCustomFsMetricsInfo(circle[0]!, { customFsMetricsList: circle })).toBeUndefined();
    expect(MetricsUtil.getCustomFsMetricsInfo(createRecord('a', '[ps.title.q4]'))).toBeUndefined();
    expect(
      MetricsUtil.getCustomFsMetricsInfo({ ...createRecord('a', '[ps.np.q4]'), fsTableType: 'reit' }),
    ).toBeUndefined();
    expect(MetricsUtil.getCustomFsMetricsInfo(createRecord('', '[ps.np.q4]'))).toBeUndefined();
    expect(MetricsUtil.getCustomFsMetricsInfo(createRecord('a', ''))).toMatchObject({ id: '_id:a' });
  });
});
