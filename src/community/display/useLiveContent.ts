import { computed, inject, nextTick, onBeforeUnmount, onMounted, useTemplateRef, watch } from 'vue';

import type { SafeHtml } from '@/i18n/SafeHtml';
import { $t } from '@/i18n/translate';
import type { LiveContentOptions } from '@/posts/content/initContent';
import { collapsePostBrief, isPostContentTooHigh } from '@/posts/content/foldPost';
import { initContent } from '@/posts/content/initContent';
import type { UserPost } from '@/posts/model/UserPost';
import { showPdf } from '@/ui/showPdf';
import { openUrl } from '@/router/appRouter';
import { showLazyConfirm } from '@/ui/dialogs';
import { releaseEmbeddedApps } from '@/ui/embeddedApps';
import { openPost, refHeader, refPageContent } from '@/ui/injectionKeys';
import { openOutside } from '@/ui/openOutside';
import { cleanPostHtml } from '@/utils/cleanPostHtml';

import { ImageModalService } from './ImageModalService';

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

interface LiveContentSettings {
  /** What is shown instead of the whole content. */
  getHtml?: () => SafeHtml;
  /** Whether high content folds to its beginning. */
  canFold?: () => boolean;
  options?: LiveContentOptions;
}

/** The markup of a post for the element "content": made live whenever it is written, and folded where lists do. */
export function useLiveContent(
  getPost: () => UserPost,
  { getHtml = () => cleanPostHtml(getPost().content), canFold = () => false, options }: LiveContentSettings,
) {
  const root = useTemplateRef<HTMLElement>('content');
  const html = computed(getHtml);
  const pageContent = inject(refPageContent, undefined);
  const header = inject(refHeader, undefined);
  const openPage = inject(openPost, openOutside);

  /** Asks before a link leaves the app. */
  async function openOutsideLink(url: string): Promise<void> {
    const options = { cssClass: '', setAnimation: false, url };
    const { confirmed } = await showLazyConfirm(() => import('./RedirectDialog.vue'), options);
    if (confirmed) openPage(url, $t('redirect'));
  }

  const makeLive = () =>
    initContent(root.value, getPost(), {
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

  /** Makes the markup live and folds it, as often as it is asked to. */
  async function run(): Promise<void> {
    const element = root.value;
    const content = html.value;
    const pictures = makeLive();
    if (!element || !canFold()) return;
    await nextTick();
    // It may have changed while it was out of sight, or while its pictures loaded.
    const isSettled = () => content !== html.value || fold(element, content);
    whenShown(element, async () => {
      // What is too high without its pictures needn't wait for them.
      if (isSettled() || !pictures) return;
      await pictures;
      isSettled();
    });
  }

  const release = () => root.value && releaseEmbeddedApps(root.value);

  onMounted(run);
  // Before the new markup takes the place of the old one, and after.
  watch(html, release, { flush: 'pre' });
  watch(html, run, { flush: 'post' });
  onBeforeUnmount(release);

  return { content: root, html, initContent: run };
}
