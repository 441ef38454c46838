import { answerSecurity } from './asked-securities';
import { toWireDate } from './data/calendar';
import { withFundFlows } from './data/index-fund-flows';
import type { PriceRow } from './data/PriceRow';
import { getPriceTable } from './data/price-series';
import { readRows } from './data/PriceTable';
import type { AnySecurity } from './data/securities';
import { sampleRows, toDatedRows } from './data/series';
import { weighRows } from './data/weightings';
import type { Handler } from './http';

interface SeriesBody {
  startDate?: unknown;
  endDate?: unknown;
  dateFlag?: unknown;
}

/** The days of a security between the dates of a request, sampled by its date flag, with the values of some codes. */
export const readSampledRows = (security: AnySecurity, codes: readonly string[], body: SeriesBody): PriceRow[] =>
  sampleRows(readRows(getPriceTable(security), codes, body, security.areaCode), body.dateFlag);

/** What pages call the figures of margin trading. */
const MARGIN_FIELDS = {
  fpa: 'financingPurchaseAmount',
  fra: 'financingRepaymentAmount',
  fnpa: 'financingNetPurchaseAmount',
  fb: 'financingBalance',
  ssa: 'securitiesSellAmount',
  sra: 'securitiesRepaymentAmount',
  snsa: 'securitiesNetSellAmount',
  sb: 'securitiesBalance',
};

/** Answers the margin trading of a security, beside other codes under the names that they go by there. */
export const answerMargin = (otherFields: Record<string, string> = {}): Handler =>
  answerSecurity((security, body) => {
    const fields = { ...MARGIN_FIELDS, ...otherFields };
    return readSampledRows(security, Object.keys(fields), body)
      .filter((row) => row['fb'] != null)
      .map((row) => ({
        date: toWireDate(row.day, security.areaCode),
        ...Object.fromEntries(Object.entries(fields).map(([code, field]) => [field, row[code]])),
      }));
  });

const isCollection = ({ stockType }: AnySecurity): boolean => stockType === 'index' || stockType === 'industry';

/**
 * Answers the daily series of one security: between the request's dates, sampled by its date flag, with the codes that
 * it asks for or with those given here, which then leave out days without any of them.
 */
export const answerSeries = (codes?: readonly string[]): Handler =>
  answerSecurity((security, body) => {
    const table = security.stockType === 'index' ? withFundFlows(security) : getPriceTable(security);
    const wanted = codes ?? body.metricsNames ?? [];
    const rows = sampleRows(readRows(table, wanted, body, security.areaCode), body.dateFlag);
    const known = codes ? rows.filter((row) => codes.some((code) => row[code] !== undefined)) : rows;
    const dated = toDatedRows(known, wanted, security.areaCode);
    return isCollection(security) ? weighRows(security, dated, body.metricsTypes) : dated;
  });
