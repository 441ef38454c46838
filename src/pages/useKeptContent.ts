import type { ComponentPublicInstance, Ref } from 'vue';
import { nextTick, onBeforeUnmount, onMounted, readonly, ref } from 'vue';

import { placeWhileLoading } from '@/ui/placeWhileLoading';

/** A phone ends an app whose charts fill its memory. */
const MAX_KEPT_PAGES = 5;

/** How to release the content of each page that keeps it; the page entered last comes first. */
let releases: (() => void)[] = [];

/**
 * Whether the calling page keeps its content while others lie above it. Only the last few do; an older one builds it
 * anew as soon as a step back or a finger brings the page into view, and scrolls to where it was left.
 */
export function useKeptContent(page: Readonly<Ref<ComponentPublicInstance | null>>): Readonly<Ref<boolean>> {
  const isKept = ref(true);
  let scrollTop = 0;

  const release = (): void => void (isKept.value = false);
  const leaveList = (): void => void (releases = releases.filter((other) => other !== release));
  const getContent = () => (page.value?.$el as HTMLElement).querySelector('ion-content') as HTMLIonContentElement;

  async function enter(): Promise<void> {
    leaveList();
    releases.unshift(release);
    if (isKept.value) return;
    isKept.value = true;
    const scroller = await getContent().getScrollElement();
    await nextTick();
    placeWhileLoading(scroller, getContent().children, () => (scroller.scrollTop = scrollTop));
  }

  async function leave(): Promise<void> {
    ({ scrollTop } = await getContent().getScrollElement());
  }

  /** Once the page has come to rest: its way in is no time for work. */
  const releaseOthers = (): void => releases.splice(MAX_KEPT_PAGES).forEach((releaseOther) => releaseOther());

  onMounted(() => {
    void enter();
    const element = page.value?.$el as HTMLElement;
    element.addEventListener('ionViewWillEnter', () => void enter());
    element.addEventListener('ionViewDidEnter', releaseOthers);
    element.addEventListener('ionViewWillLeave', () => void leave());
  });
  onBeforeUnmount(leaveList);
  return readonly(isKept);
}
