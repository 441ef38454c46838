import type { AreaCode } from '@/constants';

const ZONES: Record<AreaCode, { name: string; fixedSince?: number; offset?: number }> = {
  // Both have had no summer time since then, which spares the costly look-up.
  cn: { name: 'Asia/Shanghai', fixedSince: Date.UTC(1991, 8, 15), offset: 480 },
  hk: { name: 'Asia/Hong_Kong', fixedSince: Date.UTC(1979, 9, 21), offset: 480 },
  us: { name: 'America/New_York' },
};

const HOUR_MS = 3_600_000;
/** Shorter than any summer time, so that no change can hide between equal ends. */
const BLOCK_HOURS = 14 * 24;
const MINUTE_MS = 60_000;

const formatters = new Map<string, Intl.DateTimeFormat>();
const offsets = new Map<string, number>();

function getFormatter(zone: string): Intl.DateTimeFormat {
  const known = formatters.get(zone);
  if (known) return known;
  const formatter = new Intl.DateTimeFormat('en-US', {
    timeZone: zone,
    hourCycle: 'h23',
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
  });
  formatters.set(zone, formatter);
  return formatter;
}

function readOffset(hour: number, zone: string): number {
  const key = `${zone} ${hour}`;
  const known = offsets.get(key);
  if (known !== undefined) return known;
  const time = hour * HOUR_MS;
  const parts = Object.fromEntries(
    getFormatter(zone)
      .formatToParts(time)
      .map(({ type, value }) => [type, Number(value)]),
  ) as Record<'year' | 'month' | 'day' | 'hour' | 'minute', number>;
  const wallTime = Date.UTC(parts.year, parts.month - 1, parts.day, parts.hour, parts.minute);
  const offset = Math.round((wallTime - time) / MINUTE_MS);
  offsets.set(key, offset);
  return offset;
}

/** Minutes by which the area's clock is ahead of UTC at an instant. */
export function getAreaOffset(time: number, areaCode: AreaCode): number {
  const { name, fixedSince, offset } = ZONES[areaCode] ?? ZONES.cn;
  if (offset !== undefined && fixedSince !== undefined && time >= fixedSince) return offset;
  if (Number.isNaN(time)) return 0;
  const hour = Math.floor(time / HOUR_MS);
  const blockStart = Math.floor(hour / BLOCK_HOURS) * BLOCK_HOURS;
  const startOffset = readOffset(blockStart, name);
  return startOffset === readOffset(blockStart + BLOCK_HOURS, name) ? startOffset : readOffset(hour, name);
}

/** The same for a time on the area's clock, given as if it were UTC. */
export function getWallOffset(wallTime: number, areaCode: AreaCode): number {
  const guess = getAreaOffset(wallTime - getAreaOffset(wallTime, areaCode) * MINUTE_MS, areaCode);
  return getAreaOffset(wallTime - guess * MINUTE_MS, areaCode);
}
