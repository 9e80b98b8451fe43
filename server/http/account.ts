import { randomUUID } from 'node:crypto';
import type { Brief } from '../players/brief';
import type { Call } from './services';

const tenYears = 10 * 365 * 24 * 3600;
/** Other programs on this computer may keep something of their own under the cookie's name. */
const given = /^[\w-]{36}$/;

/** What the page has kept of its accounts. */
interface Remembered {
  played?: unknown;
  typed?: unknown;
}

/** The account's captains, on whichever servers. */
export function captainsOf({ game }: Call, uid: string): Brief[] {
  return game.servers.flatMap(({ gameId }) => game.find(uid, gameId) ?? []).filter(({ hasRole }) => hasRole);
}

/**
 * Who plays in this browser: the account that has played there last, the one that it was given, or the one that was typed
 * there, whichever has a captain; for a new browser an account whose name nobody can guess. Such a one begins with its first
 * login.
 */
export function accountFor(call: Call, { played, typed }: Remembered): string {
  const cookies = new URLSearchParams(call.request.headers.cookie?.replaceAll('; ', '&'));
  const own = cookies.get('account') ?? '';
  const known = [played, own, typed].find(
    (uid): uid is string => typeof uid === 'string' && !!captainsOf(call, uid).length,
  );
  const uid = known ?? (given.test(own) ? own : randomUUID());
  const cookie = `account=${encodeURIComponent(uid)}; Max-Age=${tenYears}; Path=/; HttpOnly; SameSite=Lax`;
  call.response.setHeader('Set-Cookie', cookie);
  return uid;
}
