import { DISPLAY_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';

import type { MobileChartService } from './core/MobileChartService';
import type { ChartConfig } from './core/types';
import { createDistribution } from './createDistribution';
import { markLine } from './markLine';

interface DistributionOptions {
  distributionBars?: number;
  decimalPlaces?: number;
}

const formatShare = (value: unknown, trimZeroPoints?: boolean): string =>
  formatLocal(value, { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE, trimZeroPoints });

/** The chart of a distribution with a mark at the latest value; none without values. */
export function getDistributionChartConfig(
  values: readonly unknown[],
  service: typeof MobileChartService,
  label: string,
  { distributionBars = 48, decimalPlaces = 2 }: DistributionOptions = {},
): ChartConfig | undefined {
  const distribution = createDistribution(values, distributionBars);
  if (!distribution) return undefined;
  const { bars, latestIndex } = distribution;
  const { DATASET_TYPE, CHART_COLORS, BLUE_COLOR_INDEX } = service.getConfig();
  const latest = values.filter(Number.isFinite).pop();
  return {
    type: 'bar',
    data: {
      labels: bars.map((bar) => bar.label),
      datasets: [
        {
          ...DATASET_TYPE.BAR(BLUE_COLOR_INDEX),
          label,
          yAxisID: 'yAxis',
          data: bars.map(({ value }) => value),
          displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE,
        },
      ],
    },
    options: {
      hover: { mode: 'index', intersect: false },
      scales: {
        xAxis: {
          type: 'category',
          axis: 'x',
          // Where a range begins is enough below its bar.
          ticks: {
            maxRotation: 0,
            font: { size: 10 },
            callback: (index) => bars[Number(index)]?.label.split(' - ')[0],
          },
        },
        yAxis: {
          type: 'zovLinear',
          position: 'left',
          beginAtZero: true,
          title: { display: false },
          grid: { color: service.getYAxisGridLinesColors() },
          ticks: { color: CHART_COLORS[BLUE_COLOR_INDEX], callback: (value) => formatShare(value, true) },
        },
      },
      plugins: {
        tooltip: {
          mode: 'index',
          intersect: false,
          callbacks: { label: ({ raw }: { raw: unknown }) => `${$t('interval ratio')}: ${formatShare(raw)}` },
        },
        annotation: {
          annotations: {
            latest: markLine({
              scaleID: 'xAxis',
              value: latestIndex,
              text: formatLocal(latest, { decimalPlaces }),
            }),
          },
        },
      },
    },
  };
}
