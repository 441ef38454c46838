import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { MobileChartService } from '@/charts/core/MobileChartService';
import type { ChartConfig, ChartDataPoint, ChartDataset } from '@/charts/core/types';
import type { FsMetricsRow } from '@/charts/fsMetricsRows';
import { filterFsRows, getOriginType, isSingleCurrency, readFsValue } from '@/charts/fsMetricsRows';
import type { ExpressionCalculateType, Granularity } from '@/constants';
import { CASH_FLOW_STATEMENT_ITEM, CONSOLIDATION_TYPE, DATA_LABELS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';
import { getCompanyFsConfig } from '@/metrics/getCompanyFsConfig';
import type { FsChartMetricsData } from '@/metrics/types';

import '../companyTexts';

const fsTableName = 'cfs';

/** What business, investments and lenders brought in. */
const FLOWS = [
  CASH_FLOW_STATEMENT_ITEM.NET_CASH_FLOW_FROM_OPERATING_ACTIVITIES,
  CASH_FLOW_STATEMENT_ITEM.NET_CASH_FLOW_FROM_INVESTING_ACTIVITIES,
  CASH_FLOW_STATEMENT_ITEM.NET_CASH_FLOW_FROM_FINANCING_ACTIVITIES,
];

export const CASH_FLOW_METRICS = FLOWS.map((fieldName) => `${fsTableName}.${fieldName}`);

export function getCashFlowMetrics({ areaCode, fsTableType }: StockRecord): FsChartMetricsData[] {
  const table = getCompanyFsConfig(areaCode)[fsTableType]?.[fsTableName];
  return FLOWS.flatMap((fieldName) => {
    const metrics = table?.[fieldName];
    return metrics ? [{ metrics, fsTableName, fieldName }] : [];
  });
}

/** The three net cash flows on one another, and their sum. */
export function createCashFlowSummaryChart(
  stock: StockRecord,
  fsMetricsList: readonly FsMetricsRow[],
  granularity: Granularity,
  type: ExpressionCalculateType,
): ChartConfig {
  const { AREA_LINE_MD_POINTS, BAR } = DATASET_TYPE;
  const flows = getCashFlowMetrics(stock);
  const displayType = flows[0]?.metrics.displayType;
  const rows = filterFsRows(fsMetricsList, stock, CONSOLIDATION_TYPE.CONSOLIDATED);
  const currency = rows[rows.length - 1]?.currency;
  const hasOneCurrency = isSingleCurrency(rows);

  /** A sum in the currency of the report, drawn in that of the latest one. */
  const toPoint = (row: FsMetricsRow, values: (number | undefined)[]): ChartDataPoint[] => {
    const value = values.reduce<number>((sum, part) => sum + (part ?? NaN), 0);
    if (!Number.isFinite(value)) return [];
    const y = hasOneCurrency ? value : value * (row.exchangeRate ?? 1);
    const { date: x, reportType } = row;
    return [{ x, y, value, reportType, currency, displayCurrency: row.currency }];
  };
  const read = (row: FsMetricsRow, metricsData: FsChartMetricsData) =>
    readFsValue(row, stock, { granularity, metricsData }, getOriginType(type));
  const common: Partial<ChartDataset> = {
    displayType,
    getFormattedValue: ({ raw: { value, y, displayCurrency, currency: latest } }) =>
      MobileChartService.getFsMetricsTooltipLabel(displayType, value, y, displayCurrency, latest),
  };

  return timeChart({
    areaCode: stock.areaCode,
    type: 'bar',
    period: granularity,
    fsList: rows,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL],
    axes: { yAxisLeft: { displayType, color: 0 } },
    datasets: [
      {
        ...AREA_LINE_MD_POINTS(0),
        ...common,
        label: $t('Total net cash flow'),
        tension: 0.4,
        showUpDownColor: true,
        data: rows.flatMap((row) =>
          toPoint(
            row,
            flows.map((flow) => read(row, flow)),
          ),
        ),
      },
      ...flows.map((flow, index) => ({
        ...BAR(index + 1),
        ...common,
        label: $t(flow.metrics.label),
        stack: 'flows',
        disableDataLabels: true,
        data: rows.flatMap((row) => toPoint(row, [read(row, flow)])),
      })),
    ],
  });
}
