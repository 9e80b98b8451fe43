/*
 * Plays the guild boss against a test server with a clock that the tests move on. Ann founds a
 * guild, Ben joins it, and Eve and Fay start out with fights already running. The tests share this
 * one game, so hurt, daily counts and the date carry over from one to the next and their order
 * matters. Most go through requests and then compare three places that have to agree: the answer,
 * the guild's boss and the player's own guildWork.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { DIAMOND, GUILD_MERIT } from '../../content/itemIds';
import { letterOf } from '../../content/letters';
import { guildBossHurt } from '../../content/tables/guild';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import type { GuildWork } from '../../src/guild/GuildWork';
import { Code } from '../codes';
import type { Hand } from '../Hand';
import type { Player } from '../players/Player';
import { nextBoss } from './bossLife';
import { type GuildPlayer, startGuildTest } from './startGuildTest';

let game: Awaited<ReturnType<typeof startGuildTest>>;
let [ann, ben]: GuildPlayer[] = [];
const team = [{ heroIdAliasList: ['unit_1', 'unit_2', 'unit_3'], formationId: 1 }];
const lineup = { scene: BATTLE_SCENE.GUILD_BOSS, mode: 1, list: team };

/** In a fight that an older server has begun. */
const inFight =
  (begun: string) =>
  ({ own, user: { userId } }: Player) => {
    // A lost fight with 1000 damage and no counted field: battleEnd finds the damage still in
    // place and has to bring it to the boss itself.
    const outcome = { winTeamId: 2, damage: 1000, rounds: 10, fallen: 0, health: 1, left: {} } as const;
    const battle = { userId, mapId: '17_1', beginTimestamp: Date.parse(begun), data: [] };
    own.battles.running[BATTLE_SCENE.GUILD_BOSS] = { ...battle, ...outcome };
  };

beforeAll(async () => {
  // The game begins on a Wednesday. Eve's fight is one hour old and belongs to this week; Fay's is
  // from Sunday, the week before.
  const past = { Eve: inFight('2026-03-04T08:00:00Z'), Fay: inFight('2026-03-01T08:00:00Z') };
  game = await startGuildTest('2026-03-04T09:00:00Z', past);
  [ann, ben] = [await game.player('Ann'), await game.player('Ben')];
  // The guild has to exist before Ben can name its id. With automaticJoin set, the tests count on
  // apply making him a member at once.
  await found(ann, 'TeaBreak');
  await ben.request('game.guildHandler.apply', { guildId: ann.guild().guildId });
  // A lineup is stored for this scene beforehand, because battleStart is sent nothing but a map
  // id.
  for (const player of [ann, ben]) await player.request('game.currencyHandler.setBattleData', lineup);
});
afterAll(() => game.server.close());

/**
 * Called before guild() is read wherever another member may have changed the guild in the
 * meantime.
 */
const hears = (player: GuildPlayer) => player.request('game.guildHandler.getMyGuild', {});
const workOf = (player: GuildPlayer) => player.user['guildWork'] as GuildWork;

async function found(player: GuildPlayer, name: string) {
  await player.request('game.testHandler.giveItems', { items: [{ id: DIAMOND, num: 200 }] });
  const founding = { name, flag: '1-1', guildNotice: '', automaticJoin: 1, limitLevel: 1 } as const;
  expect((await player.request('game.guildHandler.create', founding)).code).toBe(200);
}

/**
 * Fights the current boss from start to end. A refused start is handed back as a bare code, so
 * that a test can compare it in the same way as the answer of a finished fight.
 */
async function fight(player: GuildPlayer) {
  const mapId = `17_${player.guild().boss.bossId}`;
  const { code } = await player.request('game.guildBossHandler.battleStart', { mapId });
  if (code !== 200) return { code };
  return player.request('game.guildBossHandler.battleEnd', { mapId });
}

test('each fight hurts the boss for all members, twice a day, and pays whatever becomes of the team', async () => {
  await game.pass(ben, 1);
  // Compared as a difference, so the test doesn't depend on what the boss has suffered before.
  const before = ben.guild().boss.hurt;
  const { code, result } = await fight(ann);
  expect(code).toBe(200);
  expect(result!.totalHurt).toBeGreaterThan(0);
  expect(result!.rewardData[0]).toEqual({ id: GUILD_MERIT, num: 80 });
  await hears(ben);
  expect(ben.guild().boss.hurt - before).toBe(result!.totalHurt);
  // Ann's first fight, so her entry in the map equals its damage exactly.
  expect(ben.guild().boss.damageMap[ann.id]).toBe(result!.totalHurt);
  // A sweep does four fifths of the best fight.
  const { result: swept } = await ann.request('game.guildBossHandler.sweep', {});
  // Out of a best fight of 1000 this makes 800.
  expect(swept!.totalHurt).toBe(Math.round(result!.totalHurt * 0.8));
  // Fight and sweep draw on the same daily count, so one of each uses up the two, and both ways
  // are closed.
  expect((await fight(ann)).code).toBe(Code.atItsLimit);
  expect((await ann.request('game.guildBossHandler.sweep', {})).code).toBe(Code.atItsLimit);
  // Ben has not fought yet, and without a best result there is nothing to sweep.
  expect((await ben.request('game.guildBossHandler.sweep', {})).code).toBe(Code.notActive);
});

