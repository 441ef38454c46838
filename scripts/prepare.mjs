// Installs what is missing before `npm start` and, with --browser, before `npm test`.
import { execSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

import { findChromium } from './chromium.mjs';

const run = (command) => execSync(command, { stdio: 'inherit' });

const readPackages = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {});

/** Compares versions, not file times: those change when the folder is copied. */
function isInstalled() {
  const installed = readPackages('node_modules/.package-lock.json');
  return Object.entries(readPackages('package-lock.json')).every(
    ([path, { version, optional, devOptional }]) =>
      !path || (installed[path] ? installed[path].version === version : optional || devOptional),
  );
}

if (!isInstalled()) run('npm ci --no-audit --no-fund --loglevel=error');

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
