import { DATA_SOURCES } from '@/analytics/shared/DATA_SOURCES';
import { defineRankedDashboard } from '@/analytics/shared/defineRankedDashboard';
import type { Note } from '@/analytics/shared/Notes.vue';
import { fromSource } from '@/analytics/shared/sourceNotes';
import { companyApi } from '@/api/companyApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { companyRanking } from './shared/companyRanking';

const NOTES: Note[] = [
  fromSource(DATA_SOURCES.CSDS),
  { key: 'Updated every week on Monday {time}.', args: { time: '5:00PM' } },
];

export default defineRankedDashboard('PledgeDashboard', (place) => ({
  ...companyRanking(place, HOT_METRICS_TYPE.PLEDGE),
  title: $t('pledge'),
  notes: NOTES,
  defaultSortName: HOT_METRICS_NAME.PLEDGE_SHARES_TO_SHARE_CAPITAL_RATIO,
  request: (filter, paging) => companyApi.getPledgeDashboard({ ...filter, market: place.market }, paging),
}));
