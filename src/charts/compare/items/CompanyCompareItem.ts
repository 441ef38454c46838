/*
 * A statement item that narrows its metrics to one statement type and names the fields to be
 * stored.
 */
import type { StockRecord } from '@/api/types';
import { getCompanyCompareFsConfig } from '@/metrics/getCompanyCompareFsConfig';
import type { FsConfig } from '@/metrics/types';

import { COMMON_FIELDS } from './CompareItem';
import { FsCompareItem } from './FsCompareItem';

export class CompanyCompareItem extends FsCompareItem {
  protected override storedFields = [
    'selectedMetricsIds',
    ...COMMON_FIELDS,
    'calculateType',
    'timeShiftConfig',
    'stockId',
  ];

  /**
   * The computed key leaves a single entry, that of the security's own fsTableType, out of the
   * configuration for its area.
   */
  protected getFsConfig({ areaCode, fsTableType }: StockRecord): FsConfig {
    return { [fsTableType]: getCompanyCompareFsConfig(areaCode)[fsTableType] };
  }
}
