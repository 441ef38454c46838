import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { mkdir, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

import { HOT_METRICS_CONFIG } from '@/metrics/HOT_METRICS_CONFIG';

import { getToday } from './calendar';

const FOLDER = 'node_modules/.cache/sample-server';
const SOURCES = 'sample-server/data';

/** Changes with the day, the catalogue and everything that the values are made by. */
function getKey(): string {
  const hash = createHash('sha1').update(`${getToday()} ${JSON.stringify(HOT_METRICS_CONFIG)}`);
  for (const name of readdirSync(SOURCES).sort()) hash.update(readFileSync(join(SOURCES, name)));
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
