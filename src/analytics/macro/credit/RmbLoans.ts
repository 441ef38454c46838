/*
 * Describes the loans page as data for creditPage, which also serves the deposits. The charts
 * start from the total, split it into domestic and overseas, and then break down the domestic
 * loans by borrower and the borrowers by kind of loan.
 */
import { MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';

import { defineMacroPage } from '../defineMacroPage';
import { creditPage } from './creditPage';

const M = MACRO_METRICS_NAME;

/**
 * RMB_LOANS is named twice, as the total and as the code of the first chart, so a change has to
 * cover both. Only that chart has an increment. The domestic chart with three codes and the
 * enterprise chart with five use 'sum', while households with two codes use 'parts'.
 */
export default defineMacroPage(
  'RmbLoans',
  creditPage({
    type: MACRO_DATA_TYPE.RMB_LOANS,
    total: M.RMB_LOANS,
    charts: [
      {
        canvasId: 'macro-total-rmb-loans-chart',
        title: 'total rmb loans',
        codes: [M.RMB_LOANS],
        shows: 'lines',
        increment: 'Rmb Loans Incresement',
      },
      {
        canvasId: 'macro-domestic-and-overseas-rmb-loans-chart',
        title: 'Domestic and overseas loans',
        codes: [M.RMB_DOMESTIC_LOANS, M.RMB_OVERSEAS_LOANS],
        shows: 'lines',
      },
      {
        canvasId: 'macro-domestic-rmb-loans-chart',
        title: 'Domestic loans',
        codes: [
          M.RMB_HOUSEHOLDS_LOANS,
          M.RMB_NON_FINANCIAL_ENERPRISES_GOV_LOANS,
          M.RMB_NON_BANKING_FINANCIAL_ORGANIZATIONS_LOANS,
        ],
        shows: 'sum',
      },
      {
        canvasId: 'macro-households-rmb-loans-chart',
        title: 'Households Loans',
        codes: [M.RMB_HOUSEHOLDS_SHORT_TERM_LOANS, M.RMB_HOUSEHOLDS_MID_LONG_TERM_LOANS],
        shows: 'parts',
      },
      {
        canvasId: 'macro-enterprise-rmb-loans-chart',
        title: 'Loans to Non-financial Enterprises and Government Departments & Organizations',
        codes: [
          M.RMB_NON_FINANCIAL_ENERPRISES_GOV_SHORT_TERM_LOANS,
          M.RMB_NON_FINANCIAL_ENERPRISES_GOV_MID_LONG_TERM_LOANS,
          M.RMB_NON_FINANCIAL_ENERPRISES_GOV_PAPER_FINANCING,
          M.RMB_NON_FINANCIAL_ENERPRISES_GOV_FINANCIAL_LEASES,
          M.RMB_NON_FINANCIAL_ENERPRISES_GOV_TOTAL_ADVANCES_LOANS,
        ],
        shows: 'sum',
      },
    ],
  }),
);
