import { debounce } from 'es-toolkit';
import { onBeforeUnmount } from 'vue';

const SAVE_MS = 400;

/** Saves a draft a moment after the last change, and when its sheet closes. */
export function useAutosave(save: () => unknown) {
  let isOver = false;
  const saveLater = debounce(() => {
    if (!isOver) save();
  }, SAVE_MS);
  onBeforeUnmount(() => saveLater.flush());

  return {
    saveLater: () => saveLater(),
    flush: () => saveLater.flush(),
    /** The post is out: what is still pending must not bring it back as a draft. */
    end() {
      isOver = true;
      saveLater.cancel();
    },
  };
}
