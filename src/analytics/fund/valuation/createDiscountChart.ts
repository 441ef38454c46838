import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, FUND_PRICE_METRICS_NAME } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';

import { getFundMetrics } from '../fundMetrics';

const { FUND_PRICE, NET_VALUE, PRICE_NET_VALUE_PREMIUM_RATE } = FUND_PRICE_METRICS_NAME;
const { NUMBER_SMALL, NUMBER_PERCENTAGE } = DISPLAY_TYPE;

export const DISCOUNT_CODES = [FUND_PRICE, NET_VALUE, PRICE_NET_VALUE_PREMIUM_RATE];
type Code = (typeof DISCOUNT_CODES)[number];

export type DiscountRow = { date: Date } & Partial<Record<Code, number | null>>;

/** What a fund was traded for beside what it was worth, and the way between them; events go on to the time axis. */
export function createDiscountChart(
  stock: StockRecord,
  rows: readonly DiscountRow[],
  annotations: readonly object[],
): ChartConfig {
  const { areaCode, currency } = stock;
  const getLabel = (code: Code) => $t(getFundMetrics(areaCode, code).label);

  const createLine = (code: Code, colorIndex: number): ChartDataset => {
    const { displayType, decimalPlaces } = getFundMetrics(areaCode, code);
    return {
      ...DATASET_TYPE.LINE_NO_POINTS(colorIndex),
      label: getLabel(code),
      displayType,
      decimalPlaces,
      disableDataLabels: true,
      data: rows.map((row) => ({ x: row.date, y: row[code], currency })),
    };
  };

  const priceLine = createLine(FUND_PRICE, 1);
  const price: ChartDataset = {
    ...priceLine,
    /** With its change since the point before. */
    getFormattedValue({ raw: { y }, dataIndex }) {
      const { displayType, decimalPlaces, data } = priceLine;
      const text = formatLocal(y, { displayType, decimalPlaces, unit: $t(currency) });
      const previous = data[dataIndex - 1]?.y;
      return previous && y != null
        ? `${text} ( ${formatLocal(y / previous - 1, { displayType: NUMBER_PERCENTAGE })})`
        : text;
    },
  };

  const premium: ChartDataset = {
    ...DATASET_TYPE.AREA_LINE_NO_POINTS(2),
    yAxisID: 'yAxisRight',
    label: `${getLabel(PRICE_NET_VALUE_PREMIUM_RATE)} (${getLabel(FUND_PRICE)} / ${getLabel(NET_VALUE)} - 1)`,
    displayLabel: getLabel(PRICE_NET_VALUE_PREMIUM_RATE),
    showUpDownColor: true,
    showUpDownColorOfMinMax: true,
    data: rows.map((row) => ({ x: row.date, y: row[PRICE_NET_VALUE_PREMIUM_RATE] })),
  };

  return timeChart({
    areaCode,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: { displayType: NUMBER_SMALL },
      yAxisRight: { position: 'right', displayType: NUMBER_PERCENTAGE, keepsDecimals: true, hasGrid: false },
    },
    datasets: [createLine(NET_VALUE, 0), price, premium],
    plugins: { zovXAxisAnnotations: { enabled: true, scaleID: 'xAxis', annotations, stock } },
  });
}
