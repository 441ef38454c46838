import { meanBy } from 'es-toolkit';

import type { Day } from './calendar';
import { addMonths, toWireDate } from './calendar';
import type { Company } from './companies';
import { findTwin } from './companies';
import { createRateReader } from './market-series';
import { readValue } from './PriceTable';
import { getPriceTable } from './price-series';
import { round } from './random';
import type { RankedMetrics } from './RankedMetrics';

/** How much less the twin costs than the share, for each day from a first one on. */
function getDiscounts(company: Company, twin: Company, start: Day): { day: Day; discount: number }[] {
  const [own, other] = [getPriceTable(company), getPriceTable(twin)];
  const getRate = createRateReader(twin.currency, company.currency);
  const discounts: { day: Day; discount: number }[] = [];
  for (let index = Math.max(0, own.findIndex(start)); index < own.length; index++) {
    const day = own.getDay(index);
    const price = readValue(other, 'sp', other.findIndex(day));
    if (price) discounts.push({ day, discount: 1 - (price * getRate(day)) / Number(readValue(own, 'sp', index)) });
  }
  return discounts;
}

const DAYS_OF_WEEK = 7;
const MONTHS = { m1: 1, m3: 3, m6: 6, y1: 12, y2: 24, y3: 36 };

/** The discount of today and its averages; nothing for a company with shares of one kind. */
export function getTwinMetrics(company: Company): RankedMetrics | undefined {
  const twin = findTwin(company);
  const table = getPriceTable(company);
  if (!twin || !table.length) return undefined;
  const last = table.getDay(table.length - 1);
  const discounts = getDiscounts(company, twin, addMonths(last, -MONTHS.y3));
  const average = (start: Day) =>
    round(
      meanBy(
        discounts.filter(({ day }) => day > start),
        ({ discount }) => discount,
      ),
    );
  return {
    last_data_date: toWireDate(last, company.areaCode),
    ss_cdr: round(discounts[discounts.length - 1]?.discount ?? 0),
    ss_dra_w1: average(last - DAYS_OF_WEEK),
    ...Object.fromEntries(
      Object.entries(MONTHS).map(([span, months]) => [`ss_dra_${span}`, average(addMonths(last, -months))]),
    ),
  };
}
