import { cutRange, toWireDate } from '../data/calendar';
import { getComparedSeries } from '../data/compare-series';
import type { SampleTemplate } from '../data/compare-templates';
import { findTemplate } from '../data/compare-templates';
import type { SampleUser } from '../data/users';
import type { Routes } from '../http';
import { refuse } from '../http';
import { forUser } from '../session';

const isOwner = (template: SampleTemplate, user: SampleUser | undefined): boolean =>
  Boolean(user) && template.ownerPhoneNumber === user?.phoneNumber;

const CHOICES = ['granularity', 'stackType', 'fsReportTypeFilter'] as const;
const LISTS = ['stockCompareList', 'fundCompareList', 'macroCompareList'];

export const compareRoutes: Routes = {
  'GET ugd/metrics-compare/{id}': ({ params, user }) => {
    const template = findTemplate(params['id']);
    if (!template) return refuse(404, 'Not found.');
    const { ownerPhoneNumber: _, ...record } = template;
    return { ...record, isMine: isOwner(template, user) };
  },

  'PUT ugd/metrics-compare/{id}': forUser(({ params, body }, user) => {
    const template = findTemplate(params['id']);
    if (!template) return refuse(404, 'Not found.');
    if (!isOwner(template, user)) return refuse(403, 'Forbidden');
    for (const name of CHOICES) if (body[name] !== undefined) Object.assign(template, { [name]: body[name] });
    return 'ok';
  }),

  'POST metrics-compare/compare-info': ({ body }) => {
    const ids = LISTS.flatMap((name) => ((body[name] ?? []) as { id: string }[]).map(({ id }) => id));
    const series = ids.flatMap((id) => {
      const found = getComparedSeries(id);
      return found ? [{ id, ...found }] : [];
    });
    const [first] = series;
    if (!first) return { targetInfo: {}, metricsData: {} };
    return {
      targetInfo: { currency: first.currency, areaCode: first.areaCode },
      metricsData: Object.fromEntries(
        series.map(({ id, areaCode, points }, index) => {
          const rows = cutRange(points, body, areaCode).map(({ day, ...point }) => ({
            date: toWireDate(day, areaCode),
            ...point,
          }));
          // Nobody promises an order.
          return [id, index ? rows : rows.reverse()];
        }),
      ),
    };
  },
};
