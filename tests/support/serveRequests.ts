import { sharedClient } from '@/api/clients';

/** An answer that the server refuses with. */
export class Refusal {
  constructor(readonly status = 400) {}
}

/**
 * Answers the services from a table such as { 'GET ugd/settings-groups': [] }; what isn't in it gets an empty
 * record. Returns the requests, each with what it carried.
 */
export function serveRequests(answers: Record<string, unknown> = {}): string[] {
  const requests: string[] = [];
  sharedClient.sendThrough(async (input, init) => {
    const [path = '', query] = String(input).replace('/api/', '').split('?');
    const request = `${init?.method} ${path}`;
    requests.push([request, query && decodeURIComponent(query), init?.body].filter(Boolean).join(' '));
    const entry = request in answers ? answers[request] : {};
    const aborted = new Promise((_, reject) => init?.signal?.addEventListener('abort', reject));
    const answer: unknown = await Promise.race([typeof entry === 'function' ? entry() : entry, aborted]);
    if (answer instanceof Refusal) return new Response('{}', { status: answer.status });
    return new Response(answer === undefined ? null : JSON.stringify(answer));
  });
  return requests;
}
