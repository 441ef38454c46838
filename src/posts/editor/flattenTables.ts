import { parseInert } from '../content/parseInert';

/** As wide as a character, and kept where blanks collapse. */
const CELL_GAP = '\u3000';
const LINE_ENDS = 'p, div, li, br, h1, h2, h3, h4, h5, h6';

/** Made by the pasted document: in the page's own one its pictures and handlers would come alive. */
function createLine({ ownerDocument }: Element, content: Iterable<Node | string>): HTMLElement {
  const line = ownerDocument.createElement('div');
  line.append(...content);
  return line;
}

function getText(cell: HTMLTableCellElement): string {
  cell.querySelectorAll(LINE_ENDS).forEach((element) => element.after(' '));
  return cell.textContent.replace(/\s+/g, ' ').trim();
}

function toLine(row: HTMLTableRowElement): HTMLElement {
  const [first, ...others] = row.cells;
  // A row of one cell only frames a text.
  if (first && !others.length) return createLine(row, first.childNodes);
  return createLine(row, [Array.from(row.cells, getText).join(CELL_GAP)]);
}

/** The editor knows no tables: each row becomes a paragraph, in which the cells stay apart. */
export function flattenTables(html: string): string {
  if (!/<table/i.test(html)) return html;
  const body = parseInert(html);
  // Inner tables first.
  for (const table of Array.from(body.querySelectorAll('table')).reverse()) {
    const { caption, rows } = table;
    table.replaceWith(...(caption ? [createLine(table, caption.childNodes)] : []), ...Array.from(rows, toLine));
  }
  return body.innerHTML;
}
