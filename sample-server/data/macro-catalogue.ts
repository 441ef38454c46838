import { mapValues, uniq } from 'es-toolkit';

import type { AreaCode } from '@/constants';
import { MACRO_DATA_TYPE, MACRO_METRICS_NAME } from '@/constants';

/**
 * "rate": fractions that swing around a mean. "level": what stands at the end of a period, such as a balance or a
 * price. "flow": amounts that add up over the year. "net": the same, of either sign. "decision": rates that stay until
 * somebody decides otherwise. Levels and monthly amounts are those of today.
 */
export interface Shape {
  kind: 'rate' | 'level' | 'flow' | 'net' | 'decision';
  value: number;
  /** Of a year. */
  growth?: number;
  /** Usual distance from the mean or, as a fraction, from the trend. */
  swing: number;
}

/** Adds up other codes of its type, or of another one ("type:code"), each as often as it counts. */
interface Sum {
  sum: Record<string, number>;
  /** Those that are told here; they stand beside it in the records. */
  parts?: Codes;
}

/** How much more another code of its type came to than up to the same day a year before. */
interface Growth {
  growthOf: string;
}

type Codes = Record<string, Shape | Sum | Growth>;

const rate = (value: number, swing: number): Shape => ({ kind: 'rate', value, swing });
const level = (value: number, growth: number, swing = 0.02): Shape => ({ kind: 'level', value, growth, swing });
const flow = (value: number, growth: number, swing = 0.04): Shape => ({ kind: 'flow', value, growth, swing });
const net = (value: number, swing: number): Shape => ({ kind: 'net', value, swing });
const decision = (value: number, swing = 0.0025): Shape => ({ kind: 'decision', value, swing });
const mix = (sum: Record<string, number>): Sum => ({ sum });
const whole = (parts: Codes): Sum => ({ sum: mapValues(parts, () => 1), parts });
const rest = (total: string, parts: Codes): Sum => ({ sum: { [total]: 1, ...mapValues(parts, () => -1) }, parts });
const growth = (code: string): Growth => ({ growthOf: code });

const T = MACRO_DATA_TYPE;
const M = MACRO_METRICS_NAME;

/** What shares add up to. */
const WHOLE = 'whole';

/** What is part of a published figure, but isn't published itself. */
const [OFFICES_AREA, OFFICES_TOTAL, OTHER_TAXES] = ['offices_area', 'offices_total', 'other_taxes'];

type Catalogue = Partial<Record<string, Codes>>;

/** Rates that move with another one, each as much above it as told. */
const createRatesAbove = (base: string, distances: Record<string, number>): Codes =>
  mapValues(distances, (distance, code) => ({
    sum: { [base]: 1, [`${code}_above`]: 1 },
    parts: { [`${code}_above`]: rate(distance, 0.0004) },
  }));

/** Rates that are alike, by term. */
function createTerms(codes: readonly string[], first: number, last: number, swing: number) {
  const [shortest = '', ...longer] = codes;
  const distances = longer.map((code, index) => [code, ((last - first) * (index + 1)) / longer.length]);
  return { [shortest]: rate(first, swing), ...createRatesAbove(shortest, Object.fromEntries(distances)) };
}

const findCodes = (prefix: string): string[] => Object.values(M).filter((code) => code.startsWith(prefix));

const TREASURY_TERMS = findCodes('tcm_');
const INTERBANK_TERMS = uniq([M.SHIBOR_OVERNIGHT, ...findCodes('shibor_')]);

