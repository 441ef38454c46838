import type { AnnotationPluginOptions } from 'chartjs-plugin-annotation';

import { markLine } from '@/charts/markLine';
import { DISPLAY_TYPE } from '@/constants';
import { formatLocal } from '@/format/formatLocal';
import { $t } from '@/i18n/translate';

import './macroTexts';

/** Marks the value that parts growth from decline, away from the ends, where the series show theirs. */
export function thresholdLine(scaleID: string, value: number): AnnotationPluginOptions {
  const text = `${$t('Vicissitude Threshold')}=${formatLocal(value, { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE })}`;
  return { annotations: { annotation1: markLine({ scaleID, value, text, position: 'center' }) } };
}
