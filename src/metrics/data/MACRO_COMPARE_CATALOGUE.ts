/*
 * Builds, once at module load, the grouped lists of macro-economic series from which a chart can
 * be composed. Small builders do the work: `title` and `series` make single rows, `period`,
 * `DAILY` and `MONTHLY` say which values of a series a row means, and the `list…` helpers expand a
 * few names into whole runs of rows. The result is flat, so a title belongs to the rows after it
 * by position alone and the order of items matters. The type, area and code in a series row are
 * the three keys under which `MACRO_METRICS_CONFIG` files its definitions.
 */
import type { AreaCode, ExpressionCalculateType, Granularity } from '@/constants';
import { MACRO_DATA_TYPE as T, MACRO_METRICS_NAME as M, ROW_TYPE } from '@/constants';
import type { MessageKey } from '@/i18n/MessageKey';

import type { MacroDataType } from './MACRO_METRICS_CONFIG';

/**
 * A heading inside a group's items. It carries no series, so code that walks the items has to tell
 * it apart by `rowType` before reading `metricsName`.
 */
export interface MacroTitleRow {
  rowType: typeof ROW_TYPE.TITLE;
  label: MessageKey;
}

/** Either the values of each period in one of their forms, or a series as it is published. */
interface MacroFrequency {
  /**
   * `period` sets this together with `expressionCaculateType`; `DAILY` and `MONTHLY` leave both
   * out. The type itself does not enforce the pairing, since each field is optional.
   */
  granularity?: Granularity;
  /**
   * A single form per row: a series offered both as `t` and as `t_y2y` takes two rows, as
   * `M.CPIAUCSL` does.
   */
  expressionCaculateType?: ExpressionCalculateType;
  /**
   * Stands alone, for a series taken as published: `d` in `DAILY`, `m` in `MONTHLY`. It is a
   * separate field from `granularity`, so a reader of one does not see the other.
   */
  dataGranularity?: Granularity;
}

/**
 * One selectable series. No single field identifies it: `M.MANUFACTURING_INDUSTRY_PMI` occurs for
 * both `cn` and `us`, and `M.CPIAUCSL` occurs twice for `us` with different forms. Telling rows
 * apart therefore takes type, area, code and frequency together.
 */
export interface MacroSeriesRow extends MacroFrequency {
  /**
   * Holds the value from `MACRO_METRICS_NAME`, not the member's name. Being a plain string, it
   * also accepts codes put together at run time, which the compiler cannot check.
   */
  metricsName: string;
  type: MacroDataType;
  areaCode: AreaCode;
  /** In place of the definition's. */
  label?: MessageKey;
  /**
   * Absent on ordinary rows. With `EXPRESSION_TITLE` the row is still a full series with its own
   * code and frequency, as for the current deposit rate and `M.EFF`, so it must not be skipped as
   * if it were a `MacroTitleRow`.
   */
  rowType?: typeof ROW_TYPE.EXPRESSION_TITLE;
}

/**
 * Titles and series share one `items` array by default. The `Row` parameter lets other code reuse
 * the shape for a narrower kind of row, for example `MacroCompareGroup<MacroSeriesRow>` once
 * titles are dropped. A group may have no titles at all, as with `required_reserves`.
 */
export interface MacroCompareGroup<Row = MacroTitleRow | MacroSeriesRow> {
  id: string;
  label: MessageKey;
  items: Row[];
}

/**
 * Shared by many calls. `series` spreads it into a new row, so the rows never hold this object
 * itself and a change to one row does not reach the others.
 */
const DAILY: MacroFrequency = { dataGranularity: 'd' };
const MONTHLY: MacroFrequency = { dataGranularity: 'm' };
/**
 * Names one form for one kind of period: `period('m', 't_y2y')` gives `{ granularity: 'm',
 * expressionCaculateType: 't_y2y' }`. The function of the same name in `MACRO_METRICS_CONFIG`
 * differs, as it takes several forms and returns them as a list.
 */
