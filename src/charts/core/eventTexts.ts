/*
 * Turns a dated event of a security into the markup that explains it. The event's source name
 * picks a writer from a table, the writer builds its sentence from the fields that source fills,
 * and a correction note may follow. Sentences go through the translation helpers and most numbers
 * through the local number format. Nothing is kept between calls.
 */
import type { StockSummary } from '@/api/types';
import type { AreaCode, DisplayType, ReportType } from '@/constants';
import { DATA_CORRECTION_TYPE, DATA_SOURCE_NAME, DISPLAY_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { escapeHtml } from '@/i18n/escapeHtml';
import { REPORT_TYPE_LABELS } from '@/i18n/labels/metrics';
import { $t, I18nMarker, tHtml } from '@/i18n/translate';
import { RouteUrlUtil } from '@/router/RouteUrlUtil';
import { formatAreaDate } from '@/utils/dateText';

import type { DateInput } from './types';
import { getCurrencyText } from './valueTexts';

/** A dated event of a security; which fields it has depends on its source. */
export interface ChartEventRecord {
  /**
   * Key into both EVENT_TEXTS and CORRECTION_NOTES.
   */
  dataSourceName: string;
  date?: DateInput;
  reportType?: ReportType;
  type?: string;
  /** Markup. */
  content?: string;
  dividend?: number;
  /**
   * The total in the dividend sentence; the other sources take their total from `value`.
   */
  originalValue?: number;
  value?: number;
  currency?: string;
  stockPriceCurrency?: string;
  /**
   * Multiplies price and total for the second SPO sentence; 1 when missing.
   */
  exchangeRate?: number;
  splitRatio?: number;
  sharePrice?: number;
  sharesOffered?: number;
  allotmentRatio?: number;
  allotmentPrice?: number;
  dataCorrectionType?: string;
  /**
   * May be larger than the length of `addedStocks`, which then counts as an excerpt.
   */
  addedCount?: number;
  removedCount?: number;
  addedStocks?: StockSummary[];
  removedStocks?: StockSummary[];
}

type EventText = (event: ChartEventRecord, areaCode: AreaCode) => string;

const LINE_BREAK = '<br>';
const DIVIDEND_DECIMALS = 4;

/**
 * Both currency placeholders get the same code, because each sentence is written wholly in one
 * currency.
 */
const SPO_MESSAGE = I18nMarker(
  '{amount} stock shares with price {price}{currency}, total SPO: {total}{stockPriceCurrency}',
);

/**
 * A source without an entry here never gets a note, whatever its correction type. The texts are
 * translated on use, not when the table is built.
 */
const CORRECTION_NOTES: Partial<Record<string, string>> = {
  [DATA_SOURCE_NAME.DIVIDEND]: I18nMarker(
    'The dividend data has been reflected in the previous financial report data in advance, so there is no need to not participate in the PB calculation.',
  ),
  [DATA_SOURCE_NAME.SPO]: I18nMarker(
    'The SPO data has been reflected in the previous financial report data in advance, so there is no need to not participate in the PB calculation.',
  ),
  [DATA_SOURCE_NAME.ALLOTMENT]: I18nMarker(
    'The alloment data has been reflected in the previous financial report data in advance, so there is no need to not participate in the PB calculation.',
  ),
};

const format = (value: unknown, displayType: DisplayType): string => formatLocal(value, { displayType });
const formatLarge = (value: unknown): string => format(value, DISPLAY_TYPE.NUMBER_LARGE);

/**
 * Writes the offering in its own currency and, if the stock trades in another one, repeats it
 * converted in brackets. With a price of 10 and a rate of 7.8 the second sentence names 78. A
 * missing price or value becomes NaN and stays NaN through the multiplication.
 */
function getSpoText(event: ChartEventRecord): string {
  const { stockPriceCurrency, exchangeRate = 1, sharePrice = NaN, value = NaN } = event;
  const currency = event.currency ?? stockPriceCurrency;
  // The rate applies to price and total only; the number of shares is the same in every currency.
  const getSentence = (code: string | undefined, rate: number) =>
    tHtml(SPO_MESSAGE, {
      price: format(sharePrice * rate, DISPLAY_TYPE.NUMBER_SMALL),
      amount: formatLarge(event.sharesOffered),
      total: formatLarge(value * rate),
      currency: getCurrencyText(code),
      stockPriceCurrency: getCurrencyText(code),
    });
  const sentence = getSentence(currency, 1);
  // An event without a currency of its own has fallen back to the stock's, so the two are equal
  // here and one sentence is enough.
  if (!stockPriceCurrency || currency === stockPriceCurrency) return sentence;
  return `${sentence}${LINE_BREAK}<span class="text-muted">(${getSentence(stockPriceCurrency, exchangeRate)})</span>`;
}

/**
 * The parts are joined into markup by hand, so the address and each text are escaped first.
 * `className` goes in as it is; the callers pass fixed names.
 */
function getStockLink(stock: StockSummary, className: string): string {
  const url = escapeHtml(RouteUrlUtil.getStockDetailUrl(stock, { isMobile: false }));
  const name = `${escapeHtml(stock.name)}(${escapeHtml(stock.stockCode)})`;
  const exchange = `<small class="text-muted">${escapeHtml(stock.exchange)}</small>`;
  return `<a class="${className}" href="${url}" target="_blank" rel="noopener">${name}.${exchange}</a>`;
}

function getConstituentsText({ addedStocks, addedCount, removedStocks, removedCount }: ChartEventRecord): string {
  // Gives a list of one line or none, so that joining the lines leaves no stray break when one
  // side is empty. Without stocks there is no line, even if a count is given.
  const getLine = (title: string, stocks: StockSummary[] = [], count = stocks.length, className: string) => {
    if (!stocks.length) return [];
    const links = stocks.map((stock) => getStockLink(stock, className)).join(', ');
    // The title shows the full count, and dots mark that fewer stocks are listed: three stocks
    // with a count of 10 read "Added(10): …, …, … ...".
    return [`${title}(${count}): ${links}${stocks.length < count ? ' ...' : ''}`];
  };
  return [
    ...getLine($t('Added'), addedStocks, addedCount, 'text-primary'),
    ...getLine($t('Removed'), removedStocks, removedCount, 'text-danger'),
  ].join(LINE_BREAK);
}

/**
 * Writers by source. A source without an entry has no text, and the lookup then yields undefined.
 */
const EVENT_TEXTS: Partial<Record<string, EventText>> = {
  [DATA_SOURCE_NAME.CALC_FS_METRICS]: ({ date, reportType }, areaCode) => {
    // A missing or unknown report type finds no label, which leaves the date followed by a space.
    const label = REPORT_TYPE_LABELS[reportType ?? ''];
    return `${formatAreaDate(date, { areaCode })} ${label ? $t(label) : ''}`;
  },
  // A physical dividend is described by its ready markup, or by empty text if there is none. Other
  // types get a sentence from the amounts, in the stock's currency when the dividend names none.
  [DATA_SOURCE_NAME.DIVIDEND]: ({ type, content = '', dividend, currency, stockPriceCurrency, originalValue }) =>
    type === 'physical'
      ? content
      : tHtml('Dividend {price} {currency} per share, total dividend: {total} {currency}', {
          price: formatLocal(dividend, { decimalPlaces: DIVIDEND_DECIMALS }),
          currency: getCurrencyText(currency ?? stockPriceCurrency),
          total: formatLarge(originalValue),
        }),
  [DATA_SOURCE_NAME.FUND_DIVIDEND]: ({ dividend, currency }) =>
    tHtml('{price}{currency} for each share', {
      price: formatLocal(dividend, { decimalPlaces: DIVIDEND_DECIMALS }),
      currency: getCurrencyText(currency),
    }),
  // A ratio of 2 reads "1:2".
  [DATA_SOURCE_NAME.FUND_SPLIT]: ({ splitRatio }) => `${$t('split ratio')}: 1:${escapeHtml(splitRatio)}`,
  [DATA_SOURCE_NAME.SPO]: getSpoText,
  // Ratio and price are handed over unformatted; only the total is shortened as a large number.
  [DATA_SOURCE_NAME.ALLOTMENT]: ({ allotmentRatio, allotmentPrice, currency, stockPriceCurrency, value }) =>
    tHtml('{amount} for each stock with price {price}{currency}, total allotment: {total}{stockPriceCurrency}', {
      amount: allotmentRatio,
      price: allotmentPrice,
      currency: getCurrencyText(currency),
      total: formatLarge(value),
      stockPriceCurrency: getCurrencyText(stockPriceCurrency),
    }),
  // The total is the event's own `value`, not shares times price, so the two need not agree to the
  // last digit.
  [DATA_SOURCE_NAME.IPO]: ({ sharesOffered, sharePrice, currency, stockPriceCurrency, value }) =>
    tHtml('{amount} stock shares with price {price}{currency}, total IPO: {total}{stockPriceCurrency}', {
      amount: formatLarge(sharesOffered),
      price: sharePrice,
      currency: getCurrencyText(currency),
      total: formatLarge(value),
      stockPriceCurrency: getCurrencyText(stockPriceCurrency),
    }),
  [DATA_SOURCE_NAME.INDEX_CONSTITUENT_CHANGE]: getConstituentsText,
};

/** What an event on a chart was, as markup; nothing for events that need no words. */
export function getDataSourceExplainText(event: ChartEventRecord, areaCode: AreaCode): string | undefined {
  const { dataSourceName, dataCorrectionType } = event;
  const text = EVENT_TEXTS[dataSourceName]?.(event, areaCode);
  const note = CORRECTION_NOTES[dataSourceName];
  if (!note || dataCorrectionType !== DATA_CORRECTION_TYPE.NOT_WORKING_AFTER_FS_PUBLISHED) return text;
  // Each source with a note also has a writer, so `text` is set here. A note added for a source
  // without a writer would print the word "undefined".
  return `${text}${LINE_BREAK}*<span class="text-danger">${$t(note)}</span>`;
}
