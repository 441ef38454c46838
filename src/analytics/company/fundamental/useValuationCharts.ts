import { shallowReactive, shallowRef } from 'vue';
import type { Ref } from 'vue';

import { companyApi } from '@/api/companyApi';
import { reportFailure } from '@/api/reportFailure';
import type { StockRecord } from '@/api/types';
import type { RequestStatus } from '@/api/useRequest';
import { useRequest } from '@/api/useRequest';
import type { Granularity } from '@/constants';
import { createStorage } from '@/platform/storage';
import type { StatisticsSummary } from '@/utils/seriesStatistics';

import type { ValuationGroup } from './valuationMetrics';

type Row = Record<string, unknown> & { date: Date };

interface ChartInfo {
  granularity: Granularity;
  granularities: Granularity[];
  priceMetricsList?: Row[];
  allStatisticsData?: Partial<Record<string, StatisticsSummary>> | null;
  priceMetricsInfluencesList?: (Row & { metricsName: string })[] | null;
  fsMetricsList?: Row[] | null;
}

interface Choices {
  granularity: Granularity;
  yAxisRightMetricsName: string;
}

export interface ValuationChart extends Choices {
  group: ValuationGroup;
  yAxisLeftMetricsName: string;
  granularities: Granularity[];
  priceMetricsList: Row[];
  annualFsList: Row[];
  statisticData?: StatisticsSummary;
  xAxisAnnotations: Row[];
  status: Ref<RequestStatus>;
}

const SORTS = {
  priceMetricsList: ['date', 'asc'],
  priceMetricsInfluencesList: [
    ['influenceDate', 'date', 'reportDate'],
    ['asc', 'asc', 'asc'],
  ],
  fsMetricsList: ['date', 'asc'],
} as const;

const hasValues = (rows: readonly Row[], code: string): boolean =>
  rows.some((row) => typeof row[code] === 'number' && !Number.isNaN(row[code]));

/** The valuation charts of one company. A change of one chart loads that chart alone. */
export function useValuationCharts(stock: StockRecord, groups: ValuationGroup[], query: Choices, namespace: string) {
  const storage = createStorage('local', namespace);
  const { status, doRequest } = useRequest();
  const charts = shallowRef<ValuationChart[]>([]);
  /** The cancel function of the newest request of the page and of each chart. */
  const cancels = new Map<string, () => void>();

  function request(key: string, leftMetricsNames: string[], { granularity, yAxisRightMetricsName }: Choices) {
    cancels.get(key)?.();
    return companyApi.getPriceMetricsChartInfo<ChartInfo>(
      { stockIds: [stock._id], granularity, leftMetricsNames, rightMetricsNames: [yAxisRightMetricsName] },
      { cancelTokenInvoker: (cancel) => void cancels.set(key, cancel) },
    );
  }

  function getLeftMetricsName({ key, candidates }: ValuationGroup): string {
    const stored = storage.get<string>(key);
    return stored && candidates.includes(stored) ? stored : (candidates[0] as string);
  }

  function createChart(group: ValuationGroup, code: string, right: string, info: ChartInfo): ValuationChart[] {
    const { priceMetricsList = [], allStatisticsData, priceMetricsInfluencesList, fsMetricsList } = info;
    if (!hasValues(priceMetricsList, code)) return [];
    return [
      shallowReactive({
        group,
        yAxisLeftMetricsName: code,
        yAxisRightMetricsName: right,
        granularity: info.granularity,
        granularities: info.granularities,
        priceMetricsList,
        annualFsList: fsMetricsList ?? [],
        statisticData: allStatisticsData?.[code],
        xAxisAnnotations: (priceMetricsInfluencesList ?? []).filter(({ metricsName }) => metricsName === code),
        status: shallowRef<RequestStatus>('success'),
      }),
    ];
  }

  /** The user hears of a failure, and what was drawn stays. */
  function tell(error: unknown): undefined {
    reportFailure(error);
  }

  async function load(): Promise<void> {
    for (const cancel of cancels.values()) cancel();
    const codes = groups.map(getLeftMetricsName);
    const right = query.yAxisRightMetricsName;
    const info = await doRequest<ChartInfo | undefined>(request('page', codes, query), SORTS).catch(tell);
    if (!info?.priceMetricsList) return;
    charts.value = groups.flatMap((group, index) => createChart(group, codes[index] as string, right, info));
  }

  async function reload(chart: ValuationChart, change: Partial<ValuationChart> = {}): Promise<void> {
    Object.assign(chart, change);
    const { group, yAxisLeftMetricsName: code, yAxisRightMetricsName: right } = chart;
    const chartRequest = useRequest();
    chart.status = chartRequest.status;
    const info = await chartRequest
      .doRequest<ChartInfo | undefined>(request(group.key, [code], chart), SORTS)
      .catch(tell);
    if (!info?.priceMetricsList) return;
    charts.value = charts.value.flatMap((other) => (other === chart ? createChart(group, code, right, info) : [other]));
  }

  function changeGranularity(chart: ValuationChart, granularity: Granularity): void {
    query.granularity = granularity;
    void reload(chart, { granularity });
  }

  function changeLeftMetrics(chart: ValuationChart, yAxisLeftMetricsName: string): void {
    storage.set(chart.group.key, yAxisLeftMetricsName);
    void reload(chart, { yAxisLeftMetricsName });
  }

  function changeRightMetrics(chart: ValuationChart, yAxisRightMetricsName: string): void {
    if (yAxisRightMetricsName === chart.yAxisRightMetricsName) return;
    query.yAxisRightMetricsName = yAxisRightMetricsName;
    void reload(chart, { yAxisRightMetricsName });
  }

  return { status, charts, load, reload, changeGranularity, changeLeftMetrics, changeRightMetrics };
}
