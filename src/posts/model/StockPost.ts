import { stockApi } from '@/api/stockApi';
import type { ApiDate, StockRecord } from '@/api/types';
import { ugdApi } from '@/api/ugdApi';
import { userApi } from '@/api/userApi';
import type { ANNOUNCEMENT_TYPE, ValueOf } from '@/constants';
import { INDEXES_TYPE } from '@/constants';
import { trackEvent } from '@/platform/trackEvent';

import { BasePost, createRecordRequest, fieldNames, takeFields } from './BasePost';

const FIELDS = fieldNames(`
  indexesType stock bond lang source stockId scrapeDate date
  announcementId linkText linkShortText linkUrl linkType linkSize linkFileInfo types
  publishContent publishDate publishUser replyContent metaId declarationDate
  modelId isDemo data dataDate dataDates matchedSettingsGroup status groupId
  centerNotificationId href dataFixed priceMetrics candlestick
`);

/** Something that an exchange published about a security, or a notification that the user subscribed to. */
export class StockPost extends BasePost {
  declare readonly stock?: StockRecord;
  declare readonly bond?: object;
  declare readonly lang?: string;
  declare readonly source?: string;
  declare readonly stockId?: number;
  declare readonly scrapeDate?: ApiDate;
  declare readonly date?: ApiDate;
  declare readonly announcementId?: string;
  declare readonly linkText?: string;
  declare readonly linkShortText?: string;
  declare readonly linkUrl?: string;
  declare readonly linkType?: string;
  declare readonly linkSize?: number;
  declare readonly linkFileInfo?: string;
  declare readonly types?: ValueOf<typeof ANNOUNCEMENT_TYPE>[];
  /** A question to a company, who asked it and when; then the answer. */
  declare readonly publishContent?: string;
  declare readonly publishUser?: string;
  declare readonly publishDate?: ApiDate;
  declare readonly replyContent?: string;
  declare readonly metaId?: string;
  declare readonly declarationDate?: ApiDate;
  declare readonly modelId?: string;
  declare readonly isDemo?: boolean;
  declare readonly data?: unknown;
  declare readonly dataDate?: ApiDate;
  declare readonly dataDates?: ApiDate[];
  declare readonly matchedSettingsGroup?: unknown;
  declare readonly status?: string;
  declare readonly groupId?: string;
  declare readonly centerNotificationId?: string;
  declare readonly href?: string;
  declare readonly dataFixed?: unknown;
  declare readonly priceMetrics?: Record<string, unknown>;
  declare readonly candlestick?: Record<string, unknown>;
  /** What the record was made of. */
  declare origin: object;

  readonly isStockPost = true;
  readonly deleteRequest = createRecordRequest();

  override init(data: object): void {
    super.init(data);
    takeFields(this, data, FIELDS);
    this.origin = (data as Partial<StockPost>).origin ?? data;
  }

  get isMine(): boolean {
    return this.indexesType === INDEXES_TYPE.USER_SUBSCRIBED_NOTIFICATION;
  }

  get allowComment(): boolean {
    return true;
  }

  override get detailApi() {
    switch (this.indexesType) {
      case INDEXES_TYPE.USER_SUBSCRIBED_NOTIFICATION:
        return (id: string) => ugdApi.getSubscribedNotificationByPostId(id);
      case INDEXES_TYPE.CN_SHAREHOLDERS_INTERACTION:
        return (id: string) => stockApi.getInteractionByPostId(id);
      default:
        return (id: string) => stockApi.getAnnouncementByPostId(id);
    }
  }

  override clone(): StockPost {
    return new StockPost(this);
  }

  /** Only notifications are the user's own to delete. */
  async delete(): Promise<StockPost | undefined> {
    if (!this.isMine) return undefined;
    await this.deleteRequest.doRequest(userApi.deleteUserSubscribedNotification(this._id));
    trackEvent('delete-user-sn');
    return this;
  }
}
