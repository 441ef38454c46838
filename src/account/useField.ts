import type { Ref } from 'vue';
import { reactive, ref } from 'vue';

import { setInputValidity } from '@/utils/setInputValidity';

type InputRef = Readonly<Ref<{ $el: Element } | { getInputElement: () => Element | undefined } | null>>;

const CODE_LENGTH = 4;

/** A text field with its check: shows the field as valid or not and tells what is wrong with it. */
export function useField(input: InputRef, getError: (text: string) => string) {
  const text = ref('');
  const error = ref('');

  function validate(): boolean {
    error.value = getError(text.value.trim());
    const field = input.value;
    const element = field && ('getInputElement' in field ? field.getInputElement() : field.$el);
    return setInputValidity(element, () => !error.value);
  }

  return reactive({ text, error, validate });
}

/** The field of a verification code, which words its error itself. */
export const useCodeField = (input: InputRef) =>
  useField(input, ({ length }) => (length === CODE_LENGTH ? '' : 'length'));
