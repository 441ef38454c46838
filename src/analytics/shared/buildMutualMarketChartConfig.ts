import type { StockRecord } from '@/api/types';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { ChartConfig, ChartDataset } from '@/charts/core/types';
import type { DateFlag, MUTUAL_MARKET_TYPE, ValueOf } from '@/constants';
import { AREA_CURRENCY, DATA_LABELS_TYPE, DATE_FLAG_GRANULARITY, DISPLAY_TYPE, PRICE_METRICS_NAME } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { GRANULARITY_LABELS } from '@/i18n/labels/metrics';
import { $t } from '@/i18n/translate';

import './sharedTexts';
import { signedBars } from './signedBars';
import { timeChart } from './timeChart';

type MutualMarketType = ValueOf<typeof MUTUAL_MARKET_TYPE>;

/** What the connect bought of an index or an industry in a period, and what it holds at its end. */
export interface IiMutualMarketRecord {
  date: Date;
  cp?: number | null;
  mc?: number | null;
  mm_nba?: number | null;
  ha_shm?: number | null;
  ah_shm?: number | null;
  shareholdingsAmountToMarketCapRatio?: number | null;
}

const { NUMBER_SMALL, NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;
const { CLOSE_POINT, MARKET_CAP } = PRICE_METRICS_NAME;

const AMOUNT_FIELDS = { ha: 'ha_shm', ah: 'ah_shm' } as const;

/** The connect's purchases and holdings against the course of an index or industry; oldest first. */
export function buildMutualMarketChartConfig(
  { areaCode, stockType }: Pick<StockRecord, 'areaCode' | 'stockType'>,
  records: readonly IiMutualMarketRecord[],
  mutualMarketType: MutualMarketType,
  dateFlag: DateFlag,
): ChartConfig {
  const currency = AREA_CURRENCY[areaCode];
  const currencyText = $t(currency);
  const isIndex = stockType === 'index';
  const field = isIndex ? CLOSE_POINT : MARKET_CAP;
  const leftType = isIndex ? NUMBER_SMALL : NUMBER_LARGE;
  const period = $t(GRANULARITY_LABELS[DATE_FLAG_GRANULARITY[dateFlag as keyof typeof DATE_FLAG_GRANULARITY]] ?? '');
  const formatAmount = (value: unknown) =>
    formatLocal(value, { displayType: NUMBER_LARGE, unit: currencyText, trimZeroPoints: true });
  const formatRatio = (value: unknown) => formatLocal(value, { displayType: NUMBER_PERCENTAGE, trimZeroPoints: true });

  const datasets: ChartDataset[] = [
    {
      ...DATASET_TYPE.LINE_NO_POINTS(0),
      label: isIndex ? $t('Close Point') : `${$t('Market Cap')} (${currencyText})`,
      disableDataLabels: true,
      data: records.map((record) => ({ x: record.date, y: record[field], currency: isIndex ? undefined : currency })),
      getFormattedValue: ({ raw, dataIndex }) => {
        const previous = records[dataIndex - 1]?.[field] ?? raw.y;
        const value = formatLocal(raw.y, {
          displayType: leftType,
          unit: isIndex ? undefined : currencyText,
          trimZeroPoints: true,
        });
        return `${value}(${$t('price change')}: ${formatRatio(Number(raw.y) / Number(previous) - 1)})`;
      },
    },
    {
      ...signedBars(records.map(({ date, mm_nba }) => ({ x: date, y: mm_nba, currency }))),
      yAxisID: 'yAxisRight1',
      label: period + $t('net buy amount'),
      dataLabelDisplayTypes: [DATA_LABELS_TYPE.MIN_MAX],
      showUpDownColorOfMinMax: true,
      getFormattedValue: ({ raw }) => formatAmount(raw.y),
    },
    {
      ...DATASET_TYPE.AREA_LINE_NO_POINTS(1),
      yAxisID: 'yAxisRight2',
      label: $t('Shareholdings Money/Market Cap'),
      disableDataLabels: true,
      data: records.map((record) => ({
        x: record.date,
        y: record.shareholdingsAmountToMarketCapRatio,
        value: record[AMOUNT_FIELDS[mutualMarketType]],
      })),
      getFormattedValue: ({ raw }) => [formatRatio(raw.y), `${$t('Shareholdings Money')} : ${formatAmount(raw.value)}`],
    },
  ];
  return timeChart({
    areaCode,
    datasets,
    labels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL, DATA_LABELS_TYPE.MIN_MAX],
    axes: {
      yAxisLeft: { displayType: leftType },
      yAxisRight1: { position: 'right', displayType: NUMBER_LARGE, hasGrid: false },
      yAxisRight2: { position: 'right', displayType: NUMBER_PERCENTAGE, hasGrid: false },
    },
  });
}
