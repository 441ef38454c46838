export const SHAREHOLDER_TYPE = {
  SECURITY_INVESTMENT_FUND: 'security_investment_fund',
  BROKERAGE: 'brokerage',
  NATURAL_PERSON: 'natural_person',
  INSURANCE_PORTFOLIO: 'insurance_portfolio',
  OTHER_ORGANISATIONS: 'other_organisations',
  QFII: 'qfii',
  SOCIAL_SECURITY_FUND: 'social_security_fund',
  INSURANCE_COMPANY: 'insurance_company',
  BROKERAGE_ASSET_MANAGEMENT_PLAN: 'brokerage_asset_management_plan',
  VENTURE_CAPTIAL: 'venture_captial',
  ASSET_MANAGEMENT_COMPANY_ASSET_MANAGEMENT_PLAN: 'asset_management_company_asset_management_plan',
  FUND_ASSET_MANAGEMENT_PLAN: 'fund_asset_management_plan',
  TRUST_ASSET_MANAGEMENT_PLAN: 'trust_asset_management_plan',
  LISTED_COMPANY: 'listed_company',
  TRUST_INVESTMENT_MANAGEMENT_COMPANY: 'trust_investment_management_company',
  LOCAL_SASAC: 'local_sasac',
  FUND_MANAGEMENT_COMPANY: 'fund_management_company',
  STATE_OWNED_ASSET_MANAGEMENT_COMPANY: 'state_owned_asset_management_company',
  BANK: 'bank',
  FUTURES_ASSET_MANAGEMENT_PLAN: 'futures_asset_management_plan',
  COMPANY_ANNUITY: 'company_annuity',
  FUTURE_BROKERAGE_AGENCY: 'future_brokerage_agency',
  DOMESTIC_LEGAL_PERSON: 'domestic_legal_person',
  DOMESTIC_NON_STATE_OWNED_LEGAL_PERSON: 'domestic_non_state_owned_legal_person',
  DOMESTIC_STATE_OWNED_LEGAL_PERSON: 'domestic_state_owned_legal_person',
  DOMESTIC_FOREIGN_LEGAL_PERSON: 'domestic_foreign_legal_person',
  DOMESTIC_FOREIGN_NATURAL_PERSON: 'domestic_foreign_natural_person',
  FUND_PRODUCT: 'fund_product',
} as const;

export const SHARE_CAPITAL_TYPE = {
  OUTSTANDIND_SHARES_A: 'outstanding_shares_a',
  OUTSTANDIND_SHARES_B: 'outstanding_shares_b',
  OUTSTANDIND_SHARES_H: 'outstanding_shares_h',
  OUTSTANDIND_SHARES_S: 'outstanding_shares_s',
  OUTSTANDING_SHARES_BY_FOREIGN: 'oustanding_shares_by_foreign',
  STATE_OWNED_SHARES: 'state_owned_shares',
  DEMESTIC_OWNED_LEGAL_SHARES: 'demestic_owned_legal_shares',
  FOREIGN_OWNED_LEGAL_SHARES: 'foreign_owned_legal_shares',
  OTHER_LIMITED_SHARES: 'other_limited_shares',
  UNKNOWN: 'unknown',
  STATE_OWNED_LEGAL_SHARES: 'state_owned_legal_shares',
  OUTSTANDING_LIMITED_SHARES: 'oustanding_limited_shares',
  OTHER_CIRCULATED_SHARES: 'other_circulated_shares',
  OTHER_UNCIRCULATED_SHARES: 'other_uncirculated_shares',
  OVERSEAS_DEPOSITARY_RECEIPT: 'overseas_depositary_receipt',
  EMPLOYEE_SHARES: 'employee_shares',
  REFORM_OF_NON_TRADABLE_LIMITED_SHARES: 'reform_of_non_tradable_limited_shares',
  NATURAL_PERSON_SHARES: 'natual_person_shares',
  TRANSFERRED_ALLOTTED_SHARES: 'transferred_allotted_shares',
  TRANSFERABLE_SHARES_A: 'transferable_shares_a',
  TRANSFERABLE_SHARES: 'transferable_shares',
  PREFERRED_STOCKS: 'preferred_stocks',
  UNINCORPORATED_INSTITUTION_HOLDINGS: 'unincorporated_institution_holdings',
  RMB_ORIDINARY_SHARES: 'rmb_ordinary_shares',
  OVERSEAS_LISTED_FOREIGN_CAPITAL_SHARES: 'overseas_listed_foreign_capital_shares',
  DOMESTIC_LISTED_FOREIGN_CAPITAL_SHARES: 'domestic_listed_foreign_capital_shares',
} as const;

