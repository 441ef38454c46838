import { MACRO_METRICS_NAME } from '@/constants';
import { I18nMarker } from '@/i18n/translate';

import { defineMacroPage } from '../../defineMacroPage';
import { MACRO_SOURCES } from '../../MACRO_SOURCES';
import { createPmiPage, MANUFACTURING_PMI } from '../pmi';

export default defineMacroPage('Pmi', {
  sources: [MACRO_SOURCES.STATISTICS_OF_CHINA],
  ...createPmiPage('macro-pmi-chart', [
    MANUFACTURING_PMI,
    { code: MACRO_METRICS_NAME.NON_MANUFACTURING_INDUSTRY_PMI, label: I18nMarker('Non-Manufacturing industry PMI') },
    { code: MACRO_METRICS_NAME.COMPOSITE_PMI, label: I18nMarker('Composite PMI') },
  ]),
});
