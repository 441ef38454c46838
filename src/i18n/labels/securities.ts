import {
  ACTUAL_CONTROLLER_NATURE,
  AREA_CODE,
  BOND_CATEGORY,
  BOURSE_TYPE,
  EXCHANGE_TYPE,
  FUND_FLAG,
  FUND_SECOND_LEVEL,
  FUND_SPECIAL_TYPE,
  FUND_TRADING_TYPE,
  INDEX_CALCULATION_METHOD,
  INDEX_CATEGORY,
  INDEX_HOT_SPOT,
  INDEX_SOURCE,
  INDUSTRY_LEVEL,
  INDUSTRY_SOURCE,
  INTERMEDIARY_TYPE,
  MUTUAL_MARKET_TYPE,
  REBALANCING_FREQUENCY,
  STOCK_TYPE,
} from '@/constants';

import { I18nMarker } from '../translate';
import { labelMap } from './labelMap';

export const AREA_CODE_LABELS = labelMap({
  [AREA_CODE.CN]: I18nMarker('CN'),
  [AREA_CODE.HK]: I18nMarker('HK'),
  [AREA_CODE.US]: I18nMarker('US'),
});

export const EXCHANGE_TYPE_LABELS = labelMap({
  [EXCHANGE_TYPE.BJ]: I18nMarker('BJ market'),
  [EXCHANGE_TYPE.SH]: I18nMarker('SH market'),
  [EXCHANGE_TYPE.SZ]: I18nMarker('SZ market'),
  [EXCHANGE_TYPE.XDCE]: I18nMarker('XDCE market'),
  [EXCHANGE_TYPE.XSGE]: I18nMarker('XSGE market'),
  [EXCHANGE_TYPE.XZCE]: I18nMarker('XZCE market'),
});

export const BOURSE_TYPE_LABELS = labelMap({
  [BOURSE_TYPE.SH]: I18nMarker('HU'),
  [BOURSE_TYPE.SZ]: I18nMarker('SZ'),
  [BOURSE_TYPE.BJ]: I18nMarker('BJ'),
  [BOURSE_TYPE.HK]: I18nMarker('HK'),
  [BOURSE_TYPE.SH_MAIN_BOARD]: I18nMarker('shanghai mother board'),
  [BOURSE_TYPE.SH_GEM]: I18nMarker('shanghai science and technology innovation board'),
  [BOURSE_TYPE.SZ_MAIN_BOARD]: I18nMarker('shenzhen mother board'),
  [BOURSE_TYPE.SZ_SME]: I18nMarker('shenzhen small and medium board'),
  [BOURSE_TYPE.SZ_GEM]: I18nMarker('shenzhen growth enterprise market'),
  [BOURSE_TYPE.HK_MAIN_BOARD]: I18nMarker('hong kong mother board'),
  [BOURSE_TYPE.HK_GEM]: I18nMarker('hong kong growth enterprise market'),
});

export const STOCK_TYPE_LABELS = labelMap({
  [STOCK_TYPE.COMPANY]: I18nMarker('company'),
  [STOCK_TYPE.INDEX]: I18nMarker('index'),
  [STOCK_TYPE.BOND_INDEX]: I18nMarker('bond index'),
  [STOCK_TYPE.INDUSTRY]: I18nMarker('industry'),
  [STOCK_TYPE.FUND]: I18nMarker('fund'),
  [STOCK_TYPE.FUND_COLLECTION]: I18nMarker('fund company'),
  [STOCK_TYPE.INTERMEDIARY]: I18nMarker('intermediary'),
  [STOCK_TYPE.CONVERTIBLE_BOND]: I18nMarker('convertible bond'),
  [STOCK_TYPE.FUND_MANAGER]: I18nMarker('fund manager'),
});

export const INTERMEDIARY_TYPE_LABELS = labelMap({
  [INTERMEDIARY_TYPE.FUND_COMPANY]: I18nMarker('fund company'),
  [INTERMEDIARY_TYPE.SECURITIES_COMPANY]: I18nMarker('securities company'),
  [INTERMEDIARY_TYPE.SECURITIES_COMPANY_ASSET_MANAGEMENT_SUB_COMPAMNY]: I18nMarker(
    'securities company asset management sub company',
  ),
  [INTERMEDIARY_TYPE.INSURANCE_ASSET_MANAGEMENT_COMPAMNY]: I18nMarker('insurance asset management company'),
  [INTERMEDIARY_TYPE.ZOV]: I18nMarker('ZOV'),
});

