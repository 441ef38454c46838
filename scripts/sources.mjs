// The source files and what each of them imports.
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';

export const SRC = resolve('src');
export const SAMPLE_SERVER = resolve('sample-server');

const IMPORT = /^\s*(?:import|export)\s+(type\s)?(?:[^'"();]*?\sfrom\s+)?['"]([^'"]+)['"]/gm;
const DYNAMIC_IMPORT = /import\(\s*['"]([^'"]+)['"]\s*\)/g;
const ENDINGS = ['', '.ts', '.vue', '.json', '/index.ts'];

export const listFiles = (folder) =>
  readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) return listFiles(path);
    return /\.(ts|vue)$/.test(entry.name) ? [path] : [];
  });

function resolveImport(file, target) {
  if (!target.startsWith('@/') && !target.startsWith('.')) return undefined;
  const path = target.startsWith('@/') ? join(SRC, target.slice(2)) : resolve(dirname(file), target);
  return ENDINGS.map((ending) => path + ending).find((name) => existsSync(name) && statSync(name).isFile());
}

export function readImports(file) {
  const text = readFileSync(file, 'utf8');
  const found = (target, kind) => ({ path: resolveImport(file, target), target, kind });
  return [
    ...[...text.matchAll(IMPORT)].map(([, type, target]) => found(target, type ? 'type' : 'static')),
    ...[...text.matchAll(DYNAMIC_IMPORT)].map(([, target]) => found(target, 'dynamic')),
  ].filter(({ path }) => path?.startsWith(SRC) || path?.startsWith(SAMPLE_SERVER));
}
