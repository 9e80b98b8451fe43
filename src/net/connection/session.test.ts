/*
 * Plays whole sessions between the real client and a real server in one process, with breaks,
 * kicks, purchases and late answers. Timers and dates are faked while sockets and files are not,
 * so time moves only through `pass` and `until`, which let the traffic settle between steps of 100
 * ms. Each test starts a server on a folder of its own and bends its behaviour through the shared
 * `faults`. The client is static and outlives a test, so afterEach has to reset it before the
 * server stops.
 */
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { WebSocket as NodeSocket } from 'ws';
import { diamondPacks } from '../../../content/gifts';
import { tables } from '../../../content/index';
import type { Faults } from '../../../server/socket/Faults';
import { type RunningServer, startServer } from '../../../server/start';
import { testClock } from '../../../server/startTestServer';
import { ActivityHelper } from '../../activity/ActivityHelper';
import { netTaskHelper } from '../../activity/tasks/netTaskHelper';
import { services } from '../../app/services';
import { sessionFeatures } from '../../app/sessionFeatures';
import { assets } from '../../engine/assets/assets';
import { application, device, type NodeDevice } from '../../engine/device';
import { AppMain } from '../../foundation/AppMain';
import { Confirm } from '../../foundation/dialogs/Confirm';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { Wait } from '../../foundation/dialogs/Wait';
import { Event } from '../../foundation/EventManager';
import { AppConst } from '../../foundation/settings/AppConst';
import { pveVirtualDrillHelper } from '../../pve/drill/pveVirtualDrillHelper';
import { bringFeaturesBy, features, setFeatures } from '../features';
import { netPayHelper } from '../pay/netPayHelper';
import { connectorHelper } from './connectorHelper';
import { netHelper } from './netHelper';
import { SocketClient } from './socketClient';

const slowRoute = 'game.userHandler.getClientData';
const otherRoute = 'game.currencyHandler.getUserInfo';
/**
 * The code a callback gets when the connection ends before the answer.
 */
const lost = 0;
/**
 * Stands in as the server's address while no server runs, so that requests fail.
 */
const nowhere = 'http://127.0.0.1:1';

/**
 * The server is given this very object. Tests change its fields, and a new object in its place
 * would not reach a running server.
 */
const faults: Faults = {};
/**
 * Copied while the file loads, before a test sets other features, so that they can be put back.
 */
const withoutFeatures = { ...features };
let folder: string;
let server: RunningServer;
const toast = vi.spyOn(TooltipText, 'i18nShow');
/**
 * The dialog is replaced by nothing, while the toast and the mask are only watched and still do
 * their work. That is why Wait.isShown can be tested.
 */
const dialog = vi.spyOn(Confirm, 'show').mockImplementation(() => {});
const mask = vi.spyOn(Wait, 'show');
/**
 * Client and server share the process, so this collects what both write to the console. It isn't
 * emptied between tests.
 */
const lines: unknown[] = [];
for (const channel of ['log', 'info', 'debug', 'warn', 'error'] as const) {
  vi.spyOn(console, channel).mockImplementation((...line) => void lines.push(...line));
}

/**
 * Parts of Node's names for work under way, such as FSReqCallback, TCPConnectWrap and WriteWrap.
 * Sockets that are merely open have other names and don't count.
 */
const busy = /Req|Connect|Write/;

/** Sockets and files keep real time: ends when nothing is under way on any of them. */
async function quiet(): Promise<void> {
  // Ends after five calm turns of the event loop in a row. A busy turn sets `calm` to 0 and the
  // loop makes it 1, so four more calm turns are needed then.
  for (let calm = 0; calm < 5; calm++) {
    // setImmediate is not among the faked timers, so this turn is a real one.
    await new Promise((resolve) => setImmediate(resolve));
    if (process.getActiveResourcesInfo().some((kind) => busy.test(kind))) calm = 0;
  }
}

