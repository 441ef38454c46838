import { timeChart } from '@/analytics/shared/timeChart';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataPoint, ChartTooltipItem } from '@/charts/core/types';
import type { AreaCode } from '@/constants';
import {
  AREA_CURRENCY,
  DISPLAY_TYPE,
  EXPRESSION_CALCULATE_TYPE,
  GRANULARITY,
  MACRO_METRICS_NAME,
  PRICE_METRICS_NAME,
} from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';
import { SortedListUtil } from '@/utils/SortedListUtil';

import { AT_ENDS_AND_YEARS } from '../chartPresets';
import type { IndexRow, MacroRecord } from '../MacroPage';
import '../macroTexts';
import { readMacroValue } from '../macroSeries';

const { NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;

interface MarketCapPoint extends ChartDataPoint {
  gdpValue?: number;
}

/** The output of the four quarters up to a record. */
const readRollingGdp = (record: MacroRecord | undefined): number | undefined =>
  record &&
  readMacroValue(record, {
    code: MACRO_METRICS_NAME.GDP,
    granularity: GRANULARITY.QUARTER,
    valueType: EXPRESSION_CALCULATE_TYPE.TTM,
  });

/** The worth of all companies against what the country produces in a year, as known on each day. */
export function marketCapChart(
  areaCode: AreaCode,
  quarters: readonly MacroRecord[],
  rows: readonly IndexRow[],
): ChartConfig {
  const currency = AREA_CURRENCY[areaCode];
  const gdpLabel = $t('GDP rolling four quarter value');
  const marketCaps = rows.map((row): MarketCapPoint => {
    const quarter = SortedListUtil.getLteItemFromSortedList(quarters, 'asc', row, ({ date }) => date);
    return {
      x: row.date,
      y: row[PRICE_METRICS_NAME.MARKET_CAP] as number,
      gdpValue: readRollingGdp(quarter),
      currency,
    };
  });
  return timeChart({
    areaCode,
    labels: AT_ENDS_AND_YEARS,
    axes: {
      yAxisGdp: { displayType: NUMBER_LARGE },
      yAxisMarketGdp: { position: 'right', displayType: NUMBER_PERCENTAGE, hasGrid: false },
    },
    datasets: [
      {
        ...DATASET_TYPE.LINE_SM_POINTS(0),
        stepped: 'before',
        label: gdpLabel,
        data: quarters.map((record) => ({ x: record.date, y: readRollingGdp(record), currency })),
        disableDataLabels: true,
      },
      {
        ...DATASET_TYPE.LINE_NO_POINTS(1),
        label: $t('Market Capitalization'),
        data: marketCaps,
        disableDataLabels: true,
      },
      {
        ...DATASET_TYPE.AREA_LINE_NO_POINTS(2),
        yAxisID: 'yAxisMarketGdp',
        label: $t('Ratio of Market Capitalization to GDP rolling four quarter value'),
        trimZeroPoints: true,
        data: marketCaps.map(({ x, y, gdpValue }) => ({ x, y: gdpValue && (y ?? NaN) / gdpValue })),
      },
    ],
    getTooltip: ({ callbacks }) => ({
      callbacks: {
        ...callbacks,
        /** Between two reports the line of the market value also names the GDP that it is compared with. */
        label(item: ChartTooltipItem) {
          const usual = callbacks.label(item);
          const { gdpValue } = item.raw as MarketCapPoint;
          if (gdpValue === undefined || item.chart.tooltip?.dataPoints.length !== 2) return usual;
          const gdp = formatLocal(gdpValue, { displayType: NUMBER_LARGE, unit: $t(currency) });
          return [`${gdpLabel}:${gdp}`, usual].flat();
        },
      },
    }),
  });
}
