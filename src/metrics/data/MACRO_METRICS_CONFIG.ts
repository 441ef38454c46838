/*
 * Defines how each macro-economic series is labelled and displayed, and files the definitions by
 * data type, then area, then code. Small presets such as `CNY` or `PERCENT` are spread into
 * hand-written tables, while `defineMoney`, `define` and `defineRates` generate tables for series
 * that differ by name alone. The last export ties these tables together. Everything is evaluated
 * at load from top to bottom, so presets and helpers must stay above the tables that use them.
 * Tables and period lists are shared by reference between entries and have to be treated as
 * read-only.
 */
import type { AreaCode, DisplayType, ExpressionCalculateType, Granularity, ValueOf } from '@/constants';
import { DISPLAY_TYPE, MACRO_DATA_TYPE as T, MACRO_METRICS_NAME as M } from '@/constants';
import { MACRO_METRICS_NAME_LABELS } from '@/i18n/labels/macro';
import type { MessageKey } from '@/i18n/MessageKey';

/**
 * A union of the values in `MACRO_DATA_TYPE`, not of its member names, so a type added to that
 * table becomes allowed here by itself.
 */
export type MacroDataType = ValueOf<typeof T>;

/** The forms in which a series is published for one kind of period. */
interface MacroPeriods {
  granularity: Granularity;
  /**
   * The forms that exist for this granularity alone; another granularity of the same series may
   * have more or fewer, as in `YEARLY_AND_QUARTERLY_GROWTH`.
   */
  expressionCalculateTypes: ExpressionCalculateType[];
}

/** How a macro-economic series is named and how its values are shown. */
export interface MacroMetricDefinition {
  /**
   * For many series a catalogue row brings its own label instead. Rows without one, such as those
   * of investors, stamp duty and the `CDNAAA_` codes, depend on this.
   */
  label: MessageKey;
  displayType: DisplayType;
  /** Of a count. */
  unit?: MessageKey;
  /**
   * Either true or absent, never false. The `amount` presets set it together with `currency`;
   * counts and percentages have neither.
   */
  hasCurrency?: true;
  /** Of an amount. */
  currency?: string;
  /**
   * Left out where no choice of period is defined, as for investors, stamp duty and treasury
   * yields. Definitions made by `define` have none either, even for price indexes, whose catalogue
   * rows do name a period.
   */
  paramsConfig?: MacroPeriods[];
}

/**
 * Keyed by the series' code. `Partial` makes a lookup with an unknown code come out as possibly
 * undefined, so the compiler has callers deal with that case under strict null checks.
 */
type MacroMetricDefinitions = Partial<Record<string, MacroMetricDefinition>>;

const { NUMBER_LARGE, NUMBER_MEDIUM, NUMBER_PERCENTAGE, NUMBER_SMALL } = DISPLAY_TYPE;

/**
 * Without `as const`, `hasCurrency` would widen to `boolean` and no longer fit the `true` that
 * `MacroMetricDefinition` asks for.
 */
const amount = (currency: string) => ({ displayType: NUMBER_LARGE, hasCurrency: true, currency }) as const;
const CNY = amount('CNY');
const USD = amount('USD');
const HKD = amount('HKD');
/**
 * Has no unit, so population figures are shown as bare large numbers, unlike `PERSONS`.
 */
const COUNT = { displayType: NUMBER_LARGE } as const;
const PERSONS = { displayType: NUMBER_LARGE, unit: 'Persons' } as const;
/**
 * Same unit as `PERSONS` with a smaller number format; used for newly added investors, while the
 * running totals use `PERSONS`.
 */
const FEW_PERSONS = { displayType: NUMBER_MEDIUM, unit: 'Persons' } as const;
const HOUSEHOLDS = { displayType: NUMBER_LARGE, unit: 'households' } as const;
const OUNCES = { displayType: NUMBER_MEDIUM, unit: 'ounce' } as const;
const PERCENT = { displayType: NUMBER_PERCENTAGE } as const;

/**
 * Takes any number of forms for one granularity: `period('m', 't', 'c')` gives `{ granularity:
 * 'm', expressionCalculateTypes: ['t', 'c'] }`. A series with several granularities needs one such
 * entry for each.
 */
