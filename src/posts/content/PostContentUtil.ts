/*
 * Gathers what components and the editor need around a post's content: the inputs for showing it,
 * its headings, links to its thread, and measures and HTML of the editor's view. The helpers for
 * the editor first find its element with getRoot and then query it or hand it to PostUtil. No
 * state is kept between calls, but getContentOutlines writes ids and a class into the page it
 * reads.
 */
import { pick } from 'es-toolkit';

import { INDEXES_TYPE } from '@/constants';
import { $t, I18nMarker } from '@/i18n/translate';
import { fileToBase64 } from '@/platform/fileToBase64';
import { RouteUrlUtil } from '@/router/RouteUrlUtil';
import { StringUtil } from '@/utils/StringUtil';

import type { PostRecord } from '../model/createPostModel';
import { UserDataPost } from '../model/UserDataPost';
import type { UserPost } from '../model/UserPost';
import '../postTexts';

import { initContent } from './initContent';
import { nestQuillLists } from './nestQuillLists';
import { POST_EMBED_TYPE, POST_REFERENCE_CONFIG } from './POST_REFERENCE_CONFIG';
import { PostUtil } from './PostUtil';
import type { AddressRules } from './validateUrl';

/** A heading of an article, to find one's way in it. */
export interface ContentOutline {
  id: string;
  title: string;
  /**
   * getContentOutlines sets 1 for every heading; the rank is in level.
   */
  order: number;
  /**
   * From 1 for H1 to 6 for H6.
   */
  level: number;
}

/** What the helpers need of the editor's view. */
interface EditorRoot {
  dom?: HTMLElement;
  root?: ParentNode;
  state: { doc: { textContent: string } };
}

const { errors } = POST_REFERENCE_CONFIG.link;
/**
 * Keyed by the codes that a failed check carries as its message. The texts are only marked here;
 * validateUrl translates them at the moment of the call.
 */
const ADDRESS_ERRORS: Partial<Record<string, string>> = {
  [errors.LENGTH_EXCEED]: I18nMarker('Url length exceeds'),
  [errors.PROTOCOLS_NOT_ALLOWED]: I18nMarker('Url protocol is not allowed'),
  [errors.RELATIVE_NOT_ALLOWED]: I18nMarker('Relative Url is not allowed'),
  [errors.PORTS_NOT_ALLOWED]: I18nMarker('Url domain with port is not allowed'),
  [errors.HOSTS_NOT_ALLOWED]: I18nMarker('Url domain is not allowed'),
};
/**
 * One selector for the four embed types. join() without an argument puts commas between the
 * classes, which CSS reads as "or".
 */
const EMBEDS = Object.values(POST_EMBED_TYPE)
  .map((type) => `.${POST_REFERENCE_CONFIG[type].className}`)
  .join();

const USER_DATA_INPUTS = [
  'title',
  'description',
  'datas',
  'resourceType',
  'cdnKey',
  'fileSize',
  'associatedStocks',
  'visibility',
] as const;

interface ContentOptions {
  user?: { _id: string };
  lang?: string;
  nested?: boolean;
  inList?: boolean;
  initExpanded?: boolean;
}

