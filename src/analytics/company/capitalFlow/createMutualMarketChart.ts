import '@/analytics/company/companyTexts';
import { adjustedPriceLine } from '@/analytics/shared/priceLine';
import '@/analytics/shared/sharedTexts';
import { signedBars } from '@/analytics/shared/signedBars';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { CHART_CONFIG, DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import type { DateFlag } from '@/constants';
import { AREA_CODE, DATA_LABELS_TYPE, DATE_FLAG_GRANULARITY, DISPLAY_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { GRANULARITY_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';

/** What the connect holds of a company at the end of a day, week or month. */
export interface MutualMarketRecord {
  date: Date;
  shareholdings?: number | null;
  shareholdingsChange?: number | null;
  shareholdingMoney?: number | null;
  holdingsToCapRatio?: number | null;
}

interface PriceRecord {
  date: Date;
  zov_fc_rights?: number | null;
}

const { NUMBER_SMALL, NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;

/** The connect's holdings against the share price; both lists are oldest first. */
export function createMutualMarketChart(
  stock: StockRecord,
  prices: readonly PriceRecord[],
  records: readonly MutualMarketRecord[],
  dateFlag: DateFlag,
  /** What has moved the holdings apart from trades. */
  influences: readonly object[],
): ChartConfig {
  const { GREEN_COLOR_INDEX, YELLOW_COLOR_INDEX } = CHART_CONFIG;
  const { currency, areaCode } = stock;
  const format = (value: unknown, displayType: typeof NUMBER_LARGE | typeof NUMBER_PERCENTAGE, unit?: string) =>
    formatLocal(value, { displayType, unit, trimZeroPoints: true });
  const period = $t(GRANULARITY_LABELS[DATE_FLAG_GRANULARITY[dateFlag as keyof typeof DATE_FLAG_GRANULARITY]] ?? '');

  const price = adjustedPriceLine(stock, prices);
  const priceWithChange: ChartDataset = {
    ...price,
    yAxisID: 'yStockPrice',
    getFormattedValue(item) {
      const before = prices[item.dataIndex - 1]?.zov_fc_rights;
      const change = before && item.raw.y ? item.raw.y / before - 1 : 0;
      const text = price.getFormattedValue?.(item) as string;
      return change ? `${text} (${format(change, NUMBER_PERCENTAGE)})` : text;
    },
  };
  const changes: ChartDataset = {
    ...signedBars(
      records.map(({ date, shareholdingsChange }) => ({ x: date, y: shareholdingsChange, unit: 'shares' })),
      GREEN_COLOR_INDEX,
    ),
    yAxisID: 'yShareholdingsChange',
    label: period + $t('Shareholdings Change'),
    displayType: NUMBER_LARGE,
    dataLabelDisplayTypes: [DATA_LABELS_TYPE.MIN_MAX],
    showUpDownColorOfMinMax: true,
    getFormattedValue: ({ raw }) => format(raw.y, NUMBER_LARGE, $t('shares')),
  };
  const holdings: ChartDataset = {
    ...DATASET_TYPE.AREA_LINE_NO_POINTS(YELLOW_COLOR_INDEX),
    yAxisID: 'yPercentage',
    label:
      areaCode === AREA_CODE.CN
        ? $t('northbound(shareholdings / outstanding shares A)')
        : $t('southbound(shareholdings / capitalization H)'),
    displayType: NUMBER_PERCENTAGE,
    showUpDownColorOfMinMax: true,
    data: records.map(({ date, holdingsToCapRatio }) => ({ x: date, y: holdingsToCapRatio, currency: undefined })),
    getFormattedValue({ raw, dataIndex }) {
      const { shareholdings, shareholdingsChange, shareholdingMoney } = records[dataIndex] ?? {};
      const change = format(shareholdingsChange ?? 0, NUMBER_LARGE);
      return [
        format(raw.y, NUMBER_PERCENTAGE),
        `${$t('Shareholdings')}: ${format(shareholdings ?? 0, NUMBER_LARGE)} (${$t('Change')}: ${change})`,
        `${$t('Shareholdings Money')}: ${format(shareholdingMoney, NUMBER_LARGE, $t(currency))}`,
      ];
    },
  };
  return timeChart({
    areaCode,
    dateFlag,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yStockPrice: { displayType: NUMBER_SMALL },
      yShareholdingsChange: { position: 'right', displayType: NUMBER_LARGE, hasGrid: false },
      yPercentage: { position: 'right', displayType: NUMBER_PERCENTAGE, hasGrid: false },
    },
    datasets: [priceWithChange, changes, holdings],
    plugins: { zovXAxisAnnotations: { enabled: true, scaleID: 'xAxis', annotations: influences, stock } },
  });
}
