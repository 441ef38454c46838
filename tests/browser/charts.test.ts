import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest';

import type { Phone } from './browser';
import { openPhone } from './browser';

let phone: Phone;

beforeAll(async () => (phone = await openPhone()));
afterAll(() => phone.close());

const getCanvas = (sample: string) => phone.page.locator(`[data-sample="${sample}"] canvas`);

async function openSamples(name: string): Promise<void> {
  await phone.page.goto(`/dev/gallery/${name}`);
  await phone.page.waitForSelector('[data-sample] canvas');
  await phone.page.waitForLoadState('networkidle');
}

async function getBox(sample: string) {
  const canvas = getCanvas(sample);
  await canvas.scrollIntoViewIfNeeded();
  const box = await canvas.boundingBox();
  if (!box) throw new Error(`The canvas of "${sample}" is not shown.`);
  return box;
}

/** Touches a chart at a share of its width. */
async function touch(sample: string, share: number): Promise<number> {
  const { x, y, width, height } = await getBox(sample);
  const offset = Math.round(width * share);
  await phone.page.touchscreen.tap(x + offset, y + height / 2);
  return offset;
}

/** The columns, in CSS pixels, in which a strip of the canvas holds dark pixels. */
const getDarkColumns = (sample: string, top: number, bottom: number, share: number): Promise<number[]> =>
  getCanvas(sample).evaluate(
    (element, [from, to, least]) => {
      const canvas = element as HTMLCanvasElement;
      const scale = canvas.width / canvas.clientWidth;
      const [start, end] = [from, to].map((y) => Math.round((y < 0 ? canvas.clientHeight + y : y) * scale)) as [
        number,
        number,
      ];
      const rows = end - start;
      const { data } = canvas.getContext('2d')!.getImageData(0, start, canvas.width, rows);
      const columns = new Set<number>();
      for (let x = 0; x < canvas.width; x++) {
        let dark = 0;
        for (let y = 0; y < rows; y++) {
          const pixel = (y * canvas.width + x) * 4;
          const opacity = data[pixel + 3]! / 255;
          if (data[pixel]! * opacity + 255 * (1 - opacity) < 170) dark++;
        }
        if (dark > rows * least) columns.add(Math.floor(x / scale));
      }
      return [...columns];
    },
    [top, bottom, share] as const,
  );

/** Neighbouring columns belong to one text. */
const getTextWidths = (columns: number[]): number[] =>
  columns
    .reduce<number[][]>((texts, column) => {
      const last = texts[texts.length - 1];
      if (last && column - last[last.length - 1]! < 5) last.push(column);
      else texts.push([column]);
      return texts;
    }, [])
    .map((text) => text[text.length - 1]! - text[0]!);

describe('charts of a phone', () => {
  beforeEach(() => openSamples('TimeCharts'));

  it('writes dates that do not touch', async () => {
    await getBox('20 years of days');
    const getWidths = async () => getTextWidths(await getDarkColumns('20 years of days', -12, -1, 0));
    await expect.poll(async () => (await getWidths()).length).toBeGreaterThan(3);
    expect(Math.max(...(await getWidths()))).toBeLessThan(70);
  });

  it('draws a line at the finger and the values beside the touched chart only', async () => {
    const tooltip = (sample: string) => phone.page.locator(`[data-sample="${sample}"] .zov-chart-tooltip`);
    const offset = await touch('20 years of days', 0.3);
    const isLineAtFinger = async () =>
      (await getDarkColumns('20 years of days', 80, 180, 0.8)).some((column) => Math.abs(column - offset) <= 1);
    await expect.poll(isLineAtFinger).toBe(true);
    expect(await tooltip('20 years of days').innerText()).toContain('融资余额');

    const [chart, box] = [await getBox('20 years of days'), await tooltip('20 years of days').boundingBox()];
    expect(Math.round(box!.x + box!.width)).toBe(Math.round(chart.x + chart.width));

    await touch('bars and a line', 0.7);
    await expect.poll(() => tooltip('20 years of days').count()).toBe(0);
    expect(Math.round((await tooltip('bars and a line').boundingBox())!.x)).toBe(
      Math.round((await getBox('bars and a line')).x),
    );
  });

  it('draws a chart again that left the document, as slides do, before it had taken its new size', async () => {
    const sample = 'bars and a line';
    await getCanvas(sample).evaluate(async ({ parentElement: box }) => {
      const place = box!.parentElement!;
      box!.style.height = '200px';
      await new Promise((resolve) => new ResizeObserver(resolve).observe(box!));
      box!.remove();
      await new Promise(requestAnimationFrame);
      place.append(box!);
    });
    await touch(sample, 0.7);
    await expect.poll(() => phone.page.locator(`[data-sample="${sample}"] .zov-chart-tooltip`).count()).toBe(1);
  });
});

describe('landscape view', () => {
  it('takes a chart to the full size and back to its place', async () => {
    await openSamples('ValuationCharts');
    const before = await getBox('usual');
    await phone.page.locator('[data-sample="usual"] .zov-btn-expand-landscape').tap();
    const expanded = phone.page.locator('ion-modal.zov-landscape canvas');
    await expect.poll(async () => (await expanded.boundingBox())?.height ?? 0).toBeGreaterThan(500);
    await expect.poll(() => expanded.evaluate((canvas) => (canvas as HTMLCanvasElement).width)).toBeGreaterThan(0);

    await phone.page.locator('ion-modal.zov-landscape ion-button').tap();
    await expect.poll(() => getCanvas('usual').count()).toBe(1);
    const { width, height } = before;
    await expect.poll(() => getBox('usual')).toMatchObject({ width, height });
    await expect.poll(async () => (await getDarkColumns('usual', 60, 200, 0)).length).toBeGreaterThan(100);
  });
});