/** Lets the clock of client and server run on; whatever a moment brings is over before the next one comes. */
async function pass(ms: number): Promise<void> {
  // Moves in whole steps of 100 ms: pass(250) takes three of them and lets 300 ms go by.
  for (let passed = 0; passed < ms; passed += 100) {
    await quiet();
    await vi.advanceTimersByTimeAsync(100);
  }
  await quiet();
}

async function until(condition: () => boolean, ms = 20_000): Promise<void> {
  for (let passed = 0; !condition(); passed += 100) {
    // The condition is looked at before the limit. With a limit of 3000 the error comes at 3100,
    // after 31 steps.
    if (passed > ms) throw new Error(`waited in vain for ${condition}`);
    await pass(100);
  }
}

async function login(uid = 'pilot', channelArgs?: { name: string; args: object }): Promise<boolean> {
  const results: boolean[] = [];
  // Not awaited: the login needs timers that run only while `until` moves the clock.
  netHelper.login({ uid, gameId: 1, channelArgs }, false, (err) => results.push(err));
  await until(() => results.length > 0);
  // This is the `err` of the callback, so false means that the login succeeded.
  return results[0];
}

/** Asks for something; each answer adds its code. */
function ask(codes: number[], route: typeof slowRoute | typeof otherRoute = slowRoute): void {
  const answered = ({ code }: { code: number }) => codes.push(code);
  if (route === slowRoute) netHelper.request(slowRoute, { key: ['guide'] }, answered);
  else netHelper.request(otherRoute, { userId: 1 }, answered);
}

const start = async () => {
  // Every start within a test uses the same folder, so players outlive a restart. The address may
  // be a new one and is handed to the client below.
  server = await startServer({ dataFolder: folder, pageFolder: join(folder, 'page'), faults });
  AppConst.HTTP_URL_HEAD = server.url.replace(/\/$/, '');
};

const stop = async () => {
  let closed = false;
  // Somebody else may be given the port next.
  AppConst.HTTP_URL_HEAD = nowhere;
  // Closing may need the faked clock as well, so it sets a flag for `until` instead of being
  // awaited.
  void server.close().then(() => {
    closed = true;
  });
  await until(() => closed);
};

const listen = (gateway: Server) =>
  new Promise<string>((resolve) =>
    gateway.listen(0, '127.0.0.1', () => resolve(`http://127.0.0.1:${(gateway.address() as AddressInfo).port}`)),
  );

// The first request of all compiles its parser beside the event loop, where `quiet` doesn't see it.
beforeAll(async () => {
  const gateway = createServer((_, reply) => reply.end());
  await fetch(await listen(gateway));
  gateway.close();
});

beforeEach(async () => {
  // setImmediate and process.nextTick stay real, since `quiet` waits with the first. The server
  // starts after this line, so its timers are faked too.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date', 'performance'] });
  vi.setSystemTime(testClock());
  folder = await mkdtemp(join(tmpdir(), 'session-'));
  await start();
  // The client runs in Node here, so it gets its sockets from the ws library.
  SocketClient.createSocket = (url) => new NodeSocket(url) as unknown as WebSocket;
  AppMain.use(services);
  AppMain.Invoke.Config.take({ tables });
  // Forgets the calls of the test before, and those of this setup. The replaced dialog stays
  // replaced.
  vi.clearAllMocks();
});

afterEach(async () => {
  connectorHelper.reset();
  // `reset` doesn't stop the watcher. Its interval belongs to the faked clock and has to be
  // cleared before the real timers return.
  clearInterval(connectorHelper.checkReconnectIntervalId);
  for (const key of Object.keys(faults)) delete faults[key as keyof Faults];
  // Before the real timers return, because `stop` waits by moving the faked clock.
  await stop();
  vi.useRealTimers();
  await rm(folder, { recursive: true, force: true });
});

