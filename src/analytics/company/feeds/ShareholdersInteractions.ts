import { defineDocumentFeed } from '@/analytics/shared/defineDocumentFeed';
import { EVERY_TWO_HOURS, FROM_MAINLAND_EXCHANGES } from '@/analytics/shared/sourceNotes';
import { companyApi } from '@/api/companyApi';
import { INDEXES_TYPE, SETTINGS_GROUP_TYPE } from '@/constants';

export default defineDocumentFeed('ShareholdersInteractions', ({ stock, market }) => ({
  notes: stock ? undefined : [FROM_MAINLAND_EXCHANGES, EVERY_TWO_HOURS],
  groupType: stock ? undefined : SETTINGS_GROUP_TYPE.FOLLOWED_COMPANY,
  indexesType: INDEXES_TYPE.CN_SHAREHOLDERS_INTERACTION,
  stockRouteName: stock ? undefined : 'company.detail.shareholdersInteractions',
  request: ({ groupIds }, paging) =>
    companyApi.getStockShareholdersInteractionList(
      stock ? { stockIds: [stock._id], market } : { market, groupIds },
      paging,
    ),
}));
