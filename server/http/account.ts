import { randomUUID } from 'node:crypto';
import type { Brief } from '../players/brief';
import { addressOfPage } from './ownAddress';
import type { Call } from './services';

const tenYears = 10 * 365 * 24 * 3600;
/** Other programs on this computer may keep something of their own under the cookie's name. */
const given = /^[\w-]{36}$/;

/** What the page has kept: the browser's own account, who played last in older pages, and who was typed at the login. */
interface Remembered {
  own?: unknown;
  played?: unknown;
  typed?: unknown;
}

/** The account's captains, on whichever servers. */
export function captainsOf({ game }: Call, uid: string): Brief[] {
  return game.servers.flatMap(({ gameId }) => game.find(uid, gameId) ?? []).filter(({ hasRole }) => hasRole);
}

/**
 * Who plays in this browser: the page's own account; where it has kept none, whoever is known there and has a captain; for a
 * new browser an account whose name nobody can guess. Such a one begins with its first login.
 */
export function accountFor(call: Call, { own, played, typed }: Remembered): string {
  const cookies = new URLSearchParams(call.request.headers.cookie?.replaceAll('; ', '&'));
  // All ports of a computer share their cookies: a guest of one server may have somebody else's name on the next.
  const here = `captain${addressOfPage(call.request).port}`;
  const last = cookies.get('account') ?? '';
  const known = [own, last, played, typed, cookies.get(here)].map((uid) => (typeof uid === 'string' ? uid : ''));
  const captain = known.find((uid) => captainsOf(call, uid).length);
  const uid = known[0] || captain || (given.test(last) ? last : randomUUID());
  const cookie = (name: string, uid = '') =>
    `${name}=${encodeURIComponent(uid)}; Max-Age=${tenYears}; Path=/; HttpOnly; SameSite=Lax`;
  // For the day when the page has lost all that it keeps.
  call.response.setHeader('Set-Cookie', [cookie('account', uid), cookie(here, captain)]);
  return uid;
}