test('a login fills the stores before anybody hears of it, and tells its secrets to no log', async () => {
  // Counts at the moment of the event. A store filled only later would give 0 here, even if it
  // were right by the end of the login.
  const heard = vi.fn(() => AppMain.Invoke.Bag.getPropertyCount(2));
  Event.on('login_succ', heard);
  expect(await login('pilot', { name: 'shop', args: { token: 'S3CRET' } })).toBe(false);
  Event.off('login_succ', heard);
  expect(heard.mock.results[0].value).toBeGreaterThan(0);
  expect([netHelper.isLogin(), Wait.isShown]).toEqual([true, false]);
  // The masks' labels are searched too, not just the log.
  expect(JSON.stringify([lines, mask.mock.calls])).not.toContain('S3CRET');
});

test('a screen hears pushes for as long as it lives', async () => {
  await login();
  const screen = { isValid: true };
  const heard = vi.fn();
  netHelper.on('on_bag_change', heard, screen);
  const codes: number[] = [];
  const give = () =>
    netHelper.request('game.testHandler.giveItems', { items: [{ id: 2, num: 1 }] }, ({ code }) => codes.push(code));
  give();
  await until(() => codes.length === 1);
  // Nobody calls `off`: a target that is no longer valid is enough to be left out, so the second
  // gift is answered but not heard.
  screen.isValid = false;
  give();
  await until(() => codes.length === 2);
  expect([codes, heard.mock.calls.length]).toEqual([[200, 200], 1]);
});

test('200 requests in one second on one route are all answered, in order', async () => {
  await login();
  const answered: number[] = [];
  // A failed answer adds -1 in place of its number, so one comparison checks the codes, the order
  // and the count.
  for (let i = 0; i < 200; i++)
    netHelper.request(slowRoute, { key: [] }, ({ code }) => answered.push(code === 200 ? i : -1));
  await until(() => answered.length >= 200);
  // Time for a second answer to show up, which would make the list longer than 200.
  await pass(3000);
  expect(answered).toEqual(Array.from({ length: 200 }, (_, i) => i));
  expect(Wait.isShown).toBe(false);
});

test('a callback that throws, or asks for more, takes no answer from the others', async () => {
  await login();
  const codes: number[] = [];
  netHelper.request(slowRoute, { key: [] }, () => {
    // Asked from within a callback that then throws. Its answer and that of the request below make
    // the two codes.
    ask(codes);
    throw new Error('a fault of a screen');
  });
  ask(codes);
  await until(() => codes.length === 2);
  await pass(3000);
  expect([codes, Wait.isShown]).toEqual([[200, 200], false]);
});

// 4000 ms is also how long a check of the line waits. A slow route must not be taken for a dead
// connection, not even after 30 seconds.
test.each([3000, 4000, 30_000])('a reply %i ms late still arrives, once, on a session that stays', async (delay) => {
  await login();
  faults.replies = { [slowRoute]: { delay } };
  const codes: number[] = [];
  ask(codes);
  ask(codes);
  await pass(delay - 500);
  expect(codes).toEqual([]);
  await until(() => codes.length === 2, delay + 3000);
  // A count of 0 alone could also follow a reconnect that worked. Together with the empty list
  // before, it shows that the answers came over the patient session.
  expect([codes, netHelper.isLogin(), connectorHelper.reconnectTimes]).toEqual([[200, 200], true, 0]);
});

