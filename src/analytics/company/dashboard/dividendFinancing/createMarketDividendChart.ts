import '@/analytics/company/companyTexts';
import { timeChart } from '@/analytics/shared/timeChart';
import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig } from '@/charts/core/types';
import { DATA_LABELS_TYPE, DISPLAY_TYPE, GRANULARITY } from '@/constants';
import { $t } from '@/i18n/translate';
import { getCompanyFsConfig } from '@/metrics/getCompanyFsConfig';
import { readPath } from '@/utils/readPath';

import { toPoints } from '../shared/marketSeries';

/** The sums of a year over all companies of an index. */
export interface PayoutRecord {
  date: Date;
  metrics: Record<string, unknown>;
}

const readSum = ({ metrics }: PayoutRecord, field: string): number | undefined =>
  readPath(metrics, `mcw.y.ps.${field}.t`) as number | undefined;

/** What the companies of a market earned and paid out, year by year. */
export function createMarketDividendChart(
  { areaCode, currency, fsTableType }: StockRecord,
  records: readonly PayoutRecord[],
): ChartConfig {
  const unit = $t(currency);
  const profit = $t(getCompanyFsConfig(areaCode)[fsTableType]?.ps?.['npatoshopc']?.label);
  const dividend = $t('dividend amount');
  const toBars = (field: string, color: number, name: string) => ({
    ...DATASET_TYPE.BAR(color),
    yAxisID: 'yAxisLeft',
    label: `${name} (${unit})`,
    displayLabel: name,
    data: toPoints(records, (record) => readSum(record, field), currency),
  });
  return timeChart({
    areaCode,
    period: GRANULARITY.YEAR,
    labels: [DATA_LABELS_TYPE.ALL],
    axes: {
      yAxisLeft: { displayType: DISPLAY_TYPE.NUMBER_LARGE },
      yAxisRight: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE, hasGrid: false },
    },
    datasets: [
      { ...toBars('npatoshopc', 2, profit), disableDataLabels: true },
      toBars('da', 4, dividend),
      { ...toBars('da_om', 4, `${$t('A stock')}-${dividend}`), disableDataLabels: true },
      {
        ...DATASET_TYPE.LINE_MD_POINTS(0),
        yAxisID: 'yAxisRight',
        label: $t('dividend percentage'),
        data: toPoints(records, (record) => Number(readSum(record, 'da')) / Number(readSum(record, 'npatoshopc'))),
      },
    ],
  });
}
