import { sumBy } from 'es-toolkit';

import '@/analytics/company/companyTexts';
import { priceLine } from '@/analytics/shared/priceLine';
import { signedBars } from '@/analytics/shared/signedBars';
import '@/analytics/shared/sharedTexts';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import type { DateFlag } from '@/constants';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, GRANULARITY, PRICE_METRICS_NAME } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { escapeHtml } from '@/i18n/escapeHtml';
import { $t } from '@/i18n/translate';
import { groupToMap } from '@/utils/groupToMap';

import type { AdjustedPrice, MajorChangeRecord } from './majorChanges';
import { getChangePrice, getSignedRatio } from './majorChanges';

const { NUMBER_SMALL, NUMBER_MEDIUM, NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;

/** The largest increase first, the largest decrease before the smaller ones. */
const compareChanges = (a: MajorChangeRecord, b: MajorChangeRecord): number =>
  Math.sign(b.changeQuantity) - Math.sign(a.changeQuantity) || Math.abs(b.changeQuantity) - Math.abs(a.changeQuantity);

/** What major holders did with a company's shares, day by day and in all, against the share price. */
export function createMajorChangesChart(
  stock: StockRecord,
  changes: readonly MajorChangeRecord[],
  prices: readonly AdjustedPrice[],
  dateFlag: DateFlag,
): ChartConfig {
  const formatShares = (value: number) =>
    formatLocal(value, { displayType: NUMBER_MEDIUM, trimZeroPoints: true }) + $t('shares');
  const sorted = [...changes].sort((a, b) => a.date.getTime() - b.date.getTime());
  const days = [...groupToMap(sorted, ({ date }) => date.getTime())].map(([time, list]) => ({
    date: new Date(time),
    list: list.sort(compareChanges),
    quantity: sumBy(list, ({ changeQuantity }) => changeQuantity),
  }));
  let ratio = 0;
  const ratios = days.map(({ date, list }) => {
    ratio += sumBy(list, (change) => getSignedRatio(change) ?? 0);
    return { x: date, y: ratio };
  });
  const describe = (change: MajorChangeRecord): string => {
    const price = formatLocal(getChangePrice(change), {
      displayType: NUMBER_SMALL,
      unit: $t(stock.currency),
      trimZeroPoints: true,
    });
    const direction = $t(change.changeQuantity > 0 ? 'increase holder' : 'decrease holder');
    const name = escapeHtml(change.shareholderName);
    return `${direction}: ${formatShares(change.changeQuantity)} ${$t('average price')}: ${price} (${name})`;
  };
  const bars: ChartDataset = {
    ...signedBars(days.map(({ date, quantity }) => ({ x: date, y: quantity }))),
    yAxisID: 'yAxisRight',
    label: $t('shareholders shares change'),
    displayType: NUMBER_MEDIUM,
    // By the gaps between a few days, some would be too thin to see.
    barThickness: 3,
    getFormattedValue({ dataIndex }) {
      const { list = [], quantity = 0 } = days[dataIndex] ?? {};
      const total = $t(quantity > 0 ? 'total increase holder' : 'total decrease holder');
      return [`${total}: ${formatShares(quantity)}`, ...list.map(describe)];
    },
  };
  return timeChart({
    areaCode: stock.areaCode,
    period: { grid: GRANULARITY.YEAR },
    dateFlag,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: { displayType: NUMBER_SMALL },
      yAxisRight: { position: 'right', displayType: NUMBER_LARGE, hasGrid: false },
      yAxisRight2: { position: 'right', displayType: NUMBER_PERCENTAGE, hasGrid: false, beginAtZero: true },
    },
    datasets: [
      priceLine(stock, prices, PRICE_METRICS_NAME.STOCK_PRICE, 'Stock Price'),
      bars,
      {
        ...DATASET_TYPE.AREA_LINE_NO_POINTS(1),
        yAxisID: 'yAxisRight2',
        label: $t('cumulative increase and decrease ratio'),
        disableDataLabels: true,
        pointRadius: 2,
        data: ratios,
      },
    ],
  });
}
