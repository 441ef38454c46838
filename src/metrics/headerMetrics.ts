import type { HotMetrics } from '@/api/types';
import type { AreaCode } from '@/constants';
import type { $t } from '@/i18n/translate';

import type { HotMetricsTree, MetricsDefinition } from './types';

/** A fact or metric as the header panel of a security draws it. */
export interface HeaderMetrics extends MetricsDefinition {
  name: string;
  value?: unknown;
  /** The page that opens when the row is tapped. */
  routeName?: string;
  /** Help text as markup. */
  description?: string;
  useDefaultMaxDisplayValue?: boolean;
  isStock?: boolean;
  isStockArray?: boolean;
  /** Its sign colours the value. */
  colorValue?: number;
  additionalMetricsList?: AdditionalHeaderMetrics[];
}

interface AdditionalOptions {
  hasLabel?: boolean;
  classes?: string | string[] | Record<string, boolean>;
}

type AdditionalHeaderMetrics = HeaderMetrics & AdditionalOptions;

export interface HotMetricsRequest {
  metricsName: string;
  /** The hot-metric group. */
  metricsType: string;
  routeName?: string;
  additionalMetricsConfigList?: (AdditionalOptions & { metricsName: string })[];
}

/** What a fact says about a security; nothing when the security does not have it. */
export type HeaderFact<S> = (stock: S, t: typeof $t) => Omit<HeaderMetrics, 'name'> | undefined;

export interface HotMetricsStock {
  areaCode: AreaCode;
  hotMetrics?: HotMetrics;
}

/** The hot metrics asked for, with their values; those that the area does not have are left out. */
export function buildHotMetricsList(
  stock: HotMetricsStock,
  requests: readonly HotMetricsRequest[],
  tree: HotMetricsTree,
): HeaderMetrics[] {
  return requests.flatMap(({ metricsType, metricsName, routeName, additionalMetricsConfigList = [] }) => {
    const build = (name: string): HeaderMetrics[] => {
      const definition = tree[metricsType]?.[name];
      return definition ? [{ ...definition, name, value: stock.hotMetrics?.[metricsType]?.[name] }] : [];
    };
    const additionalMetricsList = additionalMetricsConfigList.flatMap(({ metricsName: name, ...options }) =>
      build(name).map((metrics) => ({ ...metrics, ...options })),
    );
    return build(metricsName).map((metrics) => ({ ...metrics, routeName, additionalMetricsList }));
  });
}
