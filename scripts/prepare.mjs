// Installs what is missing before `npm start` and, with --browser, before `npm test`.
import { execSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';

import { findChromium } from './chromium.mjs';

const run = (command) => execSync(command, { stdio: 'inherit' });

const INSTALLED_MARK = 'node_modules/.package-lock.json';
if (!existsSync(INSTALLED_MARK) || statSync(INSTALLED_MARK).mtimeMs < statSync('package-lock.json').mtimeMs) {
  run('npm ci --no-audit --no-fund');
}

if (process.argv.includes('--browser') && !findChromium()) {
  try {
    run('apt-get update -qq');
    run('apt-get install -y -qq chromium fonts-noto-cjk');
  } catch {
    // The sentence below says what to do.
  }
  if (!findChromium()) {
    console.error('The browser tests need Chromium: install it, or set CHROMIUM_PATH to its executable.');
    process.exit(1);
  }
}
