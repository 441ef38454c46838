import { delay } from 'es-toolkit';
import type { Ref } from 'vue';
import { reactive, ref, watch } from 'vue';

import { whileLoading } from '@/api/loading';
import { reportFailure } from '@/api/reportFailure';
import { showWarningMessage } from '@/api/toasts';
import { USER_POST_CONSTANTS } from '@/constants';
import { $t } from '@/i18n/translate';
import { showConfirmMessage } from '@/ui/dialogs';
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

type ArticleText = Pick<UserPost, 'content' | 'title' | 'brief' | 'userGroupId'>;

interface Snapshot {
  record: UserPost;
  text: ArticleText;
  /** The last change in it. */
  change: number;
}

interface Editor {
  getContent: () => string;
  initContent: (html: string) => void;
}

const { DRAFT, PUBLISHED } = USER_POST_CONSTANTS.STATUS;

/** On a dead line nobody waits for a draft: the phone has the text. */
const PATIENCE_MS = 3000;

/** Saves of an editor that was closed before go on: the newest text still comes last. */
let queue: Promise<unknown> = Promise.resolve();
/** The draft on its way to the server. A new article that opens again before it is there doesn't become a second one. */
let arriving: UserPost | undefined;

function enqueue<T>(task: () => Promise<T>): Promise<T> {
  const result = queue.then(task);
  queue = result.catch(() => undefined);
  return result;
}

const getKey = ({ _id }: UserPost): string => _id || 'new';

/** What the server has: edits of a published article wait beside it. */
const getStoredText = ({ cache, content, title, brief, userGroupId }: UserPost): ArticleText => ({
  content: cache?.content ?? content,
  title: cache?.title ?? title,
  brief: cache?.brief ?? brief,
  userGroupId: cache?.userGroupId ?? userGroupId,
});

/**
 * Keeps an article as a draft on the server while it is written. Its saves run one after another, so that the first one
 * alone creates it and none comes after it was published. The phone keeps what the server doesn't have yet.
 */
export function useArticleSaving(post: Ref<UserPost>, initial: ArticleSettings, getEditor: () => Editor | null) {
  const settings = reactive(initial);
  /** What the server says; the record's own status is the one last sent. */
  const storedStatus = ref<PostStatus>(DRAFT);
  let newest: Snapshot | undefined;
  /** The author's changes are counted: the server has the text up to one of them. */
  let changes = 0;
  let savedChange = 0;
  let isFilling = false;
  let leaving: Promise<boolean> | undefined;

  function read(): ArticleText | undefined {
    const { title, brief, useBrief, userGroupId } = settings;
    const content = getEditor()?.getContent() ?? post.value.content;
    // Nothing written yet: opening the editor makes no draft.
    const isBegun = post.value._id || post.value === arriving;
    if (!isBegun && !title && content === EMPTY_CONTENT) return undefined;
    return { content, title, userGroupId, brief: useBrief ? brief : '' };
  }

  function fill({ title, brief, userGroupId, content }: ArticleText): void {
    isFilling = true;
    Object.assign(settings, { title, brief: brief ?? '', useBrief: Boolean(brief), userGroupId });
    isFilling = false;
    Object.assign(post.value, { content, cache: undefined });
    getEditor()?.initContent(content);
  }

  /** Leaving saves it: the server doesn't have it. */
  function fillKept(text: ArticleText): void {
    fill(text);
    changes++;
  }

  const unsent = useUnsentText<ArticleText>({
    namespace: 'zov-app.unsaved-article',
    read,
    show(text) {
      if (text) fillKept(text);
      else if (!post.value._id) fill({ content: '', userGroupId: settings.userGroupId });
    },
    getVersion: ({ title = '', content }) => [title, content],
    getSettings: ({ brief = '', userGroupId }) => [brief, userGroupId],
    onKeep: save,
  });

  async function write({ record, text, change }: Snapshot, status: PostStatus): Promise<void> {
    const isPublished = storedStatus.value !== DRAFT;
    const isNew = !record._id;
    Object.assign(record, text, { status });
    if (status === DRAFT) arriving = record;
    try {
      await unsent.send(
        text,
        (wasSent) => record.upsert(wasSent),
        () => getKey(record),
      );
    } finally {
      arriving = undefined;
    }
    savedChange = Math.max(savedChange, change);
    if (!isPublished && record.status === PUBLISHED) showInList(record);
    // An article that is out stays out: its edits wait on the server.
    if (isPublished && status === DRAFT && record.status === DRAFT) record.status = storedStatus.value;
    if (record === post.value) storedStatus.value = record.status;
    if (record.status !== DRAFT) return;
    if (isNew) announcePost(record);
    else showEdited(record);
  }

  function save(): void {
    const text = read();
    if (!text) {
      savedChange = changes;
      return;
    }
    const snapshot = { record: post.value, text, change: changes };
    newest = snapshot;
    void enqueue(async () => {
      // A newer text is already waiting, or another article is open and the phone keeps this one.
      if (newest !== snapshot || snapshot.record !== post.value) return;
      if (savedChange >= snapshot.change) return;
      await write(snapshot, DRAFT).catch(reportFailure);
    });
  }

  function saveLater(): void {
    changes++;
    unsent.changed();
  }

  /** Shows an article: what the phone kept of it, else the text of the server. */
  function open(): void {
    if (!post.value._id && arriving && !arriving._id) post.value = arriving;
    const record = post.value;
    savedChange = changes;
    const stored = getStoredText(record);
    const kept = unsent.begin(getKey(record), record._id ? stored : undefined);
    storedStatus.value = record.status;
    if (kept) fillKept(kept);
    else fill(stored);
  }

  // A circle can also be set by its selector: what its author hasn't chosen is no change.
  watch([() => settings.title, () => settings.brief, () => settings.useBrief], () => isFilling || saveLater(), {
    flush: 'sync',
  });

  /** Saves what is pending; false when the server doesn't have the latest text. */
  async function finish(): Promise<boolean> {
    if (savedChange < changes) {
      unsent.changed();
      unsent.keepNow();
      await whileLoading(() => Promise.race([queue, delay(PATIENCE_MS)]));
    }
    return savedChange === changes;
  }

  async function askToLeave(): Promise<boolean> {
    if (await finish()) return true;
    if (unsent.keepNow()) {
      showWarningMessage($t('The draft is not on the server yet, but kept on this device.'));
      return true;
    }
    const isGivenUp = await showConfirmMessage($t('The draft could not be saved. Leave and lose the latest changes?'));
    if (isGivenUp) {
      unsent.drop();
      savedChange = changes;
    }
    return isGivenUp;
  }

  return {
    settings,
    storedStatus,
    open,
    saveLater,
    /** Sends the text as a published one, after a draft on its way or, when that gets stuck, in its place. */
    async publish(): Promise<void> {
      const snapshot = { record: post.value, text: read() ?? { content: EMPTY_CONTENT }, change: changes };
      newest = snapshot;
      const impatience = setTimeout(() => arriving?.cancelSending?.(), PATIENCE_MS);
      await enqueue(() => {
        clearTimeout(impatience);
        return write(snapshot, PUBLISHED);
      });
    },
    finish,
    /** Whether the editor may go on to something else: the text is safe, or its author gives it up. */
    mayLeave: () => (leaving ??= askToLeave().finally(() => (leaving = undefined))),
  };
}
