/*
 * Walks the market configuration by type, table and field and writes a new nested result, joining
 * each field with its shared definition. Metrics that only the total configuration knows are left
 * out.
 */
import type { AreaCode } from '@/constants';
import { ROW_TYPE } from '@/constants';
import { cloneDeep } from 'es-toolkit';

import './metricsTexts';
import type { FsConfig, MetricsDefinition } from './types';

type Tables = Record<string, Record<string, Record<string, MetricsDefinition>>>;

const TITLE_TYPES: (string | undefined)[] = [ROW_TYPE.TITLE, ROW_TYPE.TITLE_WITHOUT_PREFIX];

/**
 * The metrics that an area offers: the market configuration names them in order, with title rows
 * and local changes; the total configuration defines them.
 */
export function mergeTotalConfig(areaCode: AreaCode, market: FsConfig, total: FsConfig): FsConfig {
  const result: Tables = {};
  for (const [type, tables] of Object.entries(market as Tables)) {
    result[type] = {};
    for (const [table, fields] of Object.entries(tables)) {
      const merged: Record<string, MetricsDefinition> = (result[type][table] = {});
      for (const [field, override] of Object.entries(fields)) {
        const isTitle = TITLE_TYPES.includes(override.rowType);
        const definition = (total as Tables)[type]?.[table]?.[field];
        // Title rows need no definition. Any other unknown field stops the build and reports its
        // path, such as [cn, fake, pm, x].
        if (!isTitle && !definition) {
          throw new Error(`[${[areaCode, type, table, field].join(', ')}] cannot be found in total config`);
        }
        // The override wins for each property as a whole; nested objects are replaced, not merged.
        // Cloning keeps later changes to the result away from the shared configurations.
        merged[field] = cloneDeep(isTitle ? override : { ...definition, ...override });
      }
    }
  }
  return result as FsConfig;
}
