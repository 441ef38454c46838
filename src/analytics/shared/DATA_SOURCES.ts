import type { MessageKey } from '@/i18n/MessageKey';
import { I18nMarker } from '@/i18n/translate';

/** A publisher of data, named with a link to its site. */
export interface DataSource {
  label: MessageKey;
  url: string;
}

export const DATA_SOURCES = {
  CSDS: { label: I18nMarker('CSDS'), url: 'http://www.chinaclear.cn' },
  SSE: { label: I18nMarker('SSE'), url: 'https://www.sse.com.cn' },
  SZSE: { label: I18nMarker('SZSE'), url: 'https://www.szse.cn' },
} satisfies Record<string, DataSource>;
