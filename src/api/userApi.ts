import { pick } from 'es-toolkit';

import { ApiBase, segment } from './ApiBase';
import type { RequestOptions } from './httpClient';
import type { Fields, Id } from './requestFields';
import type { Paging } from './types';

type TableSettings = Fields<'hiddenColumns'>;

interface SettingsUpdate extends Fields<
  'themeName' | 'fontSize' | 'menuConfig' | 'receiveFeedbackSms' | 'favoritePages'
> {
  customThemeConfig?: Fields<'brightness' | 'contrast' | 'sepia'>;
  pageSettings?: {
    myFollowedCompanies?: TableSettings;
    myFollowedFunds?: TableSettings;
    companyScreener?: TableSettings;
    fundScreener?: TableSettings;
    indexScreener?: TableSettings;
    myFollowedIndices?: TableSettings;
    industryTendency?: Fields<'primaryPercentage' | 'secondaryPercentage'>;
  };
  searchRecords?: { _id: Id }[];
}

const pickTableSettings = (settings: TableSettings = {}) => pick(settings, ['hiddenColumns']);

export class UserApi extends ApiBase {
  auth<T = unknown>(credentials: object) {
    return this.client.post<T>('auth', credentials);
  }

  getCurrent<T = unknown>(options?: Pick<RequestOptions, 'isSilent'>) {
    return this.client.get<T>('user/users/current', options);
  }

  getCurrentLockStatus<T = unknown>() {
    return this.client.get<T>('user/users/current/lock-status');
  }

  unlockCurrentAccount<T = unknown>() {
    return this.client.get<T>('user/users/current/unlock');
  }

  updateCurrent = this.puts('user/users/current', ['name', 'location', 'email', 'description', 'avatar']);

  /** The server keeps what a call leaves out, yet expects every nested record. */
  setSettings<T = unknown>(settings: SettingsUpdate) {
    const { customThemeConfig = {}, pageSettings = {} } = settings;
    return this.client.put<T>('user/users/set-settings', {
      ...pick(settings, ['themeName', 'fontSize']),
      customThemeConfig: pick(customThemeConfig, ['brightness', 'contrast', 'sepia']),
      pageSettings: {
        myFollowedCompanies: pickTableSettings(pageSettings.myFollowedCompanies),
        myFollowedFunds: pickTableSettings(pageSettings.myFollowedFunds),
        companyScreener: pickTableSettings(pageSettings.companyScreener),
        fundScreener: pickTableSettings(pageSettings.fundScreener),
        indexScreener: pickTableSettings(pageSettings.indexScreener),
        myFollowedIndices: pickTableSettings(pageSettings.myFollowedIndices),
        industryTendency: pick(pageSettings.industryTendency ?? {}, ['primaryPercentage', 'secondaryPercentage']),
      },
      ...pick(settings, ['menuConfig', 'receiveFeedbackSms', 'searchRecords', 'favoritePages']),
    });
  }

  bindPhoneNumber<T = unknown>(
    phoneNumber: string,
    password: string | undefined,
    verificationCode: string,
    oldPhoneVerificationCode?: string,
  ) {
    return this.client.put<T>('user/users/current/bind-phone-number', {
      phoneNumber,
      password,
      verificationCode,
      oldPhoneVerificationCode,
    });
  }

  bindUniqueName<T = unknown>(uniqueName: string, verificationCode: string) {
    return this.client.put<T>('user/users/current/bind-unique-name', { uniqueName, verificationCode });
  }

  modifyPassword<T = unknown>(password: string, verificationCode: string) {
    return this.client.put<T>('user/users/current/modify-password', { password, verificationCode });
  }

  deleteSelf<T = unknown>(verificationCode: string) {
    return this.client.delete<T>('user/users/current', { params: { verificationCode } });
  }

  checkUniqueName<T = unknown>(uniqueName: string) {
    return this.client.get<T>(`user/users/check-unique-name/${segment(uniqueName)}`);
  }

  checkPhoneNumber<T = unknown>(phoneNumber: string, verificationCode: string) {
    return this.client.post<T>(`user/users/check-phone-number/${segment(phoneNumber)}`, { verificationCode });
  }

  getNotificationList<T = unknown>({ types }: Fields<'types'>, paging: Paging = {}) {
    return this.client.post<T>('user/notifications', { types, ...pick(paging, ['pageIndex', 'pageSize']) });
  }

  getUnreadNotificationsCount<T = unknown>() {
    return this.client.get<T>('user/notifications/unread/count');
  }

  updateUnreadNotificationListStatus<T = unknown>(types: string[]) {
    return this.client.put<T>('user/notifications/unread', { types });
  }

  deleteUserSubscribedNotification<T = unknown>(id: Id) {
    return this.client.delete<T>(`user/subscribed-notification/${segment(id)}`);
  }

  updateUnreadSubscribedNotificationsStatus<T = unknown>() {
    return this.client.put<T>('user/subscribed-notification/unread');
  }

