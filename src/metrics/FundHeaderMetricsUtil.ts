import type { StockRecord, StockSummary } from '@/api/types';
import { FUND_KIND_LABELS } from '@/i18n/labels/securities';
import { $t } from '@/i18n/translate';

import { getFundFsConfig } from './getFundFsConfig';
import { getFundHotMetricsTree } from './getFundHotMetricsTree';
import type { HeaderFact, HeaderMetrics, HotMetricsRequest } from './headerMetrics';
import { buildHotMetricsList } from './headerMetrics';

type FundStock = Omit<StockRecord, 'fsTableType'>;

const TYPE_FLAGS = ['etfFundFlag', 'lofFundFlag', 'pensionTargetFlag', 'feederFundFlag', 'closedEnd'] as const;

function getFundTypeLabel({ indexFundFlag, fundFirstLevel, fundSecondLevel }: FundStock): string | undefined {
  if (indexFundFlag) return 'index fund';
  if (fundFirstLevel === 'mutual_recognition') return 'mutual-recognition';
  return fundSecondLevel && FUND_KIND_LABELS[fundSecondLevel];
}

function describeFundType(stock: FundStock, t: typeof $t): string | undefined {
  const label = getFundTypeLabel(stock);
  const flags = TYPE_FLAGS.filter((flag) => stock[flag]).map((flag) => t(FUND_KIND_LABELS[flag]));
  return `${label ? t(label) : ''}${flags.length ? `(${flags.join(',')})` : ''}` || undefined;
}

const getStockList = (label: string, list: StockSummary[] | undefined) => ({
  label,
  isStockArray: true,
  value: list?.length ? list : undefined,
});

const FACTS: Record<string, HeaderFact<FundStock> | undefined> = {
  seperator: () => ({}),
  tradingAbnormalDate: () => ({}),
  fundType: (stock, t) => ({ label: 'fund type', displayType: 'string', value: describeFundType(stock, t) }),
  inceptionDate: ({ inceptionDate }) => ({ label: 'inception', displayType: 'date', value: inceptionDate }),
  delistedDate: ({ delistedDate }) => ({ label: 'delisting date', displayType: 'date', value: delistedDate }),
  index: ({ index }) => ({ label: 'index name', isStock: true, value: index }),
  fundCollection: ({ fundCollection }) => ({ label: 'fund company name', isStock: true, value: fundCollection }),
  managers: ({ managers }) => getStockList('fund managers', managers),
  masterSlaveFunds: ({ masterSlaveFunds }) => getStockList('master slave funds', masterSlaveFunds),
  targetFunds: ({ targetFunds }) => getStockList('target funds', targetFunds),
  feederFunds: ({ feederFunds }) => getStockList('feeder funds', feederFunds),
};

/** A price below the net value is shown as a positive discount in the falling colour. */
function toDiscount(metrics: HeaderMetrics): HeaderMetrics {
  const { name, value } = metrics;
  if (name !== 'f_pnv_pr' || typeof value !== 'number' || value >= 0) return metrics;
  return { ...metrics, label: 'discount rate', value: -value, colorValue: value };
}

/** Header panel of funds. */
export class FundHeaderMetricsUtil {
  static getFluidMetricsList(
    stock: FundStock,
    requests: readonly (Omit<HotMetricsRequest, 'metricsType'> & { metricsType?: string })[],
    { $t: t = $t }: { $t?: typeof $t } = {},
  ): HeaderMetrics[] {
    const { areaCode, lastFsMetrics, marginTradingAndSecuritiesLendingFlag } = stock;
    return requests.flatMap(({ metricsType = '', ...request }): HeaderMetrics[] => {
      const { metricsName: name, routeName } = request;
      const fact = FACTS[name]?.(stock, t);
      if (fact) return [{ name, ...fact }];
      if (name === 'sh_t_t') {
        const date = {
          name: 'last_data_date',
          displayType: 'date',
          value: lastFsMetrics?.latestTurnoverRateDate,
        } as const;
        const definition = getFundFsConfig(areaCode).fake?.bs?.[name];
        const value = lastFsMetrics?.latestTurnoverRate;
        return [{ ...definition, name, value, routeName, additionalMetricsList: [date] }];
      }
      if (metricsType === 'mtasl' && !marginTradingAndSecuritiesLendingFlag) return [];
      return buildHotMetricsList(stock, [{ ...request, metricsType }], getFundHotMetricsTree(areaCode)).map(toDiscount);
    });
  }
}
