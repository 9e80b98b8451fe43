/*
 * Drives a running server over real HTTP and checks what a client gets to see: status, headers and
 * bodies. One server is started before the tests and closed after them, so pictures and accounts
 * made by one test are still there for the next. The test that needs its own page folder starts a
 * second server. Ordinary requests go through fetch; paths that must not be tidied up, and
 * requests for a socket, go through statusOf.
 */
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { unpackTables } from '../../src/foundation/config/tableFile';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

let server: RunningServer;

beforeAll(async () => {
  // The tests with an https Origin count on this name.
  server = await startTestServer({ publicName: 'play.example.org' });
});
afterAll(() => server.close());

const get = (path: string, headers = {}) => fetch(server.url + path, { headers });
const post = (path: string, body: string) => fetch(server.url + path, { method: 'POST', body });

/** The status for a path that is sent exactly as written. */
function statusOf(path: string, headers = {}): Promise<number | undefined> {
  // fetch would resolve "/../" before sending and can't change over to a websocket, so Node's own
  // client is used. An accepted upgrade comes as an event of its own, not as an answer, and is
  // reported as 101.
  return new Promise((resolve) => {
    const asked = request({ host: '127.0.0.1', port: server.port, path, headers }, (answer) => {
      // A body that nobody reads would keep the connection occupied.
      answer.resume();
      resolve(answer.statusCode);
    });
    asked.on('upgrade', (_, socket) => {
      // After the upgrade the socket belongs to this handler, and nobody else would end it.
      socket.destroy();
      resolve(101);
    });
    asked.end();
  });
}

test('a new browser is given an account that nobody can guess, and keeps it', async () => {
  const ask = async (cookie: string) => {
    const answer = await fetch(`${server.url}/api/query_account`, { method: 'POST', body: '{}', headers: { cookie } });
    const { uid } = await answer.json();
    // Only the first cookie, the account, is sent back, without those named after the port. The
    // stray "other=%" checks that a badly encoded cookie of another program doesn't spoil the
    // reading.
    return { uid, cookie: `other=%; ${answer.headers.get('set-cookie')?.split(';')[0]}` };
  };
  // This value hasn't the 36 characters of a given account, so it is passed over and a new one is
  // made.
  const first = await ask('account=of another program');
  expect(first.uid).toMatch(/^[\w-]{36}$/);
  expect((await ask('')).uid).not.toBe(first.uid);
  expect(await ask(first.cookie)).toEqual(first);
});

// Dots, plain or as %2e, are resolved while the address is parsed, but %2F becomes a slash only
// afterwards, so both ways out of a folder are tried. The list of 5000 letters is over the limit
// of 4000. "/%zz" can't be decoded and "//" has no host, hence 400. The last one is a GET for a
// service that takes another method.
test.each([
  ['/../package.json', 404],
  ['/%2e%2e/package.json', 404],
  ['/bundles/../../package.json', 404],
  ['/bundles/resources/..%2f..%2fpackage.json.zip', 404],
  ['/bundles/resources/ttf/..%2F..%2Fsecret.woff2', 404],
  ['/battle/..%2Fplayers%2Fsomebody.bin', 404],
  ['/battle/nowhere.bin', 404],
  ['/bundles/resources/ttf/cn-700.woff2?of=4e00-4eff', 404],
  [`/bundles/resources/ttf/cn-700.ttf?of=${Array(5).fill('4e00-4eff')}`, 404],
  [`/bundles/resources/pictures.json?of=${'x'.repeat(5000)}`, 404],
  ['/bundles/bundleAudio/audio/music/nobodyWroteThis.mp3', 404],
  ['/%zz', 400],
  ['//', 400],
  ['/api/query_entry', 405],
])('%s is answered with %i', async (path, status) => {
  expect(await statusOf(path)).toBe(status);
});

test('the source of the page stays on this computer', async () => {
  const pageFolder = await mkdtemp(join(tmpdir(), 'hangar-'));
  await writeFile(join(pageFolder, 'main.js.map'), '{}');
  const own = await startTestServer({ pageFolder });
  const statusFor = async (headers = {}) => (await fetch(`${own.url}/main.js.map`, { headers })).status;
  // Without the header the request counts as coming from this computer; with it, as coming from
  // the forwarded visitor, for whom the source map doesn't exist.
  expect([await statusFor(), await statusFor({ 'X-Forwarded-For': '203.0.113.1' })]).toEqual([200, 404]);
  await own.close();
  await rm(pageFolder, { recursive: true });
});