const period = (granularity: Granularity, ...expressionCalculateTypes: ExpressionCalculateType[]): MacroPeriods => ({
  granularity,
  expressionCalculateTypes,
});
/**
 * This and the lists below are single arrays used by many definitions. Changing one in place, for
 * instance by pushing a period, would alter every series that refers to it.
 */
const YEARLY_TOTAL = [period('y', 't')];
const MONTHLY_TOTAL = [period('m', 't')];
const YEARLY_GROWTH = [period('y', 't', 't_y2y')];
const YEARLY_AND_MONTHLY_TOTAL = [period('y', 't'), period('m', 't')];
/**
 * Covers social financing and money supply. The catalogue rows of those groups ask for `t` and
 * `t_y2y`, so dropping either form here would leave rows naming a form that the definition does
 * not list.
 */
const YEARLY_AND_MONTHLY_GROWTH = [period('y', 't', 't_y2y'), period('m', 't', 't_y2y')];
const YEARLY_AND_QUARTERLY_TOTAL = [period('y', 't'), period('q', 't', 'c')];
/**
 * The two granularities are uneven: a year has two forms, while a quarter has four, adding `c` and
 * `c_c2c`.
 */
const YEARLY_AND_QUARTERLY_GROWTH = [period('y', 't', 't_y2y'), period('q', 't', 't_y2y', 'c', 'c_c2c')];
/**
 * `t_y2y` is listed for months alone here; a yearly value comes just as `t`.
 */
const YEARLY_TOTAL_AND_MONTHLY_GROWTH = [period('y', 't'), period('m', 't', 't_y2y', 'c', 'c_c2c')];

/**
 * Serves weekly and monthly data alike, since both types point to this one table. The catalogue
 * lists four of the eight codes, and those as monthly series; the A and B splits are defined here
 * but not listed there.
 */
const INVESTORS: MacroMetricDefinitions = {
  [M.NEW_NATURAL_INVESTORS]: { label: 'New Natural Investors', ...FEW_PERSONS },
  [M.NEW_NON_NATURAL_INVESTORS]: { label: 'New Non-natural Investors', ...FEW_PERSONS },
  [M.NATURAL_INVESTORS]: { label: 'Natural Investors', ...PERSONS },
  [M.NATURAL_INVESTORS_A]: { label: 'Natural Investors A', ...PERSONS },
  [M.NATURAL_INVESTORS_B]: { label: 'Natural Investors B', ...PERSONS },
  [M.NON_NATURAL_INVESTORS]: { label: 'Non-natural Investors', ...PERSONS },
  [M.NON_NATURAL_INVESTORS_A]: { label: 'Non-natural Investors A', ...PERSONS },
  [M.NON_NATURAL_INVESTORS_B]: { label: 'Non-natural Investors B', ...PERSONS },
};

/**
 * All are counted in households, both the standing totals and the new or deactivated accounts. The
 * catalogue lists the individual and organisation codes, new and total, and leaves out the sums
 * and the deactivated ones.
 */
const CREDIT_ACCOUNTS: MacroMetricDefinitions = {
  [M.NEW_CREDIT_SECURITIES_ACCOUNTS]: { label: 'New Credit Securities Accounts', ...HOUSEHOLDS },
  [M.NEW_INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS]: { label: 'New Individual Credit Securities Accounts', ...HOUSEHOLDS },
  [M.NEW_ORGANISATION_CREDIT_SECURITIES_ACCOUNTS]: {
    label: 'New Organisation Credit Securities Accounts',
    ...HOUSEHOLDS,
  },
  [M.DEACTIVED_CREDIT_SECURITIES_ACCOUNTS]: { label: 'Deactived Credit Securities Accounts', ...HOUSEHOLDS },
  [M.DEACTIVED_INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS]: {
    label: 'Deactived Individual Credit Securities Accounts',
    ...HOUSEHOLDS,
  },
  [M.DEACTIVED_ORGANISATION_CREDIT_SECURITIES_ACCOUNTS]: {
    label: 'Deactived Organisation Credit Securities Accounts',
    ...HOUSEHOLDS,
  },
  [M.CREDIT_SECURITIES_ACCOUNTS]: { label: 'Credit Securities Accounts', ...HOUSEHOLDS },
  [M.INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS]: { label: 'Individual Credit Securities Accounts', ...HOUSEHOLDS },
  [M.ORGANISATION_CREDIT_SECURITIES_ACCOUNTS]: { label: 'Organisation Credit Securities Accounts', ...HOUSEHOLDS },
};

