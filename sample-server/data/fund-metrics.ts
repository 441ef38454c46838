import type { Day } from './calendar';
import { toWireDate } from './calendar';
import { getFees } from './fund-reports';
import type { Fund } from './funds';
import { readRow } from './PriceTable';
import { getPriceTable } from './price-series';
import type { RankedMetrics } from './RankedMetrics';
import { round } from './random';

/** Net value, price and what the net value was expected to be: that of the day before, moved with the index. */
function getPremium(fund: Fund): RankedMetrics {
  const table = getPriceTable(fund);
  const last = table.length - 1;
  if (last < 1 || !fund.index || fund.quirk === 'no-net-value') return {};
  const [before, today] = [table.getDay(last - 1), table.getDay(last)];
  const start = Number(readRow(table, last - 1, ['nv'])['nv']);
  const change = getIndexChange(fund.index, today);
  return {
    f_nv_esvd: toWireDate(before),
    f_nv_esnv: start,
    f_nv_eicpd: toWireDate(today),
    f_nv_eicpcr: change,
    f_nv_env: round(start * (1 + change)),
  };
}

function getIndexChange(index: NonNullable<Fund['index']>, day: Day): number {
  const table = getPriceTable(index);
  const row = readRow(table, table.findIndex(day), ['cpc', 'ic']);
  return row.day === day ? Number(row['cpc'] ?? row['ic'] ?? 0) : 0;
}

function getFeeRates(fund: Fund): RankedMetrics {
  const { management, custodian } = fund.feeRates;
  const last = getFees(fund).pop();
  return {
    f_fr_d: toWireDate(last?.day ?? fund.startDay),
    f_m_fr: management,
    f_c_fr: custodian,
    f_mac_fr: round(management + custodian),
  };
}

export const FUND_GROUPS: Partial<Record<string, (fund: Fund) => RankedMetrics>> = {
  ff: getFeeRates,
  f_nlacan: getPremium,
};
