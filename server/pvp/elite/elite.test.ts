/*
 * Plays one whole tournament on a test server by moving its clock and comparing what requests and
 * pushes tell at each stage. The tests share the server and both players, and the second reads the
 * results and letters that the first has left behind, so they only work in this order. Ann acts
 * and bets, while Ben stays out of the stands.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { COMBAT_DATA, GOLD } from '../../../content/itemIds';
import { BATTLE_SCENE } from '../../../src/battle/BattleGNS';
import { Code } from '../../codes';
import { type GuildPlayer, startGuildTest } from '../../guild/startGuildTest';
import { pointsAWin } from './tournament';

let game: Awaited<ReturnType<typeof startGuildTest>>;
let [ann, ben]: GuildPlayer[] = [];
/**
 * The clock is moved in hours, so a minute is a fraction of one.
 */
const minute = 1 / 60;

beforeAll(async () => {
  // A Wednesday; the tournament opens when the server is older than a week.
  game = await startGuildTest('2026-03-04T09:00:00Z');
  [ann, ben] = [await game.player('Ann'), await game.player('Ben')];
  await ann.request('game.testHandler.giveItems', { items: [GOLD, COMBAT_DATA].map((id) => ({ id, num: 1_000_000 })) });
  const heroIdAliasList = ['unit_1', 'unit_2', 'unit_3'];
  for (const heroId of heroIdAliasList) await ann.request('game.heroHandler.heroUpLevel', { heroId, addLevel: 9 });
  const lineup = { scene: BATTLE_SCENE.PVP_ING, mode: 1, list: [{ heroIdAliasList, formationId: 1 }] };
  await ann.request('game.currencyHandler.setBattleData', lineup);
});
afterAll(() => game.server.close());

const lobby = async (player: GuildPlayer) => (await player.request('game.pveEliteHandler.lobbyInfo', {})).result!;
const support = async (player: GuildPlayer) => (await player.request('game.pveEliteHandler.gussInfo', {})).result!;
const back = (player: GuildPlayer, gussUserId: number, bet: number) =>
  player.request('game.pveEliteHandler.guss', { gussUserId, bet });

