/*
 * Checks the form helpers: building options from values and labels, validating a whole form, and
 * marking one input with its result.
 */
import { describe, expect, it } from 'vitest';

import { FormUtil } from '@/utils/FormUtil';
import { setInputValidity } from '@/utils/setInputValidity';
import { validateForm } from '@/utils/validateForm';

describe('forms', () => {
  it('offers the values with their labels', () => {
    expect(FormUtil.getFormOptions(['all', 'a', 'constructor'], { a: 'A shares' })).toEqual([
      { text: 'all', value: 'all' },
      { text: 'A shares', value: 'a' },
      { text: undefined, value: 'constructor' },
    ]);
    // The label is translated first and the count filled in afterwards.
    const settings = { translate: true, messageformatConfig: { a: { count: 3 } } };
    expect(FormUtil.getFormOptions(['a'], { a: '{count} institutions in total' }, settings)).toEqual([
      { text: '共3家机构', value: 'a' },
    ]);
  });

  // Blanks don't satisfy required, while an optional field may stay empty in spite of its
  // minlength.
  it.each([
    [
      '<textarea required minlength="1" maxlength="5"></textarea>',
      ['', '  ', 'a', 'abcdef'],
      [false, false, true, false],
    ],
    ['<input minlength="2">', ['', 'a', 'ab'], [true, false, true]],
  ])('checks %s', (html, values, expected) => {
    const form = document.createElement('form');
    form.innerHTML = html;
    const field = form.firstElementChild as HTMLInputElement;
    const results = values.map((value) => {
      // Browsers apply their own length limits only to edits by a user, so for values set by
      // script validateForm has to check the lengths itself.
      field.value = value;
      return validateForm(form);
    });
    expect(results).toEqual(expected);
  });

  it('marks an input with the result of its check', () => {
    const input = document.createElement('input');
    expect(setInputValidity(input, () => false)).toBe(false);
    expect(input.className).toBe('ion-touched ion-invalid');
    setInputValidity(input, () => true);
    // The whole class name is compared, so the earlier ion-invalid must be gone.
    expect(input.className).toBe('ion-touched ion-valid');
  });
});