/**
 * Shared by the weekly and the monthly type. B stock duty is shown in CNY as well, like that of A
 * stock.
 */
const STAMP_DUTY: MacroMetricDefinitions = {
  [M.STAMP_DUTY_SH_A]: { label: 'SH A stock Stamp Duty', ...CNY },
  [M.STAMP_DUTY_SH_B]: { label: 'SH B stock Stamp Duty', ...CNY },
  [M.STAMP_DUTY_SZ_A]: { label: 'SZ A stock Stamp Duty', ...CNY },
  [M.STAMP_DUTY_SZ_B]: { label: 'SZ B stock Stamp Duty', ...CNY },
};

const REQUIRED_RESERVES: MacroMetricDefinitions = {
  [M.LARGE_FINANCIAL_INSTITUTIONAL_DEPOSIT_RESERVE_RATIO]: {
    label: 'deposit reserve ratio of large financial institutions',
    ...PERCENT,
  },
  [M.MEDIUM_AND_SMALL_FINANCIAL_INSTITUTIONAL_DEPOSIT_RESERVE_RATIO]: {
    label: 'deposit reserve ratio of small and medium-sized financial institutions',
    ...PERCENT,
  },
};

/**
 * One table for both `cn` and `us`, so the labels name the term but no country; the catalogue's
 * rows add the country. The keys have to agree with the codes that `listTreasuryYields` assembles
 * from its terms, or a row would find no definition.
 */
const TREASURY_YIELDS: MacroMetricDefinitions = {
  [M.TCM_M3]: { label: 'national debt interest rate(3m)', ...PERCENT },
  [M.TCM_M6]: { label: 'national debt interest rate(6m)', ...PERCENT },
  [M.TCM_Y1]: { label: 'national debt interest rate(1y)', ...PERCENT },
  [M.TCM_Y2]: { label: 'national debt interest rate(2y)', ...PERCENT },
  [M.TCM_Y3]: { label: 'national debt interest rate(3y)', ...PERCENT },
  [M.TCM_Y5]: { label: 'national debt interest rate(5y)', ...PERCENT },
  [M.TCM_Y7]: { label: 'national debt interest rate(7y)', ...PERCENT },
  [M.TCM_Y10]: { label: 'national debt interest rate(10y)', ...PERCENT },
  [M.TCM_Y20]: { label: 'national debt interest rate(20y)', ...PERCENT },
  [M.TCM_Y30]: { label: 'national debt interest rate(30y)', ...PERCENT },
};

/**
 * Amounts are in CNY, while the three contribution ratios are percentages and have no growth
 * forms. Per-head GDP and GNI are yearly only. GDP at constant price lists its own period because
 * none of the shared lists offers `t` and `c` for a year.
 */
const GDP_CN: MacroMetricDefinitions = {
  [M.GDP]: { label: 'GDP', ...CNY, paramsConfig: YEARLY_AND_QUARTERLY_GROWTH },
  [M.GDP_CONSTANT_PRICE]: { label: 'GDP at constant price', ...CNY, paramsConfig: [period('y', 't', 'c')] },
  [M.PER_GDP]: { label: 'Per GDP', ...CNY, paramsConfig: YEARLY_GROWTH },
  [M.PRIMARY_INDUSTRY_GDP]: { label: 'Primary industry GDP', ...CNY, paramsConfig: YEARLY_AND_QUARTERLY_GROWTH },
  [M.SECONDARY_INDUSTRY_GDP]: { label: 'Secondary industry GDP', ...CNY, paramsConfig: YEARLY_AND_QUARTERLY_GROWTH },
  [M.TERTIARY_INDUSTRY_GDP]: { label: 'Tertiary industry GDP', ...CNY, paramsConfig: YEARLY_AND_QUARTERLY_GROWTH },
  [M.PRIMARY_INDUSTRY_GDP_CONTRIBUTION_RATIO]: {
    label: 'Primary industry GDP contribution',
    ...PERCENT,
    paramsConfig: YEARLY_AND_QUARTERLY_TOTAL,
  },
  [M.SECONDARY_INDUSTRY_GDP_CONTRIBUTION_RATIO]: {
    label: 'Secondary industry GDP contribution',
    ...PERCENT,
    paramsConfig: YEARLY_AND_QUARTERLY_TOTAL,
  },
  [M.TERTIARY_INDUSTRY_GDP_CONTRIBUTION_RATIO]: {
    label: 'Tertiary industry GDP contribution',
    ...PERCENT,
    paramsConfig: YEARLY_AND_QUARTERLY_TOTAL,
  },
  [M.GNI]: { label: 'GNI', ...CNY, paramsConfig: YEARLY_GROWTH },
};

