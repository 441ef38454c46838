import type { Ref } from 'vue';
import { reactive, ref, watch } from 'vue';

import { reportFailure } from '@/api/reportFailure';
import { USER_POST_CONSTANTS } from '@/constants';

import type { PostStatus, UserPost } from '../model/UserPost';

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
}

const { DRAFT } = USER_POST_CONSTANTS.STATUS;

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
  let isSaved = true;
  let isFilling = false;

  const takeSnapshot = (): Snapshot | undefined => {
    const content = getContent();
    return content === undefined ? undefined : { ...settings, content, record: post.value };
  };

  function enqueue<T>(task: () => Promise<T>): Promise<T> {
    const result = queue.then(task);
    queue = result.catch(() => undefined);
    return result;
  }

  async function write({ record, content, title, userGroupId, useBrief, brief }: Snapshot, status: PostStatus) {
    const isPublished = storedStatus.value !== DRAFT;
    Object.assign(record, { content, title, userGroupId, status, brief: useBrief ? brief : '' });
    await record.upsert();
    // An article that is out stays out: its edits wait on the server.
    if (isPublished && status === DRAFT && record.status === DRAFT) record.status = storedStatus.value;
    if (record === post.value) storedStatus.value = record.status;
  }

  const autosave = useAutosave(() => {
    const snapshot = takeSnapshot();
    // Nothing written yet: opening the editor makes no draft.
    if (!snapshot || (!snapshot.record._id && !snapshot.title && snapshot.content === EMPTY_CONTENT)) return;
    newest = snapshot;
    void enqueue(async () => {
      // A newer text of the same article is already waiting.
      if (newest !== snapshot && newest?.record === snapshot.record) return;
      try {
        await write(snapshot, DRAFT);
        isSaved = true;
      } catch (error) {
        isSaved = false;
        reportFailure(error);
      }
    });
  });

  /** Shows the settings of a stored article, unpublished edits first. */
  function fillSettings(record: UserPost): void {
    isFilling = true;
    const { title, brief, userGroupId, cache } = record;
    Object.assign(settings, { title: cache?.title ?? title, userGroupId: cache?.userGroupId ?? userGroupId });
    settings.brief = cache?.brief ?? brief ?? '';
    settings.useBrief = Boolean(settings.brief);
    storedStatus.value = record.status;
    isFilling = false;
  }

  watch(settings, () => isFilling || autosave.saveLater(), { flush: 'sync' });

  return {
    settings,
    storedStatus,
    fillSettings,
    saveLater: autosave.saveLater,
    /** Sends the text as a published one, after whatever is on its way. */
    async publish(content: string): Promise<void> {
      newest = { ...settings, content, record: post.value };
      const snapshot = newest;
      await enqueue(() => write(snapshot, USER_POST_CONSTANTS.STATUS.PUBLISHED));
    },
    end: autosave.end,
    /** Saves what is pending; false when the server doesn't have the latest text. */
    async finish(): Promise<boolean> {
      autosave.flush();
      await queue;
      return isSaved;
    },
  };
}