const period = (granularity: Granularity, expressionCaculateType: ExpressionCalculateType): MacroFrequency => ({
  granularity,
  expressionCaculateType,
});

const title = (label: MessageKey): MacroTitleRow => ({ rowType: ROW_TYPE.TITLE, label });
/**
 * Flattens the frequency into the row next to type, area and code. `rowType` comes in through the
 * same argument, as in `{ ...MONTHLY, rowType: ROW_TYPE.EXPRESSION_TITLE }`. Without a label,
 * `label && { label }` is undefined and spreading that adds nothing, so the row has no `label` key
 * at all rather than one set to undefined.
 */
const series = (
  type: MacroDataType,
  areaCode: AreaCode,
  metricsName: string,
  frequency: MacroFrequency & Pick<MacroSeriesRow, 'rowType'>,
  label?: MessageKey,
): MacroSeriesRow => ({ metricsName, type, areaCode, ...frequency, ...(label && { label }) });

/**
 * Gives the title, then the `t` row of every name, then the `t_y2y` row of every name, so the two
 * forms are not interleaved. For `cn` with M0, M1 and M2 that is 1 + 3 + 3 = 7 rows, and for `us`
 * with two names it is 5. The names passed match those given to `defineMoney` for the same area,
 * and both lists have to change together. The labels are cast, so the compiler does not report a
 * combination that has no message.
 */
const listMoneySupply = (areaCode: AreaCode, area: 'CN' | 'HK' | 'US', ...names: ('M0' | 'M1' | 'M2' | 'M3')[]) => [
  title(area),
  ...names.map((name) =>
    series(T.MONEY_SUPPLY, areaCode, M[name], period('m', 't'), `${area} ${name}(gross)` as MessageKey),
  ),
  ...names.map((name) =>
    series(T.MONEY_SUPPLY, areaCode, M[name], period('m', 't_y2y'), `${area} ${name} Growth Rate` as MessageKey),
  ),
];

/**
 * Order here is the order of the rows. The last character is taken as the unit and the rest as the
 * number, so a new term must keep a one-letter unit at the end.
 */
const TREASURY_TERMS = ['3m', '6m', '1y', '2y', '3y', '5y', '7y', '10y', '20y', '30y'] as const;

/**
 * `name` only goes into the label, while `areaCode` selects the data, so the caller has to pass a
 * matching pair. Each call yields ten rows and no title; the caller puts that in front.
 */
const listTreasuryYields = (areaCode: AreaCode, name: 'china' | 'us') =>
  TREASURY_TERMS.map((term) => {
    // Turns the term round so the unit comes first: `3m` becomes `tcm_m3` and `10y` becomes
    // `tcm_y10`. The result must equal the value of the matching `M.TCM_` member, because
    // `TREASURY_YIELDS` is keyed by those.
    const code = `tcm_${term.slice(-1)}${term.slice(0, -1)}`;
    // The label keeps the term as written, `10y` and not `y10`. It is passed without a cast, so
    // the compiler checks it against `MessageKey`.
    return series(T.NATIONAL_DEBT, areaCode, code, DAILY, `${name} bound national debt-interest rate(${term})`);
  });

/**
 * Pairs each code with the English name that is built into its labels. These names form message
 * keys, so they differ in places from the definitions' labels: `RMB Loans` here, `Rmb loans`
 * there. `as const` keeps them literal, which the uncast label in `listSocialFinancing` relies on.
 */
