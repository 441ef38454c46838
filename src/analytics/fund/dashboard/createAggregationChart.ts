import { indexLine } from '@/analytics/shared/indexLine';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig } from '@/charts/core/types';
import type { AreaCode } from '@/constants';
import { AREA_CURRENCY, DATA_LABELS_TYPE, DISPLAY_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';
import { isAllFundsDisclosed, shouldFundDiscloseAll } from '@/utils/disclosureCalendar';

import '../fundTexts';

/** All funds of a kind at a report date. */
export interface QuarterlyInfo {
  date: Date;
  assetScale?: number | null;
  marketShareholdingsMarketCapMap?: Partial<Record<string, number>>;
}

/** Scale and share quota of all funds of a kind, for the reports that all of them have published. */
export function createAggregationChart(
  infos: readonly QuarterlyInfo[],
  { index, prices }: { index: StockRecord; prices: readonly { date: Date }[] },
  areaCode: AreaCode,
  market: string,
): ChartConfig {
  const currency = AREA_CURRENCY[areaCode];
  const published = infos.flatMap(({ date, assetScale, marketShareholdingsMarketCapMap: worth }) =>
    typeof assetScale === 'number' && isAllFundsDisclosed(date, areaCode)
      ? [{ date, assetScale, ratio: (worth?.[market] ?? NaN) / assetScale }]
      : [],
  );
  return timeChart({
    areaCode,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_SMALL },
      yAxisRight1: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_LARGE, unit: currency, hasGrid: false },
      yAxisRight2: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE, hasGrid: false },
    },
    datasets: [
      { ...indexLine(index.name, prices), hideShowTip: false },
      {
        ...DATASET_TYPE.LINE_SM_POINTS(1),
        yAxisID: 'yAxisRight1',
        label: $t('bond and feeder excluded asset scale'),
        data: published.map(({ date, assetScale }) => ({ x: date, y: assetScale, currency })),
      },
      {
        ...DATASET_TYPE.AREA_LINE_NO_POINTS(2),
        yAxisID: 'yAxisRight2',
        label: $t('A stock ratio'),
        data: published
          .filter(({ date }) => shouldFundDiscloseAll(date, areaCode))
          .map(({ date, ratio }) => ({ x: date, y: ratio })),
      },
    ],
  });
}