/**
 * Uses the same code `M.GDP` as the `cn` table, so the two can be told apart by area only and
 * could not be merged into one record. Its quarters offer `t_c2c` and neither of the `c` forms.
 */
const GDP_US: MacroMetricDefinitions = {
  [M.GDP]: { label: 'GDP', ...USD, paramsConfig: [period('y', 't', 't_y2y'), period('q', 't', 't_c2c', 't_y2y')] },
};

/**
 * Gold appears twice, once as a value in USD and once as a weight in ounces, under separate codes
 * because a definition has room for one display type and one unit.
 */
const RESERVE_ASSETS: MacroMetricDefinitions = {
  [M.OFFICIAL_RESERVE_ASSETS]: { label: 'official reserve assets total', ...USD, paramsConfig: MONTHLY_TOTAL },
  [M.OFFICIAL_RESERVE_ASSETS_FOREIGN_CURRENCY]: {
    label: 'official reserve assets of foreign currency',
    ...USD,
    paramsConfig: MONTHLY_TOTAL,
  },
  [M.OFFICIAL_RESERVE_ASSETS_GOLD_USD]: {
    label: 'official reserve assets of gold',
    ...USD,
    paramsConfig: MONTHLY_TOTAL,
  },
  [M.OFFICIAL_RESERVE_ASSETS_GOLD_OUNCE]: {
    label: 'official reserve assets of gold reserves',
    ...OUNCES,
    paramsConfig: MONTHLY_TOTAL,
  },
  [M.OFFICIAL_RESERVE_ASSETS_IMF_RESERVE_POSITION]: {
    label: 'official reserve assets of imf reserve position',
    ...USD,
    paramsConfig: MONTHLY_TOTAL,
  },
  [M.OFFICIAL_RESERVE_ASSETS_SDR_S]: { label: 'official reserve assets of sdrs', ...USD, paramsConfig: MONTHLY_TOTAL },
  [M.OFFICIAL_RESERVE_ASSETS_OTHER]: { label: 'official reserve assets of other', ...USD, paramsConfig: MONTHLY_TOTAL },
};

/**
 * Each currency has codes of its own, so the choice between them is a choice of series and not a
 * conversion. The RMB series are yearly totals only. The USD ones add months with growth forms,
 * except the balance, whose months have `t` and `c` alone.
 */
const FOREIGN_TRADE: MacroMetricDefinitions = {
  [M.TOTAL_IMPORT_AND_EXPORT_RMB]: { label: 'Total import and export(rmb)', ...CNY, paramsConfig: YEARLY_TOTAL },
  [M.IMPORT_AND_EXPORT_BALANCE_RMB]: { label: 'Import and export balance(rmb)', ...CNY, paramsConfig: YEARLY_TOTAL },
  [M.TOTAL_EXPORT_RMB]: { label: 'Total exports(rmb)', ...CNY, paramsConfig: YEARLY_TOTAL },
  [M.TOTAL_IMPORT_RMB]: { label: 'Total imports(rmb)', ...CNY, paramsConfig: YEARLY_TOTAL },
  [M.TOTAL_IMPORT_AND_EXPORT_USD]: {
    label: 'Total import and export(usd)',
    ...USD,
    paramsConfig: YEARLY_TOTAL_AND_MONTHLY_GROWTH,
  },
  [M.IMPORT_AND_EXPORT_BALANCE_USD]: {
    label: 'Import and export balance(usd)',
    ...USD,
    paramsConfig: [period('y', 't'), period('m', 't', 'c')],
  },
  [M.TOTAL_EXPORT_USD]: { label: 'Total exports(usd)', ...USD, paramsConfig: YEARLY_TOTAL_AND_MONTHLY_GROWTH },
  [M.TOTAL_IMPORT_USD]: { label: 'Total imports(usd)', ...USD, paramsConfig: YEARLY_TOTAL_AND_MONTHLY_GROWTH },
};

