/** Of the table and of each cell of its head. */
export const measureHead = (table: HTMLTableElement): number[] =>
  [table, ...(table.tHead?.querySelectorAll('th') ?? [])].map((element) => element.getBoundingClientRect().width);

/** A table with a copy of the head only, as wide as measured. */
export function copyTableHead(table: HTMLTableElement, [tableWidth, ...widths]: number[]): HTMLTableElement {
  const copy = table.cloneNode(false) as HTMLTableElement;
  if (!table.tHead) return copy;
  copy.append(table.tHead.cloneNode(true));
  copy.style.width = `${tableWidth}px`;
  copy.querySelectorAll('th').forEach((cell, index) => {
    const width = `${widths[index]}px`;
    Object.assign(cell.style, { width, minWidth: width, maxWidth: width });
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
