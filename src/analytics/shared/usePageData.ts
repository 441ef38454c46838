import { mapValues } from 'es-toolkit';

import type { DoRequest } from '@/api/useLoader';
import { useLoader } from '@/api/useLoader';
import type { QueryField } from '@/pages/useQueryState';
import { useQueryState } from '@/pages/useQueryState';
import type { StorageKind } from '@/platform/storage';
import type { SpanCode } from '@/ui/spans';

import { usePageRoute } from './usePageRoute';

/** What the user can choose on a page, beside the date range. */
export interface Choice<V> {
  /** A stored value that is none of these gives the default; an empty list allows everything. */
  values: readonly V[];
  /** The first value unless given. */
  defaultValue?: V;
  /** For good unless given; "session": until the app is closed; "page": as long as the page lives. */
  storage?: StorageKind | 'page';
  /** Pages that give the same one share the choice. */
  namespace?: string;
}

interface RangeQuery {
  startDate: Date;
  endDate: Date;
}

type PageQuery<C, S> = { -readonly [K in keyof C]: C[K] } & ([S] extends [SpanCode] ? RangeQuery : unknown);

interface PageDataSettings<C, S, T> {
  /** The date range at first; a page without one has none. */
  span?: S;
  /** Where range and choices are kept: by default under the page's route name. */
  namespace?: string;
  /** Pages that give the same one share the range alone. */
  rangeNamespace?: string;
  /** By name: the values offered, the first one chosen at first, or all that is to be said. */
  choices?: { [K in keyof C]: readonly C[K][] | Choice<C[K]> };
  load: (doRequest: DoRequest, query: PageQuery<C, S>) => Promise<T>;
}

const isList = <V>(choice: readonly V[] | Choice<V>): choice is readonly V[] => Array.isArray(choice);

function toField(choice: readonly unknown[] | Choice<unknown>, pageNamespace: string): QueryField<unknown> {
  const settings: Choice<unknown> = isList(choice) ? { values: choice } : choice;
  const { values, defaultValue = values[0], storage = 'local', namespace = pageNamespace } = settings;
  return {
    type: Array.isArray(defaultValue) ? 'list' : typeof defaultValue === 'boolean' ? 'flag' : 'textOrNumber',
    defaultValue,
    allow: values,
    ...(storage !== 'page' && { storeConfig: { type: storage, namespace } }),
  };
}

/**
 * The choices of a page and what it loads by them. `change` takes new choices and loads anew; one that only changes
 * how the answer is drawn is assigned to `query`. `enter` loads when another page has changed what this one shares.
 */
export function usePageData<T, const C extends object = object, S extends SpanCode | undefined = undefined>(
  componentName: string,
  settings: PageDataSettings<C, S, T>,
) {
  const page = usePageRoute(componentName);
  const { span, namespace = page.name, rangeNamespace = namespace, choices = {} } = settings;
  const fields = mapValues(choices as Record<string, Choice<unknown>>, (choice) => toField(choice, namespace));
  const state = span
    ? useQueryState(fields, { enableDateRange: true, defaultDiffDateRange: span, storeNamespace: rangeNamespace })
    : useQueryState(fields);
  const query = state.query as PageQuery<C, S>;

  const {
    status,
    answer,
    run: load,
  } = useLoader((doRequest) => {
    state.reread(); // a range that ends today has moved on since yesterday
    return settings.load(doRequest, query);
  });

  function change(values: Partial<PageQuery<C, S>>): void {
    Object.assign(query, values);
    void load();
  }

  const enter = () => state.reread() && load();

  return { ...page, query, status, answer, load, change, enter, reread: state.reread };
}
