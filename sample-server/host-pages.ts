import { addMonths, getToday, toWireDate } from './data/calendar';
import { companies } from './data/companies';
import { findPost } from './data/posts';
import { toStockRecord } from './data/stock-records';
import { toPostRecord } from './post-records';
import { companyOverviewRoutes } from './routes/company-overview';
import { stockRoutes } from './routes/stock';

const SHAREHOLDERS_NUMBER = /^\/equity\/company\/detail\/([^/]+)\/[^/]+\/(\d+)\/shareholders\/number\/?$/;

function getSharedPost(path: string): object | undefined {
  const [, id] = /^\/share\/user_post\/([^/]+)\/?$/.exec(path) ?? [];
  const post = findPost(id);
  const wxConfig = { appId: 'wx0000000000000001', timestamp: 1700000000, noncestr: 'sample', signature: 'sample' };
  return post && { doc: toPostRecord(post, undefined), wxConfig };
}

/** What the server sets in the page of a shared post or in one that search engines find. */
function getGlobals(path: string): Record<string, unknown> | undefined {
  if (path.startsWith('/share/')) return { isSharePage: true, pageData: getSharedPost(path) };
  const [, exchange, tickerId] = SHAREHOLDERS_NUMBER.exec(path) ?? [];
  const company = companies.find((other) => other.exchange === exchange && other.tickerId === Number(tickerId));
  if (!company) return undefined;
  const today = getToday();
  const range = { startDate: toWireDate(addMonths(today, -36)), endDate: toWireDate(today), dateFlag: 'day' };
  const request = {
    params: {},
    query: {},
    body: { ...range, stockIds: [company._id], metricsNames: ['zov_fc_rights'] },
  };
  return {
    isSeo: true,
    pageData: {
      stock: toStockRecord(company),
      shareholdersNumList: companyOverviewRoutes['POST company/shareholders-num/list']?.(request),
      priceMetricsList: stockRoutes['POST company/price-metrics']?.(request),
      dateFlag: range.dateFlag,
    },
  };
}

/** What the server shows in place of a post that nobody may read any more: a page without the app. */
const NOT_FOUND_PAGE = `<!doctype html>
<html lang="zh">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>内容不存在</title>
  </head>
  <body style="padding: 30vh 1rem; font-family: sans-serif; text-align: center">内容不存在或已删除</body>
</html>`;

/** The page that the server renders around the app at an address; nothing where it serves the app's own page. */
export function renderHostPage(path: string, html: string): string | undefined {
  if (/^\/share\/not-found\/?$/.test(path)) return NOT_FOUND_PAGE;
  const globals = getGlobals(path);
  if (!globals) return undefined;
  const json = JSON.stringify(globals).replace(/</g, '\\u003c');
  return html.replace('<head>', () => `<head><script>Object.assign(window, ${json})</script>`);
}
