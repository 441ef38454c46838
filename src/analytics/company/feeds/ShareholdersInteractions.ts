import { defineDocumentFeed } from '@/analytics/shared/defineDocumentFeed';
import { getMainlandNotes } from '@/analytics/shared/exchangeNotes';
import { companyApi } from '@/api/companyApi';
import { INDEXES_TYPE, SETTINGS_GROUP_TYPE } from '@/constants';
import { I18nMarker } from '@/i18n/translate';

export default defineDocumentFeed('ShareholdersInteractions', ({ stock, market }) => ({
  notes: stock ? undefined : getMainlandNotes(I18nMarker('Data updated every two hours.')),
  groupType: stock ? undefined : SETTINGS_GROUP_TYPE.FOLLOWED_COMPANY,
  indexesType: INDEXES_TYPE.CN_SHAREHOLDERS_INTERACTION,
  stockRouteName: stock ? undefined : 'company.detail.shareholdersInteractions',
  request: ({ groupIds }, paging) =>
    companyApi.getStockShareholdersInteractionList(
      stock ? { stockIds: [stock._id], market } : { market, groupIds },
      paging,
    ),
}));
