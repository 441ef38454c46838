import { defineRankedDashboard } from '@/analytics/shared/defineRankedDashboard';
import { getFundColumns } from '@/analytics/shared/fundColumns';
import { FROM_MAINLAND_EXCHANGES, updatedDaily } from '@/analytics/shared/sourceNotes';
import { fundApi } from '@/api/fundApi';
import { HOT_METRICS_NAME, HOT_METRICS_TYPE } from '@/constants';
import { $t } from '@/i18n/translate';

import { FOLLOWED_FUND_TABLE } from './fundRanking';

const { FUND_ASSET_SCALE, MARGIN_TRADING_AND_SECURITIES_LENDING } = HOT_METRICS_TYPE;

export default defineRankedDashboard('MarginTradingAndSecuritiesLendingDashboard', () => ({
  ...FOLLOWED_FUND_TABLE,
  title: $t('margin trading and securities lending'),
  notes: [FROM_MAINLAND_EXCHANGES, updatedDaily('9:00AM')],
  fields: getFundColumns({ [FUND_ASSET_SCALE]: ['fet_as'], [MARGIN_TRADING_AND_SECURITIES_LENDING]: [] }),
  separators: ['fet_as', 'mtaslb_etas_r', 'npa_o_f_d120', 'fb_etas_rc_d120'],
  defaultSortName: HOT_METRICS_NAME.MARGIN_TRADING_AND_SECURITIES_LENDING_BALANCE,
  pageSize: 200,
  request: ({ groupIds }, paging) => fundApi.getMarginTradingAndSecuritiesLendingDashboard({ groupIds }, paging),
}));
