import { pick } from 'es-toolkit';

import { ApiBase } from './ApiBase';
import type { Fields } from './requestFields';

export class CurrencyApi extends ApiBase {
  getCurrencyExchangeRateList<T = unknown>(
    filter: Fields<'startDate' | 'endDate' | 'fromCurrency' | 'toCurrencies' | 'dateFlag'>,
  ) {
    return this.client.post<T>(
      'macro/currency/exchange-rates',
      pick(filter, ['startDate', 'endDate', 'fromCurrency', 'toCurrencies', 'dateFlag']),
    );
  }

  getUsdxList<T = unknown>(filter: Fields<'startDate' | 'endDate' | 'dateFlag'>) {
    return this.client.post<T>('macro/currency/usdx', pick(filter, ['startDate', 'endDate', 'dateFlag']));
  }

  getRmidxbList<T = unknown>(filter: Fields<'startDate' | 'endDate' | 'dateFlag'>) {
    return this.client.post<T>('macro/currency/rmbidx', pick(filter, ['startDate', 'endDate', 'dateFlag']));
  }
}

export const currencyApi = new CurrencyApi();
