import '@/analytics/company/companyTexts';
import type { MarketType } from '@/constants';
import { AREA_CODE } from '@/constants';
import { HOLDING_CHANGE_LABELS } from '@/i18n/labels/events';
import { $t } from '@/i18n/translate';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';
import { isFundDisclosedAll, isFundQuarterlyDisclosed } from '@/utils/disclosureCalendar';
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
  getHeaderList?: (report: FundHoldingsReport, market: MarketType) => readonly Row[];
  getStatusLabel?: (status: HoldingChange | undefined) => string;
}

const UNKNOWN = '--';

/** The quarter, and what was owned then as far as it has been published. */
function getSummary({ date, quarterlyInfo, shareholders }: FundHoldingsReport, market: MarketType): Row[] {
  const { assetScale, ei_c, top10ShareholdingsMarketCap, marketShareholdingsMarketCapMap } = quarterlyInfo ?? {};
  const isPublished = isFundQuarterlyDisclosed(date, AREA_CODE.CN);
  const isComplete = isPublished && isFundDisclosedAll(date, shareholders, AREA_CODE.CN);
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
  { reports, classification, market }: HoldingsTable,
  { getHeaderList = getSummary, getStatusLabel = getStatusText }: CsvOptions = {},
): string {
  const toRow = (holding: FundHolding, assetScale: number | undefined): Row => {
    const { name, stockCode, exchange } = holding.stock ?? holding;
    const common = [`="${stockCode}"`, getStatusLabel(holding.oldStatus), getRatio(holding.marketCap, assetScale)];
    if (isOfIndustries(classification)) return [name, ...common, holding.marketCap];
    return [
      exchange ? `${name}(${exchange})` : name,
      ...common,
      holding.marketCap,
      holding.holdings,
      holding.holdingsRatio,
    ];
  };
  return toCsv(
    reports.flatMap((report) => [
      ...getHeaderList(report, market),
      ...report.shareholders.map((holding) => toRow(holding, report.quarterlyInfo?.assetScale ?? undefined)),
    ]),
  );
}
