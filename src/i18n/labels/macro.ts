/*
 * Gives macroeconomic metric codes the message keys under which they are displayed, and registers
 * the messages from the `zh` macro-labels module as a side effect of being loaded. There are two
 * tables: a general one for the metrics as a whole, and a small one that gives eight of the same
 * codes Hong Kong wording. A caller has to choose the table by region, because the code alone does
 * not tell Shanghai's rate from Hong Kong's. Both tables hold marked English text rather than a
 * finished translation, so turning an entry into the reader's language is left to whoever looks it
 * up.
 */
import { MACRO_METRICS_NAME } from '@/constants';

import { registerMessages } from '../catalogue';
import messages from '../messages/zh/late/macro-labels';
import { I18nMarker } from '../translate';
import { labelMap } from './labelMap';

// Runs once, when this module is first evaluated, so importing either table is enough to have
// these messages handed to the catalogue. The imports above are evaluated first, which is why
// `messages` is ready here. Dropping this call would leave the tables intact, but this module
// would no longer supply the messages that go with them. Keep it at the top level: moved into a
// function, it would depend on someone remembering to call it.
registerMessages(messages);

/**
 * `labelMap` infers its keys from the entries written here, so a metric left out raises no compile
 * error; looking it up gives undefined, which callers must handle. It returns this same object,
 * neither copied nor frozen, and read-only just to the type checker. A code holds one label, so
 * the `hibor` texts need their own table: `SHIBOR_W1` is 'shibor-w1' here and 'hibor-w1' there.
 * Different codes may share a text, as the household and enterprise loans do with 'Short-term
 * Loans'. Texts are case-sensitive strings: 'Rmb Loans' and 'Rmb loans' are two separate keys, so
 * an edited text must match its message exactly.
 */
