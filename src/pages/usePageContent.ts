import type { ComponentPublicInstance } from 'vue';
import { onMounted, provide, shallowReadonly, shallowRef, useTemplateRef } from 'vue';

import { refPageContent, scrollParent } from '@/ui/injectionKeys';

/** Gives all that stands in a page its content component (template reference "content") and the element that scrolls. */
export function usePageContent() {
  const content = useTemplateRef<ComponentPublicInstance>('content');
  const scrollElement = shallowRef<HTMLElement>();
  provide(refPageContent, content);
  provide(scrollParent, shallowReadonly(scrollElement));
  onMounted(async () => {
    scrollElement.value = await (content.value?.$el as HTMLIonContentElement).getScrollElement();
  });
  return scrollElement;
}