const CATALOGUE: Catalogue = {
  [T.MONTHLY_CREDIT_SECURITIES_ACCOUNT]: {
    [M.INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS]: level(7.4e6, 0.07),
    [M.ORGANISATION_CREDIT_SECURITIES_ACCOUNTS]: level(5.1e4, 0.08),
    [M.NEW_INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS]: flow(5.4e4, 0.03, 0.35),
    [M.NEW_ORGANISATION_CREDIT_SECURITIES_ACCOUNTS]: flow(420, 0.04, 0.3),
    [M.DEACTIVED_INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS]: flow(1.9e4, 0.03, 0.25),
    [M.DEACTIVED_ORGANISATION_CREDIT_SECURITIES_ACCOUNTS]: flow(160, 0.04, 0.3),
  },
  [T.MONTHLY_STAMP_DUTY]: {
    [M.STAMP_DUTY_SH_A]: flow(5.2e9, 0.05, 0.35),
    [M.STAMP_DUTY_SZ_A]: flow(6.1e9, 0.07, 0.35),
  },
  [T.NATIONAL_DEBT]: createTerms(TREASURY_TERMS, 0.0155, 0.026, 0.004),
  [T.GDP]: {
    [M.GDP]: whole({
      [M.PRIMARY_INDUSTRY_GDP]: flow(8e11, 0.05, 0.02),
      [M.SECONDARY_INDUSTRY_GDP]: flow(4.1e12, 0.055, 0.015),
      [M.TERTIARY_INDUSTRY_GDP]: flow(6.6e12, 0.075, 0.01),
    }),
    [M.GDP_CONSTANT_PRICE]: flow(1.02e13, 0.055, 0.01),
    [M.GNI]: flow(1.14e13, 0.065, 0.01),
    [M.PER_GDP]: mix({ [M.GDP]: 1 / 1.406e9 }),
    [M.TERTIARY_INDUSTRY_GDP_CONTRIBUTION_RATIO]: rest(WHOLE, {
      [M.PRIMARY_INDUSTRY_GDP_CONTRIBUTION_RATIO]: rate(0.06, 0.01),
      [M.SECONDARY_INDUSTRY_GDP_CONTRIBUTION_RATIO]: rate(0.37, 0.04),
    }),
    [WHOLE]: rate(1, 0),
  },
  [T.POPULATION]: {
    [M.TOTAL_POPULATION]: level(1.408e9, 0.003, 0.001),
    [M.TOTAL_FEMALE_POPULATION]: rest(M.TOTAL_POPULATION, {
      [M.TOTAL_MALE_POPULATION]: level(7.2e8, 0.0028, 0.0005),
    }),
    [M.TOTAL_RURAL_POPULATION]: rest(M.TOTAL_POPULATION, { [M.TOTAL_URBN_POPULATION]: level(9.4e8, 0.021, 0.002) }),
    [M.TOTAL_POPULATION_AGE_15_64]: rest(M.TOTAL_POPULATION, {
      [M.TOTAL_POPULATION_AGE_0_14]: level(2.2e8, -0.005, 0.005),
      [M.TOTAL_POPULATION_AGE_65]: level(2.2e8, 0.045, 0.003),
    }),
    [M.POPULATION_BRITH_RATE]: rate(0.0103, 0.0006),
    [M.POPULATION_NATURAL_GROWTH_RATE]: rest(M.POPULATION_BRITH_RATE, {
      [M.POPULATION_MORTALITY_RATE]: rate(0.0073, 0.0003),
    }),
    [M.RAISING_RATIO]: whole({ [M.CHILD_RAISING_RATIO]: rate(0.25, 0.012), [M.OLDER_RAISING_RATIO]: rate(0.2, 0.02) }),
  },
  [T.FOREIGN_TRADE]: {
    [M.TOTAL_IMPORT_AND_EXPORT_RMB]: whole({
      [M.TOTAL_EXPORT_RMB]: flow(2.15e12, 0.07, 0.05),
      [M.TOTAL_IMPORT_RMB]: flow(1.55e12, 0.06, 0.05),
    }),
    [M.IMPORT_AND_EXPORT_BALANCE_RMB]: mix({ [M.TOTAL_EXPORT_RMB]: 1, [M.TOTAL_IMPORT_RMB]: -1 }),
    [M.TOTAL_IMPORT_AND_EXPORT_USD]: whole({
      [M.TOTAL_EXPORT_USD]: mix({ [M.TOTAL_EXPORT_RMB]: 0.1398 }),
      [M.TOTAL_IMPORT_USD]: mix({ [M.TOTAL_IMPORT_RMB]: 0.1398 }),
    }),
    [M.IMPORT_AND_EXPORT_BALANCE_USD]: mix({ [M.TOTAL_EXPORT_USD]: 1, [M.TOTAL_IMPORT_USD]: -1 }),
  },
  [T.MONEY_SUPPLY]: {
    [M.M0]: level(1.35e13, 0.08, 0.03),
    [M.M1]: level(1.12e14, 0.07, 0.01),
    [M.M2]: level(3.35e14, 0.095, 0.004),
  },
  [T.SOCIAL_FINANCING]: {
    [M.SOCIAL_FINANCING]: whole({
      [M.SOCIAL_FINANCING_RMB_LOANS]: level(2.65e14, 0.1, 0.003),
      [M.SOCIAL_FINANCING_FOREIGN_LOANS]: level(1.3e12, -0.05, 0.03),
      [M.SOCIAL_FINANCING_ENTRUSTED_LOANS]: level(1.12e13, 0.01, 0.01),
      [M.SOCIAL_FINANCING_TRUST_LOANS]: level(4.4e12, -0.02, 0.02),
      [M.SOCIAL_FINANCING_UNDISCOUNTED_BANKERS_ACCEPTANCES]: level(2.3e12, -0.02, 0.05),
      [M.SOCIAL_FINANCING_NET_FINANCING_OF_CORPORATE_BONDS]: level(3.4e13, 0.06, 0.01),
      [M.SOCIAL_FINANCING_GOVERNMENT_BONDS]: level(9.1e13, 0.17, 0.005),
      [M.SOCIAL_FINANCING_NON_FINANCIAL_EQUITY_FINANCING_ON_DOMESTIC_STOCK_MARKET]: level(1.21e13, 0.07, 0.004),
      [M.SOCIAL_FINANCING_ASSET_BACKED_SECURITIES_OF_DEPOSITORY_FINANCIAL_INSTITUTIONS]: level(1e12, -0.1, 0.03),
      [M.SOCIAL_FINANCING_LOANS_WRITTEN_OFF]: level(1.05e13, 0.14, 0.004),
    }),
  },
  [T.PRICE_INDEX]: {
    [M.CONSUMER_PRICE_INDEX]: rate(0.02, 0.012),
    [M.INDUSTRIAL_PRODUCT_PRICE_INDEX]: rate(0.008, 0.034),
    [M.INDUSTRIAL_PRODUCER_PURCHASE_PRICE_INDEX]: mix({ [M.INDUSTRIAL_PRODUCT_PRICE_INDEX]: 1.3 }),
    [M.CORE_CONSUMER_PRICE_INDEX]: rate(0.013, 0.005),
    [M.MANUFACTURING_INDUSTRY_PMI]: rate(0.502, 0.009),
    [M.NON_MANUFACTURING_INDUSTRY_PMI]: rate(0.528, 0.013),
    [M.COMPOSITE_PMI]: mix({ [M.MANUFACTURING_INDUSTRY_PMI]: 0.4, [M.NON_MANUFACTURING_INDUSTRY_PMI]: 0.6 }),
    [M.HOUSEHOLD_CONSUMPTION_LEVEL]: flow(3400, 0.08, 0.01),
    [M.CPIAUCSL]: level(318, 0.028, 0.004),
    [M.PPIFIS]: level(147, 0.026, 0.008),
  },
  [T.ENERGY]: {
    [M.ELECTRICITY_PRODUCTION]: whole({
      [M.THERMAL_POWER_PRODUCTION]: flow(5.3e11, 0.03),
      [M.HYDRO_POWER_PRODUCTION]: flow(1.1e11, 0.04, 0.15),
      [M.WIND_POWER_PRODUCTION]: flow(8.2e10, 0.15, 0.1),
      [M.NUCLEAR_POWER_PRODUCTION]: flow(3.8e10, 0.08),
      [M.SOLAR_POWER_PRODUCTION]: flow(3.9e10, 0.25, 0.08),
    }),
    [M.ELECTRICITY_CONSUMPTION]: mix({ [M.ELECTRICITY_PRODUCTION]: 0.98 }),
    [M.ELASTICITY_COEFFICIENT_OF_ELECTRICITY_CONSUMPTION]: rate(1.1, 0.3),
    [M.ELASTICITY_COEFFICIENT_OF_ELECTRICITY_PRODUCTION]: rate(1.1, 0.3),
  },
  [T.DOMESTIC_TRADE]: {
    [M.SOCIAL_RETAIL_CONSUMER]: whole({
      [M.SOCIAL_RETAIL_CONSUMER_OF_URBAN]: flow(3.55e12, 0.06),
      [M.SOCIAL_RETAIL_CONSUMER_OF_RURAL]: flow(5.6e11, 0.07),
    }),
    [M.SOCIAL_RETAIL_ONLINE]: flow(1.3e12, 0.12, 0.08),
  },
  [T.DOMESTIC_DEBT_SECURITIES]: {
    [M.GOVERNMENT_SECURITIES_ISSUE]: flow(2.1e12, 0.14, 0.25),
    [M.FINANCIAL_BONDS_ISSUE]: flow(9.4e11, 0.1, 0.2),
    [M.CORPORATE_DEBENTURE_BONDS_ISSUE]: flow(1.22e12, 0.07, 0.2),
    [M.INTERNATIONAL_INSTITUTION_BONDS_ISSUE]: flow(1.6e10, 0.1, 0.5),
    [M.GOVERNMENT_SECURITIES_OUTSTANDING]: level(9.2e13, 0.15, 0.004),
    [M.FINANCIAL_BONDS_OUTSTANDING]: level(4.3e13, 0.1, 0.004),
    [M.CORPORATE_DEBENTURE_BONDS_OUTSTANDING]: level(3.4e13, 0.06, 0.006),
    [M.INTERNATIONAL_INSTITUTION_BONDS_OUTSTANDING]: level(1.9e11, 0.12, 0.02),
  },
  [T.INVESTMENT_IN_FIXED_ASSETS]: {
    [M.FIXED_ASSETS_INVESTMENT_EXCLUDING_FARMERS]: flow(4.3e12, 0.05, 0.01),
    [M.CUMULATIVE_GROWTH_OF_FIXED_ASSETS_INVESTMENT_EXCLUDING_FARMERS]: growth(
      M.FIXED_ASSETS_INVESTMENT_EXCLUDING_FARMERS,
    ),
  },
  [T.REAL_ESTATE]: {
    [M.REAL_ESTATE_INVESTMENT]: flow(8.3e11, 0.02, 0.05),
    [M.LAND_PURCHASE_AREA]: flow(1.1e7, -0.06, 0.1),
    [M.LAND_TRANSACTION_PRICE]: flow(8.4e10, -0.02, 0.1),
    [M.SALES_AREA_OF_COMMERCIAL_HOUSING]: whole({
      [M.SALES_AREA_OF_COMMERCIAL_RESIDENTIAL_BUILDINGS]: flow(6.8e7, -0.03, 0.08),
      [OFFICES_AREA]: flow(1.3e7, -0.03, 0.08),
    }),
    [M.SALES_TOTAL_OF_COMMERCIAL_HOUSING]: whole({
      [M.SALES_TOTAL_OF_COMMERCIAL_RESIDENTIAL_BUILDINGS]: flow(7.1e11, -0.01, 0.08),
      [OFFICES_TOTAL]: flow(9e10, -0.01, 0.08),
    }),
    [M.REAL_ESTATE_CONSTRUCTION_AREA]: level(7.3e9, 0.01, 0.01),
    [M.NEWLY_STARTED_CONSTRUCTION_AREA_IN_REAL_ESTATE]: flow(6.2e7, -0.06, 0.08),
    [M.COMPLETED_AREA_OF_REAL_ESTATE]: flow(6.1e7, -0.02, 0.12),
  },
  [T.TRAFFIC_TRANSPORTATION]: { [M.RAILWAY_FREIGHT_VOLUME]: flow(4.3e8, 0.03) },
  [T.AUTHORITY_BALANCE_SHEET]: {
    [M.TOTAL_ASSETS]: whole({
      [M.FOREIGN_ASSETS]: mix({
        [`${T.FOREGIN_ASSETS}:${M.FOREIGN_EXCHANGE}`]: 1,
        [`${T.FOREGIN_ASSETS}:${M.MONETARY_GOLD}`]: 1,
        [`${T.FOREGIN_ASSETS}:${M.OTHER_FOREIGN_ASSETS}`]: 1,
      }),
      [M.CLAIMS_ON_GOVERNMENT]: level(2.6e12, 0.03, 0.03),
      [M.CLAIMS_ON_OTHER_DEPOSITORY_CORPORATIONS]: level(1.75e13, 0.12, 0.04),
      [M.CLAIMS_ON_OTHER_FINANCIAL_CORPORATIONS]: level(5.5e11, 0.02, 0.1),
      [M.OTHER_ASSETS]: level(2.4e12, 0.02, 0.05),
    }),
    [M.RESERVE_MONEY]: rest(M.TOTAL_ASSETS, {
      [M.DEPOSITS_OF_FINANCIAL_CORPORATIONS_EXCLUDED_FROM_RESERVE_MONEY]: level(6.3e11, 0.02, 0.05),
      [M.BOND_ISSUE]: level(1.5e11, 0.03, 0.2),
      [M.FOREIGN_LIABILITIES]: level(2.1e11, 0.05, 0.1),
      [M.DEPOSITS_OF_GOVERNMENT]: level(4.9e12, 0.03, 0.08),
      [M.OWN_CAPITAL]: level(2.2e10, 0, 0),
      [M.OTHER_LIABILITIES]: level(2.1e12, 0.1, 0.1),
    }),
  },
  [T.GOLD_PRICE]: { [M.LBMA_PM_USD]: level(3300, 0.09, 0.08), [M.SGE_PM_CNY]: mix({ [M.LBMA_PM_USD]: 0.23 }) },
  [T.SILVER_PRICE]: { [M.SILVER_EUR]: level(38, 0.06, 0.12) },
  [T.PLATINUM_PRICE]: { [M.PLATINUM_USD]: level(1300, 0.02, 0.1) },
  [T.PETROLEUM]: {
    [M.WORLD_PETROLEUM_AND_OHTER_LIQUIDS_STOCK]: level(2.78e9, 0.005),
    [M.WORLD_PETROLEUM_AND_OHTER_LIQUIDS_PRODUCTION]: flow(1.04e8, 0.01, 0.02),
    [M.WORLD_PETROLEUM_AND_OHTER_LIQUIDS_CONSUMPTION]: level(1.98e5, 0.012, 0.01),
  },
  [T.NATURAL_GAS]: { [M.HENRY_HUB_NATURAL_GAS_SPOT_PRICE]: level(3.1, 0.01, 0.25) },
  [T.CURDE_OIL]: {
    [M.WTI_CRUDE_OIL_SPOT_PRICE]: level(71, 0.02, 0.2),
    [M.BRENT_CRUDE_OIL_SPOT_PRICE]: mix({ [M.WTI_CRUDE_OIL_SPOT_PRICE]: 1.055 }),
  },
  [T.FINANCE]: {
    [M.FINANCE_NATIONAL_GOVERNMENT_REVENUE]: whole({
      [M.FINANCE_CENTRAL_GOVERNMENT_REVENUE]: flow(8.4e11, 0.05),
      [M.FINANCE_LOCAL_GOVERNMENT_REVENUE]: flow(1e12, 0.06),
    }),
    [M.FINANCE_NATIONAL_GOVERNMENT_EXPENDITURE]: whole({
      [M.FINANCE_CENTRAL_GOVERNMENT_EXPENDITURE]: flow(3.4e11, 0.06),
      [M.FINANCE_LOCAL_GOVERNMENT_EXPENDITURE]: flow(2.03e12, 0.07),
    }),
    [M.FINANCE_INCREASE_RATES_OF_REVENUE]: growth(M.FINANCE_NATIONAL_GOVERNMENT_REVENUE),
    [M.FINANCE_INCREASE_RATES_OF_EXPENDITURE]: growth(M.FINANCE_NATIONAL_GOVERNMENT_EXPENDITURE),
    [M.FINANCE_TAXES]: whole({
      [M.FINANCE_DOMESTIC_VALUE_ADDED_TAX]: flow(5.6e11, 0.05),
      [M.FINANCE_BUSINESS_TAX]: flow(3e9, 0.02),
      [M.FINANCE_DOMESTIC_CONSUMPTION_TAX]: flow(1.38e11, 0.06),
      [M.FINANCE_TARIFFS]: flow(2e10, 0.01),
      [M.FINANCE_INDIVIDUAL_INCOME_TAX]: flow(1.21e11, 0.06),
      [M.FINANCE_CORPORATE_INCOME_TAX]: flow(3.4e11, 0.05),
      [OTHER_TAXES]: flow(2.6e11, 0.05),
    }),
    [M.FINANCE_GOVERNMENT_REVENUE]: mix({ [M.FINANCE_NATIONAL_GOVERNMENT_REVENUE]: 1 }),
    [M.FINANCE_GOVERNMENT_EXPENDITURE]: mix({ [M.FINANCE_NATIONAL_GOVERNMENT_EXPENDITURE]: 1 }),
    [M.FINANCE_GOVERNMENT_REVENUE_ACCUMULATED_GROWTH_RATE]: growth(M.FINANCE_GOVERNMENT_REVENUE),
    [M.FINANCE_GOVERNMENT_EXPENDITURE_ACCUMULATED_GROWTH_RATE]: growth(M.FINANCE_GOVERNMENT_EXPENDITURE),
  },
  [T.INTEREST_RATES]: {
    [M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_DEPOSIT]: decision(0.0035),
    [M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_M3]: decision(0.011),
    [M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_HY]: decision(0.013),
    [M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_Y1]: decision(0.015),
    [M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_Y2]: decision(0.021),
    [M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_Y3]: decision(0.0275),
    [M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_Y5]: decision(0.0275),
    [M.EFF]: rate(0.033, 0.012),
    ...createRatesAbove(M.EFF, {
      ...{ [M.FCP_M1]: 0.001, [M.FCP_M2]: 0.0015, [M.FCP_M3]: 0.002 },
      ...{ [M.NFCP_M1]: 0.0005, [M.NFCP_M2]: 0.001, [M.NFCP_M3]: 0.0015 },
      ...{ [M.SMTB_W4]: 0.0005, [M.SMTB_M3]: 0.001, [M.SMTB_M6]: 0.0015, [M.SMTB_Y1]: 0.002 },
      ...{ [M.BPL]: 0.032, [M.DWPC]: 0.005 },
    }),
    ...createTerms([M.II_Y5, M.II_Y7, M.II_Y10, M.II_Y20, M.II_Y30, M.LTAVG], 0.011, 0.021, 0.006),
  },
  [T.LOANS_INTEREST_RATES]: {
    [M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_WITHIN_M6]: decision(0.0435),
    [M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_WITHIN_Y1]: decision(0.0435),
    [M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_M6_TO_Y1]: decision(0.0435),
    [M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_Y1_TO_Y3]: decision(0.0475),
    [M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_Y3_TO_Y5]: decision(0.0475),
    [M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_Y1_TO_Y5]: decision(0.0475),
    [M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_MORE_THAN_Y5]: decision(0.049),
  },
  [T.REQUIRED_RESERVES]: {
    [M.LARGE_FINANCIAL_INSTITUTIONAL_DEPOSIT_RESERVE_RATIO]: decision(0.09, 0.005),
    [M.MEDIUM_AND_SMALL_FINANCIAL_INSTITUTIONAL_DEPOSIT_RESERVE_RATIO]: decision(0.06, 0.005),
  },
  [T.LOAN_PRIME_RATE]: { [M.LOAN_PRIME_RATE_Y1]: decision(0.03), [M.LOAN_PRIME_RATE_Y5]: decision(0.035) },
  [T.LEVERAGE_RATIO]: {
    [M.LEVERAGE_RATIO_NON_FINANCIAL_SECTOR]: whole({
      [M.LEVERAGE_RATIO_GENERAL_GOVERNMENT]: whole({
        [M.LEVERAGE_RATIO_CENTRAL_GOVERNMENT]: level(0.27, 0.05, 0.01),
        [M.LEVERAGE_RATIO_LOCAL_GOVERNMENT]: level(0.36, 0.06, 0.01),
      }),
      [M.LEVERAGE_RATIO_NON_FINANCIAL_CORPORATIONS]: level(1.74, 0.02, 0.01),
      [M.LEVERAGE_RATIO_HOUSEHOLD]: level(0.615, 0.04, 0.01),
    }),
    [M.LEVERAGE_RATIO_FINANCIAL_SECTOR_ASSET_SIDE]: level(0.49, 0.01, 0.03),
    [M.LEVERAGE_RATIO_FINANCIAL_SECTOR_LIABILITY_SIDE]: level(0.64, 0.02, 0.03),
  },
  [T.MLF]: {
    [M.MLF_Y1_RATE]: decision(0.02),
    [M.MLF_M6_RATE]: decision(0.0185),
    [M.MLF_M3_RATE]: decision(0.0175),
    [M.MLF_Y1_VALUE]: decision(5e11, 5e10),
    [M.MLF_M6_VALUE]: decision(1.2e11, 1e10),
    [M.MLF_M3_VALUE]: decision(9e10, 1e10),
    // What the three terms add up to.
    [M.MLF_TOTAL]: decision(7.1e11, 7e10),
  },
  [T.SHIBOR]: createTerms(INTERBANK_TERMS, 0.0155, 0.021, 0.005),
  [T.NON_FERROUS_METALS]: {
    [M.LONDON_COPPER_PRICE]: level(9700, 0.04, 0.12),
    [M.LONDON_ZINC_PRICE]: level(2850, 0.03, 0.12),
    [M.LONDON_LEAD_PRICE]: level(2010, 0.01, 0.1),
    [M.LONDON_ALUMINIUM_PRICE]: level(2620, 0.02, 0.1),
    [M.LONDON_NICKEL_PRICE]: level(15300, 0.01, 0.18),
    [M.LONDON_TIN_PRICE]: level(33500, 0.05, 0.15),
  },
  [T.FOREGIN_ASSETS]: {
    [M.FOREIGN_EXCHANGE]: level(2.19e13, 0.005, 0.005),
    [M.MONETARY_GOLD]: level(4.1e11, 0.05, 0.01),
    [M.OTHER_FOREIGN_ASSETS]: level(1.1e12, 0.04, 0.05),
  },
  [T.RMB_LOANS]: {
    [M.RMB_LOANS]: whole({
      [M.RMB_DOMESTIC_LOANS]: whole({
        [M.RMB_HOUSEHOLDS_LOANS]: whole({
          [M.RMB_HOUSEHOLDS_SHORT_TERM_LOANS]: level(2.1e13, 0.08, 0.008),
          [M.RMB_HOUSEHOLDS_MID_LONG_TERM_LOANS]: level(6.2e13, 0.07, 0.004),
        }),
        [M.RMB_NON_FINANCIAL_ENERPRISES_GOV_LOANS]: whole({
          [M.RMB_NON_FINANCIAL_ENERPRISES_GOV_SHORT_TERM_LOANS]: level(4.5e13, 0.08, 0.008),
          [M.RMB_NON_FINANCIAL_ENERPRISES_GOV_MID_LONG_TERM_LOANS]: level(1.18e14, 0.12, 0.004),
          [M.RMB_NON_FINANCIAL_ENERPRISES_GOV_PAPER_FINANCING]: level(1.5e13, 0.13, 0.03),
          [M.RMB_NON_FINANCIAL_ENERPRISES_GOV_FINANCIAL_LEASES]: level(2.5e12, 0.05, 0.01),
          [M.RMB_NON_FINANCIAL_ENERPRISES_GOV_TOTAL_ADVANCES_LOANS]: level(9e10, 0.02, 0.05),
        }),
        [M.RMB_NON_BANKING_FINANCIAL_ORGANIZATIONS_LOANS]: level(9e11, 0.1, 0.1),
      }),
      [M.RMB_OVERSEAS_LOANS]: level(2.1e12, 0.2, 0.02),
    }),
  },
  [T.RMB_DEPOSITS]: {
    [M.RMB_DEPOSITS]: whole({
      [M.RMB_DOMESTIC_DEPOSITS]: whole({
        [M.RMB_HOUSEHOLDS_DEPOSITS]: whole({
          [M.RMB_HOUSEHOLDS_DEMAND_DEPOSITS]: level(4.2e13, 0.06, 0.01),
          [M.RMB_HOUSEHOLDS_TIME_OTHER_DEPOSITS]: level(1.2e14, 0.14, 0.003),
        }),
        [M.RMB_NON_FINANCIAL_ENTERPRISES_DEPOSITS]: whole({
          [M.RMB_NON_FINANCIAL_ENTERPRISES_DEMAND_DEPOSITS]: level(2.4e13, 0.01, 0.02),
          [M.RMB_NON_FINANCIAL_ENTERPRISES_TIME_OTHER_DEPOSITS]: level(5.5e13, 0.09, 0.01),
        }),
        [M.RMB_GOVERNMENT_DEPARTMENTS_ORGANIZATIONS_DEPOSITS]: level(3.6e13, 0.06, 0.01),
        [M.RMB_FISCAL_DEPOSITS]: level(5.7e12, 0.04, 0.1),
        [M.RMB_NON_BANKING_FINANCIAL_INSTITUTIONS_DEPOSITS]: level(3.3e13, 0.11, 0.03),
      }),
      [M.RMB_OVERSEAS_DEPOSITS]: level(2.2e12, 0.08, 0.03),
    }),
  },
  [T.FIXING_REPO_RATE]: {
    ...createTerms([M.FIXING_RATE_D1, M.FIXING_RATE_D7, M.FIXING_RATE_D14], 0.0165, 0.0195, 0.004),
    ...createTerms(
      [M.FIXING_DEPOSITORY_RATE_D1, M.FIXING_DEPOSITORY_RATE_D7, M.FIXING_DEPOSITORY_RATE_D14],
      0.016,
      0.0185,
      0.003,
    ),
  },
  [T.BOP_USD]: {
    [M.BOP_CURRENT_ACCOUNT]: whole({
      [M.BOP_GOODS]: net(5.5e10, 9e9),
      [M.BOP_SERVICES]: whole({
        [M.BOP_SERVICES_PROCESSING]: net(1e9, 2e8),
        [M.BOP_SERVICES_TRANSPORTATION]: net(-6e9, 1.5e9),
        [M.BOP_SERVICES_CONSTRUCTION]: net(8e8, 3e8),
        [M.BOP_SERVICES_TRAVEL]: net(-1.5e10, 3e9),
        [M.BOP_SERVICES_INTELLECTUAL_PROPERTY_USE]: net(-2.8e9, 4e8),
        [M.BOP_SERVICES_TELECOM_COMPUTER_INFORMATION]: net(1.6e9, 4e8),
      }),
      [M.BOP_FIRST_INCOME]: net(-1.1e10, 4e9),
      [M.BOP_SECOND_INCOME]: net(1.3e9, 7e8),
    }),
    [M.BOP_CURRENT_ACCOUNT_DEBIT]: rest(M.BOP_CURRENT_ACCOUNT, {
      [M.BOP_CURRENT_ACCOUNT_CREDIT]: flow(3.25e11, 0.05, 0.04),
    }),
    [M.BOP_CAPITAL_AND_FINANCIAL_ACCOUNT]: whole({
      [M.BOP_CAPITA_ACCOUNT]: net(-2e7, 2e7),
      [M.BOP_FINANCIAL_ACCOUNT]: whole({
        [M.BOP_NO_RESERVE_FINANCIAL_ACCOUNT]: whole({
          [M.BOP_DIRECT_INVESTMENT]: net(-6e9, 9e9),
          [M.BOP_SECURITITES_INVESTMENT]: whole({
            [M.BOP_SECURITITES_INVESTMENT_ASSETS]: whole({
              [M.BOP_SECURITITES_INVESTMENT_ASSETS_EQUITY]: net(-7e9, 4e9),
              [M.BOP_SECURITITES_INVESTMENT_ASSETS_BONDS]: net(-6e9, 4e9),
            }),
            [M.BOP_SECURITIES_INVESTMENT_LIABILITIES]: whole({
              [M.BOP_SECURITIES_INVESTMENT_LIABILITIES_EQUITY]: net(3e9, 5e9),
              [M.BOP_SECURITIES_INVESTMENT_LIABILITIES_BONDS]: net(4e9, 7e9),
            }),
          }),
          [M.BOP_FINANCIAL_DERCIVATIVES]: net(-6e8, 1e9),
          [M.BOP_OTHER_INVESTMENT]: net(-9e9, 1.1e10),
        }),
        [M.BOP_REVERSE_ASSETS]: net(-4e9, 8e9),
      }),
    }),
    [M.BOP_ERRORS_AND_OMISSIONS]: mix({ [M.BOP_CURRENT_ACCOUNT]: -1, [M.BOP_CAPITAL_AND_FINANCIAL_ACCOUNT]: -1 }),
  },
  [T.INDUSTRY]: {
    [M.INDUSTRIAL_ENTERPRISES_OPERATING_INCOME]: flow(1.15e13, 0.05),
    [M.ABOVE_DESIGNATED_SCALE_INDUSTRAIL_ENTERPRISES_TOTAL_PROFITS]: flow(6.2e11, 0.04, 0.1),
    [M.INDUSTRIAL_ENTERPRISES_PRODUCTION]: flow(9.6e12, 0.06, 0.02),
    [M.INDUSTRIAL_ENTERPRISES_INVENTORIES]: level(6.6e12, 0.06, 0.02),
    [M.INDUSTRIAL_ENTERPRISES_NUMBER]: level(5.16e5, 0.04, 0.005),
    [M.INDUSTRIAL_ENTERPRISES_AVERAGE_WORKERS]: level(7.3e7, -0.01, 0.01),
  },
  [T.OFFICIAL_RESERVE_ASSETS]: {
    [M.OFFICIAL_RESERVE_ASSETS]: whole({
      [M.OFFICIAL_RESERVE_ASSETS_FOREIGN_CURRENCY]: level(3.28e12, 0.01, 0.01),
      [M.OFFICIAL_RESERVE_ASSETS_GOLD_USD]: level(2.4e11, 0.12, 0.05),
      [M.OFFICIAL_RESERVE_ASSETS_IMF_RESERVE_POSITION]: level(9.8e9, 0.02, 0.03),
      [M.OFFICIAL_RESERVE_ASSETS_SDR_S]: level(5.4e10, 0.02, 0.01),
      [M.OFFICIAL_RESERVE_ASSETS_OTHER]: level(-1.1e8, 0, 0.3),
    }),
    [M.OFFICIAL_RESERVE_ASSETS_GOLD_OUNCE]: level(7.38e7, 0.02, 0.002),
  },
  [T.UNEMPLOYMENT_RATE]: { [M.UNEMPLOYMENT_RATE]: rate(0.046, 0.009) },
};

