/** Runs a check of an input and marks the input with the result. */
export function setInputValidity(input: Element | null | undefined, check: () => boolean): boolean {
  const isValid = check();
  input?.classList.add('ion-touched');
  input?.classList.toggle('ion-valid', isValid);
  input?.classList.toggle('ion-invalid', !isValid);
  return isValid;
}
