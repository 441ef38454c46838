import { isEqual } from 'es-toolkit';
import { shallowRef } from 'vue';

import { timeChart } from '@/analytics/shared/timeChart';
import { useLoader } from '@/api/useLoader';
import { usePageRoute } from '@/analytics/shared/usePageRoute';
import { macroDataApi } from '@/api/macroDataApi';
import type { ChartConfig } from '@/charts/core/types';
import type { AreaCode } from '@/constants';
import type { QueryField } from '@/pages/useQueryState';
import { useQueryState } from '@/pages/useQueryState';

import type { MacroChoice, MacroPage, MacroQuery, MacroRecord } from './MacroPage';

type Choices = Record<string, string>;

const toField = ({ values, defaultValue, namespace }: MacroChoice<string>, name: string): QueryField<string> => ({
  type: 'text',
  defaultValue,
  allow: values,
  storeConfig: { type: 'local', namespace: namespace ?? name },
});

/** The choices and charts of a macro page: it loads when a choice asks for other figures and redraws otherwise. */
export function useMacroPage(componentName: string, page: MacroPage) {
  const { name, meta } = usePageRoute(componentName);
  const areaCode = meta.areaCode as AreaCode;
  const fields = Object.fromEntries(
    Object.entries(page.choices ?? {}).map(([key, choice]) => [key, toField(choice, name)]),
  );
  const state = useQueryState<Choices>(fields, {
    enableDateRange: true,
    defaultDiffDateRange: '5y',
    storeNamespace: name,
  });
  const query = state.query as MacroQuery<Choices>;
  const configs = shallowRef<ChartConfig[]>([]);

  const getFilter = () => {
    const { startDate, endDate } = query;
    return { startDate, endDate, areaCode, ...page.getFilter(query) };
  };
  let loaded: ReturnType<typeof getFilter> | undefined;

  const { status, answer, run } = useLoader((doRequest) =>
    doRequest<MacroRecord[]>(macroDataApi.getMacroList(getFilter()), ['date', 'asc']),
  );

  function draw(): void {
    const records = answer.value ?? [];
    configs.value = page.charts.map((chart) => timeChart({ areaCode, ...chart.build(records, query, areaCode) }));
  }

  async function load(): Promise<void> {
    state.reread(); // a range that ends today has moved on since yesterday
    const filter = getFilter();
    if (!(await run())) return;
    loaded = filter;
    draw();
  }

  function update(): void {
    if (status.value === 'success' && isEqual(getFilter(), loaded)) draw();
    else void load();
  }

  function change(values: object): void {
    Object.assign(query, values);
    update();
  }

  /** Other pages may have changed a choice that this one shares. */
  function enter(): void {
    if (state.reread()) update();
  }

  return { areaCode, query, status, configs, load, change, enter };
}
