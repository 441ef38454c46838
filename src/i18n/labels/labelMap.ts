/** Message keys by the values of an enumeration; other values have no entry. */
export type LabelMap<Value extends string | number = never> = Readonly<Record<Value, string>> & {
  readonly [value: string | number]: string | undefined;
};

export const labelMap = <Value extends string | number>(labels: Record<Value, string>): LabelMap<Value> =>
  labels as LabelMap<Value>;