/** Where an area has other sizes. */
const AREA_CATALOGUES: Partial<Record<AreaCode, Catalogue>> = {
  us: {
    // The bureau states each quarter as if it lasted a year.
    [T.GDP]: { [M.GDP]: level(3.05e13, 0.05, 0.008) },
    [T.MONEY_SUPPLY]: { [M.M1]: level(1.88e13, 0.08, 0.01), [M.M2]: level(2.22e13, 0.06, 0.005) },
    [T.NATIONAL_DEBT]: createTerms(TREASURY_TERMS, 0.036, 0.046, 0.009),
    [T.NATIONAL_DEBT_BALANCE]: {
      [M.DEBT_TOTAL_AMOUNT]: whole({
        [M.DEBT_PUBLIC_HOLD_AMOUNT]: level(3.05e13, 0.08, 0.003),
        [M.DEBT_GOVERNMENT_HOLD_AMOUNT]: level(7.5e12, 0.03, 0.003),
      }),
    },
  },
  hk: { [T.SHIBOR]: createTerms(INTERBANK_TERMS, 0.026, 0.034, 0.01) },
};

const withParts = (codes: Codes): Codes =>
  Object.values(codes).reduce<Codes>(
    (all, code) => ('parts' in code && code.parts ? { ...all, ...withParts(code.parts) } : all),
    codes,
  );

/** How each code of a type moves. */
export const getMacroCodes = (areaCode: AreaCode, type: string): Codes =>
  withParts(AREA_CATALOGUES[areaCode]?.[type] ?? CATALOGUE[type] ?? {});
