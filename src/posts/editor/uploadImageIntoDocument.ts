import { TextSelection } from 'prosemirror-state';
import type { EditorView } from 'prosemirror-view';

import { reportFailure } from '@/api/reportFailure';
import { showErrorMessage, showSuccessMessage } from '@/api/toasts';
import { uploadApi } from '@/api/uploadApi';
import { UPLOAD_FILE_TYPE, UPLOAD_USAGE } from '@/constants';
import { $t } from '@/i18n/translate';
import { StringUtil } from '@/utils/StringUtil';

import '../postTexts';

import type { StoredImage } from './imagePlugin';
import { findPreviews, setUpload } from './imagePlugin';

/** The picture, and a line below it in which the author goes on. */
function insertPreview({ state, dispatch }: EditorView, id: string, src: string): void {
  const { image, paragraph } = state.schema.nodes;
  if (!image || !paragraph) return;
  const tr = state.tr.replaceSelectionWith(image.create({ id, src }));
  const end = findPreviews(tr.doc).find((preview) => preview.id === id)?.end ?? tr.selection.to;
  if (!tr.doc.resolve(end).nodeAfter?.isTextblock) tr.insert(end, paragraph.create());
  tr.setSelection(TextSelection.create(tr.doc, end + 1)).scrollIntoView();
  dispatch(setUpload(tr, id, 'running'));
}

const canLoad = (url: string): Promise<boolean> =>
  new Promise((resolve) => {
    const image = new Image();
    image.onload = () => resolve(true);
    image.onerror = () => resolve(false);
    image.src = url;
  });

async function upload(file: File): Promise<StoredImage | undefined> {
  try {
    const { data } = await uploadApi.qiniuUpload<StoredImage>(file, UPLOAD_FILE_TYPE.IMAGE, UPLOAD_USAGE.POST);
    if (await canLoad(data.url)) return data;
    showErrorMessage($t('Upload image failed'));
  } catch (error) {
    reportFailure(error);
  }
  return undefined;
}

/**
 * Shows a picture at the caret at once, and puts its stored address in place when the upload has ended. Whatever was
 * written meanwhile stays; a picture that couldn't be stored goes.
 */
export async function uploadImageIntoDocument(view: EditorView, file: File, preview: string): Promise<void> {
  const id = StringUtil.randomString(6);
  insertPreview(view, id, preview);
  const stored = await upload(file);
  if (view.isDestroyed) return;
  const { tr, doc } = view.state;
  const isShown = findPreviews(doc).some((preview) => preview.id === id);
  // An undo takes back what the author did, and this isn't his doing.
  view.dispatch(setUpload(tr, id, stored).setMeta('addToHistory', false));
  if (!stored) return;
  if (isShown) showSuccessMessage($t('Upload image successfully'));
  // The author has taken it out meanwhile.
  else showErrorMessage($t('Upload image failed'));
}
