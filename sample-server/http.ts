import type { IncomingMessage, ServerResponse } from 'node:http';

import { mapValues, sortBy } from 'es-toolkit';

import type { SampleUser } from './data/users';

/** What a route handler gets: the request in parts, and who is signed in. */
export interface SampleRequest {
  params: Record<string, string>;
  query: Record<string, string>;
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- each handler names the body that it reads
  body: any;
  /** Of the session, also when its user is gone. */
  token?: string | undefined;
  user?: SampleUser | undefined;
  /** Where the app asks: shared links lead there. */
  host?: string | undefined;
}

/** An answer other than "200 with this JSON body". */
export class Reply {
  constructor(
    readonly status: number,
    readonly body?: unknown,
    readonly headers: Record<string, string> = {},
  ) {}
}

/** A refusal as the app's error policy reads it. */
export const refuse = (status: number, message: string): Reply =>
  new Reply(status, { error: { name: 'Error', message, params: {} } });

/** Who has nothing to say answers an empty record. */
export type Handler = (request: SampleRequest) => unknown;

/** Keys are "VERB path", path segments in braces are parameters: "GET stock/{id}". */
export type Routes = Record<string, Handler>;

/** Those with the fewest parameters come first. */
export const compileRoutes = (families: Routes[]): [RegExp, Handler][] =>
  sortBy(
    families.flatMap((family) => Object.entries(family)),
    [([key]) => key.split('{').length],
  ).map(([key, handler]) => [new RegExp(`^${key.replace(/{(\w+)}/g, '(?<$1>[^/]+)')}$`), handler]);

export function findRoute(
  routes: [RegExp, Handler][],
  verbAndPath: string,
): { handler: Handler; params: Record<string, string> } | undefined {
  for (const [pattern, handler] of routes) {
    const match = pattern.exec(verbAndPath);
    if (match) return { handler, params: mapValues(match.groups ?? {}, (value) => decodeURIComponent(value)) };
  }
  return undefined;
}

export async function readBody(request: IncomingMessage): Promise<unknown> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  const bytes = Buffer.concat(chunks);
  if (!bytes.length) return {};
  const type = request.headers['content-type'] ?? '';
  if (type.startsWith('multipart/')) {
    const form = await new Response(bytes, { headers: { 'Content-Type': type } }).formData();
    return Object.fromEntries(form.entries());
  }
  return type.includes('json') ? JSON.parse(bytes.toString('utf8')) : bytes;
}

export function send(response: ServerResponse, answer: unknown): void {
  const { status, body, headers } = answer instanceof Reply ? answer : new Reply(200, answer ?? {});
  const isFinished = body === undefined || body instanceof Uint8Array;
  response.writeHead(status, isFinished ? headers : { 'Content-Type': 'application/json; charset=utf-8', ...headers });
  response.end(isFinished ? body : JSON.stringify(body));
}
