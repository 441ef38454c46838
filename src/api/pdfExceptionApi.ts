/*
 * Lists PDF exceptions, reads and updates single ones, and starts the tasks that belong to them.
 * Addresses share the console/pdf/exception prefix, and an exception's id travels either in the
 * address or in the body, depending on the request. The task methods take plain arguments and wrap
 * them in an object under the same names. A ready instance is exported at the end.
 */
import type { AreaCode } from '@/constants';

import { ApiBase, segment } from './ApiBase';
import type { DateValue, Fields, Id } from './requestFields';

export class PdfExceptionApi extends ApiBase {
  getList = this.lists('console/pdf/exception/list', [
    'type',
    'status',
    'fsEndDate',
    'stockId',
    'stockType',
    'fsTableType',
    'market',
    'areaCode',
    'emptyFsTableNames',
    'pageIndex',
    'pageSize',
    'sortName',
    'sortOrder',
  ]);

  getById<T = unknown>(exceptionId: Id) {
    return this.client.get<T>(`console/pdf/exception/${segment(exceptionId)}`);
  }

  /**
   * The id goes into the address and the rest into the body; without table names,
   * emptyFsTableNames is undefined there.
   */
  updateStatus<T = unknown>(exceptionId: Id, status: string, emptyFsTableNames?: string[]) {
    return this.client.put<T>(`console/pdf/exception/${segment(exceptionId)}`, { status, emptyFsTableNames });
  }

  /**
   * Here the id is part of the body, and the second argument must be given because it has no
   * default.
   */
  createFsDataTask<T = unknown>(exceptionId: Id, { isExtend }: Fields<'isExtend'>) {
    return this.client.post<T>('console/pdf/exception/company/fs/data-task/create', { exceptionId, isExtend });
  }

  runScrapeFundShareholdingsSpider<T = unknown>(stockCode: string) {
    return this.client.post<T>('console/pdf/exception/fund/fs/shareholding/run-scrape-shareholdings-spider', {
      stockCode,
    });
  }

  runScrapeFundDividendSpider<T = unknown>(stockCode: string) {
    return this.client.post<T>('console/pdf/exception/fund/temporary/dividend-split/run-scrape-fund-dividend-spider', {
      stockCode,
    });
  }

  runScrapeFundSplitSpider<T = unknown>(stockCode: string) {
    return this.client.post<T>('console/pdf/exception/fund/temporary/dividend-split/run-scrape-fund-split-spider', {
      stockCode,
    });
  }

  /**
   * Three dates of the same type follow each other, so keep the order start, end, fsEndDate: a
   * mix-up compiles.
   */
  runExtractStockFsCommander<T = unknown>(
    areaCode: AreaCode,
    stockCode: string,
    startDate: DateValue,
    endDate: DateValue,
    fsEndDate: DateValue,
  ) {
    return this.client.post<T>('console/pdf/exception/company/fs/three-fs/run-extract-stock-fs-commander', {
      areaCode,
      stockCode,
      startDate,
      endDate,
      fsEndDate,
    });
  }

  /**
   * Takes several stock codes and only a start date, unlike the tasks above.
   */
  runFundDividendSplitChangedTask<T = unknown>(stockCodes: string[], startDate: DateValue) {
    return this.client.post<T>('console/pdf/exception/fund/temporary/dividend-split/run-changed-task', {
      stockCodes,
      startDate,
    });
  }

  /**
   * Filters by lists, statuses and stockIds, where getList takes a single status and stockId.
   */
  getShareholdrsNumExceptionList = this.lists('console/pdf/exception/shareholdrs-num-exception/list', [
    'statuses',
    'stockIds',
    'pageIndex',
    'pageSize',
    'sortOrder',
    'sortName',
  ]);

  /**
   * Reads by id with a POST without a body, whereas getById uses a GET.
   */
  getShareholdrsNumExceptionById<T = unknown>(exceptionId: Id) {
    return this.client.post<T>(`console/pdf/exception/shareholdrs-num-exception/${segment(exceptionId)}`);
  }

  /**
   * One status is sent for the whole list of ids.
   */
  batchSetShareholdrsNumExceptionStatus<T = unknown>(exceptionIds: Id[], status: string) {
    return this.client.post<T>('console/pdf/exception/shareholdrs-num-exception/batch-set-status', {
      exceptionIds,
      status,
    });
  }
}

export const pdfExceptionApi = new PdfExceptionApi();
