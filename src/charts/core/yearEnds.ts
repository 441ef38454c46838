import type { AreaCode } from '@/constants';
import { REPORT_TYPE } from '@/constants';
import { FsDateUtil } from '@/utils/FsDateUtil';

import type { ChartFsRecord } from './types';

/** More than the spans of a page's charts and of their series. */
const MAX_SPANS = 50;

const known = new Map<string, readonly ChartFsRecord[]>();

/** The ends of the years between two times; charts ask for the same ones several times in each drawing. */
export function getYearEnds(first: number, last: number, areaCode: AreaCode): readonly ChartFsRecord[] {
  const key = `${areaCode} ${first} ${last}`;
  const list = known.get(key) ?? FsDateUtil.getMockFsList(first, last, [REPORT_TYPE.ANNUAL_REPORT], areaCode);
  if (known.size >= MAX_SPANS) known.clear();
  known.set(key, list);
  return list;
}
