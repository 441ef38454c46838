import { MACRO_METRICS_NAME } from '@/constants';
import { I18nMarker } from '@/i18n/translate';

import { defineMacroPage } from '../../defineMacroPage';
import { usPriceIndexPage } from './usPriceIndexPage';

export default defineMacroPage(
  'Cpi',
  usPriceIndexPage({
    code: MACRO_METRICS_NAME.CPIAUCSL,
    canvasId: 'macro-us-cpi-chart',
    title: I18nMarker('CPI'),
    spans: ['30y', '20y', '10y', '5y', '3y'],
    note: I18nMarker(
      'CPIAUCSL: A price index of a basket of goods and services paid by urban consumers. Its percent change measures the inflation rate between two periods; the most common measure is the change from one year before. It covers roughly 88 percent of the total population.',
    ),
  }),
);
