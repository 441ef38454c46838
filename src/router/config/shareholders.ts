/*
 * Lays out the shareholder pages as one flat list of categories, with a search page as the default
 * and a single nested group of tabs for fund companies. Each category page differs from the next
 * by the type in its meta, and each fund company tab by its fundCompanyType.
 */
import type { RouteConfig } from '../types';

/**
 * In every entry that has a type or fundCompanyType, the value equals the entry's name, for
 * example QFII and QFII, or insurance_am_company twice. The two are separate strings, so a rename
 * has to touch both to keep the match. Each child of fundCollection sets navType to tabs itself,
 * so a new tab needs its own setting to match its siblings.
 */
export const SHAREHOLDERS_ROUTE_CONFIG: RouteConfig = {
  name: 'shareholders',
  path: '/',
  defaultRedirect: 'search',
  meta: { text: 'god eyes' },
  children: [
    { name: 'search', search: ':keys', meta: { text: 'Search' } },
    { name: 'nationalTeam', meta: { text: 'national team', type: 'nationalTeam' } },
    { name: 'insuranceCompany', meta: { text: 'insurance company', type: 'insuranceCompany' } },
    { name: 'pensionFunds', meta: { text: 'pension funds', type: 'pensionFunds' } },
    { name: 'socialSecurityFund', meta: { text: 'social security fund', type: 'socialSecurityFund' } },
    { name: 'QFII', meta: { text: 'QFII', type: 'QFII' } },
    {
      name: 'foreignSovereignWealthFunds',
      meta: { text: 'foreign sovereign wealth funds', type: 'foreignSovereignWealthFunds' },
    },
    { name: 'famousInstitutions', meta: { text: 'famous institutions', type: 'famousInstitutions' } },
    { name: 'privatePlacement', meta: { text: 'known private placement', type: 'privatePlacement' } },
    { name: 'personage', meta: { text: 'known personage', type: 'personage' } },
    {
      name: 'fundCollection',
      defaultRedirect: 'all',
      meta: { text: 'fund company' },
      children: [
        { name: 'all', navType: 'tabs', meta: { text: 'all', fundCompanyType: 'all' } },
        { name: 'fund_company', navType: 'tabs', meta: { text: 'fund company', fundCompanyType: 'fund_company' } },
        {
          name: 'securities_company',
          navType: 'tabs',
          meta: { text: 'securities company', fundCompanyType: 'securities_company' },
        },
        {
          name: 'securities_company_amsc',
          navType: 'tabs',
          meta: { text: 'securities company asset management sub company', fundCompanyType: 'securities_company_amsc' },
        },
        {
          name: 'insurance_am_company',
          navType: 'tabs',
          meta: { text: 'insurance asset management company', fundCompanyType: 'insurance_am_company' },
        },
      ],
    },
    { name: 'mine', meta: { text: 'mine', type: 'mine' } },
  ],
};