export const PostContentUtil = {
  initContent,

  /** The headings on the top level of an article; each gets an id to scroll to. */
  getContentOutlines(root: Element | null | undefined): ContentOutline[] {
    // Only direct children count, so a heading inside a quote or list is passed over, as is one
    // with blank text. Without a root the outline is empty.
    return [...(root?.children ?? [])].flatMap((element) => {
      const title = element.textContent?.trim();
      if (!/^H[1-6]$/.test(element.tagName) || !title) return [];
      // Drawn afresh on each call and written over the old id, so an outline from an earlier call
      // no longer leads to its headings.
      const id = `title-${Math.random().toString(32).slice(2, 6)}`;
      element.id = id;
      element.classList.add('zov-outline-header');
      return { id, title, order: 1, level: Number(element.tagName[1]) };
    });
  },

  /** The inputs of the component that shows the content of such an item. */
  getPostContentProps(post: PostRecord, { user, lang, ...display }: ContentOptions): Record<string, unknown> {
    const { nested, inList, initExpanded } = display;
    // This kind is told by its class, before indexesType is looked at. A user whose id equals the
    // post's userId may download whatever canDownload says.
    if (post instanceof UserDataPost) {
      return {
        ...pick(post, USER_DATA_INPUTS),
        dataId: post._id,
        userId: post.user?._id,
        canDownload: user?._id === post.userId || post.canDownload,
        initExpanded,
      };
    }
    if (post.indexesType === INDEXES_TYPE.USER_SUBSCRIBED_NOTIFICATION) return { lang, notification: post };
    return { post, nested, inList };
  },

  // The last paragraph in document order at any depth, so it may lie inside a list or quote.
  // Without a paragraph the element itself is returned, and callers need no null check.
  findLastPChild: (element: Element): Element => [...element.querySelectorAll('p')].pop() ?? element,

  /** Nothing where the thread's first post can't be read any more. */
  getUrlForRootPost(post: UserPost, { isMobile }: { isMobile?: boolean } = {}): string | undefined {
    const { rootPost } = post;
    if (!rootPost || post.isRootPostDeleted || post.isRootPostHidden) return undefined;
    const params = { postId: rootPost._id, openComment: true, indexesType: rootPost.indexesType };
    return RouteUrlUtil.getUrl('profile.center.postDetail', { params, isMobile });
  },

  /** True, or an error that tells the user what is wrong with an address. */
  validateUrl(url: string, rules?: Pick<AddressRules, 'protocols' | 'allowRelative' | 'maxLength'>): true | Error {
    // The comparison with true has to be strict, because a failure is an object and would pass a
    // plain truth test. A code without an entry in ADDRESS_ERRORS goes to $t as it is.
    const result = PostUtil.validateUrl(url, rules);
    return result === true || new Error($t(ADDRESS_ERRORS[result.message] ?? result.message));
  },

  hackQuillList: nestQuillLists,
  hackQuillContent: (html: string): string => PostContentUtil.hackQuillList(html),

  // dom wins where both are there. One of them must be set, since callers query the result at
  // once.
  getRoot: ({ dom, root }: EditorRoot): HTMLElement => dom ?? (root as HTMLElement),

  /** Characters and embedded blocks. */
  getContentLength(view: EditorRoot, isTrimmed = true): number {
    // Trimming affects the text only, never the embeds: '  ab ' with one picture gives 2 + 1 = 3
    // trimmed and 5 + 1 = 6 untrimmed.
    const { textContent } = view.state.doc;
    const embeds = PostContentUtil.getRoot(view).querySelectorAll(EMBEDS);
    return (isTrimmed ? textContent.trim() : textContent).length + embeds.length;
  },

  // The class is joined straight onto "img", so other images in the editor's element are not
  // counted.
  getImageCount: (view: EditorRoot): number =>
    PostUtil.getImageCount(PostContentUtil.getRoot(view), `.${POST_REFERENCE_CONFIG.image.className}`),

  getHtml: (view: EditorRoot, isTrimmed: boolean, linkRules?: AddressRules, imageRules?: AddressRules): string =>
    PostUtil.getHtml(PostContentUtil.getRoot(view), isTrimmed, linkRules, imageRules),

  fileToBase64,

  // Splits at the comma: 'data:image/png;base64,AAAA' gives the type image/png and three zero
  // bytes. atob returns one character per byte, hence the copy by character code. Without a type
  // between colon and semicolon it throws.
  base64ToFile(dataUrl: string, fileName = `file-${StringUtil.randomString()}`): File {
    const [head = '', data = ''] = dataUrl.split(',');
    const [, type] = /:(.*?);/.exec(head) ?? [];
    if (!type) throw new Error('The picture has no type');
    return new File([Uint8Array.from(atob(data), (char) => char.charCodeAt(0))], fileName, { type });
  },
};
