/*
 * Loads the series of a composed chart and keeps the chart and the values shown around it in step
 * with the answer. A call of update stores the dates and runs the loader, which sends the ids
 * grouped by kind of security, sorts the points that come back and has the builder make a config.
 * The config is published before the canvas is redrawn; datasets, correlation and statistics are
 * computed from it, while the switches and the query follow the template directly.
 */
import { computed, nextTick, shallowRef } from 'vue';
import type { Ref } from 'vue';

import { metricsCompareApi } from '@/api/metricsCompareApi';
import { useLoader } from '@/api/useLoader';
import type { AreaCode } from '@/constants';
import { FS_TABLE_NAME, STOCK_TYPE } from '@/constants';
import { getCorrelationCoefficient } from '@/utils/seriesStatistics';
import { SortedListUtil } from '@/utils/SortedListUtil';

import { MobileChartService } from '../core/MobileChartService';
import type { CompareChartConfig } from './ChartMakerConfigBuilder';
import { ChartMakerConfigBuilder } from './ChartMakerConfigBuilder';
import type { CompareDataset } from './CompareDataset';
import type { CompareItem } from './items/CompareItem';
import type { CompareSeries } from './compareSeries';
import { findReferences, isAllStatements } from './formulaReferences';
import { ChartMakerUtil } from './formulas';
import type { MetricsCompareTemplate } from './MetricsCompareTemplate';

interface CompareInfo {
  targetInfo?: { currency?: string; areaCode: AreaCode };
  metricsData?: CompareSeries;
}

/**
 * Only for these does the query name a family of statement tables.
 */
const FS_STOCK_TYPES: readonly string[] = [STOCK_TYPE.COMPANY, STOCK_TYPE.INDEX, STOCK_TYPE.INDUSTRY];

const toEntry = ({ id, hide }: CompareItem) => ({ id, hide });

/**
 * Securities without an id are left out, hidden ones are sent with their flag. A type other than
 * the two for funds goes into stockCompareList. Macro items need no test, as their id is never
 * empty.
 */
function listRequested({ stockCompareList, macroCompareList }: MetricsCompareTemplate) {
  const ofType = (test: (stockType: string) => boolean) =>
    stockCompareList.filter(({ id, stock }) => id && test(stock.stockType)).map(toEntry);
  const { FUND, FUND_MANAGER } = STOCK_TYPE;
  return {
    stockCompareList: ofType((type) => type !== FUND && type !== FUND_MANAGER),
    fundCompareList: ofType((type) => type === FUND),
    macroCompareList: macroCompareList.map(toEntry),
    fundManagerCompareList: ofType((type) => type === FUND_MANAGER),
  };
}

/** Of two series, over the dates that both have. */
function getCorrelation([first, second, ...others]: readonly CompareDataset[]): number | undefined {
  // A coefficient is given for exactly two datasets, not for fewer or more.
  if (!first || !second || others.length) return undefined;
  // Keyed by milliseconds, because two Date objects for the same moment are different keys in a
  // Map.
  const values = new Map(second.data.map(({ x, y }) => [x.getTime(), y]));
  const pairs = first.data.flatMap(({ x, y }) => {
    const other = values.get(x.getTime());
    // Drops a date when either value is missing but keeps zeros: 1, null, 0 against 4, 5, 6 gives
    // the pairs [1, 4] and [0, 6].
    return y == null || other == null ? [] : [[y, other] as const];
  });
  return getCorrelationCoefficient(
    pairs.map(([y]) => y),
    pairs.map(([, other]) => other),
  );
}

/** Asks for the series of a composed chart and draws them. */
export function useChartMaker(canvas: Readonly<Ref<HTMLCanvasElement | null>>, template: MetricsCompareTemplate) {
  const builder = new ChartMakerConfigBuilder();
  // Changed in place by update, so the loader reads the dates of the latest call.
  const span = { startDate: new Date(), endDate: new Date() };
  // Shallow, so that Vue doesn't make the whole config reactive; it has to be replaced, not
  // changed.
  const config = shallowRef<CompareChartConfig>();
  const hasNoData = shallowRef(false);

  const datasets = computed(() => (config.value?.data.datasets ?? []) as unknown as CompareDataset[]);
  const correlationCoefficient = computed(() => getCorrelation(datasets.value));
  const statisticsInfoDisplayList = computed(() =>
    datasets.value.map(({ label, statisticsInfo, color }) => ({ label, statisticsInfo, color })),
  );

  // Decides whether granularity and report type go to the builder: true when a visible metric lies
  // outside the price table, or a visible formula refers to statements alone.
  const hasDisplayFsMetrics = computed(
    () =>
      template.stockCompareList.some(
        ({ id, hide, tableName }) => id && !hide && tableName !== FS_TABLE_NAME.PRICE_METRICS,
      ) ||
      template.customCompareList.some((item) => {
        const references = item.hide ? undefined : findReferences(item, template);
        return references && isAllStatements(references);
      }),
  );
  const query = computed(() => {
    // The first security stands for all of them; without one the query is empty.
    const [item] = template.stockCompareList;
    if (!item) return {};
    const { stock, selectedMetricsIds, areaCodeToFsConfigMap } = item;
    return {
      areaCodes: [stock.areaCode],
      stockTypes: [stock.stockType],
      fsTableTypes: FS_STOCK_TYPES.includes(stock.stockType) ? [stock.fsTableType] : [],
      selectedMetricsIds: [...selectedMetricsIds],
      areaCodeToFsConfigMap,
    };
  });

  const { status, run } = useLoader(async (doRequest) => {
    const filter = { ...span, ...listRequested(template) };
    const { targetInfo, metricsData = {} } = await doRequest<CompareInfo>(metricsCompareApi.getCompareInfo(filter));
    // An answer without a currency counts as no data, and update then sets hasNoData.
    if (!targetInfo?.currency) return { config: undefined };
    const series = Object.fromEntries(
      Object.entries(metricsData).map(([id, points]) => [
        id,
        SortedListUtil.sort(points, { iteratees: ['date'], orders: ['asc'] }),
      ]),
    );
    const { granularity, fsReportTypeFilter, stackType } = template;
    const { stockCompareList, macroCompareList, customCompareList } = template;
    return {
      config: builder.getChartConfig(series, {
        ...span,
        ...(hasDisplayFsMetrics.value && { granularity, fsReportTypeFilter }),
        stackType,
        stockCompareList,
        macroCompareList,
        customCompareList,
        targetAreaCode: targetInfo.areaCode,
        targetCurrency: targetInfo.currency,
      }),
    };
  });

  async function update(startDate: Date, endDate: Date): Promise<void> {
    Object.assign(span, { startDate, endDate });
    const answer = await run();
    // Without an answer from the loader, the chart and the notice stay as they are.
    if (!answer) return;
    config.value = answer.config;
    hasNoData.value = !answer.config;
    await nextTick(); // the notice has given its place back to the canvas
    MobileChartService.refresh(canvas, answer.config);
  }

  return {
    status,
    hasNoData,
    showStackTypeSelect: computed(() => Boolean(config.value?.showStackTypeSelect)),
    correlationCoefficient,
    statisticsInfoDisplayList,
    hasDisplayFsMetrics,
    canSwitchStock: computed(() => ChartMakerUtil.canSwitchStock(template.stockCompareList)),
    canSwitchStockMetricsId: computed(() => ChartMakerUtil.canSwitchStockMetricsId(template.stockCompareList)),
    query,
    update,
  };
}
