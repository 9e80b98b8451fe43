/*
 * Checks which account a page ends up with, by running findAccount and accountHere against a real
 * test server. A Page stands in for the browser: its storage and cookies last from one opening to
 * the next, and the steps change or drop them in between. The device and AppConst are shared by
 * the whole process, so whatever a test sets there has to be put back.
 */
import { randomUUID } from 'node:crypto';
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { RunningServer } from '../../../server/start';
import { startTestServer } from '../../../server/startTestServer';
import { TestPlayer } from '../../../server/TestPlayer';
import { NodeDevice, setDevice } from '../../engine/device';
import { AppConst } from '../../foundation/settings/AppConst';
import { EmojTool } from '../EmojTool';
import { accountHere, findAccount, lastUid } from './account';

let server: RunningServer;
beforeAll(async () => {
  server = await startTestServer();
});
// Each opening installs its page as the global device, so a plain one is put back at the end.
afterAll(async () => {
  await server.close();
  setDevice(new NodeDevice());
});

/** A page that forgets nothing, in a browser with cookies. */
class Page extends NodeDevice {
  override readonly kind = 'browser';
  override address = 'http://game/';
  cookies: Record<string, string> = {};
  /**
   * Counts the requests, so that a test can prove that an opening sent none.
   */
  asked = 0;

  override async fetch(path: string, init: RequestInit): Promise<Response> {
    this.asked++;
    const cookie = Object.values(this.cookies).join('; ');
    const answer = await fetch(new URL(path, server.url), { ...init, headers: { cookie } });
    // Keeps only the pair and drops the attributes: `a=1; Path=/` is stored under `a` as `a=1`. A
    // later cookie of the same name replaces the earlier one.
    for (const one of answer.headers.getSetCookie()) this.cookies[one.split('=')[0]] = one.split(';')[0];
    return answer;
  }

  async open(): Promise<string> {
    // Must come first: findAccount and accountHere then work with this page's storage, address and
    // cookies.
    setDevice(this);
    await findAccount();
    return accountHere();
  }
}

async function beginCaptain(uid: string): Promise<void> {
  // The uid is logged in with in its coded form, whereas accountHere has to return the plain one.
  const player = await TestPlayer.login(server.port, EmojTool.encodeJson(uid), 101);
  await player.request('game.userHandler.modifyUserData', { nickname: 'Raven' });
}

/**
 * The `&`, the space and the emoji make each row with this name also check that it survives coding
 * and storage unchanged.
 */
const guest = 'R&D 🦊';
const steps = {
  own: (_: Page, own: string) => beginCaptain(own),
  guest: (page: Page) => page.storage.setItem(lastUid, guest),
  'another guest': async (page: Page) => {
    await beginCaptain('ann');
    page.storage.setItem(lastUid, 'ann');
  },
  'next day': (page: Page) => page.open(),
  'no cookie': (page: Page) => {
    page.cookies = {};
  },
  'no storage': (page: Page) => {
    Object.assign(page, { storage: new NodeDevice().storage });
  },
  /** Another server of the same computer hears the same cookies. */
  'other port': (page: Page) => {
    // Rewrites the digits right before the equals sign, so `x8080=v` becomes `x1=v`. The record's
    // keys keep the old name, which does no harm because fetch sends only the values.
    const entries = Object.entries(page.cookies).map(([name, cookie]) => [name, cookie.replace(/\d+(?==)/, '1')]);
    page.cookies = Object.fromEntries(entries);
    steps['no storage'](page);
  },
  /** There somebody has signed in by an account that was given elsewhere, and plays on this server, too. */
  'guest on another port': async (page: Page) => {
    const friend = randomUUID();
    await beginCaptain(friend);
    // Overwrites the cookie with an id that has a captain on this server, so the page can't
    // dismiss it as unknown; its own storage has to win.
    page.cookies.account = `account=${friend}`;
  },
  /** The first pages kept who had played last. */
  update: (page: Page, own: string) => {
    page.storage.removeItem('own_uid');
    page.storage.setItem('last_played_uid', own);
  },
};

test.each<[(keyof typeof steps)[], 'own' | 'guest']>([
  [['own', 'guest'], 'own'],
  [['guest', 'own'], 'own'],
  [['own', 'guest', 'no cookie'], 'own'],
  [['own', 'guest', 'no storage'], 'own'],
  [['own', 'guest', 'other port'], 'own'],
  // There the name may be somebody else's.
  [['guest', 'next day', 'other port'], 'own'],
  // In a page that was still open.
  [['guest', 'next day', 'own'], 'own'],
  [['own', 'guest', 'update'], 'own'],
  [['own', 'update', 'no cookie'], 'own'],
  [['own', 'next day', 'guest on another port'], 'own'],
  // Whoever has moved here would meet a new captain else.
  [['guest'], 'guest'],
  [['guest', 'update'], 'guest'],
  [['guest', 'next day', 'another guest'], 'guest'],
  [['guest', 'next day', 'another guest', 'next day', 'no storage'], 'guest'],
])('after %j the main button leads to the captain of: %s', async (order, who) => {
  // The guest's captain exists in every row, so the outcome depends only on what the page went
  // through.
  await beginCaptain(guest);
  const page = new Page();
  const own = await page.open();
  expect(own).toMatch(/^[\w-]{36}$/);
  // One after the other, because each step builds on the state the last one left; a step without a
  // promise passes through await unharmed.
  for (const step of order) await steps[step](page, own);
  expect(await page.open()).toBe(who === 'own' ? own : guest);
});

test('a page that has lost all knows again who plays there and who stood in the box', async () => {
  const page = new Page();
  const own = await page.open();
  await beginCaptain(own);
  steps.guest(page);
  // This opening has to carry the guest's name beyond the storage, since the next step leaves only
  // the cookies and the server to restore it from.
  await page.open();
  steps['no storage'](page);
  expect([await page.open(), page.storage.getItem(lastUid)]).toEqual([own, guest]);
});

test('two first pages at once know the same account', async () => {
  const page = new Page();
  const [one, other] = await Promise.all([page.open(), page.open()]);
  // Two requests were sent, so the equal accounts don't come from one shared answer.
  expect([one, page.asked]).toEqual([other, 2]);
});

test('the address may name who plays; another server that it names does not hear of the own account', async () => {
  const page = new Page();
  await page.open();
  page.address = 'http://game/?uid=ann';
  // The count stays at 1 from the first opening: a uid in the address is taken without asking the
  // server.
  expect([await page.open(), page.asked]).toEqual(['ann', 1]);
  AppConst.HTTP_URL_HEAD = 'http://game';
  // On the same computer.
  page.address = 'http://game:8080/?host=game&port=80';
  expect([await page.open(), page.asked]).toEqual(['', 1]);
  AppConst.HTTP_URL_HEAD = '';
});

test('a page from a server without accounts opens all the same', async () => {
  // The own property hides the class's fetch, so this page meets nothing but 404 and never reaches
  // the test server.
  const page = Object.assign(new Page(), { fetch: async () => new Response('', { status: 404 }) });
  steps.guest(page);
  // No account is found, but the name in the box must outlive the failed request.
  expect([await page.open(), page.storage.getItem(lastUid)]).toEqual(['', guest]);
});
