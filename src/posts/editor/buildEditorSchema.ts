import { Schema } from 'prosemirror-model';
import { schema as basicSchema } from 'prosemirror-schema-basic';
import { addListNodes } from 'prosemirror-schema-list';

import { USER_POST_CONSTANTS } from '@/constants';

import type { PostType } from '../model/UserPost';

import { blockNodeSpecs } from './blockNodeSpecs';
import { mentionNodeSpecs } from './mentionNodeSpecs';

const ARTICLE_BLOCKS = ['blockquote', 'heading', 'code_block', 'horizontal_rule'];

/** What a post of a type may hold. Only articles have headings, quotations and marked words. */
export function buildEditorSchema(postType: PostType): Schema {
  const isArticle = postType === USER_POST_CONSTANTS.POST_TYPE.ARTICLE;
  const { image, ...blocks } = blockNodeSpecs;
  const all = basicSchema.spec.nodes.append({ ...mentionNodeSpecs, ...blocks }).update('image', image);
  const nodes = isArticle ? all : ARTICLE_BLOCKS.reduce((rest, name) => rest.remove(name), all);
  return new Schema({
    nodes: addListNodes(nodes, 'paragraph block*', 'block'),
    marks: isArticle ? basicSchema.spec.marks : {},
  });
}
