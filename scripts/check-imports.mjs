// Checks the import direction of the layers (docs/architecture.md) and refuses import circles.
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';

const SRC = resolve('src');

/** From the lowest to the highest: a folder imports only from itself and from those before it. */
const LAYERS = [
  'constants',
  'platform',
  'i18n',
  'utils',
  'format',
  'api',
  'router',
  'fs',
  'metrics',
  'ui',
  'user',
  'pages',
  'components',
  'tables',
  'charts',
];
const FEATURES = ['account', 'followed', 'user-centre', 'analytics', 'posts', 'community', 'notifications'];
/** Parts of features that other features may use; everything else is reached by route name only. */
const SHARED_FEATURES = ['followed', 'posts', 'community', 'notifications', 'analytics/shared', 'analytics/detail'];
const TOP = ['dev', 'app'];

const IMPORT = /^\s*(?:import|export)\s+(type\s)?(?:[^'"();]*?\sfrom\s+)?['"]([^'"]+)['"]/gm;
const DYNAMIC_IMPORT = /import\(\s*['"]([^'"]+)['"]\s*\)/g;
const ENDINGS = ['', '.ts', '.vue', '.json', '/index.ts'];

const listFiles = (folder) =>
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

function readImports(file) {
  const text = readFileSync(file, 'utf8');
  const found = (target, kind) => ({ path: resolveImport(file, target), target, kind });
  return [
    ...[...text.matchAll(IMPORT)].map(([, type, target]) => found(target, type ? 'type' : 'static')),
    ...[...text.matchAll(DYNAMIC_IMPORT)].map(([, target]) => found(target, 'dynamic')),
  ].filter(({ path }) => path?.startsWith(SRC));
}

function getArea(file) {
  const [first, second] = relative(SRC, file).split('/');
  return first === 'analytics' ? `analytics/${second}` : first;
}

function isAllowed(from, to) {
  if (from === to || from === 'app') return true;
  if (TOP.includes(to)) return false;
  const isFeature = (area) => FEATURES.includes(area.split('/')[0]);
  if (from === 'dev') return true;
  if (isFeature(from)) return !isFeature(to) || SHARED_FEATURES.includes(to);
  return LAYERS.includes(to) && LAYERS.indexOf(to) < LAYERS.indexOf(from);
}

/** Strongly connected groups of more than one file (Tarjan). */
function findCircles(graph) {
  const indexes = new Map();
  const lows = new Map();
  const stack = [];
  const circles = [];
  const visit = (node) => {
    indexes.set(node, indexes.size);
    lows.set(node, indexes.get(node));
    stack.push(node);
    for (const next of graph.get(node) ?? []) {
      if (!indexes.has(next)) visit(next);
      if (stack.includes(next)) lows.set(node, Math.min(lows.get(node), lows.get(next)));
    }
    if (lows.get(node) !== indexes.get(node)) return;
    const group = stack.splice(stack.indexOf(node));
    if (group.length > 1) circles.push(group);
  };
  for (const node of graph.keys()) if (!indexes.has(node)) visit(node);
  return circles;
}

const files = listFiles(SRC);
const problems = [];
const graph = new Map();
for (const file of files) {
  const imports = readImports(file);
  for (const { path, target } of imports) {
    const [from, to] = [getArea(file), getArea(path)];
    if (!isAllowed(from, to)) problems.push(`${relative('.', file)} (${from}) must not import ${target} (${to})`);
  }
  graph.set(file, new Set(imports.filter(({ kind }) => kind === 'static').map(({ path }) => path)));
}
for (const circle of findCircles(graph)) {
  problems.push(`import circle: ${circle.map((file) => relative('.', file)).join(' -> ')}`);
}

if (problems.length) {
  console.error(problems.join('\n'));
  process.exit(1);
}
console.log(`imports of ${files.length} files follow the layers`);
