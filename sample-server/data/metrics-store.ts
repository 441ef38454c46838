import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { mkdir, rename, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { HOT_METRICS_CONFIG } from '@/metrics/HOT_METRICS_CONFIG';

import { getToday } from './calendar';

const FOLDER = join(tmpdir(), 'zoviana-sample-server');

/** The texts of a module of the sample data and of all that it imports from there. */
function readSources(name: string, sources = new Map<string, string>()): Map<string, string> {
  if (sources.has(name)) return sources;
  const text = readFileSync(`sample-server/data/${name}.ts`, 'utf8');
  sources.set(name, text);
  for (const [, imported = ''] of text.matchAll(/from '\.\/([\w-]+)'/g)) readSources(imported, sources);
  return sources;
}

/** Changes with the day, the catalogue and everything that the values are made by. */
function getKey(): string {
  const hash = createHash('sha1').update(`${getToday()} ${JSON.stringify(HOT_METRICS_CONFIG)}`);
  for (const [, text] of readSources('hot-metrics')) hash.update(text);
  return hash.digest('hex').slice(0, 16);
}

const file = join(FOLDER, `metrics-${getKey()}.json`);

/** All hot metrics take half a minute to work out: what an earlier server found is still there. */
export function readStoredMetrics<T>(): Map<number, T> {
  try {
    return new Map(JSON.parse(readFileSync(file, 'utf8')) as [number, T][]);
  } catch {
    return new Map();
  }
}

export async function storeMetrics(metrics: Map<number, unknown>): Promise<void> {
  await mkdir(FOLDER, { recursive: true });
  // Another server may read it meanwhile.
  const draft = `${file}.${process.pid}`;
  await writeFile(draft, JSON.stringify([...metrics]));
  await rename(draft, file);
}