/**
 * Yearly throughout. Head counts and rates sit side by side, so the display type has to be chosen
 * for each entry.
 */
const POPULATION: MacroMetricDefinitions = {
  [M.TOTAL_POPULATION]: { label: 'Total Population', ...COUNT, paramsConfig: YEARLY_TOTAL },
  [M.TOTAL_MALE_POPULATION]: { label: 'Total male population', ...COUNT, paramsConfig: YEARLY_TOTAL },
  [M.TOTAL_FEMALE_POPULATION]: { label: 'Total female population', ...COUNT, paramsConfig: YEARLY_TOTAL },
  [M.POPULATION_BRITH_RATE]: { label: 'Population birth rate', ...PERCENT, paramsConfig: YEARLY_TOTAL },
  [M.POPULATION_MORTALITY_RATE]: { label: 'Population mortality rate', ...PERCENT, paramsConfig: YEARLY_TOTAL },
  [M.POPULATION_NATURAL_GROWTH_RATE]: {
    label: 'Population natural growth rate',
    ...PERCENT,
    paramsConfig: YEARLY_TOTAL,
  },
  [M.TOTAL_POPULATION_AGE_0_14]: {
    label: 'Total population age between 0 and 14',
    ...COUNT,
    paramsConfig: YEARLY_TOTAL,
  },
  [M.TOTAL_POPULATION_AGE_15_64]: {
    label: 'Total population age between 15 and 64',
    ...COUNT,
    paramsConfig: YEARLY_TOTAL,
  },
  [M.TOTAL_POPULATION_AGE_65]: {
    label: 'Total population age great equal than 65',
    ...COUNT,
    paramsConfig: YEARLY_TOTAL,
  },
  [M.CHILD_RAISING_RATIO]: { label: 'Child raising ratio', ...PERCENT, paramsConfig: YEARLY_TOTAL },
  [M.OLDER_RAISING_RATIO]: { label: 'Older raising ratio', ...PERCENT, paramsConfig: YEARLY_TOTAL },
};

/**
 * Holds the same eleven codes as the list of this name in `MACRO_COMPARE_CATALOGUE`. A component
 * added to one needs adding to the other, as a catalogue row carries just the code and its own
 * label, not the currency or display type.
 */
const SOCIAL_FINANCING: MacroMetricDefinitions = {
  [M.SOCIAL_FINANCING]: { label: 'Social financing', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_GROWTH },
  [M.SOCIAL_FINANCING_RMB_LOANS]: { label: 'Rmb loans', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_GROWTH },
  [M.SOCIAL_FINANCING_FOREIGN_LOANS]: { label: 'Foreign loans', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_GROWTH },
  [M.SOCIAL_FINANCING_ENTRUSTED_LOANS]: { label: 'Entrusted loans', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_GROWTH },
  [M.SOCIAL_FINANCING_TRUST_LOANS]: { label: 'Trust loans', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_GROWTH },
  [M.SOCIAL_FINANCING_UNDISCOUNTED_BANKERS_ACCEPTANCES]: {
    label: 'Undiscounted bankers acceptances',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_GROWTH,
  },
  [M.SOCIAL_FINANCING_NET_FINANCING_OF_CORPORATE_BONDS]: {
    label: 'Net financing of corporate bonds',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_GROWTH,
  },
  [M.SOCIAL_FINANCING_GOVERNMENT_BONDS]: { label: 'Government bonds', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_GROWTH },
  [M.SOCIAL_FINANCING_NON_FINANCIAL_EQUITY_FINANCING_ON_DOMESTIC_STOCK_MARKET]: {
    label: 'Equity financing on the domestic stock market by non-financial enterprises',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_GROWTH,
  },
  [M.SOCIAL_FINANCING_ASSET_BACKED_SECURITIES_OF_DEPOSITORY_FINANCIAL_INSTITUTIONS]: {
    label: 'Asset-backed securities of depository financial institutions',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_GROWTH,
  },
  [M.SOCIAL_FINANCING_LOANS_WRITTEN_OFF]: {
    label: 'Loans written off',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_GROWTH,
  },
};

