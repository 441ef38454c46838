/*
 * Turns a post's static markup into a working one by changing the elements under a root in place.
 * Stock mentions come first, because the links they answer are left out of the general pass over
 * links. User mentions and files follow, then the callbacks mount the embeds, so links these have
 * added by then are treated too. Pictures come last, and their loading is what the caller can wait
 * for. The options decide whether a tap opens a window, calls back into the app or shows the
 * preview notice.
 */
import { faFile, faFilePdf } from '@fortawesome/free-regular-svg-icons';

import { showErrorMessage } from '@/api/toasts';
import type { ExchangeType, StockType } from '@/constants';
import { STOCK_TYPE, UPLOAD_FILE_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';
import { RouteUrlUtil } from '@/router/RouteUrlUtil';
import { createIcon } from '@/ui/createIcon';
import { preventEvent } from '@/utils/preventEvent';
import { isInAppPath } from '@/utils/safeHtml';

import '../postTexts';

import { POST_REFERENCE_CONFIG } from './POST_REFERENCE_CONFIG';

const { stock, user, image, attachment } = POST_REFERENCE_CONFIG;

const MENTIONS = [stock, user, POST_REFERENCE_CONFIG.tag].map(({ className }) => `.${className}`).join();

/**
 * Callbacks may be left out: without the two that mount embeds these stay as stored, without a
 * viewer a picture has no tap action, and without showPdf a tap on a file opens nothing.
 */
export interface LiveContentOptions {
  initMetricsCompareChart?: (root: Element) => void;
  initUserData?: (root: Element) => void;
  viewImageModal?: { show: (imageKeys: string[], showImageKey: string) => unknown };
  /** Opens an address inside the app. */
  onRedirectToStockDetail?: (url: string) => void;
  /** Without it outside links stay as they are stored. */
  openUrl?: (url: string) => void;
  showPdf?: (file: { url: string; title?: string; linkType?: string }) => unknown;
  isMobile?: boolean;
  /** The reader only previews a circle: nothing in its posts opens. */
  isPreview?: boolean;
}

interface PostWithImages {
  images?: { _id: string; key: string }[];
}

const openWindow = (url: string): void => void window.open(url, '_blank');

/** Takes the place of what a tap did before. */
function onTap(element: HTMLElement, act: () => unknown): void {
  element.onclick = (event) => {
    preventEvent(event, true);
    act();
  };
}

function showPreviewNotice(): void {
  showErrorMessage(
    $t(
      'You are previewing the user group. Please apply to join so that you can browse all the content and participate in the interaction.',
    ),
  );
}

/** Answers the links that have their own way to open. */
function initStockMentions(root: Element, { isMobile, onRedirectToStockDetail = openWindow }: LiveContentOptions) {
  // A mention without a link adds an empty list, so flatMap drops it.
  const links = [...root.querySelectorAll(`.${stock.className}`)].flatMap(
    (mention) => mention.querySelector('a') ?? [],
  );
  // The filter also does the work: it marks the link for a tooltip and sets the tap. Only links
  // with a URL are returned; the others are left for initLink.
  return links.filter((link) => {
    const read = (field: keyof typeof stock.attributes) => link.getAttribute(stock.attributes[field]) ?? '';
    const stockType = read('stockType') as StockType;
    if (stockType !== STOCK_TYPE.FUND_COLLECTION) link.setAttribute(stock.tooltipId, '');
    // Absent attributes read as '', so a missing ticker id becomes 0.
    const address = {
      stockType,
      stockCode: read('stockCode'),
      exchange: read('exchange') as ExchangeType,
      tickerId: Number(read('tickerId')),
    };
    const url = RouteUrlUtil.getStockDetailUrl(address, { isMobile });
    if (url) onTap(link, () => onRedirectToStockDetail(url));
    return url;
  });
}

function initUserMentions(root: Element, { isMobile }: LiveContentOptions): void {
  for (const mention of root.querySelectorAll(`.${user.className}`)) {
    const link = mention.querySelector('a');
    const userId = link?.getAttribute('user-id');
    const url = userId && RouteUrlUtil.getUrl('profile.user', { params: { userId }, isMobile });
    if (!link || !url) continue;
    // On larger screens the link stays and opens the profile in a new window.
    if (!isMobile) {
      onTap(link, () => openWindow(url));
      continue;
    }
    // On mobile the link gives way to plain coloured text. append moves the child nodes, so the
    // markup inside the name is kept, and the later pass finds no link here.
    const name = document.createElement('span');
    name.className = 'text-primary';
    name.append(...link.childNodes);
    link.replaceWith(name);
  }
}

/** Their words begin with a blank, which would indent a paragraph that they begin. */
function alignMentions(root: Element): void {
  // Must run after initUserMentions, which may have put a span in place of the link; the selector
  // takes either. A mention with something before it keeps its blank, which parts it from that.
  for (const mention of root.querySelectorAll(MENTIONS)) {
    const words = mention.querySelector('a, span')?.firstChild;
    if (!mention.previousSibling && words instanceof Text) words.data = words.data.trimStart();
  }
}

function initAttachments(root: Element, { showPdf, isPreview }: LiveContentOptions): void {
  for (const file of root.querySelectorAll<HTMLElement>(`.${attachment.className}`)) {
    const [linkType = '', title = '', url = ''] = ['upload-type', 'file-name', 'url'].map(
      (name) => file.getAttribute(name) ?? '',
    );
    const icon = createIcon(linkType === UPLOAD_FILE_TYPE.PDF ? faFilePdf : faFile, 'icon', 'text-danger');
    file.querySelector('svg.icon')?.replaceWith(icon);
    const name = file.querySelector('span');
    // The full name is shown here and may wrap, instead of being cut to one line.
    name?.classList.remove('text-truncate');
    name?.classList.add('text-break');
    // Set even without an address, so that a tap on the file does nothing else. In a preview the
    // notice comes before any look at the address.
    onTap(file, () => {
      if (isPreview) showPreviewNotice();
      else if (url) showPdf?.({ url, title, linkType });
    });
  }
}

function initLink(
  link: HTMLAnchorElement,
  { isMobile, isPreview, openUrl, onRedirectToStockDetail }: LiveContentOptions,
): void {
  // The attribute as stored: the href property would be a full address and never begin with '/'.
  const address = link.getAttribute('href') ?? '';
  const redirectUrl = address.startsWith('/') ? undefined : RouteUrlUtil.getRedirectUrl(address, { isMobile });
  // The order of the cases matters: paths of the app come first, then addresses for which the
  // router knows a page, then outside ones. On larger screens an app path stays an ordinary link.
  if (isInAppPath(address)) {
    // Followed as it stands, it would start the app anew.
    if (isMobile && onRedirectToStockDetail) onTap(link, () => onRedirectToStockDetail(address));
  } else if (redirectUrl) {
    link.setAttribute('target', '_blank');
    link.setAttribute('href', redirectUrl);
  } else if (openUrl && address.startsWith('http')) {
    // The real address lives on in the tap handler; the placeholder keeps the browser from
    // following it by itself.
    link.setAttribute('href', '#!');
    onTap(link, () => (isPreview ? showPreviewNotice() : openUrl(address)));
  } else if (!link.hasAttribute('target')) {
    // A target that the stored link brings along is respected.
    link.setAttribute('target', '_blank');
  }
}

/** Authors give their pictures no words. */
function namePictures(root: Element): void {
  for (const picture of root.querySelectorAll('img:not([alt])')) picture.setAttribute('alt', $t('images'));
}

function fillEmptyLines(root: Element): void {
  for (const paragraph of root.querySelectorAll('p')) {
    // A paragraph without content has no height, so a break gives it the line that its author left
    // blank. One with attributes is not touched.
    if (!paragraph.hasChildNodes() && !paragraph.attributes.length) paragraph.append(document.createElement('br'));
  }
  // An empty list item would still show its bullet or number.
  for (const item of root.querySelectorAll('li')) if (!item.hasChildNodes()) item.remove();
}

/**
 * An error also resolves it, so one broken picture can't hold back or fail the wait for the rest.
 */
const whenLoaded = (element: HTMLImageElement): Promise<unknown> =>
  new Promise((resolve) => {
    element.addEventListener('load', resolve, { once: true });
    element.addEventListener('error', resolve, { once: true });
  });

function initImages(
  root: Element,
  images: { _id: string; key: string }[],
  viewer: LiveContentOptions['viewImageModal'],
): Promise<unknown> {
  const { className, imageIdAttr, imageKeyAttr } = image;
  // Includes pictures that aren't found in the markup, so the viewer can still page to them.
  const keys = images.map(({ key }) => key);
  const waits = images.flatMap(({ _id, key }) => {
    // JSON.stringify puts the quotes around the value: the id a1 gives img[image-id="a1"].
    const byId = `img[${imageIdAttr}=${JSON.stringify(_id)}]`;
    // The class may sit on an element around the picture or on the picture itself.
    const element = root.querySelector<HTMLImageElement>(`.${className} ${byId}, ${byId}.${className}`);
    if (!element) return [];
    element.style.cursor = 'zoom-in';
    element.setAttribute(imageKeyAttr, key);
    if (viewer) onTap(element, () => viewer.show(keys, key));
    // A picture that is already complete fires no further load event, so waiting for it would
    // never end.
    return element.complete ? [] : [whenLoaded(element)];
  });
  return Promise.all(waits);
}

/**
 * Makes the markup of a post live: mentions, links and files open, pictures enlarge, embeds are mounted. With pictures it
 * answers when they have loaded: only then has the post its height.
 */
export function initContent(
  root: Element | null | undefined,
  { images = [] }: PostWithImages = {},
  options: LiveContentOptions = {},
): Promise<unknown> | undefined {
  if (!root) return undefined;
  const mentions = initStockMentions(root, options);
  initUserMentions(root, options);
  alignMentions(root);
  initAttachments(root, options);
  options.initMetricsCompareChart?.(root);
  options.initUserData?.(root);
  // The list is fixed before initLink changes any href.
  for (const link of root.querySelectorAll<HTMLAnchorElement>('a[href]')) {
    if (!mentions.includes(link)) initLink(link, options);
  }
  fillEmptyLines(root);
  namePictures(root);
  // Without pictures there is no promise; await copes with either, but a direct then would not.
  return images.length ? initImages(root, images, options.viewImageModal) : undefined;
}
