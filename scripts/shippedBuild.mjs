// The shipped build in Chromium as a phone gets it: packed, from a server with sample data.
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

import { chromium, devices } from 'playwright-core';
import { preview } from 'vite';

import { CHROMIUM_ARGS, findChromium } from './chromium.mjs';

const RANKING = '/analytics?analytics-active=company&analytics-company-dashboard-active=turnoverRate';

/** Files and answers as a web server sends them. */
const compressAnswers = {
  name: 'compress-answers',
  configurePreviewServer({ middlewares }) {
    middlewares.use((request, response, next) => {
      const end = response.end.bind(response);
      response.end = (body) => {
        if (!body) return end();
        response.setHeader('content-encoding', 'gzip');
        return end(gzipSync(body));
      };
      const [, file] = /^\/(assets\/[\w.~-]+\.(?:js|css))/.exec(request.url) ?? [];
      if (!file) return next();
      response.setHeader('content-type', file.endsWith('js') ? 'text/javascript' : 'text/css');
      response.end(readFileSync(`dist/${file}`));
    });
  },
};

/** Opens a ranking; answers when its first row is there, in milliseconds from the start. */
export async function openRanking(page) {
  await page.goto(RANKING, { waitUntil: 'commit' });
  const row = await page.waitForFunction(
    () => document.querySelector('.table-container tbody tr') && performance.now(),
  );
  return row.jsonValue();
}

export async function startShippedBuild() {
  const server = await preview({ preview: { port: 0 }, logLevel: 'warn', plugins: [compressAnswers] });
  const browser = await chromium.launch({ executablePath: findChromium(), args: CHROMIUM_ARGS });

  async function openPhone() {
    const baseURL = server.resolvedUrls.local[0];
    const context = await browser.newContext({ ...devices['iPhone 13'], baseURL, locale: 'zh-CN' });
    const page = await context.newPage();
    return { context, page, devTools: await context.newCDPSession(page) };
  }

  async function close() {
    await browser.close();
    await server.close();
  }

  // The sample server works out its data on the way of the first visit, which no measurement should wait for.
  const visit = await openPhone();
  await openRanking(visit.page);
  await visit.context.close();

  return { openPhone, close };
}
