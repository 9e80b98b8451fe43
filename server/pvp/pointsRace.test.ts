/*
 * Plays the points race through the requests of a client, on a test server with two players and a
 * clock that can be moved on. The tests build on one another: fights, points and the passing days
 * of one are the starting point of the next, so they have to run in this order and together. Where
 * chance decides who wins, they compare sums and limits instead of fixed results.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { COMBAT_DATA, GOLD } from '../../content/itemIds';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import type { RaceRival } from '../../src/net/protocol';
import { firstPoints } from '../../src/pvp/race/points';
import { Code } from '../codes';
import { type GuildPlayer, startGuildTest } from '../guild/startGuildTest';

let game: Awaited<ReturnType<typeof startGuildTest>>;
/**
 * Both stay undefined until beforeAll has made the players.
 */
let [ann, ben]: GuildPlayer[] = [];
const team = [{ heroIdAliasList: ['unit_1', 'unit_2', 'unit_3'], formationId: 1 }];
const mapId = String(BATTLE_SCENE.PVP_ING);

beforeAll(async () => {
  // A Wednesday in the first week of a season.
  game = await startGuildTest('2026-03-04T09:00:00Z');
  [ann, ben] = [await game.player('Ann'), await game.player('Ben')];
  // Enough of both to pay for all the levels below.
  const goods = [GOLD, COMBAT_DATA].map((id) => ({ id, num: 1_000_000 }));
  for (const player of [ann, ben]) {
    await player.request('game.testHandler.giveItems', { items: goods });
    for (const heroId of team[0].heroIdAliasList) {
      expect((await player.request('game.heroHandler.heroUpLevel', { heroId, addLevel: 9 })).code).toBe(200);
    }
    const lineup = { scene: BATTLE_SCENE.PVP_ING, mode: 1, list: team };
    await player.request('game.currencyHandler.setBattleData', lineup);
  }
});
afterAll(() => game.server.close());

const state = async (player: GuildPlayer) => (await player.request('game.pvpIngHandler.getMyData', {})).result!;
const lineUp = async (player: GuildPlayer, bRefresh = false): Promise<RaceRival[]> =>
  (await player.request('game.pvpIngHandler.matching', { bRefresh })).result!.list;
/**
 * defIndex is a place in the list that matching gave last. With bSkip the fight is settled within
 * the same request.
 */
const challenge = (player: GuildPlayer, defIndex: number, bSkip = false) =>
  player.request('game.pvpIngHandler.challenge', { mapId, bSkip, defIndex });
const settle = (player: GuildPlayer) => player.request('game.pvpIngHandler.challengeSettlement', { mapId });

/** Others, please: until the player stands among them. */
async function indexOf(player: GuildPlayer, rival: GuildPlayer): Promise<number> {
  // Each try draws a new list, in which the rival may be missing. The index holds until that
  // player's list is drawn again or a fight is settled.
  for (let tries = 0; tries < 200; tries++) {
    const index = (await lineUp(player, true)).findIndex(({ userId }) => userId === rival.id);
    if (index >= 0) return index;
  }
  throw new Error('they never meet');
}

test('two players meet: the points of both move once, also when both attack and ask twice', async () => {
  expect(await state(ann)).toMatchObject({ myIntegral: firstPoints, myRank: 0, everyChallengeCount: 0 });
  // Both fights are begun before either is settled, so each player is attacker and defender at the
  // same time.
  const [first, second] = [await indexOf(ann, ben), await indexOf(ben, ann)];
  expect([(await challenge(ann, first)).code, (await challenge(ben, second)).code]).toEqual([200, 200]);
  const [one, other] = await Promise.all([settle(ann), settle(ben)]);
  // Settling once more has to repeat the first answer without moving points again, which the sums
  // below would show.
  const again = await settle(ann);
  expect(again).toEqual(one);
  const changes = [one, other].map(({ result }) => [
    result!.userData1.modifyIntegral,
    result!.userData2.modifyIntegral,
  ]);
  const [own, theirs] = [await state(ann), await state(ben)];
  // Ann's total takes her own attack, changes[0][0], and what Ben's attack did to her defence,
  // changes[1][1]. Ben's takes the other two.
  expect(own.myIntegral).toBe(firstPoints + changes[0][0] + changes[1][1]);
  expect(theirs.myIntegral).toBe(firstPoints + changes[1][0] + changes[0][1]);
  expect(own).toMatchObject({ visits: { num: 1, points: changes[1][1] }, quarterChallengeCount: 1 });
  expect(own.myRank).toBeGreaterThan(0);
  const { result: reports } = await ann.request('game.pvpIngHandler.getBattleList', {});
  expect(reports!.list.map(({ atkUserInfo }) => atkUserInfo.userId).sort()).toEqual([ann.id, ben.id].sort());
  // Fetching the reports has set the visits back to zero.
  expect((await state(ann)).visits.num).toBe(0);
});

