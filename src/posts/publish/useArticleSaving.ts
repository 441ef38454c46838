import type { Ref } from 'vue';
import { reactive, ref, watch } from 'vue';

import { whileLoading } from '@/api/loading';
import { reportFailure } from '@/api/reportFailure';
import { USER_POST_CONSTANTS } from '@/constants';
import { $t } from '@/i18n/translate';
import { createStorage } from '@/platform/storage';
import { showConfirmMessage } from '@/ui/dialogs';

import type { PostStatus, UserPost } from '../model/UserPost';
import '../postTexts';

import { useAutosave } from './useAutosave';

export interface ArticleSettings {
  title?: string;
  brief: string;
  useBrief: boolean;
  userGroupId?: string;
}

/** What the editor writes for a text without a word. */
export const EMPTY_CONTENT = '<p></p>';

interface Snapshot extends ArticleSettings {
  record: UserPost;
  content: string;
  /** The last change in it. */
  change: number;
}

const { DRAFT } = USER_POST_CONSTANTS.STATUS;

/** What the server couldn't take outlives the reload after a sign-in. */
const unsaved = createStorage('session', 'zov-app.unsaved-article');
const getKey = ({ _id }: UserPost): string => _id || 'new';

/**
 * Keeps an article as a draft on the server while it is written. Its saves run one after another, so that the first one
 * alone creates it and none comes after it was published.
 */
export function useArticleSaving(post: Ref<UserPost>, initial: ArticleSettings, getContent: () => string | undefined) {
  const settings = reactive(initial);
  /** What the server says; the record's own status is the one last sent. */
  const storedStatus = ref<PostStatus>(DRAFT);
  let queue: Promise<unknown> = Promise.resolve();
  let newest: Snapshot | undefined;
  /** The author's changes are counted: the server has the text up to one of them. */
  let changes = 0;
  let savedChange = 0;
  let isFilling = false;

  const takeSnapshot = (): Snapshot | undefined => {
    const content = getContent();
    return content === undefined ? undefined : { ...settings, content, record: post.value, change: changes };
  };

  function enqueue<T>(task: () => Promise<T>): Promise<T> {
    const result = queue.then(task);
    queue = result.catch(() => undefined);
    return result;
  }

  async function write(snapshot: Snapshot, status: PostStatus): Promise<void> {
    const { record, change, content, title, userGroupId, useBrief, brief } = snapshot;
    const texts = { content, title, userGroupId, brief: useBrief ? brief : '' };
    const isPublished = storedStatus.value !== DRAFT;
    const key = getKey(record);
    Object.assign(record, texts, { status });
    try {
      await record.upsert();
    } catch (error) {
      if (savedChange < change) unsaved.set(key, texts);
      throw error;
    }
    unsaved.remove(key);
    savedChange = change;
    // An article that is out stays out: its edits wait on the server.
    if (isPublished && status === DRAFT && record.status === DRAFT) record.status = storedStatus.value;
    if (record === post.value) storedStatus.value = record.status;
  }

  /** Nothing is left that the server should have. */
  function settle(): void {
    unsaved.remove(getKey(post.value));
    savedChange = changes;
  }

  const autosave = useAutosave(() => {
    const snapshot = takeSnapshot();
    if (!snapshot) {
      savedChange = changes;
      return;
    }
    // Nothing written yet: opening the editor makes no draft.
    if (!snapshot.record._id && !snapshot.title && snapshot.content === EMPTY_CONTENT) {
      settle();
      return;
    }
    newest = snapshot;
    void enqueue(async () => {
      // A newer text of the same article is already waiting.
      if (newest !== snapshot && newest?.record === snapshot.record) return;
      if (savedChange === snapshot.change) return;
      await write(snapshot, DRAFT).catch(reportFailure);
    });
  });

  function saveLater(): void {
    changes++;
    autosave.saveLater();
  }

  /** Shows the settings of an article, unpublished edits first; those that couldn't be saved are tried again. */
  function fillSettings(record: UserPost): void {
    const kept = unsaved.get<UserPost['cache']>(getKey(record));
    if (kept) record.cache = { ...record.cache, ...kept };
    isFilling = true;
    const { title, brief, userGroupId, cache } = record;
    Object.assign(settings, { title: cache?.title ?? title, userGroupId: cache?.userGroupId ?? userGroupId });
    settings.brief = cache?.brief ?? brief ?? '';
    settings.useBrief = Boolean(settings.brief);
    storedStatus.value = record.status;
    isFilling = false;
    if (kept) saveLater();
  }

  watch(settings, () => isFilling || saveLater(), { flush: 'sync' });

  /** Saves what is pending; false when the server doesn't have the latest text. */
  async function finish(): Promise<boolean> {
    if (savedChange < changes) {
      autosave.saveLater();
      autosave.flush();
      await whileLoading(() => queue);
    }
    return savedChange === changes;
  }

  return {
    settings,
    storedStatus,
    fillSettings,
    saveLater,
    /** Sends the text as a published one, after whatever is on its way. */
    async publish(content: string): Promise<void> {
      newest = { ...settings, content, record: post.value, change: changes };
      const snapshot = newest;
      await enqueue(() => write(snapshot, USER_POST_CONSTANTS.STATUS.PUBLISHED));
    },
    end: autosave.end,
    finish,
    /** Whether the editor may go on to something else: the text is safe, or its author gives it up. */
    async mayLeave(): Promise<boolean> {
      if (await finish()) return true;
      const isGivenUp = await showConfirmMessage(
        $t('The draft could not be saved. Leave and lose the latest changes?'),
      );
      if (isGivenUp) settle();
      return isGivenUp;
    },
  };
}
