import { isEqual } from 'es-toolkit';
import { computed, reactive, watch } from 'vue';

import { timeChart } from '@/analytics/shared/timeChart';
import { usePageData } from '@/analytics/shared/usePageData';
import { usePageRoute } from '@/analytics/shared/usePageRoute';
import { macroDataApi } from '@/api/macroDataApi';
import type { AreaCode } from '@/constants';

import type { MacroPage, MacroQuery, MacroRecord } from './MacroPage';

/** The choices and charts of a macro page: it loads when a choice asks for other figures and redraws otherwise. */
export function useMacroPage(componentName: string, page: MacroPage) {
  const areaCode = usePageRoute(componentName).meta.areaCode as AreaCode;
  const getFilter = (choices: MacroQuery<Record<string, string>>) => {
    const { startDate, endDate } = choices;
    return { startDate, endDate, areaCode, ...page.getFilter(choices) };
  };
  let asked: object | undefined;
  const { query, status, answer, load, reread } = usePageData(componentName, {
    span: '5y',
    choices: page.choices ?? {},
    load(doRequest, choices) {
      const filter = getFilter(choices);
      asked = filter;
      return doRequest<MacroRecord[]>(macroDataApi.getMacroList(filter), ['date', 'asc']);
    },
  });

  /** The choices that the charts show: old figures never stand under a new choice. */
  const shown = reactive({ ...query });
  watch(answer, () => Object.assign(shown, query), { flush: 'sync' });

  /** A chart is drawn anew only when a choice that it reads has changed. */
  const charts = page.charts.map((chart) =>
    computed(() => answer.value && timeChart({ areaCode, ...chart.build(answer.value, shown, areaCode) })),
  );

  function update(): void {
    if (status.value === 'fail' || !isEqual(getFilter(query), asked)) void load();
    else if (status.value === 'success') Object.assign(shown, query);
  }

  function change(values: object): void {
    Object.assign(query, values);
    update();
  }

  /** Other pages may have changed a choice that this one shares. */
  function enter(): void {
    if (reread()) update();
  }

  return { areaCode, query, status, configs: computed(() => charts.map(({ value }) => value)), load, change, enter };
}
