/*
 * Lists the publishers that pages can name as the source of their data. The labels are message
 * keys marked for translation, not finished text, so they still have to be translated where they
 * are shown.
 */
import type { MessageKey } from '@/i18n/MessageKey';
import { I18nMarker } from '@/i18n/translate';

import './sharedTexts';

/** A publisher of data, named with a link to its site. */
export interface DataSource {
  label: MessageKey;
  url: string;
}

/**
 * satisfies checks the entries against DataSource but keeps the exact keys, so a misspelt source
 * name fails to compile.
 */
export const DATA_SOURCES = {
  HKEX: { label: I18nMarker('HKEX'), url: 'https://www.hkex.com.hk' },
  HKEX_NEWS: { label: I18nMarker('HKEX news'), url: 'https://www.hkexnews.hk' },
  HSFC: { label: I18nMarker('HSFC'), url: 'https://www.sfc.hk' },
  CSDS: { label: I18nMarker('CSDS'), url: 'http://www.chinaclear.cn' },
  SSE: { label: I18nMarker('SSE'), url: 'https://www.sse.com.cn' },
  SZSE: { label: I18nMarker('SZSE'), url: 'https://www.szse.cn' },
  CSI: { label: I18nMarker('CSI'), url: 'https://www.csindex.com.cn' },
  CNI: { label: I18nMarker('CNI'), url: 'https://www.cnindex.com.cn' },
  HSI: { label: I18nMarker('HSI'), url: 'https://www.hsi.com.hk' },
} satisfies Record<string, DataSource>;
