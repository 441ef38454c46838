import { countBy } from 'es-toolkit';

import { addComment, addFeedback, listComments, listFeedback } from '../data/feedback';
import type { Routes } from '../http';
import { refuse } from '../http';
import { getPage } from '../paging';
import { forUser } from '../session';

export const feedbackRoutes: Routes = {
  'GET ugd/feedback/posts': forUser(({ query }) => {
    const all = listFeedback(query['userId']);
    const found = query['status'] ? all.filter(({ status }) => status === query['status']) : all;
    return {
      postList: getPage(found, { pageSize: 50, ...query }).list,
      postStatusGroupedCount: countBy(all, ({ status }) => status ?? ''),
    };
  }),
  'POST ugd/feedback/posts': forUser(({ body }, user) => {
    if (!body.title?.trim()) return refuse(400, 'Title should not be empty.');
    addFeedback(user, body);
  }),
  'GET ugd/feedback/comments/{postId}': forUser(({ params }) => listComments(params['postId'])),
  'POST ugd/feedback/comments': forUser(({ body }, user) => addComment(user, body)),
};
