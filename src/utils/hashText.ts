/** A short mark by which a long text is known again. Whoever wants to can forge it. */
export function hashText(text: string): string {
  let [first, second] = [0x811c9dc5, 5381];
  for (let i = 0; i < text.length; i++) {
    const code = text.charCodeAt(i);
    first = Math.imul(first ^ code, 0x01000193);
    second = Math.imul(second, 33) + code;
  }
  return [first, second].map((half) => (half >>> 0).toString(36)).join('-');
}
