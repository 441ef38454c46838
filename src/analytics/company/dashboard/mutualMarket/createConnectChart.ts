import '@/analytics/company/companyTexts';
import { getPublicIndexName, indexLine } from '@/analytics/shared/indexLine';
import { signedBars } from '@/analytics/shared/signedBars';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartTooltipItem } from '@/charts/core/types';
import type { AreaCode, DateFlag } from '@/constants';
import { AREA_CURRENCY, DATA_LABELS_TYPE, DISPLAY_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';

import type { IndexPrice } from '../shared/marketSeries';
import { toPoints } from '../shared/marketSeries';
import { getPeriodText } from '../shared/periodText';

/** What came through the stock connect in a period, and since it began. */
export type ConnectRecord = IndexPrice & { mm_nba?: number; totalNetBuyAmount?: number };

/** The money that flows through the stock connect into a market, against an index of that market. */
export function createConnectChart(
  index: StockRecord,
  records: readonly ConnectRecord[],
  areaCode: AreaCode,
  dateFlag: DateFlag,
): ChartConfig {
  const currency = AREA_CURRENCY[areaCode];
  const formatChange = (value: number) => formatLocal(value, { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE });
  return timeChart({
    areaCode,
    dateFlag,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_SMALL },
      yAxisRight1: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_LARGE, hasGrid: false },
      yAxisRight2: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_LARGE, hasGrid: false },
    },
    datasets: [
      {
        ...indexLine(getPublicIndexName(index), records),
        hideShowTip: false,
        getFormattedValue({ raw, dataIndex }: ChartTooltipItem) {
          const value = formatLocal(raw.y, { displayType: DISPLAY_TYPE.NUMBER_SMALL, useDefaultMaxDisplayValue: true });
          const previous = records[dataIndex - 1]?.cp;
          return dataIndex
            ? `${value} (${$t('price change')}: ${formatChange(Number(raw.y) / Number(previous) - 1)})`
            : value;
        },
      },
      {
        ...signedBars(toPoints(records, ({ mm_nba }) => mm_nba, currency)),
        yAxisID: 'yAxisRight1',
        label: `${getPeriodText(dateFlag)}${$t('increase')}`,
        dataLabelDisplayTypes: [DATA_LABELS_TYPE.MIN_MAX],
        showUpDownColorOfMinMax: true,
      },
      {
        ...DATASET_TYPE.AREA_LINE_NO_POINTS(3),
        yAxisID: 'yAxisRight2',
        label: $t('Total Net Buy Amount'),
        data: toPoints(
          records.filter(({ totalNetBuyAmount }) => totalNetBuyAmount),
          ({ totalNetBuyAmount }) => totalNetBuyAmount,
          currency,
        ),
      },
    ],
  });
}
