import type { MessageKey } from '@/i18n/MessageKey';
import { $t } from '@/i18n/translate';
import type { Option } from '@/ui/Option';

/**
 * Everybody first, then each name in the order of its first appearance. The chosen one stays among others, also in a
 * period that lacks it: the list is still narrowed to it.
 */
export function getNameOptions(
  names: readonly (string | undefined)[],
  everybody: MessageKey,
  chosen: string,
): Option<string>[] {
  const offered = new Set(names.some(Boolean) ? [...names, chosen] : []);
  return [
    { value: '', text: $t(everybody) },
    ...[...offered].flatMap((name) => (name ? [{ value: name, text: name }] : [])),
  ];
}
