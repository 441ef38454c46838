import { createRequire } from 'node:module';
import { availableParallelism } from 'node:os';

import type axe from 'axe-core';
import { chunk, uniqBy } from 'es-toolkit';
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, it } from 'vitest';

import { securities } from '../../sample-server/data/securities';
import { toStockRecord } from '../../sample-server/data/stock-records';
import type { Phone } from './browser';
import { openPhone } from './browser';

declare global {
  interface Window {
    getPageAddresses: (stocks: object[], params: object) => Record<string, string>;
    axe: typeof axe;
  }
}

/** PAGES=macro: only the pages whose name holds the text. */
const WANTED = process.env['PAGES'] ?? '';
const AXE = createRequire(import.meta.url).resolve('axe-core/axe.min.js');
const QUIET_MS = 300;
/** Only a page that hangs waits that long; other tests run beside this one. */
const PAGE_TIMEOUT_MS = 60_000;
/** So many pages of a screen are shown one after another before it is opened anew. */
const PAGES_PER_START = 12;
const TIME_LIMIT_MS = 900_000;

let phone: Phone;

beforeAll(async () => {
  phone = await openPhone();
  const data = { accountName: '13800000000', password: 'zoviana1' };
  await phone.context.request.post('/api/account/sign-in/by-account', { data });
});
afterAll(() => phone.close());

/** One of each kind is enough for the conditions of all pages. */
const getSampleStocks = () =>
  uniqBy(securities, ({ stockType, market, exchange, fsTableType }) =>
    [stockType, market, exchange, fsTableType].join(),
  ).map(toStockRecord);

async function listAddresses(): Promise<[name: string, address: string][]> {
  await phone.page.goto('/tests/browser/pages/addresses.html');
  await phone.page.waitForFunction(() => 'getPageAddresses' in window);
  const addresses = await phone.page.evaluate((stocks) => window.getPageAddresses(stocks, {}), getSampleStocks());
  return Object.entries(addresses).filter(([name]) => name.includes(WANTED));
}

/** Runs in the page: what the page on screen waits for or still moves, and what it failed to load. */
function readBlocks(): { isLoading: boolean; failures: number } {
  const hidden = '.ion-page-hidden *, .zov-swiper-slide:not(.slide-active) *';
  const count = (selector: string) =>
    [...document.querySelectorAll(selector)].filter((element) => !element.matches(hidden)).length;
  // What fades has colours of its own; only what turns for ever can be judged as it is.
  const isMoving = document
    .getAnimations()
    .some(({ playState, effect }) => playState === 'running' && effect?.getComputedTiming().endTime !== Infinity);
  return {
    isLoading:
      isMoving || count('.zov-status.is-loading, div.virtual-page-wait, ion-loading') > 0 || !count('.ion-page'),
    failures: count('.zov-status:not(.is-loading, .is-success), button.virtual-page-wait'),
  };
}

async function checkAccessibility(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in window))) await page.addScriptTag({ path: AXE });
  const { violations } = await page.evaluate(() =>
    window.axe.run(
      { exclude: ['.ion-page-hidden', '.zov-swiper-slide:not(.slide-active)'] },
      {
        resultTypes: ['violations'],
        selectors: false,
        rules: {
          // The server reads the language attribute in this form.
          'html-lang-valid': { enabled: false },
          // Takes the longest of those that only give moderate complaints, which don't count here.
          region: { enabled: false },
        },
      },
    ),
  );
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.slice(0, 5).map(({ html }) => `${id}: ${html.slice(0, 200)}`));
}

/** Opens pages one after another in a tab of its own; answers the complaints about the last one. */
async function openTab(): Promise<(address: string) => Promise<string[]>> {
  const page = await phone.context.newPage();
  let complaints = new Set<string>();
  let [pending, touched, shownCount] = [0, 0, 0];
  let shownPath: string | undefined;
  const count = (step: number) => () => {
    pending += step;
    touched = Date.now();
  };
  page.on('request', count(1));
  page.on('requestfinished', count(-1));
  page.on('requestfailed', count(-1));
  page.on('pageerror', (error) => complaints.add(String(error)));
  page.on('console', (message) => {
    if (['error', 'warning'].includes(message.type())) complaints.add(message.text());
  });

  async function waitForRest(): Promise<void> {
    const end = Date.now() + PAGE_TIMEOUT_MS;
    while (Date.now() < end) {
      if (pending <= 0 && Date.now() - touched > QUIET_MS && !(await page.evaluate(readBlocks)).isLoading) return;
      await page.waitForTimeout(100);
    }
    complaints.add('still loads');
  }

  /** Within a screen the app goes on by itself, as for a link from outside. */
  async function show(address: string): Promise<void> {
    const [path] = address.split('?');
    if (path === shownPath && ++shownCount < PAGES_PER_START) {
      touched = Date.now();
      await page.evaluate((url) => dispatchEvent(new CustomEvent('wechatLaunch', { detail: { url } })), address);
      return;
    }
    [shownPath, shownCount, pending] = [path, 1, 0];
    await page.goto(address, { timeout: PAGE_TIMEOUT_MS });
  }

  return async (address) => {
    complaints = new Set();
    await show(address);
    await waitForRest();
    const { failures } = await page.evaluate(readBlocks);
    if (failures) complaints.add(`${failures} blocks failed to load`);
    return [...new Set([...complaints, ...(await checkAccessibility(page))])];
  };
}

it(
  'every page opens without a complaint, and can be read by everybody',
  async () => {
    const end = Date.now() + TIME_LIMIT_MS - 2 * PAGE_TIMEOUT_MS;
    const addresses = await listAddresses();
    expect(addresses).not.toEqual([]);
    const pagesByComplaint: Record<string, string[]> = {};
    const parts = chunk(addresses, PAGES_PER_START);
    const visit = async () => {
      const open = await openTab();
      for (let part = parts.shift(); part; part = parts.shift()) {
        for (const [name, address] of part) {
          const complaints =
            Date.now() > end ? ['not reached'] : await open(address).catch((error: unknown) => [String(error)]);
          for (const complaint of complaints) (pagesByComplaint[complaint] ??= []).push(name);
        }
      }
    };
    await Promise.all(Array.from({ length: availableParallelism() }, visit));
    const report = Object.entries(pagesByComplaint).map(
      ([complaint, pages]) => `${complaint} (${pages.length} pages: ${pages.slice(0, 5).join(', ')})`,
    );
    expect(report).toEqual([]);
  },
  TIME_LIMIT_MS,
);
