import { DISPLAY_TYPE, HOT_METRICS_TYPE } from '@/constants';
import { I18nMarker } from '@/i18n/translate';
import { getBondIndexHotMetricsList } from '@/metrics/getBondIndexHotMetricsList';
import type { TableMetricField } from '@/tables/TableMetricField';

export const BOND_INDEX_PRICE_FIELDS: readonly TableMetricField[] = [
  { name: 'ip', label: I18nMarker('close point'), displayType: DISPLAY_TYPE.NUMBER_SMALL },
  {
    name: 'ic',
    label: I18nMarker('close point change'),
    displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE,
    colorSettings: {},
  },
];

export const getBondIndexFields = (): TableMetricField[] =>
  getBondIndexHotMetricsList('cn', HOT_METRICS_TYPE.BOND_INDEX_INFO);
