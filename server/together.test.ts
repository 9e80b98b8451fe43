/*
 * Plays several test clients against one game with a small feature of its own, and checks what
 * remains of coins, guilds and chat lines when requests overlap, the server starts again or the
 * disk gives out. A request goes through `ask` into the game; its handler changes the player or a
 * shared record, and what the game pushes back is merged into the client. `start` replaces `world`
 * and `game` but keeps `folder`, so clients from before it belong to the earlier game. A gift is
 * answered before its receiver must have it, hence the waits for `game.settled()`.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setImmediate as nextLoop } from 'node:timers/promises';
import * as v from 'valibot';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { mergeData } from '../src/data/mergeData';
import { Calendar, day } from '../src/foundation/tools/Calendar';
import type { RouteName, UserInfo } from '../src/net/protocol';
import { Code, deed, feature, refuse, sharedKind } from './feature';
import { Game } from './Game';
import type { Client } from './Seats';
import { frailDisk } from './store/frailDisk';
import { World } from './World';

// Vitest lifts this call above the imports, so whatever loads `node:fs/promises` gets the mixture.
// The exports of `frailDisk` are spread last and win over real ones of the same name.
vi.mock('node:fs/promises', async () => ({
  ...(await vi.importActual('node:fs/promises')),
  ...(await import('./store/frailDisk')),
}));

interface Guild {
  members: number[];
}
const anything = v.looseObject({});
const guilds = sharedKind<Guild>('testGuild', anything);
const chat = sharedKind<{ lines: number[] }>('testChat', anything, () => ({ lines: [] }));

/**
 * The receiving half of a gift: it changes the player it was sent to, while `sendGift` has already
 * charged the sender. The push gives the tests something to count.
 */
const receiveCoins = deed('testCoins', (player, { num }: { num: number }) => {
  player.user.vipExp! += num;
  player.tell('on_mail', { list: [] });
});

const testFeature = feature({
  'game.userHandler.modifyUserData': (player) => {
    player.user.bCreateRole = 1;
    return {};
  },
  'game.userHandler.getClientData': (player) => ({ data: { coins: player.user.vipExp } }),
  'game.friendHandler.sendGift': (player, { userIds }) => {
    // An id that is listed twice costs two coins and sends two deeds.
    for (const userId of userIds) {
      player.user.vipExp! -= 1;
      player.send(Number(userId), receiveCoins, { num: 1 });
    }
    return {};
  },
  'game.chatHandler.sendPublic': async (player) => {
    const { lines } = await player.shared.open(chat, 1);
    lines.push(player.user.userId);
    return {};
  },
  'game.guildHandler.create': async (player) => {
    player.user.guildId = await player.shared.create(guilds, { members: [player.user.userId] });
    return {};
  },
  'game.guildHandler.apply': async (player, { guildId }) => {
    const { members } = await player.shared.open(guilds, guildId);
    // The change and the announcement come before the refusal, so a refused request has something
    // to take back. With two members already, the third is added, announced and then refused, and
    // the tests expect neither to remain.
    members.push(player.user.userId);
    player.tellOthers(members, 'on_announcement', { list: [] });
    if (members.length > 2) throw refuse(Code.noSuchThing);
    player.user.guildId = Number(guildId);
    return {};
  },
  'game.guildHandler.dissolve': async (player) => {
    await player.shared.remove(guilds, player.user.guildId!);
    player.user.guildId = 0;
    return {};
  },
});

/** A client that merges what it hears, as the real one does. */
class TestClient implements Client {
  readonly user = {} as UserInfo;
  readonly heard: string[] = [];
  /**
   * Nothing in this class sets it, yet the tests read it right after a login, so the game has to
   * have filled it in by then.
   */
  userId?: number;
  isOpen = true;

  push: Client['push'] = (name, body) => {
    this.heard.push(name);
    // The login push wraps the user in `userData`; a change is the bare part of the user that
    // differs.
    if (name === 'on_login_data') mergeData(this.user, (body as { userData: object }).userData);
    if (name === 'on_user_change') mergeData(this.user, body);
  };

  kick(): void {}
}

