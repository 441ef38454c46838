import { remove } from 'es-toolkit';

import { toFileRecord, userFiles } from '../data/user-files';
import type { Routes } from '../http';
import { refuse } from '../http';
import { getPage } from '../paging';
import { forUser } from '../session';

export const userFileRoutes: Routes = {
  'POST ugd/file/data/list': forUser(({ body }, user) =>
    getPage(
      userFiles.map((file) => toFileRecord(file, user)),
      body,
    ),
  ),

  'GET ugd/file/data/{id}': ({ params, user }) => {
    const file = userFiles.find(({ _id }) => _id === params['id']);
    return file ? toFileRecord(file, user) : refuse(404, 'User data not found.');
  },

  'DELETE ugd/file/{id}': forUser(({ params }, user) => {
    const removed = remove(userFiles, ({ file, userId }) => file._id === params['id'] && userId === user._id);
    return removed.length ? {} : refuse(404, 'User data not found.');
  }),
};
