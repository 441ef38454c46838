import { BY_DATE } from '@/api/BY_DATE';
import { fundApi } from '@/api/fundApi';
import { iiApi } from '@/api/iiApi';
import { stockApi } from '@/api/stockApi';
import type { StockRecord } from '@/api/types';
import type { DoRequest } from '@/api/useLoader';
import { PRICE_METRICS_NAME } from '@/constants';
import { convertAreaDate, getGranularityBySpan } from '@/utils/reportPeriods';

import type { FundRecord, IndexMetricsName, IndexRecord } from './fittingRecords';

const { CLOSE_POINT, R_CLOSE_POINT } = PRICE_METRICS_NAME;

interface FittingFilter {
  indexId: number;
  metricsName: IndexMetricsName;
  startDate: Date;
  endDate: Date;
}

/** A fund and an index over the same days, dated as in the fund's area. */
export async function loadFitting(doRequest: DoRequest, { _id, areaCode }: StockRecord, filter: FittingFilter) {
  const { indexId, metricsName, startDate, endDate } = filter;
  const range = { startDate, endDate };
  const [index, fundList, indexRows] = await doRequest<[StockRecord, FundRecord[], IndexRecord[]]>(
    [
      stockApi.getStockById(indexId),
      fundApi.getZovForwardAdjustedNetValueList({ stockIds: [_id], ...range }),
      iiApi.getPriceMetricsList({ stockIds: [indexId], ...range, metricsNames: [CLOSE_POINT, R_CLOSE_POINT] }),
    ],
    [null, BY_DATE, BY_DATE],
  );
  const hasTotalReturn = Boolean(index.totalReturnIndexId);
  const isTotalReturn = hasTotalReturn && metricsName === R_CLOSE_POINT;
  const indexList = indexRows
    .filter((row) => !isTotalReturn || row[R_CLOSE_POINT])
    .map((row) => ({ ...row, date: convertAreaDate(row.date, index.areaCode, areaCode) }));
  return { index, hasTotalReturn, fundList, indexList, startDate, dateFlag: getGranularityBySpan(startDate, endDate) };
}
