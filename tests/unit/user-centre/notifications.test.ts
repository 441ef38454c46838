import { beforeEach, expect, it, vi } from 'vitest';

import { showErrorMessage, showSuccessMessage } from '@/api/toasts';
import { openUrl } from '@/router/appRouter';
import type { NotificationRecord } from '@/user-centre/notifications/NotificationRecord';
import { prepareNotification } from '@/user-centre/notifications/NotificationRecord';
import { openNotificationLink } from '@/user-centre/notifications/openNotificationLink';

vi.mock('@/api/toasts');
vi.mock('@/router/appRouter');

beforeEach(() => vi.clearAllMocks());

function tap(markup: string): boolean {
  document.body.innerHTML = `<p>${markup}</p>`;
  document.body.addEventListener('click', openNotificationLink, { once: true });
  const touched = [...document.body.querySelectorAll('*')].pop();
  return Boolean(touched?.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true })));
}

it.each([
  [
    '<a href="/profile/center/my-user-groups/management" group-id="g1" show-apply="true"><b>Circle</b></a>',
    '/profile/center/group-detail/g1?show-apply=true',
  ],
  ['<a href="/profile/center/post-detail/p1">post</a>', '/profile/center/post-detail/p1?indexes-type=user_post'],
  ['<a href="https://other.example">other</a>', undefined],
])('%s opens %s and nothing else', (markup, address) => {
  expect(tap(markup)).toBe(false);
  expect(vi.mocked(openUrl).mock.calls.flat()).toEqual(address ? [address] : []);
});

it('says what it cannot open, and leaves other taps alone', () => {
  tap('<a href="/profile/center/post-detail">post</a>');
  expect(showErrorMessage).toHaveBeenCalledOnce();
  tap('<a href="/profile/center/my-discussions/article">article</a>');
  expect(showSuccessMessage).toHaveBeenCalledOnce();
  expect(tap('only text')).toBe(true);
  expect(openUrl).not.toHaveBeenCalled();
});

it('a comment is shown with what it answers; a post that has gone does no harm', () => {
  const comment = { _id: 'n', type: 'u_p_c', status: 'unread', date: new Date() } as NotificationRecord;
  expect(prepareNotification(comment)).toEqual(comment);
  const post = (_id: string, rest = {}) => ({ _id, indexesType: 'user_post', status: 'published', ...rest }) as never;
  const { fromPost } = prepareNotification({
    ...comment,
    fromPost: post('c'),
    toPost: post('b', { rootPost: post('a') }),
  });
  expect(fromPost?.notificationStatus).toBe('unread');
  const answered = fromPost?.rootPost as { _id: string; rootPost?: unknown; previousComment?: { _id: string } };
  expect([answered._id, answered.previousComment?._id, answered.rootPost]).toEqual(['b', 'a', undefined]);
});
