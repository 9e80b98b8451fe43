/*
 * Drives the socket protocol from the client's side: what ends a connection, what is only answered
 * with a code, and which limits hold for size, rate and memory. Most tests share one server and
 * log in under names of their own, while `bystander` stays connected to show that others are still
 * served after a kick. Tests that need other options or a prepared account start and close their
 * own server. The last one builds a `Connection` directly on a fake socket and game.
 */
import { EventEmitter } from 'node:events';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { DAILY_CRATE, GOLD } from '../../content/itemIds';
import { FrameCode, maxFrameBytes } from '../../src/net/connection/frames';
import type { Player } from '../players/Player';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';
import { unansweredRoutes } from '../unansweredRoutes';
import { Connection } from './Connection';

let server: RunningServer;
let bystander: TestPlayer;

beforeAll(async () => {
  server = await startTestServer();
  bystander = await TestPlayer.login(server.port, 'bystander');
});
afterAll(() => server.close());

/**
 * Nested empty arrays, built as text first: `deep(2)` parses `[[]]`.
 */
const deep = (levels: number) => JSON.parse('['.repeat(levels) + ']'.repeat(levels));

// The oversized row exceeds `maxFrameBytes` but stays below the socket server's payload limit of
// twice that, so `Connection` itself can still name the reason.
test.each([
  ['no JSON', 'hello?', 'unreadable message'],
  ['a frame of no known kind', '{"t":"dance"}', 'unreadable message'],
  ['a request without a number', '{"t":"request","route":"game.bagHandler.use","msg":{}}', 'unreadable message'],
  ['a message that is too big', JSON.stringify({ t: 'notify', route: 'x'.repeat(maxFrameBytes) }), 'message too big'],
])('%s ends the connection with a reason, and only this one', async (_, text, reason) => {
  const player = await TestPlayer.login(server.port, 'clumsy');
  player.sendText(text);
  expect((await player.ended).reason).toBe(reason);
  // The reason travels twice, in a last frame and in the close, so both are checked.
  expect(player.frames.at(-1)).toEqual({ t: 'kick', reason });
  expect((await bystander.request('game.currencyHandler.heartbeat', {})).code).toBe(FrameCode.ok);
});

// These mistakes leave the connection open. The route is looked up before the message is checked,
// so the empty messages in the first three rows don't matter. `constructor` must not pass for a
// route merely because plain objects inherit that name.
test.each([
  ['an unknown route', 'game.bagHandler.steal', {}, FrameCode.unknownRoute],
  ['a name that every object has', 'constructor', {}, FrameCode.unknownRoute],
  ['a route whose feature is not there', unansweredRoutes[0], {}, FrameCode.unknownRoute],
  ['a message without its fields', 'game.bagHandler.use', {}, FrameCode.badMessage],
  ['a count below one', 'game.bagHandler.use', { useList: [{ id: 3001, num: -1 }] }, FrameCode.badMessage],
  [
    'a note too deep to be kept',
    'game.userHandler.setClientData',
    { data: { deep: deep(2000) } },
    FrameCode.badMessage,
  ],
  ['half an item', 'game.bagHandler.use', { useList: [{ id: 3001, num: 0.5 }] }, FrameCode.badMessage],
])('%s is answered with a code', async (_, route, message, code) => {
  const player = await TestPlayer.login(server.port, 'curious');
  expect((await player.request(route as never, message as never)).code).toBe(code);
});

test('nothing but the login is answered before the login, and nothing long is read', async () => {
  const stranger = await TestPlayer.connect(server.port);
  const reply = await stranger.request('game.bagHandler.use', { useList: [{ id: 3001, num: 1 }] });
  expect(reply.code).toBe(FrameCode.notLoggedIn);
  // Until `userId` is set, the limit is 4096 letters, and length is checked before the frame is
  // parsed.
  stranger.sendText(JSON.stringify({ t: 'notify', route: 'x'.repeat(5000) }));
  expect((await stranger.ended).reason).toBe('message too big');
});

test('a second login of the same player ends the first and finds the same state', async () => {
  const player = await TestPlayer.login(server.port, 'traveller');
  await player.request('game.userHandler.setClientData', { data: { guide: { step: 3 } } });
  await player.request('game.bagHandler.use', { useList: [{ id: DAILY_CRATE, num: 3 }] });
  const elsewhere = await TestPlayer.login(server.port, 'traveller');
  expect((await player.ended).reason).toBe('logged in elsewhere');
  expect(player.pushes('on_kick_user')).toHaveLength(1);
  expect(elsewhere.bag.propMap).toEqual(player.bag.propMap);
  // A key that was never saved must be missing from the answer, even one that plain objects
  // inherit.
  const { result } = await elsewhere.request('game.userHandler.getClientData', { key: ['guide', 'constructor'] });
  expect(result?.data).toEqual({ guide: { step: 3 } });
});

