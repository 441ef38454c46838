/*
 * Checks how successive lists of shareholders are compared to tell who is new, who left and whose
 * holding changed. Reports go in with the oldest first and come back as marked copies: `oldStatus`
 * describes a holder against the report before, `newStatus` against the one after. Most cases pass
 * whole reports through `compare`, because recognising a holder depends on names, ids and shares
 * together. The last ones call the helpers for two holdings, titles and names directly.
 */
import { expect, it } from 'vitest';

import type { ComparableReport, ComparedShareholder } from '@/analytics/company/shareholders/compareHolders';
import { ShareholderChangeUtil } from '@/analytics/company/shareholders/ShareholderChangeUtil';

/**
 * Called without its object from here on, so it has to work without `this`.
 */
const compare = ShareholderChangeUtil.getCompnayShareholdersTableColumnList;
const day = (text: string) => new Date(`${text}T00:00:00+08:00`);
/**
 * The capitalization is equal in all reports unless a test passes another, which keeps new share
 * issues out of the other cases.
 */
const createReport = (date: string, shareholders: ComparedShareholder[], totalCapitalization = 1e8) =>
  ({ date: day(date), totalCapitalization, shareholders }) as ComparableReport;
const getStatuses = (reports: readonly ComparableReport[], index: number) =>
  reports[index]!.shareholders.map(({ oldStatus }) => oldStatus);

it('counts moves below half a lot as none and marks who came and who left', () => {
  const reports = [
    createReport('2026-03-31', [
      { name: '甲', holdings: 10_000 },
      { name: '乙投资', holdings: 10_000 },
      { name: '丙资本管理', holdings: 10_000 },
      { name: '离去的股东', holdings: 9000 },
    ]),
    createReport('2026-06-30', [
      { name: '甲', holdings: 9950 },
      { name: '乙投资', holdings: 10_050 },
      { name: '丙资本管理', holdings: 9949 },
      { name: '全新入场者', holdings: 5000 },
    ]),
  ];
  const marked = compare(reports, []);
  // The changes are -50, +50 and -51 shares. Exactly half a lot of 100 counts as a move upwards
  // but not downwards, so 9950 is still the same while 10,050 is an increase.
  expect(getStatuses(marked, 1)).toEqual(['same', 'increase', 'decrease', 'new']);
  expect(getStatuses(marked, 0)).toEqual([undefined, undefined, undefined, undefined]);
  // A holder who left has no row in the later report, so the mark sits on the row in the earlier
  // one.
  expect(marked[0]!.shareholders[3]).toMatchObject({ newStatus: 'clear' });
  // The input must stay unmarked, since the same reports are compared again below.
  expect(reports[1]!.shareholders[0]).not.toHaveProperty('oldStatus');
  expect(compare(reports, [], { shareholderChangeStatus: 'clear' })[0]!.shareholders).toHaveLength(1);
});

// The first pair differs only in the form of its brackets and is matched despite very different
// holdings. The second needs its equal 5000 shares beside the similar name, and the third has
// neither.
it.each([
  ['punctuation and width', '华岭（集团）有限公司', '华岭(集团)有限公司', 100, 9_000_000, true],
  ['an added part, the same shares', '全国社保基金一一三组合', '社保基金一一三组合', 5000, 5000, true],
  ['another name, other shares', '中泰证券股份有限公司', '国信投资管理有限公司', 5000, 900_000, false],
])('knows a holder again: %s', (_, older, newer, olderShares, newerShares, isSame) => {
  const marked = compare(
    [
      createReport('2026-03-31', [{ id: null, name: older, holdings: olderShares }]),
      createReport('2026-06-30', [{ id: null, name: newer, holdings: newerShares }]),
    ],
    [],
  );
  expect(getStatuses(marked, 1)[0] !== 'new').toBe(isSame);
});

it('tells apart two holders to whom the server gave one id, and all that come later', () => {
  // The first three get id 3 and the last none. Their holdings are 0, 100, 800 and 2700, so equal
  // shares cannot link any two of them.
  const names = ['甲资本', '乙实业', '丙证券', '丁控股'];
  const [report] = compare(
    [
      createReport(
        '2026-03-31',
        names.map((name, index) => ({ id: index < 3 ? 3 : undefined, name, holdings: 100 * index ** 3 })),
      ),
    ],
    [],
  );
  expect(new Set(report!.shareholders.map(({ id }) => id)).size).toBe(4);
});

