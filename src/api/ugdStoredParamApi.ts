/*
 * Reads and saves params by stockId and type through one shared path.
 */
import { ApiBase } from './ApiBase';

export class UgdStoredParamApi extends ApiBase {
  getParam = this.gets('ugd/param', ['stockId', 'type']);
  saveParam = this.puts('ugd/param', ['stockId', 'type', 'params']);
}

export const ugdStoredParamApi = new UgdStoredParamApi();
