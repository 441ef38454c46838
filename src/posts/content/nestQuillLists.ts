import { parseInert } from './parseInert';

interface Group {
  level: number;
  items: HTMLLIElement[];
}

const getLevel = ({ className }: Element): number => Number(/ql-indent-(\d+)/i.exec(className)?.[1] ?? 0);

function nestList(list: Element): void {
  const items = [...list.querySelectorAll('li')];
  if (!items.some(getLevel)) return;
  for (const item of items) {
    const paragraph = document.createElement('p');
    paragraph.append(...item.childNodes);
    item.append(paragraph);
  }
  /** Ends the deepest group: its items go below the last item of the one before. */
  const open: Group[] = [];
  function close(): void {
    const inner = open.pop();
    const outer = open[open.length - 1];
    if (!inner) return;
    const nested = document.createElement(list.localName);
    nested.append(...inner.items);
    if (outer) outer.items[outer.items.length - 1]?.append(nested);
    else list.replaceChildren(nested);
  }
  for (const item of items) {
    const level = getLevel(item);
    while (open.length > 1 && (open[open.length - 1] as Group).level > level) close();
    const current = open[open.length - 1];
    if (current && current.level >= level) current.items.push(item);
    else open.push({ level, items: [item] });
  }
  while (open.length) close();
}

/** Older posts mark the depth of a list's items by a class only; here they are nested for real. */
export function nestQuillLists(html: string): string {
  const body = parseInert(html);
  for (const list of [...body.querySelectorAll('ol'), ...body.querySelectorAll('ul')]) nestList(list);
  return body.innerHTML;
}
