import { groupBy } from 'es-toolkit';

import { timeChart } from '@/analytics/shared/timeChart';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig } from '@/charts/core/types';
import type { AreaCode } from '@/constants';
import { DISPLAY_TYPE } from '@/constants';

import { AT_ENDS_AND_YEARS } from '../chartPresets';

export interface FuturesContract {
  _id: string;
  name: string;
}

export interface FuturesCandle {
  stockId: string;
  date: Date;
  close: number;
}

/** A contract's name without the exchange at its start. */
export const shortenName = (name: string): string => name.replace(/^(?:上期|大商所|易盛)/, '');

/** The closes of each contract that has some, in the colour of its place in the exchange's list. */
export function futuresChart(
  areaCode: AreaCode,
  contracts: readonly FuturesContract[],
  candles: readonly FuturesCandle[],
): ChartConfig {
  const byContract = groupBy(candles, ({ stockId }) => stockId);
  return timeChart({
    areaCode,
    labels: AT_ENDS_AND_YEARS,
    axes: { yAxis: { displayType: DISPLAY_TYPE.NUMBER_SMALL } },
    datasets: contracts.flatMap(({ _id, name }, index) => {
      const own = byContract[_id];
      if (!own) return [];
      return [
        {
          ...DATASET_TYPE.LINE_NO_POINTS(index),
          label: name,
          data: own.map(({ date, close }) => ({ x: date, y: close })),
        },
      ];
    }),
  });
}
