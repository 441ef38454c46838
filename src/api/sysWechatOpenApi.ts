/*
 * Asks the server for WeChat signatures, tickets and the list of what is available. Both flags are
 * sent even when the caller leaves them out.
 */
import { pick } from 'es-toolkit';

import { ApiBase } from './ApiBase';
import type { Fields } from './requestFields';

export class SysWechatOpenApi extends ApiBase {
  /**
   * The default replaces only undefined, so an explicit null for plainText is sent as null.
   */
  getSign<T = unknown>({ plainText = false, ...filter }: Fields<'platform' | 'url' | 'plainText'> = {}) {
    return this.client.post<T>('sys/wechat/sign', { ...pick(filter, ['platform', 'url']), plainText });
  }

  ensureTicket<T = unknown>({ force = false, platform }: Fields<'platform' | 'force'> = {}) {
    return this.client.post<T>('sys/wechat/ticket', { platform, force });
  }

  getAvailableList<T = unknown>() {
    return this.client.get<T>('sys/wechat/available-list');
  }
}

export const sysWechatOpenApi = new SysWechatOpenApi();
