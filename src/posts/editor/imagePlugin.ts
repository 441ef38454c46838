import type { Node } from 'prosemirror-model';
import type { Transaction } from 'prosemirror-state';
import { Plugin, PluginKey } from 'prosemirror-state';

import { POST_REFERENCE_CONFIG } from '../content/POST_REFERENCE_CONFIG';

export interface StoredImage {
  id: string;
  url: string;
}

/** Nothing when the picture couldn't be stored. */
type Upload = 'running' | StoredImage | undefined;

/** A picture in a text that isn't stored yet. */
interface Preview {
  id: string;
  start: number;
  end: number;
}

const { imageIdAttr } = POST_REFERENCE_CONFIG.image;
const key = new PluginKey<ReadonlyMap<string, Upload>>('image_plugin');

export const setUpload = (transaction: Transaction, id: string, upload: Upload): Transaction =>
  transaction.setMeta(key, [id, upload]);

export function findPreviews(doc: Node): Preview[] {
  const previews: Preview[] = [];
  doc.descendants(({ type, attrs, nodeSize }, start) => {
    if (type.name !== 'image' || !(attrs['src'] as string).startsWith('data:')) return;
    previews.push({ id: attrs['id'] as string, start, end: start + nodeSize });
  });
  return previews;
}

/**
 * A preview stays only while its upload runs: then the stored picture takes its place, or it goes. One that comes back
 * later, by an undo or from the clipboard, fares the same.
 */
export const imagePlugin = () =>
  new Plugin<ReadonlyMap<string, Upload>>({
    key,
    state: {
      init: () => new Map(),
      apply(transaction, uploads) {
        const change = transaction.getMeta(key) as [string, Upload] | undefined;
        return change ? new Map(uploads).set(...change) : uploads;
      },
    },
    appendTransaction(_transactions, _before, state) {
      const { tr, doc } = state;
      // From the end, so that the places of the others stay.
      for (const { id, start, end } of findPreviews(doc).reverse()) {
        const upload = key.getState(state)?.get(id);
        if (!upload) tr.delete(start, end);
        else if (upload !== 'running')
          tr.setNodeMarkup(start, undefined, { src: upload.url, [imageIdAttr]: upload.id });
      }
      return tr.docChanged ? tr : undefined;
    },
  });