describe('when the connection breaks', () => {
  test.each([
    ['the socket is cut', { cut: true }],
    ['the answer is not JSON', { text: 'Bad Gateway' }],
  ])('%s: everybody who waits is answered once, when the session has healed', async (_case, fault) => {
    await login();
    const late = { delay: 60_000 };
    // The two late routes are still unanswered when the fault on slowRoute ends the connection.
    faults.replies = { [slowRoute]: fault, [otherRoute]: late, 'game.taskHandler.getList': late };
    const codes: number[] = [];
    const paid: unknown[] = [];
    const nobody = 616;
    ask(codes, otherRoute);
    ask(codes);
    ask(codes);
    // Notes whether the player was logged in at that moment, which tells an answer given at the
    // break from one given after the return.
    const pays = ({ code }: { code: number }) => paid.push(code, netHelper.isLogin());
    netHelper.request('game.taskHandler.getList', {}, pays, false, 'a key');
    await until(() => connectorHelper.isComingBack);
    faults.replies = {};
    // Asked while the client is on its way back: it is held and becomes the fourth code.
    ask(codes);
    await until(() => codes.length === 4);
    await pass(3000);
    // The codes keep the order of asking. The first belongs to otherRoute, which was asked again
    // after the return and answers 616 for this user.
    expect([codes, Wait.isShown, connectorHelper.isReconnected]).toEqual([[nobody, 200, 200, 200], false, true]);
    // What pays isn't asked a second time.
    expect(paid).toEqual([lost, false]);
    expect(toast).toHaveBeenCalledWith('3_common4', [], 3);
  });

  test.each([
    ['nobody answers', ''],
    ['a gateway answers', 'Bad Gateway'],
    ['only the entry service answers', '{"code":200,"result":{"host":"127.0.0.1","port":1,"bWSS":false}}'],
  ])('a server that was away for as long as a tunnel, while %s, has the player back', async (_case, answer) => {
    await login();
    const { userId } = AppMain.Invoke.userData.getUserInfo();
    const codes: number[] = [];
    faults.replies = { [slowRoute]: { delay: 10_000 } };
    ask(codes);
    ask(codes);
    // Lets both requests reach the server before it goes away. Their delay of 10 seconds keeps
    // them unanswered.
    await pass(200);
    await stop();
    const gateway = createServer((_request, response) => response.end(answer));
    if (answer) AppConst.HTTP_URL_HEAD = await listen(gateway);
    // Each of the four reconnects keeps trying for about 15 seconds, some 60 in all, so 50 seconds
    // away must not end in the dialog.
    await pass(50_000);
    gateway.close();
    faults.replies = {};
    await start();
    const redraw = vi.fn();
    Event.on('change_bag', redraw);
    await until(() => netHelper.isLogin());
    Event.off('change_bag', redraw);
    // The stores are filled anew on the return, and the screens are told of it once, not once per
    // vain try.
    expect(redraw).toHaveBeenCalledOnce();
    expect(codes).toEqual([200, 200]);
    expect([AppMain.Invoke.userData.getUserInfo().userId, connectorHelper.reconnectTimes]).toEqual([userId, 0]);
  });

  test('a screen that fails to load tells of it, though nothing else is asked', async () => {
    await login();
    assets.addPrefabs({ far: () => Promise.reject(new Error('lost')) });
    // The check that follows the failed load gets no answer within its 4 seconds, and that ends
    // the session.
    faults.replies = { 'game.currencyHandler.heartbeat': { delay: 60_000 } };
    // Other tests have let the clock run ahead.
    connectorHelper.lastCheckNetTime = Number.NEGATIVE_INFINITY;
    AppMain.Invoke.Loader.loadPrefab('far');
    await until(() => !netHelper.isLogin());
  });

  test('four vain reconnects end in a dialog', async () => {
    await login();
    await stop();
    // Four reconnects of about 15 seconds each take longer than the usual limit of 20 seconds.
    await until(() => dialog.mock.calls.length > 0, 90_000);
    // Five more looks of a watcher that still ran would bring a second dialog or another toast.
    await pass(5000);
    expect(dialog.mock.calls.map(([{ strTip }]) => strTip)).toEqual(['3_common5']);
    expect(toast.mock.calls.filter(([key]) => key === '3_common4')).toHaveLength(4);
    // The page may have to wait for its server before it starts anew, and doesn't look alive meanwhile.
    dialog.mock.calls[0][0].cbClickR?.();
    expect(Wait.isShown).toBe(true);
    Wait.hide(mask.mock.results.at(-1)!.value);
    // afterEach stops a server, so one has to be running again.
    await start();
  });
});

