import '@/analytics/company/companyTexts';
import type { MarketType } from '@/constants';
import { AREA_CODE, HOLDING_CLASSIFICATION } from '@/constants';
import { HOLDING_CHANGE_LABELS } from '@/i18n/labels/events';
import { $t } from '@/i18n/translate';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';
import {
  isAllFundsDisclosed,
  isFundDisclosedAll,
  isFundQuarterlyDisclosed,
  shouldFundDiscloseAll,
} from '@/utils/disclosureCalendar';
import { toCsv } from '@/utils/toCsv';

import type { HoldingChange } from './compareHolders';
import type { FundHolding, FundHoldingsReport, HoldingClassification } from './fundHoldings';
import { isOfIndustries } from './fundHoldings';
import { getRatio } from './holderReports';

/** The holdings of one fund, fund company or manager, as a table shows them. */
interface HoldingsTable {
  reports: readonly FundHoldingsReport[];
  classification: HoldingClassification;
  /** Whose part of the assets is named. */
  market: MarketType;
}

type Row = readonly unknown[];

interface CsvOptions {
  getHeaderList?: (report: FundHoldingsReport, table: HoldingsTable) => readonly Row[];
  getStatusLabel?: (status: HoldingChange | undefined) => string;
}

const UNKNOWN = '--';

/** A short list of companies is a whole one; other lists don't tell. */
function isWhole({ date, shareholders }: FundHoldingsReport, classification: HoldingClassification): boolean {
  const { CN } = AREA_CODE;
  if (classification === HOLDING_CLASSIFICATION.COMPANY) return Boolean(isFundDisclosedAll(date, shareholders, CN));
  return Boolean(isAllFundsDisclosed(date, CN) && shouldFundDiscloseAll(date, CN));
}

/** The quarter, and what was owned then as far as it has been published. */
function getSummary(report: FundHoldingsReport, { market, classification }: HoldingsTable): Row[] {
  const { date, quarterlyInfo } = report;
  const { assetScale, ei_c, top10ShareholdingsMarketCap, marketShareholdingsMarketCapMap } = quarterlyInfo ?? {};
  const isPublished = isFundQuarterlyDisclosed(date, AREA_CODE.CN);
  const isComplete = isPublished && isWhole(report, classification);
  const getPart = (amount: number | null | undefined) => getRatio(amount, assetScale ?? undefined);
  const figures = [
    [$t('asset scale'), isPublished, assetScale],
    [$t('equity investment(stock) ratio'), isPublished, getPart(ei_c)],
    [$t('stock ratio of the chosen market'), isComplete, getPart(marketShareholdingsMarketCapMap?.[market])],
    [$t('top 10 shareholdings ratio'), isPublished, getPart(top10ShareholdingsMarketCap)],
  ] as const;
  return [
    [AreaTimeUtil.toAreaTime(date, AREA_CODE.CN).format('YYYY-[Q]Q')],
    ...figures.map(([label, isKnown, value]) => [label, (isKnown ? value : undefined) ?? UNKNOWN]),
  ];
}

const getStatusText = (status: HoldingChange | undefined): string => (status ? $t(HOLDING_CHANGE_LABELS[status]) : '');

/** A fund's holdings, report after report, for a spreadsheet. */
export function getTableCsvContent(
  table: HoldingsTable,
  { getHeaderList = getSummary, getStatusLabel = getStatusText }: CsvOptions = {},
): string {
  const toRow = (holding: FundHolding, assetScale: number | undefined): Row => {
    const { name, stockCode, exchange } = holding.stock ?? holding;
    const common = [`="${stockCode}"`, getStatusLabel(holding.oldStatus), getRatio(holding.marketCap, assetScale)];
    if (isOfIndustries(table.classification)) return [name, ...common, holding.marketCap];
    return [
      exchange ? `${name}(${exchange})` : name,
      ...common,
      holding.marketCap,
      holding.holdings,
      holding.holdingsRatio,
    ];
  };
  return toCsv(
    table.reports.flatMap((report) => [
      ...getHeaderList(report, table),
      ...report.shareholders.map((holding) => toRow(holding, report.quarterlyInfo?.assetScale ?? undefined)),
    ]),
  );
}
