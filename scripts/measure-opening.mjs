// Measures how long a company takes to open: from the tap on a search result to its four drawn charts.
import { chromium, devices } from 'playwright-core';
import { preview } from 'vite';

import { CHROMIUM_ARGS, findChromium } from './chromium.mjs';

const RUNS = 5;
const CASES = [
  { name: 'desktop', slowdown: 1, aimMs: 1000 },
  { name: 'phone (CPU 4 times slower)', slowdown: 4, aimMs: 2500 },
];

/** Runs in the page: from each tap on, tells when four canvases have been painted. */
function watchCharts() {
  const drawn = new Set();
  const { stroke } = CanvasRenderingContext2D.prototype;
  CanvasRenderingContext2D.prototype.stroke = function (...path) {
    drawn.add(this.canvas);
    if (drawn.size === 4) requestAnimationFrame(() => setTimeout(() => (window.paintedAt ??= performance.now())));
    return stroke.apply(this, path);
  };
  const start = ({ timeStamp }) => {
    drawn.clear();
    Object.assign(window, { tappedAt: timeStamp, paintedAt: undefined });
  };
  addEventListener('pointerdown', start, { capture: true });
}

async function measure(browser, baseURL, slowdown) {
  const context = await browser.newContext({ ...devices['iPhone 13'], baseURL, locale: 'zh-CN' });
  const page = await context.newPage();
  await page.addInitScript(watchCharts);
  await page.goto('/', { waitUntil: 'networkidle' });
  await page.getByRole('button', { name: '搜索', exact: true }).tap();
  await page.locator('ion-searchbar input').fill('699001');
  const result = page.locator('.zov-search-list button');
  await result.waitFor();
  await page.waitForTimeout(500);
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await result.tap();
  await page.waitForFunction(() => window.paintedAt);
  const time = await page.evaluate(() => window.paintedAt - window.tappedAt);
  await context.close();
  return time;
}

const server = await preview({ preview: { port: 0 }, logLevel: 'warn' });
const browser = await chromium.launch({ executablePath: findChromium(), args: CHROMIUM_ARGS });
for (const { name, slowdown, aimMs } of CASES) {
  const times = [];
  for (let run = 0; run < RUNS; run++) times.push(await measure(browser, server.resolvedUrls.local[0], slowdown));
  const median = times.sort((a, b) => a - b)[Math.floor(RUNS / 2)];
  const all = times.map((time) => time.toFixed(0)).join(', ');
  console.log(`${name}: ${median.toFixed(0)} ms, aim ${aimMs} ms (${all})`);
  if (median > aimMs) process.exitCode = 1;
}
await browser.close();
await server.close();
