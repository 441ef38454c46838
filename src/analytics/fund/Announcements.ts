import { defineDocumentFeed } from '@/analytics/shared/defineDocumentFeed';
import { FROM_MAINLAND_EXCHANGES } from '@/analytics/shared/sourceNotes';
import { fundApi } from '@/api/fundApi';
import { INDEXES_TYPE, SETTINGS_GROUP_TYPE } from '@/constants';
import { I18nMarker } from '@/i18n/translate';

export default defineDocumentFeed('Announcements', ({ stock }) => ({
  notes: [FROM_MAINLAND_EXCHANGES, { key: I18nMarker('Data updated every three hours.') }],
  groupType: stock ? undefined : SETTINGS_GROUP_TYPE.FOLLOWED_FUND,
  indexesType: INDEXES_TYPE.CN_FUND_ANNOUNCEMENT,
  stockRouteName: stock ? undefined : 'fund.detail.announcement',
  request: ({ groupIds }, paging) =>
    fundApi.getAnnouncementList(stock ? { stockIds: [stock._id], type: 'all' } : { type: 'all', groupIds }, paging),
}));
