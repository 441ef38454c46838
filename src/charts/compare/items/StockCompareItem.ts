/*
 * Ties a series to one security and one of its metrics, and builds the id and the name of the
 * series from both. Subclasses supply a catalogue of metrics; the chosen metric id is split into
 * table and field, which lead to a definition in that catalogue. Without a definition there is no
 * id, and so no series. An item is created first and filled by init afterwards, as deserialize and
 * duplicate do.
 */
import { markRaw } from 'vue';

import type { StockRecord } from '@/api/types';
import type { DisplayType, ExpressionCalculateType, FsTableName, FsTableType } from '@/constants';
import { $t } from '@/i18n/translate';
import type { AreaCodeToFsConfigMap } from '@/metrics/MetricsUtil';
import { MetricsUtil } from '@/metrics/MetricsUtil';
import type { FsConfig, MetricsDefinition, WeightingType } from '@/metrics/types';

import type { CompareItemRecord } from './CompareItem';
import { COMMON_FIELDS, CompareItem } from './CompareItem';

export interface StockCompareItemRecord extends CompareItemRecord {
  stockId?: number;
  selectedMetricsIds?: string[];
  calculateType?: ExpressionCalculateType;
  metricsType?: WeightingType;
}

type ItemClass<T> = new (stock: StockRecord) => T;

/** Which form of a metric is meant. */
export type Variant = readonly { code: string; text: string }[] | undefined;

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

  protected storedFields: readonly string[] = ['selectedMetricsIds', ...COMMON_FIELDS, 'timeShiftConfig', 'stockId'];

  /**
   * Calls getFsConfig before the field initialisers of a subclass have run, so overrides may use
   * only the argument. The catalogue is marked raw to keep Vue from making it reactive.
   */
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
    // Can't move into the constructor: the fields of a subclass are set after super() and would
    // overwrite the values read from the record.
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
    // After the first change, choosing the current security again leaves oldStock as it is.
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
    // An empty choice leaves the former table and field in place; the id is undefined all the
    // same, as it tests the list.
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

  /**
   * Security 12 with table 't', field 'f' and one variant code 'c' gives '12.t.f.c'; an empty
   * variant gives '12.t.f'.
   */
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

  /**
   * Going through the constructor property keeps the subclass. The copy shares the array of metric
   * ids with its source, so assign a new array rather than change it in place.
   */
  duplicate(): this {
    const item = new (this.constructor as ItemClass<this>)(this.stock);
    item.init(this.serialize());
    return item;
  }
}
