import type { Component } from 'vue';

import SnCnCompanyBlockDeal from './cards/SnCnCompanyBlockDeal.vue';
import SnCnCompanyDividend from './cards/SnCnCompanyDividend.vue';
import SnCnCompanyExecutiveShares from './cards/SnCnCompanyExecutiveShares.vue';
import SnCnCompanyMajorShareholdersEquityChange from './cards/SnCnCompanyMajorShareholdersEquityChange.vue';
import SnCnCompanyMarginTradingAndSecuritiesLending from './cards/SnCnCompanyMarginTradingAndSecuritiesLending.vue';
import SnCnCompanyShareholdersNumber from './cards/SnCnCompanyShareholdersNumber.vue';
import SnCnCompanyTradingAbnormal from './cards/SnCnCompanyTradingAbnormal.vue';
import SnCnCompnayPerformanceForecast from './cards/SnCnCompnayPerformanceForecast.vue';
import SnCompanyAnnouncement from './cards/SnCompanyAnnouncement.vue';
import SnCompanyMutualMarket from './cards/SnCompanyMutualMarket.vue';
import SnCompanyTopTenMutualMarket from './cards/SnCompanyTopTenMutualMarket.vue';
import SnHkCompanyAggregateShortSelling from './cards/SnHkCompanyAggregateShortSelling.vue';
import SnHkCompanyDirectorEquityChange from './cards/SnHkCompanyDirectorEquityChange.vue';
import SnHkCompanyRepurchase from './cards/SnHkCompanyRepurchase.vue';
import SnHkCompanyTradingShortSelling from './cards/SnHkCompanyTradingShortSelling.vue';
import SnPriceMetrics from './cards/SnPriceMetrics.ce.vue';
import SnSysIndicesConstituentChange from './cards/SnSysIndicesConstituentChange.ce.vue';

/** By the names in the catalogue. */
export const NOTIFICATION_CARDS: Partial<Record<string, Component>> = {
  SnCompanyAnnouncement,
  SnCnCompanyDividend,
  SnCnCompnayPerformanceForecast,
  SnCnCompanyShareholdersNumber,
  SnSysIndicesConstituentChange,
  SnCnCompanyExecutiveShares,
  SnCnCompanyMajorShareholdersEquityChange,
  SnHkCompanyDirectorEquityChange,
  SnHkCompanyRepurchase,
  SnHkCompanyAggregateShortSelling,
  SnHkCompanyTradingShortSelling,
  SnCompanyMutualMarket,
  SnCompanyTopTenMutualMarket,
  SnCnCompanyMarginTradingAndSecuritiesLending,
  SnCnCompanyBlockDeal,
  SnCnCompanyTradingAbnormal,
  SnPriceMetrics,
};
