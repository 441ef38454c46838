import { pick } from 'es-toolkit';

import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';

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

  getFsPdfSourceFileList = this.lists('ai-extract/source-file/fs-pdf-list', [
    'market',
    'stockId',
    'fsEndDate',
    'status',
    'startDate',
    'endDate',
    'pageIndex',
    'pageSize',
  ]);

  updateFsPdfSourceFile<T = unknown>(fileId: Id, { status }: Fields<'status'>) {
    return this.client.put<T>(`ai-extract/source-file/fs-pdf/${segment(fileId)}`, { status });
  }

  getFsPdfTargetFileTaskList = this.lists('ai-extract/target-file/fs-pdf-list', [
    'sourceFileType',
    'market',
    'stockId',
    'fsEndDate',
    'status',
    'pageIndex',
    'pageSize',
  ]);

  updateFsPdfTargetFile<T = unknown>(fileId: Id, { status }: Fields<'status'>) {
    return this.client.put<T>(`ai-extract/target-file/fs-pdf/${segment(fileId)}`, { status });
  }

  getInternalTxtTargetFileTaskList = this.lists('ai-extract/target-file/internal-txt-list', [
    'type',
    'status',
    'startDate',
    'endDate',
    'pageIndex',
    'pageSize',
  ]);

  updateInternalTxtTargetFile<T = unknown>(fileId: Id, { status }: Fields<'status'>) {
    return this.client.put<T>(`ai-extract/target-file/internal-txt/${segment(fileId)}`, { status });
  }

  getExternalTxtTargetFileTaskList = this.lists('ai-extract/target-file/external-txt-list', [
    'type',
    'status',
    'startDate',
    'endDate',
    'pageIndex',
    'pageSize',
  ]);

  updateExternalTxtTargetFile<T = unknown>(fileId: Id, { status }: Fields<'status'>) {
    return this.client.put<T>(`ai-extract/target-file/external-txt/${segment(fileId)}`, { status });
  }

  getFsPdfAiExtractTaskList = this.lists('ai-extract/extract-task/fs-pdf-list', [
    'extractType',
    'extractChildType',
    'market',
    'stockId',
    'fsEndDate',
    'status',
    'startDate',
    'endDate',
    'pageIndex',
    'pageSize',
  ]);

  updateFsPdfExtractTask<T = unknown>(taskId: Id, fields: Fields<'status' | 'remark'>) {
    return this.client.put<T>(`ai-extract/extract-task/fs-pdf/${segment(taskId)}`, pick(fields, ['status', 'remark']));
  }

  getAiInternalTxtExtractTaskList = this.lists('ai-extract/extract-task/internal-txt-list', [
    'status',
    'extractType',
    'extractChildType',
    'startDate',
    'endDate',
    'pageIndex',
    'pageSize',
  ]);

  updateInternalTxtExtractTask<T = unknown>(taskId: Id, fields: Fields<'status' | 'remark'>) {
    return this.client.put<T>(
      `ai-extract/extract-task/internal-txt/${segment(taskId)}`,
      pick(fields, ['status', 'remark']),
    );
  }

  getAiExternalTxtExtractTaskList = this.lists('ai-extract/extract-task/external-txt-list', [
    'status',
    'extractType',
    'extractChildType',
    'startDate',
    'endDate',
    'pageIndex',
    'pageSize',
  ]);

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
