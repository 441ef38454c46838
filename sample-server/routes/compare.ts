import { pick } from 'es-toolkit';

import { cutRange, toWireDate } from '../data/calendar';
import { getComparedSeries } from '../data/compare-series';
import { findTemplate } from '../data/compare-templates';
import type { Routes } from '../http';
import { refuse } from '../http';
import { forUser } from '../session';

export const compareRoutes: Routes = {
  'GET ugd/metrics-compare/{id}': ({ params, user }) => {
    const template = findTemplate(params['id']);
    if (!template) return refuse(404, 'Not found.');
    return { ...template, isMine: template.userId === user?._id };
  },

  'PUT ugd/metrics-compare/{id}': forUser(({ params, body }, user) => {
    const template = findTemplate(params['id']);
    if (!template) return refuse(404, 'Not found.');
    if (template.userId !== user._id) return refuse(403, 'Forbidden');
    Object.assign(template, pick(body, ['granularity', 'stackType', 'fsReportTypeFilter']));
    return 'ok';
  }),

  'POST metrics-compare/compare-info': ({ body }) => {
    const items: { id: string }[] = [...(body.stockCompareList ?? []), ...(body.macroCompareList ?? [])];
    const series = items.flatMap(({ id }) => {
      const found = getComparedSeries(id);
      return found ? { id, ...found } : [];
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
