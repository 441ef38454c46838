import { defineDocumentFeed } from '@/analytics/shared/defineDocumentFeed';
import { FROM_MAINLAND_EXCHANGES } from '@/analytics/shared/sourceNotes';
import { companyApi } from '@/api/companyApi';
import {
  EXCHANGE_TYPE,
  INDEXES_TYPE,
  SETTINGS_GROUP_TYPE,
  SUPERVISION_INQUIRY_TYPE,
  SUPERVISION_MEASURE_TYPE,
} from '@/constants';
import { SUPERVISION_INQUIRY_TYPE_LABELS, SUPERVISION_MEASURE_TYPE_LABELS } from '@/i18n/labels/events';
import { I18nMarker } from '@/i18n/translate';
import { FormUtil } from '@/utils/FormUtil';

const getOptions = (types: readonly string[], labels: Parameters<typeof FormUtil.getFormOptions>[1]) =>
  FormUtil.getFormOptions(['all', ...types], labels, { translate: true });

const { SUPERVISION_LETTER, SUPERVISION_WARNING, BULLETIN_CRITICISM, PUBLIC_CONDEMNATION_AND_RECOGNITION } =
  SUPERVISION_MEASURE_TYPE;

/** From the mildest on; Shenzhen gives no warnings. */
const getMeasures = (exchange: string | undefined): string[] => [
  SUPERVISION_LETTER,
  ...(exchange === EXCHANGE_TYPE.SZ ? [] : [SUPERVISION_WARNING]),
  BULLETIN_CRITICISM,
  PUBLIC_CONDEMNATION_AND_RECOGNITION,
];

export default defineDocumentFeed('Supervision', ({ stock, market, type: kind }) => {
  const isInquiry = kind === 'inquiry';
  return {
    notes: stock
      ? undefined
      : [
          FROM_MAINLAND_EXCHANGES,
          {
            key: I18nMarker('Data updated on {time1} and {time2} everyday.'),
            args: { time1: '9:00AM', time2: '9:00PM' },
          },
        ],
    groupType: stock ? undefined : SETTINGS_GROUP_TYPE.FOLLOWED_COMPANY,
    typeOptions: isInquiry
      ? getOptions(Object.values(SUPERVISION_INQUIRY_TYPE), SUPERVISION_INQUIRY_TYPE_LABELS)
      : getOptions(getMeasures(stock?.exchange), SUPERVISION_MEASURE_TYPE_LABELS),
    indexesType: INDEXES_TYPE.CN_STOCK_ANNOUNCEMENT,
    stockRouteName: stock ? undefined : `company.detail.supervision.${isInquiry ? 'inquiry' : 'measures'}`,
    hideOperations: true,
    request: ({ type, groupIds }, paging) => {
      const filter = stock ? { stockId: stock._id, types: [type] } : { market, types: [type], groupIds };
      return isInquiry
        ? companyApi.getSupervisionInquiryList(filter, paging)
        : companyApi.getSupervisionMeasuresList(filter, paging);
    },
    // Their sizes come in bytes.
    prepare: (row: { linkSize?: number }) => (row.linkSize ? { ...row, linkSize: row.linkSize / 1024 } : row),
  };
});
