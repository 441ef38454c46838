import type {
  AreaCode,
  DATA_SET_KEY,
  DisplayType,
  ExchangeType,
  EXPRESSION_TYPE,
  FsTableName,
  FsTableType,
  Granularity,
  INDUSTRY_SOURCE,
  ROW_TYPE,
  STATISTICS_DATA_TYPE,
  StockType,
  ValueOf,
  WEIGHTING_TYPE,
} from '@/constants';
import type { ColorSettings } from '@/format/getColorSign';

export type StatisticsDataType = ValueOf<typeof STATISTICS_DATA_TYPE>;
export type WeightingType = ValueOf<typeof WEIGHTING_TYPE>;
type DataSetKey = ValueOf<typeof DATA_SET_KEY>;

/** What a hot metric is and which span it covers. */
export interface HotMetricsDefinition {
  name?: string;
  label?: string;
  displayType?: DisplayType;
  decimalPlaces?: number;
  hasCurrency?: boolean;
  colorSettings?: ColorSettings;
  days?: number;
  weeks?: number;
  months?: number;
  quarters?: number;
  years?: number;
  textId?: boolean;
}

/** Everything the app knows about a metric apart from its values. */
export interface MetricsDefinition extends Omit<HotMetricsDefinition, 'hasCurrency' | 'label'> {
  /** Stored as 1 or 0 in the statement trees. */
  hasCurrency?: boolean | number;
  label?: string | null;
  /** Already translated; takes the place of the label. */
  displayLabel?: string;
  title?: string;
  parentLabel?: string;
  contextLabel?: string;
  prefix?: string;
  additionalPrefix?: string;
  /** Initials of the Chinese name, for the search in pickers. */
  pinyin?: string;
  tooltipClass?: string;

  rowType?: ValueOf<typeof ROW_TYPE>;
  expressionType?: ValueOf<typeof EXPRESSION_TYPE>;
  /** Display formulas by calculate type. */
  expressions?: Partial<Record<'t' | 'c' | 'ttm', string>>;
  tableNames?: string[];
  availableQuarters?: number[];
  fixedCurrencyToMarket?: boolean | number;
  alwaysDisplay?: boolean;

  stockTypes?: StockType[];
  exchanges?: ExchangeType[];
  unsupportHistory?: boolean;

  granularity?: Granularity;
  statisticsDataType?: StatisticsDataType;
  metricsType?: WeightingType;
  /** The metric that a statistic or a picker entry belongs to. */
  targetFieldName?: string;
  /** The picker entry that groups a statistic. */
  fictiveFieldName?: string;
  isValueStatistics?: boolean;
  hasOnlyMetricsType?: boolean;
  /** Stands for a family of statistics in pickers. */
  isFictive?: boolean;
  defaultFieldName?: string;
  granularities?: readonly Granularity[];
  statisticsDataTypes?: readonly StatisticsDataType[];
  metricsTypes?: readonly WeightingType[];

  hidden?: boolean;
  hideInList?: boolean;
  addParentLabel?: boolean;
  apiKey?: DataSetKey;
  apiKeyConfig?: HotMetricsGroup['apiKeyConfig'];
}

/** A definition that carries its own key: a column of a hot-metrics table. */
export type NamedMetricsDefinition = MetricsDefinition & { name: string };

/** Field key → definition; field keys may hold dots. */
export type FsConfigTable = Record<string, MetricsDefinition>;
export type FsConfigFamily = Partial<Record<FsTableName, FsConfigTable>>;
/** The metrics of one kind of security in one area: statement family → table → field. */
export type FsConfig = Partial<Record<FsTableType, FsConfigFamily>>;

/** What a group changes about a metric. */
export interface HotMetricsOverride extends Pick<HotMetricsDefinition, 'label' | 'colorSettings'> {
  rowType?: ValueOf<typeof ROW_TYPE>;
  hideInList?: boolean;
  addParentLabel?: boolean;
}

export interface HotMetricsGroup {
  prefix?: string;
  label?: string;
  rowType?: ValueOf<typeof ROW_TYPE>;
  apiKey?: DataSetKey;
  apiKeyConfig?: Partial<Record<ValueOf<typeof INDUSTRY_SOURCE>, DataSetKey>>;
  hidden?: boolean;
  metrics: Record<string, HotMetricsOverride>;
}

/** Group code → group, in display order. */
export type HotMetricsGroupTable = Record<string, HotMetricsGroup>;

/** Group code → metric code → definition: the shape of a security's hot metrics. */
export type HotMetricsTree = Record<string, Record<string, MetricsDefinition>>;

export interface HotMetricsListOptions {
  omitMetricsNames?: readonly string[];
  targetMetricsNames?: readonly string[];
}

export interface FsChartMetricsData {
  metrics: MetricsDefinition;
  fsTableName: string;
  fieldName: string;
}

/** Charts of a financial-analysis page that stand together, one for each path of table and field. */
export interface FsChartGroup {
  title?: string;
  showRatioExpressionCalculateType?: boolean;
  chartMetricsNamePathList: [table: string, field: string][];
}

export interface ResolvedFsChartGroup extends FsChartGroup {
  metricsDataList: FsChartMetricsData[];
}

/** A statement metric that a user defined. */
export interface CustomFsMetricsRecord {
  _id: string;
  date?: string;
  index?: number;
  areaCode: AreaCode;
  fsTableType: FsTableType;
  name: string;
  rowType?: ValueOf<typeof ROW_TYPE>;
  type?: string;
  formula?: string;
  displayType?: DisplayType;
  memo?: string;
  pinyin?: string;
  hasCurrency?: boolean;
  dividedByQuarter?: boolean;
  expressionType?: ValueOf<typeof EXPRESSION_TYPE>;
}

/** Help text of a metric: message keys, and help articles with their titles. */
export interface MetricsDescription {
  description?: string;
  showFormula?: boolean;
  urls?: string[];
  titles?: string[];
}
