import { getPicture, savePicture } from '../data/pictures';
import type { Routes } from '../http';
import { refuse, Reply } from '../http';
import { forUser } from '../session';

export const pictureRoutes: Routes = {
  'POST upload/qiniu': forUser(({ body }) =>
    body.file instanceof File ? savePicture(body.file) : refuse(400, 'Invalid file.'),
  ),

  'GET sample-pictures/{key}': ({ params }) => {
    const { type, bytes } = getPicture(String(params['key']));
    return new Reply(200, bytes, { 'Content-Type': type, 'Cache-Control': 'max-age=3600' });
  },
};