// What counts is which connection opened first, not which login came last: `heldUp` opens first
// and asks last, so it is the one that ends.
test('a login that a bad line has held up sends nobody away who is back on a newer one', async () => {
  const heldUp = await TestPlayer.connect(server.port);
  const player = await TestPlayer.login(server.port, 'commuter');
  heldUp.ask('connector.entryHandler.login', { uid: 'commuter', gameId: 1 });
  await heldUp.ended;
  expect((await player.request('game.userHandler.getClientData', { key: [] })).code).toBe(FrameCode.ok);
});

test('the commands of the developer panel are unknown to an ordinary server', async () => {
  // The developer commands are on by default, so they must be switched off here.
  const ordinary = await startTestServer({ developer: false });
  const visitor = await TestPlayer.login(ordinary.port, 'visitor');
  const reply = await visitor.request('game.testHandler.giveItems', { items: [{ id: GOLD, num: 1 }] });
  expect(reply.code).toBe(FrameCode.unknownRoute);
  await ordinary.close();
});

test('the biggest account logs in and plays on', async () => {
  const collector = ({ bag }: Player) => {
    const [piece] = Object.values(bag.equipMap);
    for (let i = 0; i < 30_000; i++) {
      // 480 letters and a number: 30,000 such aliases alone come to more than 14 million letters.
      const idAlias = `${'long'.repeat(120)}${i}`;
      bag.equipMap[idAlias] = { ...piece, idAlias };
    }
  };
  const crowded = await startTestServer({ past: { collector } });
  const player = await TestPlayer.login(crowded.port, 'collector');
  expect(JSON.stringify(player.pushes('on_login_other_data')).length).toBeGreaterThan(16 * 1024 * 1024);
  // The login data is far above the 2 MiB that a peer may leave unread. `Connection` subtracts
  // login pushes still on their way; otherwise this reply could end the connection.
  expect((await player.request('game.userHandler.getClientData', { key: [] })).code).toBe(FrameCode.ok);
  await crowded.close();
});

test('200 requests at once are all answered; a flood is refused and then ended, and others play on', async () => {
  const player = await TestPlayer.login(server.port, 'eager');
  const note = { data: { guide: 1 } };
  // With hello and login these stay below the 400 frames allowed at once, so none may be refused.
  const replies = await Promise.all(
    Array.from({ length: 200 }, () => player.request('game.userHandler.setClientData', note)),
  );
  expect(replies.every(({ code }) => code === FrameCode.ok)).toBe(true);

  const flooder = await TestPlayer.login(server.port, 'flooder');
  // Without refill, 400 frames are within the allowance, the next 1000 are refused, and frame 1401
  // ends the connection. Tests refill 1000 a second, so 3000 frames leave some margin.
  for (let sent = 0; sent < 3000; sent++) flooder.ask('game.userHandler.getClientData', { key: [] });
  expect((await flooder.ended).reason).toBe('too many messages');
  const codes = new Set(flooder.frames.flatMap((frame) => (frame.t === 'reply' ? [frame.reply.code] : [])));
  expect(codes).toContain(FrameCode.tooMany);
  expect((await bystander.request('game.currencyHandler.heartbeat', {})).code).toBe(FrameCode.ok);
});

test('big messages that wait for their turn don’t pile up in the memory', () => {
  const close = vi.fn();
  const socket = Object.assign(new EventEmitter(), { readyState: 1, OPEN: 1, bufferedAmount: 0, send() {}, close });
  // `request` never settles, so the letters of each request stay counted as unanswered.
  const busy = { now: () => 0, knows: () => true, leave() {}, request: () => new Promise(() => {}) };
  // Setting `userId` stands for a login and raises the length limit to `maxFrameBytes`.
  new Connection(socket as never, busy as never, {}, '', () => true).userId = 1;
  const send = (frame: object) => socket.emit('message', JSON.stringify(frame), false);
  // Any other first frame would end the connection with `no hello`.
  send({ t: 'hello', version: '1' });
  // The rest of the frame takes 90 letters, so each request is 110 below `maxFrameBytes`. Two fit
  // into the allowed twice `maxFrameBytes`, even with the hello still counted; a third doesn't.
  const msg = { data: { note: 'x'.repeat(maxFrameBytes - 200) } };
  for (const id of [1, 2, 3]) {
    // The size checks run synchronously within `emit`, so nothing needs awaiting; this shows that
    // the first two requests were accepted.
    expect(close).not.toHaveBeenCalled();
    send({ t: 'request', id, route: 'game.userHandler.setClientData', msg });
  }
  expect(close).toHaveBeenCalledWith(1008, 'too many messages');
  // Clears the connection's timers, which would otherwise outlive the test.
  socket.emit('close');
});
