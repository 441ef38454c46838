/** One choice of a control; the text is already translated. */
export interface Option<V = unknown> {
  value: V;
  text: string;
}