test('a tournament goes from the drawing to the champion at its time, before those who watch', async () => {
  // Wednesday of the next week, ten minutes before.
  await game.pass(ann, 24 * 7 + 10 + 50 * minute);
  const mapId = String(BATTLE_SCENE.PVP_ING);
  for (let fight = 0; fight < 10; fight++) {
    await ann.request('game.pvpIngHandler.matching', { bRefresh: false });
    await ann.request('game.pvpIngHandler.challenge', { mapId, bSkip: true, defIndex: 0 });
  }
  expect(await lobby(ann)).toMatchObject({ status: -1, isIn: false, startTime: Date.parse('2026-03-11T20:00:00Z') });
  // This leads to 19:56, a minute after the field was fixed, which happens five minutes before the
  // start. At 19:50 nobody could be in yet.
  await game.pass(ann, 6 * minute);
  const { raceRank, isIn } = await lobby(ann);
  // Whoever isn't in the points race has raceRank 0, which is below 256 too, while isIn is false.
  // So this holds only if Ann is ranked.
  expect(isIn).toBe(raceRank <= 256);

  await ann.request('game.pveEliteHandler.enterChannel', {});
  await game.pass(ann, 4.5 * minute);
  // Also who isn't in the stands hears how far it is.
  for (const player of [ann, ben]) {
    expect(await player.push('on_pve_elite_status_change')).toMatchObject({ status: 1, round: 1, wave: 1 });
  }
  expect(await support(ann)).toMatchObject({ status: 1, coin: 1000, betCoin: 0 });
  // The match is drawn and shown by now, but the first phase of a round takes no bets yet.
  expect((await back(ann, (await support(ann)).userA!.userId, 100)).code).toBe(Code.betsClosed);

  await game.pass(ann, minute);
  const { userA, userB, oddsA, oddsB } = await support(ann);
  expect(Math.min(oddsA, oddsB)).toBeGreaterThanOrEqual(5);
  // The order matters. 501 is over the limit of 500, and 300 is taken. That bet then makes 100 on
  // the other side a change of mind, and 201 more a sum of 501. Ben doesn't fight in the match
  // shown.
  const codes = [await back(ann, userA!.userId, 501), await back(ann, userA!.userId, 300)];
  codes.push(await back(ann, userB!.userId, 100), await back(ann, userA!.userId, 201), await back(ann, ben.id, 10));
  expect(codes.map(({ code }) => code)).toEqual([
    ...[Code.notUsable, 200, Code.alreadyTaken, Code.notUsable, Code.notActive],
  ]);
  // Coins on an undecided match count as gone: 1000 - 300 = 700.
  expect(await support(ann)).toMatchObject({ coin: 700, betCoin: 300, supportUserId: userA!.userId });

  // The gates open: the fight can be watched, its end is told when the round is settled.
  await game.pass(ann, minute);
  const fought = await support(ann);
  // The server fights a round when its battle phase begins, so the winner is settled here already
  // and must still be kept back, from the coins too.
  expect([fought.status, fought.winTeamId, fought.coin]).toEqual([3, undefined, 700]);
  await game.pass(ann, 1.75 * minute);
  const settled = await support(ann);
  // A win brings the stake back with the odds as percent on top: 300 at 50 percent makes 1150.
  expect(settled.coin).toBe(settled.winTeamId === 1 ? 1000 + Math.floor((300 * oddsA) / 100) : 700);

  await game.pass(ann, 42 * minute);
  const { result: bracket } = await ann.request('game.pveEliteHandler.matchGroupList', {});
  // Eight players in a group need 4 + 2 + 1 matches, and so do the eight group winners in the
  // finals. Seven finals mean that even the last match is drawn.
  expect([bracket!.groups.map((group) => group.length), bracket!.finals.length]).toEqual([Array(8).fill(7), 7]);
  await game.pass(ann, 5 * minute);
  const final = (await ann.request('game.pveEliteHandler.matchGroupList', {})).result!.finals.at(-1)!;
  const champion = final.winTeamId === 1 ? final.userA : final.userB!;
  const { result: board } = await ben.request('game.rankHandler.getRankList', { type: 24, count: 3 });
  expect(board!.rankList[0]).toMatchObject({ userId: champion.userId, rank: 1 });
  expect(board!.rankList).toHaveLength(3);
});

test('places and coins are paid once, and the next tournament begins anew', async () => {
  const { result: own } = await ann.request('game.pveEliteHandler.selfMatchList', {});
  const { result: last } = await ann.request('game.pveEliteHandler.getLastMatchResult', {});
  // The list leaves out matches without an opponent, so winCount must not count them either.
  expect(own!.list.filter(({ bWin }) => bWin)).toHaveLength(last!.winCount);
  expect(own!.list.every(({ points }) => points === pointsAWin)).toBe(true);
  await game.pass(ann, minute);
  const { result: letters } = await ann.request('game.mailHandler.getMail', { type: 0 });
  const formats = letters!.list.map(({ format }) => format);
  expect(formats.filter((format) => format === 124)).toHaveLength(last!.rank ? 1 : 0);
  const [purse] = letters!.list.filter(({ format }) => format === 30);
  // One medal for ten coins, rounded down and at most 300: 1150 coins bring 115.
  expect(purse).toMatchObject({ params: [last!.coin], reward: [{ num: Math.min(300, Math.floor(last!.coin / 10)) }] });
  // Saturday; a whole tournament that nobody could see doesn't take place.
  await game.pass(ann, 24 * 4);
  // Had a new field been fixed meanwhile, start would be 0 until that tournament was ranked.
  expect((await ann.request('game.pveEliteHandler.getLastMatchResult', {})).result!.start).toBe(last!.start);
});
