/*
 * Works out the period ends of financial reports and picks the announcement that carries a report.
 * Months count from 0, as in dayjs and REPORT_TYPE_END_MONTH. Whether a period end is standard is
 * judged on the area's clock through AreaTimeUtil, while getFsDate goes by the device's. The
 * choice of an announcement depends on the area: the mainland looks at a single day and then at
 * types, Hong Kong at types and then at file sizes, and other areas get none.
 */
import dayjs from 'dayjs';

import type { AreaCode, ReportType } from '@/constants';
import { ANNOUNCEMENT_TYPE, AREA_CODE, INDEX_ID, REPORT_TYPE } from '@/constants';

import { AreaTimeUtil } from './AreaTimeUtil';
import { getEditDistance } from './editDistance';
import { getPeriodDateList, REPORT_TYPE_END_MONTH } from './reportPeriods';
import { parseStockId } from './stockId';

type DateInput = string | number | Date;

export interface ReportRecord {
  stockId?: number;
  date: DateInput;
  reportType?: ReportType;
}

interface ReportAnnouncement {
  date: DateInput;
  types: readonly string[];
  linkText?: string;
  linkSize?: number;
  linkFileInfo?: string;
  announcementId?: string | number;
  linkUrl?: string;
}

/** Stands for the area in reports that are made up for an axis. */
const REFERENCE_INDEX: Record<AreaCode, number> = { cn: INDEX_ID.HS300, hk: INDEX_ID.HSI, us: INDEX_ID.BP500 };

/**
 * Undefined for a month in which no report type ends.
 */
const getReportType = (month: number): ReportType | undefined =>
  (Object.keys(REPORT_TYPE_END_MONTH) as ReportType[]).find((type) => REPORT_TYPE_END_MONTH[type] === month);

const holds = (type: string) => (announcement: ReportAnnouncement) => announcement.types.includes(type);
const lacks = (type: string) => (announcement: ReportAnnouncement) => !announcement.types.includes(type);

/**
 * Of equal sizes the earlier item stays, as only a larger one replaces it; an empty list gives
 * undefined.
 */
function findLargest(list: readonly ReportAnnouncement[], getSize: (item: ReportAnnouncement) => number) {
  return list.reduce<ReportAnnouncement | undefined>(
    (largest, item) => (!largest || getSize(item) > getSize(largest) ? item : largest),
    undefined,
  );
}

function getFileSize({ linkFileInfo = '' }: ReportAnnouncement): number {
  // The unit is written out as zeros before parsing, so "300KB" is read as 300000. A text without
  // a leading number counts as 0.
  return Number.parseInt(linkFileInfo.replace(/kb/gi, '000').replace(/mb/gi, '0000000'), 10) || 0;
}

function findMainlandReport(announcements: readonly ReportAnnouncement[]): ReportAnnouncement | undefined {
  const [first] = announcements;
  // The first announcement sets the day, so the order of the list decides which day is looked at.
  // An empty list ends in undefined on the next line.
  const sameDay = announcements.filter(({ date }) => dayjs(date).isSame(first?.date, 'day'));
  if (sameDay.length < 2) return sameDay[0];
  const { FS_FULL, FS_FULL_SUSPIOUS, FS_FULL_MODIFIED, FS_CONSOLIDATED, FS_MAIN } = ANNOUNCEMENT_TYPE;
  const full = sameDay.filter(holds(FS_FULL)).filter(lacks(FS_FULL_SUSPIOUS)).filter(lacks(FS_FULL_MODIFIED));
  if (full.length > 1) {
    const title = full[0]?.linkText ?? '';
    // Several plain full reports may have a further version marked FS_FULL_SUSPIOUS, which joins
    // them if its title is close to the first one's. A title of 24 characters allows fewer than 4
    // edits; an empty one allows no match.
    const similar = sameDay
      .filter(holds(FS_FULL_SUSPIOUS))
      .filter(({ linkText = '' }) => getEditDistance(linkText, title) < title.length / 6);
    return findLargest([...full, ...similar], ({ linkSize = 0 }) => linkSize);
  }
  const byPriority = [FS_FULL_MODIFIED, FS_FULL_SUSPIOUS, FS_CONSOLIDATED, FS_MAIN];
  // A plain full report wins. Otherwise the order of the types decides, not that of the list.
  return full[0] ?? byPriority.map((type) => sameDay.find(holds(type))).find(Boolean);
}

function findHongKongReport(announcements: readonly ReportAnnouncement[]): ReportAnnouncement | undefined {
  const { FS_SUPPLEMENT_AND_MODIFIED, FS_FULL, FS_FULL_MODIFIED, FS_ESG, FS_MAIN } = ANNOUNCEMENT_TYPE;
  const plain = announcements.filter(lacks(FS_SUPPLEMENT_AND_MODIFIED));
  // The order matters: a modified report is looked at only if there is no FS_FULL one.
  for (const type of [FS_FULL, FS_FULL_MODIFIED]) {
    const matching = plain.filter(holds(type));
    // One that is an ESG report as well is taken only if there is no other.
    if (matching.length) return matching.find(lacks(FS_ESG)) ?? matching[0];
  }
  // With nothing but supplements plain is empty, and the largest of them all is taken.
  return plain.find(holds(FS_MAIN)) ?? findLargest(plain.length ? plain : announcements, getFileSize);
}

/**
 * The last run of digits before the extension: "a/12/345_c.pdf" gives 345. A link without one
 * gives 0.
 */
