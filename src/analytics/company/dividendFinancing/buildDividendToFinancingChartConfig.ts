import { sumBy } from 'es-toolkit';

import '@/analytics/company/companyTexts';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { getDataSourceExplainText } from '@/charts/core/eventTexts';
import { CHART_CONFIG, DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataset, ChartTooltipItem, DateInput } from '@/charts/core/types';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, GRANULARITY, MARKET_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';
import { formatAreaDate } from '@/utils/dateText';

import type { FinancingRecord } from './buildFinancingModel';
import { isBondConversion } from './buildFinancingModel';
import type { DividendRecord, FsReportRecord } from './dividendRecords';
import type { ReportPoint } from './reportTitle';
import { describeReport } from './reportTitle';

interface AccumulatedReport {
  report: FsReportRecord;
  dividends: DividendRecord[];
  financing: FinancingRecord[];
  totalDividend: number;
  totalFinancing: number;
}

/** What was paid out and raised up to each annual report, from the first one with anything on; oldest first. */
export function accumulateByReport(
  reports: readonly FsReportRecord[],
  dividendList: readonly DividendRecord[],
  financingList: readonly FinancingRecord[],
): AccumulatedReport[] {
  let [totalDividend, totalFinancing] = [0, 0];
  const rows = reports.map((report, index) => {
    const previous = reports[index - 1]?.firstReportDate;
    const isInWindow = (date: Date | undefined) =>
      date !== undefined && date <= report.firstReportDate && (!previous || date > previous);
    const dividends = dividendList.filter(({ accurateDate }) => isInWindow(accurateDate));
    const financing = financingList.filter((record) =>
      isBondConversion(record) ? record.date.getTime() === report.date.getTime() : isInWindow(record.date),
    );
    totalDividend += sumBy(dividends, ({ value }) => value ?? 0);
    totalFinancing += sumBy(financing, ({ value }) => value);
    return { report, dividends, financing, totalDividend, totalFinancing };
  });
  const first = rows.findIndex((row) => row.totalDividend || row.totalFinancing);
  return first < 0 ? [] : rows.slice(first);
}

const { NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;

/** All that a company has paid out against all that it has raised. */
export function buildDividendToFinancingChartConfig(
  stock: StockRecord,
  reports: readonly FsReportRecord[],
  dividendList: readonly DividendRecord[],
  financingList: readonly FinancingRecord[],
): ChartConfig {
  const { RED_COLOR_INDEX, GREEN_COLOR_INDEX, BLUE_COLOR_INDEX } = CHART_CONFIG;
  const { currency, areaCode } = stock;
  const rows = accumulateByReport(reports, dividendList, financingList);
  const format = (value: unknown) => formatLocal(value, { displayType: NUMBER_LARGE, unit: $t(currency) });
  // Only what the holders of this kind of share were paid and paid in.
  const shareKind = $t(stock.market === MARKET_TYPE.B ? 'B stock' : 'A stock');
  const toLabel = (text: string) => `${shareKind}-${text}`;

  const describe = (record: FinancingRecord | DividendRecord): string => {
    if ('convertAmount' in record) {
      const year = formatAreaDate(record.date, { areaCode, format: 'YYYY' });
      return ` ${year}${$t('year')}${$t('convert amount')}: ${format(record.convertAmount)}`;
    }
    const { dataSourceName = '', value = NaN, exchangeRate = 1 } = record;
    // Dividends are told in their own currency, which isn't that of a B share.
    const originalValue = value / exchangeRate;
    const text = getDataSourceExplainText({ ...record, dataSourceName, originalValue }, areaCode);
    return ` ${formatAreaDate(record.date, { areaCode })} ${text ?? ''}`;
  };
  const getPoint = ({ report }: AccumulatedReport) => ({ x: report.date, reportType: report.reportType, currency });
  const createBar = (
    label: string,
    colorIndex: number,
    data: ReportPoint[],
    getRecords: (row: AccumulatedReport) => (FinancingRecord | DividendRecord)[],
  ): ChartDataset => ({
    ...DATASET_TYPE.BAR(colorIndex),
    label: `${toLabel(label)} (${$t(currency)})`,
    displayLabel: toLabel(label),
    disableDataLabels: true,
    displayType: NUMBER_LARGE,
    data,
    getFormattedValue({ raw, dataIndex }) {
      const row = rows[dataIndex];
      return [format(raw.y), ...(row ? getRecords(row).map(describe) : [])];
    },
  });

  return timeChart({
    areaCode,
    period: GRANULARITY.YEAR,
    fsList: rows.map(({ report }) => report),
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: { displayType: NUMBER_LARGE, beginAtZero: true },
      yAxisRight: {
        position: 'right',
        displayType: NUMBER_PERCENTAGE,
        hasGrid: false,
        beginAtZero: !rows.some(({ totalDividend }) => totalDividend),
      },
    },
    datasets: [
      createBar(
        $t('All Dividend'),
        RED_COLOR_INDEX,
        rows.map((row) => ({ ...getPoint(row), y: row.totalDividend, reportDate: row.report.reportDate })),
        ({ dividends }) => dividends,
      ),
      createBar(
        $t('All Financing'),
        GREEN_COLOR_INDEX,
        rows.map((row) => ({ ...getPoint(row), y: row.totalFinancing, reportDate: row.report.firstReportDate })),
        ({ financing }) => financing,
      ),
      {
        ...DATASET_TYPE.LINE_MD_POINTS(BLUE_COLOR_INDEX),
        yAxisID: 'yAxisRight',
        label: toLabel($t('Dividend to financing ratio')),
        showUpDownColorOfMinMax: true,
        data: rows.map(({ report, totalDividend, totalFinancing }) => ({
          x: report.date,
          reportType: report.reportType,
          y: totalFinancing ? totalDividend / totalFinancing : undefined,
        })),
      },
    ],
    getTooltip: (usual) => ({
      callbacks: {
        ...usual.callbacks,
        title(items: ChartTooltipItem[]) {
          const { reportDate, x } = (items[0]?.raw ?? {}) as ReportPoint;
          const getYear = (day: DateInput) => formatAreaDate(day, { areaCode, format: 'YYYY' });
          const isOfYear = reportDate && x && getYear(reportDate) === getYear(x);
          const date = isOfYear
            ? $t('reported on {date}', { date: formatAreaDate(reportDate, { areaCode }) })
            : describeReport(usual, items, areaCode);
          return $t('Before {date}', { date });
        },
      },
    }),
  });
}
