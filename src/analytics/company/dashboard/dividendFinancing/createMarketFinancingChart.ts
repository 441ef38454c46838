import '@/analytics/company/companyTexts';
import { getPublicIndexName, indexLine } from '@/analytics/shared/indexLine';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE, getChartColor } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig } from '@/charts/core/types';
import type { AreaCode } from '@/constants';
import { AREA_CURRENCY, DATA_LABELS_TYPE, DISPLAY_TYPE } from '@/constants';
import type { MessageKey } from '@/i18n/MessageKey';
import { ColorUtil } from '@/utils/ColorUtil';

import type { IndexPrice } from '../shared/marketSeries';
import { nameAmounts, toPoints } from '../shared/marketSeries';
import type { FinancingKind } from './financingRequests';

export interface RaisedMonth {
  date: Date;
  amount: number;
}

const LABELS: Record<FinancingKind, MessageKey> = {
  ipo: 'ipo amount',
  spo: 'spo amount',
  convert: 'bond convert amount',
  allotment: 'allotment amount',
};

/** Four areas stand on one another, with the index behind them. */
const FILL_ALPHA = 0.1;

/** What a market raised month by month, kind upon kind; the labels on top tell the sums of all kinds. */
export function createMarketFinancingChart(
  index: StockRecord,
  prices: readonly IndexPrice[],
  months: Record<FinancingKind, readonly RaisedMonth[]>,
  areaCode: AreaCode,
): ChartConfig {
  const currency = AREA_CURRENCY[areaCode];
  const totals = new Map<number, number>();
  for (const { date, amount } of Object.values(months).flat()) {
    totals.set(date.getTime(), (totals.get(date.getTime()) ?? 0) + amount);
  }
  return timeChart({
    areaCode,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL],
    axes: {
      yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_SMALL },
      yAxisRight: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_LARGE },
    },
    datasets: [
      indexLine(getPublicIndexName(index), prices),
      ...(Object.entries(months) as [FinancingKind, RaisedMonth[]][]).map(([kind, list], position) => ({
        ...DATASET_TYPE.AREA_LINE_SM_POINTS(position + 1),
        ...nameAmounts(LABELS[kind], currency),
        backgroundColor: ColorUtil.hexToRgb(getChartColor(position + 1), FILL_ALPHA),
        pointRadius: 1,
        fill: 'stack',
        yAxisID: 'yAxisRight',
        disableDataLabels: kind !== 'allotment',
        data: toPoints(list, ({ amount }) => amount, currency).map((point) =>
          kind === 'allotment' ? { ...point, displayValue: totals.get(Number(point.x)) } : point,
        ),
      })),
    ],
  });
}
