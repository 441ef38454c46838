type Field = HTMLInputElement | HTMLTextAreaElement | HTMLSelectElement;

const readLength = (field: Field, name: 'minlength' | 'maxlength'): number | undefined => {
  const text = field.getAttribute(name);
  return text ? Number(text) : undefined;
};

function isFieldValid(field: Field): boolean {
  if (field.required && !field.value.trim()) return false;
  // An empty field that isn't required has no length to check.
  const { length } = field.value;
  if (!length) return true;
  return length >= (readLength(field, 'minlength') ?? 0) && length <= (readLength(field, 'maxlength') ?? Infinity);
}

/** Whether every required field is filled and every length lies in its field's range. */
export const validateForm = (form: HTMLElement): boolean =>
  [...form.querySelectorAll<Field>('input, textarea, select')].every(isFieldValid);
