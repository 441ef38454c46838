import { faFile, faFilePdf } from '@fortawesome/free-regular-svg-icons';
import { kebabCase } from 'es-toolkit';
import type { Node, NodeSpec } from 'prosemirror-model';

import { FORMER_IMAGE_HOST, UPLOAD_CONFIG, UPLOAD_FILE_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';
import { createIcon } from '@/ui/createIcon';

import { POST_REFERENCE_CONFIG } from '../content/POST_REFERENCE_CONFIG';
import '../postTexts';

const { image, attachment, metrics_compare: chart, user_data: userData } = POST_REFERENCE_CONFIG;
const CDN_HOST = UPLOAD_CONFIG.production.qiniu.CDN_HOST;

const BLOCK: NodeSpec = { atom: true, selectable: false, group: 'block' };

/** Charts and tables of articles can't be written here, but an edit must not lose them. */
const createEmbedSpec = (className: string, attribute: string, getName: () => string): NodeSpec => ({
  ...BLOCK,
  attrs: { value: {} },
  parseDOM: [{ tag: `div.${className}`, getAttrs: (element) => ({ value: element.getAttribute(attribute) }) }],
  toDOM: ({ attrs }) => [
    'div',
    { class: className, [attribute]: attrs['value'] as string, contenteditable: 'false' },
    getName(),
  ],
});

/** Lets a picture that is being uploaded be cut and pasted. Stored texts are filtered and don't have it. */
const PREVIEW_ID = 'data-preview-id';

/** A picture whose upload was never finished has no address left. */
function readImage(element: HTMLElement | null) {
  const src = element?.getAttribute('src')?.replace(FORMER_IMAGE_HOST, CDN_HOST);
  if (!src) return false;
  return {
    src,
    id: element?.getAttribute(PREVIEW_ID),
    [image.imageIdAttr]: element?.getAttribute(image.imageIdAttr) ?? '',
  };
}

const imageNodeSpec: NodeSpec = {
  ...BLOCK,
  draggable: true,
  // The id serves while the picture is being uploaded.
  attrs: { src: {}, id: { default: null }, [image.imageIdAttr]: { default: '' } },
  parseDOM: [
    { tag: `div.${image.className}`, getAttrs: (element) => readImage(element.querySelector('img')) },
    { tag: `img.${image.className}[${image.imageIdAttr}]`, getAttrs: readImage },
  ],
  toDOM: ({ attrs }) => [
    'img',
    {
      class: `d-block ${image.className}`,
      [PREVIEW_ID]: attrs['id'] as string | null,
      src: attrs['src'] as string,
      [image.imageIdAttr]: attrs[image.imageIdAttr] as string,
    },
  ],
};

const ATTACHMENT_FIELDS = ['fileName', 'uploadType', 'mimeType', 'fileId', 'url'];
/** Frames the file where a stored post is shown without the app's own styles. */
const ATTACHMENT_LOOK = 'd-flex border rounded';

function createAttachment({ attrs }: Node): HTMLElement {
  const element = document.createElement('div');
  element.className = `${attachment.className} ${ATTACHMENT_LOOK}`;
  for (const field of ATTACHMENT_FIELDS) element.setAttribute(kebabCase(field), String(attrs[field] ?? ''));
  const name = document.createElement('span');
  name.className = 'ms-2 text-muted text-break';
  name.textContent = attrs['fileName'] as string;
  const isPdf = attrs['uploadType'] === UPLOAD_FILE_TYPE.PDF;
  element.append(isPdf ? createIcon(faFilePdf, 'icon', 'text-danger') : createIcon(faFile, 'icon'), name);
  return element;
}

const attachmentNodeSpec: NodeSpec = {
  ...BLOCK,
  attrs: Object.fromEntries(ATTACHMENT_FIELDS.map((field) => [field, { default: null }])),
  parseDOM: [
    {
      tag: `div.${attachment.className}`,
      getAttrs: (element) =>
        Object.fromEntries(ATTACHMENT_FIELDS.map((field) => [field, element.getAttribute(kebabCase(field))])),
    },
  ],
  toDOM: createAttachment,
  leafText: ({ attrs }) => `[${attrs['uploadType']}\u00B7${attrs['fileName']}]`,
};

export const blockNodeSpecs = {
  image: imageNodeSpec,
  attachment: attachmentNodeSpec,
  metrics_compare: createEmbedSpec(chart.className, chart.infoAttribute, () => $t('comparison chart')),
  user_data: createEmbedSpec(userData.className, userData.idAttribute, () => $t('user data')),
};
