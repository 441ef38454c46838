// Prints what the first visit downloads and fails over the budget.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

const BUDGET_KB = { script: 200, style: 40 };
const DIST = 'dist';

const getSize = (file) => gzipSync(readFileSync(join(DIST, file))).length / 1024;
const html = readFileSync(join(DIST, 'index.html'), 'utf8');
const first = [...html.matchAll(/(?:src|href)="\/?([^"]+\.(?:js|css))"/g)].map(([, file]) => file);
const assets = readdirSync(join(DIST, 'assets')).filter((file) => /\.(js|css)$/.test(file));
const total = assets.reduce((sum, file) => sum + getSize(join('assets', file)), 0);

const sizes = { script: 0, style: 0 };
for (const file of new Set(first)) {
  const size = getSize(file);
  sizes[file.endsWith('.css') ? 'style' : 'script'] += size;
  console.log(`${size.toFixed(1).padStart(8)} kB  ${file}`);
}
console.log(`first load: ${sizes.script.toFixed(0)} kB script, ${sizes.style.toFixed(0)} kB style (gzip)`);
console.log(`whole app: ${total.toFixed(0)} kB in ${assets.length} files`);

for (const [kind, budget] of Object.entries(BUDGET_KB)) {
  if (sizes[kind] > budget) {
    console.error(`The first load holds ${sizes[kind].toFixed(0)} kB of ${kind}, the budget is ${budget} kB.`);
    process.exitCode = 1;
  }
}
