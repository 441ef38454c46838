/*
 * Turns a few settings into the page object that the metal pages hand to defineMacroPage. The
 * chosen metricsName drives both steps: getFilter asks for that code alone, and build reads the
 * same code from the records.
 */
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { DISPLAY_TYPE } from '@/constants';
import { MACRO_METRICS_NAME_LABELS } from '@/i18n/labels/macro';
import type { MessageKey } from '@/i18n/MessageKey';
import { $t } from '@/i18n/translate';

import { AT_ENDS, SPANS_TO_ONE_YEAR } from '../chartPresets';
import type { MacroPage } from '../MacroPage';
import { readMacroValue } from '../macroSeries';

interface MetalPrice {
  type: string;
  /**
   * The codes double as the values of the metricsName choice and need an entry in
   * MACRO_METRICS_NAME_LABELS for their label.
   */
  codes: string[];
  canvasId: string;
  title: MessageKey;
  getUnit: (code: string) => MessageKey;
  /** Draws on over days without a price; else they break the line. */
  skipsGaps?: boolean;
}

/** The price of one metal at a time. */
export const metalPricePage = (settings: MetalPrice): MacroPage<{ metricsName: string }> => {
  const { type, codes, canvasId, title, getUnit, skipsGaps } = settings;
  return {
    spans: ['30y', ...SPANS_TO_ONE_YEAR],
    choices: {
      metricsName: {
        values: codes,
        labels: MACRO_METRICS_NAME_LABELS,
        isList: codes.length > 2,
        // One code hides the choice, two show it, and from three on isList is true as well.
        isShown: () => codes.length > 1,
      },
    },
    getFilter: ({ metricsName }) => ({ types: [type], metricsNames: [metricsName] }),
    charts: [
      {
        canvasId,
        title,
        hasLandscape: false,
        choices: ['metricsName'],
        // Each point carries its unit beside x and y. With the values 900, undefined and 910,
        // skipsGaps leaves two points, while without it three remain. The filter tests for truth,
        // so skipsGaps drops a zero too.
        build: (records, { metricsName: code }) => ({
          labels: AT_ENDS,
          axes: { yAxisPrice: { displayType: DISPLAY_TYPE.NUMBER_SMALL } },
          datasets: [
            {
              ...DATASET_TYPE.LINE_NO_POINTS(0),
              label: $t(MACRO_METRICS_NAME_LABELS[code]),
              showUpDownColorOfMinMax: true,
              data: records
                .map((record) => ({ x: record.date, y: readMacroValue(record, { code }), unit: getUnit(code) }))
                .filter(({ y }) => y || !skipsGaps),
            },
          ],
        }),
      },
    ],
  };
};
