/*
 * Registers the page of the mainland's interbank rates; interbankRatePage supplies type and terms,
 * while the chart, its title and the explanatory note are given here.
 */
import { I18nMarker } from '@/i18n/translate';

import { defineMacroPage } from '../../defineMacroPage';
import { interbankRatePage } from '../interbankRatePage';

export default defineMacroPage(
  'Shibor',
  interbankRatePage({
    canvasId: 'macro-cn-shibor-chart',
    title: 'Shibor',
    notes: [
      {
        key: I18nMarker(
          'Shibor: The arithmetic mean of the RMB interbank lending rates that a panel of 18 banks of high credit standing quotes. It is a simple-interest, unsecured, wholesale rate.',
        ),
      },
    ],
  }),
);