const SOCIAL_FINANCING = [
  [M.SOCIAL_FINANCING, 'Social Financing'],
  [M.SOCIAL_FINANCING_RMB_LOANS, 'RMB Loans'],
  [M.SOCIAL_FINANCING_FOREIGN_LOANS, 'Foreign Loans'],
  [M.SOCIAL_FINANCING_ENTRUSTED_LOANS, 'Entrusted Loans'],
  [M.SOCIAL_FINANCING_TRUST_LOANS, 'Trust Loans'],
  [M.SOCIAL_FINANCING_UNDISCOUNTED_BANKERS_ACCEPTANCES, 'Undiscounted Bankers Acceptances'],
  [M.SOCIAL_FINANCING_NET_FINANCING_OF_CORPORATE_BONDS, 'Net Financing Of Corporate Bonds'],
  [M.SOCIAL_FINANCING_GOVERNMENT_BONDS, 'Government Bonds'],
  [
    M.SOCIAL_FINANCING_NON_FINANCIAL_EQUITY_FINANCING_ON_DOMESTIC_STOCK_MARKET,
    'NonFinancial Equity Financing On Domestic Stock Market',
  ],
  [
    M.SOCIAL_FINANCING_ASSET_BACKED_SECURITIES_OF_DEPOSITORY_FINANCIAL_INSTITUTIONS,
    'Asset Backed Securities Of Depository Financial Institutions',
  ],
  [M.SOCIAL_FINANCING_LOANS_WRITTEN_OFF, 'Loans Written Off'],
] as const;

/**
 * Expands one pair into four rows: yearly `t`, yearly `t_y2y`, monthly `t`, monthly `t_y2y`. The
 * eleven pairs thus fill the group with 44 rows. These are the same periods and forms that
 * `YEARLY_AND_MONTHLY_GROWTH` lists for each of the codes.
 */
const listSocialFinancing = ([metricsName, name]: (typeof SOCIAL_FINANCING)[number]): MacroSeriesRow[] => {
  // The total has a suffix of its own: `Annual Total Social Financing(total YoY)` against `Annual
  // Total RMB Loans(YoY)`. The types do not tie the suffix to the metric, so the label using it is
  // cast and a wrong pairing would go unreported.
  const growth = metricsName === M.SOCIAL_FINANCING ? '(total YoY)' : '(YoY)';
  // The wording is part of the message key, hence the uneven `Annual Total` and `Total Monthly`;
  // making the two alike would change the keys looked up.
  return (['Annual Total', 'Total Monthly'] as const).flatMap((kind) => {
    const granularity = kind === 'Annual Total' ? 'y' : 'm';
    return [
      series(T.SOCIAL_FINANCING, 'cn', metricsName, period(granularity, 't'), `${kind} ${name}`),
      series(
        T.SOCIAL_FINANCING,
        'cn',
        metricsName,
        period(granularity, 't_y2y'),
        `${kind} ${name}${growth}` as MessageKey,
      ),
    ];
  });
};

/**
 * Picks the codes by the ending of their value, so `xsge` collects whatever ends in `.XSGE`, in
 * the order of the constants' table, and a new constant joins without an edit here. The lower-case
 * form serves as the title's message key and the upper-case one for matching. The rows carry no
 * label and so depend on the definitions in `FUTURES`, whose pattern names the same three endings;
 * a further exchange has to be added in both places.
 */
const listFutures = (exchange: 'xsge' | 'xzce' | 'xdce') => [
  title(exchange),
  ...Object.values(M)
    .filter((name) => name.endsWith(`.${exchange.toUpperCase()}`))
    .map((name) => series(T.FUTURES, 'cn', name, DAILY)),
];

/**
 * A single group holding the three exchanges one after another, each under its title. It is not an
 * element of `MACRO_COMPARE_CATALOGUE`, so code that should offer futures as well has to take this
 * export too.
 */
export const FUTURES_COMPARE_CATALOGUE: MacroCompareGroup = {
  id: 'futures',
  label: 'futures',
  items: (['xsge', 'xzce', 'xdce'] as const).flatMap(listFutures),
};

