import { defineDataPage } from '@/analytics/shared/defineDataPage';
import type { Note } from '@/analytics/shared/Notes.vue';
import { updatedDaily } from '@/analytics/shared/sourceNotes';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import { DATA_LABELS_TYPE, DISPLAY_TYPE } from '@/constants';

import MonthlySumsDashboard from '../shared/MonthlySumsDashboard.vue';
import type { MonthlySumsSettings } from '../shared/MonthlySumsSettings';
import type { ShareChangeMonth } from './netShareChanges';
import { getNetAmount, getNetSums } from './netShareChanges';

type ShareChanges = MonthlySumsSettings<ShareChangeMonth>;

interface ShareChangeSettings extends Pick<
  ShareChanges,
  'title' | 'canvasId' | 'indexId' | 'requestMonths' | 'summary' | 'group' | 'separators' | 'requestPage'
> {
  source: Note;
}

/** What one kind of insiders bought and sold of their companies. */
export function defineShareChanges(name: string, { source, ...settings }: ShareChangeSettings) {
  const sums: ShareChanges = {
    ...settings,
    spans: ['10y', '5y', '3y', '2y', '1y'],
    getIndexName: (index) => index.name,
    getSum: getNetAmount,
    label: 'net shares increased amount',
    style: { ...DATASET_TYPE.AREA_LINE_SM_POINTS(1), displayType: DISPLAY_TYPE.NUMBER_MEDIUM },
    valueLabels: [DATA_LABELS_TYPE.START_END, DATA_LABELS_TYPE.ANNUAL],
    async summarize(requestMonths, areaCode) {
      const [months, running] = await Promise.all([requestMonths(false), requestMonths(true)]);
      const net = getNetSums(months, running, areaCode);
      return net && { netIncreasedSharesAmountCurrentMonth: net.month, netIecreasedSharesAmountCurrentYear: net.year };
    },
    notes: [source, updatedDaily('9:00PM')],
  };
  return defineDataPage(name, MonthlySumsDashboard, { sums });
}