test('pictures, skeletons and fonts are served, and not sent again when they are known', async () => {
  const picture = await get('/bundles/resources/ui/panel.svg');
  expect(picture.headers.get('content-type')).toContain('image/svg+xml');
  expect(await picture.text()).toMatch(/^<svg/);
  const again = await get('/bundles/resources/ui/panel.svg', { 'If-None-Match': picture.headers.get('etag') });
  expect(again.status).toBe(304);
  const { version } = await (await get('/bundles/resources/bundle.json')).json();
  const keptAs = async (asked: string) =>
    (await get(`/bundles/resources/ui/panel.svg?V=${asked}`)).headers.get('cache-control');
  // Only the current version earns the long cache time; with an old one the same picture must be
  // asked for again.
  expect([await keptAs(version), await keptAs('old')]).toEqual([expect.stringContaining('immutable'), 'no-cache']);

  // The name of 300 letters makes a path over the limit of 200, so that picture alone is refused
  // and left out, while the whole list stays well below 4000 letters.
  const several = await get(`/bundles/resources/pictures.json?of=ui/panel,${'x'.repeat(300)},ui/hand&V=${version}`);
  expect(several.headers.get('cache-control')).toContain('immutable');
  expect(await several.json()).toEqual({ 'ui/panel': expect.stringMatching(/^<svg/), 'ui/hand': expect.any(String) });

  const skeleton = await get('/bundles/bundleBattle/spine/heroSpine/23401.json');
  expect(await skeleton.json()).toMatchObject({ data: { animations: {} }, picture: expect.stringMatching(/^<svg/) });
  // The index lists names without their ending and relative to the bundle, so one of them with
  // ".svg" must lead to a picture.
  const [first] = await (await get('/bundles/bundleRes/public/preload/index.json')).json();
  expect((await get(`/bundles/bundleRes/${first}.svg`)).status).toBe(200);
  const font = await get('/bundles/resources/ttf/latin-500.woff2');
  // A WOFF2 file begins with these four letters.
  expect(Buffer.from(await font.arrayBuffer()).toString('latin1', 0, 4)).toBe('wOF2');
});

test('whoever asks for many pictures keeps nobody else waiting, not even for one of these', async () => {
  // Joined by commas the 500 names take 2389 letters, which still fits into one list.
  const names = Array.from({ length: 500 }, (_, i) => `p${i}`);
  const from = (visitor: string) => ({ 'X-Forwarded-For': visitor });
  let isDone = false;
  // Not awaited yet: it has to be under way while the next two requests are made.
  const all = get(`/bundles/resources/pictures.json?of=${names}`, from('203.0.113.1')).then(() => {
    isDone = true;
  });
  await get('/bundles/resources/p2.svg', from('203.0.113.1'));
  // The first visitor also waits for p499, at the far end of a long line. The second one has a
  // line of its own and gets the next turn, so the answer comes long before the list is done.
  await get('/bundles/resources/p499.svg', from('203.0.113.2'));
  expect(isDone).toBe(false);
  await all;
});

test('others are served while a song is written', async () => {
  const song = get('/bundles/bundleAudio/audio/music/login.mp3').then((answer) => answer.arrayBuffer());
  let served = 0;
  // Loads the page again and again until the song is there. The song stands first in the race, so
  // it wins when both are ready, and the loop ends.
  while (await Promise.race([song.then(() => false), get('/').then(() => true)])) served++;
  expect((await song).byteLength).toBeGreaterThan(100_000);
  // Were the song written on the server's own thread without a break, hardly a page would get
  // through.
  expect(served).toBeGreaterThan(20);
});

test('of a big font only the letters come that are asked for', async () => {
  const piece = await get('/bundles/resources/ttf/cn-500.ttf?of=4f60,597d');
  expect(piece.headers.get('content-type')).toBe('font/ttf');
  const size = (await piece.arrayBuffer()).byteLength;
  const more = (await (await get('/bundles/resources/ttf/cn-500.ttf?of=4f60,597d,673a,5e93')).arrayBuffer()).byteLength;
  // The piece isn't empty, grows with the letters asked for, and stays far smaller than a whole
  // font.
  expect([size > 500, size < more, more < 10_000]).toEqual([true, true, true]);
  // One entry that can't be had refuses the whole list, unlike with pictures, where the others
  // still come.
  expect((await get('/bundles/resources/ttf/cn-500.ttf?of=4f60,110000')).status).toBe(404);
});

test('the config files fit each other, and each language has its own texts', async () => {
  const version = await (await get('/cliCfg/cfg_version.json')).json();
  const read = async (name: string, size: number) => {
    const bytes = new Uint8Array(await (await get(`/cliCfg/${name}`)).arrayBuffer());
    // The version file tells the size of each config file, and the two must agree to the byte.
    expect(bytes.length).toBe(size);
    return unpackTables(bytes);
  };
  expect((await read('clientCfg.bin', version.size)).tables.item.length).toBeGreaterThan(100);
  const { languages } = await read('clientCfg_vi.bin', version.texts.vi.size);
  // Comparing sets shows that every text is marked VI and that there is at least one.
  expect(new Set(languages.map(({ head }) => head[1]))).toEqual(new Set(['VI']));
});

