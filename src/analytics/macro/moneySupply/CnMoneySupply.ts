import { INDEX_ID, MACRO_METRICS_NAME } from '@/constants';
import { I18nMarker } from '@/i18n/translate';

import { defineMacroPage } from '../defineMacroPage';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { moneySupplyPage } from './moneySupplyPage';

const { M0, M1, M2 } = MACRO_METRICS_NAME;

export default defineMacroPage(
  'CnMoneySupply',
  moneySupplyPage({
    codes: [M0, M1, M2],
    canvasId: 'macro-cn-money-supply-chart',
    indexId: INDEX_ID.HS300,
    isDivided: true,
    sources: [MACRO_SOURCES.STATISTICS_AND_CENTRAL_BANK_OF_CHINA],
    notes: [
      {
        key: I18nMarker(
          "In January 2018 the People's Bank of China changed how money supply is compiled: money market funds, formerly counted as their deposits (certificates of deposit included), now count as the units held by non-deposit-taking financial institutions, households and non-financial companies.",
        ),
      },
      { key: I18nMarker('M0 (cash in circulation): cache circulating outside the financial system.') },
      {
        key: I18nMarker(
          'M1 (narrow money): Before 2025: M0 + demand deposits of enterprises and institutions. <b>Since 2025: also personal demand deposits and the customer reserve funds of non-bank payment institutions.</b>',
        ),
        isWarning: true,
      },
      {
        key: I18nMarker(
          'M2 (broad money): M1 + quasi-money (personal savings deposits, corporate time deposits, securities customer margins, other deposits, etc.).',
        ),
      },
    ],
  }),
);
