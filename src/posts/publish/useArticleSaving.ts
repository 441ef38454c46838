import { delay } from 'es-toolkit';
import type { Ref } from 'vue';
import { reactive, ref, watch } from 'vue';

import { RequestError } from '@/api/httpClient';
import { whileLoading } from '@/api/loading';
import { reportFailure } from '@/api/reportFailure';
import { showWarningMessage } from '@/api/toasts';
import { USER_POST_CONSTANTS } from '@/constants';
import { $t } from '@/i18n/translate';
import { showConfirmMessage } from '@/ui/dialogs';
import { useUnsentText } from '@/user/useUnsentText';
import { PATIENCE_MS } from '@/utils/inTurn';
import { shareRunning } from '@/utils/shareRunning';

import { EMPTY_CONTENT } from '../content/EMPTY_CONTENT';
import type { ArrivedPost } from '../model/findSentPost';
import { findSentPost } from '../model/findSentPost';
import type { PostStatus } from '../model/UserPost';
import { UserPost } from '../model/UserPost';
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

type ArticleText = Pick<UserPost, 'content' | 'title' | 'brief' | 'userGroupId'>;

interface Editor {
  getContent: () => string;
  initContent: (html: string) => void;
}

const { DRAFT, PUBLISHED } = USER_POST_CONSTANTS.STATUS;

/** The new article that was written last: it opens again until the server has all of it. */
let begun: UserPost | undefined;

const getKey = ({ _id }: UserPost): string => _id || 'new';

const isGone = (error: unknown): boolean => error instanceof RequestError && error.response?.status === 404;

/** What the server has: edits of a published article wait beside it. */
const getStoredText = ({ cache, content, title, brief, userGroupId }: UserPost): ArticleText => ({
  content: cache?.content ?? content,
  title: cache?.title ?? title,
  brief: cache?.brief ?? brief ?? '',
  userGroupId: cache?.userGroupId ?? userGroupId,
});

/** Keeps an article as a draft on the server while it is written. The phone keeps what the server doesn't have yet. */
export function useArticleSaving(post: Ref<UserPost>, initial: ArticleSettings, getEditor: () => Editor | null) {
  const settings = reactive(initial);
  /** What the server says; the record's own status is the one last sent. */
  const storedStatus = ref<PostStatus>(DRAFT);
  let isFilling = false;
  let isPublishing = false;
  let saving = Promise.resolve();
  let isWaiting = false;

  function read(): ArticleText | undefined {
    const { title, brief, useBrief, userGroupId } = settings;
    const content = getEditor()?.getContent() ?? post.value.content;
    // Nothing written yet: opening the editor makes no draft.
    const isBegun = post.value._id || post.value.createStatus === 'loading';
    if (!isBegun && !title && content === EMPTY_CONTENT) return undefined;
    return { content, title, brief: useBrief ? brief : '', userGroupId };
  }

  function show(text: ArticleText = { content: '', userGroupId: settings.userGroupId }): void {
    const { title, brief, userGroupId, content } = text;
    isFilling = true;
    Object.assign(settings, { title, brief: brief ?? '', useBrief: Boolean(brief), userGroupId });
    isFilling = false;
    Object.assign(post.value, { content, cache: undefined });
    getEditor()?.initContent(content);
  }

  const unsent = useUnsentText<ArticleText, ArrivedPost>({
    namespace: 'zov-app.unsaved-article',
    read,
    show,
    // The server may fill in the rest itself.
    getVersion: ({ title = '', content }) => [title, content],
    findSent: (wasSent, { userGroupId }) => findSentPost({ ...post.value, userGroupId }, wasSent),
    onKeep: save,
  });

  /** What its author goes on writing becomes a new draft, when the one before was deleted elsewhere. */
  async function updateOrRenew(record: UserPost, signal: AbortSignal): Promise<boolean> {
    try {
      await record.update(signal);
      return false;
    } catch (error) {
      if (!isGone(error)) throw error;
      record.init(await new UserPost({ ...record, _id: undefined }).create(undefined, signal));
      return true;
    }
  }

  async function write(text: ArticleText, status: PostStatus): Promise<void> {
    const record = post.value;
    const isDraft = status === DRAFT;
    /** Answers whether the article is new to the server. */
    async function send(arrived: ArrivedPost | undefined, signal: AbortSignal): Promise<boolean> {
      Object.assign(record, text, { status });
      if (record._id) return updateOrRenew(record, signal);
      begun = record;
      await record.create(arrived, signal);
      return true;
    }
    const isPublished = storedStatus.value !== DRAFT;
    const isNew = await unsent.send(text, send);
    if (!isDraft) begun = undefined;
    if (!isPublished && record.status === PUBLISHED) showInList(record);
    // An article that is out stays out: its edits wait on the server.
    if (isPublished && isDraft && record.status === DRAFT) record.status = storedStatus.value;
    if (record === post.value) storedStatus.value = record.status;
    if (record.status !== DRAFT) return;
    if (isNew) announcePost(record);
    else showEdited(record);
  }

  async function saveNewest(): Promise<void> {
    isWaiting = false;
    if (isPublishing) return;
    unsent.keepNow();
    const text = unsent.readKept();
    if (text) await write(text, DRAFT).catch(reportFailure);
  }
  /** The newest text goes out once the one before has arrived. */
  function save(): Promise<void> {
    if (!isWaiting) saving = saving.then(saveNewest);
    isWaiting = true;
    return saving;
  }

  /** Shows an article: what the phone kept of it, else the text of the server. */
  async function open(): Promise<void> {
    const article = post.value;
    if (!article._id && begun) {
      const record = begun;
      post.value = record;
      await unsent.begin(() => getKey(record));
      if (unsent.readKept()) {
        // It didn't come out.
        record.status = DRAFT;
        return;
      }
      post.value = article;
    }
    storedStatus.value = article.status;
    await unsent.begin(() => getKey(article), article._id ? getStoredText(article) : undefined);
  }

  // A circle can also be set by its selector: what its author hasn't chosen is no change.
  watch([() => settings.title, () => settings.brief, () => settings.useBrief], () => isFilling || unsent.changed(), {
    flush: 'sync',
  });

  /** Saves what is pending; false when the server doesn't have the latest text. */
  async function finish(): Promise<boolean> {
    unsent.keepNow();
    if (unsent.readKept()) await whileLoading(() => Promise.race([save(), delay(PATIENCE_MS)]));
    return !unsent.readKept();
  }

  const askToLeave = shareRunning(async (): Promise<boolean> => {
    if (await finish()) return true;
    if (unsent.keepNow()) {
      showWarningMessage($t('The draft is not on the server yet, but kept on this device.'));
      return true;
    }
    const isGivenUp = await showConfirmMessage($t('The draft could not be saved. Leave and lose the latest changes?'));
    if (isGivenUp) void unsent.drop();
    return isGivenUp;
  });

  return {
    settings,
    storedStatus,
    isReady: unsent.isReady,
    open,
    saveLater: unsent.changed,
    /** Sends the text as a published one, after a draft on its way or, when that gets stuck, in its place. */
    async publish(): Promise<void> {
      isPublishing = true;
      try {
        await write(read() ?? { content: EMPTY_CONTENT }, PUBLISHED);
      } finally {
        isPublishing = false;
      }
    },
    finish,
    /** Whether the editor may go on to something else: the text is safe, or its author gives it up. */
    mayLeave: async () => isPublishing || askToLeave(),
  };
}
