import { expect, it } from 'vitest';

import type { Editor } from './editors';
import {
  COMMENT,
  commentId,
  getButton,
  getField,
  GROUP,
  open,
  phone,
  read,
  SHORT_EDITORS,
  testEditors,
  type,
} from './editors';

testEditors(SHORT_EDITORS);

it('a text that was changed elsewhere is offered once its sheet is open', async () => {
  const editor = SHORT_EDITORS.find(({ words }) => words === COMMENT) as Editor;
  await open(editor);
  await type(editor, '在手机上');
  await phone.page.goBack();
  await expect.poll(() => getField(editor).count()).toBe(0);
  const data = { type: 'comment', status: 'published', userGroupId: GROUP, content: `<p>在别处${COMMENT}</p>` };
  await phone.context.request.put(`/api/user-post/posts/update/${commentId}`, { data });
  phone.problems.length = 0;
  await editor.visit();
  const areBothOpen = phone.page.evaluate(async () => {
    for (let i = 0; i < 2; i++) {
      await new Promise((resolve) => document.addEventListener('ionModalDidPresent', resolve, { once: true }));
    }
  });
  await editor.open();
  await areBothOpen;
  // A tap beside the question is no answer.
  await phone.page.touchscreen.tap(10, 10);
  await getButton('改用它').tap();
  await expect.poll(() => read(editor)).toBe(`在手机上${COMMENT}`);
  expect(phone.problems).toEqual([]);
});
