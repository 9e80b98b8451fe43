/*
 * Plays the guild adventure from the outside, through requests to a started test server, and
 * checks the rules of its board and boxes. One server and one player serve the whole run, so the
 * order of the tests matters: the fights of one leave the hits that the next has to complete, and
 * the player leaves the guild near the end. Before reading changed state the tests request the
 * guild again. The first and the last test need no server and work on bare hits and hand-made
 * guilds.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { letterOf } from '../../content/letters';
import { guild_adv_enemy } from '../../content/tables/guild';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { isDown, isOpen, isRelic } from '../../src/guild/adventure/board';
import { Code } from '../codes';
import { trainTeam } from '../testTeam';
import type { Guild } from './Guild';
import { raid } from './raids';
import { type GuildPlayer, startGuildTest } from './startGuildTest';

let game: Awaited<ReturnType<typeof startGuildTest>>;
let ann: GuildPlayer;

beforeAll(async () => {
  game = await startGuildTest('2026-03-03T09:00:00Z');
  ann = await game.player('Ann');
  await game.pass(ann, 24 * 7);
  await ann.request('game.guildHandler.quickJoin', {});
  await hears();
});
afterAll(() => game.server.close());

const hears = () => ann.request('game.guildHandler.getMyGuild', {});
const adventure = () => ann.guild().adventure;

test('every enemy can be reached, the relic once its guards have fallen', () => {
  const hits: Record<string, number> = {};
  // Picks the first open enemy by the hits so far; entering its full hits below closes it, which
  // is what ends the loop.
  const next = () => guild_adv_enemy.find((enemy) => isOpen(guild_adv_enemy, hits, enemy));
  for (let enemy = next(); enemy; enemy = next()) {
    // Checked before the relic's own hits are entered, so the count holds only enemies that fell
    // earlier.
    if (isRelic(enemy)) expect(Object.keys(hits).length).toBeGreaterThan(10);
    hits[enemy.enemy_id] = enemy.hits;
  }
  expect(guild_adv_enemy.filter((enemy) => !isDown(hits, enemy))).toEqual([]);
});

test('a won fight lands its hits for all members; who is far away can’t be fought', async () => {
  await trainTeam(ann, BATTLE_SCENE.GUILD_ADV, 60);
  // Enemy 7 at [3, 4] with difficulty 1 gives the mapId 20_7_1_3_4.
  const start = (enemy: (typeof guild_adv_enemy)[number], difficulty = 1) =>
    ann.request('game.guildAdventureHandler.battle', {
      mapId: `20_${enemy.enemy_id}_${difficulty}_${enemy.xy.join('_')}`,
      xy: [...enemy.xy],
      difficulty,
    });
  expect(ann.guild().level).toBeGreaterThanOrEqual(3);
  const relic = guild_adv_enemy.find(isRelic)!;
  // This refusal uses up no fight: three more can still be started below.
  expect((await start(relic)).code).toBe(Code.notActive);
  let landed = 0;
  for (let fight = 0; fight < 3; fight++) {
    const enemy = guild_adv_enemy.find((one) => isOpen(guild_adv_enemy, adventure().hits, one))!;
    const before = adventure().hits[enemy.enemy_id] ?? 0;
    expect((await start(enemy)).code).toBe(200);
    const { result } = await ann.request('game.guildAdventureHandler.battleEnd', {});
    await hears();
    const hasWon = result!.winTeamId === 1;
    expect(result!.rewards.length).toBe(hasWon ? 3 : 0);
    landed += Number(hasWon);
    // Win, loss, win makes landed 1, 1, 2: the enemy's hits grow by one only on a win, and the
    // contribution adds up over all enemies.
    expect([adventure().hits[enemy.enemy_id] ?? 0, adventure().contribution[ann.id] ?? 0]).toEqual([
      before + Number(hasWon),
      landed,
    ]);
  }
  // Without a single win the checks in the loop would hold with nothing but zeroes.
  expect(landed).toBeGreaterThan(0);
  const open = guild_adv_enemy.find((one) => isOpen(guild_adv_enemy, adventure().hits, one))!;
  expect((await start(open)).code).toBe(Code.atItsLimit);
  const { result } = await ann.request('game.guildAdventureHandler.getRecords', {});
  // Lost fights count towards the three as well.
  expect(result!.today[ann.id]).toBe(3);
});

const clear = async () => {
  // Six passes of 20 hours are five days, which stays within a week; nobody fights by request
  // here, so time alone must bring the missing hits.
  for (let day = 0; day < 6 && !adventure().clearedAt; day++) {
    await game.pass(ann, 20);
    await hears();
  }
  expect(adventure().clearedAt).toBeGreaterThan(0);
};
const letters = async () => (await ann.request('game.mailHandler.getMail', { type: 0 })).result!.list;

test('the members clear it within the week; boxes open, and what stays closed comes by letter', async () => {
  await clear();
  const { result } = await ann.request('game.guildAdventureHandler.openBox', {});
  expect(result!.rewards).toHaveLength(1);
  await hears();
  expect(adventure().finds[0]).toMatchObject({ nickname: 'Ann', ...result!.rewards[0] });
  // Two weeks at once: each begins an adventure of its own.
  await game.pass(ann, 24 * 13);
  const last = (await letters()).find(({ format }) => format === 21)!;
  expect(last.reward.length).toBeGreaterThanOrEqual(2);
  await hears();
  const { startTime, clearedAt } = adventure();
  // A clearedAt carried over from an earlier adventure would lie before the new startTime and fail
  // here.
  expect(clearedAt === 0 || clearedAt > startTime).toBe(true);
});

test('closed boxes also come to whoever has left', async () => {
  await clear();
  expect(adventure().boxes[ann.id]).toBeGreaterThan(0);
  const leftBehind = async () => (await letters()).filter(({ format }) => format === letterOf('left_behind')).length;
  const before = await leftBehind();
  await ann.request('game.guildHandler.leave', {});
  await game.pass(ann, 24 * 7);
  // One letter, however many boxes were closed; the difference leaves out letters from before.
  expect((await leftBehind()) - before).toBe(1);
});

test('a relic has boxes for those who helped, also if they have left, but not if they have those of another one', () => {
  const none = { num: 0, since: 0 };
  const member = { position: 4, joinTime: 5, week: none, day: none, total: 0 } as const;
  const relic = guild_adv_enemy.find(isRelic)!;
  // Everybody joined at 5, after the start at 1, so being a member earns nothing by itself; only 7
  // and 8 have contributed, and 8 is among the former.
  const guildWith = (boxes: Record<string, number>) => {
    const adventure = { startTime: 1, hits: {}, last: {}, marks: {}, contribution: { 7: 1, 8: 1 }, boxes };
    return {
      members: { 6: member, 7: member },
      former: { 8: member, 9: member },
      adventure,
      log: [],
    } as never as Guild;
  };
  const fallsBeside = (other: Guild) => {
    const guild = guildWith({});
    const hand = { now: 2, game: { briefs: new Map(), shared: { all: () => new Map([['1', other]]) } } };
    // All the hits at once, so that the relic falls in this one raid.
    raid(hand as never, guild, 7, relic.enemy_id, relic.hits);
    return Object.keys(guild.adventure.boxes);
  };
  expect(fallsBeside(guildWith({}))).toEqual(['7', '8']);
  // The entry alone shuts 7 out, even with 0 boxes left in it.
  expect(fallsBeside(guildWith({ 7: 0 }))).toEqual(['8']);
});
