const BYTE_ORDER_MARK = '\uFEFF';
/** Stock codes that keep their zeros, and the mark of a missing figure. */
const HARMLESS = /^(?:="\w+"|--)$/;

/** A cell that a spreadsheet shows as written: no text may start a formula. */
function toCell(value: unknown): string {
  if (typeof value === 'number') return String(value);
  const text = String(value ?? '');
  const isFormula = /^[=+\-@]/.test(text) && !HARMLESS.test(text);
  const shown = isFormula ? `'${text}` : text;
  return /[",\r\n]/.test(shown) ? `"${shown.replace(/"/g, '""')}"` : shown;
}

/** Rows as the text of a CSV file; the mark at its start makes spreadsheets read it as Unicode. */
export const toCsv = (rows: readonly (readonly unknown[])[]): string =>
  BYTE_ORDER_MARK + rows.map((row) => row.map(toCell).join(',')).join('\r\n');
