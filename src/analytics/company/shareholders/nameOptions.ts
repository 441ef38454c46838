import type { MessageKey } from '@/i18n/MessageKey';
import { $t } from '@/i18n/translate';
import type { Option } from '@/ui/Option';

/** Everybody first, then each name in the order of its first appearance. */
export const getNameOptions = (names: readonly (string | undefined)[], everybody: MessageKey): Option<string>[] => [
  { value: '', text: $t(everybody) },
  ...[...new Set(names)].flatMap((name) => (name ? [{ value: name, text: name }] : [])),
];
