/*
 * Sends files as form data, lists and updates upload records, and obtains upload tokens. The file
 * itself passes through only two of the methods; saveFiles registers keys instead.
 */
import { ApiBase, segment } from './ApiBase';
import type { Fields, Id } from './requestFields';

/**
 * Appends one part per property, in the order written by the caller. Values must already be text
 * or a Blob, which a File is.
 */
function createForm(parts: Record<string, string | Blob>): FormData {
  const form = new FormData();
  for (const [name, value] of Object.entries(parts)) form.append(name, value);
  return form;
}

export class UploadApi extends ApiBase {
  getList = this.lists('upload/list', [
    '_ids',
    'status',
    'usage',
    'userId',
    'foreignId',
    'startDate',
    'endDate',
    'pageIndex',
    'pageSize',
  ]);

  qiniuUpload<T = unknown>(file: File, fileType: string, usage: string) {
    return this.client.post<T>('upload/qiniu', createForm({ file, fileType, usage }));
  }

  appBundleUpload<T = unknown>(file: File, fileType: string) {
    return this.client.post<T>('upload/app-bundle', createForm({ file, fileType }));
  }

  /**
   * Only the status is taken from the argument, so other properties are not sent.
   */
  update<T = unknown>(uploadId: Id, { status }: Fields<'status'>) {
    return this.client.put<T>(`upload/${segment(uploadId)}`, { status });
  }

  getToken<T = unknown>() {
    return this.client.post<T>('upload/token');
  }

  saveFiles<T = unknown>(usage: string, fileType: string, keys: string[]) {
    return this.client.post<T>('upload/files', { usage, fileType, keys });
  }
}

export const uploadApi = new UploadApi();
