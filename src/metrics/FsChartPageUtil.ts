import type { AreaCode, FsTableName, FsTableType, StockType } from '@/constants';
import { cloneDeep } from 'es-toolkit';

import { COMPANY_FS_CHART_GROUPS, INDEX_FS_CHART_GROUPS, INDUSTRY_FS_CHART_GROUPS } from './data/fsChartGroups';
import { getCompanyFsConfig } from './getCompanyFsConfig';
import { getIndexFsConfig } from './getIndexFsConfig';
import { getIndustryFsConfig } from './getIndustryFsConfig';
import type { ResolvedFsChartGroup } from './types';

const SOURCES = {
  company: { groups: COMPANY_FS_CHART_GROUPS, getFsConfig: getCompanyFsConfig },
  index: { groups: INDEX_FS_CHART_GROUPS, getFsConfig: getIndexFsConfig },
  industry: { groups: INDUSTRY_FS_CHART_GROUPS, getFsConfig: getIndustryFsConfig },
};

interface ChartStock {
  fsTableType: FsTableType;
  areaCode: AreaCode;
  stockType: StockType;
}

export class FsChartPageUtil {
  /** The chart groups of a financial-analysis page with the metrics that the security's statements have. */
  static getPageConfig(pageKey: string, { fsTableType, areaCode, stockType }: ChartStock): ResolvedFsChartGroup[] {
    if (!(stockType in SOURCES)) return [];
    const { groups, getFsConfig } = SOURCES[stockType as keyof typeof SOURCES];
    const entry = groups[pageKey] ?? [];
    const family = getFsConfig(areaCode)[fsTableType];
    return (Array.isArray(entry) ? entry : (entry[areaCode] ?? []))
      .map((group) => ({
        ...cloneDeep(group),
        metricsDataList: group.chartMetricsNamePathList.flatMap(([fsTableName, fieldName]) => {
          const metrics = family?.[fsTableName as FsTableName]?.[fieldName];
          return metrics ? [{ metrics, fsTableName, fieldName }] : [];
        }),
      }))
      .filter(({ metricsDataList }) => metricsDataList.length);
  }
}
