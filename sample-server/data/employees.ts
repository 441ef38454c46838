import type { Day } from './calendar';
import type { Company } from './companies';
import { getReports } from './reports';
import { getYearFigures, KNOWN_FIGURES } from './statement-figures';

interface EmployeeItem {
  itemName: string;
  value?: number;
  key?: string;
  metricsName?: string;
  currency?: string;
  displayType?: string;
  isParent?: boolean;
  parentItemName?: string;
}

const PARTS = [
  ['按性别划分', { 男性: [0.62, 8.9], 女性: [0.38, 7.4] }],
  ['按年龄划分', { '30岁以下': [0.27, 12.5], '30至50岁': [0.56, 6.8], '50岁以上': [0.17, 5.1] }],
] as const;

/** The staff in each annual report of a Hong Kong company, with the names that the report gives. */
export function getEmployeeReports(company: Company): { day: Day; dataList: (EmployeeItem | null)[] }[] {
  if (company.market !== 'h') return [];
  const reports = getReports(company);
  return reports.flatMap((report, index) => {
    const figures = getYearFigures(reports, index);
    if (report.quarter !== 4 || !figures) return [];
    const { staff, revenue } = figures;
    const perHead = { currency: report.currency, displayType: 'number_medium' };
    const groups = PARTS.flatMap(([name, members]): EmployeeItem[] => [
      { itemName: name, isParent: true },
      ...Object.entries(members).map(([itemName, [share]]) => ({
        itemName,
        value: Math.round(staff * share),
        parentItemName: name,
      })),
      { itemName: `流失率${name}`, isParent: true },
      ...Object.entries(members).map(([itemName, [, rate]]) => ({
        itemName,
        value: rate,
        parentItemName: `流失率${name}`,
      })),
    ]);
    return [
      {
        day: report.day,
        dataList: [
          { itemName: '人均营业总收入', metricsName: 'm.toi_pc', value: revenue / staff, ...perHead },
          { itemName: '人均净利润', metricsName: 'm.np_pc', value: KNOWN_FIGURES['m.np_pc']?.(figures), ...perHead },
          null,
          { itemName: '员工总数', key: '员工总数', value: staff },
          { itemName: '员工总流失率', key: '总流失率', value: 8.3 },
          ...groups,
        ],
      },
    ];
  });
}
