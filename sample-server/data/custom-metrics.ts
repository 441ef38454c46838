import type { CustomFsMetricsRecord } from '@/metrics/types';

/** Statement metrics that users wrote themselves. */
const customMetrics: CustomFsMetricsRecord[] = [
  {
    _id: 'cm-1',
    areaCode: 'cn',
    fsTableType: 'non_financial',
    name: '销售与研发费用率',
    formula: '([ps.se.q4]+[ps.rade.q4])/[ps.oi.q4]',
    displayType: 'number_percentage',
  },
];

export const findCustomMetrics = (id: string | undefined): CustomFsMetricsRecord | undefined =>
  customMetrics.find(({ _id }) => _id === id);
