import { pick } from 'es-toolkit';

import type { AreaCode, MarketType } from '@/constants';

import { segment } from '../ApiBase';
import type { DateValue, Fields, Id } from '../requestFields';
import { CompanyDisclosureMaintenanceApi } from './CompanyDisclosureMaintenanceApi';

export class CompanyShareholdersMaintenanceApi extends CompanyDisclosureMaintenanceApi {
  getCapitalStructureDataSourceList<T = unknown>(areaCode: AreaCode) {
    return this.client.post<T>('company/capital-structure/data-sources', { areaCode });
  }

  getCapitalStructureActions<T = unknown>(areaCode: AreaCode, source: string) {
    return this.client.post<T>('company/capital-structure/actions', { areaCode, source });
  }

  getCapitalStructureListByAdmin<T = unknown>(filter: Fields<'stockIds' | 'startDate' | 'endDate' | 'source'>) {
    return this.client.post<T>(
      'company/capital-structure/admin',
      pick(filter, ['stockIds', 'startDate', 'endDate', 'source']),
    );
  }

  doCapitalStructureAction<T = unknown>(
    fields: Fields<'stockId' | 'date' | 'declarationDate' | 'actionName' | 'source'>,
  ) {
    return this.client.post<T>(
      'company/capital-structure/do-action',
      pick(fields, ['stockId', 'date', 'declarationDate', 'actionName', 'source']),
    );
  }

  insertCapitalStructure<T = unknown>(capitalStructure: string) {
    return this.client.post<T>('company/capital-structure/insert', { capitalStructure });
  }

  updateCapitalStructure<T = unknown>(records: object[]) {
    return this.client.put<T>('company/capital-structure', { docs: records });
  }

  deleteCapitalStructure<T = unknown>({ _id, market }: Fields<'_id' | 'market'>) {
    return this.client.delete<T>(`company/capital-structure/${segment(market)}/${segment(_id)}`);
  }

  getActualControllerDataSourceList<T = unknown>(areaCode: AreaCode) {
    return this.client.post<T>('company/actual-controller/data-sources', { areaCode });
  }

  getActualControllerActions<T = unknown>(areaCode: AreaCode, source: string) {
    return this.client.post<T>('company/actual-controller/actions', { areaCode, source });
  }

  getActualControllerByAdmin<T = unknown>(filter: Fields<'stockId' | 'startDate' | 'endDate' | 'source'>) {
    return this.client.post<T>(
      'company/actual-controller/by-admin',
      pick(filter, ['stockId', 'startDate', 'endDate', 'source']),
    );
  }

  doActualControllerAction<T = unknown>(fields: Fields<'stockId' | 'date' | 'actionName' | 'source'>) {
    return this.client.post<T>(
      'company/actual-controller/do-action',
      pick(fields, ['stockId', 'date', 'actionName', 'source']),
    );
  }

  insertActualController<T = unknown>(actualControllerInfo: string) {
    return this.client.post<T>('company/actual-controller/insert', { actualControllerInfo });
  }

  updateActualController<T = unknown>(records: object[]) {
    return this.client.put<T>('company/actual-controller/', { docs: records });
  }

  deleteActualController<T = unknown>(fields: Fields<'_id' | 'stockId'>) {
    return this.client.delete<T>('company/actual-controller', { data: pick(fields, ['_id', 'stockId']) });
  }

  getShareholderDataSourceList<T = unknown>(areaCode: AreaCode) {
    return this.client.post<T>('company/shareholders/data-sources', { areaCode });
  }

  getShareholderActions<T = unknown>(areaCode: AreaCode, source: string) {
    return this.client.post<T>('company/shareholders/actions', { areaCode, source });
  }

  getShareholderDateList<T = unknown>(stockId: Id, type: string) {
    return this.client.post<T>('company/shareholders/date-list', { stockId, type });
  }

  getShareholdersByAdmin<T = unknown>(filter: Fields<'stockIds' | 'date' | 'source' | 'types'>) {
    return this.client.post<T>('company/shareholders/admin', pick(filter, ['stockIds', 'date', 'source', 'types']));
  }

