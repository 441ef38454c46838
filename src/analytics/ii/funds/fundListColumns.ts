import { FUND_RETURNS, getFundColumns, INCEPTION_DATE } from '@/analytics/shared/fundColumns';
import type { FUND_TRADING_TYPE, ValueOf } from '@/constants';
import { DISPLAY_TYPE, HOT_METRICS_NAME } from '@/constants';
import { I18nMarker } from '@/i18n/translate';
import type { TableMetricField } from '@/tables/TableMetricField';

import '../iiTexts';

export type TradingType = ValueOf<typeof FUND_TRADING_TYPE> | 'all';

const { FUND_TOTAL_ASSET_SCALE, FUND_EXCHANGE_TRADED_ASSET_SCALE } = HOT_METRICS_NAME;

export const getAssetScaleName = (tradingType: TradingType): string =>
  tradingType === 'exchange_traded' ? FUND_EXCHANGE_TRADED_ASSET_SCALE : FUND_TOTAL_ASSET_SCALE;

export const LEADING_COLUMNS: readonly TableMetricField[] = [
  { name: 'fundCollectionAndManagers', label: I18nMarker('fund company / manger') },
  { ...INCEPTION_DATE, sortable: true },
];

const trackingError = (name: string, label: string): TableMetricField => ({
  name,
  label,
  displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE,
  colorSettings: {},
});

/** How big the funds of an index are, what they cost, what they earned and how closely they follow it. */
export function getFundListColumns(tradingType: TradingType): TableMetricField[] {
  const [assetScale, ...columns] = getFundColumns({
    f_as: [getAssetScaleName(tradingType)],
    ff: ['f_mac_fr'],
    f_nlacan: ['f_nv_cr'],
    fp: ['last_data_date', ...FUND_RETURNS],
  });
  return [
    ...(assetScale
      ? [{ ...assetScale, ...(tradingType === 'otc' && { label: I18nMarker('Total Asset Scale Of OTC') }) }]
      : []),
    ...columns,
    trackingError('tr_fsy', I18nMarker('Tracking error since the beginning of the year')),
    trackingError('tr_y1', I18nMarker('Tracking error in the past year')),
  ];
}
