/*
 * Runs a macro page: it holds the choices, requests the records and an optional index to compare
 * with, and keeps the chart settings up to date. Changes go through change, choose or enter, and
 * update then decides between a new request and a redraw. An answer carries its own reactive copy
 * of the choices, shown, from which its charts are computed. Assigning to that copy is what
 * redraws them, so new choices don't touch old records while a request is still running.
 */
import { isEqual } from 'es-toolkit';
import { computed, reactive, toValue } from 'vue';

import { timeChart } from '@/analytics/shared/timeChart';
import { usePageData } from '@/analytics/shared/usePageData';
import { usePageRoute } from '@/analytics/shared/usePageRoute';
import { BY_DATE } from '@/api/BY_DATE';
import { iiApi } from '@/api/iiApi';
import { macroDataApi } from '@/api/macroDataApi';
import { stockApi } from '@/api/stockApi';
import type { StockRecord } from '@/api/types';
import type { AreaCode } from '@/constants';
import { PRICE_METRICS_NAME } from '@/constants';
import { convertAreaDate } from '@/utils/reportPeriods';

import type {
  IndexRow,
  MacroChoice,
  MacroIndex,
  MacroPage,
  MacroPageSource,
  MacroQuery,
  MacroRecord,
} from './MacroPage';

/**
 * Pages without an index get undefined, which adds nothing when spread into the choices.
 */
const getIndexChoice = ({ index }: MacroPage<object>) =>
  index && {
    selectedIndexIds: {
      values: [],
      defaultValue: [index.defaultId],
      storage: 'session' as const,
      namespace: index.namespace,
    },
  };

/** The choices and charts of a macro page: it loads when a choice asks for other figures and redraws otherwise. */
export function useMacroPage(componentName: string, source: MacroPageSource<object>) {
  const { meta } = usePageRoute(componentName);
  const page = typeof source === 'function' ? source(meta) : source;
  const ownChoices = (page.choices ?? {}) as Record<string, MacroChoice<string>>;
  const ownArea = meta.areaCode as AreaCode;

  // The page's own filter is spread last, so it can replace the dates and the area. Only the first
  // selected index is used.
  const getRequest = (choices: MacroQuery<object>) => {
    const { startDate, endDate, selectedIndexIds = [] } = choices;
    const filter = { startDate, endDate, areaCode: ownArea, ...page.getFilter(choices) };
    return { filter, indexId: selectedIndexIds[0] };
  };
  // Set when a request starts, not when it succeeds, so after a failure it already equals the
  // current choices. That is why needsLoad checks the status as well.
  let asked: ReturnType<typeof getRequest> | undefined;

  /** Old figures never stand under a new choice; one that a chart doesn't read leaves it as it is. */
  function draw(records: readonly MacroRecord[], choices: object, areaCode: AreaCode, index?: MacroIndex) {
    const shown = reactive({ ...choices }) as MacroQuery<object>;
    // Vue tracks which choices a build reads, so assigning to shown recomputes only the charts
    // that depend on what changed.
    const charts = page.charts.map((chart) =>
      computed(() => timeChart({ areaCode, ...chart.build(records, shown, areaCode, index) })),
    );
    // What fails here has failed to load.
    charts.forEach(toValue);
    return { records, areaCode, shown, charts, indexName: index?.name };
  }

  const { query, status, answer, load, reread } = usePageData(componentName, {
    span: page.spans && '5y',
    rangeNamespace: page.rangeNamespace,
    choices: { ...ownChoices, ...getIndexChoice(page) },
    async load(doRequest, choices) {
      const current = { ...choices } as MacroQuery<object>;
      const { filter, indexId } = (asked = getRequest(current));
      const { metricsNames = [PRICE_METRICS_NAME.CLOSE_POINT], metricsTypes } = page.index ?? {};
      const { startDate, endDate } = current;
      // Without an index just the macro request is sent, and rows and index stay undefined.
      const [records, rows, index] = await doRequest<[MacroRecord[], IndexRow[]?, StockRecord?]>(
        [
          (page.request ?? macroDataApi.getMacroList)(filter),
          ...(indexId === undefined
            ? []
            : [
                iiApi.getPriceMetricsList({ stockIds: [indexId], startDate, endDate, metricsNames, metricsTypes }),
                stockApi.getStockById(indexId),
              ]),
        ],
        [BY_DATE, BY_DATE],
      );
      // The index dates are moved from the index's area to that of the page, so that both kinds of
      // figures share one time axis.
      return draw(
        page.prepare?.(records, current) ?? records,
        choices,
        filter.areaCode ?? ownArea,
        rows &&
          index && {
            name: index.name,
            rows: rows.map((row) => ({ ...row, date: convertAreaDate(row.date, index.areaCode, ownArea) })),
          },
      );
    },
  });
  const choices = query as MacroQuery<object>;

  function needsLoad(): boolean {
    // After index 7 was loaded, clearing the selection gives undefined and loads nothing; choosing
    // 7 again matches what was asked and loads nothing either.
    const { filter, indexId } = getRequest(choices);
    // Without an index the page keeps what it shows until something else is asked for.
    const isNewIndex = indexId !== undefined && indexId !== asked?.indexId;
    // The filter is rebuilt on each call, so it has to be compared by content; a comparison by
    // reference would always ask for a load.
    return status.value === 'fail' || isNewIndex || !isEqual(filter, asked?.filter);
  }

  // With the same filter and no successful answer there is nothing to redraw, and the call does
  // nothing.
  function update(): void {
    if (needsLoad()) void load();
    else if (answer.value && status.value === 'success') Object.assign(answer.value.shown, choices);
  }

  function change(values: object): void {
    Object.assign(choices, values);
    update();
  }

  function choose(name: string, value: string): void {
    const { sets, loads } = ownChoices[name] ?? {};
    // What sets returns is assigned together with the choice, before anything is compared or
    // requested, so linked choices lead to one load and not two.
    Object.assign(choices, { [name]: value }, sets?.(value));
    if (loads) void load();
    else update();
  }

  /** Other pages may have changed a choice that this one shares. */
  function enter(): void {
    if (reread()) update();
  }

  // configs is empty until the first answer arrives.
  return {
    page,
    ownChoices,
    ownArea,
    query: choices,
    status,
    answer,
    configs: computed(() => answer.value?.charts.map(toValue) ?? []),
    load,
    change,
    choose,
    enter,
  };
}