/**
 * Amounts in CNY with `t` as the sole form, so no growth rate is defined. `M.RMB_LOANS` is a
 * different member from `M.SOCIAL_FINANCING_RMB_LOANS`, which is filed under social financing and
 * does have one.
 */
const RMB_LOANS: MacroMetricDefinitions = {
  [M.RMB_LOANS]: { label: 'Rmb Loans', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_TOTAL },
  [M.RMB_DOMESTIC_LOANS]: { label: 'Domestic loans', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_TOTAL },
  [M.RMB_OVERSEAS_LOANS]: { label: 'Overseas loans', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_TOTAL },
  [M.RMB_HOUSEHOLDS_LOANS]: { label: 'Households loans', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_TOTAL },
  [M.RMB_HOUSEHOLDS_SHORT_TERM_LOANS]: {
    label: 'Households short term loans',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_TOTAL,
  },
  [M.RMB_HOUSEHOLDS_MID_LONG_TERM_LOANS]: {
    label: 'Households mid long term loans',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_TOTAL,
  },
  [M.RMB_NON_FINANCIAL_ENERPRISES_GOV_LOANS]: {
    label: 'Non-financial enerprises government loans',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_TOTAL,
  },
  [M.RMB_NON_FINANCIAL_ENERPRISES_GOV_SHORT_TERM_LOANS]: {
    label: 'Non-financial enerprises government short term loans',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_TOTAL,
  },
  [M.RMB_NON_FINANCIAL_ENERPRISES_GOV_MID_LONG_TERM_LOANS]: {
    label: 'Non-financial enerprises government mid long term loans',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_TOTAL,
  },
  [M.RMB_NON_FINANCIAL_ENERPRISES_GOV_PAPER_FINANCING]: {
    label: 'Non-financial enerprises government paper financing',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_TOTAL,
  },
  [M.RMB_NON_FINANCIAL_ENERPRISES_GOV_FINANCIAL_LEASES]: {
    label: 'Non-financial enerprises government financial leases',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_TOTAL,
  },
  [M.RMB_NON_FINANCIAL_ENERPRISES_GOV_TOTAL_ADVANCES_LOANS]: {
    label: 'Non-financial enerprises government total advances loans',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_TOTAL,
  },
  [M.RMB_NON_BANKING_FINANCIAL_ORGANIZATIONS_LOANS]: {
    label: 'Non-banking financial organizations loans',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_TOTAL,
  },
};

/**
 * Assets and liabilities of one balance sheet in a single flat table, filed under
 * `AUTHORITY_BALANCE_SHEET`. Nothing in the entries marks which side they belong to.
 */
const CENTRAL_BANK: MacroMetricDefinitions = {
  [M.TOTAL_ASSETS]: { label: 'Total assets', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_TOTAL },
  [M.FOREIGN_ASSETS]: { label: 'Foreign assets', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_TOTAL },
  [M.CLAIMS_ON_GOVERNMENT]: { label: 'Claims on government', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_TOTAL },
  [M.CLAIMS_ON_OTHER_DEPOSITORY_CORPORATIONS]: {
    label: 'Claims on other depository corporations',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_TOTAL,
  },
  [M.CLAIMS_ON_OTHER_FINANCIAL_CORPORATIONS]: {
    label: 'Claims on other financial corporations',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_TOTAL,
  },
  [M.CLAIMS_ON_OTHER_NON_FINANCIAL_CORPORATIONS]: {
    label: 'Claims on other non-financial corporations',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_TOTAL,
  },
  [M.OTHER_ASSETS]: { label: 'Other assets', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_TOTAL },
  [M.RESERVE_MONEY]: { label: 'Reserve money', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_TOTAL },
  [M.DEPOSITS_OF_FINANCIAL_CORPORATIONS_EXCLUDED_FROM_RESERVE_MONEY]: {
    label: 'Deposits of financial corporations excluded from reserve money',
    ...CNY,
    paramsConfig: YEARLY_AND_MONTHLY_TOTAL,
  },
  [M.BOND_ISSUE]: { label: 'Bond issue', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_TOTAL },
  [M.FOREIGN_LIABILITIES]: { label: 'Foreign liabilities', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_TOTAL },
  [M.DEPOSITS_OF_GOVERNMENT]: { label: 'Deposits of government', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_TOTAL },
  [M.OWN_CAPITAL]: { label: 'Own capital', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_TOTAL },
  [M.OTHER_LIABILITIES]: { label: 'Other liabilities', ...CNY, paramsConfig: YEARLY_AND_MONTHLY_TOTAL },
};

