import type { AreaCode } from '@/constants';
import { getCompanyFsConfig } from '@/metrics/getCompanyFsConfig';
import type { TableMetricField } from '@/tables/TableMetricField';

/** Columns of a company's price metrics. */
export function getCompanyPriceFields(areaCode: AreaCode, names: readonly string[]): TableMetricField[] {
  const definitions = getCompanyFsConfig(areaCode).non_financial?.pm;
  return names.map((name) => ({ ...definitions?.[name], name }));
}