/** The macro-economic series that a chart composed by a user can name, in groups. */
export const MACRO_COMPARE_CATALOGUE: MacroCompareGroup[] = [
  {
    id: 'security_market',
    label: 'security market',
    items: [
      title('investor'),
      series(T.MONTHLY_INVESTOR, 'cn', M.NEW_NATURAL_INVESTORS, MONTHLY),
      series(T.MONTHLY_INVESTOR, 'cn', M.NEW_NON_NATURAL_INVESTORS, MONTHLY),
      series(T.MONTHLY_INVESTOR, 'cn', M.NATURAL_INVESTORS, MONTHLY),
      series(T.MONTHLY_INVESTOR, 'cn', M.NON_NATURAL_INVESTORS, MONTHLY),
      title('credit securities account'),
      series(T.MONTHLY_CREDIT_SECURITIES_ACCOUNT, 'cn', M.INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS, MONTHLY),
      series(T.MONTHLY_CREDIT_SECURITIES_ACCOUNT, 'cn', M.ORGANISATION_CREDIT_SECURITIES_ACCOUNTS, MONTHLY),
      series(T.MONTHLY_CREDIT_SECURITIES_ACCOUNT, 'cn', M.NEW_INDIVIDUAL_CREDIT_SECURITIES_ACCOUNTS, MONTHLY),
      series(T.MONTHLY_CREDIT_SECURITIES_ACCOUNT, 'cn', M.NEW_ORGANISATION_CREDIT_SECURITIES_ACCOUNTS, MONTHLY),
      title('stamp duty'),
      series(T.MONTHLY_STAMP_DUTY, 'cn', M.STAMP_DUTY_SH_A, MONTHLY),
      series(T.MONTHLY_STAMP_DUTY, 'cn', M.STAMP_DUTY_SZ_A, MONTHLY),
    ],
  },
  {
    id: 'price_index',
    label: 'price index',
    items: [
      title('CN Consumer price index'),
      series(T.PRICE_INDEX, 'cn', M.CONSUMER_PRICE_INDEX, period('m', 't'), 'CN Consumer price index(CPI)'),
      series(T.PRICE_INDEX, 'cn', M.CORE_CONSUMER_PRICE_INDEX, period('m', 't'), 'CN Core consumer price index(CCPI)'),
      series(
        T.PRICE_INDEX,
        'cn',
        M.HOUSEHOLD_CONSUMPTION_LEVEL,
        period('y', 't_y2y'),
        'CN Household consumption level',
      ),
      title('CN Producer price index'),
      series(
        T.PRICE_INDEX,
        'cn',
        M.INDUSTRIAL_PRODUCT_PRICE_INDEX,
        period('m', 't'),
        'CN Industrial product price index(PPI)',
      ),
      series(
        T.PRICE_INDEX,
        'cn',
        M.INDUSTRIAL_PRODUCER_PURCHASE_PRICE_INDEX,
        period('m', 't'),
        'CN Industrial producer purchase price index(PPPI)',
      ),
      title('CN Purchasing managers index'),
      series(T.PRICE_INDEX, 'cn', M.MANUFACTURING_INDUSTRY_PMI, period('m', 't'), 'CN Manufacturing industry PMI(PMI)'),
      series(
        T.PRICE_INDEX,
        'cn',
        M.NON_MANUFACTURING_INDUSTRY_PMI,
        period('m', 't'),
        'CN Non-Manufacturing industry PMI(PMI)',
      ),
      series(T.PRICE_INDEX, 'cn', M.COMPOSITE_PMI, period('m', 't'), 'CN Composite PMI'),
      title('US Consumer price index'),
      series(
        T.PRICE_INDEX,
        'us',
        M.CPIAUCSL,
        period('m', 't'),
        'US Consumer Price Index for All Urban Consumers: All Items in U.S. City Average(Seasonally Adjusted)',
      ),
      series(
        T.PRICE_INDEX,
        'us',
        M.CPIAUCSL,
        period('m', 't_y2y'),
        'US Consumer Price Index for All Urban Consumers: All Items in U.S. City Average(Seasonally Adjusted) - YoY Growth Rate',
      ),
      title('US Producer price index'),
      series(T.PRICE_INDEX, 'us', M.PPIFIS, period('m', 't'), 'US Producer price index by by commodity final demand'),
      series(
        T.PRICE_INDEX,
        'us',
        M.PPIFIS,
        period('m', 't_y2y'),
        'US Producer price index by by commodity final demand - YoY Growth Rate',
      ),
      title('US Purchasing managers index'),
      series(T.PRICE_INDEX, 'us', M.MANUFACTURING_INDUSTRY_PMI, period('m', 't'), 'US Manufacturing industry PMI(PMI)'),
    ],
  },
  {
    id: 'required_reserves',
    label: 'required reserves',
    items: [
      series(T.REQUIRED_RESERVES, 'cn', M.LARGE_FINANCIAL_INSTITUTIONAL_DEPOSIT_RESERVE_RATIO, DAILY),
      series(T.REQUIRED_RESERVES, 'cn', M.MEDIUM_AND_SMALL_FINANCIAL_INSTITUTIONAL_DEPOSIT_RESERVE_RATIO, DAILY),
    ],
  },
  {
    id: 'money_supply',
    label: 'money supply',
    items: [
      ...listMoneySupply('cn', 'CN', 'M0', 'M1', 'M2'),
      ...listMoneySupply('hk', 'HK', 'M1', 'M2', 'M3'),
      ...listMoneySupply('us', 'US', 'M1', 'M2'),
    ],
  },
  {
    id: 'national_debt',
    label: 'national debt',
    items: [
      title('china bound national debt'),
      ...listTreasuryYields('cn', 'china'),
      title('us federal national debt'),
      ...listTreasuryYields('us', 'us'),
    ],
  },
  {
    id: 'interest_rates',
    label: 'Interest Rates',
    items: [
      title('CN Shanghai Interbank Offered Rate'),
      series(T.SHIBOR, 'cn', M.SHIBOR_OVERNIGHT, DAILY, 'CN SHIBOR of overnight'),
      series(T.SHIBOR, 'cn', M.SHIBOR_W1, DAILY, 'CN SHIBOR of one week'),
      series(T.SHIBOR, 'cn', M.SHIBOR_W2, DAILY, 'CN SHIBOR of two weeks'),
      series(T.SHIBOR, 'cn', M.SHIBOR_M1, DAILY, 'CN SHIBOR of one month'),
      series(T.SHIBOR, 'cn', M.SHIBOR_M3, DAILY, 'CN SHIBOR of three months'),
      series(T.SHIBOR, 'cn', M.SHIBOR_M6, DAILY, 'CN SHIBOR of six months'),
      series(T.SHIBOR, 'cn', M.SHIBOR_M9, DAILY, 'CN SHIBOR of nine months'),
      series(T.SHIBOR, 'cn', M.SHIBOR_Y1, DAILY, 'CN SHIBOR of one year'),
      title('Chinabond Commercial Bank Interbank Deposit Certificate Yield'),
      series(T.CERTIFICATES_OF_DEPOSIT, 'cn', M.CDNAAA_D1, DAILY),
      series(T.CERTIFICATES_OF_DEPOSIT, 'cn', M.CDNAAA_W1, DAILY),
      series(T.CERTIFICATES_OF_DEPOSIT, 'cn', M.CDNAAA_M1, DAILY),
      series(T.CERTIFICATES_OF_DEPOSIT, 'cn', M.CDNAAA_M6, DAILY),
      series(T.CERTIFICATES_OF_DEPOSIT, 'cn', M.CDNAAA_Y1, DAILY),
      title('CN Medium-term lending facility'),
      series(T.MLF, 'cn', M.MLF_M3_RATE, MONTHLY, 'CN MLF interest rate of three month'),
      series(T.MLF, 'cn', M.MLF_M6_RATE, MONTHLY, 'CN MLF interest rate of six month'),
      series(T.MLF, 'cn', M.MLF_Y1_RATE, MONTHLY, 'CN MLF interest rate of one year'),
      title('CN Loan prime rate'),
      series(T.LOAN_PRIME_RATE, 'cn', M.LOAN_PRIME_RATE_Y1, MONTHLY, 'CN One year of LPR'),
      series(T.LOAN_PRIME_RATE, 'cn', M.LOAN_PRIME_RATE_Y5, MONTHLY, 'CN Five years and above of LPR'),
      title('CN Deposit and loan interest rates(This data has stopped updating since October 2015)'),
      series(
        T.INTEREST_RATES,
        'cn',
        M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_DEPOSIT,
        { ...MONTHLY, rowType: ROW_TYPE.EXPRESSION_TITLE },
        'CN Current deposit',
      ),
      series(
        T.INTEREST_RATES,
        'cn',
        M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_M3,
        MONTHLY,
        'CN Time deposit (three months)',
      ),
      series(
        T.INTEREST_RATES,
        'cn',
        M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_HY,
        MONTHLY,
        'CN Time deposit (half a year)',
      ),
      series(
        T.INTEREST_RATES,
        'cn',
        M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_Y1,
        MONTHLY,
        'CN Time deposit (one year)',
      ),
      series(
        T.INTEREST_RATES,
        'cn',
        M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_Y2,
        MONTHLY,
        'CN Time deposit (two years)',
      ),
      series(
        T.INTEREST_RATES,
        'cn',
        M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_Y3,
        MONTHLY,
        'CN Time deposit (three years)',
      ),
      series(
        T.INTEREST_RATES,
        'cn',
        M.RMB_BENCHMARK_DEPOSIT_INTEREST_RATES_OF_FINANCIAL_INSTITUTIONS_Y5,
        MONTHLY,
        'CN Time deposit (five years)',
      ),
      series(
        T.LOANS_INTEREST_RATES,
        'cn',
        M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_WITHIN_M6,
        MONTHLY,
        'CN Within six months (including six months)',
      ),
      series(
        T.LOANS_INTEREST_RATES,
        'cn',
        M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_M6_TO_Y1,
        MONTHLY,
        'CN Six months to one year (including one year)',
      ),
      series(
        T.LOANS_INTEREST_RATES,
        'cn',
        M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_WITHIN_Y1,
        MONTHLY,
        'CN Within one year (including one year)',
      ),
      series(
        T.LOANS_INTEREST_RATES,
        'cn',
        M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_Y1_TO_Y3,
        MONTHLY,
        'CN One to three years (including three years)',
      ),
      series(
        T.LOANS_INTEREST_RATES,
        'cn',
        M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_Y3_TO_Y5,
        MONTHLY,
        'CN Three to five years (including five years)',
      ),
      series(
        T.LOANS_INTEREST_RATES,
        'cn',
        M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_Y1_TO_Y5,
        MONTHLY,
        'CN One to five years (including five years)',
      ),
      series(
        T.LOANS_INTEREST_RATES,
        'cn',
        M.RMB_BENCHMARK_LENDING_RATES_OF_FINANCIAL_INSTITUTIONS_MORE_THAN_Y5,
        MONTHLY,
        'CN More than five years',
      ),
      title('fixing repo rate'),
      series(T.FIXING_REPO_RATE, 'cn', M.FIXING_RATE_D1, DAILY, 'fixing repo rate d1'),
      series(T.FIXING_REPO_RATE, 'cn', M.FIXING_RATE_D7, DAILY, 'fixing repo rate d7'),
      series(T.FIXING_REPO_RATE, 'cn', M.FIXING_RATE_D14, DAILY, 'fixing repo rate d14'),
      series(
        T.FIXING_REPO_RATE,
        'cn',
        M.FIXING_DEPOSITORY_RATE_D1,
        DAILY,
        'fixing depository-institutions repo rate d1',
      ),
      series(
        T.FIXING_REPO_RATE,
        'cn',
        M.FIXING_DEPOSITORY_RATE_D7,
        DAILY,
        'fixing depository-institutions repo rate d7',
      ),
      series(
        T.FIXING_REPO_RATE,
        'cn',
        M.FIXING_DEPOSITORY_RATE_D14,
        DAILY,
        'fixing depository-institutions repo rate d14',
      ),
      title('HK Interbank Offered Rate'),
      series(T.SHIBOR, 'hk', M.SHIBOR_OVERNIGHT, DAILY, 'Hk SHIBOR of overnight'),
      series(T.SHIBOR, 'hk', M.SHIBOR_W1, DAILY, 'Hk SHIBOR of one week'),
      series(T.SHIBOR, 'hk', M.SHIBOR_W2, DAILY, 'Hk SHIBOR of two weeks'),
      series(T.SHIBOR, 'hk', M.SHIBOR_M1, DAILY, 'Hk SHIBOR of one month'),
      series(T.SHIBOR, 'hk', M.SHIBOR_M3, DAILY, 'Hk SHIBOR of three months'),
      series(T.SHIBOR, 'hk', M.SHIBOR_M6, DAILY, 'Hk SHIBOR of six months'),
      series(T.SHIBOR, 'hk', M.SHIBOR_Y1, DAILY, 'Hk SHIBOR of one year'),
      title('US Federal funds (effective)'),
      series(
        T.INTEREST_RATES,
        'us',
        M.EFF,
        { ...DAILY, rowType: ROW_TYPE.EXPRESSION_TITLE },
        'US Federal funds (effective)',
      ),
      title('US Commercial paper'),
      series(T.INTEREST_RATES, 'us', M.FCP_M1, DAILY, 'US Financial commercial paper: 1-month'),
      series(T.INTEREST_RATES, 'us', M.FCP_M2, DAILY, 'US Financial commercial paper: 2-month'),
      series(T.INTEREST_RATES, 'us', M.FCP_M3, DAILY, 'US Financial commercial paper: 3-month'),
      series(T.INTEREST_RATES, 'us', M.NFCP_M1, DAILY, 'US Nonfinancial commercial paper: 1-month'),
      series(T.INTEREST_RATES, 'us', M.NFCP_M2, DAILY, 'US Nonfinancial commercial paper: 2-month'),
      series(T.INTEREST_RATES, 'us', M.NFCP_M3, DAILY, 'US Nonfinancial commercial paper: 3-month'),
      title('US Bank prime loan'),
      series(T.INTEREST_RATES, 'us', M.BPL, DAILY, 'US Bank prime loan'),
      title('US Discount window primary credit'),
      series(T.INTEREST_RATES, 'us', M.DWPC, DAILY, 'US Discount window primary credit'),
      title('US Treasury bills (secondary market)'),
      series(T.INTEREST_RATES, 'us', M.SMTB_W4, DAILY, 'US Treasury bills (secondary market): 4-week'),
      series(T.INTEREST_RATES, 'us', M.SMTB_M3, DAILY, 'US Treasury bills (secondary market): 3-month'),
      series(T.INTEREST_RATES, 'us', M.SMTB_M6, DAILY, 'US Treasury bills (secondary market): 6-month'),
      series(T.INTEREST_RATES, 'us', M.SMTB_Y1, DAILY, 'US Treasury bills (secondary market): 1-year'),
      title('US Inflation indexed'),
      series(T.INTEREST_RATES, 'us', M.II_Y5, DAILY, 'US Inflation indexed: 5-year'),
      series(T.INTEREST_RATES, 'us', M.II_Y7, DAILY, 'US Inflation indexed: 7-year'),
      series(T.INTEREST_RATES, 'us', M.II_Y10, DAILY, 'US Inflation indexed: 10-year'),
      series(T.INTEREST_RATES, 'us', M.II_Y20, DAILY, 'US Inflation indexed: 20-year'),
      series(T.INTEREST_RATES, 'us', M.II_Y30, DAILY, 'US Inflation indexed: 30-year'),
      series(T.INTEREST_RATES, 'us', M.LTAVG, DAILY, 'US Inflation-indexed long-term average'),
    ],
  },
  { id: 'social_financing', label: 'social financing', items: SOCIAL_FINANCING.flatMap(listSocialFinancing) },
];
