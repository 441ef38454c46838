import { adjustedPriceLine } from '@/analytics/shared/priceLine';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import type { DateFlag } from '@/constants';
import { DATA_LABELS_TYPE, DISPLAY_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';

import '../companyTexts';
import type { Repurchase } from './repurchases';

export type PriceRow = Parameters<typeof adjustedPriceLine>[1][number];

const { NUMBER_SMALL, NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;
const DAY_MS = 86_400_000;
/** What the bars may take of the chart's width together, in pixels. */
const ROOM_FOR_BARS = 150;

const formatLarge = (value: unknown, unit?: string): string =>
  formatLocal(value, { displayType: NUMBER_LARGE, trimZeroPoints: true, unit });

/** What becomes of the shares. */
function getPurposes({ totalSharesForCancellation, totalSharesForTreasury }: Repurchase): string {
  const purposes = [
    ...(totalSharesForCancellation
      ? [`${$t('repurchased shares for cancellation')}: ${formatLarge(totalSharesForCancellation)}`]
      : []),
    ...(totalSharesForTreasury
      ? [`${$t('repurchased shares for holding as treasury')}: ${formatLarge(totalSharesForTreasury)}`]
      : []),
  ];
  return purposes.length ? ` (${purposes.join(', ')})` : '';
}

/** A day after the last one of a plan has no value: the line of the next plan starts anew. */
const breakBetweenPlans = (repurchases: readonly Repurchase[]) =>
  repurchases.flatMap((repurchase, index) => {
    const next = repurchases[index + 1]?.amountPurchasedInYearSinceResolution ?? Infinity;
    const point = { repurchase, x: repurchase.date, y: repurchase.ratioPurchasedSinceResolution as number | undefined };
    const isLastDay = next < (repurchase.amountPurchasedInYearSinceResolution ?? 0);
    return isLastDay ? [point, { ...point, x: new Date(repurchase.date.getTime() + DAY_MS), y: undefined }] : [point];
  });

/** The shares bought back each day, and their part of the capital under each plan, against the price; all oldest first. */
export function createRepurchaseChart(
  stock: StockRecord,
  prices: readonly PriceRow[],
  repurchases: readonly Repurchase[],
  dateFlag: DateFlag,
): ChartConfig {
  const { BAR, AREA_LINE_NO_POINTS } = DATASET_TYPE;
  const ratios = breakBetweenPlans(repurchases);
  const shares: ChartDataset = {
    ...BAR(1),
    type: 'bar',
    // By itself a day of some years is thinner than a line; many days leave room between them.
    barThickness: Math.min(2, ROOM_FOR_BARS / repurchases.length),
    yAxisID: 'yAxisRight1',
    label: $t('repurchase share number'),
    disableDataLabels: true,
    data: repurchases.map(({ date, num }) => ({ x: date, y: num })),
    getFormattedValue: ({ raw, dataIndex }) =>
      formatLarge(raw.y) + $t('shares') + getPurposes(repurchases[dataIndex] as Repurchase),
  };
  const ratio: ChartDataset = {
    ...AREA_LINE_NO_POINTS(2),
    yAxisID: 'yAxisRight2',
    label: $t('% of number of shares acquired on the Exchange since date of resolution'),
    stepped: 'before',
    data: ratios.map(({ x, y }) => ({ x, y })),
    getFormattedValue({ raw, dataIndex }) {
      const { numPurchasedInYearSinceResolution, amountPurchasedInYearSinceResolution } =
        ratios[dataIndex]?.repurchase ?? {};
      return [
        formatLocal(raw.y, { displayType: NUMBER_PERCENTAGE, trimZeroPoints: true }),
        `${$t('total shares')}: ${formatLarge(numPurchasedInYearSinceResolution)}`,
        `${$t('total paid')}: ${formatLarge(amountPurchasedInYearSinceResolution, $t(stock.currency))}`,
      ];
    },
  };
  // Only purchases on the exchange count towards a plan.
  const hasRatios = repurchases.some(({ ratioPurchasedSinceResolution }) => ratioPurchasedSinceResolution);
  return timeChart({
    areaCode: stock.areaCode,
    dateFlag,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: { displayType: NUMBER_SMALL },
      yAxisRight1: { position: 'right', displayType: NUMBER_LARGE, hasGrid: false },
      ...(hasRatios && { yAxisRight2: { position: 'right', displayType: NUMBER_PERCENTAGE, hasGrid: false } }),
    },
    datasets: [adjustedPriceLine(stock, prices), shares, ...(hasRatios ? [ratio] : [])],
  });
}
