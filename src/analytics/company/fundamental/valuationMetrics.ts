import type { AreaCode, FsTableType } from '@/constants';
import { PRICE_METRICS_NAME } from '@/constants';
import { getCompanyFsConfig } from '@/metrics/getCompanyFsConfig';

const {
  PEV,
  DEDUTION_PE_TTM,
  PE_TTM,
  PB_WITHOUT_GOODWILL,
  PB,
  PS_TTM,
  DIVIDEND_YIELD_RATIO,
  PCF_TTM,
  EV_EBIT_RATIO,
  EV_EBITDA_RATIO,
  ZOV_FORWARD_ADJUSTED_STOCK_PRICE,
  FORWARD_ADJUSTED_STOCK_PRICE,
  BACKWARD_ADJUSTED_STOCK_PRICE,
  STOCK_PRICE,
  MARKET_CAP,
  CIRCULATION_MARKET_CAP,
  EFFECTIVE_CIRCULATION_MARKET_CAP,
  INDUSTRY_MEDIAN_VALUE,
} = PRICE_METRICS_NAME;

/** One chart: the valuation metrics that it can show, the default first. */
export interface ValuationGroup {
  key: string;
  candidates: string[];
}

const createGroups = (...codes: string[]): ValuationGroup[] => codes.map((key) => ({ key, candidates: [key] }));

const OVERSEAS = {
  primary: createGroups(PEV, PE_TTM, PB, PS_TTM, DIVIDEND_YIELD_RATIO),
  other: createGroups(PCF_TTM),
};

const VALUATION_METRICS_GROUPS: Record<AreaCode, Record<string, ValuationGroup[]>> = {
  cn: {
    primary: [
      ...createGroups(PEV),
      { key: PE_TTM, candidates: [DEDUTION_PE_TTM, PE_TTM] },
      { key: PB, candidates: [PB_WITHOUT_GOODWILL, PB] },
      ...createGroups(PS_TTM, DIVIDEND_YIELD_RATIO),
    ],
    other: createGroups(PCF_TTM, EV_EBIT_RATIO, EV_EBITDA_RATIO),
  },
  hk: OVERSEAS,
  us: OVERSEAS,
};

const COMMON_RIGHT_METRICS: string[] = [
  ZOV_FORWARD_ADJUSTED_STOCK_PRICE,
  FORWARD_ADJUSTED_STOCK_PRICE,
  BACKWARD_ADJUSTED_STOCK_PRICE,
  STOCK_PRICE,
  MARKET_CAP,
];

export function getRightMetricsNames(areaCode: AreaCode, metricsType: string): string[] {
  if (areaCode !== 'cn') return COMMON_RIGHT_METRICS;
  const mainland = [...COMMON_RIGHT_METRICS, CIRCULATION_MARKET_CAP, EFFECTIVE_CIRCULATION_MARKET_CAP];
  return metricsType === 'other' ? mainland : [...mainland, INDUSTRY_MEDIAN_VALUE];
}

/** The groups whose metrics a company of this kind has. */
export function getValuationGroups(
  areaCode: AreaCode,
  fsTableType: FsTableType,
  metricsType: string,
): ValuationGroup[] {
  const known = getCompanyFsConfig(areaCode)[fsTableType]?.pm ?? {};
  return (VALUATION_METRICS_GROUPS[areaCode][metricsType] ?? [])
    .map(({ key, candidates }) => ({ key, candidates: candidates.filter((code) => code in known) }))
    .filter(({ candidates }) => candidates.length);
}
