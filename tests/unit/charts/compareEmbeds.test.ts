import { expect, it, vi } from 'vitest';
import { defineComponent, h } from 'vue';

import { mountMetricsCompareEmbeds } from '@/charts/compare/mountMetricsCompareEmbeds';
import { releaseEmbeddedApps } from '@/ui/embeddedApps';

vi.mock('@/charts/compare/MetricsCompareEmbedChart.vue', () => ({
  default: defineComponent({
    props: { templateId: String, startDate: Date, endDate: Date, granularity: { type: String, default: 'q' } },
    setup: ({ templateId, startDate, endDate, granularity }) => {
      const texts = [templateId, startDate?.getFullYear(), endDate?.getFullYear(), granularity];
      return () => h('i', texts.join());
    },
  }),
}));

const embed = (info: string) => `<div class="zov-metrics-compare-chart" zov-template-info="${info}"></div>`;

it('puts a chart of its own in each complete place of an article, and ends them with it', async () => {
  document.body.innerHTML =
    `<article>${embed('t|2020-03-01T00:00:00Z|2021-03-01T00:00:00Z|hy')}` +
    `<blockquote>${embed('t|Sun Mar 06 2022 08:00:00 GMT+0800|2023-03-01')}</blockquote>` +
    `${embed('t||2023-03-01|q')}${embed('t|never|2023-03-01|q')}<p>text</p></article>`;
  const article = document.querySelector('article') as HTMLElement;
  mountMetricsCompareEmbeds(article);
  await vi.waitFor(() => expect(article.querySelectorAll('i')).toHaveLength(2));
  expect([...article.querySelectorAll('i')].map(({ textContent }) => textContent)).toEqual([
    't,2020,2021,hy',
    't,2022,2023,q',
  ]);
  expect(article.querySelector('blockquote i')).toBeTruthy();
  expect(article.querySelectorAll('.zov-metrics-compare-chart')).toHaveLength(2);

  releaseEmbeddedApps(article);
  expect(article.textContent).toBe('text');
});
