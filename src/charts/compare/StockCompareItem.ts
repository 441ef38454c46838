import { markRaw } from 'vue';

import type { StockRecord } from '@/api/types';
import type { DisplayType, ExpressionCalculateType, FsTableName, FsTableType } from '@/constants';
import {
  EXPRESSION_TYPE_CALCULATE_TYPES,
  FS_TABLE_NAME,
  FS_TABLE_TYPE,
  STOCK_TYPE,
  VALUATION_WEIGHTINGS,
  WEIGHTING_TYPE,
} from '@/constants';
import { EXPRESSION_CALCULATE_TYPE_LABELS, WEIGHTING_TYPE_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';
import { getCompanyCompareFsConfig } from '@/metrics/getCompanyCompareFsConfig';
import { getConvertibleBondCompareFsConfig } from '@/metrics/getConvertibleBondCompareFsConfig';
import { getFundCompareFsConfig } from '@/metrics/getFundCompareFsConfig';
import { getIndexFsConfig } from '@/metrics/getIndexFsConfig';
import { getIndustryFsConfig } from '@/metrics/getIndustryFsConfig';
import type { AreaCodeToFsConfigMap } from '@/metrics/MetricsUtil';
import { MetricsUtil } from '@/metrics/MetricsUtil';
import type { FsConfig, MetricsDefinition, WeightingType } from '@/metrics/types';

import type { CompareItemRecord } from './CompareItem';
import { allowValue, CompareItem } from './CompareItem';

export interface StockCompareItemRecord extends CompareItemRecord {
  stockId?: number;
  selectedMetricsIds?: string[];
  calculateType?: ExpressionCalculateType;
  metricsType?: WeightingType;
}

type ItemClass<T> = new (stock: StockRecord) => T;

/** Which form of a metric is meant. */
type Variant = readonly { code: string; text: string }[] | undefined;

const { PRICE_METRICS } = FS_TABLE_NAME;

/** A metric of one security. */
export abstract class StockCompareItem extends CompareItem {
  private currentStock: StockRecord;
  private previousStock?: StockRecord;
  private metricsIds: string[] = [];
  fsTableType?: FsTableType;
  tableName?: FsTableName;
  fieldName?: string;

  /** The catalogue in which the security's metrics are looked up. */
  readonly areaCodeToFsConfigMap: AreaCodeToFsConfigMap;

  protected storedFields: readonly string[] = [
    'selectedMetricsIds',
    'showDataLabel',
    'lineType',
    'coefficientType',
    'hide',
    'color',
    'yAxisExclusive',
    'timeShiftConfig',
    'stockId',
  ];

  constructor(stock: StockRecord) {
    super();
    this.currentStock = stock;
    this.areaCodeToFsConfigMap = markRaw<AreaCodeToFsConfigMap>({ [stock.areaCode]: this.getFsConfig(stock) });
  }

  static deserialize<T extends StockCompareItem>(
    this: ItemClass<T>,
    stock: StockRecord,
    record: StockCompareItemRecord,
  ): T {
    const item = new this(stock);
    item.init(record);
    return item;
  }

  override init(record: StockCompareItemRecord): void {
    super.init(record);
    this.selectedMetricsIds = record.selectedMetricsIds ?? [];
  }

  protected abstract getFsConfig(stock: StockRecord): FsConfig;

  get stock(): StockRecord {
    return this.currentStock;
  }

  set stock(stock: StockRecord) {
    if (this.previousStock && stock._id === this.currentStock._id) return;
    this.previousStock = this.currentStock;
    this.currentStock = stock;
  }

  /** The security before the last change. */
  get oldStock(): StockRecord | undefined {
    return this.previousStock;
  }

  get stockId(): number {
    return this.stock._id;
  }

  get selectedMetricsIds(): string[] {
    return this.metricsIds;
  }

  set selectedMetricsIds(ids: string[]) {
    this.metricsIds = ids;
    if (!ids[0]) return;
    const { fsTableType, tableName, fieldName } = MetricsUtil.getMetricsInfo(ids[0]);
    this.fsTableType = fsTableType;
    this.tableName = tableName;
    this.fieldName = fieldName;
  }

  protected get family(): FsTableType {
    return this.stock.fsTableType;
  }

  protected get definition(): MetricsDefinition | undefined {
    const { tableName, fieldName } = this;
    if (!tableName || !fieldName) return undefined;
    return this.areaCodeToFsConfigMap[this.stock.areaCode]?.[this.family]?.[tableName]?.[fieldName];
  }

  get displayType(): DisplayType | undefined {
    return this.definition?.displayType;
  }

  /** What follows the field in the id and in the name; nothing where the choice is incomplete. */
  protected getVariant(): Variant {
    return [];
  }

  get id(): string | undefined {
    const variant = this.getVariant();
    if (!this.selectedMetricsIds.length || !this.definition || !variant) return undefined;
    return [this.stockId, this.tableName, this.fieldName, ...variant.map(({ code }) => code)].join('.');
  }

  protected get stockName(): string | undefined {
    return this.stock.name;
  }

  get idDisplayText(): string | undefined {
    const { definition, stockName } = this;
    if (!definition) return undefined;
    const variant = this.getVariant() ?? [];
    return [stockName, $t(definition.label ?? ''), ...variant.map(({ text }) => text)].join('.');
  }

  duplicate(): this {
    const item = new (this.constructor as ItemClass<this>)(this.stock);
    item.init(this.serialize());
    return item;
  }
}

/** A metric that stands for a report's total, for a single period, or for the growth of either. */
abstract class FsCompareItem extends StockCompareItem {
  private storedCalculateType?: ExpressionCalculateType;

  override init(record: StockCompareItemRecord): void {
    super.init(record);
    this.storedCalculateType = record.calculateType;
  }

  get calculateTypes(): readonly ExpressionCalculateType[] | undefined {
    const { definition } = this;
    if (this.tableName === PRICE_METRICS || !definition?.expressionType) return undefined;
    return (EXPRESSION_TYPE_CALCULATE_TYPES as Partial<Record<string, readonly ExpressionCalculateType[]>>)[
      definition.expressionType
    ];
  }

  get calculateType(): ExpressionCalculateType | undefined {
    const { calculateTypes } = this;
    if (!calculateTypes?.[0]) return undefined;
    this.storedCalculateType = allowValue(calculateTypes, this.storedCalculateType, calculateTypes[0]);
    return this.storedCalculateType;
  }

  set calculateType(type: ExpressionCalculateType | undefined) {
    this.storedCalculateType = type;
  }

  protected override getVariant(): Variant {
    if (this.tableName === PRICE_METRICS) return [];
    const code = this.calculateType;
    return code && [{ code, text: $t(EXPRESSION_CALCULATE_TYPE_LABELS[code], { GRANULARITY: 'q' }) }];
  }
}

export class CompanyCompareItem extends FsCompareItem {
  protected override storedFields = [
    'selectedMetricsIds',
    'showDataLabel',
    'lineType',
    'coefficientType',
    'hide',
    'color',
    'yAxisExclusive',
    'calculateType',
    'timeShiftConfig',
    'stockId',
  ];

  protected getFsConfig({ areaCode, fsTableType }: StockRecord): FsConfig {
    return { [fsTableType]: getCompanyCompareFsConfig(areaCode)[fsTableType] };
  }
}

const WEIGHTED_VALUATION_FIELDS: readonly (string | undefined)[] = ['pe_ttm', 'pb', 'ps_ttm', 'dyr'];

export class IndexIndustryCompareItem extends FsCompareItem {
  readonly metricsTypes = VALUATION_WEIGHTINGS;
  metricsType: WeightingType = WEIGHTING_TYPE.MARKET_CAP_WEIGHTED;

  protected override storedFields = [
    'selectedMetricsIds',
    'showDataLabel',
    'lineType',
    'coefficientType',
    'hide',
    'color',
    'yAxisExclusive',
    'metricsType',
    'calculateType',
    'timeShiftConfig',
    'stockId',
  ];

  override init(record: StockCompareItemRecord): void {
    super.init(record);
    this.metricsType = allowValue(this.metricsTypes, record.metricsType, WEIGHTING_TYPE.MARKET_CAP_WEIGHTED);
  }

  /** Valuation ratios are published by the way in which the constituents are weighted. */
  get hasMetricsType(): boolean {
    return this.tableName === PRICE_METRICS && WEIGHTED_VALUATION_FIELDS.includes(this.fieldName);
  }

  protected getFsConfig({ stockType, areaCode, fsTableType }: StockRecord): FsConfig {
    const getConfig = stockType === STOCK_TYPE.INDEX ? getIndexFsConfig : getIndustryFsConfig;
    const family = getConfig(areaCode)[fsTableType];
    return { [fsTableType]: areaCode === 'cn' ? family : { [PRICE_METRICS]: family?.[PRICE_METRICS] } };
  }

  protected override getVariant(): Variant {
    if (!this.hasMetricsType) return super.getVariant();
    return [{ code: this.metricsType, text: $t(WEIGHTING_TYPE_LABELS[this.metricsType]) }];
  }
}

export class FundCompareItem extends StockCompareItem {
  protected getFsConfig({ areaCode, exchange }: StockRecord): FsConfig {
    const metrics = getFundCompareFsConfig({ areaCode, exchange })[FS_TABLE_TYPE.FAKE]?.[PRICE_METRICS];
    return { [FS_TABLE_TYPE.FAKE]: { [PRICE_METRICS]: metrics } };
  }

  protected override get family(): FsTableType {
    return FS_TABLE_TYPE.FAKE;
  }

  protected override get stockName(): string | undefined {
    return this.stock.shortName;
  }
}

export class ConvertibleBondCompareItem extends StockCompareItem {
  protected getFsConfig({ areaCode }: StockRecord): FsConfig {
    return getConvertibleBondCompareFsConfig(areaCode);
  }

  protected override get family(): FsTableType {
    return FS_TABLE_TYPE.FAKE;
  }
}
