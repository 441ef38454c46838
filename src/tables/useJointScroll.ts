import type { ShallowRef } from 'vue';

type Scroller = Readonly<ShallowRef<HTMLElement | null>>;

/** Two blocks that scroll sideways together; the one under the finger leads, so that they never pull at each other. */
export function useJointScroll(first: Scroller, second: Scroller) {
  let touched: EventTarget | null = null;
  /** Where each block was put by the other: its own event then tells nothing new. */
  const placed = new WeakMap<EventTarget, number>();

  function onTouch({ type, currentTarget }: TouchEvent): void {
    touched = type === 'touchstart' ? currentTarget : null;
  }

  function onScroll({ currentTarget }: Event): void {
    const scrolled = currentTarget as HTMLElement;
    const other = scrolled === first.value ? second.value : first.value;
    if (!other || (touched && touched !== scrolled) || placed.get(scrolled) === scrolled.scrollLeft) return;
    placed.delete(scrolled);
    other.scrollLeft = scrolled.scrollLeft;
    placed.set(other, other.scrollLeft);
  }

  return { onTouch, onScroll };
}
