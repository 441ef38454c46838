import { beforeEach, expect, it, vi } from 'vitest';

import { showSuccessMessage } from '@/api/toasts';
import { sharePost } from '@/community/share/sharePost';
import { writeClipboard } from '@/platform/clipboard';
import { isNativePlatform } from '@/platform/isNativePlatform';
import { WechatPlugin } from '@/platform/nativePlugins';
import { createPostModel } from '@/posts/model/createPostModel';

import { serveRequests } from '../../support/serveRequests';

vi.mock('@/api/toasts');
vi.mock('@/api/loading', () => ({ whileLoading: (work: () => unknown) => work() }));
vi.mock('@/platform/clipboard');
vi.mock('@/platform/isNativePlatform');
vi.mock('@/platform/nativePlugins', () => ({ WechatPlugin: { isInstalled: vi.fn(), share: vi.fn() } }));

const post = createPostModel({ _id: 'p', indexesType: 'user_post' });
const LINK = 'https://site.example/share/user_post/p';

beforeEach(() => {
  vi.clearAllMocks();
  serveRequests({ 'POST user/share/create': { url: LINK, title: '标题', description: '内容', thumbUrl: '' } });
});

it.each([
  ['a chat', 'wechat_session', true, 0],
  ['the timeline', 'wechat_timeline', true, 1],
  ['a chat, without WeChat', 'wechat_session', false, undefined],
  ['the clipboard, even with WeChat', 'link', true, undefined],
] as const)('a phone shares a post to %s', async (_, target, installed, scene) => {
  vi.mocked(isNativePlatform).mockReturnValue(true);
  vi.mocked(WechatPlugin.isInstalled).mockResolvedValue({ installed });
  await sharePost(post, target);
  if (scene === undefined) {
    expect(WechatPlugin.share).not.toHaveBeenCalled();
    expect(writeClipboard).toHaveBeenCalledWith(LINK);
    expect(showSuccessMessage).toHaveBeenCalledWith('分享链接复制成功');
  } else {
    const card = expect.objectContaining({ scene, link: LINK, thumbUrl: expect.stringMatching(/^https:.+png$/) });
    expect(WechatPlugin.share).toHaveBeenCalledWith(card);
    expect(writeClipboard).not.toHaveBeenCalled();
  }
});

it('a browser without a sheet of its own copies the link', async () => {
  vi.mocked(isNativePlatform).mockReturnValue(false);
  await sharePost(post, 'wechat_session');
  expect(writeClipboard).toHaveBeenCalledWith(LINK);
});
