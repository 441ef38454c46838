import { mkdirSync } from 'node:fs';

import { chromium, devices } from 'playwright-core';
import type { BrowserContext, CDPSession, Page } from 'playwright-core';
import { createServer, preview } from 'vite';
import { afterAll } from 'vitest';

import { CHROMIUM_ARGS, findChromium } from '../../scripts/chromium.mjs';

export interface Phone {
  context: BrowserContext;
  page: Page;
  problems: string[];
  cdp: CDPSession;
  drag: (
    from: [number, number],
    to: [number, number],
    options?: { steps?: number; beforeEnd?: () => Promise<void> },
  ) => Promise<void>;
  shot: (name: string) => Promise<void>;
  close: () => Promise<void>;
}

/** The test build with the sample API (DEV_SERVER=1: the dev server). */
async function startServer() {
  if (!process.env['DEV_SERVER']) return preview({ mode: 'test', preview: { port: 0 }, logLevel: 'warn' });
  const server = await createServer({ mode: 'test', server: { port: 0, strictPort: false }, logLevel: 'warn' });
  return server.listen();
}

/** Moves the clock by so many milliseconds; runs in Node and in the page. */
function shiftClock(distance: number): void {
  const { now } = Date;
  const getNow = () => now() + distance;
  globalThis.Date = new Proxy(Date, {
    construct: (target, args, newTarget) =>
      Reflect.construct(target, args.length ? args : [getNow()], newTarget) as Date,
    get: (target, key) => (key === 'now' ? getNow : (Reflect.get(target, key) as unknown)),
  });
}

/** Tests run on the evening of the day that the sample data end on: another day has other figures, or none. */
const distance = Date.parse(`${process.env['SAMPLE_TODAY']}T20:00+08:00`) - Date.now();
shiftClock(distance);

/** Each file of tests has its own server, so that files run side by side and none sees what another one changed. */
const server = await startServer();
afterAll(() => server.close());

/** The sample server draws pictures by a worker. The first page of a context would ask the network for them. */
async function startPictureWorker(tab: Page): Promise<void> {
  await tab.goto('/picture-worker.js');
  await tab.evaluate(async () => {
    await navigator.serviceWorker.register('/picture-worker.js');
    await navigator.serviceWorker.ready;
  });
}

/** With `keepsPages` a step back to a page that was left brings it back as it was, as browsers of phones do. */
export async function openPhone({ keepsPages = false } = {}): Promise<Phone> {
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: CHROMIUM_ARGS,
    ignoreDefaultArgs: keepsPages ? ['--disable-back-forward-cache'] : [],
  });
  const context = await browser.newContext({
    ...devices['iPhone 13'],
    baseURL: server.resolvedUrls?.local[0],
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
  });
  await context.addInitScript(shiftClock, distance);
  // A script has read a sheet at once. People need a moment, and the app ignores taps that come sooner.
  await context.addInitScript(() => {
    const markAsRead = (event: Event) => Object.defineProperty(event, 'timeStamp', { value: 0 });
    document.addEventListener('ionModalWillPresent', markAsRead, { capture: true });
    // The UI kit scrolls a field clear of the keyboard, which this phone hasn't: buttons would move under a tap.
    Object.assign(window, { Ionic: { config: { scrollAssist: false } } });
  });
  // Shorter than a test's own time, so that a failure names its step.
  context.setDefaultTimeout(20_000);
  const tab = await context.newPage();
  await startPictureWorker(tab);
  const page = await context.newPage();
  await tab.close();
  const problems: string[] = [];
  page.on('pageerror', (error) => problems.push(String(error)));
  page.on('console', (message) => {
    if (['error', 'warning'].includes(message.type())) problems.push(message.text());
  });
  const cdp = await context.newCDPSession(page);
  mkdirSync('test-results', { recursive: true });
  return {
    context,
    page,
    problems,
    cdp,
    // Playwright has taps but no drags by touch: the DevTools protocol sends them.
    async drag([x1, y1], [x2, y2], { steps = 12, beforeEnd } = {}) {
      const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', x: number, y: number) =>
        cdp.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [{ x, y }] });
      await send('touchStart', x1, y1);
      for (let i = 1; i <= steps; i++) {
        await send('touchMove', x1 + ((x2 - x1) * i) / steps, y1 + ((y2 - y1) * i) / steps);
        await page.waitForTimeout(16);
      }
      await beforeEnd?.();
      await send('touchEnd', x2, y2);
    },
    shot: async (name) => void (await page.screenshot({ path: `test-results/${name}.png` })),
    close: () => browser.close(),
  };
}
