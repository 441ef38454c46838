import type { AnnotationOptions, AnnotationPluginOptions } from 'chartjs-plugin-annotation';

import { DISPLAY_TYPE } from '@/constants';
import { formatData } from '@/format/formatData';
import { $t } from '@/i18n/translate';

const RED = 'rgba(255, 0, 0, 0.75)';

/** Marks the value that parts growth from decline. */
export function thresholdLine(scaleID: string, value: number): AnnotationPluginOptions {
  const content = `${$t('Vicissitude Threshold')}=${formatData(value, { displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE })}`;
  const line: AnnotationOptions<'line'> = {
    type: 'line',
    scaleID,
    value,
    borderColor: RED,
    borderWidth: 0.5,
    label: {
      display: true,
      content,
      position: 'start',
      backgroundColor: RED,
      font: { size: 10, weight: 'normal' },
      padding: { x: 3, y: 2 },
      // Above the line: the label of the first value stands below its point.
      yAdjust: -9,
    },
  };
  return { annotations: { annotation1: line } };
}
