import '@/analytics/ii/iiTexts';
import { defineRankedDashboard } from '@/analytics/shared/defineRankedDashboard';
import { FROM_HKEX, SETTLED_LATER, updatedDaily } from '@/analytics/shared/sourceNotes';
import type { Note } from '@/analytics/shared/Notes.vue';
import { iiApi } from '@/api/iiApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE, STOCK_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { iiRanking, indexSourceChoice } from './iiRanking';

const QUARTERLY: Note = { key: 'After August 16, 2024, the disclosure was changed to quarterly.', isWarning: true };

export default defineRankedDashboard('MutualMarketDashboard', (place) => {
  const { mutualMarketType } = place.meta;
  const isNorthbound = mutualMarketType === 'ha';
  const group = isNorthbound ? HOT_METRICS_TYPE.MUTUAL_MARKET_HA : HOT_METRICS_TYPE.MUTUAL_MARKET_AH;
  // Kept apart from the other dashboards, and only until the app is closed.
  const store = { type: 'session', namespace: 'analytics.index.dashboard' } as const;
  const ranking = iiRanking(
    place,
    group,
    isNorthbound ? { source: indexSourceChoice(['csi', 'cni', 'zovi'], store) } : undefined,
  );
  const { stockType } = ranking;
  const updates = isNorthbound && stockType === STOCK_TYPE.INDEX ? [QUARTERLY] : [updatedDaily('6:00AM')];
  return {
    ...ranking,
    title: $t('mutual market'),
    notes: [FROM_HKEX, ...(!isNorthbound && stockType === STOCK_TYPE.INDEX ? [SETTLED_LATER] : []), ...updates],
    separators: ['mm_sha_mc_r', 'mm_sh_nba_d240'],
    defaultSortName: HOT_METRICS_NAME.MUTUAL_MARKET_SHAREHOLDINGS_AMOUNT,
    request: (filter, paging) =>
      iiApi.getMutualMarketDashboard({ source: 'all', ...filter, stockType, mutualMarketType }, paging),
  };
});
