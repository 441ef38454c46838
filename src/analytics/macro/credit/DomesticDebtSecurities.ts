/*
 * Compares bonds by issue and by outstanding amount, as bars of money or as lines of growth. The
 * filter loads a year more than is shown, prepare works out the growth and then cuts that year
 * off, and both charts read the finished records. getValueTypes links the steps: addGrowth stores
 * under the same key that createGrowthLines later reads. The upper chart compares the categories,
 * the lower one sets issue against outstanding for one category.
 */
import { round } from 'es-toolkit';
import dayjs from 'dayjs';

import type { ValueAxis } from '@/analytics/shared/timeChart';
import { DATASET_TYPE } from '@/charts/core/CHART_CONFIG';
import type { Granularity } from '@/constants';
import {
  AREA_CURRENCY,
  BOND_CATEGORY,
  DISPLAY_TYPE,
  EXPRESSION_CALCULATE_TYPE,
  GRANULARITY,
  MACRO_DATA_TYPE,
  MACRO_METRICS_NAME,
} from '@/constants';
import { labelMap } from '@/i18n/labels/labelMap';
import { MACRO_METRICS_NAME_LABELS } from '@/i18n/labels/macro';
import { BOND_CATEGORY_LABELS } from '@/i18n/labels/securities';
import { $t, I18nMarker } from '@/i18n/translate';

import { AT_ENDS, SPANS } from '../chartPresets';
import { dataTypeChoice } from '../dataTypeChoice';
import { defineMacroPage } from '../defineMacroPage';
import { granularityChoice } from '../granularityChoice';
import { MACRO_SOURCES } from '../MACRO_SOURCES';
import type { MacroRecord } from '../MacroPage';
import { getGrowth, macroSeries, mapWithPrevious, readMacroValue, setMacroValue } from '../macroSeries';

const M = MACRO_METRICS_NAME;
const { YEAR, MONTH } = GRANULARITY;
const { CHAIN, CHAIN_C2C_GROWTH, TOTAL, TOTAL_Y2Y_GROWTH } = EXPRESSION_CALCULATE_TYPE;
const { NUMBER_LARGE, NUMBER_PERCENTAGE } = DISPLAY_TYPE;
const { BAR, LINE_MD_POINTS, LINE_SM_POINTS } = DATASET_TYPE;
const type = MACRO_DATA_TYPE.DOMESTIC_DEBT_SECURITIES;

/**
 * The two values of bondMoneyType; anything other than ISSUED leads to the outstanding amounts.
 */
const ISSUED = 'issue';
const OUTSTANDING = 'outstanding';
const COMPARED = 'compareMode';
const STACKED = 'stackMode';

/**
 * The one place that pairs a category with its two codes. Its keys are also the values of
 * bondDetailType, so a new category appears in both charts but needs a label in
 * BOND_CATEGORY_LABELS.
 */
const BONDS: Partial<Record<string, { issue: string; outstanding: string }>> = {
  [BOND_CATEGORY.GOVERNMENT_SECURITIES]: {
    issue: M.GOVERNMENT_SECURITIES_ISSUE,
    outstanding: M.GOVERNMENT_SECURITIES_OUTSTANDING,
  },
  [BOND_CATEGORY.FINANCIAL_BONDS]: { issue: M.FINANCIAL_BONDS_ISSUE, outstanding: M.FINANCIAL_BONDS_OUTSTANDING },
  [BOND_CATEGORY.CORPORATE_DEBENTURE_BONDS]: {
    issue: M.CORPORATE_DEBENTURE_BONDS_ISSUE,
    outstanding: M.CORPORATE_DEBENTURE_BONDS_OUTSTANDING,
  },
  [BOND_CATEGORY.INTERNATIONAL_INSTITUTION_BONDS]: {
    issue: M.INTERNATIONAL_INSTITUTION_BONDS_ISSUE,
    outstanding: M.INTERNATIONAL_INSTITUTION_BONDS_OUTSTANDING,
  },
};
/**
 * Keeps the order of BONDS, as BALANCES does, so a category has the same index and thus the same
 * style in either view.
 */
const ISSUES = Object.values(BONDS).flatMap((bond) => (bond ? [bond.issue] : []));
const BALANCES = Object.values(BONDS).flatMap((bond) => (bond ? [bond.outstanding] : []));
/**
 * Applied to the growth before it is stored: 0.123456 becomes 0.1235.
 */
const GROWTH_DECIMALS = 4;

/** What is issued in a month counts for itself, all else in total. */
const getValueTypes = (code: string, granularity: Granularity) =>
  granularity === MONTH && ISSUES.includes(code)
    ? { amount: CHAIN, growth: CHAIN_C2C_GROWTH }
    : { amount: TOTAL, growth: TOTAL_Y2Y_GROWTH };

/** The change of each amount since the record before. */
const addGrowth = (records: readonly MacroRecord[], granularity: Granularity): MacroRecord[] =>
  mapWithPrevious(records, (record, previous) =>
    [...ISSUES, ...BALANCES].reduce((changed, code) => {
      // By month an issue is read as CHAIN and a balance as TOTAL; by year both are TOTAL. Amount
      // and growth must come from the same call, or the growth would be filed under a key that
      // belongs to another amount.
      const { amount, growth } = getValueTypes(code, granularity);
      // Reads the same amount from both records. The comparison is with the neighbour in the list,
      // so the records have to be in date order.
      const [later, earlier] = [record, previous].map((item) =>
        readMacroValue(item, { code, granularity, valueType: amount }),
      );
      const change = getGrowth(later, earlier);
      // A growth that cannot be worked out becomes NaN, which leaves a gap in the line, where a
      // zero would claim that nothing changed.
      const rounded = change === undefined ? NaN : round(change, GROWTH_DECIMALS);
      // The result is handed to the next round of the reduce, so the growth of all eight codes
      // gathers on one record.
      return setMacroValue(changed, { code, granularity, valueType: growth }, rounded);
    }, record),
  );

