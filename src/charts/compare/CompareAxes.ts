import type { DisplayType } from '@/constants';
import { $t } from '@/i18n/translate';

import { createValueAxis } from '../chartAxisPresets';
import type { ChartScaleOptions } from '../core/types';

interface CompareAxis {
  id: string;
  displayType?: DisplayType;
  /** Names of the series on it. */
  titles: string[];
  options: ChartScaleOptions;
}

const FONT = { size: 10 };
/** More would run beyond the height of a chart. */
const MAX_TITLE_LENGTH = 16;

const shorten = (title = ''): string =>
  title.length > MAX_TITLE_LENGTH ? `${title.slice(0, MAX_TITLE_LENGTH - 1)}…` : title;

/** Series with one kind of value share an axis; the first axis stands at the left. */
export class CompareAxes {
  private readonly axes: CompareAxis[] = [];

  /** The axis of a series: made for it, or joined by it. */
  join(key: string, displayType: DisplayType | undefined, title: string, color: string): string {
    const shared = this.axes.find((axis) => axis.displayType === displayType);
    const id = `yAxis-${key}-${displayType}`;
    if (shared) {
      if (shared.id !== id && !shared.titles.includes(title)) shared.titles.push(title);
      return shared.id;
    }
    const base = createValueAxis({
      position: this.axes.length ? 'right' : 'left',
      displayType,
      trimZeroPoints: true,
    });
    const options = {
      ...base,
      axis: 'y',
      displayType,
      title: { display: true, color, font: FONT },
      ticks: { ...base.ticks, color, font: FONT },
    } as const;
    this.axes.push({ id, displayType, titles: [title], options });
    return id;
  }

  /** What names the axis in the labels of its series; nothing where it has one series. */
  getSharedTitle(id: string | undefined): string | undefined {
    const index = this.axes.findIndex((axis) => axis.id === id);
    if ((this.axes[index]?.titles.length ?? 0) < 2) return undefined;
    return index ? $t('right {number}', { number: index }) : $t('left {number}', { number: 1 });
  }

  setBeginAtZero(id: string | undefined, beginAtZero: boolean): void {
    const axis = this.axes.find((other) => other.id === id);
    if (axis) axis.options.beginAtZero = beginAtZero;
  }

  getScales(): Record<string, ChartScaleOptions> {
    return Object.fromEntries(
      this.axes.map(({ id, titles, options }) => [
        id,
        { ...options, title: { ...options.title, text: this.getSharedTitle(id) ?? shorten(titles[0]) } },
      ]),
    );
  }
}
