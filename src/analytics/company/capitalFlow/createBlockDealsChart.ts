import { meanBy, round, sumBy } from 'es-toolkit';

import '@/analytics/company/companyTexts';
import { priceLine } from '@/analytics/shared/priceLine';
import '@/analytics/shared/sharedTexts';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { CHART_CONFIG } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import type { DateFlag, DisplayType } from '@/constants';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, PRICE_METRICS_NAME } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';
import '@/metrics/metricsTexts';
import { ColorUtil } from '@/utils/ColorUtil';
import { groupToMap } from '@/utils/groupToMap';
import { SortedListUtil } from '@/utils/SortedListUtil';

import type { BlockDealRecord } from './tradingRecords';

interface PriceRecord {
  date: Date;
  sp?: number | null;
}

const { NUMBER_SMALL, NUMBER_MEDIUM, NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;

/** Means of equal prices differ in their last digits. */
const PRICE_DECIMALS = 4;

/** The share price with a point for each day of block deals, coloured by the price that they were done at. */
export function createBlockDealsChart(
  stock: StockRecord,
  deals: readonly BlockDealRecord[],
  /** Oldest first, from a month before the range on: a deal on its first day is compared with the day before. */
  prices: readonly PriceRecord[],
  startDate: Date,
  dateFlag: DateFlag,
): ChartConfig {
  const format = (value: unknown, displayType: DisplayType, unit?: string) =>
    formatLocal(value, { displayType, unit, trimZeroPoints: true });
  const currency = $t(stock.currency);

  const days = [...groupToMap(deals, ({ date }) => date.getTime())].map(([time, list]) => {
    const date = new Date(time);
    const price = round(
      meanBy(list, ({ tradingPrice }) => tradingPrice),
      PRICE_DECIMALS,
    );
    const reference = SortedListUtil.getLteItemFromSortedList(prices, 'asc', { date }, (record) => record.date)?.sp;
    const difference = reference == null ? 0 : price - round(reference, PRICE_DECIMALS);
    const index =
      difference > 0
        ? CHART_CONFIG.RED_COLOR_INDEX
        : difference < 0
          ? CHART_CONFIG.GREEN_COLOR_INDEX
          : CHART_CONFIG.YELLOW_COLOR_INDEX;
    return { date, list, price, color: CHART_CONFIG.CHART_COLORS[index] as string };
  });
  const paint = (alpha: number) => days.map(({ color }) => ColorUtil.hexToRgb(color, alpha));
  const points: ChartDataset = {
    type: 'scatter',
    label: $t('block deal'),
    disableDataLabels: true,
    displayType: NUMBER_SMALL,
    borderWidth: 1,
    tension: 0,
    pointRadius: 3,
    pointHoverRadius: 5,
    borderColor: paint(0.95),
    backgroundColor: paint(0.75),
    hoverBackgroundColor: paint(0.8),
    legendColor: CHART_CONFIG.CHART_COLORS[CHART_CONFIG.YELLOW_COLOR_INDEX],
    data: days.map(({ date, price }) => ({ x: date, y: price })),
    getCustomFormattedValue({ dataIndex }) {
      const { list = [], price = 0 } = days[dataIndex] ?? {};
      const close = Number(list[0]?.candlestick?.close);
      const describe = (name: string, price_: number, volume: number, amount: string) =>
        `${name} x ${format(volume, NUMBER_MEDIUM)} = ${amount} (${$t('premium rate')}:${format(price_ / close - 1, NUMBER_PERCENTAGE)})`;
      const total = describe(
        `${$t('total')}: ${format(price, NUMBER_SMALL, currency)} (${$t('average price')})`,
        price,
        sumBy(list, ({ tradingVolume }) => tradingVolume),
        format(
          sumBy(list, ({ tradingAmount }) => tradingAmount),
          NUMBER_LARGE,
          currency,
        ),
      );
      return [
        total,
        ...list.map(({ tradingPrice, tradingVolume, tradingAmount }) =>
          describe(
            `${$t('block deal')} : ${format(tradingPrice, NUMBER_SMALL, currency)}`,
            tradingPrice,
            tradingVolume,
            format(tradingAmount, NUMBER_MEDIUM, currency),
          ),
        ),
      ];
    },
  };

  return timeChart({
    areaCode: stock.areaCode,
    dateFlag,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.MIN_MAX],
    axes: { yAxisLeft: { displayType: NUMBER_SMALL } },
    datasets: [
      {
        ...priceLine(
          stock,
          prices.filter(({ date }) => date >= startDate),
          PRICE_METRICS_NAME.STOCK_PRICE,
          'Stock Price',
        ),
        disableDataLabels: false,
        showUpDownColorOfMinMax: true,
      },
      ...(days.length ? [points] : []),
    ],
  });
}
