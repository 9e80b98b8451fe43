import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';

const tenYears = 10 * 365 * 24 * 3600;

/**
 * The page's address names the account that plays. Whoever opens it without one is sent on to that which this browser was
 * given before, or to a new one, whose name nobody can guess.
 */
export function sendToAccount({ headers }: IncomingMessage, response: ServerResponse, query: URLSearchParams): void {
  const uid = /(?:^|; )account=([\w-]+)/.exec(headers.cookie ?? '')?.[1] ?? randomUUID();
  query.set('uid', uid);
  response.writeHead(302, {
    Location: `?${query}`,
    'Cache-Control': 'no-store',
    'Set-Cookie': `account=${uid}; Max-Age=${tenYears}; HttpOnly; SameSite=Lax`,
  });
  response.end();
}