/**
 * Bars show amounts only. The stack is left to the caller, because the upper chart may pile them
 * up while the lower one sets them side by side.
 */
const createBars = (records: readonly MacroRecord[], codes: readonly string[], granularity: Granularity) =>
  codes.map((code, index) => ({
    ...BAR(index),
    ...macroSeries(records, {
      type,
      code,
      granularity,
      valueType: getValueTypes(code, granularity).amount,
      currency: AREA_CURRENCY.cn,
    }),
  }));

/**
 * Needs records that have been through addGrowth. The label is set after the macroSeries spread,
 * so that it names the growth and not the amount.
 */
function createGrowthLines(records: readonly MacroRecord[], codes: readonly string[], granularity: Granularity) {
  // By month the label ends in the translated 'CoC' in brackets; by year nothing is added.
  const suffix = granularity === MONTH ? `(${$t('CoC')})` : '';
  return codes.map((code, index) => ({
    ...(granularity === YEAR ? LINE_MD_POINTS : LINE_SM_POINTS)(index),
    ...macroSeries(records, { type, code, granularity, valueType: getValueTypes(code, granularity).growth }),
    label: $t(MACRO_METRICS_NAME_LABELS[code]) + $t('growth rate') + suffix,
  }));
}

export default defineMacroPage('DomesticDebtSecurities', {
  sources: [MACRO_SOURCES.CENTRAL_BANK_OF_CHINA],
  spans: SPANS,
  choices: {
    granularity: { ...granularityChoice([YEAR, MONTH]), sets: () => ({ chartTypeMode: STACKED }) },
    bondMoneyType: {
      values: [ISSUED, OUTSTANDING],
      defaultValue: OUTSTANDING,
      labels: labelMap({
        [ISSUED]: I18nMarker('domestic debt securities issue'),
        [OUTSTANDING]: I18nMarker('domestic debt securities outstanding'),
      }),
    },
    dataType: dataTypeChoice,
    chartTypeMode: {
      values: [COMPARED, STACKED],
      defaultValue: STACKED,
      labels: labelMap({ [COMPARED]: I18nMarker('compare mode'), [STACKED]: I18nMarker('stack mode') }),
      // The mode only affects bars, so the choice goes away when growth lines are shown.
      isShown: ({ dataType }) => dataType === TOTAL,
    },
    bondDetailType: { values: Object.keys(BONDS), labels: BOND_CATEGORY_LABELS, isList: true },
  },
  getFilter: ({ granularity, startDate }) => ({
    types: [type],
    metricsNames: [granularity],
    dateFlag: granularity,
    // The first growth needs the period before.
    startDate: dayjs(startDate).subtract(1, 'year').toDate(),
  }),
  // The order counts. Records without the granularity go first, so that each remaining one has a
  // usable neighbour. Growth comes next, while the extra year is still there. The cut at startDate
  // comes last; done earlier, it would leave the first visible record without a growth.
  prepare: (records, { granularity, startDate }) =>
    addGrowth(
      records.filter((record) => granularity in record),
      granularity,
    ).filter(({ date }) => date >= startDate),
  charts: [
    {
      canvasId: 'macro-domestic-debt-securities-top',
      title: 'various domestic debt securities',
      landscapeTitle: 'chart',
      height: 260,
      choices: ['bondMoneyType', 'dataType', 'chartTypeMode'],
      // dataType decides bars or lines, and the axis changes with it from large numbers to
      // percentages.
      build(records, { bondMoneyType, dataType, chartTypeMode, granularity }) {
        const codes = bondMoneyType === ISSUED ? ISSUES : BALANCES;
        const isTotal = dataType === TOTAL;
        // One shared name puts the bars of a date on top of one another. In COMPARED it is
        // undefined and they are not tied together.
        const stack = chartTypeMode === STACKED ? 'bonds' : undefined;
        return {
          period: granularity,
          labels: AT_ENDS,
          axes: { yAxisLeft: { displayType: isTotal ? NUMBER_LARGE : NUMBER_PERCENTAGE } },
          datasets: isTotal
            ? createBars(records, codes, granularity).map((bar) => ({ ...bar, stack }))
            : createGrowthLines(records, codes, granularity),
        };
      },
    },
    {
      canvasId: 'macro-domestic-debt-securities-bottom',
      title: 'Issue and outstanding amount',
      landscapeTitle: 'chart',
      height: 260,
      choices: ['bondDetailType'],
      build(records, { bondDetailType, granularity }) {
        // A category that BONDS does not hold falls back to an empty object, so taking it apart
        // does not throw.
        const { issue = '', outstanding = '' } = BONDS[bondDetailType] ?? {};
        const codes = [issue, outstanding];
        // Growth gets its own axis on the right, because percentages would lie flat on the scale
        // of the amounts. It has no grid, so that two sets of lines do not cross.
        const growthAxis: ValueAxis = { position: 'right', displayType: NUMBER_PERCENTAGE, hasGrid: false };
        return {
          period: granularity,
          labels: AT_ENDS,
          axes: { yAxisTotal: { displayType: NUMBER_LARGE }, yAxisPercentage: growthAxis },
          datasets: [
            ...createBars(records, codes, granularity),
            ...createGrowthLines(records, codes, granularity).map((line) => ({
              ...line,
              yAxisID: 'yAxisPercentage',
              disableDataLabels: true,
            })),
          ],
        };
      },
    },
  ],
});