let now = Date.parse('2026-03-01');
let folder: string;
let world: World;
let game: Game;

/** The server as it stands up again after its end. */
async function start(): Promise<void> {
  world = await World.open(folder);
  game = new Game(world, testFeature, new Calendar(0, 0), () => now);
  await game.wake();
}

async function login(uid: string): Promise<TestClient> {
  const client = new TestClient();
  expect(await ask(client, 'connector.entryHandler.login', { uid, gameId: 1 })).toBe(200);
  return client;
}

function ask(client: TestClient, route: RouteName, message: object): Promise<number> {
  // A refusal resolves as well, with its code, so callers compare numbers and have nothing to
  // catch.
  return new Promise((resolve) => {
    void game.request(client, route, message as never, ({ code }) => resolve(code));
  });
}

const give = (from: TestClient, ...userIds: number[]) => ask(from, 'game.friendHandler.sendGift', { userIds });
/**
 * Reads the current `world`, so after `start` it shows what was loaded from the folder and not
 * what a client was told.
 */
const kept = (userId: number) => world.players.records.get(userId)?.user.vipExp;

beforeEach(async () => {
  frailDisk.reset();
  folder = await mkdtemp(join(tmpdir(), 'hangar-'));
  await start();
});
afterEach(async () => {
  // Work that is still under way may write to the folder, so it has to end before the folder goes.
  await game.settled();
  await rm(folder, { recursive: true });
});

test('two players who give to each other at the same time never wait for each other, and no coin is lost', async () => {
  const [a, b] = [await login('a'), await login('b')];
  // Twenty rounds in which a gives 1 and b gives 2: a ends at -20 + 40 = 20, b at -40 + 20 = -20,
  // and a hears of 40 gifts.
  await Promise.all(Array.from({ length: 20 }, () => [give(a, b.userId!), give(b, a.userId!, a.userId!)]).flat());
  await game.settled();
  expect([a.user.vipExp, b.user.vipExp]).toEqual([20, -20]);
  expect([kept(a.userId!), kept(b.userId!)]).toEqual([20, -20]);
  expect(a.heard.filter((name) => name === 'on_mail')).toHaveLength(40);
});

test('a gift reaches who is away and who logs in meanwhile; who is gone keeps it from nobody else', async () => {
  const [a, b] = [await login('a'), await login('b')];
  const userId = b.userId!;
  game.leave(b);
  await give(a, userId);
  // The login races with two gifts, so a gift may find the player away, arriving or there.
  const [back] = await Promise.all([login('b'), give(a, userId), give(a, userId)]);
  await game.settled();
  expect(await give(a, 5, userId)).toBe(200);
  await game.settled();
  // One gift while away, two during the login and one beside the unknown id 5 make 4.
  expect(back.user.vipExp).toBe(4);
});

test('a server that is killed at any moment of a gift neither loses nor doubles it', async () => {
  const [a, b] = [await login('a'), await login('b')];
  const [from, to] = [a.userId!, b.userId!];
  const outcomes = new Set<string>();
  // Each round lets the disk take one step more before it stops, so the server ends at the next
  // later point of the same gift.
  for (let steps = 0, isOver = false; !isOver; steps++) {
    await start();
    const sender = await login('a');
    // Earlier rounds may have moved coins in this folder, so a round is judged by its differences.
    const before = [kept(from), kept(to)];
    frailDisk.stepsLeft = steps;
    void give(sender, to);
    // Once the disk has stopped the reply may never come, so the test waits for the disk instead.
    await frailDisk.standsStill();
    // Has to be read before the reset. Steps left over mean that the gift ran to its end, so the
    // stopping points before that have been tried.
    isOver = frailDisk.stepsLeft > 0;
    frailDisk.reset();

    await start();
    await game.settled();
    outcomes.add(`${kept(from)! - before[0]!} ${kept(to)! - before[1]!}`);
  }
  // Both outcomes must occur, and no other: '-1 0' would be a lost coin, '0 1' a doubled one.
  expect(outcomes).toEqual(new Set(['0 0', '-1 1']));
});

