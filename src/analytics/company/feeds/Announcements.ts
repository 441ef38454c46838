import { defineDocumentFeed } from '@/analytics/shared/defineDocumentFeed';
import type { Note } from '@/analytics/shared/Notes.vue';
import { EVERY_TWO_HOURS, FROM_HKEX_NEWS, FROM_MAINLAND_EXCHANGES } from '@/analytics/shared/sourceNotes';
import { companyApi } from '@/api/companyApi';
import type { AreaCode } from '@/constants';
import { AREA_ANNOUNCEMENT_TYPES, AREA_CODE, INDEXES_TYPE, MARKET_AREA, SETTINGS_GROUP_TYPE } from '@/constants';
import { ANNOUNCEMENT_TYPE_LABELS } from '@/i18n/labels/events';
import { I18nMarker } from '@/i18n/translate';
import { FormUtil } from '@/utils/FormUtil';

function getTypeOptions(areaCode: AreaCode) {
  const types = AREA_ANNOUNCEMENT_TYPES[areaCode === AREA_CODE.HK ? 'hk' : 'cn'].company;
  // Some are called otherwise in Hong Kong.
  const messageformatConfig = Object.fromEntries(types.map((type) => [type, { areaCode }]));
  return FormUtil.getFormOptions<string>(types, ANNOUNCEMENT_TYPE_LABELS, { translate: true, messageformatConfig });
}

const NOTES: Partial<Record<AreaCode, Note[]>> = {
  [AREA_CODE.CN]: [FROM_MAINLAND_EXCHANGES, EVERY_TWO_HOURS],
  [AREA_CODE.HK]: [FROM_HKEX_NEWS, { key: I18nMarker('Data updated every hour.') }],
};

export default defineDocumentFeed('Announcements', ({ stock, market }) => {
  const areaCode = MARKET_AREA[market as keyof typeof MARKET_AREA];
  return {
    notes: NOTES[areaCode],
    groupType: stock ? undefined : SETTINGS_GROUP_TYPE.FOLLOWED_COMPANY,
    typeOptions: getTypeOptions(areaCode),
    indexesType: areaCode === AREA_CODE.HK ? INDEXES_TYPE.HK_STOCK_ANNOUNCEMENT : INDEXES_TYPE.CN_STOCK_ANNOUNCEMENT,
    stockRouteName: stock ? undefined : 'company.detail.announcement',
    request: ({ type, groupIds }, paging) =>
      companyApi.getAnnouncementList(stock ? { stockIds: [stock._id], type } : { market, type, groupIds }, paging),
  };
});
