/*
 * Defines the colours and base styles of datasets. A colour given as a number is looked up in the
 * palette, then turned into four shades by the alphas of the style; the factories in DATASET_TYPE
 * join these to the fixed fields of a line, an area or a bar.
 */
import { ColorUtil } from '@/utils/ColorUtil';

import type { ChartDataset } from './types';

/**
 * Five rows of ten, flattened to 50 places, so place 10 is '#DB7093'. Numbers kept as colours are
 * places in this list, and reordering it would recolour their series.
 */
export const CHART_COLORS = [
  ['#007bff', '#ff7f0e', '#2ca02c', '#8c564b', '#ff2728', '#9467bd', '#e377c2', '#7f7f7f', '#bcbd22', '#17becf'],
  ['#DB7093', '#9932CC', '#AD494A', '#FF69B4', '#AE82EE', '#00BFFF', '#BA55D3', '#AA82B4', '#94ae0a', '#115fa6'],
  ['#a61120', '#ff8809', '#ffd13e', '#a61187', '#24ad9a', '#7c7474', '#a66111', '#ee3399', '#9933cc', '#5F9EA0'],
  ['#6666FF', '#ae6642', '#987165', '#4a3113', '#ed1941', '#f3715c', '#b36d41', '#2b6447', '#27342b', '#c77eb5'],
  ['#fcaf17', '#DAA520', '#444693', '#e0861a', '#de773f', '#f36c21', '#339900', '#993300', '#33ccaa', '#33cc33'],
].flat();

/** A place in the palette, counted on from its start after the last one, or "#rrggbb". */
export type ChartColor = number | string;

/** Alphas of border, background, hover border and hover background. */
type Alphas = readonly [number, number, number, number];
type StyleName =
  | 'LINE_NO_POINTS'
  | 'LINE_SM_POINTS'
  | 'LINE_MD_POINTS'
  | 'AREA_LINE_NO_POINTS'
  | 'AREA_LINE_SM_POINTS'
  | 'AREA_LINE_MD_POINTS'
  | 'AREA_LINE_NO_POINTS_DARK'
  | 'BAR';

const LINE_ALPHAS: Alphas = [0.95, 0.75, 1, 0.8];
/**
 * Areas get a fainter background than lines, 0.5 against 0.75.
 */
const AREA_ALPHAS: Alphas = [0.95, 0.5, 1, 0.8];

/**
 * The dark area differs from AREA_LINE_NO_POINTS only in its background, which takes the 0.75 of a
 * line.
 */
export const DATASET_TYPE_ALPHAS: Record<StyleName, Alphas> = {
  LINE_NO_POINTS: LINE_ALPHAS,
  LINE_SM_POINTS: LINE_ALPHAS,
  LINE_MD_POINTS: LINE_ALPHAS,
  AREA_LINE_NO_POINTS: AREA_ALPHAS,
  AREA_LINE_SM_POINTS: AREA_ALPHAS,
  AREA_LINE_MD_POINTS: AREA_ALPHAS,
  AREA_LINE_NO_POINTS_DARK: LINE_ALPHAS,
  BAR: [0.8, 0.64, 0.95, 0.8],
};

/**
 * Place 53 gives 53 % 50 = 3, which is '#8c564b'. Numbers have to be whole and not negative, since
 * -1 % 50 stays -1 and finds nothing.
 */
export const getChartColor = (color: ChartColor): string =>
  typeof color === 'number' ? (CHART_COLORS[color % CHART_COLORS.length] as string) : color;

const createLine = (fill: boolean, pointRadius: number, pointHoverRadius: number) =>
  ({ type: 'line', fill, tension: 0, borderWidth: 1, pointRadius, pointHoverRadius }) as const;

type ColorFields = 'borderColor' | 'backgroundColor' | 'hoverBorderColor' | 'hoverBackgroundColor';
type Style<T> = T & { [K in ColorFields]?: string };

function createFactory<T extends Partial<ChartDataset>>(name: StyleName, fields: T): (color?: ChartColor) => Style<T> {
  return (color) => {
    // Tests for undefined, since 0 is a place in the palette. Without a colour the four colour
    // fields are missing from the record.
    if (color === undefined) return { ...fields } as Style<T>;
    // The names follow the order of Alphas: BAR with colour 2 takes '#2ca02c' at 0.8, 0.64, 0.95
    // and 0.8.
    const [borderColor, backgroundColor, hoverBorderColor, hoverBackgroundColor] = DATASET_TYPE_ALPHAS[name].map(
      (alpha) => ColorUtil.hexToRgb(getChartColor(color), alpha),
    );
    return { ...fields, borderColor, backgroundColor, hoverBorderColor, hoverBackgroundColor };
  };
}

/** Styles of datasets; each call gives a record of its own to spread into a dataset. */
export const DATASET_TYPE = {
  LINE_NO_POINTS: createFactory('LINE_NO_POINTS', createLine(false, 0, 4)),
  LINE_SM_POINTS: createFactory('LINE_SM_POINTS', createLine(false, 2, 4)),
  LINE_MD_POINTS: createFactory('LINE_MD_POINTS', createLine(false, 4, 6)),
  AREA_LINE_NO_POINTS: createFactory('AREA_LINE_NO_POINTS', createLine(true, 0, 4)),
  AREA_LINE_SM_POINTS: createFactory('AREA_LINE_SM_POINTS', createLine(true, 2, 4)),
  AREA_LINE_MD_POINTS: createFactory('AREA_LINE_MD_POINTS', createLine(true, 4, 6)),
  AREA_LINE_NO_POINTS_DARK: createFactory('AREA_LINE_NO_POINTS_DARK', createLine(true, 0, 4)),
  BAR: createFactory('BAR', { type: 'bar', borderWidth: 1, borderRadius: 1, hoverBorderRadius: 5 } as const),
};

/**
 * The indexes are places in CHART_COLORS and must move with it.
 */
export const CHART_CONFIG = {
  DATASET_TYPE,
  CHART_COLORS,
  BLUE_COLOR_INDEX: 0,
  YELLOW_COLOR_INDEX: 1,
  GREEN_COLOR_INDEX: 2,
  RED_COLOR_INDEX: 4,
} as const;
