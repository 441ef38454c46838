// All styles reach the same page: a class that two files style looks different once both are loaded.
import { readdirSync, readFileSync } from 'node:fs';
import { join, relative } from 'node:path';

import { SRC } from './sources.mjs';

const COMMENTS_AND_ARGUMENTS = /\/\*[\s\S]*?\*\/|\([^()]*\)/g;
const SELECTORS = /([^{}]+)\{/g;
const CLASS = /^\.[\w-]+$/;

const files = readdirSync(SRC, { recursive: true }).filter((file) => /\.(css|vue)$/.test(file));
const owners = new Map();
for (const file of files) {
  const text = readFileSync(join(SRC, file), 'utf8');
  const styles = file.endsWith('.css') ? text : (/<style>([\s\S]*)<\/style>/.exec(text)?.[1] ?? '');
  const selectors = [...styles.replace(COMMENTS_AND_ARGUMENTS, '').matchAll(SELECTORS)].flatMap(([, list]) =>
    list.split(',').map((selector) => selector.trim()),
  );
  for (const name of new Set(selectors.filter((selector) => CLASS.test(selector))))
    owners.set(name, [...(owners.get(name) ?? []), relative('.', join(SRC, file))]);
}

const shared = [...owners].filter(([, places]) => places.length > 1);
for (const [name, places] of shared) console.error(`${name} is styled by ${places.join(' and ')}`);
if (shared.length) process.exitCode = 1;
else console.log(`${owners.size} classes are styled in one place each`);
