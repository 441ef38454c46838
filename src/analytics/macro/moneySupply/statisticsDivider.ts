import type { AnnotationPluginOptions } from 'chartjs-plugin-annotation';

import { markLine } from '@/charts/markLine';
import { $t } from '@/i18n/translate';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';

import type { MacroIndex } from '../MacroPage';
import '../macroTexts';

const FIRST_YEAR = 2017;

/** Marks the first trading day of the year since which the Chinese totals are compiled in another way. */
export function statisticsDivider(index: MacroIndex | undefined): AnnotationPluginOptions | undefined {
  const first = index?.rows.find(({ date }) => AreaTimeUtil.toAreaTime(date, 'cn').year() === FIRST_YEAR);
  if (!first) return undefined;
  const text = $t('Ministry of Finance Statistical Algorithms Divider');
  return { annotations: { divider: markLine({ scaleID: 'xAxis', value: first.date, text, position: 'end' }) } };
}
