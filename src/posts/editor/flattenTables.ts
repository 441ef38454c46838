import { parseInert } from '../content/parseInert';

/** As wide as a character, and kept where blanks collapse. */
const CELL_GAP = '\u3000';
const LINES = 'p, div, br';
/** Sections are also what becomes of inner tables. */
const TEXTS = 'h1, h2, h3, h4, h5, h6, ul, ol, section';
const BLANK_EDGES = /^(\s|&nbsp;)+|(\s|&nbsp;)+$/g;

/** Made by the pasted document: in the page's own one its pictures and handlers would come alive. */
function createLine({ ownerDocument }: Element, content: Iterable<Node | string>): HTMLElement {
  const line = ownerDocument.createElement('section');
  line.append(...content);
  return line;
}

/** Pages that are laid out as tables have whole texts in their cells. */
const holdsText = (cell: HTMLTableCellElement): boolean =>
  Boolean(cell.querySelector(TEXTS)) || cell.querySelectorAll('p').length > 1;

/** What a cell holds in one line; links and marked words stay. */
function joinLines(cell: HTMLTableCellElement): Node[] {
  for (const line of cell.querySelectorAll(LINES)) line.replaceWith(...line.childNodes, ' ');
  cell.innerHTML = cell.innerHTML.replace(BLANK_EDGES, '');
  return [...cell.childNodes];
}

function toLines(row: HTMLTableRowElement): HTMLElement[] {
  const cells = Array.from(row.cells);
  if (cells.length < 2 || cells.some(holdsText)) return cells.map((cell) => createLine(cell, cell.childNodes));
  return [
    createLine(
      row,
      cells.flatMap((cell, index) => [...(index ? [CELL_GAP] : []), ...joinLines(cell)]),
    ),
  ];
}

/** The editor knows no tables: each row becomes a paragraph, in which the cells stay apart. */
export function flattenTables(html: string): string {
  if (!/<table/i.test(html)) return html;
  const body = parseInert(html);
  // Inner tables first.
  for (const table of Array.from(body.querySelectorAll('table')).reverse()) {
    const { caption, rows } = table;
    const title = caption ? [createLine(table, caption.childNodes)] : [];
    table.replaceWith(...title, ...Array.from(rows).flatMap(toLines));
  }
  return body.innerHTML;
}
