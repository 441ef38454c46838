type ScrollParent = Element | Window;

/** The parent on screen: content of a UI-kit component scrolls inside that component's shadow. */
const getParent = (element: Element): Element | null =>
  element.assignedSlot ?? element.parentElement ?? (element.getRootNode() as Partial<ShadowRoot>).host ?? null;

/** The nearest ancestor that scrolls up and down, the element itself included. */
export function getScrollParent(element: Element, root: ScrollParent = window): ScrollParent {
  for (let node: Element | null = element; node && node !== root; node = getParent(node)) {
    if (['HTML', 'BODY'].includes(node.tagName)) break;
    if (/scroll|auto|overlay/i.test(getComputedStyle(node).overflowY)) return node;
  }
  return root;
}
