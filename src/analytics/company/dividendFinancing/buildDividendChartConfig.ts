import { sumBy } from 'es-toolkit';

import '@/analytics/company/companyTexts';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { getDataSourceExplainText } from '@/charts/core/eventTexts';
import { CHART_CONFIG, DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { MobileChartService } from '@/charts/core/MobileChartService';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, DIVIDEND_TYPE, GRANULARITY } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';
import '@/metrics/metricsTexts';
import { formatAreaDate } from '@/utils/dateText';

import { getNetProfit } from './buildDividendModel';
import type { AnnualDividendGroup, DividendRecord } from './dividendRecords';
import { computeAnnualDividendRatio, isPaidInCash } from './dividendRatios';
import type { ReportPoint } from './reportTitle';
import { describeReport } from './reportTitle';

const { NUMBER_SMALL, NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;
const { YEAR } = GRANULARITY;

/** A year of a small profit would press all others to the ground. */
const MAX_RATIO = 2;

const NET_PROFIT_LABEL = 'Net profit attributable to ordinary shareholders of parent company';

/** Dividends and profits by annual report; the groups are newest first. */
export function buildDividendChartConfig(stock: StockRecord, groups: readonly AnnualDividendGroup[]): ChartConfig {
  const { RED_COLOR_INDEX, GREEN_COLOR_INDEX, BLUE_COLOR_INDEX } = CHART_CONFIG;
  const { areaCode, currency: stockCurrency } = stock;
  const years = [...groups].reverse();
  const isCounted = ({ type, abortedDate }: DividendRecord) => type !== DIVIDEND_TYPE.PHYSICAL && !abortedDate;
  const currencies = years.flatMap(({ annualFs, dividendYearList }) => [
    annualFs.currency,
    ...dividendYearList.filter(isCounted).map(({ currency }) => currency),
  ]);
  const [ownCurrency = stockCurrency, ...otherCurrencies] = new Set(currencies.filter(Boolean));
  const isMultiCurrency = otherCurrencies.length > 0;
  /** That of the bars: reports and dividends may share one that the share isn't traded in. */
  const chartCurrency = isMultiCurrency ? stockCurrency : ownCurrency;
  const getReport = ({ annualFs }: AnnualDividendGroup) => ({
    x: annualFs.date,
    reportType: annualFs.reportType,
    reportDate: annualFs.reportDate,
  });
  const unit = $t(chartCurrency);
  const formatAmount = (value: unknown, currency: string | undefined) =>
    formatLocal(value, { displayType: NUMBER_LARGE, unit: currency && $t(currency) });

  const paid = years.map(({ dividendYearList }) => dividendYearList.filter(isPaidInCash));
  const dividends = years.map((year, index): ReportPoint => {
    const list = paid[index] ?? [];
    const own = new Set(list.map(({ currency }) => currency));
    const value = sumBy(list, (record) => record.value ?? 0);
    const displayValue = own.size === 1 ? sumBy(list, (record) => record.originalValue ?? 0) : undefined;
    const [displayCurrency] = own.size === 1 ? own : [];
    return {
      ...getReport(year),
      y: list.length ? (isMultiCurrency ? value : displayValue) : 0,
      displayValue: list.length ? displayValue : 0,
      displayCurrency,
      currency: isMultiCurrency ? stockCurrency : (list[0]?.currency ?? chartCurrency),
    };
  });
  const profits = years.map((year): ReportPoint => {
    const { currency } = year.annualFs;
    const { t, t_o } = getNetProfit(year.annualFs);
    return {
      ...getReport(year),
      y: isMultiCurrency ? t : t_o,
      displayValue: t_o,
      currency: isMultiCurrency ? stockCurrency : currency,
      displayCurrency: currency,
    };
  });
  const ratios = years.map((year, index) => computeAnnualDividendRatio(year.annualFs, paid[index] ?? []));

  const describeDividend = (record: DividendRecord, isConverted: boolean): string => {
    const { date, dividend, originalValue, value, currency, exchangeRate = 1 } = record;
    const day = formatAreaDate(date, { areaCode });
    if (!isConverted) {
      const text = getDataSourceExplainText({ ...record, dataSourceName: record.dataSourceName ?? '' }, areaCode);
      return ` ${day} ${text ?? ''}`;
    }
    const price = formatLocal(dividend, {
      displayType: NUMBER_SMALL,
      decimalPlaces: 4,
      unit: currency && $t(currency),
    });
    const total = formatAmount(originalValue, currency);
    const rate = Math.round(exchangeRate * 10_000) / 10_000;
    const sentence = $t('{price} for each stock, total dividend: {total}', { price, total });
    return `${day} ${sentence} x ${rate}(${$t('Exchange rate')}) = ${formatAmount(value, stockCurrency)}`;
  };
  const getLabel = (raw: ReportPoint): string =>
    MobileChartService.getFsMetricsTooltipLabel(
      NUMBER_LARGE,
      raw.displayValue,
      raw.y,
      raw.displayCurrency,
      raw.currency,
    );

  const bar = { disableDataLabels: true, barThickness: 'flex', displayType: NUMBER_LARGE } as const;
  const datasets: ChartDataset[] = [
    {
      ...DATASET_TYPE.BAR(RED_COLOR_INDEX),
      ...bar,
      label: `${$t('dividend amount')} (${unit})`,
      displayLabel: $t('dividend amount'),
      data: dividends,
      getFormattedValue({ raw, dataIndex }) {
        const isConverted = Boolean(raw.displayValue) && raw.y !== raw.displayValue;
        const isUnclear = raw.displayValue === undefined;
        const first = isUnclear ? formatAmount(raw.y, raw.currency) : getLabel(raw);
        const list = [...(paid[dataIndex] ?? [])].sort((a, b) => a.date.getTime() - b.date.getTime());
        return [first, ...list.map((record) => describeDividend(record, isConverted || isUnclear))];
      },
    },
    {
      ...DATASET_TYPE.BAR(GREEN_COLOR_INDEX),
      ...bar,
      label: `${$t(NET_PROFIT_LABEL)} (${unit})`,
      displayLabel: $t(NET_PROFIT_LABEL),
      data: profits,
      getFormattedValue: ({ raw }) => getLabel(raw),
    },
    {
      ...DATASET_TYPE.LINE_MD_POINTS(BLUE_COLOR_INDEX),
      label: $t('dividend percentage'),
      yAxisID: 'yAxisRight',
      showUpDownColorOfMinMax: true,
      data: years.map((year, index): ReportPoint => {
        const ratio = ratios[index];
        return { ...getReport(year), y: ratio && Math.min(ratio, MAX_RATIO), displayValue: ratio };
      }),
      getFormattedValue: ({ raw }) => formatLocal(raw.displayValue ?? raw.y, { displayType: NUMBER_PERCENTAGE }),
    },
  ];
  return timeChart({
    areaCode,
    period: { ticks: YEAR, grid: YEAR, tooltip: YEAR, isGridBetween: true },
    fsList: years.map(({ annualFs }) => annualFs),
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: { displayType: NUMBER_LARGE, color: GREEN_COLOR_INDEX },
      yAxisRight: {
        position: 'right',
        displayType: NUMBER_PERCENTAGE,
        hasGrid: false,
        beginAtZero: !ratios.some(Boolean),
      },
    },
    datasets,
    getTooltip: (usual) => ({
      callbacks: { ...usual.callbacks, title: (items) => describeReport(usual, items, areaCode) },
    }),
  });
}