test('who comes back to the page has the server’s time, whatever the device’s clock was set to meanwhile', async () => {
  await login();
  const { userData } = AppMain.Invoke;
  // Puts the client's idea of the server's time a day ahead: 24 × 60 × 60 × 1000 = 86,400,000 ms.
  userData.setServerTime(Date.now() + 86_400_000);
  application.emit('show');
  await until(() => Math.abs(userData.getServerTime() - Date.now()) < 5000);
});

test('a page in the background doesn’t come back by itself; who looks at it again is soon back, in the new day', async () => {
  await login();
  // Strangers without a name are forgotten after a day.
  let hasRisen = false;
  netHelper.request('game.testHandler.setPlayer', { level: 9 }, () => {
    hasRisen = true;
  });
  await until(() => hasRisen);
  const today = vi.fn();
  Event.on('new_day', today);
  application.emit('hide');
  // `disconnect` doesn't raise this flag. Without it the watcher would have no reason to come
  // back, and the hidden page would prove nothing.
  connectorHelper.tryReconnect = true;
  connectorHelper.disconnect();
  await pass(5000);
  expect([netHelper.isLogin(), today.mock.calls.length]).toEqual([false, 0]);
  // Moves the date without running any timer, as if the device had slept for a day.
  vi.setSystemTime(Date.now() + 86_400_000);
  application.emit('show');
  // The watcher looks every second, so a visible page has to be back well within 3 seconds.
  await until(() => netHelper.isLogin(), 3000);
  Event.off('new_day', today);
  expect([today.mock.calls.length, AppMain.Invoke.hasMissedDay]).toEqual([1, true]);
});

test('a purchase runs from the order to its rewards, each given once', async () => {
  // Returns the count at the time of showing, which proves below that the reward was in the bag
  // before the player saw it.
  const showItems = vi.fn(() => AppMain.Invoke.Bag.getPropertyCount(3));
  setFeatures({ ...sessionFeatures, showItems });
  await login();
  const diamonds = AppMain.Invoke.Bag.getPropertyCount(3);
  const [{ id, diamonds: bought }] = diamondPacks;
  const cb = vi.fn();
  netPayHelper.pay(id, cb);
  await until(() => showItems.mock.calls.length > 0 && cb.mock.calls.length > 0);
  // Leaves time for rewards or an answer given twice to be counted.
  await pass(1000);
  expect([showItems.mock.calls.length, cb.mock.calls.length, netPayHelper.getBuyNum(id)]).toEqual([1, 1, 1]);
  expect(showItems.mock.results[0].value).toBeGreaterThanOrEqual(diamonds + bought);
});

test('a purchase whose connection ends before the answer shows its rewards once, when the player is back', async () => {
  const showItems = vi.fn();
  setFeatures({ ...sessionFeatures, showItems });
  await login();
  const [{ id }] = diamondPacks;
  // The connection is cut at the answer, yet the purchase itself counts, as getBuyNum shows below.
  faults.replies = { 'game.payHandler.pay': { cut: true } };
  netPayHelper.pay(id);
  await until(() => !netHelper.isLogin());
  faults.replies = {};
  await until(() => netHelper.isLogin());
  await pass(1000);
  expect([showItems.mock.calls.length, netPayHelper.getBuyNum(id)]).toEqual([1, 1]);
  // One more login, to see that rewards already shown don't come again.
  connectorHelper.disconnect();
  await login();
  await pass(1000);
  expect(showItems).toHaveBeenCalledTimes(1);
});