export const MACRO_METRICS_NAME_LABELS = labelMap({
  // Interest rates by maturity
  [MACRO_METRICS_NAME.TCM_M3]: I18nMarker('Three Months Interest Rate'),
  [MACRO_METRICS_NAME.TCM_M6]: I18nMarker('Six Months Interest Rate'),
  [MACRO_METRICS_NAME.TCM_Y1]: I18nMarker('One Year Interest Rate'),
  [MACRO_METRICS_NAME.TCM_Y2]: I18nMarker('Two Years Interest Rate'),
  [MACRO_METRICS_NAME.TCM_Y3]: I18nMarker('Three Years Interest Rate'),
  [MACRO_METRICS_NAME.TCM_Y5]: I18nMarker('Five Years Interest Rate'),
  [MACRO_METRICS_NAME.TCM_Y7]: I18nMarker('Seven Years Interest Rate'),
  [MACRO_METRICS_NAME.TCM_Y10]: I18nMarker('Ten Years Interest Rate'),
  [MACRO_METRICS_NAME.TCM_Y20]: I18nMarker('Twenty Years Interest Rate'),
  [MACRO_METRICS_NAME.TCM_Y30]: I18nMarker('Thirty Years Interest Rate'),

  // Interbank certificates of deposit (AAA)
  [MACRO_METRICS_NAME.CDNAAA_D1]: I18nMarker(
    'China Bond Commercial Bank Interbank Deposit Certificate Yield (AAA) One Day',
  ),
  [MACRO_METRICS_NAME.CDNAAA_W1]: I18nMarker(
    'China Bond Commercial Bank Interbank Deposit Certificate Yield (AAA) One Week',
  ),
  [MACRO_METRICS_NAME.CDNAAA_M1]: I18nMarker(
    'China Bond Commercial Bank Interbank Deposit Certificate Yield (AAA) One Month',
  ),
  [MACRO_METRICS_NAME.CDNAAA_M6]: I18nMarker(
    'China Bond Commercial Bank Interbank Deposit Certificate Yield (AAA) Six Months',
  ),
  [MACRO_METRICS_NAME.CDNAAA_Y1]: I18nMarker(
    'China Bond Commercial Bank Interbank Deposit Certificate Yield (AAA) One Year',
  ),

  // Population
  [MACRO_METRICS_NAME.POPULATION_BRITH_RATE]: I18nMarker('Population birth rate'),
  [MACRO_METRICS_NAME.POPULATION_MORTALITY_RATE]: I18nMarker('Population mortality rate'),
  [MACRO_METRICS_NAME.POPULATION_NATURAL_GROWTH_RATE]: I18nMarker('Population natural growth rate'),
  [MACRO_METRICS_NAME.TOTAL_MALE_POPULATION]: I18nMarker('Total male population'),
  [MACRO_METRICS_NAME.TOTAL_FEMALE_POPULATION]: I18nMarker('Total female population'),
  [MACRO_METRICS_NAME.TOTAL_URBN_POPULATION]: I18nMarker('Total urban population'),
  [MACRO_METRICS_NAME.TOTAL_RURAL_POPULATION]: I18nMarker('Total rural population'),
  [MACRO_METRICS_NAME.TOTAL_POPULATION_AGE_0_14]: I18nMarker('Total population 0-14 years old'),
  [MACRO_METRICS_NAME.TOTAL_POPULATION_AGE_15_64]: I18nMarker('Total population 15-64 years old'),
  [MACRO_METRICS_NAME.TOTAL_POPULATION_AGE_65]: I18nMarker('Total population over 65 years old'),
  [MACRO_METRICS_NAME.CHILD_RAISING_RATIO]: I18nMarker('Child raising ratio'),
  [MACRO_METRICS_NAME.OLDER_RAISING_RATIO]: I18nMarker('Older raising ratio'),

  // Foreign trade
  [MACRO_METRICS_NAME.TOTAL_EXPORT_RMB]: I18nMarker('Total exports(rmb)'),
  [MACRO_METRICS_NAME.TOTAL_IMPORT_RMB]: I18nMarker('Total imports(rmb)'),
  [MACRO_METRICS_NAME.TOTAL_EXPORT_USD]: I18nMarker('Total exports(usd)'),
  [MACRO_METRICS_NAME.TOTAL_IMPORT_USD]: I18nMarker('Total imports(usd)'),

  // Retail sales
  [MACRO_METRICS_NAME.SOCIAL_RETAIL_CONSUMER]: I18nMarker('Social retail consumer'),
  [MACRO_METRICS_NAME.SOCIAL_RETAIL_ONLINE]: I18nMarker('Social retail online'),
  [MACRO_METRICS_NAME.SOCIAL_RETAIL_CONSUMER_OF_URBAN]: I18nMarker('Urban social retail consumer'),
  [MACRO_METRICS_NAME.SOCIAL_RETAIL_CONSUMER_OF_RURAL]: I18nMarker('Rural social retail consumer'),

  // Domestic debt securities issued and outstanding
  [MACRO_METRICS_NAME.GOVERNMENT_SECURITIES_ISSUE]: I18nMarker('government securities issue'),
  [MACRO_METRICS_NAME.CENTRAL_BANK_BILLS_ISSUE]: I18nMarker('central bank bills issue'),
  [MACRO_METRICS_NAME.FINANCIAL_BONDS_ISSUE]: I18nMarker('financial bonds issue'),
  [MACRO_METRICS_NAME.CORPORATE_DEBENTURE_BONDS_ISSUE]: I18nMarker('corporate debenture bonds issue'),
  [MACRO_METRICS_NAME.INTERNATIONAL_INSTITUTION_BONDS_ISSUE]: I18nMarker('international institution bonds issue'),
  [MACRO_METRICS_NAME.DOMESTIC_BONDS_ALL_ISSUE]: I18nMarker('domestic bonds all issue'),
  [MACRO_METRICS_NAME.GOVERNMENT_SECURITIES_OUTSTANDING]: I18nMarker('government securities outstanding'),
  [MACRO_METRICS_NAME.CENTRAL_BANK_BILLS_OUTSTANDING]: I18nMarker('central bank bills outstanding'),
  [MACRO_METRICS_NAME.FINANCIAL_BONDS_OUTSTANDING]: I18nMarker('financial bonds outstanding'),
  [MACRO_METRICS_NAME.CORPORATE_DEBENTURE_BONDS_OUTSTANDING]: I18nMarker('corporate debenture bonds outstanding'),
  [MACRO_METRICS_NAME.INTERNATIONAL_INSTITUTION_BONDS_OUTSTANDING]: I18nMarker(
    'international institution bonds outstanding',
  ),
  [MACRO_METRICS_NAME.DOMESTIC_BONDS_ALL_OUTSTANDING]: I18nMarker('domestic bonds all outstanding'),

  // Fixed-asset investment
  [MACRO_METRICS_NAME.FIXED_ASSETS_INVESTMENT_EXCLUDING_FARMERS]: I18nMarker(
    'fixed assets investment (excluding farmers)',
  ),
  [MACRO_METRICS_NAME.CUMULATIVE_GROWTH_OF_FIXED_ASSETS_INVESTMENT_EXCLUDING_FARMERS]: I18nMarker(
    'cumulative growth of fixed assets investment (excluding farmers)',
  ),

  // Real estate, land and freight
  [MACRO_METRICS_NAME.REAL_ESTATE_INVESTMENT]: I18nMarker('real estate investment amount'),
  [MACRO_METRICS_NAME.LAND_PURCHASE_AREA]: I18nMarker('land purchase area'),
  [MACRO_METRICS_NAME.LAND_TRANSACTION_PRICE]: I18nMarker('land transaction price'),
  [MACRO_METRICS_NAME.SALES_AREA_OF_COMMERCIAL_HOUSING]: I18nMarker('sales area of commercial housing'),
  [MACRO_METRICS_NAME.SALES_TOTAL_OF_COMMERCIAL_HOUSING]: I18nMarker('sales total of commercial housing'),
  [MACRO_METRICS_NAME.SALES_AREA_OF_COMMERCIAL_RESIDENTIAL_BUILDINGS]: I18nMarker(
    'sales area of commercial residential buildings',
  ),
  [MACRO_METRICS_NAME.SALES_TOTAL_OF_COMMERCIAL_RESIDENTIAL_BUILDINGS]: I18nMarker(
    'sales total of commercial residential buildings',
  ),
  [MACRO_METRICS_NAME.RAILWAY_FREIGHT_VOLUME]: I18nMarker('railway freight volume'),
  [MACRO_METRICS_NAME.REAL_ESTATE_CONSTRUCTION_AREA]: I18nMarker('real estate construction area'),
  [MACRO_METRICS_NAME.NEWLY_STARTED_CONSTRUCTION_AREA_IN_REAL_ESTATE]: I18nMarker(
    'newly started construction area in real estate',
  ),
  [MACRO_METRICS_NAME.COMPLETED_AREA_OF_REAL_ESTATE]: I18nMarker('completed area of real estate'),

  // Crude oil, gold, natural gas and unemployment
  [MACRO_METRICS_NAME.CRUDE_OIL_FUTURE_CONTRACT_1]: I18nMarker('NYMEX crude oil future prices'),
  [MACRO_METRICS_NAME.WORLD_PETROLEUM_AND_OHTER_LIQUIDS_STOCK]: I18nMarker('world petroleum and ohter liquids stock'),
  [MACRO_METRICS_NAME.WORLD_PETROLEUM_AND_OHTER_LIQUIDS_PRODUCTION]: I18nMarker(
    'world petroleum and ohter liquids production',
  ),
  [MACRO_METRICS_NAME.WORLD_PETROLEUM_AND_OHTER_LIQUIDS_CONSUMPTION]: I18nMarker(
    'world petroleum and ohter liquids consumption',
  ),
  [MACRO_METRICS_NAME.WTI_CRUDE_OIL_SPOT_PRICE]: I18nMarker('WTI crude oil spot price'),
  [MACRO_METRICS_NAME.BRENT_CRUDE_OIL_SPOT_PRICE]: I18nMarker('Brent crude oil spot price'),
  [MACRO_METRICS_NAME.LBMA_PM_USD]: I18nMarker('LMBA gold price'),
  [MACRO_METRICS_NAME.SGE_PM_CNY]: I18nMarker('SH gold price'),
  [MACRO_METRICS_NAME.UNEMPLOYMENT_RATE]: I18nMarker('unemployment rate'),
  [MACRO_METRICS_NAME.NATURAL_GAS_FUTURE_CONTRACT_1]: I18nMarker('NYMEX natural gas future prices'),
  [MACRO_METRICS_NAME.HENRY_HUB_NATURAL_GAS_SPOT_PRICE]: I18nMarker('Henry Hub natural gas spot price'),

  // Government finance
  [MACRO_METRICS_NAME.FINANCE_INCREASE_RATES_OF_REVENUE]: I18nMarker('increase rates of revenue'),
  [MACRO_METRICS_NAME.FINANCE_INCREASE_RATES_OF_EXPENDITURE]: I18nMarker('increase rates of expenditure'),
  [MACRO_METRICS_NAME.FINANCE_NATIONAL_GOVERNMENT_REVENUE]: I18nMarker('national government revenue'),
  [MACRO_METRICS_NAME.FINANCE_CENTRAL_GOVERNMENT_REVENUE]: I18nMarker('central government revenue'),
  [MACRO_METRICS_NAME.FINANCE_LOCAL_GOVERNMENT_REVENUE]: I18nMarker('local governments revenue'),
  [MACRO_METRICS_NAME.FINANCE_NATIONAL_GOVERNMENT_EXPENDITURE]: I18nMarker('national government expenditure'),
  [MACRO_METRICS_NAME.FINANCE_CENTRAL_GOVERNMENT_EXPENDITURE]: I18nMarker('central government expenditure'),
  [MACRO_METRICS_NAME.FINANCE_LOCAL_GOVERNMENT_EXPENDITURE]: I18nMarker('local governments expenditure'),
  [MACRO_METRICS_NAME.FINANCE_TAXES]: I18nMarker('taxes'),
  [MACRO_METRICS_NAME.FINANCE_DOMESTIC_VALUE_ADDED_TAX]: I18nMarker('domestic value-added tax'),
  [MACRO_METRICS_NAME.FINANCE_BUSINESS_TAX]: I18nMarker('business tax'),
  [MACRO_METRICS_NAME.FINANCE_DOMESTIC_CONSUMPTION_TAX]: I18nMarker('domestic consumption tax'),
  [MACRO_METRICS_NAME.FINANCE_TARIFFS]: I18nMarker('tariffs'),
  [MACRO_METRICS_NAME.FINANCE_INDIVIDUAL_INCOME_TAX]: I18nMarker('individual income tax'),
  [MACRO_METRICS_NAME.FINANCE_CORPORATE_INCOME_TAX]: I18nMarker('corporate income tax'),
  [MACRO_METRICS_NAME.FINANCE_GOVERNMENT_REVENUE]: I18nMarker('Government Revenue'),
  [MACRO_METRICS_NAME.FINANCE_GOVERNMENT_EXPENDITURE]: I18nMarker('Government Expenditure'),
  [MACRO_METRICS_NAME.FINANCE_GOVERNMENT_REVENUE_ACCUMULATED_GROWTH_RATE]: I18nMarker(
    'Government Revenue, Accumulated Growth Rate',
  ),
  [MACRO_METRICS_NAME.FINANCE_GOVERNMENT_EXPENDITURE_ACCUMULATED_GROWTH_RATE]: I18nMarker(
    'Government Expenditure , Accumulated Growth Rate',
  ),

  // Industrial enterprises
  [MACRO_METRICS_NAME.ABOVE_DESIGNATED_SCALE_INDUSTRAIL_ENTERPRISES_TOTAL_PROFITS]: I18nMarker(
    'Total profits of industrial enterprises',
  ),
  [MACRO_METRICS_NAME.INDUSTRIAL_ENTERPRISES_OPERATING_INCOME]: I18nMarker('Industrial enterprises operating income'),
  [MACRO_METRICS_NAME.INDUSTRIAL_ENTERPRISES_INVENTORIES]: I18nMarker('Industrial enterprises inventories'),
  [MACRO_METRICS_NAME.INDUSTRIAL_ENTERPRISES_NUMBER]: I18nMarker('Industrial enterprises number'),
  [MACRO_METRICS_NAME.INDUSTRIAL_ENTERPRISES_AVERAGE_WORKERS]: I18nMarker('Industrial enterprises average workers'),
  [MACRO_METRICS_NAME.INDUSTRIAL_ENTERPRISES_PRODUCTION]: I18nMarker('Industrial enterprises production'),

  // Price indices and purchasing managers indices
  [MACRO_METRICS_NAME.CPIAUCSL]: I18nMarker(
    'Consumer Price Index for All Urban Consumers: All Items in U.S. City Average',
  ),
  [MACRO_METRICS_NAME.PPIFIS]: I18nMarker('Producer Price Index by commodity final demand'),
  [MACRO_METRICS_NAME.CONSUMER_PRICE_INDEX]: I18nMarker('consumer price index'),
  [MACRO_METRICS_NAME.CORE_CONSUMER_PRICE_INDEX]: I18nMarker('core consumer price index'),
  [MACRO_METRICS_NAME.HOUSEHOLD_CONSUMPTION_LEVEL]: I18nMarker('household consumption level'),
  [MACRO_METRICS_NAME.INDUSTRIAL_PRODUCT_PRICE_INDEX]: I18nMarker('industrial producer price index'),
  [MACRO_METRICS_NAME.INDUSTRIAL_PRODUCER_PURCHASE_PRICE_INDEX]: I18nMarker(
    'industrial producer purchasing price index',
  ),
  [MACRO_METRICS_NAME.MANUFACTURING_INDUSTRY_PMI]: I18nMarker('manufacturing purchasing managers index'),
  [MACRO_METRICS_NAME.NON_MANUFACTURING_INDUSTRY_PMI]: I18nMarker('non-manufacturing purchasing managers index'),
  [MACRO_METRICS_NAME.COMPOSITE_PMI]: I18nMarker('composite purchasing managers index'),

  // US money-market and inflation-indexed rates
  [MACRO_METRICS_NAME.EFF]: I18nMarker('federal funds effective rate'),
  [MACRO_METRICS_NAME.NFCP_M1]: I18nMarker('Nonfinancial commercial paper: 1-month'),
  [MACRO_METRICS_NAME.NFCP_M2]: I18nMarker('Nonfinancial commercial paper: 2-month'),
  [MACRO_METRICS_NAME.NFCP_M3]: I18nMarker('Nonfinancial commercial paper: 3-month'),
  [MACRO_METRICS_NAME.FCP_M1]: I18nMarker('Financial commercial paper: 1-month'),
  [MACRO_METRICS_NAME.FCP_M2]: I18nMarker('Financial commercial paper: 2-month'),
  [MACRO_METRICS_NAME.FCP_M3]: I18nMarker('Financial commercial paper: 3-month'),
  [MACRO_METRICS_NAME.BPL]: I18nMarker('Bank prime loan'),
  [MACRO_METRICS_NAME.DWPC]: I18nMarker('Discount window primary credit'),
  [MACRO_METRICS_NAME.SMTB_W4]: I18nMarker('Treasury bills (secondary market): 4-week'),
  [MACRO_METRICS_NAME.SMTB_M3]: I18nMarker('Treasury bills (secondary market): 3-month'),
  [MACRO_METRICS_NAME.SMTB_M6]: I18nMarker('Treasury bills (secondary market): 6-month'),
  [MACRO_METRICS_NAME.SMTB_Y1]: I18nMarker('Treasury bills (secondary market): 1-year'),
  [MACRO_METRICS_NAME.II_Y5]: I18nMarker('Inflation indexed: 5-year'),
  [MACRO_METRICS_NAME.II_Y7]: I18nMarker('Inflation indexed: 7-year'),
  [MACRO_METRICS_NAME.II_Y10]: I18nMarker('Inflation indexed: 10-year'),
  [MACRO_METRICS_NAME.II_Y20]: I18nMarker('Inflation indexed: 20-year'),
  [MACRO_METRICS_NAME.II_Y30]: I18nMarker('Inflation indexed: 30-year'),
  [MACRO_METRICS_NAME.LTAVG]: I18nMarker('Inflation-indexed long-term average'),

  // Medium-term lending facility
  [MACRO_METRICS_NAME.MLF_M3_RATE]: I18nMarker('MLF interest rate of three month'),
  [MACRO_METRICS_NAME.MLF_M6_RATE]: I18nMarker('MLF interest rate of six month'),
  [MACRO_METRICS_NAME.MLF_Y1_RATE]: I18nMarker('MLF interest rate of one year'),
  [MACRO_METRICS_NAME.MLF_TOTAL]: I18nMarker('MLF total'),

  // Benchmark lending and deposit rates
  [MACRO_METRICS_NAME.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_WITHIN_M6]: I18nMarker(
    'Within six months (including six months)',
  ),
  [MACRO_METRICS_NAME.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_WITHIN_Y1]: I18nMarker(
    'Within one year (including one year)',
  ),
  [MACRO_METRICS_NAME.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_M6_TO_Y1]: I18nMarker(
    'Six months to one year (including one year)',
  ),
  [MACRO_METRICS_NAME.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_Y1_TO_Y3]: I18nMarker(
    'One to three years (including three years)',
  ),
  [MACRO_METRICS_NAME.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_Y3_TO_Y5]: I18nMarker(
    'Three to five years (including five years)',
  ),
  [MACRO_METRICS_NAME.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_Y1_TO_Y5]: I18nMarker(
    'One to five years (including five years)',
  ),
  [MACRO_METRICS_NAME.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_MORE_THAN_Y5]:
    I18nMarker('More than five years'),
  [MACRO_METRICS_NAME.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_DEPOSIT]:
    I18nMarker('Current deposit'),
  [MACRO_METRICS_NAME.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_M3]:
    I18nMarker('Time deposit (three months)'),
  [MACRO_METRICS_NAME.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_HY]:
    I18nMarker('Time deposit (half a year)'),
  [MACRO_METRICS_NAME.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_Y1]:
    I18nMarker('Time deposit (one year)'),
  [MACRO_METRICS_NAME.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_Y2]:
    I18nMarker('Time deposit (two years)'),
  [MACRO_METRICS_NAME.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_Y3]:
    I18nMarker('Time deposit (three years)'),
  [MACRO_METRICS_NAME.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_Y5]:
    I18nMarker('Time deposit (five years)'),

  // Loan prime rate
  [MACRO_METRICS_NAME.LOAN_PRIME_RATE_Y1]: I18nMarker('lpr of one year'),
  [MACRO_METRICS_NAME.LOAN_PRIME_RATE_Y5]: I18nMarker('lpr of more than five years'),

  // Leverage ratios
  [MACRO_METRICS_NAME.LEVERAGE_RATIO_HOUSEHOLD]: I18nMarker('leverage ratio of household'),
  [MACRO_METRICS_NAME.LEVERAGE_RATIO_NON_FINANCIAL_CORPORATIONS]: I18nMarker(
    'leverage ratio of non-financial corporations',
  ),
  [MACRO_METRICS_NAME.LEVERAGE_RATIO_CENTRAL_GOVERNMENT]: I18nMarker('leverage ratio of central government'),
  [MACRO_METRICS_NAME.LEVERAGE_RATIO_LOCAL_GOVERNMENT]: I18nMarker('leverage ratio of local government'),
  [MACRO_METRICS_NAME.LEVERAGE_RATIO_GENERAL_GOVERNMENT]: I18nMarker('leverage ratio of general government'),
  [MACRO_METRICS_NAME.LEVERAGE_RATIO_NON_FINANCIAL_SECTOR]: I18nMarker('leverage ratio of non financial sector'),
  [MACRO_METRICS_NAME.LEVERAGE_RATIO_FINANCIAL_SECTOR_ASSET_SIDE]: I18nMarker(
    'leverage ratio of financial sector asset side',
  ),
  [MACRO_METRICS_NAME.LEVERAGE_RATIO_FINANCIAL_SECTOR_LIABILITY_SIDE]: I18nMarker(
    'leverage ratio of financial sector liability side',
  ),

  // Electricity
  [MACRO_METRICS_NAME.THERMAL_POWER_PRODUCTION]: I18nMarker('Thermal power production'),
  [MACRO_METRICS_NAME.HYDRO_POWER_PRODUCTION]: I18nMarker('Hydro power production'),
  [MACRO_METRICS_NAME.WIND_POWER_PRODUCTION]: I18nMarker('Wind power production'),
  [MACRO_METRICS_NAME.NUCLEAR_POWER_PRODUCTION]: I18nMarker('Nuclear power production'),
  [MACRO_METRICS_NAME.SOLAR_POWER_PRODUCTION]: I18nMarker('Solar power production'),
  [MACRO_METRICS_NAME.ELECTRICITY_PRODUCTION]: I18nMarker('Total electricity production'),
  [MACRO_METRICS_NAME.ELECTRICITY_CONSUMPTION]: I18nMarker('Total electricity consumption'),
  [MACRO_METRICS_NAME.ELASTICITY_COEFFICIENT_OF_ELECTRICITY_CONSUMPTION]: I18nMarker(
    'Elasticity coefficient of electricity production',
  ),
  [MACRO_METRICS_NAME.ELASTICITY_COEFFICIENT_OF_ELECTRICITY_PRODUCTION]: I18nMarker(
    'Elasticity coefficient of electricity consumption',
  ),

  // Metals
  [MACRO_METRICS_NAME.LONDON_COPPER_PRICE]: I18nMarker('London copper price'),
  [MACRO_METRICS_NAME.LONDON_ZINC_PRICE]: I18nMarker('London zinc price'),
  [MACRO_METRICS_NAME.LONDON_LEAD_PRICE]: I18nMarker('London lead price'),
  [MACRO_METRICS_NAME.LONDON_ALUMINIUM_PRICE]: I18nMarker('London aluminium price'),
  [MACRO_METRICS_NAME.LONDON_NICKEL_PRICE]: I18nMarker('London nickel price'),
  [MACRO_METRICS_NAME.LONDON_TIN_PRICE]: I18nMarker('London tin price'),
  [MACRO_METRICS_NAME.SILVER_EUR]: I18nMarker('London silver price'),
  [MACRO_METRICS_NAME.PLATINUM_USD]: I18nMarker('London platinum price'),

  // Money supply
  [MACRO_METRICS_NAME.M0]: I18nMarker('M0'),
  [MACRO_METRICS_NAME.M1]: I18nMarker('M1'),
  [MACRO_METRICS_NAME.M2]: I18nMarker('M2'),
  [MACRO_METRICS_NAME.M3]: I18nMarker('M3'),

  // US national debt
  [MACRO_METRICS_NAME.DEBT_PUBLIC_HOLD_AMOUNT]: I18nMarker('the amount of national debt held by the public'),
  [MACRO_METRICS_NAME.DEBT_GOVERNMENT_HOLD_AMOUNT]: I18nMarker('the amount of national debt held by the government'),
  [MACRO_METRICS_NAME.DEBT_TOTAL_AMOUNT]: I18nMarker('national debt amount'),

  // Foreign assets
  [MACRO_METRICS_NAME.FOREIGN_EXCHANGE]: I18nMarker('Foreign Exchange'),
  [MACRO_METRICS_NAME.MONETARY_GOLD]: I18nMarker('Monetary Gold'),
  [MACRO_METRICS_NAME.OTHER_FOREIGN_ASSETS]: I18nMarker('Other Foreign Assets'),

  // RMB loans
  [MACRO_METRICS_NAME.RMB_LOANS]: I18nMarker('Rmb Loans'),
  [MACRO_METRICS_NAME.RMB_DOMESTIC_LOANS]: I18nMarker('Domestic Loans'),
  [MACRO_METRICS_NAME.RMB_OVERSEAS_LOANS]: I18nMarker('Overseas Loans'),
  [MACRO_METRICS_NAME.RMB_HOUSEHOLDS_LOANS]: I18nMarker('Households Loans'),
  [MACRO_METRICS_NAME.RMB_HOUSEHOLDS_SHORT_TERM_LOANS]: I18nMarker('Short-term Loans'),
  [MACRO_METRICS_NAME.RMB_HOUSEHOLDS_MID_LONG_TERM_LOANS]: I18nMarker('Mid & Long-term Loans'),
  [MACRO_METRICS_NAME.RMB_NON_FINANCIAL_ENERPRISES_GOV_LOANS]: I18nMarker(
    'Loans to Non-financial Enterprises and Government Departments & Organizations',
  ),
  [MACRO_METRICS_NAME.RMB_NON_FINANCIAL_ENERPRISES_GOV_SHORT_TERM_LOANS]: I18nMarker('Short-term Loans'),
  [MACRO_METRICS_NAME.RMB_NON_FINANCIAL_ENERPRISES_GOV_MID_LONG_TERM_LOANS]: I18nMarker('Mid & Long-term Loans'),
  [MACRO_METRICS_NAME.RMB_NON_FINANCIAL_ENERPRISES_GOV_PAPER_FINANCING]: I18nMarker('Paper Financing'),
  [MACRO_METRICS_NAME.RMB_NON_FINANCIAL_ENERPRISES_GOV_FINANCIAL_LEASES]: I18nMarker('Financial Leases'),
  [MACRO_METRICS_NAME.RMB_NON_FINANCIAL_ENERPRISES_GOV_TOTAL_ADVANCES_LOANS]: I18nMarker('Total Advances'),
  [MACRO_METRICS_NAME.RMB_NON_BANKING_FINANCIAL_ORGANIZATIONS_LOANS]: I18nMarker(
    'Loans to Non-banking Financial Organizations',
  ),

  // RMB deposits
  [MACRO_METRICS_NAME.RMB_DEPOSITS]: I18nMarker('Rmb deposits'),
  [MACRO_METRICS_NAME.RMB_DOMESTIC_DEPOSITS]: I18nMarker('Domestic deposits'),
  [MACRO_METRICS_NAME.RMB_OVERSEAS_DEPOSITS]: I18nMarker('Overseas deposits'),
  [MACRO_METRICS_NAME.RMB_HOUSEHOLDS_DEPOSITS]: I18nMarker('Households deposits'),
  [MACRO_METRICS_NAME.RMB_NON_FINANCIAL_ENTERPRISES_DEPOSITS]: I18nMarker('Non-financial enterprises deposits'),
  [MACRO_METRICS_NAME.RMB_GOVERNMENT_DEPARTMENTS_ORGANIZATIONS_DEPOSITS]: I18nMarker(
    'Rmb government departments organizations deposits',
  ),
  [MACRO_METRICS_NAME.RMB_FISCAL_DEPOSITS]: I18nMarker('Fiscal deposits'),
  [MACRO_METRICS_NAME.RMB_NON_BANKING_FINANCIAL_INSTITUTIONS_DEPOSITS]: I18nMarker(
    'Non-banking financial institutions deposits',
  ),
  [MACRO_METRICS_NAME.RMB_HOUSEHOLDS_DEMAND_DEPOSITS]: I18nMarker('Households demand deposits'),
  [MACRO_METRICS_NAME.RMB_HOUSEHOLDS_TIME_OTHER_DEPOSITS]: I18nMarker('Households time other deposits'),
  [MACRO_METRICS_NAME.RMB_NON_FINANCIAL_ENTERPRISES_DEMAND_DEPOSITS]: I18nMarker(
    'Non-financial enterprises demand deposits',
  ),
  [MACRO_METRICS_NAME.RMB_NON_FINANCIAL_ENTERPRISES_TIME_OTHER_DEPOSITS]: I18nMarker(
    'Non-financial enterprises time other deposits',
  ),

  // Central bank balance sheet
  [MACRO_METRICS_NAME.FOREIGN_ASSETS]: I18nMarker('Foreign assets'),
  [MACRO_METRICS_NAME.CLAIMS_ON_GOVERNMENT]: I18nMarker('Claims on government'),
  [MACRO_METRICS_NAME.CLAIMS_ON_CENTRAL_GOVERNMENT]: I18nMarker('Claims on central government'),
  [MACRO_METRICS_NAME.CLAIMS_ON_OTHER_DEPOSITORY_CORPORATIONS]: I18nMarker('Claims on other depository corporations'),
  [MACRO_METRICS_NAME.CLAIMS_ON_OTHER_FINANCIAL_CORPORATIONS]: I18nMarker('Claims on other financial corporations'),
  [MACRO_METRICS_NAME.CLAIMS_ON_OTHER_NON_FINANCIAL_CORPORATIONS]: I18nMarker(
    'Claims on other non-financial corporations',
  ),
  [MACRO_METRICS_NAME.OTHER_ASSETS]: I18nMarker('Other assets'),
  [MACRO_METRICS_NAME.TOTAL_ASSETS]: I18nMarker('Total assets'),
  [MACRO_METRICS_NAME.RESERVE_MONEY]: I18nMarker('Reserve money'),
  [MACRO_METRICS_NAME.CURRENCY_ISSUE]: I18nMarker('Currency issue'),
  [MACRO_METRICS_NAME.DEPOSITS_OF_FINANCIAL_CORPORATIONS]: I18nMarker('Deposits of financial corporations'),
  [MACRO_METRICS_NAME.DEPOSITS_OF_OTHER_DEPOSITORY_CORPORATIONS]: I18nMarker(
    'Deposits of other depository corporations',
  ),
  [MACRO_METRICS_NAME.DEPOSITS_OF_OTHER_FINANCIAL_CORPORATIONS]: I18nMarker('Deposits of other financial corporations'),
  [MACRO_METRICS_NAME.DEPOSITS_OF_NO_FINANCIAL_INSTITUTIONS]: I18nMarker('Deposits of non-financial institutions'),
  [MACRO_METRICS_NAME.DEPOSITS_OF_FINANCIAL_CORPORATIONS_EXCLUDED_FROM_RESERVE_MONEY]: I18nMarker(
    'Deposits of financial corporations excluded from reserve money',
  ),
  [MACRO_METRICS_NAME.BOND_ISSUE]: I18nMarker('Bond issue'),
  [MACRO_METRICS_NAME.FOREIGN_LIABILITIES]: I18nMarker('Foreign liabilities'),
  [MACRO_METRICS_NAME.DEPOSITS_OF_GOVERNMENT]: I18nMarker('Deposits of government'),
  [MACRO_METRICS_NAME.OWN_CAPITAL]: I18nMarker('Own capital'),
  [MACRO_METRICS_NAME.OTHER_LIABILITIES]: I18nMarker('Other liabilities'),
  [MACRO_METRICS_NAME.TOTAL_LIABILITIES]: I18nMarker('Total liabilities'),

  // Social financing
  [MACRO_METRICS_NAME.SOCIAL_FINANCING]: I18nMarker('Social financing'),
  [MACRO_METRICS_NAME.SOCIAL_FINANCING_RMB_LOANS]: I18nMarker('Rmb loans'),
  [MACRO_METRICS_NAME.SOCIAL_FINANCING_FOREIGN_LOANS]: I18nMarker('Foreign loans'),
  [MACRO_METRICS_NAME.SOCIAL_FINANCING_ENTRUSTED_LOANS]: I18nMarker('Entrusted loans'),
  [MACRO_METRICS_NAME.SOCIAL_FINANCING_TRUST_LOANS]: I18nMarker('Trust loans'),
  [MACRO_METRICS_NAME.SOCIAL_FINANCING_UNDISCOUNTED_BANKERS_ACCEPTANCES]: I18nMarker(
    'Undiscounted bankers acceptances',
  ),
  [MACRO_METRICS_NAME.SOCIAL_FINANCING_NET_FINANCING_OF_CORPORATE_BONDS]: I18nMarker(
    'Net financing of corporate bonds',
  ),
  [MACRO_METRICS_NAME.SOCIAL_FINANCING_GOVERNMENT_BONDS]: I18nMarker('Government bonds'),
  [MACRO_METRICS_NAME.SOCIAL_FINANCING_NON_FINANCIAL_EQUITY_FINANCING_ON_DOMESTIC_STOCK_MARKET]: I18nMarker(
    'Equity financing on the domestic stock market by non-financial enterprises',
  ),
  [MACRO_METRICS_NAME.SOCIAL_FINANCING_ASSET_BACKED_SECURITIES_OF_DEPOSITORY_FINANCIAL_INSTITUTIONS]: I18nMarker(
    'Asset-backed securities of depository financial institutions',
  ),
  [MACRO_METRICS_NAME.SOCIAL_FINANCING_LOANS_WRITTEN_OFF]: I18nMarker('Loans written off'),

  // Interbank offered rates
  [MACRO_METRICS_NAME.SHIBOR_W1]: I18nMarker('shibor-w1'),
  [MACRO_METRICS_NAME.SHIBOR_W2]: I18nMarker('shibor-w2'),
  [MACRO_METRICS_NAME.SHIBOR_M1]: I18nMarker('shibor-m1'),
  [MACRO_METRICS_NAME.SHIBOR_M3]: I18nMarker('shibor-m3'),
  [MACRO_METRICS_NAME.SHIBOR_M6]: I18nMarker('shibor-m6'),
  [MACRO_METRICS_NAME.SHIBOR_M9]: I18nMarker('shibor-m9'),
  [MACRO_METRICS_NAME.SHIBOR_Y1]: I18nMarker('shibor-y1'),
  [MACRO_METRICS_NAME.SHIBOR_OVERNIGHT]: I18nMarker('shibor-on'),

  // Fixing repo rates
  [MACRO_METRICS_NAME.FIXING_RATE_D1]: I18nMarker('fixing repo rate d1'),
  [MACRO_METRICS_NAME.FIXING_RATE_D7]: I18nMarker('fixing repo rate d7'),
  [MACRO_METRICS_NAME.FIXING_RATE_D14]: I18nMarker('fixing repo rate d14'),
  [MACRO_METRICS_NAME.FIXING_DEPOSITORY_RATE_D1]: I18nMarker('fixing depository-institutions repo rate d1'),
  [MACRO_METRICS_NAME.FIXING_DEPOSITORY_RATE_D7]: I18nMarker('fixing depository-institutions repo rate d7'),
  [MACRO_METRICS_NAME.FIXING_DEPOSITORY_RATE_D14]: I18nMarker('fixing depository-institutions repo rate d14'),

  // Balance of payments
  [MACRO_METRICS_NAME.BOP_CURRENT_ACCOUNT]: I18nMarker('bop current account'),
  [MACRO_METRICS_NAME.BOP_CURRENT_ACCOUNT_CREDIT]: I18nMarker('bop current account credit'),
  [MACRO_METRICS_NAME.BOP_CURRENT_ACCOUNT_DEBIT]: I18nMarker('bop current account debit'),
  [MACRO_METRICS_NAME.BOP_GOODS_AND_SERVICES]: I18nMarker('bop goods and services'),
  [MACRO_METRICS_NAME.BOP_GOODS_AND_SERVICES_CREDIT]: I18nMarker('bop goods and services credit'),
  [MACRO_METRICS_NAME.BOP_GOODS_AND_SERVICES_DEBIT]: I18nMarker('bop goods and services debit'),
  [MACRO_METRICS_NAME.BOP_GOODS]: I18nMarker('bop goods'),
  [MACRO_METRICS_NAME.BOP_GOODS_CREDIT]: I18nMarker('bop goods credit'),
  [MACRO_METRICS_NAME.BOP_GOODS_DEBIT]: I18nMarker('bop goods debit'),
  [MACRO_METRICS_NAME.BOP_SERVICES]: I18nMarker('bop services'),
  [MACRO_METRICS_NAME.BOP_SERVICES_CREDIT]: I18nMarker('bop services credit'),
  [MACRO_METRICS_NAME.BOP_SERVICES_DEBIT]: I18nMarker('bop services debit'),
  [MACRO_METRICS_NAME.BOP_SERVICES_PROCESSING]: I18nMarker('bop processing services'),
  [MACRO_METRICS_NAME.BOP_SERVICES_TRANSPORTATION]: I18nMarker('bop transportation services'),
  [MACRO_METRICS_NAME.BOP_SERVICES_CONSTRUCTION]: I18nMarker('bop construction services'),
  [MACRO_METRICS_NAME.BOP_SERVICES_TRAVEL]: I18nMarker('bop travel services'),
  [MACRO_METRICS_NAME.BOP_SERVICES_INTELLECTUAL_PROPERTY_USE]: I18nMarker('bop intellectual property use services'),
  [MACRO_METRICS_NAME.BOP_SERVICES_TELECOM_COMPUTER_INFORMATION]: I18nMarker(
    'bop telecom computer information services',
  ),
  [MACRO_METRICS_NAME.BOP_FIRST_INCOME]: I18nMarker('bop first income'),
  [MACRO_METRICS_NAME.BOP_FIRST_INCOME_CREDIT]: I18nMarker('bop first income credit'),
  [MACRO_METRICS_NAME.BOP_FIRST_INCOME_DEBIT]: I18nMarker('bop first income debit'),
  [MACRO_METRICS_NAME.BOP_SECOND_INCOME]: I18nMarker('bop second income'),
  [MACRO_METRICS_NAME.BOP_SECOND_INCOME_CREDIT]: I18nMarker('bop second income credit'),
  [MACRO_METRICS_NAME.BOP_SECOND_INCOME_DEBIT]: I18nMarker('bop second income debit'),
  [MACRO_METRICS_NAME.BOP_CAPITAL_AND_FINANCIAL_ACCOUNT]: I18nMarker('bop capital and financial account'),
  [MACRO_METRICS_NAME.BOP_CAPITA_ACCOUNT]: I18nMarker('bop capita account'),
  [MACRO_METRICS_NAME.BOP_CAPITA_ACCOUNT_CREDIT]: I18nMarker('bop capita account credit'),
  [MACRO_METRICS_NAME.BOP_CAPITA_ACCOUNT_DEBIT]: I18nMarker('bop capita account debit'),
  [MACRO_METRICS_NAME.BOP_FINANCIAL_ACCOUNT]: I18nMarker('bop financial account'),
  [MACRO_METRICS_NAME.BOP_FINANCIAL_ACCOUNT_ASSETS]: I18nMarker('bop financial account assets'),
  [MACRO_METRICS_NAME.BOP_FINANCIAL_ACCOUNT_LIABILITIES]: I18nMarker('bop financial account liabilities'),
  [MACRO_METRICS_NAME.BOP_NO_RESERVE_FINANCIAL_ACCOUNT]: I18nMarker('bop no reserve financial account'),
  [MACRO_METRICS_NAME.BOP_NO_RESERVE_FINANCIAL_ACCOUNT_ASSETS]: I18nMarker('bop no reserve financial account assets'),
  [MACRO_METRICS_NAME.BOP_NO_RESERVE_FINANCIAL_ACCOUNT_LIABILITIES]: I18nMarker(
    'bop no reserve financial account liabilities',
  ),
  [MACRO_METRICS_NAME.BOP_DIRECT_INVESTMENT]: I18nMarker('bop direct investment'),
  [MACRO_METRICS_NAME.BOP_DIRECT_INVESTMENT_ASSETS]: I18nMarker('bop direct investment assets'),
  [MACRO_METRICS_NAME.BOP_DIRECT_INVESTMENT_LIABILITIES]: I18nMarker('bop direct investment liabilities'),
  [MACRO_METRICS_NAME.BOP_SECURITITES_INVESTMENT]: I18nMarker('bop securities investment'),
  [MACRO_METRICS_NAME.BOP_SECURITITES_INVESTMENT_ASSETS]: I18nMarker('bop securities investment assets'),
  [MACRO_METRICS_NAME.BOP_SECURITITES_INVESTMENT_ASSETS_EQUITY]: I18nMarker('bop securities investment assets equity'),
  [MACRO_METRICS_NAME.BOP_SECURITITES_INVESTMENT_ASSETS_BONDS]: I18nMarker('bop securities investment assets bonds'),
  [MACRO_METRICS_NAME.BOP_SECURITIES_INVESTMENT_LIABILITIES]: I18nMarker('bop securities investment liabilities'),
  [MACRO_METRICS_NAME.BOP_SECURITIES_INVESTMENT_LIABILITIES_EQUITY]: I18nMarker(
    'bop securities investment liabilities equity',
  ),
  [MACRO_METRICS_NAME.BOP_SECURITIES_INVESTMENT_LIABILITIES_BONDS]: I18nMarker(
    'bop securities investment liabilities bonds',
  ),
  [MACRO_METRICS_NAME.BOP_FINANCIAL_DERCIVATIVES]: I18nMarker('bop of financial derivatives'),
  [MACRO_METRICS_NAME.BOP_OTHER_INVESTMENT]: I18nMarker('bop other investment'),
  [MACRO_METRICS_NAME.BOP_REVERSE_ASSETS]: I18nMarker('bop reverse assets'),
  [MACRO_METRICS_NAME.BOP_ERRORS_AND_OMISSIONS]: I18nMarker('bop errors and omissions'),

  // Official reserve assets
  [MACRO_METRICS_NAME.OFFICIAL_RESERVE_ASSETS]: I18nMarker('official reserve assets total'),
  [MACRO_METRICS_NAME.OFFICIAL_RESERVE_ASSETS_FOREIGN_CURRENCY]: I18nMarker(
    'official reserve assets of foreign currency',
  ),
  [MACRO_METRICS_NAME.OFFICIAL_RESERVE_ASSETS_IMF_RESERVE_POSITION]: I18nMarker(
    'official reserve assets of imf reserve position',
  ),
  [MACRO_METRICS_NAME.OFFICIAL_RESERVE_ASSETS_SDR_S]: I18nMarker('official reserve assets of sdrs'),
  [MACRO_METRICS_NAME.OFFICIAL_RESERVE_ASSETS_GOLD_USD]: I18nMarker('official reserve assets of gold'),
  [MACRO_METRICS_NAME.OFFICIAL_RESERVE_ASSETS_GOLD_OUNCE]: I18nMarker('official reserve assets of gold reserves'),
  [MACRO_METRICS_NAME.OFFICIAL_RESERVE_ASSETS_OTHER]: I18nMarker('official reserve assets of other'),

  // Tax, budget and fund revenue and expenditure
  [MACRO_METRICS_NAME.GKS_TOTAL_TAX]: I18nMarker('total national tax revenue'),
  [MACRO_METRICS_NAME.GKS_TOTAL_TAX_Y2Y]: I18nMarker('total national tax revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_CENTRAL_TAX_INCOME]: I18nMarker('central tax income'),
  [MACRO_METRICS_NAME.GKS_CENTRAL_TAX_INCOME_Y2Y]: I18nMarker('central tax income year-to-year'),
  [MACRO_METRICS_NAME.GKS_LOCAL_TAX_INCOME]: I18nMarker('local tax income'),
  [MACRO_METRICS_NAME.GKS_LOCAL_TAX_INCOME_Y2Y]: I18nMarker('local tax income year-to-year'),
  [MACRO_METRICS_NAME.GKS_DOMESTIC_VAT]: I18nMarker('domestic value-added tax revenue'),
  [MACRO_METRICS_NAME.GKS_DOMESTIC_VAT_Y2Y]: I18nMarker('domestic value-added tax revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_DOMESTIC_CONSUMPTION_TAX]: I18nMarker('domestic consumption tax revenue'),
  [MACRO_METRICS_NAME.GKS_DOMESTIC_CONSUMPTION_TAX_Y2Y]: I18nMarker('domestic consumption tax revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_CORPORATE_INCOME_TAX]: I18nMarker('corporate income tax revenue'),
  [MACRO_METRICS_NAME.GKS_CORPORATE_INCOME_TAX_Y2Y]: I18nMarker('corporate income tax revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_PERSONAL_INCOME_TAX]: I18nMarker('personal income tax revenue'),
  [MACRO_METRICS_NAME.GKS_PERSONAL_INCOME_TAX_Y2Y]: I18nMarker('personal income tax revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_IMPORT_VAT_CONSUMPTION_TAX]: I18nMarker('import VAT and consumption tax revenue'),
  [MACRO_METRICS_NAME.GKS_IMPORT_VAT_CONSUMPTION_TAX_Y2Y]: I18nMarker(
    'import VAT and consumption tax revenue year-to-year',
  ),
  [MACRO_METRICS_NAME.GKS_CUSTOMS_DUTY]: I18nMarker('customs duty revenue'),
  [MACRO_METRICS_NAME.GKS_CUSTOMS_DUTY_Y2Y]: I18nMarker('customs duty revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_EXPORT_TAX_REFUND]: I18nMarker('export tax refund amount'),
  [MACRO_METRICS_NAME.GKS_EXPORT_TAX_REFUND_Y2Y]: I18nMarker('export tax refund amount year-to-year'),
  [MACRO_METRICS_NAME.GKS_CITY_MAINTENANCE_TAX]: I18nMarker('urban maintenance and construction tax'),
  [MACRO_METRICS_NAME.GKS_CITY_MAINTENANCE_TAX_Y2Y]: I18nMarker('urban maintenance and construction tax year-to-year'),
  [MACRO_METRICS_NAME.GKS_VEHICLE_PURCHASE_TAX]: I18nMarker('vehicle purchase tax revenue'),
  [MACRO_METRICS_NAME.GKS_VEHICLE_PURCHASE_TAX_Y2Y]: I18nMarker('vehicle purchase tax revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_STAMP_DUTY]: I18nMarker('stamp duty revenue'),
  [MACRO_METRICS_NAME.GKS_STAMP_DUTY_Y2Y]: I18nMarker('stamp duty revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_SECURITIES_STAMP_DUTY]: I18nMarker('securities transaction stamp duty'),
  [MACRO_METRICS_NAME.GKS_SECURITIES_STAMP_DUTY_Y2Y]: I18nMarker('securities transaction stamp duty year-to-year'),
  [MACRO_METRICS_NAME.GKS_RESOURCE_TAX]: I18nMarker('resource tax revenue'),
  [MACRO_METRICS_NAME.GKS_RESOURCE_TAX_Y2Y]: I18nMarker('resource tax revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_DEED_TAX]: I18nMarker('deed tax revenue'),
  [MACRO_METRICS_NAME.GKS_DEED_TAX_Y2Y]: I18nMarker('deed tax revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_PROPERTY_TAX]: I18nMarker('property tax revenue'),
  [MACRO_METRICS_NAME.GKS_PROPERTY_TAX_Y2Y]: I18nMarker('property tax revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_RESOURCE_EXPLORATION_EXPENDITURE]: I18nMarker('resource exploration and related expenditure'),
  [MACRO_METRICS_NAME.GKS_RESOURCE_EXPLORATION_EXPENDITURE_Y2Y]: I18nMarker(
    'resource exploration and related expenditure year-to-year',
  ),
  [MACRO_METRICS_NAME.GKS_INDUSTRY_TAX]: I18nMarker('industrial enterprise income tax'),
  [MACRO_METRICS_NAME.GKS_INDUSTRY_TAX_Y2Y]: I18nMarker('industrial enterprise income tax year-to-year'),
  [MACRO_METRICS_NAME.GKS_REAL_ESTATE_TAX]: I18nMarker('real estate enterprise income tax'),
  [MACRO_METRICS_NAME.GKS_REAL_ESTATE_TAX_Y2Y]: I18nMarker('real estate enterprise income tax year-to-year'),
  [MACRO_METRICS_NAME.GKS_FINANCIAL_TAX]: I18nMarker('financial sector enterprise income tax'),
  [MACRO_METRICS_NAME.GKS_FINANCIAL_TAX_Y2Y]: I18nMarker('financial sector enterprise income tax year-to-year'),
  [MACRO_METRICS_NAME.GKS_URBAN_LAND_USE_TAX]: I18nMarker('urban land use tax'),
  [MACRO_METRICS_NAME.GKS_URBAN_LAND_USE_TAX_Y2Y]: I18nMarker('urban land use tax year-to-year'),
  [MACRO_METRICS_NAME.GKS_LAND_VALUE_INCREMENT_TAX]: I18nMarker('land value increment tax'),
  [MACRO_METRICS_NAME.GKS_LAND_VALUE_INCREMENT_TAX_Y2Y]: I18nMarker('land value increment tax year-to-year'),
  [MACRO_METRICS_NAME.GKS_ARABLE_LAND_OCCUPATION_TAX]: I18nMarker('arable land occupation tax'),
  [MACRO_METRICS_NAME.GKS_ARABLE_LAND_OCCUPATION_TAX_Y2Y]: I18nMarker('arable land occupation tax year-to-year'),
  [MACRO_METRICS_NAME.GKS_ENVIRONMENT_PROTECTION_TAX]: I18nMarker('environment protection tax'),
  [MACRO_METRICS_NAME.GKS_ENVIRONMENT_PROTECTION_TAX_Y2Y]: I18nMarker('environment protection tax year-to-year'),
  [MACRO_METRICS_NAME.GKS_OP_TAX]: I18nMarker('business tax revenue'),
  [MACRO_METRICS_NAME.GKS_OP_TAX_Y2Y]: I18nMarker('business tax revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_OTHER_TAX]: I18nMarker('other tax revenue'),
  [MACRO_METRICS_NAME.GKS_OTHER_TAX_Y2Y]: I18nMarker('other tax revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_NON_TAX_INCOME]: I18nMarker('national non-tax revenue'),
  [MACRO_METRICS_NAME.GKS_NON_TAX_INCOME_Y2Y]: I18nMarker('national non-tax revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_CENTRAL_NON_TAX_INCOME]: I18nMarker('central non-tax revenue'),
  [MACRO_METRICS_NAME.GKS_CENTRAL_NON_TAX_INCOME_Y2Y]: I18nMarker('central non-tax revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_LOCAL_NON_TAX_INCOME]: I18nMarker('local non-tax revenue'),
  [MACRO_METRICS_NAME.GKS_LOCAL_NON_TAX_INCOME_Y2Y]: I18nMarker('local non-tax revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_TOTAL_BUDGET_INCOME]: I18nMarker('total general public budget revenue'),
  [MACRO_METRICS_NAME.GKS_TOTAL_BUDGET_INCOME_Y2Y]: I18nMarker('total general public budget revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_CENTRAL_BUDGET_INCOME]: I18nMarker('central general public budget revenue'),
  [MACRO_METRICS_NAME.GKS_CENTRAL_BUDGET_INCOME_Y2Y]: I18nMarker('central general public budget revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_LOCAL_BUDGET_INCOME]: I18nMarker('local general public budget revenue'),
  [MACRO_METRICS_NAME.GKS_LOCAL_BUDGET_INCOME_Y2Y]: I18nMarker('local general public budget revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_TOTAL_EXPENDITURE]: I18nMarker('total general public budget expenditure'),
  [MACRO_METRICS_NAME.GKS_TOTAL_EXPENDITURE_Y2Y]: I18nMarker('total general public budget expenditure year-to-year'),
  [MACRO_METRICS_NAME.GKS_CENTRAL_EXPENDITURE]: I18nMarker('central general public budget expenditure'),
  [MACRO_METRICS_NAME.GKS_CENTRAL_EXPENDITURE_Y2Y]: I18nMarker(
    'central general public budget expenditure year-to-year',
  ),
  [MACRO_METRICS_NAME.GKS_LOCAL_EXPENDITURE]: I18nMarker('local general public budget expenditure'),
  [MACRO_METRICS_NAME.GKS_LOCAL_EXPENDITURE_Y2Y]: I18nMarker('local general public budget expenditure year-to-year'),
  [MACRO_METRICS_NAME.GKS_EDUCATION_EXPENDITURE]: I18nMarker('education expenditure'),
  [MACRO_METRICS_NAME.GKS_EDUCATION_EXPENDITURE_Y2Y]: I18nMarker('education expenditure year-to-year'),
  [MACRO_METRICS_NAME.GKS_SCIENCE_TECH_EXPENDITURE]: I18nMarker('science and technology expenditure'),
  [MACRO_METRICS_NAME.GKS_SCIENCE_TECH_EXPENDITURE_Y2Y]: I18nMarker('science and technology expenditure year-to-year'),
  [MACRO_METRICS_NAME.GKS_CULTURE_TOURISM_MEDIA_EXPENDITURE]: I18nMarker(
    'culture, tourism, sports and media expenditure',
  ),
  [MACRO_METRICS_NAME.GKS_CULTURE_TOURISM_MEDIA_EXPENDITURE_Y2Y]: I18nMarker(
    'culture, tourism, sports and media expenditure year-to-year',
  ),
  [MACRO_METRICS_NAME.GKS_SOCIAL_SECURITY_EXPENDITURE]: I18nMarker('social security and employment expenditure'),
  [MACRO_METRICS_NAME.GKS_SOCIAL_SECURITY_EXPENDITURE_Y2Y]: I18nMarker(
    'social security and employment expenditure year-to-year',
  ),
  [MACRO_METRICS_NAME.GKS_HOUSING_SECURITY_EXPENDITURE]: I18nMarker('housing security expenditure'),
  [MACRO_METRICS_NAME.GKS_HOUSING_SECURITY_EXPENDITURE_Y2Y]: I18nMarker('housing security expenditure year-to-year'),
  [MACRO_METRICS_NAME.GKS_HEALTH_EXPENDITURE]: I18nMarker('health expenditure'),
  [MACRO_METRICS_NAME.GKS_HEALTH_EXPENDITURE_Y2Y]: I18nMarker('health expenditure year-to-year'),
  [MACRO_METRICS_NAME.GKS_ENERGY_CONSERVATION_EXPENDITURE]: I18nMarker(
    'energy conservation and environmental protection expenditure',
  ),
  [MACRO_METRICS_NAME.GKS_ENERGY_CONSERVATION_EXPENDITURE_Y2Y]: I18nMarker(
    'energy conservation and environmental protection expenditure year-to-year',
  ),
  [MACRO_METRICS_NAME.GKS_COMMUNITY_EXPENDITURE]: I18nMarker('urban and rural community expenditure'),
  [MACRO_METRICS_NAME.GKS_COMMUNITY_EXPENDITURE_Y2Y]: I18nMarker('urban and rural community expenditure year-to-year'),
  [MACRO_METRICS_NAME.GKS_AGRICULTURE_EXPENDITURE]: I18nMarker('agriculture, forestry and water expenditure'),
  [MACRO_METRICS_NAME.GKS_AGRICULTURE_EXPENDITURE_Y2Y]: I18nMarker(
    'agriculture, forestry and water expenditure year-to-year',
  ),
  [MACRO_METRICS_NAME.GKS_TRANSPORT_EXPENDITURE]: I18nMarker('transportation expenditure'),
  [MACRO_METRICS_NAME.GKS_TRANSPORT_EXPENDITURE_Y2Y]: I18nMarker('transportation expenditure year-to-year'),
  [MACRO_METRICS_NAME.GKS_DEBT_INTEREST_EXPENDITURE]: I18nMarker('debt interest expenditure'),
  [MACRO_METRICS_NAME.GKS_DEBT_INTEREST_EXPENDITURE_Y2Y]: I18nMarker('debt interest expenditure year-to-year'),
  [MACRO_METRICS_NAME.GKS_GOV_FUND_INCOME]: I18nMarker('government fund budget revenue'),
  [MACRO_METRICS_NAME.GKS_GOV_FUND_INCOME_Y2Y]: I18nMarker('government fund budget revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_CENTRAL_GOV_FUND_INCOME]: I18nMarker('central government fund budget revenue'),
  [MACRO_METRICS_NAME.GKS_CENTRAL_GOV_FUND_INCOME_Y2Y]: I18nMarker(
    'central government fund budget revenue year-to-year',
  ),
  [MACRO_METRICS_NAME.GKS_LOCAL_GOV_FUND_INCOME]: I18nMarker('local government fund budget revenue'),
  [MACRO_METRICS_NAME.GKS_LOCAL_GOV_FUND_INCOME_Y2Y]: I18nMarker('local government fund budget revenue year-to-year'),
  [MACRO_METRICS_NAME.GKS_LAND_TRANSFER_INCOME]: I18nMarker('state-owned land use rights transfer revenue'),
  [MACRO_METRICS_NAME.GKS_LAND_TRANSFER_INCOME_Y2Y]: I18nMarker(
    'state-owned land use rights transfer revenue year-to-year',
  ),
  [MACRO_METRICS_NAME.GKS_GOV_FUND_EXPENDITURE]: I18nMarker('government fund budget expenditure'),
  [MACRO_METRICS_NAME.GKS_GOV_FUND_EXPENDITURE_Y2Y]: I18nMarker('government fund budget expenditure year-to-year'),
  [MACRO_METRICS_NAME.GKS_CENTRAL_GOV_FUND_EXPENDITURE]: I18nMarker('central government fund budget expenditure'),
  [MACRO_METRICS_NAME.GKS_CENTRAL_GOV_FUND_EXPENDITURE_Y2Y]: I18nMarker(
    'central government fund budget expenditure year-to-year',
  ),
  [MACRO_METRICS_NAME.GKS_LOCAL_GOV_FUND_EXPENDITURE]: I18nMarker('local government fund budget expenditure'),
  [MACRO_METRICS_NAME.GKS_LOCAL_GOV_FUND_EXPENDITURE_Y2Y]: I18nMarker(
    'local government fund budget expenditure year-to-year',
  ),
  [MACRO_METRICS_NAME.GKS_LAND_RELATED_EXPENDITURE]: I18nMarker('land transfer related expenditure'),
  [MACRO_METRICS_NAME.GKS_LAND_RELATED_EXPENDITURE_Y2Y]: I18nMarker('land transfer related expenditure year-to-year'),
  [MACRO_METRICS_NAME.GKS_NATIONAL_CAPITAL_OPERATING_BUDGET_INCOME]: I18nMarker(
    'national capital operation budget revenue',
  ),
  [MACRO_METRICS_NAME.GKS_NATIONAL_CAPITAL_OPERATING_BUDGET_INCOME_Y2Y]: I18nMarker(
    'national capital operation budget revenue year-to-year',
  ),
  [MACRO_METRICS_NAME.GKS_NATIONAL_CAPITAL_OPERATING_BUDGET_EXPENDITURE]: I18nMarker(
    'national capital operation budget expenditure',
  ),
  [MACRO_METRICS_NAME.GKS_NATIONAL_CAPITAL_OPERATING_BUDGET_EXPENDITURE_Y2Y]: I18nMarker(
    'national capital operation budget expenditure year-to-year',
  ),
  [MACRO_METRICS_NAME.GKS_CENTRAL_CAPITAL_OPERATING_BUDGET_INCOME]: I18nMarker(
    'central capital operation budget revenue',
  ),
  [MACRO_METRICS_NAME.GKS_CENTRAL_CAPITAL_OPERATING_BUDGET_INCOME_Y2Y]: I18nMarker(
    'central capital operation budget revenue year-to-year',
  ),
  [MACRO_METRICS_NAME.GKS_LOCAL_CAPITAL_OPERATING_BUDGET_INCOME]: I18nMarker('local capital operation budget revenue'),
  [MACRO_METRICS_NAME.GKS_LOCAL_CAPITAL_OPERATING_BUDGET_INCOME_Y2Y]: I18nMarker(
    'local capital operation budget revenue year-to-year',
  ),
  [MACRO_METRICS_NAME.GKS_LOCAL_CAPITAL_OPERATING_BUDGET_EXPENDITURE]: I18nMarker(
    'local capital operation budget expenditure',
  ),
  [MACRO_METRICS_NAME.GKS_LOCAL_CAPITAL_OPERATING_BUDGET_EXPENDITURE_Y2Y]: I18nMarker(
    'local capital operation budget expenditure year-to-year',
  ),
  [MACRO_METRICS_NAME.GKS_CENTRAL_CAPITAL_OPERATING_BUDGET_EXPENDITURE]: I18nMarker(
    'central capital operation budget expenditure',
  ),
  [MACRO_METRICS_NAME.GKS_CENTRAL_CAPITAL_OPERATING_BUDGET_EXPENDITURE_Y2Y]: I18nMarker(
    'central capital operation budget expenditure year-to-year',
  ),
});

/** Hong Kong publishes its interbank rates under the codes of Shanghai's. */
export const HONG_KONG_INTERBANK_RATE_LABELS = labelMap({
  [MACRO_METRICS_NAME.SHIBOR_W1]: I18nMarker('hibor-w1'),
  [MACRO_METRICS_NAME.SHIBOR_W2]: I18nMarker('hibor-w2'),
  [MACRO_METRICS_NAME.SHIBOR_M1]: I18nMarker('hibor-m1'),
  [MACRO_METRICS_NAME.SHIBOR_M3]: I18nMarker('hibor-m3'),
  [MACRO_METRICS_NAME.SHIBOR_M6]: I18nMarker('hibor-m6'),
  [MACRO_METRICS_NAME.SHIBOR_M9]: I18nMarker('hibor-m9'),
  [MACRO_METRICS_NAME.SHIBOR_Y1]: I18nMarker('hibor-y1'),
  [MACRO_METRICS_NAME.SHIBOR_OVERNIGHT]: I18nMarker('hibor-on'),
});
