import { pick } from 'es-toolkit';

import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';
import type { Paging } from './types';

export class AiExtractApi extends ApiBase {
  getExtractConfigList<T = unknown>(extractType: string) {
    return this.client.post<T>('ai-extract/config/list', { extractType });
  }

  getGeneratorTargetFileTaskNames<T = unknown>(extractType: string) {
    return this.client.post<T>('ai-extract/config/generator-target-file-task-names', { extractType });
  }

  upsertExtractConfig<T = unknown>(config: object) {
    return this.client.post<T>('ai-extract/config', config);
  }

  deleteExtractConfig<T = unknown>(configId: Id) {
    return this.client.delete<T>(`ai-extract/config/${segment(configId)}`);
  }

  getTranslateInfos<T = unknown>(infos: object[]) {
    return this.client.post<T>('ai-extract/config/translate-infos', { infos });
  }

  getFsPdfSourceFileList<T = unknown>(
    filter: Fields<'market' | 'stockId' | 'fsEndDate' | 'status' | 'startDate' | 'endDate'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ai-extract/source-file/fs-pdf-list', {
      ...pick(filter, ['market', 'stockId', 'fsEndDate', 'status', 'startDate', 'endDate']),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  updateFsPdfSourceFile<T = unknown>(fileId: Id, { status }: Fields<'status'>) {
    return this.client.put<T>(`ai-extract/source-file/fs-pdf/${segment(fileId)}`, { status });
  }

  getFsPdfTargetFileTaskList<T = unknown>(
    filter: Fields<'sourceFileType' | 'market' | 'stockId' | 'fsEndDate' | 'status'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ai-extract/target-file/fs-pdf-list', {
      ...pick(filter, ['sourceFileType', 'market', 'stockId', 'fsEndDate', 'status']),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  updateFsPdfTargetFile<T = unknown>(fileId: Id, { status }: Fields<'status'>) {
    return this.client.put<T>(`ai-extract/target-file/fs-pdf/${segment(fileId)}`, { status });
  }

  getInternalTxtTargetFileTaskList<T = unknown>(
    filter: Fields<'type' | 'status' | 'startDate' | 'endDate'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ai-extract/target-file/internal-txt-list', {
      ...pick(filter, ['type', 'status', 'startDate', 'endDate']),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  updateInternalTxtTargetFile<T = unknown>(fileId: Id, { status }: Fields<'status'>) {
    return this.client.put<T>(`ai-extract/target-file/internal-txt/${segment(fileId)}`, { status });
  }

  getExternalTxtTargetFileTaskList<T = unknown>(
    filter: Fields<'type' | 'status' | 'startDate' | 'endDate'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ai-extract/target-file/external-txt-list', {
      ...pick(filter, ['type', 'status', 'startDate', 'endDate']),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  updateExternalTxtTargetFile<T = unknown>(fileId: Id, { status }: Fields<'status'>) {
    return this.client.put<T>(`ai-extract/target-file/external-txt/${segment(fileId)}`, { status });
  }

  getFsPdfAiExtractTaskList<T = unknown>(
    filter: Fields<
      'extractType' | 'extractChildType' | 'market' | 'stockId' | 'fsEndDate' | 'status' | 'startDate' | 'endDate'
    >,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ai-extract/extract-task/fs-pdf-list', {
      ...pick(filter, [
        'extractType',
        'extractChildType',
        'market',
        'stockId',
        'fsEndDate',
        'status',
        'startDate',
        'endDate',
      ]),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  updateFsPdfExtractTask<T = unknown>(taskId: Id, fields: Fields<'status' | 'remark'>) {
    return this.client.put<T>(`ai-extract/extract-task/fs-pdf/${segment(taskId)}`, pick(fields, ['status', 'remark']));
  }

  getAiInternalTxtExtractTaskList<T = unknown>(
    filter: Fields<'extractType' | 'extractChildType' | 'status' | 'startDate' | 'endDate'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ai-extract/extract-task/internal-txt-list', {
      ...pick(filter, ['status', 'extractType', 'extractChildType', 'startDate', 'endDate']),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  updateInternalTxtExtractTask<T = unknown>(taskId: Id, fields: Fields<'status' | 'remark'>) {
    return this.client.put<T>(
      `ai-extract/extract-task/internal-txt/${segment(taskId)}`,
      pick(fields, ['status', 'remark']),
    );
  }

  getAiExternalTxtExtractTaskList<T = unknown>(
    filter: Fields<'extractType' | 'extractChildType' | 'status' | 'startDate' | 'endDate'>,
    paging: Paging = {},
  ) {
    return this.client.post<T>('ai-extract/extract-task/external-txt-list', {
      ...pick(filter, ['status', 'extractType', 'extractChildType', 'startDate', 'endDate']),
      ...pick(paging, ['pageIndex', 'pageSize']),
    });
  }

  updateExternalTxtExtractTask<T = unknown>(taskId: Id, fields: Fields<'status' | 'remark'>) {
    return this.client.put<T>(
      `ai-extract/extract-task/external-txt/${segment(taskId)}`,
      pick(fields, ['status', 'remark']),
    );
  }

  runAiTask<T = unknown>(extractType: string, extractChildType: string, fields: Fields<'forceExtract' | 'taskIds'>) {
    return this.client.post<T>('ai-extract/extract-task/run-ai-task', {
      extractType,
      extractChildType,
      ...pick(fields, ['forceExtract', 'taskIds']),
    });
  }

  syncAiTaskCheckedData<T = unknown>(
    extractType: string,
    extractChildType: string,
    fields: Fields<'startDate' | 'endDate' | 'taskIds'>,
  ) {
    return this.client.put<T>('ai-extract/extract-task/sync-ai-task-checked-data', {
      extractType,
      extractChildType,
      ...pick(fields, ['startDate', 'endDate', 'taskIds']),
    });
  }
}

export const aiExtractApi = new AiExtractApi();
