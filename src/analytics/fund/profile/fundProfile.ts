import type { StockRecord } from '@/api/types';
import { DISPLAY_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t, I18nMarker } from '@/i18n/translate';
import '@/metrics/metricsTexts';
import { formatAreaDate } from '@/utils/dateText';

import '../fundTexts';

export interface FundProfile {
  /** Of the number of shares. */
  date?: Date;
  name?: string;
  short_name?: string;
  e_t_short_name?: string;
  m_stock_code?: string;
  op_mode?: string;
  inception_date?: Date;
  shares?: number;
  investment_o?: string;
  investment_s?: string;
  p_c_benchmark?: string[];
  risk_r_c?: string;
  f_c_name?: string;
  c_name?: string;
  ipo_date?: Date;
  /** One entry for each class of the fund. */
  s_f_short_names?: string[];
  s_f_e_t_short_names?: string[];
  s_f_stock_codes?: string[];
  s_f_shares?: (number | null)[];
}

const toDay = (date: Date | undefined, { areaCode }: StockRecord) => date && formatAreaDate(date, { areaCode });

function toSharesText(shares: number | null | undefined, date: Date | undefined, stock: StockRecord): string {
  const { areaCode, stockType } = stock;
  const unit = $t('{stockType, select, company{shares} fund{shares} bond{shares} other{other}}', { stockType });
  const count = shares ? `${formatLocal(shares, { displayType: DISPLAY_TYPE.NUMBER_LARGE, areaCode })} ` : '';
  return `${count}${unit}${date ? ` (${toDay(date, stock)})` : ''}`;
}

/** Facts without a value are named all the same, but for those that only some funds have. */
export function getProfileFacts(profile: FundProfile, stock: StockRecord) {
  const { shares, date } = profile;
  const facts = [
    { label: I18nMarker('fund full name'), value: profile.name, isOptional: true },
    { label: I18nMarker('fund short name'), value: profile.short_name },
    { label: I18nMarker('exchange traded short name'), value: profile.e_t_short_name, isOptional: true },
    { label: I18nMarker('main stock code'), value: profile.m_stock_code },
    { label: I18nMarker('operation mode'), value: profile.op_mode },
    { label: I18nMarker('inception date'), value: toDay(profile.inception_date, stock) },
    { label: I18nMarker('all shares'), value: shares && toSharesText(shares, date, stock) },
    { label: I18nMarker('investment objective'), value: profile.investment_o },
    { label: I18nMarker('investment strategy'), value: profile.investment_s },
    { label: I18nMarker('performance comparison benchmark'), value: profile.p_c_benchmark?.join('') },
    { label: I18nMarker('risk return characteristic'), value: profile.risk_r_c },
    { label: I18nMarker('fund company'), value: profile.f_c_name },
    { label: I18nMarker('fund custody'), value: profile.c_name },
    { label: I18nMarker('ipo date'), value: toDay(profile.ipo_date, stock), isOptional: true },
  ];
  return facts.filter(({ value, isOptional }) => value || !isOptional);
}

/** A row for each thing known of the classes of a fund, with a cell for each class. */
export function getShareClasses(profile: FundProfile, stock: StockRecord) {
  const { s_f_short_names, s_f_e_t_short_names, s_f_stock_codes, s_f_shares, date } = profile;
  const rows = [
    { label: I18nMarker('sub-funds short name'), cells: s_f_short_names },
    { label: I18nMarker('sub-funds exchange traded short name'), cells: s_f_e_t_short_names, isMarked: true },
    { label: I18nMarker('sub-funds stock code'), cells: s_f_stock_codes },
    {
      label: I18nMarker('sub-funds shares'),
      cells: s_f_shares?.map((shares) => toSharesText(shares, date, stock)),
      isMarked: true,
    },
  ];
  return rows.flatMap(({ cells, ...row }) => (cells ? [{ ...row, cells }] : []));
}
