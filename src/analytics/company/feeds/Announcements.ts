import { defineDocumentFeed } from '@/analytics/shared/defineDocumentFeed';
import { getAnnouncementNotes } from '@/analytics/shared/exchangeNotes';
import { companyApi } from '@/api/companyApi';
import type { AreaCode } from '@/constants';
import { AREA_ANNOUNCEMENT_TYPES, AREA_CODE, INDEXES_TYPE, MARKET_AREA, SETTINGS_GROUP_TYPE } from '@/constants';
import { ANNOUNCEMENT_TYPE_LABELS } from '@/i18n/labels/events';
import { FormUtil } from '@/utils/FormUtil';

function getTypeOptions(areaCode: AreaCode) {
  const types = AREA_ANNOUNCEMENT_TYPES[areaCode === AREA_CODE.HK ? 'hk' : 'cn'].company;
  // Some are called otherwise in Hong Kong.
  const messageformatConfig = Object.fromEntries(types.map((type) => [type, { areaCode }]));
  return FormUtil.getFormOptions<string>(types, ANNOUNCEMENT_TYPE_LABELS, { translate: true, messageformatConfig });
}

export default defineDocumentFeed('Announcements', ({ stock, market }) => {
  const areaCode = MARKET_AREA[market as keyof typeof MARKET_AREA];
  return {
    notes: getAnnouncementNotes(market),
    groupType: stock ? undefined : SETTINGS_GROUP_TYPE.FOLLOWED_COMPANY,
    typeOptions: getTypeOptions(areaCode),
    indexesType: areaCode === AREA_CODE.HK ? INDEXES_TYPE.HK_STOCK_ANNOUNCEMENT : INDEXES_TYPE.CN_STOCK_ANNOUNCEMENT,
    stockRouteName: stock ? undefined : 'company.detail.announcement',
    request: ({ type, groupIds }, paging) =>
      companyApi.getAnnouncementList(stock ? { stockIds: [stock._id], type } : { market, type, groupIds }, paging),
  };
});
