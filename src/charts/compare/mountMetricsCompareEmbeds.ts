import { reportFailure } from '@/api/reportFailure';
import { EMBED_CLASS_NAMES } from '@/utils/postReferenceNames';

const INFO_ATTRIBUTE = 'zov-template-info';

const isDate = (text: string): boolean => !Number.isNaN(new Date(text).getTime());

async function mountChart(container: Element, info: readonly string[]): Promise<void> {
  const [templateId = '', startDate = '', endDate = '', granularity] = info;
  const { createMetricsCompareEmbedApp } = await import('./createMetricsCompareEmbedApp');
  // The article may have been left meanwhile.
  if (!container.isConnected) return;
  createMetricsCompareEmbedApp(templateId, startDate, endDate, granularity, false).mount(container);
}

/** Puts live charts in the places that the markup of an article keeps for them. */
export function mountMetricsCompareEmbeds(root: Element): void {
  for (const placeholder of root.querySelectorAll(`.${EMBED_CLASS_NAMES.metrics_compare}`)) {
    const info = (placeholder.getAttribute(INFO_ATTRIBUTE) ?? '').split('|');
    const [templateId, startDate, endDate] = info;
    if (!templateId || !startDate || !endDate || !isDate(startDate) || !isDate(endDate)) continue;
    const container = document.createElement('div');
    // The height of the article is known before its charts come.
    container.style.minHeight = '300px';
    placeholder.replaceWith(container);
    mountChart(container, info).catch(reportFailure);
  }
}
