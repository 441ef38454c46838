import { delay } from 'es-toolkit';
import type { Ref } from 'vue';
import { reactive, ref, watch } from 'vue';

import { whileLoading } from '@/api/loading';
import { reportFailure } from '@/api/reportFailure';
import { showWarningMessage } from '@/api/toasts';
import { USER_POST_CONSTANTS } from '@/constants';
import { $t } from '@/i18n/translate';
import { showConfirmMessage } from '@/ui/dialogs';
import type { WasSent } from '@/user/unsentText';
import { useUnsentText } from '@/user/useUnsentText';

import { EMPTY_CONTENT } from '../content/EMPTY_CONTENT';
import type { PostStatus, UserPost } from '../model/UserPost';
import '../postTexts';

import { announcePost } from './announcePost';
import { showEdited } from './showEdited';
import { showInList } from './showInList';

export interface ArticleSettings {
  title?: string;
  brief: string;
  useBrief: boolean;
  userGroupId?: string;
}

type ArticleText = Pick<UserPost, 'content' | 'title' | 'brief' | 'userGroupId'> & { status?: string };

interface Editor {
  getContent: () => string;
  initContent: (html: string) => void;
}

const { DRAFT, PUBLISHED } = USER_POST_CONSTANTS.STATUS;

/** On a dead line nobody waits for a draft: the phone has the text. */
const PATIENCE_MS = 3000;

/** The new article that was written last, and what the server has of it: it opens again until that is all of it. */
let begun: { record: UserPost; stored?: ArticleText } | undefined;

const getKey = ({ _id }: UserPost): string => _id || 'new';

/** What the server has: edits of a published article wait beside it. */
const getStoredText = ({ cache, content, title, brief, userGroupId }: UserPost): ArticleText => ({
  content: cache?.content ?? content,
  title: cache?.title ?? title,
  brief: cache?.brief ?? brief,
  userGroupId: cache?.userGroupId ?? userGroupId,
});

/**
 * Keeps an article as a draft on the server while it is written. The phone keeps what the server doesn't have yet, and
 * sends one text after another, so that the first one alone creates the draft and none comes after it was published.
 */
export function useArticleSaving(post: Ref<UserPost>, initial: ArticleSettings, getEditor: () => Editor | null) {
  const settings = reactive(initial);
  /** What the server says; the record's own status is the one last sent. */
  const storedStatus = ref<PostStatus>(DRAFT);
  let isFilling = false;
  let leaving: Promise<boolean> | undefined;

  function read(): ArticleText | undefined {
    const { title, brief, useBrief, userGroupId } = settings;
    const content = getEditor()?.getContent() ?? post.value.content;
    // Nothing written yet: opening the editor makes no draft.
    const isBegun = post.value._id || post.value.createStatus === 'loading';
    if (!isBegun && !title && content === EMPTY_CONTENT) return undefined;
    return { content, title, userGroupId, brief: useBrief ? brief : '' };
  }

  function show(text: ArticleText = { content: '', userGroupId: settings.userGroupId }): void {
    const { title, brief, userGroupId, content } = text;
    isFilling = true;
    Object.assign(settings, { title, brief: brief ?? '', useBrief: Boolean(brief), userGroupId });
    isFilling = false;
    Object.assign(post.value, { content, cache: undefined });
    getEditor()?.initContent(content);
  }

  const unsent = useUnsentText<ArticleText>({
    namespace: 'zov-app.unsaved-article',
    read,
    show,
    getVersion: ({ title = '', content }) => [title, content],
    getSettings: ({ brief = '', userGroupId }) => [brief, userGroupId],
    onKeep: save,
  });

  async function write(text: ArticleText, status: PostStatus): Promise<void> {
    const record = post.value;
    const isDraft = status === DRAFT;
    const isPublished = storedStatus.value !== DRAFT;
    let isNew = false;
    // Whoever publishes an article begins another one next.
    if (!isDraft) begun = undefined;
    else if (!record._id) begun = { record };
    const upsert = (wasSent?: WasSent<ArticleText>) => {
      isNew = !record._id;
      return Object.assign(record, text, { status }).upsert(wasSent);
    };
    if (!(await unsent.send({ ...text, status }, upsert, () => (isDraft ? getKey(record) : undefined)))) return;
    if (begun?.record === record) begun.stored = text;
    if (!isPublished && record.status === PUBLISHED) showInList(record);
    // An article that is out stays out: its edits wait on the server.
    if (isPublished && isDraft && record.status === DRAFT) record.status = storedStatus.value;
    if (record === post.value) storedStatus.value = record.status;
    if (record.status !== DRAFT) return;
    if (isNew) announcePost(record);
    else showEdited(record);
  }

  async function save(): Promise<void> {
    const text = read();
    if (text) await write(text, DRAFT).catch(reportFailure);
  }

  /** Shows an article: what the phone kept of it, else the text of the server. */
  function open(): void {
    const stored = post.value._id ? getStoredText(post.value) : undefined;
    const unfinished = !stored && begun && unsent.begin(getKey(begun.record), begun.stored);
    if (unfinished && begun) post.value = begun.record;
    storedStatus.value = post.value.status;
    show(unfinished || (unsent.begin(getKey(post.value), stored) ?? stored));
  }

  // A circle can also be set by its selector: what its author hasn't chosen is no change.
  watch([() => settings.title, () => settings.brief, () => settings.useBrief], () => isFilling || unsent.changed(), {
    flush: 'sync',
  });

  /** Saves what is pending; false when the server doesn't have the latest text. */
  async function finish(): Promise<boolean> {
    unsent.keepNow();
    if (unsent.isUnsent()) await whileLoading(() => Promise.race([save(), delay(PATIENCE_MS)]));
    return !unsent.isUnsent();
  }

  async function askToLeave(): Promise<boolean> {
    if (await finish()) return true;
    if (unsent.keepNow()) {
      showWarningMessage($t('The draft is not on the server yet, but kept on this device.'));
      return true;
    }
    const isGivenUp = await showConfirmMessage($t('The draft could not be saved. Leave and lose the latest changes?'));
    if (isGivenUp) void unsent.drop();
    return isGivenUp;
  }

  return {
    settings,
    storedStatus,
    open,
    saveLater: unsent.changed,
    /** Sends the text as a published one, after a draft on its way or, when that gets stuck, in its place. */
    async publish(): Promise<void> {
      const { cancelSending } = post.value;
      const impatience = setTimeout(() => cancelSending?.(), PATIENCE_MS);
      // No draft comes after it.
      leaving = Promise.resolve(true);
      try {
        await write(read() ?? { content: EMPTY_CONTENT }, PUBLISHED);
      } finally {
        leaving = undefined;
        clearTimeout(impatience);
      }
    },
    finish,
    /** Whether the editor may go on to something else: the text is safe, or its author gives it up. */
    mayLeave: () => (leaving ??= askToLeave().finally(() => (leaving = undefined))),
  };
}