export const MUTUAL_MARKET_TYPE_LABELS = labelMap({
  [MUTUAL_MARKET_TYPE.HA]: I18nMarker('northbound'),
  [MUTUAL_MARKET_TYPE.AH]: I18nMarker('southbound'),
});

export const INDEX_SOURCE_LABELS = labelMap({
  [INDEX_SOURCE.HSI]: I18nMarker('HSI'),
  [INDEX_SOURCE.CNI]: I18nMarker('CNI'),
  [INDEX_SOURCE.CSI]: I18nMarker('CSI'),
  [INDEX_SOURCE.USI]: I18nMarker('USI'),
  [INDEX_SOURCE.ZOVI]: I18nMarker('ZOVI'),
});

export const INDEX_CATEGORY_LABELS = labelMap({
  [INDEX_CATEGORY.SIZE]: I18nMarker('size'),
  [INDEX_CATEGORY.COMPOSITE]: I18nMarker('composite'),
  [INDEX_CATEGORY.SECTOR]: I18nMarker('sector'),
  [INDEX_CATEGORY.STYLE]: I18nMarker('style'),
  [INDEX_CATEGORY.THEMATIC]: I18nMarker('thematic'),
  [INDEX_CATEGORY.STRATEGY]: I18nMarker('strategy'),
  [INDEX_CATEGORY.CONVERTIBLE_BOND]: I18nMarker('convertible bond'),
  [INDEX_CATEGORY.OTHER]: I18nMarker('other'),
});

export const INDEX_CALCULATION_METHOD_LABELS = labelMap({
  [INDEX_CALCULATION_METHOD.PASSCHE]: I18nMarker('Paasche Weighted'),
  [INDEX_CALCULATION_METHOD.GRADING]: I18nMarker('Grading Weighted'),
  [INDEX_CALCULATION_METHOD.DIVIDEND_GRADING]: I18nMarker('Dividend/Grading Weighted'),
  [INDEX_CALCULATION_METHOD.EQUAL_WEIGHTED]: I18nMarker('Equal Weighted'),
  [INDEX_CALCULATION_METHOD.FREE_FLOAT_CAPITALIZATION]: I18nMarker('Free-float capitalization-weighted'),
  [INDEX_CALCULATION_METHOD.MODIFIED_CAPITALIZATION_WEIGHTED]: I18nMarker('Modified Capitalization Weighted'),
  [INDEX_CALCULATION_METHOD.NEGOTIABLE_MC_WEIGHTED]: I18nMarker('Negotiable MarketCap Weighted'),
  [INDEX_CALCULATION_METHOD.CIRCULATION_AMOUNT_OF_CONSTITUENT_BONDS]: I18nMarker(
    'Circulation amount of constituent bonds',
  ),
});

export const REBALANCING_FREQUENCY_LABELS = labelMap({
  [REBALANCING_FREQUENCY.ANNUALLY]: I18nMarker('annually'),
  [REBALANCING_FREQUENCY.SEMI_ANNUALLY]: I18nMarker('semi-annually'),
  [REBALANCING_FREQUENCY.QUARTERLY]: I18nMarker('quarterly'),
  [REBALANCING_FREQUENCY.MONTHLY]: I18nMarker('monthly'),
  [REBALANCING_FREQUENCY.IRREGULARLY]: I18nMarker('irregularly'),
  [REBALANCING_FREQUENCY.APERIODICALLY]: I18nMarker('aperiodically'),
});

export const INDEX_HOT_SPOT_LABELS = labelMap({
  [INDEX_HOT_SPOT.HIGH_DIVIDEND]: I18nMarker('high dividend'),
  [INDEX_HOT_SPOT.GREEN]: I18nMarker('green'),
  [INDEX_HOT_SPOT.SOE_REFORM]: I18nMarker('SOE reform'),
  [INDEX_HOT_SPOT.SMART_BETA]: I18nMarker('smart beta'),
  [INDEX_HOT_SPOT.STOCK_CONNECT]: I18nMarker('stock connect'),
  [INDEX_HOT_SPOT.LOW_RISK]: I18nMarker('low risk'),
  [INDEX_HOT_SPOT.ESG]: I18nMarker('ESG'),
});

export const INDUSTRY_SOURCE_LABELS = labelMap({
  [INDUSTRY_SOURCE.SW]: I18nMarker('SW'),
  [INDUSTRY_SOURCE.SW_2021]: I18nMarker('SW 2021'),
  [INDUSTRY_SOURCE.CNI]: I18nMarker('CNI'),
  [INDUSTRY_SOURCE.HSI]: I18nMarker('HSI'),
});

