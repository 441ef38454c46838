import type { Connect } from 'vite';

import { applyFaults } from './faults';
import type { Routes } from './http';
import { compileRoutes, matchRoute, readBody, readCookie, readQuery, refuse, send } from './http';
import { prepareMarkets } from './prepared-markets';

export { renderHostPage } from './host-pages';

const families = Object.values(import.meta.glob<Record<string, Routes>>('./routes/*.ts', { eager: true }));

/** Answers the app's requests from generated data; what users change lives in memory. */
export function createSampleApi(): Connect.NextHandleFunction {
  const routes = compileRoutes(families.flatMap((family) => Object.values(family)));
  prepareMarkets().catch(console.error);
  return (request, response) => {
    const answer = async () => {
      const { pathname, searchParams } = new URL(request.url ?? '/', 'http://sample');
      const path = pathname.replace(/^\/+/, '');
      const body = await readBody(request);
      const fault = await applyFaults(request, path);
      if (fault) return fault;
      const match = matchRoute(routes, request.method ?? 'GET', path);
      if (!match) return refuse(404, `No such path: ${path}`);
      return match.handler({
        params: match.params,
        query: readQuery(searchParams),
        body,
        token: readCookie(request, 'jwt'),
        host: request.headers.host,
      });
    };
    answer().then(
      (result) => send(response, result),
      (error: unknown) => {
        console.error(error);
        send(response, refuse(500, 'Internal Server Error'));
      },
    );
  };
}
