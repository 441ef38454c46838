import type { AnnotationOptions, AnnotationPluginOptions } from 'chartjs-plugin-annotation';

import { DISPLAY_TYPE } from '@/constants';
import { formatData } from '@/format/formatData';
import { $t } from '@/i18n/translate';

const RED = '#ff0000';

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
      // Below the line, where it leaves the first value readable.
      yAdjust: 9,
    },
  };
  return { annotations: { annotation1: line } };
}
