import { remove } from 'es-toolkit';

import { userFiles } from '../data/user-files';
import type { Routes } from '../http';
import { refuse } from '../http';
import { getPage } from '../paging';
import { toFileRecord } from '../post-records';
import { forUser } from '../session';

const listReadable = (readerId?: string) =>
  userFiles.filter(({ visibility, userId }) => visibility === 'public' || userId === readerId);

export const userFileRoutes: Routes = {
  'POST ugd/file/data/list': forUser(({ body }, user) =>
    getPage(
      listReadable(user._id).map((file) => toFileRecord(file, user)),
      body,
    ),
  ),

  'GET ugd/file/data/{id}': ({ params, user }) => {
    const file = listReadable(user?._id).find(({ _id }) => _id === params['id']);
    return file ? toFileRecord(file, user) : refuse(404, 'User data not found.');
  },

  'DELETE ugd/file/{id}': forUser(({ params }, user) => {
    const removed = remove(userFiles, ({ file, userId }) => file._id === params['id'] && userId === user._id);
    return removed.length ? {} : refuse(404, 'User data not found.');
  }),
};
