/** After a change of tabs: to the top of the new tab, or to its tab bar below a security's header. */
export async function adjustScroll(element: Element | null | undefined): Promise<void> {
  const content = element?.closest('ion-content');
  const scrollElement = await content?.getScrollElement();
  const first = content?.firstElementChild;
  if (!scrollElement || !(first instanceof HTMLElement)) return;
  if (first.id === 'detailStock') {
    const isScrolledAway = scrollElement.scrollTop >= first.offsetHeight - 10;
    if (isScrolledAway) scrollElement.scrollTop = first.offsetHeight;
  } else if (!first.matches('.level-one') && !first.firstElementChild?.matches('.level-one')) {
    scrollElement.scrollTop = 0;
  }
}
