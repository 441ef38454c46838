import { INDEX_ID, MACRO_METRICS_NAME } from '@/constants';
import { I18nMarker } from '@/i18n/translate';

import { defineMacroPage } from '../defineMacroPage';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import { moneySupplyPage } from './moneySupplyPage';

const { M1, M2 } = MACRO_METRICS_NAME;

export default defineMacroPage(
  'UsMoneySupply',
  moneySupplyPage({
    codes: [M1, M2],
    canvasId: 'macro-us-money-supply-chart',
    indexId: INDEX_ID.BP500,
    sources: [MACRO_SOURCES.FEDERAL_RESERVE],
    notes: [
      {
        key: I18nMarker(
          "M1: Currency outside the Treasury, the Federal Reserve and depository institutions; demand deposits at commercial banks (excluding those held by depository institutions, the U.S. government, foreign banks and official institutions); travellers' checks of non-bank issuers and other demand deposits of like nature.",
        ),
      },
      {
        key: I18nMarker(
          'M2: M1 plus savings deposits, overnight repurchase agreements, small time deposits, money market deposit accounts, retail money market mutual funds, overnight Eurodollars and a combined adjustment.',
        ),
      },
    ],
  }),
);
