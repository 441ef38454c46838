/*
 * Lets an index or an industry act as a compared series. A few valuation ratios are told apart by
 * weighting, and report metrics by the calculation that FsCompareItem handles; whichever applies
 * becomes the last part of the id and the name.
 */
import type { StockRecord } from '@/api/types';
import { FS_TABLE_NAME, STOCK_TYPE, VALUATION_WEIGHTINGS, WEIGHTING_TYPE } from '@/constants';
import { WEIGHTING_TYPE_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';
import { getIndexFsConfig } from '@/metrics/getIndexFsConfig';
import { getIndustryFsConfig } from '@/metrics/getIndustryFsConfig';
import type { FsConfig, WeightingType } from '@/metrics/types';

import { allowValue, COMMON_FIELDS } from './CompareItem';
import { FsCompareItem } from './FsCompareItem';
import type { StockCompareItemRecord, Variant } from './StockCompareItem';

const { PRICE_METRICS } = FS_TABLE_NAME;

const WEIGHTED_VALUATION_FIELDS: readonly (string | undefined)[] = ['pe_ttm', 'pb', 'ps_ttm', 'dyr'];

export class IndexIndustryCompareItem extends FsCompareItem {
  readonly metricsTypes = VALUATION_WEIGHTINGS;
  metricsType: WeightingType = WEIGHTING_TYPE.MARKET_CAP_WEIGHTED;

  protected override storedFields = [
    'selectedMetricsIds',
    ...COMMON_FIELDS,
    'metricsType',
    'calculateType',
    'timeShiftConfig',
    'stockId',
  ];

  override init(record: StockCompareItemRecord): void {
    super.init(record);
    // A weighting that isn't offered falls back to the one by market capitalisation.
    this.metricsType = allowValue(this.metricsTypes, record.metricsType, WEIGHTING_TYPE.MARKET_CAP_WEIGHTED);
  }

  /** Valuation ratios are published by the way in which the constituents are weighted. */
  get hasMetricsType(): boolean {
    return this.tableName === PRICE_METRICS && WEIGHTED_VALUATION_FIELDS.includes(this.fieldName);
  }

  /**
   * The base constructor calls this before the fields of this class are set, so it may use nothing
   * but its argument.
   */
  protected getFsConfig({ stockType, areaCode, fsTableType }: StockRecord): FsConfig {
    const getConfig = stockType === STOCK_TYPE.INDEX ? getIndexFsConfig : getIndustryFsConfig;
    const family = getConfig(areaCode)[fsTableType];
    // Outside 'cn' only the price metrics of the family are offered.
    return { [fsTableType]: areaCode === 'cn' ? family : { [PRICE_METRICS]: family?.[PRICE_METRICS] } };
  }

  protected override getVariant(): Variant {
    // For 'pb' in the price table the id ends in 'pb' and the weighting; a price metric that isn't
    // listed gets nothing added by super.
    if (!this.hasMetricsType) return super.getVariant();
    return [{ code: this.metricsType, text: $t(WEIGHTING_TYPE_LABELS[this.metricsType]) }];
  }
}
