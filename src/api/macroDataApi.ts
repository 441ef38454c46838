/*
 * Reads, updates and deletes macro data, reads investor lists, and exports a ready instance.
 */
import { ApiBase, segment } from './ApiBase';
import type { Id } from './requestFields';

export class MacroDataApi extends ApiBase {
  getMacroList = this.posts('macro', ['startDate', 'endDate', 'types', 'metricsNames', 'dateFlag', 'areaCode']);
  getInvestorList = this.posts('macro/investors/list', ['startDate', 'endDate', 'metricsNames', 'metricsType']);

  updateMacroList<T = unknown>(macroList: object[]) {
    return this.client.post<T>('macro/update', { macroList });
  }

  /**
   * The id passes through segment before it joins the address; the request has no body.
   */
  deleteById<T = unknown>(id: Id) {
    return this.client.delete<T>(`macro/delete/${segment(id)}`);
  }
}

export const macroDataApi = new MacroDataApi();
