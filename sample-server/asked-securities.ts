import type { AnySecurity } from './data/securities';
import { findSecurity } from './data/securities';
import type { Handler, SampleRequest } from './http';
import { refuse } from './http';

export type Kind = AnySecurity['stockType'];
export type OfKind<K extends Kind> = Extract<AnySecurity, { stockType: K }>;

/** The securities that a request names, in one of the ways that requests do. */
export function findAskedSecurities(body: Record<string, unknown>): AnySecurity[] | undefined {
  const ids = [body['stockIds'] ?? body['fundIds'] ?? body['stockId'] ?? body['fundId'] ?? body['stockCollectionId']]
    .flat()
    .filter((id) => id != null);
  return ids.length ? ids.flatMap((id) => findSecurity(id) ?? []) : undefined;
}

/** Answers about the first security that a request names. */
export const answerSecurity =
  (answer: (security: AnySecurity, body: SampleRequest['body']) => unknown): Handler =>
  ({ body }) => {
    const [security] = findAskedSecurities(body) ?? [];
    return security ? answer(security, body) : refuse(404, 'Stock not found.');
  };

/** The same where only some kinds of securities have an answer. */
export const answerKind = <K extends Kind>(
  kinds: readonly K[],
  answer: (security: OfKind<K>, body: SampleRequest['body']) => unknown,
): Handler =>
  answerSecurity((security, body) =>
    (kinds as readonly Kind[]).includes(security.stockType)
      ? answer(security as OfKind<K>, body)
      : refuse(404, 'Stock not found.'),
  );
