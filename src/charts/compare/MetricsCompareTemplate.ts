import { uniq } from 'es-toolkit';

import type { ApiDate, StockRecord } from '@/api/types';
import type { Granularity, REPORT_QUARTER, StockType, ValueOf } from '@/constants';
import { BAR_LAYOUT, GRANULARITY, GRANULARITY_REPORT_QUARTERS, STOCK_TYPE } from '@/constants';

import { CompanyCompareItem } from './items/CompanyCompareItem';
import { allowValue } from './items/CompareItem';
import { ConvertibleBondCompareItem } from './items/ConvertibleBondCompareItem';
import type { CustomCompareItemRecord } from './items/CustomCompareItem';
import { CustomCompareItem } from './items/CustomCompareItem';
import { FundCompareItem } from './items/FundCompareItem';
import { IndexIndustryCompareItem } from './items/IndexIndustryCompareItem';
import type { MacroCompareItemRecord } from './items/MacroCompareItem';
import { MacroCompareItem } from './items/MacroCompareItem';
import type { StockCompareItem, StockCompareItemRecord } from './items/StockCompareItem';

export type StackType = ValueOf<typeof BAR_LAYOUT>;
export type ReportQuarter = ValueOf<typeof REPORT_QUARTER>;
/** The periods whose reports a chart can show. */
export type ReportGranularity = keyof typeof GRANULARITY_REPORT_QUARTERS;

/** A chart as its author saved it. */
export interface MetricsCompareTemplateRecord {
  _id: string;
  name: string;
  remark?: string;
  date?: ApiDate;
  isMine?: boolean;
  groupId?: string;
  granularity?: Granularity;
  fsReportTypeFilter?: ReportQuarter;
  stackType?: StackType;
  stockCompareList?: StockCompareItemRecord[];
  macroCompareList?: MacroCompareItemRecord[];
  customCompareList?: CustomCompareItemRecord[];
}

interface StockItemClass {
  deserialize(stock: StockRecord, record: StockCompareItemRecord): StockCompareItem;
}

const STOCK_ITEMS: Partial<Record<StockType, StockItemClass>> = {
  [STOCK_TYPE.COMPANY]: CompanyCompareItem,
  [STOCK_TYPE.INDEX]: IndexIndustryCompareItem,
  [STOCK_TYPE.INDUSTRY]: IndexIndustryCompareItem,
  [STOCK_TYPE.FUND]: FundCompareItem,
  [STOCK_TYPE.CONVERTIBLE_BOND]: ConvertibleBondCompareItem,
};

const GRANULARITIES: readonly ReportGranularity[] = [GRANULARITY.YEAR, GRANULARITY.HALF_YEAR, GRANULARITY.QUARTER];

/** A composed chart: its series, and the choices that hold for all of them. */
export class MetricsCompareTemplate {
  _id?: string;
  name = '';
  remark?: string;
  isMine?: boolean;
  groupId?: string;
  date?: Date;
  stackType: StackType = BAR_LAYOUT.PARALLEL;
  fsReportTypeFilter: ReportQuarter = 'all';
  stockCompareList: StockCompareItem[] = [];
  macroCompareList: MacroCompareItem[] = [];
  customCompareList: CustomCompareItem[] = [];
  isInited = false;
  private reportGranularity: ReportGranularity = GRANULARITY.QUARTER;

  static deserializeStockCompareItem(stock: StockRecord, record: StockCompareItemRecord): StockCompareItem | undefined {
    return STOCK_ITEMS[stock.stockType]?.deserialize(stock, record);
  }

  static deserializeMacroCompareItem(record: MacroCompareItemRecord): MacroCompareItem | undefined {
    return MacroCompareItem.deserialize(record);
  }

  static deserializeCustomCompareItem(record: CustomCompareItemRecord): CustomCompareItem {
    return CustomCompareItem.deserialize(record);
  }

  get granularity(): ReportGranularity {
    return this.reportGranularity;
  }

  /** A filter that the new period doesn't know goes. */
  set granularity(granularity: ReportGranularity) {
    this.reportGranularity = granularity;
    this.fsReportTypeFilter = allowValue(
      GRANULARITY_REPORT_QUARTERS[granularity] as readonly ReportQuarter[],
      this.fsReportTypeFilter,
      'all',
    );
  }

  async init(
    record: MetricsCompareTemplateRecord,
    loadStocks: (stockIds: number[]) => Promise<StockRecord[]>,
  ): Promise<void> {
    const { _id, name, remark, isMine, groupId, date, granularity, fsReportTypeFilter, stackType } = record;
    Object.assign(this, { _id, name, remark, isMine, groupId, date: date && new Date(date) });
    this.fsReportTypeFilter = fsReportTypeFilter ?? 'all';
    this.granularity = allowValue(GRANULARITIES, granularity, GRANULARITY.QUARTER);
    this.stackType = allowValue(Object.values(BAR_LAYOUT), stackType, BAR_LAYOUT.PARALLEL);

    const { stockCompareList = [], macroCompareList = [], customCompareList = [] } = record;
    const stocks = await loadStocks(uniq(stockCompareList.flatMap(({ stockId }) => stockId || [])));
    this.stockCompareList = stockCompareList.flatMap((item) => {
      const stock = stocks.find(({ _id: id }) => id === item.stockId);
      return (stock && MetricsCompareTemplate.deserializeStockCompareItem(stock, item)) ?? [];
    });
    this.macroCompareList = macroCompareList.flatMap(
      (item) => MetricsCompareTemplate.deserializeMacroCompareItem(item) ?? [],
    );
    this.customCompareList = customCompareList.map(MetricsCompareTemplate.deserializeCustomCompareItem);
    this.isInited = true;
  }

  clear(): void {
    this.stockCompareList = [];
    this.macroCompareList = [];
    this.customCompareList = [];
  }

  serialize() {
    const { granularity, fsReportTypeFilter, stackType } = this;
    return {
      granularity,
      fsReportTypeFilter,
      stackType,
      stockCompareList: this.stockCompareList.map((item) => item.serialize()),
      macroCompareList: this.macroCompareList.map((item) => item.serialize()),
      customCompareList: this.customCompareList.map((item) => item.serialize()),
    };
  }
}
