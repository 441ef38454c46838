import { describe, expect, it } from 'vitest';

import type { AreaCode, FsTableType, StockType } from '@/constants';
import { COMPANY_FS_CHART_GROUPS, INDEX_FS_CHART_GROUPS, INDUSTRY_FS_CHART_GROUPS } from '@/metrics/data/fsChartGroups';
import { FsChartPageUtil } from '@/metrics/FsChartPageUtil';

const getPage = (pageKey: string, areaCode: AreaCode, fsTableType: FsTableType, stockType: StockType = 'company') =>
  FsChartPageUtil.getPageConfig(pageKey, { areaCode, fsTableType, stockType });

describe('chart groups', () => {
  it.each([
    ['companies', COMPANY_FS_CHART_GROUPS, 10, 27, 139],
    ['indices', INDEX_FS_CHART_GROUPS, 6, 16, 67],
    ['industries', INDUSTRY_FS_CHART_GROUPS, 6, 16, 66],
  ])('of %s are complete', (_, table, pageCount, groupCount, pathCount) => {
    const groups = Object.values(table).flatMap((entry) =>
      Array.isArray(entry) ? entry : Object.values(entry).flat(),
    );
    expect(Object.keys(table)).toHaveLength(pageCount);
    expect(groups).toHaveLength(groupCount);
    expect(groups.flatMap(({ chartMetricsNamePathList }) => chartMetricsNamePathList)).toHaveLength(pathCount);
  });
});

describe('FsChartPageUtil', () => {
  it.each([
    ['profit', 'cn', 'non_financial', 14],
    ['operationCapability', 'cn', 'non_financial', 16],
    ['costs', 'cn', 'non_financial', 10],
    ['safety', 'cn', 'non_financial', 6],
    ['perCapita', 'cn', 'non_financial', 5],
    ['bankMetrics', 'cn', 'bank', 14],
    ['securityMetrics', 'cn', 'security', 14],
    ['insuranceMetrics', 'cn', 'insurance', 9],
  ] as const)('resolves the %s charts of %s %s', (pageKey, areaCode, fsTableType, minimum) => {
    const charts = getPage(pageKey, areaCode, fsTableType).flatMap(({ metricsDataList }) => metricsDataList);
    expect(charts.length).toBeGreaterThanOrEqual(minimum - 2);
    expect(charts.filter(({ metrics }) => !metrics.label)).toEqual([]);
  });

  it('keeps the paths of a group that resolve to nothing, and drops groups without a chart', () => {
    const [group, ...others] = getPage('cashflow', 'us', 'non_financial');
    expect(others).toEqual([]);
    expect(group?.chartMetricsNamePathList).toHaveLength(6);
    expect(group?.metricsDataList.length).toBeLessThan(6);
    expect(getPage('securityMetrics', 'us', 'non_financial')).toEqual([]);
    expect(getPage('profit', 'us', 'bank')).toEqual([]);
    expect(getPage('perCapita', 'us', 'non_financial')).toEqual([]);
  });

  it('marks the groups that also offer growth rates, in records of their own', () => {
    const [group] = getPage('growth', 'cn', 'non_financial');
    expect(group?.showRatioExpressionCalculateType).toBe(true);
    group!.chartMetricsNamePathList.length = 0;
    expect(getPage('growth', 'cn', 'non_financial')[0]?.chartMetricsNamePathList).toHaveLength(9);
    expect(getPage('profit', 'cn', 'non_financial', 'index')[0]).not.toHaveProperty('showRatioExpressionCalculateType');
  });
});
