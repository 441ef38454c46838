import type { MessageKey } from '@/i18n/MessageKey';

export interface InfoLineProps {
  label: MessageKey;
  /** Of the label. */
  args?: Record<string, string | number>;
  value?: unknown;
  separator?: string;
  /** Left out when the value is missing or 0. */
  isOptional?: boolean;
  /** Keeps the row to itself among paired lines. */
  isWide?: boolean;
}
