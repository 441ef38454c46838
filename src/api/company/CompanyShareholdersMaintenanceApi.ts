/*
 * Groups the requests that edit shareholder data: capital structure, actual controllers,
 * shareholders, shareholder counts and senior executives. For the first three, one method lists
 * the data sources of an area, another lists the actions for an area and a source, and a do-action
 * request then names the action and the source to run it on. Insert, update and delete requests
 * sit beside them. HTTP verbs and body keys differ between the groups, so a new member should not
 * be copied from a neighbour without checking both.
 */
import { pick } from 'es-toolkit';

import type { AreaCode, MarketType } from '@/constants';

import { segment } from '../ApiBase';
import type { DateValue, Fields, Id } from '../requestFields';
import { CompanyDisclosureMaintenanceApi } from './CompanyDisclosureMaintenanceApi';

export class CompanyShareholdersMaintenanceApi extends CompanyDisclosureMaintenanceApi {
  getCapitalStructureDataSourceList<T = unknown>(areaCode: AreaCode) {
    return this.client.post<T>('company/capital-structure/data-sources', { areaCode });
  }

  /**
   * Needs a source as well as the area code, so a caller has to settle on a source before asking
   * for its actions.
   */
  getCapitalStructureActions<T = unknown>(areaCode: AreaCode, source: string) {
    return this.client.post<T>('company/capital-structure/actions', { areaCode, source });
  }

  getCapitalStructureListByAdmin = this.posts('company/capital-structure/admin', [
    'stockIds',
    'startDate',
    'endDate',
    'source',
  ]);

  /**
   * Names declarationDate next to date; doActualControllerAction has no such field.
   */
  doCapitalStructureAction = this.posts('company/capital-structure/do-action', [
    'stockId',
    'date',
    'declarationDate',
    'actionName',
    'source',
  ]);

  /**
   * The record is a string and is placed in the body as it stands, so any serialization is up to
   * the caller.
   */
  insertCapitalStructure<T = unknown>(capitalStructure: string) {
    return this.client.post<T>('company/capital-structure/insert', { capitalStructure });
  }

  /**
   * The records travel under the key docs, not records, so renaming the parameter is harmless but
   * renaming the key changes the request.
   */
  updateCapitalStructure<T = unknown>(records: object[]) {
    return this.client.put<T>('company/capital-structure', { docs: records });
  }

  /**
   * Both values become parts of the path, market before _id, and no body is sent. Each goes
   * through segment on its own, which keeps the slash between them outside its input.
   */
  deleteCapitalStructure<T = unknown>({ _id, market }: Fields<'_id' | 'market'>) {
    return this.client.delete<T>(`company/capital-structure/${segment(market)}/${segment(_id)}`);
  }

  getActualControllerDataSourceList<T = unknown>(areaCode: AreaCode) {
    return this.client.post<T>('company/actual-controller/data-sources', { areaCode });
  }

  getActualControllerActions<T = unknown>(areaCode: AreaCode, source: string) {
    return this.client.post<T>('company/actual-controller/actions', { areaCode, source });
  }

  getActualControllerByAdmin = this.posts('company/actual-controller/by-admin', [
    'stockId',
    'startDate',
    'endDate',
    'source',
  ]);

  doActualControllerAction = this.posts('company/actual-controller/do-action', [
    'stockId',
    'date',
    'actionName',
    'source',
  ]);

  /**
   * Takes one prepared string, just as insertCapitalStructure does, under its own key.
   */
  insertActualController<T = unknown>(actualControllerInfo: string) {
    return this.client.post<T>('company/actual-controller/insert', { actualControllerInfo });
  }

  updateActualController<T = unknown>(records: object[]) {
    return this.client.put<T>('company/actual-controller/', { docs: records });
  }

  /**
   * Identifies the record by _id and stockId in the body, where deleteCapitalStructure uses market
   * and _id in the path.
   */
  deleteActualController<T = unknown>(fields: Fields<'_id' | 'stockId'>) {
    // The second argument of delete holds request options, so the body has to be wrapped in data.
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

  /**
   * Filters by several types and one date, whereas doShareholderAction below takes a single type.
   */
  getShareholdersByAdmin = this.posts('company/shareholders/admin', ['stockIds', 'date', 'source', 'types']);

  doShareholderAction = this.posts('company/shareholders/do-action', [
    'actionName',
    'stockId',
    'date',
    'type',
    'source',
  ]);

  /**
   * The holder is described by separate fields here, not by one prepared string as in the two
   * inserts above.
   */
  insertShareholder = this.posts('company/shareholders/insert', [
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
  ]);

  /**
   * This update uses the key shareholders for its records, where the two updates above use docs.
   */
  updateShareholder<T = unknown>(shareholders: object[]) {
    return this.client.put<T>('company/shareholders', { shareholders });
  }

  /**
   * Removal goes through a POST with a list of _ids and a single market, so records from different
   * markets need separate calls.
   */
  deleteShareholders = this.posts('company/shareholders/delete', ['market', '_ids']);

  /**
   * Selects by stock, date and source without any ids. No holder type is sent, so the call cannot
   * be narrowed to one kind of holder.
   */
  deleteShareholdersByDate<T = unknown>(stockId: Id, date: DateValue, source: string) {
    return this.client.post<T>('company/shareholders/delete-by-date', { stockId, date, source });
  }

  getShareholdersNumDataSourceList<T = unknown>(areaCode: AreaCode) {
    return this.client.post<T>('company/shareholders-num/data-sources', { areaCode });
  }

  getEditShareholdersNumList = this.posts('company/shareholders-num/get-edit-list', [
    'stockId',
    'startDate',
    'endDate',
    'source',
  ]);

  doShareholdersNumAction<T = unknown>(actionName: string, fields: Fields<'_id' | 'stockId' | 'date' | 'source'>) {
    // The action name comes from its own argument, and pick keeps one inside fields from getting
    // through. A missing _id, stockId or date leaves no key behind, while source is read directly
    // and so is present even when undefined.
    return this.client.post<T>('company/shareholders-num/do-action', {
      ...pick(fields, ['_id', 'stockId', 'date']),
      actionName,
      source: fields.source,
    });
  }

  createShareholdersNum = this.posts('company/shareholders-num/create', [
    'stockId',
    'date',
    'source',
    'num',
    'total',
    'aNum',
    'bNum',
  ]);

  /**
   * Sends the changes with POST under updateList, unlike the PUT updates above.
   */
  updateShareholdersNum<T = unknown>(updateList: object[]) {
    return this.client.post<T>('company/shareholders-num/update', { updateList });
  }

  getSeniorExecutiveSourceConfig<T = unknown>(market: MarketType) {
    return this.client.post<T>('company/senior-executive/source-config', { market });
  }

  getSeniorExecutiveDateInfoList<T = unknown>(stockId: Id) {
    return this.client.post<T>('company/senior-executive/date-info-list', { stockId });
  }

  getSeniorExecutiveData = this.posts('company/senior-executive/data-info', [
    'stockId',
    'date',
    'declarationDate',
    'source',
  ]);

  /**
   * Repeats the four names of getSeniorExecutiveData and adds actionName, so the fields used to
   * view a record also address the action.
   */
  doSeniorExecutiveAction = this.posts('company/senior-executive/do-action', [
    'stockId',
    'date',
    'declarationDate',
    'source',
    'actionName',
  ]);

  updateHSeniorExecutive = this.puts('company/senior-executive/h', ['_id', 'dataList']);
}
