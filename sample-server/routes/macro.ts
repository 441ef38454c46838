import { merge } from 'es-toolkit';

import type { AreaCode } from '@/constants';

import type { Day } from '../data/calendar';
import { cutRange, sampleSeries, toWireDate } from '../data/calendar';
import { getMacroCodes } from '../data/macro-catalogue';
import { getPeriods, getPlainValues, GRANULARITY_MONTHS } from '../data/macro-series';
import { getContractPrices, getContracts, getExchangeRates, getInvestors, getWalk } from '../data/market-series';
import type { Routes, SampleRequest } from '../http';

interface MacroFilter {
  startDate?: string;
  endDate?: string;
  areaCode?: AreaCode;
  types?: string[];
  metricsNames?: string[];
  dateFlag?: string;
}

/** A code alone names plain values; "m" all codes of each month, "m.cpi" or "m.cpi.t" one of them. */
function getRecords(body: MacroFilter, type: string, metricsName: string): { day: Day; values: object }[] {
  const { areaCode = 'cn', dateFlag } = body;
  const [first = '', code, valueType] = metricsName.split('.');
  if (!GRANULARITY_MONTHS[first]) {
    const plain = cutRange(getPlainValues(areaCode, type, first), body, areaCode);
    return sampleSeries(plain, ({ day }) => day, dateFlag).map(({ day, value }) => ({
      day,
      values: { [first]: value },
    }));
  }
  return (code ? [code] : Object.keys(getMacroCodes(areaCode, type))).flatMap((name) =>
    cutRange(getPeriods(areaCode, type, name, first), body, areaCode).map(({ day, values }) => ({
      day,
      values: { [first]: { [name]: valueType ? { [valueType]: values[valueType] } : values } },
    })),
  );
}

/** The days of a price between a request's dates, as densely as it asks, with the value under a name. */
function answerPrices(
  list: { day: Day; value: number }[],
  { body }: SampleRequest,
  name: string,
  areaCode: AreaCode = 'cn',
) {
  const days = sampleSeries(cutRange(list, body, areaCode), ({ day }) => day, body.dateFlag);
  return days.map(({ day, value }) => ({ date: toWireDate(day, areaCode), [name]: value }));
}

export const macroRoutes: Routes = {
  'POST macro': ({ body }: { body: MacroFilter }) => {
    const { areaCode = 'cn', types = [], metricsNames = [] } = body;
    return types.flatMap((type) => {
      const records = new Map<Day, object>();
      for (const { day, values } of metricsNames.flatMap((name) => getRecords(body, type, name))) {
        records.set(day, merge(records.get(day) ?? { date: toWireDate(day, areaCode), type }, values));
      }
      return [...records.values()];
    });
  },

  'POST macro/investors/list': ({ body }) =>
    cutRange(getInvestors(body.metricsType === 'monthly'), body, 'cn').map(({ day, ...values }) => ({
      date: toWireDate(day),
      ...values,
    })),

  'POST macro/currency/exchange-rates': (request) =>
    (request.body.toCurrencies as string[]).flatMap((toCurrency) =>
      answerPrices(getExchangeRates(request.body.fromCurrency, toCurrency), request, 'close').map((rate) => ({
        ...rate,
        toCurrency,
      })),
    ),
  'POST macro/currency/usdx': (request) =>
    answerPrices(getWalk({ seed: 'usdx', value: 98.4, swing: 0.07 }), request, 'close', 'us'),
  'POST macro/currency/rmbidx': (request) =>
    answerPrices(getWalk({ seed: 'rmbidx', value: 97.2, swing: 0.03 }), request, 'value'),

  'POST futures/list': ({ body }) => getContracts(body.exchange),
  'POST futures/candlestick/list': (request) =>
    (request.body.stockIds as string[]).flatMap((stockId) =>
      answerPrices(getContractPrices(stockId), request, 'close').map((candle) => ({ stockId, ...candle })),
    ),
};
