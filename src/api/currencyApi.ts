/*
 * Declares the requests for exchange rates and two currency indices over a date range, and exports
 * one instance of them for callers to import.
 */
import { ApiBase } from './ApiBase';

export class CurrencyApi extends ApiBase {
  getCurrencyExchangeRateList = this.posts('macro/currency/exchange-rates', [
    'startDate',
    'endDate',
    'fromCurrency',
    'toCurrencies',
    'dateFlag',
  ]);

  getUsdxList = this.posts('macro/currency/usdx', ['startDate', 'endDate', 'dateFlag']);
  getRmidxbList = this.posts('macro/currency/rmbidx', ['startDate', 'endDate', 'dateFlag']);
}

export const currencyApi = new CurrencyApi();
