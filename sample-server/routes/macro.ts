import type { AreaCode } from '@/constants';

import type { Day } from '../data/calendar';
import { cutRange, getSampling, sampleSeries, toWireDate } from '../data/calendar';
import { getPeriods, getPlainValues } from '../data/macro-series';
import type { Routes } from '../http';

interface MacroFilter {
  startDate?: string;
  endDate?: string;
  areaCode?: AreaCode;
  types?: string[];
  metricsNames?: string[];
  dateFlag?: string;
}

type Entry = { day: Day; path: string[]; value: unknown };

/** A code alone names plain values; "m.cpi" or "m.cpi.t" those of each month. */
function getEntries(areaCode: AreaCode, type: string, metricsName: string, dateFlag: unknown): Entry[] {
  const [granularity = '', code, valueType] = metricsName.split('.');
  if (!code) {
    const plain = getPlainValues(areaCode, type, granularity);
    return sampleSeries(plain, ({ day }) => day, getSampling(dateFlag)).map(({ day, value }) => ({
      day,
      path: [granularity],
      value,
    }));
  }
  return getPeriods(areaCode, type, code, granularity).map(({ day, values }) => ({
    day,
    path: [granularity, code],
    value: valueType ? { [valueType]: values[valueType] } : values,
  }));
}

function setAtPath(record: Record<string, unknown>, [key = '', ...rest]: string[], value: unknown): void {
  if (!rest.length) record[key] = value;
  else setAtPath((record[key] ??= {}) as Record<string, unknown>, rest, value);
}

export const macroRoutes: Routes = {
  'POST macro': ({ body }: { body: MacroFilter }) => {
    const { areaCode = 'cn', types = [], metricsNames = [], dateFlag } = body;
    return types.flatMap((type) => {
      const records = new Map<Day, Record<string, unknown>>();
      const entries = metricsNames.flatMap((name) => getEntries(areaCode, type, name, dateFlag));
      for (const { day, path, value } of cutRange(entries, body, areaCode)) {
        const record = records.get(day) ?? { date: toWireDate(day, areaCode), type };
        records.set(day, record);
        setAtPath(record, path, value);
      }
      return [...records.values()];
    });
  },
};