test('a battle of another mode is none against the boss', async () => {
  const mapId = `${BATTLE_SCENE.PVE_BATTLE}_1`;
  await ann.request('game.currencyHandler.setBattleData', { scene: BATTLE_SCENE.PVE_BATTLE, mode: 1, list: team });
  expect((await ann.request('game.everydayBattleHandler.battleStart', { mapId, lev: 1 })).code).toBe(200);
  // The other battle is running at this moment, yet its map must not pass for the boss's. That it
  // can still be ended afterwards shows that the refused request left it alone.
  expect((await ann.request('game.guildBossHandler.battleEnd', { mapId })).code).toBe(Code.noSuchThing);
  expect((await ann.request('game.everydayBattleHandler.battleEnd', { mapId })).code).toBe(200);
});

test('whoever stands by strengthens the next to fight', async () => {
  for (let given = 0; given < 3; given++) {
    expect((await ann.request('game.guildBossHandler.support', {})).code).toBe(200);
  }
  expect((await ann.request('game.guildBossHandler.support', {})).code).toBe(Code.atItsLimit);
  await hears(ben);
  // One member may stand by several times, and each time adds an entry of its own.
  expect(ben.guild().boss.supporters.filter((id) => id === ann.id)).toHaveLength(3);
  expect((await fight(ben)).code).toBe(200);
  await hears(ben);
  // Ben uses up all three, as none of them is his own; his own would have stayed for the next
  // fighter.
  expect(ben.guild().boss.supporters).toEqual([]);
});

test('marks of the own damage pay once', async () => {
  const { fight: average } = ann.guild().boss;
  // Whether Ann has done enough depends on how her fights went, so the test works out the expected
  // answer from the same 0.4 of the guild's measure.
  const reached = workOf(ann).boss!.damage >= 0.4 * average;
  const take = (id: number) => ann.request('game.guildBossHandler.receiveDamageReward', { id });
  expect((await take(1)).code).toBe(reached ? 200 : Code.notActive);
  // Asked again only after a first success; otherwise the mark would still be out of reach rather
  // than taken.
  if (reached) expect((await take(1)).code).toBe(Code.alreadyTaken);
  expect((await take(4)).code).toBe(Code.notActive);
});

test('what an older server has left uncounted hurts the boss of its week, and no other', async () => {
  const hits = [];
  for (const name of ['Eve', 'Fay']) {
    const player = await game.player(name);
    // battleEnd adds late damage only for somebody who is in a guild, so both join first.
    await player.request('game.guildHandler.apply', { guildId: ann.guild().guildId });
    const { result } = await player.request('game.guildBossHandler.battleEnd', { mapId: '17_1' });
    await hears(player);
    hits.push([result!.totalHurt, player.guild().boss.damageMap[player.id]]);
  }
  // Both are told of their 1000, but only Eve's reaches the damage map: Fay's fight began before
  // this week did.
  expect(hits).toEqual([
    [1000, 1000],
    [1000, undefined],
  ]);
});

test('the week ends with letters for the place among the members and the place of the guild', async () => {
  const { result } = await ann.request('game.guildBossHandler.getRankList', {});
  // In the rank list of guilds, the field userId carries the id of the guild.
  const own = result!.rankList.find((entry) => entry.userId === ann.guild().guildId);
  expect(own).toMatchObject({ guildName: 'TeaBreak', integral: ann.guild().boss.weekDamage });
  // Nobody gains by putting out who has done more.
  const dee = await game.player('Dee');
  await dee.request('game.guildHandler.apply', { guildId: ann.guild().guildId });
  await dee.request('game.currencyHandler.setBattleData', lineup);
  expect((await fight(dee)).code).toBe(200);
  // Dee leaves after her fight, and the letters below show that her damage still earned her a
  // place.
  expect((await ann.request('game.guildHandler.kick', { userId: dee.id })).code).toBe(200);
  // Wednesday to Monday.
  await game.pass(ann, 24 * 4 + 21);
  await hears(ann);
  expect(ann.guild().boss.damageMap).not.toHaveProperty(String(ann.id));
  expect(workOf(ann).boss).toEqual({ damage: 0, best: 0, marks: [] });
  const lettersOf = async (player: GuildPlayer) =>
    (await player.request('game.mailHandler.getMail', { type: 0 })).result!.list.map(({ format }) => format);
  // Other letters may lie there as well, so only the expected formats are looked for.
  expect(await lettersOf(ann)).toEqual(expect.arrayContaining([19, 20]));
  expect(await lettersOf(dee)).toContain(19);
});

