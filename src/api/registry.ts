/*
 * Gathers the service objects into lookup tables, for code that needs them by name. The plain
 * services and the nested ugd group form one base record, which is spread into two exported ones:
 * a map that adds the fund manager class, and a wider list that adds the fund manager instance,
 * the shared client and two helpers. The copies are shallow, so a service reached through either
 * table is the same object that its own file exports.
 */
import { accountApi } from './accountApi';
import { aclApi } from './aclApi';
import { aiExtractApi } from './aiExtractApi';
import { announcementTaskApi } from './announcementTaskApi';
import { bondApi } from './bondApi';
import { bondIndexApi } from './bondIndexApi';
import { bussinessOperationApi } from './bussinessOperationApi';
import { companyApi } from './companyApi';
import { currencyApi } from './currencyApi';
import { dataCheckApi } from './dataCheckApi';
import { fundApi } from './fundApi';
import { fundCollectionApi } from './fundCollectionApi';
import { FundManagerApi, fundManagerApi } from './fundManagerApi';
import { futuresApi } from './futuresApi';
import { groupApi } from './groupApi';
import { iiApi } from './iiApi';
import { intermediaryApi } from './intermediaryApi';
import { macroDataApi } from './macroDataApi';
import { marketApi } from './marketApi';
import { metricsCompareApi } from './metricsCompareApi';
import { modelApi } from './modelApi';
import { pdfExceptionApi } from './pdfExceptionApi';
import { searchApi } from './searchApi';
import { siteApi } from './siteApi';
import { stockApi } from './stockApi';
import { stockKeyValuesConfigApi } from './stockKeyValuesConfigApi';
import { syncDataApi } from './syncDataApi';
import { sysApi } from './sysApi';
import { sysWechatOpenApi } from './sysWechatOpenApi';
import { ugdApi } from './ugdApi';
import { ugdCompanyApi } from './ugdCompanyApi';
import { ugdFeedbackApi } from './ugdFeedbackApi';
import { ugdKeywordSearchApi } from './ugdKeywordSearchApi';
import { ugdMetricsCompareApi } from './ugdMetricsCompareApi';
import { ugdScreenerApi } from './ugdScreenerApi';
import { ugdSettingsGroupApi } from './ugdSettingsGroupApi';
import { ugdStockApi } from './ugdStockApi';
import { ugdStoredParamApi } from './ugdStoredParamApi';
import { ugdUserCustomFsMetricsApi } from './ugdUserCustomFsMetricsApi';
import { ugdUserFileApi } from './ugdUserFileApi';
import { uploadApi } from './uploadApi';
import { userApi } from './userApi';
import { userPostApi } from './userPostApi';
import { userShareApi } from './userShareApi';
import { sharedClient, sharedUploadClient } from './clients';
import { createMockAdapter } from './mockAdapter';
import type { MockAdapter } from './mockAdapter';
import type { WebClient } from './webClient';

/**
 * These sit one level down in both tables: apiMap.ugdApis.ugdStockApi finds the service, while
 * apiMap.ugdStockApi is undefined.
 */
export const ugdApis = {
  ugdApi,
  ugdStockApi,
  ugdCompanyApi,
  ugdSettingsGroupApi,
  ugdUserCustomFsMetricsApi,
  ugdMetricsCompareApi,
  ugdScreenerApi,
  ugdKeywordSearchApi,
  ugdUserFileApi,
  ugdFeedbackApi,
  ugdStoredParamApi,
};

/**
 * Holds neither form of the fund manager service, because the two exports built from it differ in
 * which one they add.
 */
const apis = {
  userApi,
  stockApi,
  siteApi,
  macroDataApi,
  accountApi,
  currencyApi,
  marketApi,
  searchApi,
  modelApi,
  metricsCompareApi,
  futuresApi,
  userShareApi,
  sysWechatOpenApi,
  companyApi,
  intermediaryApi,
  fundApi,
  fundCollectionApi,
  bondApi,
  iiApi,
  bondIndexApi,
  uploadApi,
  groupApi,
  userPostApi,
  pdfExceptionApi,
  announcementTaskApi,
  sysApi,
  syncDataApi,
  aclApi,
  stockKeyValuesConfigApi,
  bussinessOperationApi,
  aiExtractApi,
  dataCheckApi,
  ugdApis,
};

/**
 * FundManagerApi is the class here, while apiList carries the instance fundManagerApi; the two
 * keys differ only in the case of their first letter.
 */
export const apiMap = { ...apis, FundManagerApi };

/**
 * Registers the same pair of handlers on both clients, so one call covers the answers of either.
 */
const addResponseHook: WebClient['addResponseHook'] = (onAnswer, onFailure) => {
  for (const client of [sharedClient, sharedUploadClient]) client.addResponseHook(onAnswer, onFailure);
};

/**
 * Stays undefined until the first getMockAdapter call. The ??= then keeps what was built, so later
 * callers share one adapter over sharedClient instead of stacking a second one on it.
 */
let mockAdapter: MockAdapter | undefined;
const getMockAdapter = (): MockAdapter => (mockAdapter ??= createMockAdapter(sharedClient));

/** Every service object under its name; pages import the objects themselves, each from its own file. */
export const apiList = { ...apis, fundManagerApi, sharedClient, addResponseHook, getMockAdapter, default: apiMap };
