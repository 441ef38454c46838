import type { ShallowRef } from 'vue';
import { inject, nextTick, onBeforeUnmount, onMounted, watch } from 'vue';

import type { PostRecord } from '@/posts/model/createPostModel';
import type { LiveContentOptions } from '@/posts/content/initContent';
import { collapsePostBrief, isPostContentTooHigh } from '@/posts/content/foldPost';
import { initContent } from '@/posts/content/initContent';
import { showPdf } from '@/platform/showPdf';
import { openUrl } from '@/router/appRouter';
import { showConfirm } from '@/ui/dialogs';
import { releaseEmbeddedApps } from '@/ui/embeddedApps';
import { refHeader, refPageContent } from '@/ui/injectionKeys';
import { openOutside } from '@/ui/openOutside';
import type { SafeHtml } from '@/utils/safeHtml';

import { ImageModalService } from './ImageModalService';

/** Asks before a link leaves the app. */
async function openOutsideLink(url: string): Promise<void> {
  const { default: component } = await import('./RedirectDialog.vue');
  const { confirmed } = await showConfirm({ cssClass: '', setAnimation: false, component, url });
  if (confirmed) openOutside(url);
}

/** Pages that other pages cover have no height yet: calls back once the element has one. */
function whenShown(element: HTMLElement, act: () => void): void {
  if (element.offsetHeight) {
    act();
    return;
  }
  const observer = new ResizeObserver(() => {
    if (!element.offsetHeight) return;
    observer.disconnect();
    act();
  });
  observer.observe(element);
}

interface LiveContent {
  /** The element that holds the markup; none while it isn't drawn. */
  root: Readonly<ShallowRef<HTMLElement | null>>;
  getPost: () => PostRecord;
  getHtml: () => SafeHtml;
  /** Whether high content folds to its beginning. */
  canFold: () => boolean;
  options?: LiveContentOptions;
}

/** Makes the markup of a post live whenever it is written, and folds it where lists do. */
export function useLiveContent({ root, getPost, getHtml, canFold, options }: LiveContent): void {
  const pageContent = inject(refPageContent, undefined);
  const header = inject(refHeader, undefined);

  const makeLive = () =>
    initContent(root.value, getPost() as { images?: [] }, {
      isMobile: true,
      viewImageModal: ImageModalService,
      onRedirectToStockDetail: openUrl,
      openUrl: openOutsideLink,
      showPdf,
      ...options,
    });

  function fold(element: HTMLElement, content: SafeHtml): boolean {
    if (!isPostContentTooHigh(element)) return false;
    collapsePostBrief(element, {
      content,
      scrollParent: pageContent?.value,
      refHeader: header?.value,
      initContent: makeLive,
    });
    return true;
  }

  async function run(): Promise<void> {
    const element = root.value;
    const content = getHtml();
    const pictures = makeLive();
    if (!element || !canFold()) return;
    await nextTick();
    whenShown(element, async () => {
      // What is too high without its pictures needn't wait for them.
      if (fold(element, content)) return;
      await pictures;
      if (pictures && content === getHtml()) fold(element, content);
    });
  }

  const release = () => root.value && releaseEmbeddedApps(root.value);

  onMounted(run);
  // Before the new markup takes the place of the old one, and after.
  watch(getHtml, release, { flush: 'pre' });
  watch(getHtml, run, { flush: 'post' });
  onBeforeUnmount(release);
}
