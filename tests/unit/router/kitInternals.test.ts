import { IonModal, modalController } from '@ionic/vue';
import { mount } from '@vue/test-utils';
import { beforeEach, expect, it, vi } from 'vitest';
import { defineComponent, h, nextTick, onUnmounted } from 'vue';

import { allowSeveralSheets, AppFrame, listSheets } from '@/router/kitInternals';

allowSeveralSheets();
beforeEach(() => void (document.body.innerHTML = '<ion-router-outlet></ion-router-outlet>'));

const SETTINGS = { component: 'p', breakpoints: [0, 1], initialBreakpoint: 1 };
const createSheets = async () =>
  [await modalController.create(SETTINGS), await modalController.create(SETTINGS)] as const;

it('two sheets that close at once give the page back to screen readers', async () => {
  const sheets = await createSheets();
  for (const sheet of sheets) await sheet.present();
  expect(listSheets()).toEqual(sheets);
  await Promise.all(sheets.map((sheet) => sheet.dismiss()));
  expect(listSheets()).toEqual([]);
  expect(document.querySelector('ion-router-outlet[aria-hidden]')).toBeNull();
});

it('a sheet that is taken away while it opens leaves the page to screen readers', async () => {
  const [sheet] = await createSheets();
  const opening = sheet.present();
  sheet.remove();
  await opening;
  expect(document.querySelector('ion-router-outlet[aria-hidden]')).toBeNull();
});

it('of two sheets that open at once the upper one keeps the focus', async () => {
  const [lower, upper] = await createSheets();
  const field = document.createElement('input');
  upper.append(field);
  await Promise.all([upper.present(), lower.present()]);
  field.focus();
  lower.focus();
  expect(document.activeElement === field).toBe(true);
});

it('a sheet whose page goes while it is open closes all the same', async () => {
  const page = mount(() => [h('h1'), h(IonModal, { isOpen: true })], { attachTo: document.body });
  await vi.waitFor(() => expect(listSheets()[0]?.presented).toBe(true));
  const [sheet] = listSheets();
  page.unmount();
  expect(await sheet?.dismiss()).toBe(true);
});

it('the content of a sheet is built once and goes with it, also when one below closes first', async () => {
  mount(AppFrame, { attachTo: document.body });
  const life: string[] = [];
  const open = async (name: string) => {
    const component = defineComponent(() => {
      life.push(`${name} opens`);
      onUnmounted(() => life.push(`${name} goes`));
      return () => h('p');
    });
    const sheet = await modalController.create({ component });
    await sheet.present();
    return sheet;
  };
  const sheets = [await open('lower'), await open('upper')];
  for (const sheet of sheets) await sheet.dismiss();
  await nextTick();
  expect(life).toEqual(['lower opens', 'upper opens', 'lower goes', 'upper goes']);
});
