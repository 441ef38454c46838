import { timeChart } from '@/analytics/shared/timeChart';
import { signedBars } from '@/analytics/shared/signedBars';
import type { StockRecord } from '@/api/types';
import { CHART_CONFIG, DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartAdditionalInfo, ChartConfig, ChartDataPoint } from '@/charts/core/types';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, PRICE_METRICS_NAME } from '@/constants';
import { $t, I18nMarker } from '@/i18n/translate';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';

import '../iiTexts';

const { CLOSE_POINT, FUND_EXCHANGE_TRADED_SUBSCRIPTION_NET_INFLOW_MARKET_A: INFLOW } = PRICE_METRICS_NAME;
const { NUMBER_SMALL, NUMBER_LARGE } = DISPLAY_TYPE;

export const FUND_FLOW_METRICS = [INFLOW, CLOSE_POINT];

export interface FundFlowRow {
  date: Date;
  cp?: number | null;
  fet_snif_ma?: number | null;
}

const sumInflow = (rows: readonly FundFlowRow[]): number => rows.reduce((sum, row) => sum + (row[INFLOW] ?? 0), 0);

/** What the summary says of the money that came in; the year's sum needs all of its days. */
function describeInflow(
  { areaCode, currency }: StockRecord,
  rows: readonly FundFlowRow[],
  startDate: Date,
): ChartAdditionalInfo[] {
  const last = [...rows].reverse().find((row) => row[INFLOW]);
  if (!last) return [];
  const yearStart = AreaTimeUtil.toAreaTime(new Date(), areaCode).startOf('year').toDate();
  const toInfo = (label: string, value: unknown): ChartAdditionalInfo => ({
    date: last.date,
    label: $t(label),
    value,
    displayType: NUMBER_LARGE,
    currency,
  });
  return [
    toInfo(I18nMarker('net inflow from on exchange fund subscription'), last[INFLOW]),
    ...(startDate <= yearStart
      ? [
          toInfo(
            I18nMarker('accumulated net subscription inflow so far this year'),
            sumInflow(rows.filter(({ date }) => date >= yearStart)),
          ),
        ]
      : []),
    toInfo(I18nMarker('accumulated net subscription inflow over the selected time period'), sumInflow(rows)),
  ];
}

/** The money that came into the exchange-traded funds of an index, each day and in sum, against its close point. */
export function createFundFlowChart(stock: StockRecord, rows: readonly FundFlowRow[], startDate: Date): ChartConfig {
  const { areaCode, currency } = stock;
  const { RED_COLOR_INDEX } = CHART_CONFIG;
  const inflows = rows
    .filter((row) => row[INFLOW])
    .map((row): ChartDataPoint => ({ x: row.date, y: row[INFLOW], currency }));
  let sum = 0;
  const totals = inflows.map((point): ChartDataPoint => ({ ...point, y: (sum += point.y ?? 0) }));
  return timeChart({
    areaCode,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yClosePoint: { displayType: NUMBER_SMALL },
      yDayNetInflow: {
        position: 'right',
        displayType: NUMBER_LARGE,
        unit: currency,
        color: RED_COLOR_INDEX,
        hasGrid: false,
      },
      yTotalNetInflow: { position: 'right', displayType: NUMBER_LARGE, unit: currency, hasGrid: false },
    },
    datasets: [
      {
        ...DATASET_TYPE.LINE_NO_POINTS(0),
        label: $t('Close Point'),
        disableDataLabels: true,
        hideShowTip: true,
        data: rows.map((row) => ({ x: row.date, y: row[CLOSE_POINT] })),
      },
      {
        ...signedBars(inflows),
        yAxisID: 'yDayNetInflow',
        label: $t('fund exchange traded subscription net inflow'),
        dataLabelDisplayTypes: [DATA_LABELS_TYPE.MIN_MAX],
        // The first of the summary lines below says it.
        hideShowTip: true,
        showUpDownColorOfMinMax: true,
      },
      {
        ...DATASET_TYPE.AREA_LINE_NO_POINTS(3),
        yAxisID: 'yTotalNetInflow',
        label: $t('accumulate fund exchange traded subscription net inflow'),
        disableDataLabels: true,
        hideShowTip: true,
        additionalInfos: describeInflow(stock, rows, startDate),
        data: totals,
      },
    ],
    plugins: { zovYAxisController: { enabled: false } },
  });
}
