import { pick } from 'es-toolkit';

import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';

export class MacroDataApi extends ApiBase {
  getMacroList<T = unknown>(
    filter: Fields<'startDate' | 'endDate' | 'areaCode' | 'types' | 'metricsNames' | 'dateFlag'>,
  ) {
    return this.client.post<T>(
      'macro',
      pick(filter, ['startDate', 'endDate', 'types', 'metricsNames', 'dateFlag', 'areaCode']),
    );
  }

  getInvestorList<T = unknown>(filter: Fields<'startDate' | 'endDate' | 'metricsNames' | 'metricsType'>) {
    return this.client.post<T>(
      'macro/investors/list',
      pick(filter, ['startDate', 'endDate', 'metricsNames', 'metricsType']),
    );
  }

  updateMacroList<T = unknown>(macroList: object[]) {
    return this.client.post<T>('macro/update', { macroList });
  }

  deleteById<T = unknown>(id: Id) {
    return this.client.delete<T>(`macro/delete/${segment(id)}`);
  }
}

export const macroDataApi = new MacroDataApi();