/**
 * The label itself names the country, so this table is filed under `us` and would read wrongly if
 * reused for another area.
 */
const UNEMPLOYMENT: MacroMetricDefinitions = {
  [M.UNEMPLOYMENT_RATE]: { label: 'Unemployment rate(us)', ...PERCENT, paramsConfig: MONTHLY_TOTAL },
};

/**
 * Each argument does double duty: `M1` picks the code `M.M1` and is also the label. The preset
 * fixes the currency for the whole call, so `defineMoney(HKD, 'M1', 'M2', 'M3')` yields three HKD
 * definitions. The areas need separate calls because they share codes but differ in currency.
 */
const defineMoney = (
  currency: typeof CNY | typeof HKD | typeof USD,
  ...labels: ('M0' | 'M1' | 'M2' | 'M3')[]
): MacroMetricDefinitions =>
  Object.fromEntries(
    labels.map((label) => [M[label], { label, ...currency, paramsConfig: YEARLY_AND_MONTHLY_GROWTH }]),
  );

/** Series that the catalogue names itself. */
const define = (displayType: DisplayType, ...names: string[]): MacroMetricDefinitions =>
  Object.fromEntries(
    names.map((name) => [name, { label: MACRO_METRICS_NAME_LABELS[name] as MessageKey, displayType }]),
  );
/**
 * Often fed by `listNames`, so a constant added under a matching prefix gets its definition
 * automatically; `FIXING_` covers both the plain and the depository rates. The prefix is tested
 * against the member's name, while the table is keyed by its value. Where an area lacks a term it
 * must be filtered out, as `hk` does with `M.SHIBOR_M9`, which the catalogue lists for `cn` only.
 */
const defineRates = (...names: string[]): MacroMetricDefinitions => define(NUMBER_PERCENTAGE, ...names);

/** What a member of the constants' table belongs to shows in its name. */
const listNames = (start: string): string[] =>
  Object.entries(M).flatMap(([member, name]) => (member.startsWith(start) ? [name] : []));

/**
 * Price indexes and PMI figures all share the percentage format here, so one call suffices; a
 * series needing another format has to be added through a second `define`, as in `US_PRICES`.
 */
const CN_PRICES = define(
  NUMBER_PERCENTAGE,
  M.CONSUMER_PRICE_INDEX,
  M.CORE_CONSUMER_PRICE_INDEX,
  M.HOUSEHOLD_CONSUMPTION_LEVEL,
  M.INDUSTRIAL_PRODUCT_PRICE_INDEX,
  M.INDUSTRIAL_PRODUCER_PURCHASE_PRICE_INDEX,
  M.MANUFACTURING_INDUSTRY_PMI,
  M.NON_MANUFACTURING_INDUSTRY_PMI,
  M.COMPOSITE_PMI,
);
/**
 * Two calls because the formats differ: the two price indexes are plain small numbers, the PMI a
 * percentage. The spreads cover different codes, so neither overrides the other.
 */
const US_PRICES = {
  ...define(NUMBER_SMALL, M.CPIAUCSL, M.PPIFIS),
  ...define(NUMBER_PERCENTAGE, M.MANUFACTURING_INDUSTRY_PMI),
};
/**
 * Four single rates are named one by one; the families with several terms are gathered by prefix.
 * Both `FCP_` and `NFCP_` are needed, since `startsWith` matches from the first character and
 * `FCP_` does not catch the members that begin with `NFCP_`.
 */
