import type { EditorState } from 'prosemirror-state';
import { Plugin, PluginKey, TextSelection } from 'prosemirror-state';
import type { EditorView } from 'prosemirror-view';

import type { PostMentionType } from '../content/POST_REFERENCE_CONFIG';

import type { MentionOption } from './useMentionSearch';

/** Where the author picks whom or what he mentions. */
export interface MentionSearch {
  pick: (type: PostMentionType) => Promise<MentionOption | undefined>;
  searchKeyword: (text: string) => void;
  hide: () => void;
}

/** A mention that is being typed: its sign stands before `from`, the text after it ends at `to`. */
interface MentionInput {
  opened: boolean;
  mentionType?: PostMentionType;
  text: string;
  coordinate?: object;
  from: number;
  to: number;
}

const META = 'mentionInput';
const CLOSED: MentionInput = { opened: false, text: '', from: 0, to: 0 };
const REFOCUS_MS = 200;

export const toMentioned = <T extends { name: string; shortName?: string }>(record: T): T => ({
  ...record,
  name: record.shortName || record.name,
});

/** Lets the author pick a mention, which takes the place of what is selected. */
export async function addMention(view: EditorView, search: MentionSearch, type: PostMentionType): Promise<void> {
  const record = await search.pick(type);
  if (view.isDestroyed) return;
  const { tr, schema } = view.state;
  const node = record && schema.nodes[type]?.create({ [type]: toMentioned(record) });
  if (node) tr.replaceSelectionWith(node);
  else if (!tr.selection.empty) tr.setSelection(TextSelection.create(tr.doc, tr.selection.to));
  view.dispatch(tr.setMeta(META, CLOSED).scrollIntoView());
  setTimeout(() => view.isDestroyed || view.focus(), REFOCUS_MS);
}

/** Opens the search for a mention that is being typed, once a transaction tells of it. */
export function mentionInputPlugin(search: MentionSearch): Plugin<MentionInput> {
  const key = new PluginKey<MentionInput>(META);
  const getInput = (state: EditorState): MentionInput => key.getState(state) ?? CLOSED;

  return new Plugin<MentionInput>({
    key,
    state: {
      init: () => CLOSED,
      apply(transaction, input) {
        const query = transaction.getMeta(META) as Partial<MentionInput> | undefined;
        if (!query) return input;
        if (query.mentionType && !query.coordinate) throw new Error('coordinate empty');
        return { ...CLOSED, ...query, opened: Boolean(query.mentionType) };
      },
    },
    /** The pick takes the place of what was typed. */
    appendTransaction(_, before, state) {
      const { opened, from, to } = getInput(state);
      if (!opened || getInput(before).opened) return undefined;
      return state.tr.setSelection(TextSelection.create(state.doc, from - 1, to));
    },
    view: () => ({
      update(view, before) {
        const { opened, mentionType, text } = getInput(view.state);
        if (opened === getInput(before).opened) return;
        if (!mentionType) {
          search.hide();
          return;
        }
        search.searchKeyword(text);
        void addMention(view, search, mentionType);
      },
    }),
  });
}
