import type { HotMetricsType } from '@/tables/getDrillDownRouteName';
import { DISPLAY_TYPE } from '@/constants';
import { I18nMarker } from '@/i18n/translate';
import { getFundHotMetricsList } from '@/metrics/getFundHotMetricsList';
import type { TableMetricField } from '@/tables/TableMetricField';

/** The index that a fund follows. */
export const TRACKED_INDEX: TableMetricField = { name: 'index', label: I18nMarker('index name'), isStockLink: true };

export const INCEPTION_DATE: TableMetricField = {
  name: 'stock.inceptionDate',
  label: I18nMarker('inception date'),
  displayType: DISPLAY_TYPE.DATE,
};

/** Returns with dividends reinvested, from the start of the year to the whole life of a fund. */
export const FUND_RETURNS = [
  'f_p_r_fys',
  'f_p_r_m1',
  'f_p_r_m3',
  'f_p_r_m6',
  'f_p_r_y1',
  'f_p_r_y2',
  'f_p_r_y3',
  'f_p_r_y5',
  'f_p_r_y10',
  'f_cagr_p_r_fs',
] as const;

/** The named metrics of each group, group by group in the order of the catalogue. */
export const getFundColumns = (groups: Partial<Record<HotMetricsType, readonly string[]>>): TableMetricField[] =>
  Object.entries(groups).flatMap(([group, targetMetricsNames]) =>
    getFundHotMetricsList('cn', group, { targetMetricsNames }),
  );
