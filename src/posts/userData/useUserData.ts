import { ref } from 'vue';

import { reportFailure } from '@/api/reportFailure';
import type { StockSummary } from '@/api/types';
import { ugdUserFileApi } from '@/api/ugdUserFileApi';
import { useRequest } from '@/api/useRequest';

import type { UserDataSheet } from './userDataTypes';

export interface UserDataRecord {
  title: string;
  userId: string;
  datas: UserDataSheet[];
  associatedStocks?: StockSummary[];
}

/** Loads a file of tables; the newest request counts. */
export function useUserData() {
  const { status, doRequest } = useRequest({ initStatus: 'success' });
  const record = ref<UserDataRecord>();
  let newestId: string | undefined;

  async function load(dataId: string): Promise<void> {
    newestId = dataId;
    try {
      const answer = await doRequest<UserDataRecord | undefined>(ugdUserFileApi.getDataById(dataId));
      if (newestId === dataId) record.value = answer;
    } catch (error) {
      reportFailure(error);
    }
  }

  return { status, record, load };
}
