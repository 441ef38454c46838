import type { WebClient } from './webClient';

interface MockAnswer {
  status?: number;
  data?: unknown;
}

type MockHandler = (body: unknown) => MockAnswer;

export interface MockAdapter {
  /** Answers the requests to one address, such as "POST" and "/api/search". */
  on: (method: string, url: string, handler: MockHandler) => void;
}

/** Answers a client's requests from handlers in place of the network; others are not found. */
export function createMockAdapter(client: WebClient): MockAdapter {
  const handlers = new Map<string, MockHandler>();
  client.sendThrough((input, init) => {
    const [url = ''] = String(input).split('?');
    const body: unknown = typeof init?.body === 'string' ? JSON.parse(init.body) : init?.body;
    const { status = 200, data } = handlers.get(`${init?.method} ${url}`)?.(body) ?? { status: 404 };
    return Promise.resolve(new Response(data === undefined ? null : JSON.stringify(data), { status }));
  });
  return { on: (method, url, handler) => void handlers.set(`${method} ${url}`, handler) };
}