export const RESTRICTED_SHARES_TYPE = {
  NON_PUBLIC_OFFERING_RESTRICTED_SALE: 'non_public_offering_restricted_sale',
  SHARE_REFORM_RESTRICTED_SALE: 'share_reform_restricted_sale',
  EQUITY_INCENTIVE: 'equity_incentive',
  EXECUTIVE_SALES_RESTRICTIONS: 'exective_sales_restrictions',
  ISSRANCE_RESTRICTED: 'issrance_restricted',
  PROMISE_TO_RESTRICT_SALES: 'promise_to_restrict_sales',
  OFFLINE_SPO: 'offline_spo',
  INCREASE_RESTRICTED_SALES: 'increase_restricted_sales',
  OFFLINE_IPO: 'offline_ipo',
  ALLOTMENT_RESTRICTIONS: 'allotment_restrictions',
  IPO_OLD_SHAREHOLDERS_TRANSFER_SHARES: 'ipo_old_shareholders_transfer_shares',
  INCENTIVE_SHARES_LOCK: 'incentive_shares_lock',
  RELISTING_RESTRICTED_SALE: 'relisting_restricted_sale',
  IPO_STRATEGIC_INVESTOR_PLACEMENT: 'ipo_strategic_investor_placement',
  IPO_VOLUNTARY_LOCK_SHARES: 'ipo_voluntary_lock_shares',
  OTHERS: 'others',
} as const;

export const ACTUAL_CONTROLLER_NATURE = {
  NATURAL_PERSON: 'natural_person',
  COLLECTIVE: 'collective',
  FOREIGN_COMPANY: 'foreign_company',
  STATE_OWNED: 'state_owned',
} as const;

export const ACTUAL_CONTROLLER_TYPE = {
  ACTUAL_CONTROLLER: 'actual_controller',
  FAMILY_CONTROL: 'family_control',
  INDIVIDUAL_CONTROL: 'individual_control',
  PEOPLE_ACTING_IN_CONCERT: 'people_acting_in_concert',
} as const;

export const HOLDING_CHANGE = {
  NEW: 'new',
  CLEAR: 'clear',
  SAME: 'same',
  INCREASE: 'increase',
  DECREASE: 'decrease',
} as const;

export const SHAREHOLDERS_LIST_STRATEGY = {
  FIXED_ITEMS_ON_EACH_REPORT: 'fixed_items_on_each_report',
  FIXED_ITEMS_ON_INTERIM_AND_ANNUAL_REPORT: 'fixed_items_on_interim_and_annual_report',
} as const;

export const HOLDINGS_SCOPE = {
  ALL: 'all',
  TOP_TEN_HOLDINGS: 'top_ten_holdings',
} as const;

export const HOLDING_CLASSIFICATION = {
  COMPANY: 'company',
  BOND: 'bond',
  INDUSTRY_ONE: 'one',
  INDUSTRY_TWO: 'two',
  INDUSTRY_THREE: 'three',
} as const;

export const EQUITY_CHANGE_CODE = {
  REPURCHASE: 1101,
  SALE: 1201,
  CONCAT_REPURCHASE: 1112,
  CONCAT_SALE: 1211,
  EXERCISED_RIGHTS_TO_THE_SHARES_UNDER_EQUITY_DERIVATIVES: 1303,
  EXERCISED_RIGHTS_TO_TAKE_THE_UNDERLYING_SHARES: 11031,
} as const;

export const EXECUTIVE_FILTER = {
  DIRECTOR: 'director',
  NON_DIRECTOR: 'non_director',
  ALL: 'all',
} as const;

export const EXECUTIVE_DUTY = {
  DIRECTOR: 'director',
  SUPERVISOR: 'supervisor',
  SENIOR_MANAGEMENT: 'senior_management',
  SECRETARY: 'secretary',
} as const;

export const DIRECTORS_COMPANY_STATUS = {
  CURRENT: 'current',
  DELISTED: 'delisted',
} as const;

