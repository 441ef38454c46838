/*
 * Pairs the values of a selector with the texts shown for them, taken from a table of labels and
 * translated on request.
 */
import { $t } from '@/i18n/translate';

interface FormOption<V> {
  value: V;
  text: string;
}

interface FormOptionsSettings {
  translate?: boolean;
  /** Message arguments of single values. */
  messageformatConfig?: Partial<Record<string, Record<string, unknown>>>;
}

type LabelMap = Partial<Record<string | number, string>>;

function getLabel(labels: LabelMap, value: string | number): string | undefined {
  // Only own keys count, so that a value like 'constructor' finds nothing inherited. 'all' is its
  // own label unless the table has one.
  return Object.prototype.hasOwnProperty.call(labels, value) ? labels[value] : value === 'all' ? 'all' : undefined;
}

export class FormUtil {
  /** The options of a selector, in the order of the values. */
  static getFormOptions<V extends string | number>(
    values: readonly V[],
    labels: LabelMap,
    { translate, messageformatConfig }: FormOptionsSettings = {},
  ): FormOption<V>[] {
    return values.map((value) => {
      // A value without a label keeps its place in the list, with an undefined text.
      const label = getLabel(labels, value);
      const text = label && translate ? $t(label, messageformatConfig?.[value]) : label;
      return { text: text as string, value };
    });
  }
}
