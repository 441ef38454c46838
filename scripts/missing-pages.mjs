// Lists the pages of the phone app that are still missing. phone-pages.txt names all that it shall have.
import { readFileSync } from 'node:fs';

import vue from '@vitejs/plugin-vue';
import { runnerImport } from 'vite';

// `npm run pages:missing | head` reads only the first lines.
process.stdout.on('error', () => process.exit());

const PAGES = new URL('phone-pages.txt', import.meta.url);

const load = async (path) => {
  const alias = { '@': `${process.cwd()}/src` };
  return (await runnerImport(path, { configFile: false, resolve: { alias }, plugins: [vue()] })).module;
};

const { viewRouteTrees } = await load('/src/app/viewRoutes.ts');

const listPages = ({ name, children = [] }, parent) => {
  const fullName = parent ? `${parent}.${name}` : name;
  return [fullName, ...children.flatMap((child) => listPages(child, fullName))];
};
const built = new Set(viewRouteTrees.flatMap((tree) => listPages(tree)));

const wanted = readFileSync(PAGES, 'utf8').trim().split('\n');
const missing = wanted.filter((name) => !built.has(name));
if (missing.length) console.log(missing.join('\n'));
console.log(`${missing.length} of ${wanted.length} pages are missing`);
