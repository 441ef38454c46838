import type { IncomingMessage } from 'node:http';

import { refuse, Reply } from './http';

/** What a test asks for in the header "x-sample-faults" (a JSON list). */
interface Fault {
  /** The beginning of the path after "/api/". */
  path: string;
  delay?: number;
  status?: number;
  message?: string;
  headers?: Record<string, string>;
}

export async function applyFaults(request: IncomingMessage, path: string): Promise<Reply | undefined> {
  const header = request.headers['x-sample-faults'];
  if (typeof header !== 'string') return undefined;
  const fault = (JSON.parse(header) as Fault[]).find((candidate) => path.startsWith(candidate.path));
  if (!fault) return undefined;
  if (fault.delay) await new Promise((resolve) => setTimeout(resolve, fault.delay));
  if (!fault.status) return undefined;
  const { status, body } = refuse(fault.status, fault.message ?? 'Internal Server Error');
  return new Reply(status, body, fault.headers);
}
