export function formatBadgeCount(count: number, limit = 99, emptyWhenZero = false): string {
  if (emptyWhenZero && count === 0) return '';
  return count > limit ? `${limit}+` : String(count);
}
