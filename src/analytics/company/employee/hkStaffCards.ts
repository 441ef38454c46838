import type { DisplayType } from '@/constants';
import { DISPLAY_TYPE, FS_METRICS_NAME } from '@/constants';
import { $t } from '@/i18n/translate';

import '../companyTexts';
import type { StaffCard, StaffGroup, StaffLine } from './staffCards';

/** A figure with the name that the report gives it. */
interface StaffItem {
  itemName: string;
  value?: number | null;
  key?: string;
  metricsName?: string;
  currency?: string;
  displayType?: DisplayType;
  /** Heads a grouping. */
  isParent?: boolean;
  parentItemName?: string;
}

export interface HkStaffReport {
  date: Date;
  dataList?: (StaffItem | null)[] | null;
}

const PER_CAPITA = [FS_METRICS_NAME.TOTAL_OPERATING_INCOME_PER_CAPITA, FS_METRICS_NAME.NET_PROFIT_PER_CAPITA];
const STAFF = '员工总数';
const TURNOVER = '总流失率';
/** Part of the heading above the turnover rates of a grouping. */
const TURNOVER_MARK = '流失率';

const { NUMBER_SMALL, NUMBER_MEDIUM, NUMBER_PERCENTAGE } = DISPLAY_TYPE;

/** Reports give rates in percent. */
const toRate = (value: number | null | undefined): number | undefined => (value == null ? undefined : value / 100);

const toCount = ({ itemName, value }: StaffItem): StaffLine => ({
  label: itemName,
  value: value ?? undefined,
  displayType: NUMBER_SMALL,
  decimalPlaces: 0,
});
const toTurnover = ({ itemName, value }: StaffItem): StaffLine => ({
  label: itemName,
  value: toRate(value),
  displayType: NUMBER_PERCENTAGE,
});

/** Head counts and turnover rates of one grouping stand under two headings that differ by the mark only. */
function toGroups(items: readonly StaffItem[]): StaffGroup[] {
  const groups = new Map<string, { counts: StaffLine[]; rates: StaffLine[] }>();
  for (const { itemName } of items.filter(({ isParent }) => isParent)) {
    const name = itemName.replace(TURNOVER_MARK, '').trim();
    const group = groups.get(name) ?? { counts: [], rates: [] };
    const members = items.filter(({ parentItemName }) => parentItemName === itemName);
    if (itemName.startsWith(TURNOVER_MARK)) group.rates = members.map(toTurnover);
    else group.counts = members.map(toCount);
    groups.set(name, group);
  }
  return [...groups].map(([title, { counts, rates }]) => ({
    title,
    lists: [
      { title: $t('number of employees'), lines: counts },
      { title: $t('employee turnover rate'), lines: rates },
    ].filter(({ lines }) => lines.length),
  }));
}

export function toHkStaffCard({ date, dataList }: HkStaffReport): StaffCard {
  const items = (dataList ?? []).flatMap((item) => item ?? []);
  const find = (key: string) => items.find((item) => item.key === key);
  const [staff, turnover] = [find(STAFF), find(TURNOVER)];
  return {
    date,
    lines: [
      ...PER_CAPITA.flatMap((code) => items.find(({ metricsName }) => metricsName === `m.${code}`) ?? []).map(
        ({ itemName, value, displayType, currency }) => ({
          label: itemName,
          value: value ?? undefined,
          displayType,
          unit: currency,
        }),
      ),
      {
        label: staff?.itemName ?? STAFF,
        value: staff?.value ?? undefined,
        displayType: NUMBER_MEDIUM,
        decimalPlaces: 0,
      },
      { label: turnover?.itemName ?? TURNOVER, value: toRate(turnover?.value), displayType: NUMBER_PERCENTAGE },
    ],
    groups: toGroups(items),
  };
}
