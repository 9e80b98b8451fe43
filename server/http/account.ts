import { randomUUID } from 'node:crypto';
import type { AccountAnswer } from '../../src/net/protocol';
import type { Brief } from '../players/brief';
import { addressOfPage } from './ownAddress';
import type { Call } from './services';

const tenYears = 10 * 365 * 24 * 3600;
/** The account if its name is one that was given: nobody else has it, on whichever server. */
const ifGiven = (uid: unknown) => (typeof uid === 'string' && /^[\w-]{36}$/.test(uid) ? uid : '');

/** What the page has kept: the browser's account, who played last in the first pages, and whoever signed in last by name. */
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
 * Who plays in this browser: the account that it was given, whose name nobody can guess. Such a one begins with its first login.
 * While it has no captain, whoever has signed in there by name and has one takes its place.
 */
export function accountFor(call: Call, page: Remembered): Omit<AccountAnswer, 'code'> {
  const cookies = new URLSearchParams(call.request.headers.cookie?.replaceAll('; ', '&'));
  const { port } = addressOfPage(call.request);
  // What the page has lost, the cookies of its port still know.
  const kept = (uid: unknown, cookie: string) => (typeof uid === 'string' && uid) || cookies.get(cookie + port) || '';
  const own = kept(page.own, 'captain');
  const typed = kept(page.typed, 'guest');
  // All ports of a computer share this one, also with other programs: what the page itself knows counts before it.
  const last = ifGiven(cookies.get('account'));
  const known = [ifGiven(page.own), last, own, ifGiven(page.played), typed];
  const captain = known.find((uid) => captainsOf(call, uid).length);
  const uid = captain || ifGiven(own) || last || randomUUID();
  const cookie = (name: string, uid: string) =>
    `${name}=${encodeURIComponent(uid)}; Max-Age=${tenYears}; Path=/; HttpOnly; SameSite=Lax`;
  const all = [cookie('account', ifGiven(uid) || last), cookie(`captain${port}`, uid), cookie(`guest${port}`, typed)];
  call.response.setHeader('Set-Cookie', all);
  return { uid, typed };
}
