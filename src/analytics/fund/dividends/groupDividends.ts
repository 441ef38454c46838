import type { AreaCode } from '@/constants';
import { AreaTimeUtil } from '@/utils/AreaTimeUtil';
import { SortedListUtil } from '@/utils/SortedListUtil';

export interface FundDividend {
  /** The register date. */
  date: Date;
  exDate?: Date;
  /** Of one share. */
  dividend?: number;
  dividendShares?: number;
  dividendAmount?: number;
  dividendRate?: number;
}

export interface DividendYear {
  yearTime: number;
  yearDividendRate: number;
  dataList: FundDividend[];
}

/** What a fund paid in each year of its area, newest first. */
export function groupDividends(list: readonly FundDividend[], areaCode: AreaCode): DividendYear[] {
  const years = new Map<number, FundDividend[]>();
  for (const item of SortedListUtil.sort(list, { iteratees: ['date'], orders: ['desc'] })) {
    const year = AreaTimeUtil.toAreaTime(item.date, areaCode).year();
    years.set(year, [...(years.get(year) ?? []), item]);
  }
  return [...years].map(([yearTime, dataList]) => ({
    yearTime,
    yearDividendRate: dataList.reduce((sum, { dividendRate }) => sum + (dividendRate ?? 0), 0),
    dataList,
  }));
}
