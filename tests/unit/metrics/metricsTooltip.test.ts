import { afterEach, describe, expect, it, vi } from 'vitest';

import { METRICS_DESCRIPTIONS } from '@/metrics/METRICS_DESCRIPTIONS';
import { metricsTooltip } from '@/metrics/metricsTooltip';
import { findMessage } from '@/i18n/catalogue';

const platform = vi.hoisted(() => ({ isNative: false }));
vi.mock('@/platform/isNativePlatform', () => ({ isNativePlatform: () => platform.isNative }));
afterEach(() => void (platform.isNative = false));

const $t = (key?: string | null) => key ?? '';
const getTooltip = (table: string, field: string, formula?: string, contextLabel?: string) =>
  metricsTooltip.getTooltip(table, field, formula, contextLabel, { $t });

const FORMULA = '[@End].[Net profit] || 0';
const RENDERED = '<small>@End</small>.<strong>Net profit</strong>';

describe('METRICS_DESCRIPTIONS', () => {
  it('describe 98 metrics', () => {
    const counts = Object.entries(METRICS_DESCRIPTIONS).map(([table, rows]) => [table, Object.keys(rows ?? {}).length]);
    expect(Object.fromEntries(counts)).toEqual({
      ps: 10,
      bs: 32,
      cfs: 2,
      m: 16,
      pm: 16,
      hm: 12,
      fs_a: 0,
      fm_hm: 10,
      fc_hm: 0,
    });
  });

  it('have a Chinese text for every description and link, and a title for every link', () => {
    const texts = Object.values(METRICS_DESCRIPTIONS).flatMap((rows) =>
      Object.values(rows ?? {}).flatMap((entry) => {
        expect(entry?.titles?.length).toBe(entry?.urls?.length);
        return [entry?.description ?? [], entry?.titles ?? []].flat();
      }),
    );
    expect([...new Set(texts)].filter((text) => !/[\u4e00-\u9fff]/.test(findMessage(text) ?? ''))).toEqual([]);
  });

  it('share one record between the tables of a metric', () => {
    const { ps, bs, m } = METRICS_DESCRIPTIONS;
    expect(bs?.['car']).toBe(m?.['car']);
    expect(ps?.['wroe']).toBe(m?.['wroe']);
  });
});

describe('metricsTooltip', () => {
  it('shows the formula above the description where the metric asks for it', () => {
    const description = METRICS_DESCRIPTIONS['m']?.['fcf']?.description;
    expect(getTooltip('m', 'fcf', FORMULA)).toBe(`${RENDERED}<div class="mt-3">${description}</div>`);
    expect(getTooltip('m', 'fcf')).toBe(description);
    expect(getTooltip('pm', 'dyr', FORMULA)).toBe(METRICS_DESCRIPTIONS['pm']?.['dyr']?.description);
  });

  it('renders formulas of metrics without a description', () => {
    expect(getTooltip('ps', 'np', FORMULA)).toBe(RENDERED);
    expect(getTooltip('ps', 'np', '[marketCap]/([@End].[A]+[@Start].[B])', 'income')).toBe(
      'marketCap / (<small>@End</small>.<strong>A(income)</strong> + <small>@Start</small>.<strong>B(income)</strong>)',
    );
    expect(getTooltip('ps', 'np')).toBeUndefined();
    expect(getTooltip('unknown', 'np')).toBeUndefined();
  });

  it('links help articles, with the host of the site where the app has another', () => {
    const link = (host: string) =>
      `${RENDERED}<div class="mt-3">Please refer to wiki for more: ` +
      `<a href="${host}/wiki/roe" target="_blank">Detail of ROE</a></div>`;
    expect(getTooltip('m', 'roe', FORMULA)).toBe(link(''));
    expect(getTooltip('m', 'roic')).toMatch(/ebit<\/a>, <a|tax<\/a>, <a/);
    platform.isNative = true;
    expect(getTooltip('m', 'roe', FORMULA)).toBe(link('https://www.zoviana.example'));
    expect(getTooltip('pm', 'pb')).toContain('href="https://www.zoviana.example/wiki/pb"');
  });
});
