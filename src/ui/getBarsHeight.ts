/** How much of the scrolling element around this one is covered by the bars that stay at its top. */
export function getBarsHeight(element: Element): number {
  const bars = element.closest('.modal-body, ion-content')?.querySelectorAll<HTMLElement>('.sticky-top') ?? [];
  const heights = [...bars]
    .filter((bar) => bar.parentElement?.contains(element))
    .map((bar) => (parseFloat(getComputedStyle(bar).top) || 0) + bar.offsetHeight);
  return Math.max(0, ...heights);
}