export interface ShareholdersTypeInfo {
  type: 'majority' | 'nolimit' | 'fund' | 'fundCollection' | 'fundManager' | 'fundNolimit' | 'institution';
  shareholdersLabel: string;
  /** Message key of the capital that the holdings are measured against, or one for each market. */
  capitalizationLabel: string | Partial<Record<string, string>>;
  capitalizationDescription?: string | Partial<Record<string, string>>;
  /** The operation of the company service that lists the holders. */
  apiName: string;
  hasFundHolding: boolean;
  useGodEyes: boolean;
}

const OUTSTANDING_SHARES = {
  capitalizationLabel: { a: 'O/S A', b: 'O/S B' },
  capitalizationDescription: { a: 'Outstanding Shares A', b: 'Outstanding Shares B' },
};
const OUTSTANDING_SHARES_A = {
  capitalizationLabel: 'O/S A',
  capitalizationDescription: 'Outstanding Shares A',
};
const CAPITALIZATION_H = {
  capitalizationLabel: 'O/S H',
  capitalizationDescription: 'Captitalization H',
};

/** The kinds of shareholder lists of a company. */
export const SHAREHOLDERS_TYPE_INFO = {
  majority: {
    type: 'majority',
    shareholdersLabel: 'Top 10 shareholders to capitalization ratio',
    capitalizationLabel: 'CPLA',
    apiName: 'getMajorityShareholdersList',
    hasFundHolding: false,
    useGodEyes: true,
  },
  nolimit: {
    type: 'nolimit',
    shareholdersLabel: 'Top 10 nolimit shareholders to outstanding shares ratio',
    ...OUTSTANDING_SHARES,
    apiName: 'getNolimitShareholdersList',
    hasFundHolding: false,
    useGodEyes: true,
  },
  fund: {
    type: 'fund',
    shareholdersLabel: 'Fund holdings to outstanding shares ratio',
    ...OUTSTANDING_SHARES_A,
    apiName: 'getFundShareholdersList',
    hasFundHolding: true,
    useGodEyes: true,
  },
  fundCollection: {
    type: 'fundCollection',
    shareholdersLabel: 'Fund company holdings to outstanding shares ratio',
    ...OUTSTANDING_SHARES_A,
    apiName: 'getFundCollectionShareholdersList',
    hasFundHolding: true,
    useGodEyes: true,
  },
  fundManager: {
    type: 'fundManager',
    shareholdersLabel: 'Fund manager holdings to outstanding shares ratio',
    ...OUTSTANDING_SHARES_A,
    apiName: 'getFundManagerShareholdersList',
    hasFundHolding: true,
    useGodEyes: true,
  },
  cnFund: {
    type: 'fund',
    shareholdersLabel: 'Cn Fund holdings to H captitalization ratio',
    ...CAPITALIZATION_H,
    apiName: 'getFundShareholdersList',
    hasFundHolding: true,
    useGodEyes: true,
  },
  cnFundCollection: {
    type: 'fundCollection',
    shareholdersLabel: 'Cn Fund Company holdings to H captitalization ratio',
    ...CAPITALIZATION_H,
    apiName: 'getFundCollectionShareholdersList',
    hasFundHolding: true,
    useGodEyes: true,
  },
  cnFundManager: {
    type: 'fundManager',
    shareholdersLabel: 'Cn Fund manager holdings to H captitalization ratio',
    ...CAPITALIZATION_H,
    apiName: 'getFundManagerShareholdersList',
    hasFundHolding: true,
    useGodEyes: true,
  },
  fundNolimit: {
    type: 'fundNolimit',
    shareholdersLabel: 'Fund & Free circulation shareholders to effective shares ratio',
    capitalizationLabel: 'EO/S A',
    capitalizationDescription:
      '<strong>Effective Outstanding Shares A</strong>. Exclude all those outstanding shareholders who owns more than <strong>5%</strong> of all capitalization',
    apiName: 'getFundNolimitShareholdersList',
    hasFundHolding: true,
    useGodEyes: true,
  },
  institution: {
    type: 'institution',
    shareholdersLabel: 'Institutional holdings as a percentage of outstanding shares',
    ...OUTSTANDING_SHARES,
    apiName: 'getInstitutionShareholdersList',
    hasFundHolding: false,
    useGodEyes: true,
  },
} satisfies Record<string, ShareholdersTypeInfo>;