it('looks through dates without a list, and through quarterly lists of funds', () => {
  const fund = (holdings: number) => ({ name: '佐维安成长混合', holdings });
  const other = { name: '远航价值', holdings: 77_000 };
  const reports = [createReport('2026-06-30', [fund(5000), other]), createReport('2026-12-31', [fund(8000), other])];
  // Only the September date falls between the two reports and adds an empty one; the December date
  // before the first report adds nothing.
  const fsRecords = [{ date: day('2025-12-31') }, { date: day('2026-09-30') }];
  const withGap = compare(reports, fsRecords);
  expect(withGap.map(({ shareholders }) => shareholders.length)).toEqual([2, 0, 2]);
  // The last report is compared with June across the empty one: 5000 to 8000 is an increase, not a
  // new holder.
  expect(getStatuses(withGap, 2)).toEqual(['increase', 'same']);

  // The September list lacks the fund. With `hasFundHolding` the comparison looks past it to June;
  // without it the fund counts as new in December.
  const quarterly = [reports[0]!, createReport('2026-09-30', [other]), reports[1]!];
  expect(getStatuses(compare(quarterly, [], { hasFundHolding: true }), 2)).toEqual(['increase', 'same']);
  expect(getStatuses(compare(quarterly, []), 2)).toEqual(['new', 'same']);
});

it('compares parts of the company when new shares went to all', () => {
  const holders = (factor: number) =>
    ['甲资本', '乙实业有限', '丙证券公司'].map((name, index) => ({
      name,
      holdings: 1e6 * (index + 1) * factor,
      holdingsToTotalCapitalization: 0.01 * (index + 1),
    }));
  // Shares and capitalization both grow by 1.4, so every holder keeps the same part of the
  // company. Comparing shares would report three increases.
  const marked = compare([createReport('2026-03-31', holders(1)), createReport('2026-06-30', holders(1.4), 1.4e8)], []);
  expect(marked[1]!.changeField).toBe('holdingsToTotalCapitalization');
  expect(getStatuses(marked, 1)).toEqual(['same', 'same', 'same']);
});

// The ratio decides even where the shares point the other way. Without one, 900 against 1100 is
// -200 shares or -2 lots, and -49 shares round to no lot at all.
it.each([
  ['by the ratio', { ratio: 0.05, holdings: 900 }, { ratio: 0.04, holdings: 990 }, 'increase', 0.01],
  ['by the shares where there is none', { holdings: 900 }, { holdings: 1100 }, 'decrease', -2],
  ['by less than half a lot', { holdings: 900 }, { holdings: 949 }, 'same', 0],
])('compares two holdings %s', (_, holder: object, other: object, status, changes) => {
  const result = ShareholderChangeUtil.getShareholderChanges(holder, other, 'ratio' as never, 'holdings' as never);
  // `toEqual` tells -0 from 0, so the size is compared without its sign; the status already gives
  // the direction.
  expect([result.status, Math.abs(result.changes)]).toEqual([status, Math.abs(changes)]);
});

// The direction selects which of the two statuses is read, and the kind selects the wording. A
// holder without a status gets an empty title.
it.each([
  ['common', 'old', { oldStatus: 'new' }, '本期新进'],
  ['fund', 'old', { oldStatus: 'increase' }, '本期持仓占比上升'],
  ['common', 'new', { newStatus: 'clear' }, '下期清仓'],
  ['common', 'old', {}, ''],
] as const)('names the mark of a holder (%s, %s, %o): %s', (kind, direction, holder, title) =>
  expect(ShareholderChangeUtil.getIconTitle(kind, holder, direction)).toBe(title),
);

it('compares names without the signs that sources set differently', () => {
  expect(ShareholderChangeUtil.godEyesKeyReplace('A.B|C。(华岭)（集团）-1')).toBe('ABC华岭集团1');
});