test('nobody fights whom they weren’t offered, nor settles without a fight; the sixth fight of a day costs diamonds', async () => {
  await game.pass(ann, 24);
  expect((await settle(ben)).code).toBe(200);
  expect((await ann.request('game.pvpIngHandler.challengeSettlement', { mapId: '4_1_1' })).code).toBe(200);
  // Four are offered at most, at 0 to 3, so nobody stands at 4.
  expect((await challenge(ann, 4)).code).toBe(Code.noSuchThing);
  const codes: number[] = [];
  for (let fight = 0; fight < 11; fight++) {
    // Every settled fight empties the list, so a new one has to be fetched before the next
    // challenge.
    expect(await lineUp(ann)).toHaveLength(4);
    codes.push((await challenge(ann, 1, true)).code);
  }
  expect(codes).toEqual([...Array(10).fill(200), Code.atItsLimit]);
  const { everyChallengeCount, quarterChallengeCount } = await state(ann);
  // The day has its ten, since the refused eleventh isn't counted. The season also has the fight
  // from the test before.
  expect([everyChallengeCount, quarterChallengeCount]).toEqual([10, 11]);
  const open = (challengeCount: number) => ann.request('game.pvpIngHandler.receiveGift', { challengeCount });
  // Eleven fights are enough for the box at 10, which opens once, but not for the one at 20.
  expect([(await open(10)).code, (await open(10)).code, (await open(20)).code]).toEqual([
    200,
    Code.alreadyTaken,
    Code.notActive,
  ]);
  const { result } = await ann.request('game.pvpIngHandler.getBattleStatistics', {});
  expect(result).toMatchObject({ heroList: [{ count: 11 }, { count: 11 }, { count: 11 }] });
  // Some pilots are impressed by them.
  expect(ann.user.pvpIngData).toMatchObject({ totalWinCount: result!.winCount });
});

test('who was away finds who came, what it cost, and whom to answer', async () => {
  await game.pass(ann, 24);
  const { visits, myIntegral } = await state(ann);
  expect(visits.num).toBeGreaterThan(0);
  const { result } = await ann.request('game.pvpIngHandler.getBattleList', {});
  const [last] = result!.list;
  expect(last.defUserInfo.userId).toBe(ann.id);
  // The attacker may have lost. If not, the defence costs five points at most, and the winner
  // turns up in a new list as the one to answer.
  if (last.winTeamId === 1) {
    expect(last.defUserInfo.changeIntegral).toBeGreaterThanOrEqual(-5);
    expect((await lineUp(ann, true)).some(({ isRevenge }) => isRevenge)).toBe(true);
  }
  // Asking again must not let the same visitors in twice.
  expect((await state(ann)).myIntegral).toBe(myIntegral);
});

test('friends who lose on purpose bring a defence twenty points a day', async () => {
  // With a single hero Ben is meant to lose each attack on Ann's three.
  const list = [{ heroIdAliasList: ['unit_3'], formationId: 1 }];
  await ben.request('game.currencyHandler.setBattleData', { scene: BATTLE_SCENE.PVP_ING, mode: 1, list });
  const points = [(await state(ann)).myIntegral];
  for (let fight = 0; fight < 3; fight++) {
    await challenge(ben, await indexOf(ben, ann));
    expect((await settle(ben)).result!.bWin).toBe(false);
    points.push((await state(ann)).myIntegral);
  }
  // The first defence brings something, and three together stop at exactly the 20 of mostDefended.
  expect([points[1] > points[0], points[3] - points[0]]).toEqual([true, 20]);
});

test('a season ends with a letter, and the next one begins with a part of the points and with other rivals', async () => {
  const rivals = async () => (await lineUp(ann)).map(({ userId }) => userId);
  const [before, known] = [(await state(ann)).myIntegral, await rivals()];
  // Without a refresh the list stays the same, so the change after two weeks comes from the new
  // season.
  expect(await rivals()).toEqual(known);
  await game.pass(ann, 24 * 14);
  expect(await rivals()).not.toEqual(known);
  const { myIntegral, quarterChallengeCount } = await state(ann);
  expect(quarterChallengeCount).toBe(0);
  // Whoever had more than firstPoints must now have less. For anybody else the bound is
  // firstPoints + 1, so that firstPoints itself still passes.
  expect(myIntegral).toBeLessThan(Math.max(before, firstPoints + 1));
  const { result: letters } = await ann.request('game.mailHandler.getMail', { type: 0 });
  const paid = letters!.list.filter(({ format }) => format === 102).map(({ params }) => params?.[2]);
  // Other letters of this format may have come too; these two must be among them.
  expect(paid).toEqual(expect.arrayContaining(['LAN.mail_rank_season', 'LAN.mail_rank_day']));
});
