import type { Node, Schema } from 'prosemirror-model';
import type { EditorState, Transaction } from 'prosemirror-state';
import { TextSelection } from 'prosemirror-state';

import type { StockSummary } from '@/api/types';

import type { MentionedStock } from './MentionNodeView';

const toId = ({ areaCode, stockType, tickerId }: MentionedStock | StockSummary): string =>
  [areaCode, stockType, tickerId].join();

function readText(doc: Node, schema: Schema) {
  const mentioned = new Set<string>();
  let isWritten = false;
  doc.descendants((node) => {
    if (node.type === schema.nodes['stock']) mentioned.add(toId(node.attrs['stock'] as MentionedStock));
    else if (node.isLeaf) isWritten ||= !node.isText || Boolean(node.text?.trim());
  });
  return { mentioned, isWritten };
}

/**
 * Begins a text with mentions of securities, each followed by a blank. What was written stays behind them; mentions
 * alone make room.
 */
export function prependStocks({ tr, schema, doc }: EditorState, stocks: readonly StockSummary[]): Transaction {
  const { mentioned, isWritten } = readText(doc, schema);
  const words = stocks
    .filter((stock) => !isWritten || !mentioned.has(toId(stock)))
    .flatMap((stock) => [schema.node('stock', { stock }), schema.text(' ')]);
  if (!isWritten) tr.replaceWith(0, doc.content.size, schema.node('paragraph', null, words));
  else if (doc.firstChild?.type === schema.nodes['paragraph']) tr.insert(1, words);
  else if (words.length) tr.insert(0, schema.node('paragraph', null, words));
  return tr.setSelection(TextSelection.atEnd(tr.doc));
}
