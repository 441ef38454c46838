import type { ApiDate, StockSummary } from '@/api/types';
import { ugdUserFileApi } from '@/api/ugdUserFileApi';
import type { ValueOf, USER_POST_CONSTANTS } from '@/constants';
import { INDEXES_TYPE, RESOURCE_TYPE } from '@/constants';
import { trackEvent } from '@/platform/trackEvent';

import type { UserDataSheet } from '../userData/userDataTypes';

import type { PostUser } from './BasePost';
import { BasePost, createRecordRequest, fieldNames, takeFields } from './BasePost';

const FIELDS = fieldNames(`
  title description visibility canDownload datas data associatedStockIds associatedStocks
  createDate updateDate user isMine file fileSize cdnKey
`);

/** A table or file that a user shares. */
export class UserDataPost extends BasePost {
  declare readonly title: string;
  declare readonly description?: string;
  declare readonly visibility?: ValueOf<typeof USER_POST_CONSTANTS.VISIBILITY>;
  declare readonly canDownload?: boolean;
  declare readonly datas?: UserDataSheet[];
  declare readonly data?: unknown;
  declare readonly associatedStockIds?: number[];
  declare readonly associatedStocks?: StockSummary[];
  declare readonly createDate?: ApiDate;
  declare readonly updateDate?: ApiDate;
  declare readonly user?: PostUser;
  declare readonly isMine?: boolean;
  declare readonly resourceType: ValueOf<typeof RESOURCE_TYPE>;
  declare readonly file?: { _id: string };
  declare readonly fileSize?: number;
  declare readonly cdnKey?: string;

  readonly isUserData = true;
  readonly deleteRequest = createRecordRequest();

  override init(data: object): void {
    super.init(data);
    takeFields(this, data, FIELDS);
    const { resourceType = RESOURCE_TYPE.DATA } = data as Partial<UserDataPost>;
    Object.assign(this, { indexesType: INDEXES_TYPE.USER_DATA, resourceType });
  }

  get date(): ApiDate | undefined {
    return this.updateDate ?? this.createDate;
  }

  get allowComment(): boolean {
    return true;
  }

  override get detailApi() {
    return (id: string) => ugdUserFileApi.getDataById(id);
  }

  override clone(): UserDataPost {
    return new UserDataPost(this);
  }

  async delete(): Promise<UserDataPost> {
    if (!this.file) throw new Error('User data corrupted, can not be deleted');
    await this.deleteRequest.doRequest(ugdUserFileApi.deleteFile(this.file._id));
    trackEvent('delete-user-data');
    return this;
  }
}
