import { THEME_MODE } from '@/constants';

export interface ChartThemeColors {
  backgroundColor: string;
  gridLinesColor: string;
  annualLineColor: string;
  crosshairColor: string;
}

const DARK: ChartThemeColors = {
  backgroundColor: ' #242525',
  gridLinesColor: 'rgba(255, 255, 255, 0.25)',
  annualLineColor: 'rgba(0, 123, 255, 0.3)',
  crosshairColor: 'rgba(255, 255, 255, 0.9)',
};

export const CHART_THEME_COLORS = {
  [THEME_MODE.DAY]: {
    backgroundColor: '#fff',
    gridLinesColor: 'rgba(0, 0, 0, 0.1)',
    annualLineColor: 'rgba(0, 123, 255, 0.3)',
    crosshairColor: 'rgba(0, 0, 0, 0.9)',
  },
  [THEME_MODE.NIGHT]: DARK,
  [THEME_MODE.CUSTOM]: DARK,
} satisfies Partial<Record<string, ChartThemeColors>>;

let getThemeName: () => string = () => THEME_MODE.DAY;

/** Start-up names the source of the theme, so that charts need not know the signed-in user. */
export const registerChartTheme = (getName: () => string): void => void (getThemeName = getName);

/** The colours of the theme in use; those of the day for a theme without own ones. */
export const getChartColorConfig = (): ChartThemeColors =>
  (CHART_THEME_COLORS as Partial<Record<string, ChartThemeColors>>)[getThemeName()] ??
  CHART_THEME_COLORS[THEME_MODE.DAY];