export const INDUSTRY_LEVEL_LABELS = labelMap({
  [INDUSTRY_LEVEL.ONE]: I18nMarker('first level'),
  [INDUSTRY_LEVEL.TWO]: I18nMarker('second level'),
  [INDUSTRY_LEVEL.THREE]: I18nMarker('third level'),
});

export const FUND_SECOND_LEVEL_LABELS = labelMap({
  [FUND_SECOND_LEVEL.COMPANY]: I18nMarker('equity'),
  [FUND_SECOND_LEVEL.HYBRID]: I18nMarker('hybrid'),
  [FUND_SECOND_LEVEL.BOND]: I18nMarker('bond-type'),
  [FUND_SECOND_LEVEL.QDII]: I18nMarker('QDII'),
  [FUND_SECOND_LEVEL.REIT]: I18nMarker('REIT'),
  [FUND_SECOND_LEVEL.FOF]: I18nMarker('FOF'),
  [FUND_SECOND_LEVEL.COMMODITY]: I18nMarker('commodity fund'),
});

export const FUND_FLAG_LABELS = labelMap({
  [FUND_FLAG.INDEX]: I18nMarker('index fund'),
  [FUND_FLAG.ACTIVE]: I18nMarker('active fund'),
  [FUND_FLAG.ETF]: I18nMarker('ETF'),
  [FUND_FLAG.LOF]: I18nMarker('LOF'),
  [FUND_FLAG.FEEDER]: I18nMarker('feeder fund'),
  [FUND_FLAG.PENSION_TARGET]: I18nMarker('pension target fund'),
});

export const FUND_SPECIAL_TYPE_LABELS = labelMap({
  [FUND_SPECIAL_TYPE.MUTUAL_RECOGNITION]: I18nMarker('mutual-recognition'),
});

export const FUND_TRADING_TYPE_LABELS = labelMap({
  [FUND_TRADING_TYPE.EXCHANGE_TRADED]: I18nMarker('Exchange Traded'),
  [FUND_TRADING_TYPE.OTC]: I18nMarker('OTC'),
});

export const BOND_CATEGORY_LABELS = labelMap({
  [BOND_CATEGORY.GOVERNMENT_SECURITIES]: I18nMarker('government securities'),
  [BOND_CATEGORY.CENTRAL_BANK_BILLS]: I18nMarker('central bank bills'),
  [BOND_CATEGORY.FINANCIAL_BONDS]: I18nMarker('financial bonds'),
  [BOND_CATEGORY.CORPORATE_DEBENTURE_BONDS]: I18nMarker('corporate debenture bonds'),
  [BOND_CATEGORY.INTERNATIONAL_INSTITUTION_BONDS]: I18nMarker('international institution bonds'),
  [BOND_CATEGORY.DOMESTIC_BONDS_ALL]: I18nMarker('domestic bonds all'),
});

export const ENTERPRISE_NATURE_LABELS = labelMap({
  [ACTUAL_CONTROLLER_NATURE.NATURAL_PERSON]: I18nMarker('natural person'),
  [ACTUAL_CONTROLLER_NATURE.COLLECTIVE]: I18nMarker('collective'),
  [ACTUAL_CONTROLLER_NATURE.FOREIGN_COMPANY]: I18nMarker('foreign company'),
  [ACTUAL_CONTROLLER_NATURE.STATE_OWNED]: I18nMarker('state owned'),
});

export const FUND_KIND_LABELS = labelMap({
  [FUND_FLAG.ETF]: I18nMarker('ETF'),
  [FUND_FLAG.LOF]: I18nMarker('LOF'),
  [FUND_FLAG.PENSION_TARGET]: I18nMarker('pension target fund'),
  [FUND_FLAG.FEEDER]: I18nMarker('FEEDER'),
  [FUND_FLAG.CLOSED_END]: I18nMarker('Closed-end'),
  [FUND_SECOND_LEVEL.COMPANY]: I18nMarker('equity'),
  [FUND_SECOND_LEVEL.HYBRID]: I18nMarker('hybrid'),
  [FUND_SECOND_LEVEL.BOND]: I18nMarker('bond-type'),
  [FUND_SECOND_LEVEL.QDII]: I18nMarker('QDII'),
  [FUND_SECOND_LEVEL.REIT]: I18nMarker('REIT'),
  [FUND_SECOND_LEVEL.FOF]: I18nMarker('FOF'),
  [FUND_SECOND_LEVEL.COMMODITY]: I18nMarker('commodity fund'),
});