test('a fight counts against the boss that it was begun against, whenever its player comes back', async () => {
  const mapId = `17_${ann.guild().boss.bossId}`;
  await ann.request('game.guildBossHandler.battleStart', { mapId });
  await hears(ann);
  // Read between start and end: the damage is on the guild and in Ann's own work before the fight
  // is closed.
  const counted = [ann.guild().boss.damageMap[ann.id], workOf(ann).boss!.damage];
  await game.pass(ann, 24 * 7);
  const { result } = await ann.request('game.guildBossHandler.battleEnd', { mapId });
  expect(counted).toEqual([result!.totalHurt, result!.totalHurt]);
  await hears(ann);
  // The end comes a week later and must not touch the new boss, so Ann has no entry there and her
  // own sum stays 0.
  expect([ann.guild().boss.damageMap[ann.id], workOf(ann).boss!.damage]).toEqual([undefined, 0]);
});

test('two blows that land at the same moment both count', async () => {
  await hears(ben);
  const { hurt, bossId } = ben.guild().boss;
  const mapId = `17_${bossId}`;
  for (const player of [ann, ben]) await player.request('game.guildBossHandler.battleStart', { mapId });
  const end = (player: GuildPlayer) => player.request('game.guildBossHandler.battleEnd', { mapId });
  const fights = await Promise.all([end(ann), end(ben)]);
  await hears(ben);
  // The hurt since before both starts has to equal the sum of the two answers; a blow that was
  // lost or counted twice would break this.
  expect(ben.guild().boss.hurt - hurt).toBe(fights.reduce((sum, { result }) => sum + result!.totalHurt, 0));
});

test('who was out of the guild when its enemies were measured makes them no weaker', async () => {
  const strong = await game.player('Cat');
  await strong.request('game.testHandler.setPlayer', { level: 90 });
  await hears(ann);
  // A copy of its own, so that what arrives after Cat has joined can't alter the values to compare
  // with.
  const { boss, adventure } = structuredClone(ann.guild());
  expect((await strong.request('game.guildHandler.apply', { guildId: ann.guild().guildId })).code).toBe(200);
  const after = strong.guild();
  expect([after.boss.life > boss.life, after.adventure.level > adventure.level]).toEqual([true, true]);
  // The boss gains life through the strong newcomer, but the measure for the damage marks stays as
  // it was.
  expect(after.boss.fight).toBe(boss.fight);
  // Nor do the marks of the week move when the next boss comes.
  const hand = { game: { briefs: new Map() } } as unknown as Hand;
  expect(nextBoss(hand, [strong.id], boss)).toMatchObject({ bossId: boss.bossId + 1, fight: boss.fight });
});

test('a fight is settled at the very moment in which the guild ends', async () => {
  await game.pass(ann, 24);
  await hears(ben);
  const mapId = `17_${ben.guild().boss.bossId}`;
  expect((await ben.request('game.guildBossHandler.battleStart', { mapId })).code).toBe(200);
  // Both requests are under way together. The outcome of dissolving isn't looked at, only that
  // Ben's end is still answered and paid.
  const [, end] = await Promise.all([
    ann.request('game.guildHandler.dissolve', {}),
    ben.request('game.guildBossHandler.battleEnd', { mapId }),
  ]);
  expect([end.code, end.result?.rewardData[0]]).toEqual([200, { id: GUILD_MERIT, num: 80 }]);
  // The marks of the week are still measured by that guild.
  expect(workOf(ben).boss!.fight).toBe(ben.guild().boss.fight);
});

test('marks that were reached in one guild can be claimed in the next', async () => {
  const dan = await game.player('Dan');
  await dan.request('game.testHandler.setPlayer', { level: 11 });
  await found(dan, 'Latecomer');
  await dan.request('game.currencyHandler.setBattleData', lineup);
  // Two fights on each of three days make six, the first pair without waiting. All of it stays
  // within one week, so the sum isn't reset before the claim.
  for (const hours of [0, 24, 24]) {
    await game.pass(dan, hours);
    for (let fights = 0; fights < 2; fights++) expect((await fight(dan)).code).toBe(200);
  }
  await dan.request('game.guildHandler.dissolve', {});
  await game.pass(dan, 12);
  expect((await dan.request('game.guildHandler.quickJoin', {})).code).toBe(200);
  // The claim is measured by the value remembered from the first guild, not by that of the guild
  // Dan is in now.
  const { code, result } = await dan.request('game.guildBossHandler.receiveDamageReward', { id: 1 });
  expect([code, result?.rewards]).toEqual([200, guildBossHurt[0].reward]);
  // What they did for the one that has ended was paid at once.
  const { result: letters } = await dan.request('game.mailHandler.getMail', { type: 0 });
  expect(letters!.list.filter(({ format }) => format === letterOf('guild_week'))).toHaveLength(1);
});
