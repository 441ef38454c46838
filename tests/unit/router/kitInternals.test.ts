import { modalController } from '@ionic/vue';
import { expect, it } from 'vitest';

import { listSheets, revealPageAfterSheets } from '@/router/kitInternals';

it('two sheets that close at once give the page back to screen readers', async () => {
  document.body.innerHTML = '<ion-router-outlet></ion-router-outlet>';
  revealPageAfterSheets();
  const sheets = await Promise.all([1, 2].map(() => modalController.create({ component: 'p' })));
  const getOpenSheets = () => listSheets().filter(({ presented }) => presented);
  for (const sheet of sheets) await sheet.present();
  expect(getOpenSheets()).toEqual(sheets);
  await Promise.all(sheets.map((sheet) => sheet.dismiss()));
  expect(getOpenSheets()).toEqual([]);
  expect(document.querySelector('ion-router-outlet[aria-hidden]')).toBeNull();
});
