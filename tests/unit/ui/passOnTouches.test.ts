import { expect, it, vi } from 'vitest';

import { passOnTouches } from '@/ui/passOnTouches';

it('the end of a touch is heard once by what held the touched row, also when the row has gone', async () => {
  passOnTouches();
  document.body.innerHTML = '<main><ul><li></li></ul></main>';
  const [main, list, row] = ['main', 'ul', 'li'].map((name) => document.querySelector(name) as HTMLElement);
  const onEnd = vi.fn();
  main?.addEventListener('touchend', onEnd);
  const touch = (type: string) => row?.dispatchEvent(new TouchEvent(type, { bubbles: true, composed: true }));

  touch('touchstart');
  touch('touchend');
  expect(onEnd).toHaveBeenCalledTimes(1);

  touch('touchstart');
  list?.remove();
  touch('touchend');
  await vi.waitFor(() => expect(onEnd).toHaveBeenCalledTimes(2));
});
