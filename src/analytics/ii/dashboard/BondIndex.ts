import '@/analytics/ii/iiTexts';
import { defineRankedDashboard } from '@/analytics/shared/defineRankedDashboard';
import { bondIndexApi } from '@/api/bondIndexApi';
import { STOCK_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { BOND_INDEX_PRICE_FIELDS, getBondIndexFields } from '@/analytics/shared/bondIndexColumns';

export default defineRankedDashboard('BondIndex', () => ({
  title: $t('bond indices'),
  areaCode: 'cn',
  stockType: STOCK_TYPE.BOND_INDEX,
  priceFields: BOND_INDEX_PRICE_FIELDS,
  fields: getBondIndexFields(),
  defaultSortName: 'bii_btc_pr',
  pageSize: 100,
  hasOnePage: true,
  request: (_, paging) => bondIndexApi.getInfoDashBoard(paging),
}));
