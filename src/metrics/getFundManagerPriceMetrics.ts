/*
 * Supplies a single return-rate percentage for fund managers by merging the area's choice with the
 * shared definition.
 */
import type { AreaCode } from '@/constants';
import { DISPLAY_TYPE, FUND_MANAGER_PRICE_METRICS_NAME } from '@/constants';

import { memoizeByValue } from './memoizeByValue';
import { mergeTotalConfig } from './mergeTotalConfig';
import type { FsConfig } from './types';

const { PROFIT_RATIO } = FUND_MANAGER_PRICE_METRICS_NAME;

const FUND_MANAGER_PRICE_METRICS: FsConfig = {
  fake: {
    pm: { [PROFIT_RATIO]: { label: 'return rate of managed fund', displayType: DISPLAY_TYPE.NUMBER_PERCENTAGE } },
  },
};

/**
 * The empty override changes nothing in the shared definition; its presence alone says that the
 * area offers the metric. Areas not named here get an empty result.
 */
const AREA_METRICS: Partial<Record<AreaCode, FsConfig>> = {
  cn: { fake: { pm: { [PROFIT_RATIO]: {} } } },
};

/** What a fund manager's own chart can show beside the hot metrics. */
export const getFundManagerPriceMetrics = memoizeByValue((areaCode: AreaCode) =>
  mergeTotalConfig(areaCode, AREA_METRICS[areaCode] ?? {}, FUND_MANAGER_PRICE_METRICS),
);
