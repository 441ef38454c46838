import dayjs from 'dayjs';

import type { ExchangeType, Granularity } from '@/constants';
import { EXCHANGE_TYPE, GRANULARITY } from '@/constants';
import { stockIdsConfig } from '@/constants/config/sys/stock/stockIdsConfig';

import { compilePredicate } from './compilePredicate';
import type { DateValue } from './requestFields';

interface ExtractConfig {
  promptConfig: { llm: { resultEditRouterQuery: string } };
  syncResultConfig: { formula: string };
  generateTaskConfig: {
    excludeExchanges?: ExchangeType[];
    excludeGranularities?: Granularity[];
    excludeJsCode?: string;
  };
}

/** One statement document of one security and report date. */
interface TargetFile {
  stockId: number;
  fsEndDate: DateValue;
}

interface SyncFormulaInfo {
  tableName: string;
  tableOptionsInfos: [name: string, value: unknown][];
  upsertKeys: string[];
  deleteKeys: string[];
}

/** By month, counted from 0. */
const REPORT_GRANULARITIES: Partial<Record<number, Granularity>> = {
  2: GRANULARITY.QUARTER,
  5: GRANULARITY.HALF_YEAR,
  8: GRANULARITY.QUARTER,
  11: GRANULARITY.YEAR,
};

const splitPair = (pair: string): [string, string] => {
  const [name = '', value = ''] = pair.split('=');
  return [name, value];
};

/** Steps through names and list positions; a name never holds a dot here. */
const readField = (record: object, path: string): unknown =>
  path.match(/[^.[\]]+/g)?.reduce<unknown>((value, name) => (value as Record<string, unknown> | null)?.[name], record);

/** Rules of the AI extraction of financial statements. */
export class FsUtil {
  static getExtractResultRouterQuery(
    record: Readonly<Record<string, unknown>>,
    { promptConfig }: Pick<ExtractConfig, 'promptConfig'>,
  ): Record<string, unknown> {
    const pairs = promptConfig.llm.resultEditRouterQuery.split('&').map(splitPair);
    return Object.fromEntries(
      pairs.map(([name, value]) => [name, value.startsWith('$') ? record[value.slice(1)] : value]),
    );
  }

  static getExtractResultSyncFormulaInfo(
    record: object,
    { syncResultConfig }: Pick<ExtractConfig, 'syncResultConfig'>,
  ): SyncFormulaInfo {
    const [tableName = '', rest = ''] = syncResultConfig.formula.split('{');
    const [options = ''] = rest.split('}');
    const info: SyncFormulaInfo = { tableName, tableOptionsInfos: [], upsertKeys: [], deleteKeys: [] };
    for (const [name, value] of options.split(',').map(splitPair)) {
      if (name === 'upsertKeys' || name === 'deleteKeys') info[name] = value.split('&');
      else info.tableOptionsInfos.push([name, value.startsWith('$') ? readField(record, value.slice(1)) : value]);
    }
    return info;
  }

  static isNeedGenerateFsPdfExtractTask(
    targetFile: TargetFile | undefined,
    extractConfig: Pick<ExtractConfig, 'generateTaskConfig'> | undefined,
  ): boolean {
    if (!targetFile || !extractConfig) return false;
    const { excludeExchanges = [], excludeGranularities = [], excludeJsCode } = extractConfig.generateTaskConfig;
    if (excludeExchanges.includes(EXCHANGE_TYPE.BJ) && stockIdsConfig.isBj(targetFile.stockId)) return false;
    const granularity = REPORT_GRANULARITIES[dayjs(targetFile.fsEndDate).month()];
    if (granularity && excludeGranularities.includes(granularity)) return false;
    return !excludeJsCode || !compilePredicate(excludeJsCode)(targetFile);
  }
}
