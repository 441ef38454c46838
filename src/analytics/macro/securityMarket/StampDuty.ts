import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { AREA_CURRENCY, DISPLAY_TYPE, INDEX_ID, MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';
import { $t } from '@/i18n/translate';

import { AT_ENDS, SPANS } from '../chartPresets';
import { defineMacroPage } from '../defineMacroPage';
import { indexOverlay } from '../indexOverlay';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { readMacroValue } from '../macroSeries';
import { COUNTED_MONTHLY, NO_LONGER_DISCLOSED } from './securityMarketNotes';

const { STAMP_DUTY_SH_A, STAMP_DUTY_SZ_A } = MACRO_METRICS_NAME;

export default defineMacroPage('StampDuty', {
  sources: [COUNTED_MONTHLY, MACRO_SOURCES.CSDS, NO_LONGER_DISCLOSED],
  spans: SPANS,
  index: { defaultId: INDEX_ID.HS300 },
  getFilter: () => ({
    types: [MACRO_DATA_TYPE.MONTHLY_STAMP_DUTY],
    metricsNames: [STAMP_DUTY_SH_A, STAMP_DUTY_SZ_A],
    areaCode: undefined,
  }),
  charts: [
    {
      canvasId: 'macro-stamp-duty-chart',
      title: 'A stock Stamp Duty',
      landscapeTitle: 'stamp duty',
      hasIndex: true,
      build(records, _query, areaCode, index) {
        const { axes, datasets } = indexOverlay(index, {}, DISPLAY_TYPE.NUMBER_SMALL);
        return {
          labels: AT_ENDS,
          axes: { ...axes, yAxisRight: { position: 'right', displayType: DISPLAY_TYPE.NUMBER_LARGE } },
          datasets: [
            ...datasets,
            {
              ...DATASET_TYPE.AREA_LINE_SM_POINTS(1),
              yAxisID: 'yAxisRight',
              label: $t('A stock Stamp Duty'),
              showUpDownColorOfMinMax: true,
              // A month without one of the two has no sum.
              data: records.map((record) => ({
                x: record.date,
                y:
                  (readMacroValue(record, { code: STAMP_DUTY_SH_A }) ?? NaN) +
                  (readMacroValue(record, { code: STAMP_DUTY_SZ_A }) ?? NaN),
                currency: AREA_CURRENCY[areaCode],
              })),
            },
          ],
        };
      },
    },
  ],
});
