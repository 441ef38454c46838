// Checks the import direction of the layers (docs/architecture.md) and refuses import circles.
import { relative } from 'node:path';

import { listFiles, readImports, SAMPLE_SERVER, SRC } from './sources.mjs';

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
  'updates',
  'user',
  'pages',
  'components',
  'tables',
  'charts',
];
const FEATURES = ['account', 'followed', 'user-centre', 'analytics', 'posts', 'community', 'notifications'];
/** Parts of features that other features may use; everything else is reached by route name only. */
const SHARED_FEATURES = [
  'account',
  'followed',
  'posts',
  'community',
  'notifications',
  'analytics/shared',
  'analytics/detail',
];
const TOP = ['dev', 'app', 'sample-server'];

function getArea(file) {
  if (file.startsWith(SAMPLE_SERVER)) return 'sample-server';
  const [first, second] = relative(SRC, file).split('/');
  return first === 'analytics' ? `analytics/${second}` : first;
}

function isAllowed(from, to) {
  if (from === to || from === 'app') return true;
  if (TOP.includes(to)) return false;
  const isFeature = (area) => FEATURES.includes(area.split('/')[0]);
  if (TOP.includes(from)) return true;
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

const files = [SRC, SAMPLE_SERVER].flatMap(listFiles);
const problems = [];
const graph = new Map();
for (const file of files) {
  const imports = readImports(file);
  for (const { path, target } of imports) {
    const [from, to] = [getArea(file), getArea(path)];
    if (!isAllowed(from, to)) problems.push(`${relative('.', file)} (${from}) must not import ${target} (${to})`);
  }
  graph.set(file, new Set(imports.filter(({ kind }) => kind !== 'dynamic').map(({ path }) => path)));
}
for (const circle of findCircles(graph)) {
  problems.push(`import circle: ${circle.map((file) => relative('.', file)).join(' -> ')}`);
}

if (problems.length) {
  console.error(problems.join('\n'));
  process.exit(1);
}
console.log(`imports of ${files.length} files follow the layers`);