test('what was paid while the player was away shows as one list', async () => {
  const showItems = vi.fn();
  setFeatures({ ...sessionFeatures, showItems });
  await login();
  // The answers to the purchases still arrive; only the push that would show the rewards is
  // dropped.
  faults.lostPushes = ['on_recharge'];
  const answered = vi.fn();
  for (let bought = 1; bought <= 5; bought++) {
    netPayHelper.pay(diamondPacks[0].id, answered);
    // One purchase at a time: the next order waits for the answer to the last one.
    await until(() => answered.mock.calls.length === bought);
  }
  faults.lostPushes = [];
  connectorHelper.disconnect();
  await login();
  await pass(1000);
  // Five purchases make one call with a single entry for item 3, not five entries.
  expect(showItems.mock.calls).toEqual([
    [expect.objectContaining({ getItemList: [{ id: 3, num: expect.any(Number) }] })],
  ]);
});

test('a page that is older than the server is told so once, and tries no more', async () => {
  await login();
  await stop();
  await mkdir(join(folder, 'page'));
  await writeFile(join(folder, 'page/index.html'), '<meta name="build" content="new">');
  // Set while the server is away, so the mismatch is met by the reconnect and not by the first
  // login.
  (device as NodeDevice).build = 'old';
  await start();
  await until(() => dialog.mock.calls.length > 0);
  await pass(10_000);
  expect(dialog.mock.calls.map(([{ strTip }]) => strTip)).toEqual(['ui_updated']);
  // The login is refused, not unreachable, so abandonLogin shows no toast about a failure.
  expect(await login()).toBe(true);
  expect(toast).not.toHaveBeenCalledWith('ui_loginFailed');
  (device as NodeDevice).build = 'new';
  expect(await login()).toBe(false);
  (device as NodeDevice).build = '';
});

test('rewards that were shown just before the connection ended are not shown again', async () => {
  // Ends the connection from within the showing itself, the earliest moment at which the rewards
  // count as seen.
  const showItems = vi.fn(() => connectorHelper.disconnect());
  setFeatures({ ...sessionFeatures, showItems });
  await login();
  netPayHelper.pay(diamondPacks[0].id);
  await until(() => showItems.mock.calls.length > 0);
  await login();
  await pass(1000);
  expect(showItems).toHaveBeenCalledTimes(1);
});

test('a player kicked by a login elsewhere is told and does not come back by itself', async () => {
  await login();
  // A bare socket plays the second device, so that the static client remains the one that is
  // kicked.
  const elsewhere = new NodeSocket(`ws://127.0.0.1:${server.port}`);
  elsewhere.on('open', () => {
    elsewhere.send(JSON.stringify({ t: 'hello', version: '1' }));
    const msg = { uid: 'pilot', gameId: 1 };
    elsewhere.send(JSON.stringify({ t: 'request', id: 1, route: 'connector.entryHandler.login', msg }));
  });
  await until(() => dialog.mock.calls.length > 0);
  // Even a reconnect asked for directly does nothing after a kick. The other socket, still open
  // below, shows that the session wasn't taken back.
  connectorHelper.reconnect();
  await pass(5000);
  expect(dialog.mock.calls.map(([{ strTip }]) => strTip)).toEqual(['3_common8']);
  expect([netHelper.isLogin(), elsewhere.readyState]).toEqual([false, NodeSocket.OPEN]);
  elsewhere.terminate();
});

test('login data that never comes fails the login after a while; the next one works', async () => {
  // A login waits for both parts of the player's state. Without this one it ends at the limit of
  // 15 seconds, inside the 20 that `until` allows.
  faults.lostPushes = ['on_login_other_data'];
  expect(await login()).toBe(true);
  await pass(5000);
  expect([netHelper.isLogin(), Wait.isShown, connectorHelper.logging]).toEqual([false, false, false]);
  expect(toast.mock.calls.map(([key]) => key)).toEqual(['ui_loginFailed']);
  faults.lostPushes = [];
  expect(await login()).toBe(false);
});

