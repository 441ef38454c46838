import { adjustedPriceLine } from '@/analytics/shared/priceLine';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { CHART_CONFIG, DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import { DATA_LABELS_TYPE, DISPLAY_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';

import '../companyTexts';
import type { ShortSales } from './shortSales';
import { getTradingRatio } from './shortSales';

const { NUMBER_SMALL, NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;

const formatLarge = (value: unknown): string => formatLocal(value, { displayType: NUMBER_LARGE, trimZeroPoints: true });
const formatRatio = (value: unknown): string =>
  formatLocal(value, { displayType: NUMBER_PERCENTAGE, trimZeroPoints: true });

/** What was sold short each day and the position that it left, against the price. */
export function createShortSellingChart(stock: StockRecord, sales: ShortSales): ChartConfig {
  const { RED_COLOR_INDEX } = CHART_CONFIG;
  const { tradingByTime, dateFlag, type } = sales;
  const [prices, positions] = [[...sales.prices].reverse(), [...sales.aggregated].reverse()];
  const isRatio = type === 'ratio';

  const trading: ChartDataset = {
    ...DATASET_TYPE.BAR(RED_COLOR_INDEX),
    type: 'bar',
    yAxisID: 'yAxisRight1',
    label: $t(isRatio ? 'Trading Short Selling Shares / Volume' : 'Trading Short Selling Shares'),
    disableDataLabels: true,
    data: prices.map((price) => {
      const sale = tradingByTime.get(price.date.getTime());
      return { x: price.date, y: isRatio ? getTradingRatio(sale, price) || undefined : sale?.shares };
    }),
    getFormattedValue({ raw }) {
      if (!isRatio) return formatLarge(raw.y);
      const shares = tradingByTime.get(new Date(raw.x as Date).getTime())?.shares;
      return `${formatRatio(raw.y)} (${$t('Trading Short Selling Shares')}: ${formatLarge(shares)})`;
    },
  };
  const position: ChartDataset = {
    ...DATASET_TYPE.AREA_LINE_SM_POINTS(1),
    yAxisID: 'yAxisRight2',
    label: $t('Aggregated Short Selling Shares / CapH'),
    showUpDownColorOfMinMax: true,
    data: positions.map(({ date, sharesToCapRation }) => ({ x: date, y: sharesToCapRation || undefined })),
    getFormattedValue({ raw, dataIndex }) {
      const { shares, sharesChange } = positions[dataIndex] ?? {};
      const changed = `${$t('Aggregated Short Selling Shares Change')}: ${formatLarge(sharesChange)}`;
      return [formatRatio(raw.y), `${$t('Aggregated Short Selling Shares')}: ${formatLarge(shares)} (${changed})`];
    },
  };
  return timeChart({
    areaCode: stock.areaCode,
    dateFlag,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: { displayType: NUMBER_SMALL },
      yAxisRight1: { position: 'right', displayType: isRatio ? NUMBER_PERCENTAGE : NUMBER_LARGE, hasGrid: false },
      yAxisRight2: { position: 'right', displayType: NUMBER_PERCENTAGE, hasGrid: false },
    },
    datasets: [adjustedPriceLine(stock, prices), trading, position],
  });
}
