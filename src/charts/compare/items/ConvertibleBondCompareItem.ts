/*
 * Lets a convertible bond act as a compared series, with metrics from the catalogue of its area.
 */
import type { StockRecord } from '@/api/types';
import type { FsTableType } from '@/constants';
import { FS_TABLE_TYPE } from '@/constants';
import { getConvertibleBondCompareFsConfig } from '@/metrics/getConvertibleBondCompareFsConfig';
import type { FsConfig } from '@/metrics/types';

import { StockCompareItem } from './StockCompareItem';

export class ConvertibleBondCompareItem extends StockCompareItem {
  protected getFsConfig({ areaCode }: StockRecord): FsConfig {
    return getConvertibleBondCompareFsConfig(areaCode);
  }

  /**
   * Metrics are looked up under this family, whatever the security's own fsTableType says.
   */
  protected override get family(): FsTableType {
    return FS_TABLE_TYPE.FAKE;
  }
}
