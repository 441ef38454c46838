import { expect, it } from 'vitest';

import { companies } from '../../../sample-server/data/companies';
import { getCompanyProfile } from '../../../sample-server/data/company-profiles';
import { getResumes } from '../../../sample-server/data/executives';
import { funds } from '../../../sample-server/data/funds';
import { getHolderReports } from '../../../sample-server/data/holders';
import { getExecutiveChanges, getPledges } from '../../../sample-server/data/holding-changes';
import { getMajorChanges } from '../../../sample-server/data/major-holders';
import { findRow } from '../../../sample-server/data/price-series';
import { getTradingAbnormals } from '../../../sample-server/data/trading-events';

const mainland = companies.filter(({ market, quirk }) => market === 'a' && !quirk);

it('the pages of a company name the same people', () => {
  for (const company of mainland) {
    const resumes = getResumes(company);
    const chairman = resumes.find(({ jobTitle, inJob }) => inJob && jobTitle === '董事长')?.name;
    expect(getCompanyProfile(company)?.['chairman']).toBe(chairman);
    const names = new Set(resumes.map(({ name }) => name));
    expect(getExecutiveChanges(company).every(({ executiveName }) => names.has(executiveName))).toBe(true);
  }
});

it('holders have what they declared, never more free shares than shares, and pledge no more than that', () => {
  for (const company of mainland) {
    const [all, free] = (['majority', 'nolimit'] as const).map((list) => getHolderReports(company, list).at(-1));
    const holdings = new Map(all?.shareholders.map((holder) => [holder.name, holder.holdings]));
    for (const { name, holdings: part } of free?.shareholders ?? []) {
      expect(part).toBeLessThanOrEqual(holdings.get(name) ?? Infinity);
    }
    const parent = `${company.shortName}(集团)有限公司`;
    const declared = getMajorChanges(company).findLast(
      ({ day, shareholderName }) => day <= Number(all?.day) && shareholderName === parent,
    );
    const held = holdings.get(parent) ?? holdings.get(parent.replace('(集团)', '（集团）')) ?? 0;
    if (declared) expect(held / Number(all?.capitalization)).toBeCloseTo(declared.sharesHeldAfterChange, 4);
    expect(getPledges(company).at(-1)?.accumulatedPledgePercentageOfTotalEquity).toBeLessThan(
      Number(all?.topTenShareholdingsHoldings) / Number(all?.capitalization),
    );
  }
});

it('a share moved as far as the reason of its disclosure says', () => {
  const changes = mainland.flatMap(getTradingAbnormals).map(({ candlestick }) => Math.abs(candlestick.change));
  const unusual = changes.filter((change) => change < 0.07 || change > 0.1);
  // Dividends and splits change what counts as a move.
  expect(unusual.length / changes.length).toBeLessThan(0.005);
});

it('funds hold shares while they exist, with a part of their own worth', () => {
  for (const company of mainland.slice(0, 12)) {
    for (const { day, shareholders } of getHolderReports(company, 'fund')) {
      const price = Number(findRow(company, day, ['sp'])?.['sp']);
      for (const { stockCode, holdings, netValueRatio } of shareholders) {
        const fund = funds.find((other) => other.stockCode === stockCode);
        const worth = Number(fund && findRow(fund, day, ['as'])?.['as']);
        expect(fund?.startDay).toBeLessThanOrEqual(day);
        expect(fund?.delistedDay ?? Infinity).toBeGreaterThanOrEqual(day);
        expect(Math.abs((holdings * price) / worth - Number(netValueRatio))).toBeLessThan(
          0.0001 + (100 * price) / worth,
        );
      }
    }
  }
});
