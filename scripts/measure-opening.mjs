// Measures what a user waits for: the first row after a cold start, and a company's charts after a tap on a search result.
import { openRanking, startShippedBuild } from './shippedBuild.mjs';

const RUNS = 5;
const SLOW_NETWORK = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 100_000 };

const { openPhone, close } = await startShippedBuild();

/** From a cold start on a slow network to the first row of a ranking. */
async function measureStart(slowdown) {
  const { context, page, devTools } = await openPhone();
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await devTools.send('Network.enable');
  await devTools.send('Network.emulateNetworkConditions', SLOW_NETWORK);
  const time = await openRanking(page);
  await context.close();
  return time;
}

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

async function measureCompany(slowdown) {
  const { context, page, devTools } = await openPhone();
  await page.addInitScript(watchCharts);
  await page.goto('/analytics', { waitUntil: 'networkidle' });
  await page.getByRole('button', { name: '搜索', exact: true }).tap();
  await page.locator('ion-searchbar input').fill('699001');
  const result = page.locator('.zov-search-list button');
  await result.waitFor();
  await page.waitForTimeout(500);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await result.tap();
  await page.waitForFunction(() => window.paintedAt);
  const time = await page.evaluate(() => window.paintedAt - window.tappedAt);
  await context.close();
  return time;
}

const CASES = [
  { name: 'first row, phone (CPU 4 times slower, 1.6 Mbit/s)', measure: measureStart, slowdown: 4, aimMs: 3500 },
  { name: 'company, desktop', measure: measureCompany, slowdown: 1, aimMs: 1000 },
  { name: 'company, phone (CPU 4 times slower)', measure: measureCompany, slowdown: 4, aimMs: 2500 },
];

for (const { name, measure, slowdown, aimMs } of CASES) {
  const times = [];
  for (let run = 0; run < RUNS; run++) times.push(await measure(slowdown));
  const median = times.sort((a, b) => a - b)[Math.floor(RUNS / 2)];
  const all = times.map((time) => time.toFixed(0)).join(', ');
  console.log(`${name}: ${median.toFixed(0)} ms, aim ${aimMs} ms (${all})`);
  if (median > aimMs) process.exitCode = 1;
}
await close();
