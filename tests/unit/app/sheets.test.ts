import { modalController } from '@ionic/vue';
import { beforeEach, expect, it, vi } from 'vitest';
import type { Router } from 'vue-router';

import { createAppRouter } from '@/app/createAppRouter';
import { closeTopSheet, hasSheet, ignoreStrayTaps } from '@/app/sheets';
import type { ViewRoute } from '@/router/mobileRouteMap';

let closed: string[] = [];
beforeEach(() => {
  closed = [];
  document.body.replaceChildren();
});

/** Closes as those of the kit do, some time later. */
function openSheet(name: string, { tag = 'ion-modal', cssClass = '' } = {}): void {
  const dismiss = async () => {
    sheet.presented = false;
    await Promise.resolve();
    closed.push(name);
    sheet.remove();
    return true;
  };
  const sheet = Object.assign(document.createElement(tag), { presented: true, dismiss });
  sheet.className = cssClass;
  document.body.append(sheet);
}

it.each([
  ['a sheet', {}, true],
  ['a form in the look of a dialog', { cssClass: 'dialog' }, true],
  ['a question', { cssClass: 'dialog zov-question' }, false],
  ['the cover of work that is under way', { tag: 'ion-loading' }, false],
])('a step back finds %s', async (name, options, isClosed) => {
  openSheet('below');
  openSheet(name, options);
  closeTopSheet();
  await vi.waitFor(() => expect(closed).toEqual(isClosed ? [name] : []));
  expect(hasSheet()).toBe(true);
});

it('a tap does nothing while a sheet is about to cover the page', async () => {
  ignoreStrayTaps();
  const tap = vi.fn();
  document.body.addEventListener('click', tap);
  const sheet = await modalController.create({ component: 'p' });
  document.body.click();
  const opening = sheet.present();
  document.body.click();
  await opening;
  expect(tap).not.toHaveBeenCalled();
  document.body.click();
  expect(tap).toHaveBeenCalledOnce();
});

it('the second tap of a double one neither answers what the first one has opened, nor meets what it has uncovered', () => {
  ignoreStrayTaps();
  const tap = vi.fn();
  document.body.addEventListener('click', tap);
  const tapAt = (clientX: number) =>
    document.body.dispatchEvent(new MouseEvent('click', { detail: 1, clientX, bubbles: true }));
  tapAt(100);
  tapAt(110);
  expect(tap).toHaveBeenCalledTimes(2);
  openSheet('question');
  tapAt(110);
  expect(tap).toHaveBeenCalledTimes(2);
  tapAt(200);
  expect(tap).toHaveBeenCalledTimes(3);
  document.body.replaceChildren();
  tapAt(200);
  expect(tap).toHaveBeenCalledTimes(3);
});

it('a step back also finds a sheet whose content is there, before the kit calls it presented', async () => {
  const sheet = await modalController.create({ component: 'p' });
  document.addEventListener('ionMount', closeTopSheet, { once: true });
  await sheet.present();
  await vi.waitFor(() => expect(sheet.isConnected).toBe(false));
  expect(hasSheet()).toBe(false);
});

it('a link closes what lies over the page that it leaves, the top one first; before the first page nothing closes', async () => {
  const component = { template: '' };
  const views = ['/first', '/second'].map((path) => ({
    name: path,
    path,
    props: {},
    component,
    meta: { underRouterControl: true, isStandalone: true },
  }));
  const router: Router = createAppRouter(views as unknown as ViewRoute[]);
  openSheet('lower');
  openSheet('upper');
  openSheet('question', { cssClass: 'dialog zov-question' });
  await router.push('/first');
  await router.push('/second');
  document.body.insertAdjacentHTML('beforeend', '<ion-router-outlet><div class="ion-page"></div></ion-router-outlet>');
  // A container names its tab in the address.
  await router.replace({ query: { tab: 'a' } });
  expect(closed).toEqual([]);

  await router.push('/first');
  await vi.waitFor(() => expect(closed).toEqual(['upper', 'lower']));

  // Also one with the same path, and the page that lies below.
  for (const address of ['/first?tab=b', '/first?tab=b']) {
    closed = [];
    openSheet('new');
    await router.push(address);
    await vi.waitFor(() => expect(closed).toEqual(['new']));
  }
});
