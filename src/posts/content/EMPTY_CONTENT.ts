/** What the editor writes for a text without a word. */
export const EMPTY_CONTENT = '<p></p>';
