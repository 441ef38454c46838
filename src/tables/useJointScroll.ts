import type { ShallowRef } from 'vue';

type Scroller = Readonly<ShallowRef<HTMLElement | null>>;

/** Two blocks that scroll sideways together; the one under the finger leads, so that they never pull at each other. */
export function useJointScroll(first: Scroller, second: Scroller) {
  let leader: EventTarget | null = null;

  function lead(event: Event): void {
    leader = event.currentTarget;
  }

  function follow({ currentTarget }: Event): void {
    if (leader && currentTarget !== leader) return;
    const other = currentTarget === first.value ? second.value : first.value;
    if (other) other.scrollLeft = (currentTarget as HTMLElement).scrollLeft;
  }

  return { lead, follow };
}