  doShareholderAction<T = unknown>(fields: Fields<'actionName' | 'stockId' | 'date' | 'type' | 'source'>) {
    return this.client.post<T>(
      'company/shareholders/do-action',
      pick(fields, ['actionName', 'stockId', 'date', 'type', 'source']),
    );
  }

  insertShareholder<T = unknown>(
    fields: Fields<
      | 'stockId'
      | 'type'
      | 'source'
      | 'shareholderCategory'
      | 'name'
      | 'shareholderId'
      | 'property'
      | 'date'
      | 'holdings'
      | 'shareholdingsB'
      | 'shareholdingsH'
      | 'limitedShareholdings'
      | 'outstandingShareholdings'
      | 'concertPeopleRelationsGroup'
      | 'otherShareholdings'
    >,
  ) {
    return this.client.post<T>(
      'company/shareholders/insert',
      pick(fields, [
        'stockId',
        'type',
        'source',
        'shareholderCategory',
        'name',
        'shareholderId',
        'property',
        'date',
        'holdings',
        'shareholdingsB',
        'shareholdingsH',
        'limitedShareholdings',
        'outstandingShareholdings',
        'concertPeopleRelationsGroup',
        'otherShareholdings',
      ]),
    );
  }

  updateShareholder<T = unknown>(shareholders: object[]) {
    return this.client.put<T>('company/shareholders', { shareholders });
  }

  deleteShareholders<T = unknown>(fields: Fields<'market' | '_ids'>) {
    return this.client.post<T>('company/shareholders/delete', pick(fields, ['market', '_ids']));
  }

  deleteShareholdersByDate<T = unknown>(stockId: Id, date: DateValue, source: string) {
    return this.client.post<T>('company/shareholders/delete-by-date', { stockId, date, source });
  }

  getShareholdersNumDataSourceList<T = unknown>(areaCode: AreaCode) {
    return this.client.post<T>('company/shareholders-num/data-sources', { areaCode });
  }

  getEditShareholdersNumList<T = unknown>(filter: Fields<'stockId' | 'startDate' | 'endDate' | 'source'>) {
    return this.client.post<T>(
      'company/shareholders-num/get-edit-list',
      pick(filter, ['stockId', 'startDate', 'endDate', 'source']),
    );
  }

  doShareholdersNumAction<T = unknown>(actionName: string, fields: Fields<'_id' | 'stockId' | 'date' | 'source'>) {
    return this.client.post<T>('company/shareholders-num/do-action', {
      ...pick(fields, ['_id', 'stockId', 'date']),
      actionName,
      source: fields.source,
    });
  }

  createShareholdersNum<T = unknown>(
    fields: Fields<'stockId' | 'date' | 'source' | 'num' | 'total' | 'aNum' | 'bNum'>,
  ) {
    return this.client.post<T>(
      'company/shareholders-num/create',
      pick(fields, ['stockId', 'date', 'source', 'num', 'total', 'aNum', 'bNum']),
    );
  }

  updateShareholdersNum<T = unknown>(updateList: object[]) {
    return this.client.post<T>('company/shareholders-num/update', { updateList });
  }

  getSeniorExecutiveSourceConfig<T = unknown>(market: MarketType) {
    return this.client.post<T>('company/senior-executive/source-config', { market });
  }

  getSeniorExecutiveDateInfoList<T = unknown>(stockId: Id) {
    return this.client.post<T>('company/senior-executive/date-info-list', { stockId });
  }

  getSeniorExecutiveData<T = unknown>(filter: Fields<'stockId' | 'date' | 'declarationDate' | 'source'>) {
    return this.client.post<T>(
      'company/senior-executive/data-info',
      pick(filter, ['stockId', 'date', 'declarationDate', 'source']),
    );
  }

  doSeniorExecutiveAction<T = unknown>(
    fields: Fields<'stockId' | 'date' | 'declarationDate' | 'source' | 'actionName'>,
  ) {
    return this.client.post<T>(
      'company/senior-executive/do-action',
      pick(fields, ['stockId', 'date', 'declarationDate', 'source', 'actionName']),
    );
  }

  updateHSeniorExecutive<T = unknown>(fields: Fields<'_id' | 'dataList'>) {
    return this.client.put<T>('company/senior-executive/h', pick(fields, ['_id', 'dataList']));
  }
}