const US_RATES = defineRates(
  ...[M.EFF, M.BPL, M.DWPC, M.LTAVG],
  ...['FCP_', 'NFCP_', 'SMTB_', 'II_'].flatMap(listNames),
);

/**
 * Selects codes ending in `.XSGE`, `.XZCE` or `.XDCE`; the escaped dot and the `$` keep out values
 * that merely contain those letters. The same three endings are spelled out in
 * `FUTURES_COMPARE_CATALOGUE`. The code doubles as the label, and the cast is what lets it pass as
 * a `MessageKey`.
 */
const FUTURES: MacroMetricDefinitions = Object.fromEntries(
  Object.values(M)
    .filter((name) => /\.X(?:SGE|ZCE|DCE)$/.test(name))
    // An index without a name of its own goes by its code.
    .map((name) => [name, { label: name as MessageKey, displayType: NUMBER_SMALL }]),
);

/** The series that a chart composed by a user can hold, by data type, area and code. */
export const MACRO_METRICS_CONFIG: Partial<Record<MacroDataType, Partial<Record<AreaCode, MacroMetricDefinitions>>>> = {
  [T.WEEKLY_INVESTOR]: { cn: INVESTORS },
  [T.MONTHLY_INVESTOR]: { cn: INVESTORS },
  [T.MONTHLY_CREDIT_SECURITIES_ACCOUNT]: { cn: CREDIT_ACCOUNTS },
  [T.WEEKLY_STAMP_DUTY]: { cn: STAMP_DUTY },
  [T.MONTHLY_STAMP_DUTY]: { cn: STAMP_DUTY },
  [T.REQUIRED_RESERVES]: { cn: REQUIRED_RESERVES },
  [T.NATIONAL_DEBT]: { cn: TREASURY_YIELDS, us: TREASURY_YIELDS },
  [T.GDP]: { cn: GDP_CN, us: GDP_US },
  [T.UNEMPLOYMENT_RATE]: { us: UNEMPLOYMENT },
  [T.OFFICIAL_RESERVE_ASSETS]: { cn: RESERVE_ASSETS },
  [T.FOREIGN_TRADE]: { cn: FOREIGN_TRADE },
  [T.POPULATION]: { cn: POPULATION },
  [T.MONEY_SUPPLY]: {
    cn: defineMoney(CNY, 'M0', 'M1', 'M2'),
    hk: defineMoney(HKD, 'M1', 'M2', 'M3'),
    us: defineMoney(USD, 'M1', 'M2'),
  },
  [T.SOCIAL_FINANCING]: { cn: SOCIAL_FINANCING },
  [T.RMB_LOANS]: { cn: RMB_LOANS },
  [T.AUTHORITY_BALANCE_SHEET]: { cn: CENTRAL_BANK },
  [T.PRICE_INDEX]: { cn: CN_PRICES, us: US_PRICES },
  [T.SHIBOR]: {
    cn: defineRates(...listNames('SHIBOR_')),
    hk: defineRates(...listNames('SHIBOR_').filter((name) => name !== M.SHIBOR_M9)),
  },
  [T.CERTIFICATES_OF_DEPOSIT]: { cn: defineRates(...listNames('CDNAAA_')) },
  [T.MLF]: { cn: defineRates(M.MLF_M3_RATE, M.MLF_M6_RATE, M.MLF_Y1_RATE) },
  [T.LOAN_PRIME_RATE]: { cn: defineRates(...listNames('LOAN_PRIME_RATE_')) },
  [T.INTEREST_RATES]: { cn: defineRates(...listNames('RMB_BENCHMARK_DEPOSIT_')), us: US_RATES },
  [T.LOANS_INTEREST_RATES]: { cn: defineRates(...listNames('RMB_BENCHMARK_LENDING_')) },
  [T.FIXING_REPO_RATE]: { cn: defineRates(...listNames('FIXING_')) },
  [T.FUTURES]: { cn: FUTURES },
};