test('the server list knows where an account has a role, and the entry leads to the socket', async () => {
  const player = await TestPlayer.login(server.port, 'me', 101);
  await player.request('game.userHandler.modifyUserData', { nickname: 'Raven' });
  const data = await (await get('/api/get_server_data?uid=me')).json();
  // An array must match in length too, so the account is listed for this one server and no other.
  expect(data).toMatchObject({ code: 200, accountList: [{ gameId: 101 }] });

  // Here gameId is text; the test with the https page sends a number, and both are taken.
  const entry = await (await post('/api/query_entry', JSON.stringify({ uid: 'me', gameId: '101' }))).json();
  expect(entry).toEqual({ code: 200, result: { host: '127.0.0.1', port: server.port, bWSS: false } });
});

test.each([
  ['the page itself', {}, 200],
  ['the page under its other name', { Host: 'localhost:$', Origin: 'http://localhost:$' }, 200],
  ['a proxy in front of the public name', { Origin: 'https://play.example.org' }, 200],
  ['another website', { Origin: 'https://evil.example' }, 403],
  ['a picture or script on another website', { 'Sec-Fetch-Site': 'cross-site', 'Sec-Fetch-Mode': 'no-cors' }, 403],
  ['a link on another website', { 'Sec-Fetch-Site': 'cross-site', 'Sec-Fetch-Mode': 'navigate' }, 200],
  ['another page of this computer', { Origin: 'http://127.0.0.1:1' }, 403],
  ['a page without an address', { Origin: 'null' }, 403],
  ['a file', { Origin: 'file://' }, 403],
  ['a name that was pointed here', { Host: 'evil.example:$', Origin: 'http://evil.example:$' }, 403],
])('%s: the services and the socket answer %o with %i', async (_, asked, status) => {
  // The port is known only once the server runs, after the table was written, so "$" holds its
  // place.
  const headers = Object.fromEntries(
    Object.entries(asked).map(([name, value]) => [name, value.replace('$', String(server.port))]),
  );
  const upgrade = {
    Connection: 'Upgrade',
    Upgrade: 'websocket',
    'Sec-WebSocket-Version': '13',
    'Sec-WebSocket-Key': 'AAAAAAAAAAAAAAAAAAAAAA==',
  };
  expect(await statusOf('/api/get_notice_board', headers)).toBe(status);
  // A refused socket gets 401 where the services answer 403.
  expect(await statusOf('/', { ...headers, ...upgrade })).toBe(status === 200 ? 101 : 401);
});

test('a page that was opened securely gets a secure socket', async () => {
  const headers = { Origin: 'https://play.example.org' };
  const answer = await fetch(`${server.url}/api/query_entry`, { method: 'POST', body: '{"gameId":1}', headers });
  // The server itself is reached by plain HTTP here; host, port and bWSS follow the Origin of the
  // page.
  expect((await answer.json()).result).toEqual({ host: 'play.example.org', port: 443, bWSS: true });
});

test('notices come in the language of whoever asks', async () => {
  const titles = async (language: string) => {
    const { message } = await (await get('/api/get_notice_board', { 'Accept-Language': language })).json();
    return message[0].title;
  };
  expect(await titles('vi-VN,vi;q=0.9,en;q=0.8')).toBe('Chào mừng lên tàu');
  // There is no French text, so the next language in the list is taken; with French alone it is
  // English.
  expect(await titles('fr-FR,zh-CN;q=0.5')).toBe('欢迎登舰');
  expect(await titles('fr')).toBe('Welcome aboard');
});

// The first isn't JSON, the second is JSON but no object, and the third is too long.
test.each([
  ['[1, 2', 400],
  ['null', 400],
  [`{"log":"${'x'.repeat(100_000)}"}`, 413],
])('a broken or oversized body is refused', async (body, status) => {
  expect((await post('/api/add_client_log', body)).status).toBe(status);
});

test('the log names no account, whatever that is called', async () => {
  const log = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Quotes and "&" in the name would end a careless match too early and leave half of it in the
  // log.
  const entry = { uid: 'my "old" & new', gid: 1 };
  const page = 'http://game/?uid=my%20old&port=1';
  // The account stands here as a field, again in JSON within a text, where its quotes are escaped
  // twice, and in an address. The address holds a different name, so hiding must go by the key
  // "uid" and not by the value; gid and port stay readable.
  await post('/api/add_client_log', JSON.stringify({ log: { ...entry, logger: `${JSON.stringify(entry)} ${page}` } }));
  expect(log.mock.lastCall?.[1]).toBe(
    String.raw`{"uid":"***","gid":1,"logger":"{\"uid\":\"***\",\"gid\":1} http://game/?uid=***&port=1"}`,
  );
  log.mockRestore();
});
