import type { Granularity } from '@/constants';
import { METRICS_OPTION_TYPE } from '@/fs/formula';
import type { StatisticsDataType, WeightingType } from '@/metrics/types';

interface GranularityChoice {
  granularity: Granularity;
  granularities: readonly Granularity[];
}

/** The window of a statistic. */
export class PriceMetricsPosStatisticsGranularitySelector {
  granularity: Granularity;
  readonly selectorGranularities: readonly Granularity[];

  constructor({ granularity, granularities }: GranularityChoice) {
    this.granularity = granularity;
    this.selectorGranularities = granularities;
  }

  static deserialize(choice: GranularityChoice): PriceMetricsPosStatisticsGranularitySelector {
    return new PriceMetricsPosStatisticsGranularitySelector(choice);
  }

  getType(): string {
    return METRICS_OPTION_TYPE.POS_GRANULARITY;
  }

  isValid(): boolean {
    return true;
  }

  serialize(): Pick<GranularityChoice, 'granularity'> {
    return { granularity: this.granularity };
  }
}

interface DataTypeChoice {
  statisticsDataType: StatisticsDataType;
  statisticsDataTypes: readonly StatisticsDataType[];
}

/** What a statistic tells: a position, or the value at one. */
export class PriceMetricsPosStatisticsDataTypeSelector {
  statisticsDataType: StatisticsDataType;
  readonly selectorDataTypes: readonly StatisticsDataType[];

  constructor({ statisticsDataType, statisticsDataTypes }: DataTypeChoice) {
    this.statisticsDataType = statisticsDataType;
    this.selectorDataTypes = statisticsDataTypes;
  }

  static deserialize(choice: DataTypeChoice): PriceMetricsPosStatisticsDataTypeSelector {
    return new PriceMetricsPosStatisticsDataTypeSelector(choice);
  }

  getType(): undefined {
    return undefined;
  }

  isValid(): boolean {
    return true;
  }

  serialize(): Pick<DataTypeChoice, 'statisticsDataType'> {
    return { statisticsDataType: this.statisticsDataType };
  }
}

interface TypeChoice {
  priceMetricsType: WeightingType;
  priceMetricsTypes: readonly WeightingType[];
}

/** How an index weighs the values of its constituents. */
export class PriceMetricsTypeSelector {
  priceMetricsType: WeightingType;
  readonly seletorPriceMetricsTypes: readonly WeightingType[];

  constructor({ priceMetricsType, priceMetricsTypes }: TypeChoice) {
    this.priceMetricsType = priceMetricsType;
    this.seletorPriceMetricsTypes = priceMetricsTypes;
  }

  static deserialize(choice: TypeChoice): PriceMetricsTypeSelector {
    return new PriceMetricsTypeSelector(choice);
  }

  getType(): string {
    return METRICS_OPTION_TYPE.METRICS_TYPE;
  }

  isValid(): boolean {
    return true;
  }

  serialize(): Pick<TypeChoice, 'priceMetricsType'> {
    return { priceMetricsType: this.priceMetricsType };
  }
}

interface StatisticsChoice extends GranularityChoice, DataTypeChoice {
  metricsType?: WeightingType;
  metricsTypes?: readonly WeightingType[];
}

/** All that makes one statistic out of a metric's. */
export class PriceMetricsPosStatisticsSelector {
  priceMetricsPosStatisticsGranularitySelector: PriceMetricsPosStatisticsGranularitySelector;
  priceMetricsPosStatisticsDataTypeSelector: PriceMetricsPosStatisticsDataTypeSelector;
  priceMetricsPosMetricsTypeSelector?: PriceMetricsTypeSelector;

  constructor(choice: StatisticsChoice) {
    const { metricsType, metricsTypes } = choice;
    this.priceMetricsPosStatisticsGranularitySelector = new PriceMetricsPosStatisticsGranularitySelector(choice);
    this.priceMetricsPosStatisticsDataTypeSelector = new PriceMetricsPosStatisticsDataTypeSelector(choice);
    if (metricsType && metricsTypes) {
      this.priceMetricsPosMetricsTypeSelector = new PriceMetricsTypeSelector({
        priceMetricsType: metricsType,
        priceMetricsTypes: metricsTypes,
      });
    }
  }

  static deserialize(choice: StatisticsChoice): PriceMetricsPosStatisticsSelector {
    return new PriceMetricsPosStatisticsSelector(choice);
  }

  get granularity(): Granularity {
    return this.priceMetricsPosStatisticsGranularitySelector.granularity;
  }

  set granularity(granularity: Granularity) {
    this.priceMetricsPosStatisticsGranularitySelector.granularity = granularity;
  }

  get selectorGranularities(): readonly Granularity[] {
    return this.priceMetricsPosStatisticsGranularitySelector.selectorGranularities;
  }

  get statisticsDataType(): StatisticsDataType {
    return this.priceMetricsPosStatisticsDataTypeSelector.statisticsDataType;
  }

  set statisticsDataType(statisticsDataType: StatisticsDataType) {
    this.priceMetricsPosStatisticsDataTypeSelector.statisticsDataType = statisticsDataType;
  }

  get selectorDataTypes(): readonly StatisticsDataType[] {
    return this.priceMetricsPosStatisticsDataTypeSelector.selectorDataTypes;
  }

  get metricsType(): WeightingType | undefined {
    return this.priceMetricsPosMetricsTypeSelector?.priceMetricsType;
  }

  set metricsType(metricsType: WeightingType | undefined) {
    const selector = this.priceMetricsPosMetricsTypeSelector;
    if (selector && metricsType) selector.priceMetricsType = metricsType;
  }

  get selectorMetricsTypes(): readonly WeightingType[] | undefined {
    return this.priceMetricsPosMetricsTypeSelector?.seletorPriceMetricsTypes;
  }

  getType(): string {
    return METRICS_OPTION_TYPE.POS_STATISTICS;
  }

  isValid(): boolean {
    return true;
  }

  serialize(): Pick<StatisticsChoice, 'granularity' | 'statisticsDataType'> {
    const { granularity, statisticsDataType } = this;
    return { granularity, statisticsDataType };
  }
}
