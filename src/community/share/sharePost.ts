import { whileLoading } from '@/api/loading';
import { reportFailure } from '@/api/reportFailure';
import { showErrorMessage, showSuccessMessage } from '@/api/toasts';
import { userShareApi } from '@/api/userShareApi';
import type { ValueOf } from '@/constants';
import { SHARE_PICTURE_URL, USER_SHARE_CONSTANTS } from '@/constants';
import { $t } from '@/i18n/translate';
import { writeClipboard } from '@/platform/clipboard';
import { isNativePlatform } from '@/platform/isNativePlatform';
import { shareToWechat } from '@/platform/wechat';
import type { PostRecord } from '@/posts/model/createPostModel';

import '../communityTexts';

type ShareTarget = ValueOf<typeof USER_SHARE_CONSTANTS.SHARE_TO>;

interface SharedLink {
  url: string;
  title: string;
  description: string;
  thumbUrl?: string;
}

/** A chat or the timeline; a link goes to neither. */
const SCENES: Partial<Record<ShareTarget, number>> = USER_SHARE_CONSTANTS.SHARE_SCENE;

async function copy(url: string): Promise<void> {
  try {
    await writeClipboard(url);
    showSuccessMessage($t('Copy user post share link Successfully!'));
  } catch (error) {
    console.error(error);
    showErrorMessage($t('Copy user post share link Failed!'));
  }
}

async function handOver(link: SharedLink, target: ShareTarget): Promise<void> {
  const { url, title, description, thumbUrl } = link;
  if (isNativePlatform()) {
    const scene = SCENES[target] as 0 | 1 | undefined;
    const card = { link: url, title, description, thumbUrl: thumbUrl || SHARE_PICTURE_URL };
    if (scene === undefined || !(await shareToWechat({ scene, ...card }))) await copy(url);
    return;
  }
  if (!navigator.share) return copy(url);
  // A reader who changes his mind is no failure.
  return navigator.share({ url, title, text: description }).catch((error: unknown) => console.info(error));
}

/** Has the server make a public link to a post, and gives it to another app. */
export async function sharePost({ _id: docId }: PostRecord, shareTo: ShareTarget): Promise<void> {
  try {
    const type = USER_SHARE_CONSTANTS.SHARE_TYPE.USER_POST;
    const { data } = await whileLoading(() => userShareApi.createShare<SharedLink>({ type, shareTo, docId }));
    await handOver(data, shareTo);
  } catch (error) {
    reportFailure(error);
  }
}
