import type { Connect } from 'vite';

import { getUserByToken } from './data/users';
import { applyFaults } from './faults';
import type { Routes } from './http';
import { compileRoutes, findRoute, readBody, refuse, send } from './http';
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
      const path = pathname.slice(1);
      const body = await readBody(request);
      const fault = await applyFaults(request, path);
      if (fault) return fault;
      const route = findRoute(routes, `${request.method} ${path}`);
      if (!route) return refuse(404, `No such path: ${path}`);
      const [, token] = /\bjwt=([^;]+)/.exec(request.headers.cookie ?? '') ?? [];
      return route.handler({
        params: route.params,
        query: Object.fromEntries(searchParams),
        body,
        token,
        user: getUserByToken(token),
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
