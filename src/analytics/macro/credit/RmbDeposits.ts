/*
 * Describes the deposits page as data and leaves filter and drawing to creditPage. The five charts
 * go from the total to ever smaller shares: domestic and overseas, then the domestic sectors, then
 * households and enterprises by kind of deposit.
 */
import { MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';

import { defineMacroPage } from '../defineMacroPage';
import { creditPage } from './creditPage';

const M = MACRO_METRICS_NAME;

/**
 * RMB_DEPOSITS stands both as the total and as the code of the first chart, which alone has an
 * increment. The domestic chart has five codes and a height of its own; the two that split into
 * demand and time deposits use 'parts'.
 */
export default defineMacroPage(
  'RmbDeposits',
  creditPage({
    type: MACRO_DATA_TYPE.RMB_DEPOSITS,
    total: M.RMB_DEPOSITS,
    charts: [
      {
        canvasId: 'macro-total-rmb-deposits-chart',
        title: 'total rmb deposits',
        codes: [M.RMB_DEPOSITS],
        shows: 'lines',
        increment: 'Rmb deposits incresement',
      },
      {
        canvasId: 'macro-domestic-and-overseas-rmb-deposits-chart',
        title: 'Domestic and overseas deposits',
        codes: [M.RMB_DOMESTIC_DEPOSITS, M.RMB_OVERSEAS_DEPOSITS],
        shows: 'lines',
      },
      {
        canvasId: 'macro-domestic-rmb-deposits-chart',
        title: 'Domestic deposits',
        codes: [
          M.RMB_HOUSEHOLDS_DEPOSITS,
          M.RMB_NON_FINANCIAL_ENTERPRISES_DEPOSITS,
          M.RMB_GOVERNMENT_DEPARTMENTS_ORGANIZATIONS_DEPOSITS,
          M.RMB_FISCAL_DEPOSITS,
          M.RMB_NON_BANKING_FINANCIAL_INSTITUTIONS_DEPOSITS,
        ],
        shows: 'sum',
        height: 260,
      },
      {
        canvasId: 'macro-households-rmb-deposits-chart',
        title: 'Households deposits',
        codes: [M.RMB_HOUSEHOLDS_DEMAND_DEPOSITS, M.RMB_HOUSEHOLDS_TIME_OTHER_DEPOSITS],
        shows: 'parts',
      },
      {
        canvasId: 'macro-enterprise-rmb-deposits-chart',
        title: 'Non-financial enterprises deposits',
        codes: [M.RMB_NON_FINANCIAL_ENTERPRISES_DEMAND_DEPOSITS, M.RMB_NON_FINANCIAL_ENTERPRISES_TIME_OTHER_DEPOSITS],
        shows: 'parts',
      },
    ],
  }),
);
