import type { Node } from 'prosemirror-model';
import { TextSelection } from 'prosemirror-state';
import type { EditorView } from 'prosemirror-view';

import { reportFailure } from '@/api/reportFailure';
import { showErrorMessage, showSuccessMessage } from '@/api/toasts';
import { uploadApi } from '@/api/uploadApi';
import { UPLOAD_FILE_TYPE, UPLOAD_USAGE } from '@/constants';
import { $t } from '@/i18n/translate';
import { StringUtil } from '@/utils/StringUtil';

import { POST_REFERENCE_CONFIG } from '../content/POST_REFERENCE_CONFIG';
import '../postTexts';

interface StoredImage {
  id: string;
  url: string;
}

const { imageIdAttr } = POST_REFERENCE_CONFIG.image;

interface Place {
  start: number;
  end: number;
}

function findImage(doc: Node, id: string): Place | undefined {
  let place: Place | undefined;
  doc.descendants((node, pos) => {
    if (node.attrs['id'] === id) place = { start: pos, end: pos + node.nodeSize };
  });
  return place;
}

/** The picture, and a line below it in which the author goes on. */
function insertPreview({ state, dispatch }: EditorView, id: string, src: string): void {
  const { image, paragraph } = state.schema.nodes;
  if (!image || !paragraph) return;
  const tr = state.tr.replaceSelectionWith(image.create({ id, src }));
  const end = findImage(tr.doc, id)?.end ?? tr.selection.to;
  if (!tr.doc.resolve(end).nodeAfter?.isTextblock) tr.insert(end, paragraph.create());
  dispatch(tr.setSelection(TextSelection.create(tr.doc, end + 1)).scrollIntoView());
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
  const { state } = view;
  const place = findImage(state.doc, id);
  if (stored && place) {
    view.dispatch(state.tr.setNodeMarkup(place.start, undefined, { src: stored.url, [imageIdAttr]: stored.id }));
    showSuccessMessage($t('Upload image successfully'));
  } else if (place) {
    view.dispatch(state.tr.delete(place.start, place.end));
  } else if (stored) {
    // The author has taken it out meanwhile.
    showErrorMessage($t('Upload image failed'));
  }
}
