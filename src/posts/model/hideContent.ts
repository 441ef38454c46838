import { USER_POST_CONSTANTS } from '@/constants';
import { escapeHtml } from '@/i18n/escapeHtml';
import { $t } from '@/i18n/translate';
import { HIDDEN_CONTENT_CLASS } from '@/utils/postReferenceNames';

import '../postTexts';

const { HIDDEN_CONTENT, STATUS } = USER_POST_CONSTANTS;

interface HideablePost {
  status?: string;
  content?: string;
  brief?: string;
}

function getReason(status: string | undefined): string {
  if (status === STATUS.DELETED) return $t('content had been deleted');
  if (status === STATUS.DELETED_BY_ADMIN) return $t('the post has been deleted by the circle administrator');
  return $t('content had been hidden');
}

/** Where the server withholds a post, its status is told in place of the content. */
export function hidePostContent(post: HideablePost | undefined): void {
  if (!post || (post.content !== HIDDEN_CONTENT && post.brief !== HIDDEN_CONTENT)) return;
  const text = escapeHtml(`<<${getReason(post.status)}>>`);
  post.content = `<p class="${HIDDEN_CONTENT_CLASS}">${text}</p>`;
  post.brief = `<span class="${HIDDEN_CONTENT_CLASS}">${text}</span>`;
}
