import type { IncomingMessage, ServerResponse } from 'node:http';

/** What a route handler gets: the request in parts, with the signed-in session if there is one. */
export interface SampleRequest<B = Record<string, unknown>> {
  params: Record<string, string>;
  query: Record<string, string | string[]>;
  body: B;
  token: string | undefined;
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

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each handler names the body that it reads
export type Handler = (request: SampleRequest<any>) => unknown;

/** Keys are "VERB path", path segments in braces are parameters: "GET stock/{id}". */
export type Routes = Record<string, Handler>;

interface Route {
  verb: string;
  segments: string[];
  handler: Handler;
}

export function compileRoutes(families: Routes[]): Route[] {
  const routes = families.flatMap((family) =>
    Object.entries(family).map(([key, handler]) => {
      const [verb = '', path = ''] = key.split(' ');
      return { verb, segments: path.split('/').filter(Boolean), handler };
    }),
  );
  const countParams = ({ segments }: Route) => segments.filter((segment) => segment.startsWith('{')).length;
  return routes.sort((a, b) => countParams(a) - countParams(b));
}

export function matchRoute(
  routes: Route[],
  verb: string,
  path: string,
): { handler: Handler; params: Record<string, string> } | undefined {
  const parts = path.split('/').filter(Boolean).map(decodeURIComponent);
  for (const { verb: wanted, segments, handler } of routes) {
    if (wanted !== verb || segments.length !== parts.length) continue;
    const isMatch = segments.every((segment, index) => segment.startsWith('{') || segment === parts[index]);
    if (!isMatch) continue;
    const named = segments.flatMap((segment, index) =>
      segment.startsWith('{') ? [[segment.slice(1, -1), parts[index] ?? '']] : [],
    );
    return { handler, params: Object.fromEntries(named) as Record<string, string> };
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

export function readQuery(search: URLSearchParams): Record<string, string | string[]> {
  return Object.fromEntries(
    [...new Set(search.keys())].map((key) => {
      const values = search.getAll(key);
      return [key.replace(/\[\]$/, ''), key.endsWith('[]') || values.length > 1 ? values : (values[0] ?? '')];
    }),
  );
}

export function readCookie(request: IncomingMessage, name: string): string | undefined {
  const pair = (request.headers.cookie ?? '').split(/;\s*/).find((text) => text.startsWith(`${name}=`));
  return pair && decodeURIComponent(pair.slice(name.length + 1));
}

export function send(response: ServerResponse, answer: unknown): void {
  const { status, body, headers } = answer instanceof Reply ? answer : new Reply(200, answer);
  response.statusCode = status;
  for (const [name, value] of Object.entries(headers)) response.setHeader(name, value);
  if (body === undefined) {
    response.end();
    return;
  }
  if (body instanceof Uint8Array) {
    response.end(body);
    return;
  }
  response.setHeader('Content-Type', 'application/json; charset=utf-8');
  response.end(JSON.stringify(body));
}
