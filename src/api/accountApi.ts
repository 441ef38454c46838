import { pick } from 'es-toolkit';

import { ApiBase } from './ApiBase';
import type { Fields } from './requestFields';

export class AccountApi extends ApiBase {
  signUp<T = unknown>(
    name: string,
    phoneNumber: string,
    password: string,
    verificationCode: string,
    referrer?: string,
  ) {
    return this.client.post<T>('account/sign-up', { name, phoneNumber, password, verificationCode, referrer });
  }

  signInByAccount<T = unknown>(fields: Fields<'accountName' | 'password' | 'verificationCode' | 'isApp'> = {}) {
    return this.client.post<T>(
      'account/sign-in/by-account',
      pick(fields, ['accountName', 'password', 'isApp', 'verificationCode']),
    );
  }

  modifyPassword<T = unknown>(phoneNumber: string, password: string, verificationCode: string) {
    return this.client.put<T>('account/sign-up/password', { phoneNumber, password, verificationCode });
  }

  sendPhoneVerificationCode<T = unknown>(type: string, phoneNumber: string) {
    return this.client.post<T>('account/verification-code/phone', { type, phoneNumber });
  }
}

export const accountApi = new AccountApi();
