/** A table with a copy of the head only, each cell as wide as its source. */
export function copyTableHead(table: HTMLTableElement): HTMLTableElement {
  const copy = table.cloneNode(false) as HTMLTableElement;
  if (!table.tHead) return copy;
  copy.append(table.tHead.cloneNode(true));
  copy.style.width = `${table.getBoundingClientRect().width}px`;
  const sources = table.tHead.querySelectorAll('th');
  const widths = Array.from(sources, (cell) => `${cell.getBoundingClientRect().width}px`);
  copy.querySelectorAll('th').forEach((cell, index) => {
    Object.assign(cell.style, { width: widths[index], minWidth: widths[index], maxWidth: widths[index] });
  });
  return copy;
}

/** The element at the same place below another root of the same shape. */
export function findTwin(element: Element, root: Element, twinRoot: Element): Element | undefined {
  if (element === root) return twinRoot;
  const parent = element.parentElement;
  const twinParent = parent && findTwin(parent, root, twinRoot);
  return twinParent?.children[Array.prototype.indexOf.call(parent?.children, element)];
}
