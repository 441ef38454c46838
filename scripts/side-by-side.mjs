// Runs npm scripts side by side: node scripts/side-by-side.mjs types lint
// Each one's output comes when it has ended; a failure of one is a failure of all.
import { execFile } from 'node:child_process';

for (const name of process.argv.slice(2)) {
  const start = Date.now();
  execFile('npm', ['run', '--silent', name], { maxBuffer: Infinity }, (error, stdout, stderr) => {
    const seconds = Math.round((Date.now() - start) / 1000);
    console.log(`${stdout}${stderr}${error ? '✗' : '✓'} ${name} (${seconds} s)\n`);
    if (error) process.exitCode = 1;
  });
}
