import { MACRO_METRICS_NAME } from '@/constants';
import { I18nMarker } from '@/i18n/translate';

import { defineMacroPage } from '../../defineMacroPage';
import { usPriceIndexPage } from './usPriceIndexPage';

export default defineMacroPage(
  'Ppi',
  usPriceIndexPage({
    code: MACRO_METRICS_NAME.PPIFIS,
    canvasId: 'macro-us-ppi-chart',
    title: I18nMarker('PPI'),
    spans: ['20y', '10y', '5y', '3y'],
    note: I18nMarker(
      'PPI: The average change over time of the selling prices that domestic producers receive for their output. The prices are those of the first commercial transaction.',
    ),
  }),
);