  getSysSubscribedNotification = this.gets('user/subscribed-notification/sys-subscribed-notification', [
    'type',
    'centerNotificationId',
  ]);

  thirdPartyUnbind<T = unknown>(source: string, thirdPartyAccountId: Id) {
    return this.client.post<T>('user/third-party-account/unbind', { source, thirdPartyAccountId });
  }

  thirdPartyForceBind<T = unknown>(source: string, existsUserId: Id, thirdPartyAccountId: Id) {
    return this.client.post<T>('user/third-party-account/force-bind', { source, existsUserId, thirdPartyAccountId });
  }

  createBehaviour<T = unknown>(type: string, stockIds: Id[]) {
    return this.client.post<T>('user/behaviour/create', { stockIds, type });
  }

  getNearStocksFromMyFollowed<T = unknown>(type: string, stockId: Id) {
    return this.client.post<T>('user/behaviour/stocks', { stockId, type });
  }

  recordActivityAccess<T = unknown>(activityName: string) {
    return this.client.post<T>('user/activity-access/record', { activityName });
  }

  getList = this.lists('user/users', [
    'userIds',
    'thirdPartyAccountIds',
    'phoneNumbers',
    'uniqueNames',
    'pageIndex',
    'pageSize',
    'role',
    'referrer',
  ]);

  getById<T = unknown>(userId: Id) {
    return this.client.get<T>(`user/users/${segment(userId)}`);
  }

  deleteUser<T = unknown>(userId: Id) {
    return this.client.post<T>('user/users/delete', { userId });
  }

  checkSecurityAccountStatus<T = unknown>(id: Id) {
    return this.client.post<T>(`user/users/check-security-account-status/${segment(id)}`);
  }

  updatePhoneNumber<T = unknown>(userId: Id, { phoneNumber }: Fields<'phoneNumber'>) {
    return this.client.put<T>(`user/users/${segment(userId)}/phone-number`, { phoneNumber });
  }

  updatePhoneBindRecord<T = unknown>(userId: Id, { checked }: Fields<'checked'>) {
    return this.client.put<T>(`user/users/${segment(userId)}/phone-bind-record`, { checked });
  }

  batchUnbindThirdParty<T = unknown>(source: string, thirdPartyAccountIds: Id[]) {
    return this.client.post<T>('user/users/batch-unbind-third-party', { source, thirdPartyAccountIds });
  }

  su<T = unknown>(userId: Id) {
    return this.client.post<T>(`user/users/${segment(userId)}/su`);
  }

  getListCount = this.gets('user/users/count', ['startDate', 'endDate']);
  getActivityAccessRecordList = this.gets('user/activity-access/record/list', ['startDate', 'endDate', 'loginStatus']);

  getActivityAccessAggregatedInfo = this.posts('user/activity-access/aggregated/info', [
    'startDate',
    'endDate',
    'loginStatus',
  ]);

  getEnterpriseList<T = unknown>(paging: Paging = {}) {
    return this.client.get<T>('user/enterprises', { params: pick(paging, ['pageIndex', 'pageSize']) });
  }

  changeEnterprisePassword<T = unknown>(enterpriseId: Id, password: string) {
    return this.client.post<T>(`user/enterprises/${segment(enterpriseId)}/change-password`, { password });
  }

  updateEnterprise<T = unknown>(enterpriseId: Id, fields: Fields<'name' | 'enterpriseName' | 'maxEmployees'>) {
    return this.client.post<T>(
      `user/enterprises/${segment(enterpriseId)}`,
      pick(fields, ['name', 'enterpriseName', 'maxEmployees']),
    );
  }

  deleteEnterprise<T = unknown>(enterpriseId: Id) {
    return this.client.delete<T>(`user/enterprises/${segment(enterpriseId)}`);
  }

  getEnterpriseEmployeeList<T = unknown>(paging: Paging = {}) {
    return this.client.get<T>('user/employees', { params: pick(paging, ['pageIndex', 'pageSize']) });
  }

  getEnterpriseEmployee = this.gets('user/employees/get', ['phoneNumber', 'uniqueName']);

  createEnterpriseEmployee = this.puts('user/employees', [
    'name',
    'uniqueName',
    'phoneNumber',
    'verificationCode',
    'password',
    'enterpriseDescription',
  ]);

  updateEnterpriseEmployee<T = unknown>(
    employeeId: Id,
    fields: Fields<'name' | 'uniqueName' | 'enterpriseDescription'>,
  ) {
    return this.client.post<T>(
      `user/employees/${segment(employeeId)}`,
      pick(fields, ['name', 'uniqueName', 'enterpriseDescription']),
    );
  }

  deleteEnterpriseEmployee<T = unknown>(employeeId: Id) {
    return this.client.delete<T>(`user/employees/${segment(employeeId)}`);
  }

  changeEnterpriseEmployeePassword<T = unknown>(employeeId: Id, password: string) {
    return this.client.post<T>(`user/employees/${segment(employeeId)}/change-password`, { password });
  }
}

export const userApi = new UserApi();
