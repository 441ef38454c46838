import '@/analytics/company/companyTexts';
import { indexLine, getPublicIndexName } from '@/analytics/shared/indexLine';
import { signedBars } from '@/analytics/shared/signedBars';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartTooltipItem } from '@/charts/core/types';
import type { AreaCode, DateFlag } from '@/constants';
import { DATA_LABELS_TYPE, DISPLAY_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';

import type { IndexPrice } from '../shared/marketSeries';
import { findPrice, toPoints } from '../shared/marketSeries';
import { getPeriodText } from '../shared/periodText';

/** Margin trading of a whole market in one period. */
export interface BalanceRecord {
  date: Date;
  financingBalance?: number | null;
  securitiesBalance?: number | null;
  financingNetPurchaseAmount?: number | null;
}

export interface BalanceTrend {
  index: StockRecord;
  prices: IndexPrice[];
  records: BalanceRecord[];
  dateFlag: DateFlag;
}

/** The newest balances and what they changed since the ones before; days without a balance don't count. */
export function getLatestBalances(records: readonly BalanceRecord[]) {
  const [previous, latest] = [undefined, ...records.filter(({ financingBalance }) => financingBalance)].slice(-2);
  if (!latest) return undefined;
  const getChange = (field: 'financingBalance' | 'securitiesBalance'): number | undefined =>
    previous && Number(latest[field]) - Number(previous[field]);
  return {
    ...latest,
    newFinancingBalance: getChange('financingBalance'),
    newSecuritiesBalance: getChange('securitiesBalance'),
  };
}

/** Amounts, or their ratios to the market cap of the index. */
export function createBalanceTrendChart(
  { index, prices, records, dateFlag }: BalanceTrend,
  areaCode: AreaCode,
  isRatio: boolean,
): ChartConfig {
  const displayType = isRatio ? DISPLAY_TYPE.NUMBER_PERCENTAGE : DISPLAY_TYPE.NUMBER_LARGE;
  const toSeries = (field: 'financingNetPurchaseAmount' | 'financingBalance') =>
    toPoints(
      records,
      (record) => {
        const value = record[field];
        if (!isRatio || value == null) return value;
        const marketCap = findPrice(prices, record.date)?.mc;
        return marketCap ? value / marketCap : undefined;
      },
      isRatio ? undefined : index.currency,
    );
  const formatRatio = ({ raw }: ChartTooltipItem) =>
    formatLocal(raw.y == null ? raw.y : Math.abs(raw.y), { displayType });
  const increase = `${getPeriodText(dateFlag)}${$t('increase')}(${$t('Financing Balance')})`;
  return timeChart({
    areaCode,
    dateFlag,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_SMALL },
      yAxisRight: { position: 'right', displayType, hasGrid: false },
      yAxisRight1: { position: 'right', displayType, hasGrid: false },
    },
    datasets: [
      indexLine(getPublicIndexName(index), prices),
      {
        ...signedBars(toSeries('financingNetPurchaseAmount')),
        yAxisID: 'yAxisRight',
        label: isRatio ? increase + $t('Proportion of {type}', { type: $t('Market Cap') }) : increase,
        dataLabelDisplayTypes: [DATA_LABELS_TYPE.MIN_MAX],
        showUpDownColorOfMinMax: true,
        ...(isRatio && { getFormattedValue: formatRatio }),
      },
      {
        ...DATASET_TYPE.AREA_LINE_NO_POINTS(3),
        yAxisID: 'yAxisRight1',
        label: isRatio ? $t('Financing Balance/Market Cap') : $t('Financing Balance'),
        showUpDownColorOfMinMax: true,
        data: toSeries('financingBalance'),
      },
    ],
  });
}
