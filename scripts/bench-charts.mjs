// Measures the charts in Chromium: node scripts/bench-charts.mjs
import { chromium } from 'playwright-core';
import { createServer } from 'vite';

import { findChromium } from './chromium.mjs';

const PAGE = '<!doctype html><body style="width: 390px"></body>';

const server = await createServer({ server: { port: 0, strictPort: false, hmr: false }, logLevel: 'error' });
await server.listen();
const browser = await chromium.launch({ executablePath: findChromium() });
try {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 3 });
  page.on('pageerror', (error) => console.error(String(error)));
  const url = `${server.resolvedUrls.local[0]}bench`;
  await page.route(url, (route) => route.fulfill({ contentType: 'text/html', body: PAGE }));
  await page.goto(url);
  await page.addScriptTag({
    type: 'module',
    content: "import * as bench from '/src/dev/benchCharts.ts'; window.bench = bench;",
  });
  await page.waitForFunction('window.bench', undefined, { timeout: 120_000 });

  for (const [kind, name] of [
    ['valuation', 'Four valuation charts over 10 years'],
    ['time', 'Four dated charts of 3 series with 520 points'],
  ]) {
    const { bare, own } = await page.evaluate(`bench.compareWithLibrary('${kind}')`);
    const ratio = (own / bare).toFixed(2);
    console.log(`${name}: ${own.toFixed(1)} ms, the library alone ${bare.toFixed(1)} ms; ratio ${ratio} (aim 1.5)`);
  }

  const cdp = await page.context().newCDPSession(page);
  for (const rate of [1, 4]) {
    await cdp.send('Emulation.setCPUThrottlingRate', { rate });
    const milliseconds = await page.evaluate('bench.followFinger()');
    console.log(`A move of the finger over 20 years of days, CPU slowed ${rate} times: ${milliseconds.toFixed(1)} ms`);
  }
} finally {
  await browser.close();
  await server.close();
}
