import type { ApiDate, StockRecord } from '@/api/types';
import type { StockType } from '@/constants';
import { HOT_METRICS_TYPE } from '@/constants';
import { INDUSTRY_LEVEL_LABELS, INDUSTRY_SOURCE_LABELS } from '@/i18n/labels/securities';
import { $t } from '@/i18n/translate';
import { formatDate } from '@/utils/dateText';

const getCode = ({ stockCode, exchange }: StockRecord): string => `${stockCode}.${exchange}`;

const getHotDate = ({ hotMetrics }: StockRecord, group: string, name: string): ApiDate | undefined =>
  hotMetrics?.[group]?.[name] as ApiDate | undefined;

const formatDay = ({ areaCode }: StockRecord, date: ApiDate | undefined, format = 'YYYY-MM-DD (ddd)'): string =>
  formatDate(date, { format, areaCode });

const describeIndex = (stock: StockRecord): string =>
  `${getCode(stock)} (${formatDay(stock, getHotDate(stock, 'cp', 'last_data_date'), 'YYYY-MM-DD ddd')})`;

/** The line below a security's name: its code and the day of its data. */
const SUBTITLES: Partial<Record<StockType, (stock: StockRecord) => string>> = {
  company: (stock) => `${getCode(stock)} ${formatDay(stock, getHotDate(stock, 'tr_dri', 'last_data_date'))}`,
  industry: (stock) => {
    const { stockCode, source = '', level = '', priceMetrics } = stock;
    const day = formatDay(stock, priceMetrics?.date, 'YYYY-MM-DD ddd');
    return `${stockCode} ${$t(INDUSTRY_SOURCE_LABELS[source])} ${$t(INDUSTRY_LEVEL_LABELS[level])} (${day})`;
  },
  index: describeIndex,
  bond_index: describeIndex,
  fund: (stock) =>
    `${getCode(stock)} ${$t('update time')}: ${formatDay(stock, getHotDate(stock, HOT_METRICS_TYPE.FUND_PRICE_NET_VALUE_PREMIUM_RATE, 'f_nv_d'))}`,
};

export const getSubtitle = (stock: StockRecord): string => SUBTITLES[stock.stockType]?.(stock) ?? getCode(stock);
