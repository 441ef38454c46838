/*
 * Lets a fund act as a compared series that offers only price metrics and goes by its short name.
 */
import type { StockRecord } from '@/api/types';
import type { FsTableType } from '@/constants';
import { FS_TABLE_NAME, FS_TABLE_TYPE } from '@/constants';
import { getFundCompareFsConfig } from '@/metrics/getFundCompareFsConfig';
import type { FsConfig } from '@/metrics/types';

import { StockCompareItem } from './StockCompareItem';

const { PRICE_METRICS } = FS_TABLE_NAME;

export class FundCompareItem extends StockCompareItem {
  protected getFsConfig({ areaCode, exchange }: StockRecord): FsConfig {
    const metrics = getFundCompareFsConfig({ areaCode, exchange })[FS_TABLE_TYPE.FAKE]?.[PRICE_METRICS];
    // The rest of the fund catalogue is dropped here.
    return { [FS_TABLE_TYPE.FAKE]: { [PRICE_METRICS]: metrics } };
  }

  /**
   * Must be the key under which getFsConfig files the metrics, or no definition is found.
   */
  protected override get family(): FsTableType {
    return FS_TABLE_TYPE.FAKE;
  }

  protected override get stockName(): string | undefined {
    return this.stock.shortName;
  }
}
