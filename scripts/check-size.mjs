// Counts the files that travel until a ranking shows its first row, and fails over the budget.
import { openRanking, startShippedBuild } from './shippedBuild.mjs';

const BUDGET = { files: 27, kB: 307 };

const { openPhone, close } = await startShippedBuild();
const { page, devTools } = await openPhone();

const files = new Map();
await devTools.send('Network.enable');
devTools.on('Network.responseReceived', ({ requestId, response }) => {
  const [, file] = /\/assets\/(.+)/.exec(response.url) ?? [];
  if (file) files.set(requestId, { file, kB: 0 });
});
devTools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
  const entry = files.get(requestId);
  if (entry) entry.kB = encodedDataLength / 1024;
});
await openRanking(page);
const loaded = [...files.values()].filter(({ kB }) => kB);
await close();

for (const { file, kB } of loaded.sort((a, b) => b.kB - a.kB)) console.log(`${kB.toFixed(1).padStart(8)} kB  ${file}`);
const sums = { files: loaded.length, kB: Math.round(loaded.reduce((sum, { kB }) => sum + kB, 0)) };
console.log(`until the first row: ${sums.kB} kB in ${sums.files} files (budget: ${BUDGET.kB} kB in ${BUDGET.files})`);
if (sums.files > BUDGET.files || sums.kB > BUDGET.kB) process.exitCode = 1;
