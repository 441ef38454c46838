import { modalController } from '@ionic/vue';
import { beforeEach, expect, it, vi } from 'vitest';
import type { Router } from 'vue-router';

import { createAppRouter } from '@/app/createAppRouter';
import { closeTopSheet, hasSheet, ignoreStrayTaps } from '@/app/sheets';
import type { Sheet } from '@/router/kitInternals';
import type { ViewRoute } from '@/router/mobileRouteMap';

ignoreStrayTaps();
let closed: string[] = [];
beforeEach(() => {
  closed = [];
  document.body.replaceChildren();
});

/** Closes as those of the kit do, some time later. */
function openSheet(name: string, { tag = 'ion-modal', cssClass = '' } = {}): Pick<Sheet, 'dismiss'> {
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
  return sheet;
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

it('a further step back is for a sheet that is closing, but not for the cover of work that has ended', () => {
  const cover = openSheet('cover', { tag: 'ion-loading' });
  expect(hasSheet()).toBe(true);
  void cover.dismiss();
  expect(hasSheet()).toBe(false);
  void openSheet('sheet').dismiss();
  expect(hasSheet()).toBe(true);
});

it('a tap does nothing while a sheet is about to cover the page', async () => {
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

it('a tap counts only for what its user has seen', () => {
  const start = Date.now() + 1000;
  const tap = vi.fn();
  document.body.addEventListener('click', tap);
  const send = (event: Event, ms: number) =>
    document.body.dispatchEvent(Object.defineProperty(event, 'timeStamp', { value: start + ms }));
  function isHeard(ms: number, clientX = 100): boolean {
    tap.mockClear();
    send(new MouseEvent('click', { detail: 1, clientX, bubbles: true }), ms);
    return tap.mock.calls.length > 0;
  }

  expect([isHeard(0), isHeard(100)]).toEqual([true, true]);
  openSheet('question');
  // Further taps on what has opened it.
  expect([isHeard(380), isHeard(660)]).toEqual([false, false]);
  expect([isHeard(700, 200), isHeard(1000)]).toEqual([true, true]);
  document.body.replaceChildren();
  expect([isHeard(1280), isHeard(1300, 200)]).toEqual([false, true]);

  openSheet('notice');
  send(new Event('ionModalWillPresent', { bubbles: true }), 2000);
  expect([isHeard(2150), isHeard(2300), isHeard(2350, 200)]).toEqual([false, false, true]);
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
