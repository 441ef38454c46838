// Runs npm scripts side by side: node scripts/side-by-side.mjs types lint
// Each one's output comes when it has ended, that of the failed ones last of all; a failure of one is a failure of all.
import { execFile } from 'node:child_process';

const run = (name) =>
  new Promise((resolve) => {
    const start = Date.now();
    execFile('npm', ['run', '--silent', name], { maxBuffer: Infinity }, (error, stdout, stderr) => {
      const seconds = Math.round((Date.now() - start) / 1000);
      const report = `${stdout}${stderr}${error ? '✗' : '✓'} ${name} (${seconds} s)\n`;
      if (!error) console.log(report);
      resolve(error && report);
    });
  });

const failures = (await Promise.all(process.argv.slice(2).map(run))).filter(Boolean);
for (const report of failures) console.log(report);
if (failures.length) process.exitCode = 1;