test('a deed that fails waits for the next login', async () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  const [a, b] = [await login('a'), await login('b')];
  // Fails once; later calls reach the real method, which is how the login below can still carry
  // the deed out.
  const act = vi.spyOn(world.deeds, 'carryOut').mockRejectedValueOnce(new Error('a fault'));
  await give(a, b.userId!);
  await game.settled();
  expect([kept(b.userId!), report.mock.calls.length, act.mock.calls.length]).toEqual([0, 1, 1]);
  expect((await login('b')).user.vipExp).toBe(1);
});

test('records of nobody are changed by one request at a time, with the player or not at all', async () => {
  const players = await Promise.all(['a', 'b', 'c'].map(login));
  await Promise.all(
    players.flatMap((one) => Array.from({ length: 10 }, () => ask(one, 'game.chatHandler.sendPublic', {}))),
  );
  const [a, b, c] = players;
  await ask(a, 'game.guildHandler.create', {});
  // The guild has one member, so whichever request comes second would make three and is refused.
  // Who that is stays open, hence the sorting.
  const joined = await Promise.all([b, c].map((one) => ask(one, 'game.guildHandler.apply', { guildId: 1 })));
  expect(joined.sort()).toEqual([200, Code.noSuchThing]);
  // An id that reads like a path gets the same answer as a guild that does not exist.
  expect(await ask(c, 'game.guildHandler.apply', { guildId: '../players/1' })).toBe(Code.noSuchThing);

  await start();
  expect(world.shared.all(chat).get('1')!.lines).toHaveLength(30);
  expect(world.shared.all(guilds).get('1')!.members).toHaveLength(2);
  expect([...world.players.briefs.values()].map(({ guildId }) => guildId).sort()).toEqual([0, 1, 1]);

  // A number is never given again.
  const founder = await login('a');
  await ask(founder, 'game.guildHandler.dissolve', {});
  await ask(founder, 'game.guildHandler.create', {});
  expect([...world.shared.all(guilds).keys()]).toEqual(['2']);
});

test('whoever is refused for what another has just done finds it so', async () => {
  const [a, b] = [await login('a'), await login('b')];
  await ask(a, 'game.guildHandler.create', {});
  // Not awaited, so that the next request meets a removal that is already in `newest` but may not
  // be on the disk yet.
  void ask(a, 'game.guildHandler.dissolve', {});
  // On its way to the disk.
  while (world.shared.newest.all(guilds).size) await nextLoop();
  expect(await ask(b, 'game.guildHandler.apply', { guildId: 1 })).toBe(Code.noSuchThing);
  // The refusal rested on the removal, so by the time it is answered the removal must hold here
  // too, not just in `newest`.
  expect(world.shared.all(guilds).size).toBe(0);
});

test('other clients hear of what was done, and nothing of what was refused', async () => {
  const [founder, member, late] = [await login('a'), await login('b'), await login('c')];
  const heard = () =>
    [founder, member].map((client) => client.heard.filter((name) => name === 'on_announcement').length);
  await ask(founder, 'game.guildHandler.create', {});
  await ask(member, 'game.guildHandler.apply', { guildId: 1 });
  // The member list already held both ids when it was told, so the one who applied hears it as
  // well as the founder.
  expect(heard()).toEqual([1, 1]);
  expect(await ask(late, 'game.guildHandler.apply', { guildId: 1 })).toBe(Code.noSuchThing);
  expect(heard()).toEqual([1, 1]);
});

test('a full disk lets known players in to look around, and nobody new', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // The handler ignores the nickname; what counts is that it changes the user while the disk still
  // has room.
  await ask(await login('a'), 'game.userHandler.modifyUserData', { nickname: 'Raven' });
  frailDisk.isFull = true;
  now += day;
  await start();
  const back = await login('a');
  expect(back.user.userId).toBe(back.userId);
  expect(await ask(back, 'game.userHandler.getClientData', { key: [] })).toBe(200);
  // Looking around needs no write, but a gift does, so it fails even when it goes to oneself.
  expect(await give(back, back.userId!)).toBe(500);
  expect(await ask(new TestClient(), 'connector.entryHandler.login', { uid: 'b', gameId: 1 })).toBe(500);
});