test('a login whose features can’t be fetched fails, says so and looks for a newer page; the next one fetches them', async () => {
  const look = vi.spyOn(device, 'fetch');
  // Fails the first time only; later calls bring the features.
  const fetched = vi.fn(async () => sessionFeatures).mockRejectedValueOnce(new Error('lost'));
  bringFeaturesBy(fetched);
  expect(await login()).toBe(true);
  expect(toast.mock.calls.map(([key]) => key)).toEqual(['ui_loginFailed']);
  expect(look).toHaveBeenCalledWith(device.address, { cache: 'no-store' });
  look.mockRestore();
  expect([await login(), await login()]).toEqual([false, false]);
  // Three logins but two fetches: the failed one and the one that worked. The third login uses
  // what is there.
  expect(fetched).toHaveBeenCalledTimes(2);
  setFeatures(withoutFeatures);
});

test('a login does without the list of events when that is late', async () => {
  setFeatures(sessionFeatures);
  // Far beyond the 3 seconds that a login gives the lists, so it goes on without them.
  faults.replies = { 'game.activityHandler.getActivityList': { delay: 30_000 } };
  expect(await login()).toBe(false);
  const redraw = vi.fn();
  Event.on('unlock_cfgids', redraw);
  await pass(30_000);
  Event.off('unlock_cfgids', redraw);
  // The late list is still taken in when it comes, and is announced once.
  expect([ActivityHelper.getActivitList().length > 0, redraw.mock.calls.length]).toEqual([true, 1]);
});

test('a guest whose login breaks off at its end leaves the own account where it was', async () => {
  await login('guest');
  netHelper.request('game.userHandler.modifyUserData', { nickname: 'Raven' });
  // A player without a name would not wait for the lists, and the cut below would come too late to
  // break the login.
  await until(() => AppMain.Invoke.userData.getUserInfo().bCreateRole === 1);
  AppMain.Invoke.userData.setUid('own');
  setFeatures(sessionFeatures);
  // The cut comes after the player's data but before completeLogin, which is what sets the uid.
  faults.replies = { 'game.activityHandler.getActivityList': { cut: true } };
  expect([await login('guest'), AppMain.Invoke.userData.getUid()]).toEqual([true, 'own']);
  faults.replies = {};
  expect([await login('guest'), AppMain.Invoke.userData.getUid()]).toEqual([false, 'guest']);
});

test('a late answer to what the client reports by itself keeps no player waiting', async () => {
  await login();
  faults.replies = { 'game.attrHandler.updateUserCombat': { delay: 30_000 } };
  // The login has shown masks of its own; only what the report does may count.
  mask.mockClear();
  netTaskHelper.updateUserCombat([], 12_000);
  expect(mask).not.toHaveBeenCalled();
});

test('a login that breaks off after its data leaves nothing to the next account', async () => {
  const { bagData, guildData, syncData } = AppMain.Invoke;
  await login('rich');
  const items = [{ id: 23401, num: 1 }];
  let given = false;
  netHelper.request('game.testHandler.giveItems', { items }, () => {
    given = true;
  });
  await until(() => given);
  // Counted with the given unit, so a fresh account has one less.
  const units = Object.keys(bagData.getBagData().heroMap).length;

  // The player's state may come before the login's reply, so this login fails with the stores
  // already filled.
  faults.replies = { 'connector.entryHandler.login': { cut: true } };
  expect(await login('rich')).toBe(true);
  faults.replies = {};
  // Fills three more stores by hand, as leftovers that the next login has to clear.
  pveVirtualDrillHelper.mergeBattleData({ battleData: { 1: { floor: 9 } } });
  syncData.initData({ linkLevel: 9 });
  guildData.setGuildLevel(9);
  expect(await login('poor')).toBe(false);
  expect(Object.keys(bagData.getBagData().heroMap)).toHaveLength(units - 1);
  // The values of a fresh account: none of the nines is left.
  expect([pveVirtualDrillHelper.getPveProgress(1), syncData.getSyncLinkLevel(), guildData.getGuildLevel()]).toEqual([
    1, 0, 0,
  ]);
});
