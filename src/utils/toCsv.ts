const BYTE_ORDER_MARK = '\uFEFF';
const STOCK_CODE = /^="\d+"$/;

/** A cell that a spreadsheet shows as written: apart from stock codes, no text may start a formula. */
function toCell(value: unknown): string {
  if (typeof value === 'number') return String(value);
  const text = String(value ?? '');
  const isFormula = /^[=+\-@]/.test(text) && !STOCK_CODE.test(text);
  const shown = isFormula ? `'${text}` : text;
  return /[",\r\n]/.test(shown) ? `"${shown.replace(/"/g, '""')}"` : shown;
}

/** Rows as the text of a CSV file; the mark at its start makes spreadsheets read it as Unicode. */
export const toCsv = (rows: readonly (readonly unknown[])[]): string =>
  BYTE_ORDER_MARK + rows.map((row) => row.map(toCell).join(',')).join('\r\n');