const getFileNumber = ({ linkUrl = '' }: ReportAnnouncement): number =>
  Number(/(\d+)[^\d.]*\.\w+$/.exec(linkUrl)?.[1] ?? 0);

/**
 * Equal numbers pass as well; NaN never does.
 */
const areNeighbours = (a: number, b: number): boolean => Math.abs(a - b) <= 1;

/** Dates of periodic reports and the announcements that carry them. */
export class FsDateUtil {
  /** The latest period end whose reports are all due. */
  static getFsDate(date: DateInput): Date {
    const day = dayjs(date);
    const month = day.month() + 1;
    // The month counts from 1 here, endMonth from 0. 15 March 2024 gives [1, 8], which is 30
    // September 2023; 10 May 2024 gives [0, 2], 31 March 2024. September and October lead to 30
    // June, the last two months to 30 September.
    const [years, endMonth] = month <= 4 ? [1, 8] : month <= 8 ? [0, 2] : month <= 10 ? [0, 5] : [0, 8];
    return day.startOf('year').subtract(years, 'year').month(endMonth).endOf('month').startOf('day').toDate();
  }

  static isStandardFsDate(date: DateInput, reportType: ReportType | undefined, areaCode: AreaCode): boolean {
    const endMonth = reportType && REPORT_TYPE_END_MONTH[reportType];
    const day = AreaTimeUtil.toAreaTime(date, areaCode);
    // Exactly midnight of the month's last day in the area; noon of that day fails. Without a
    // report type endMonth is undefined, which no month equals.
    return day.month() === endMonth && day.valueOf() === day.endOf('month').startOf('day').valueOf();
  }

  /** Whether standard and other period ends stand side by side; reports without a stock are of the given area. */
  static isMixedList(records: readonly ReportRecord[], areaCode: AreaCode = AREA_CODE.CN): boolean {
    const kinds = records.map(({ stockId, date, reportType }) =>
      FsDateUtil.isStandardFsDate(date, reportType, (stockId && parseStockId(stockId).areaCode) || areaCode),
    );
    // An empty list has no kinds and so isn't mixed.
    return new Set(kinds).size > 1;
  }

  /** The standard period end nearest to a report's own. */
  static getFsStandardDate({ date, reportType }: ReportRecord, areaCode: AreaCode): Date {
    const endMonth = reportType && REPORT_TYPE_END_MONTH[reportType];
    // Without a known end month the report's own date is returned, as a new Date.
    if (endMonth === undefined || FsDateUtil.isStandardFsDate(date, reportType, areaCode)) return new Date(date);
    const day = AreaTimeUtil.toAreaTime(date, areaCode);
    const end = day.startOf('month').month(endMonth).endOf('month').startOf('day');
    const months = Math.round(end.diff(day, 'month', true));
    // The end was taken in the report's own year and may lie nearer in the next or the last one.
    // For 15 January 2024 and December it is over 11 months ahead, so it moves back to 31 December
    // 2023; for 15 December 2023 and March it is 8 behind and moves on to 2024. At 6 rounded
    // months either way the earlier end is kept.
    const years = months >= 6 ? -1 : months < -6 ? 1 : 0;
    return end.add(years, 'year').toDate();
  }

  /** Made-up reports at the quarter ends of a span, oldest first. */
  static getMockFsList(
    start: DateInput,
    end: DateInput,
    reportTypes: readonly ReportType[] = Object.values(REPORT_TYPE),
    areaCode: AreaCode = AREA_CODE.CN,
  ): ReportRecord[] {
    // The span is passed with its end first and listed from there backwards, hence the reverse at
    // the end.
    return getPeriodDateList(end, start, 1, 'quarter', 'endOf', areaCode)
      .map((day) => ({
        stockId: REFERENCE_INDEX[areaCode],
        date: day.toDate(),
        reportType: getReportType(day.month()),
      }))
      .filter(({ reportType }) => reportType && reportTypes.includes(reportType))
      .reverse();
  }

  static getMockMonthList(start: DateInput, end: DateInput, areaCode: AreaCode = AREA_CODE.CN): ReportRecord[] {
    return getPeriodDateList(end, start, 1, 'month', 'endOf', areaCode)
      .map((day) => {
        const reportType = getReportType(day.month());
        // Unlike in getMockFsList each month stays; one that ends no report period has no
        // reportType key at all.
        return { stockId: REFERENCE_INDEX[areaCode], date: day.toDate(), ...(reportType && { reportType }) };
      })
      .reverse();
  }

  /** The announcement that carries the full report. */
  static getTargetFsAnnouncement(
    areaCode: AreaCode,
    announcements: readonly ReportAnnouncement[],
  ): ReportAnnouncement | undefined {
    if (areaCode === AREA_CODE.CN) return findMainlandReport(announcements);
    return areaCode === AREA_CODE.HK ? findHongKongReport(announcements) : undefined;
  }

  static isSameContentHkAnnouncement(a: ReportAnnouncement, b: ReportAnnouncement): boolean {
    // A missing id becomes NaN, which is nobody's neighbour, so the file numbers decide.
    if (areNeighbours(Number.parseInt(String(a.announcementId), 10), Number.parseInt(String(b.announcementId), 10))) {
      return true;
    }
    const [first, second] = [getFileNumber(a), getFileNumber(b)];
    // 0 means that the link has no number; without this check two such links would count as the
    // same.
    return first > 0 && second > 0 && areNeighbours(first, second);
  }
}
