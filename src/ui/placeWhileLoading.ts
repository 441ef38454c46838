/** By then pictures and figures are there. */
const MAX_MS = 3000;

/** What still loads would move the reader: he is put right after each growth, until he moves the page himself. */
export function placeWhileLoading(scroller: HTMLElement, growing: Iterable<Element>, place: () => unknown): void {
  const observer = new ResizeObserver(place);
  for (const element of growing) observer.observe(element);
  const release = () => observer.disconnect();
  scroller.addEventListener('touchstart', release, { once: true, passive: true });
  setTimeout(release, MAX_MS);
}
