import type { AnnotationOptions, PartialEventContext } from 'chartjs-plugin-annotation';

interface MarkLineSettings {
  /** The axis that the value belongs to. */
  scaleID: string;
  /** A value of the axis; a date on the time axis. */
  value: number | Date;
  text: string;
  color?: string;
  /** Where on the line the text stands; an upright line starts at the top. */
  position?: 'start' | 'center' | 'end';
}

const RED = 'rgba(255, 0, 0, 0.75)';
/** From the line to the middle of its text, in pixels. */
const TEXT_OFFSET = 9;

/**
 * A labelled line across the chart: level at a value, upright at a date. The text of a level line stands on it; neither
 * leaves the chart.
 */
export function markLine({ scaleID, value, text, color = RED, position = 'start' }: MarkLineSettings) {
  const time = Number(value);
  const isUpright = scaleID.startsWith('x');
  const getOffset = ({ chart }: PartialEventContext): number => {
    const hasRoomAbove = (chart.scales[scaleID]?.getPixelForValue(time) ?? 0) - chart.chartArea.top > 2 * TEXT_OFFSET;
    return hasRoomAbove ? -TEXT_OFFSET : TEXT_OFFSET;
  };
  const line: AnnotationOptions<'line'> = {
    type: 'line',
    scaleID,
    value: time,
    // Dates before or after the series have no place on the axis.
    adjustScaleRange: !isUpright,
    borderColor: color,
    borderWidth: 1,
    label: {
      display: true,
      // Above the values of the series.
      drawTime: 'afterDraw',
      content: text,
      position,
      backgroundColor: color,
      color: 'white',
      font: { size: 10, weight: 'normal' },
      padding: { x: 3, y: 2 },
      yAdjust: isUpright ? 0 : getOffset,
    },
  };
  return line;
}
