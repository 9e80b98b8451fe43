/*
 * Plays the weekly fights for places by sending the players' requests to a running server. The
 * first three tests share one server and the player Ann, and each builds on the last: the fight of
 * the first is missing from the free challenges of the second, and a box left unopened there
 * arrives by mail in the third. They must therefore run in order. The fourth starts a server of
 * its own with players already standing on the ladder, so that they can move one another while
 * fights are open.
 */
import { mapValues } from 'es-toolkit';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { COMBAT_DATA, DIAMOND, GOLD } from '../../content/itemIds';
import { pvp_qualifying_challenge } from '../../content/tables/arena';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import type { QualifyingState } from '../../src/net/protocol';
import { Code } from '../codes';
import { developer } from '../developer';
import { type GuildPlayer, startGuildTest } from '../guild/startGuildTest';
import type { Player } from '../players/Player';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';
import { trainTeam } from '../testTeam';
import { openLadder } from './ladder';

let game: Awaited<ReturnType<typeof startGuildTest>>;
let [ann, ben]: GuildPlayer[] = [];
const heroIdAliasList = ['unit_1', 'unit_2', 'unit_3'];

beforeAll(async () => {
  // A Thursday.
  game = await startGuildTest('2026-03-05T09:00:00Z');
  [ann, ben] = [await game.player('Ann'), await game.player('Ben')];
  const goods = [GOLD, COMBAT_DATA, DIAMOND].map((id) => ({ id, num: 1_000_000 }));
  await ann.request('game.testHandler.giveItems', { items: goods });
  for (const heroId of heroIdAliasList) await ann.request('game.heroHandler.heroUpLevel', { heroId, addLevel: 9 });
  const lineup = { scene: BATTLE_SCENE.PVP_QUALIFYING, mode: 1, list: [{ heroIdAliasList, formationId: 1 }] };
  await ann.request('game.currencyHandler.setBattleData', lineup);
});
afterAll(() => game.server.close());

/**
 * Asking is not a plain read: getList draws the opponents that a later challenge accepts. Without
 * bRefresh it keeps those on show who still qualify.
 */
const state = async (player: GuildPlayer, bRefresh = false): Promise<QualifyingState> =>
  (await player.request('game.pvpQualifyingHandler.getList', { bRefresh })).result!;
const placeOf = async (userId: number) =>
  (await ann.request('game.pvpQualifyingHandler.checkUserRank', { enemyUserId: userId })).result!.rank;

/**
 * A refused challenge comes back as its code without a result; only an accepted one goes on to
 * endChallenge.
 */
async function fight(player: GuildPlayer, enemyUserId: number, place: number) {
  const { group } = await state(player);
  const mapId = `${BATTLE_SCENE.PVP_QUALIFYING}_${group}_${place}`;
  const { code } = await player.request('game.pvpQualifyingHandler.challenge', { mapId, enemyUserId });
  return code === 200 ? player.request('game.pvpQualifyingHandler.endChallenge', {}) : { code, result: undefined };
}

test('everybody begins last in bronze; places are fought for from Friday on, and a win swaps them', async () => {
  const enter = (player: GuildPlayer, group: number) =>
    player.request('game.pvpQualifyingHandler.enterGroup', { group });
  expect((await state(ann)).group).toBe(0);
  // Only the first group can be entered directly, so group 3 is refused before the ladder is even
  // opened.
  expect([(await enter(ann, 3)).code, (await enter(ann, 1)).code, (await enter(ann, 1)).code]).toEqual([
    Code.notActive,
    200,
    Code.alreadyTaken,
  ]);
  await enter(ben, 1);
  const before = await state(ann);
  // A newcomer is appended, so 151 means that 150 others stood in bronze before her. Ben came next
  // and has 152.
  expect(before).toMatchObject({ group: 1, rank: 151 });
  expect(before.list).toHaveLength(4);
  expect((await fight(ann, before.list[0].userId, before.list[0].rank)).code).toBe(Code.notActive);
  expect((await ann.request('game.pvpQualifyingHandler.buyCount', { num: 1 })).code).toBe(Code.notActive);

  // From Thursday 09:00 to Friday 09:00, which is past the start of the fights at Friday 00:00.
  await game.pass(ann, 24);
  // Ben, behind her, isn't offered.
  expect((await fight(ann, ben.id, 152)).code).toBe(Code.tooLate);
  const [weakest] = (await state(ann)).list.sort((a, b) => a.combat - b.combat);
  const { result } = await fight(ann, weakest.userId, weakest.rank);
  const { rank, usedCount } = await state(ann);
  // A win trades the two places and a loss leaves both alone, but the challenge is used up either
  // way.
  expect([rank, await placeOf(weakest.userId), usedCount]).toEqual(
    result!.bWin ? [weakest.rank, 151, 1] : [151, weakest.rank, 1],
  );
  expect(result!.rank).toBe(rank);
  // Pay is for places gained over the best so far, which entering set to 151: place 120 gives 31,
  // while place 90 would give 61 and is cut to 50.
  const gained = Math.min(50, 151 - rank);
  expect(result!.historyRankRewardArr).toEqual(gained ? [{ id: DIAMOND, num: gained }] : []);
  // What got lost on its way is answered again, and nothing comes twice.
  expect((await ann.request('game.pvpQualifyingHandler.endChallenge', {})).result).toEqual(result);
  expect((await state(ann)).rank).toBe(rank);
});

test('challenges end with the day’s free ones and those that VIP rights sell; a sweep takes what is left', async () => {
  const sweep = () => ann.request('game.pvpQualifyingHandler.sweep', {});
  const buy = (num: number) => ann.request('game.pvpQualifyingHandler.buyCount', { num });
  // Five are free and the first test used one, so four are left, each paid 40 like a win.
  expect((await sweep()).result!.rewards[0].num).toBe(4 * 40);
  expect((await sweep()).code).toBe(Code.atItsLimit);
  const [one] = (await state(ann)).list;
  expect((await fight(ann, one.userId, one.rank)).code).toBe(Code.atItsLimit);
  // The limit here is two. A purchase that would pass it is refused whole, so asking for three
  // leaves both still to be had.
  expect([(await buy(3)).code, (await buy(2)).code, (await buy(1)).code]).toEqual([
    Code.atItsLimit,
    200,
    Code.atItsLimit,
  ]);
  expect((await fight(ann, one.userId, one.rank)).code).toBe(200);
  const claim = (id: number) => ann.request('game.pvpQualifyingHandler.receiveReward', { id });
  // Six challenges count by now: one fought, four swept and one bought. That opens the box for six
  // once, and falls short of ten.
  expect([(await claim(6)).code, (await claim(6)).code, (await claim(10)).code]).toEqual([
    200,
    Code.alreadyTaken,
    Code.notActive,
  ]);
});

test('the place stands on the board and pays by the day and the week, but not while the server sleeps', async () => {
  const { rank } = await state(ann);
  const { result } = await ann.request('game.rankHandler.getRankList', { type: 25 });
  const own = result!.rankList.find((one) => (one as { userId: number }).userId === ann.id);
  // Her place depends on how the first test's fight went, so the board is checked only if she
  // stands in the first hundred.
  if (rank <= 100) expect(own).toMatchObject({ rank });
  await game.pass(ann, 24 * 7 * 6);
  const letters = (await ann.request('game.mailHandler.getMail', { type: 0 })).result!.list;
  const paid = letters.filter(({ format }) => format === 125).map(({ params }) => params?.[2]);
  expect(paid.sort()).toEqual(['LAN.mail_rank_day', 'LAN.mail_rank_season']);
  // The box for three challenges, which nobody has opened.
  const [{ reward }] = pvp_qualifying_challenge;
  expect(letters.map((letter) => letter.reward)).toContainEqual(reward);
  await state(ann);
  expect(ann.user.pvpQualifyingData).toMatchObject({ battleCount: 0, battleCountRewardMap: {} });
});

test('players who climb at the same time keep what they have won, and whom they were about to fight', async () => {
  // The ranks ascend, so a later insertion pushes down only those behind it, and the earlier
  // players keep the places given here.
  const places = { ann: 1, ben: 3, fay: 4, eve: 58, cat: 60, dan: 110 };
  type Name = keyof typeof places;
  const past = mapValues(places, (rank) => async (player: Player) => {
    await developer['game.testHandler.setPlayer']!(player, { level: 30, threadId: 10_020 });
    const { 1: bronze } = await openLadder(player, 101);
    bronze.splice(rank - 1, 0, player.user.userId);
  });
  // A Friday.
  const clock = () => Date.parse('2026-03-06T09:00:00Z');
  const server = await startTestServer({ past, gameId: 101, clock });
  const players = {} as Record<Name, TestPlayer>;
  for (const name in places) players[name as Name] = await TestPlayer.login(server.port, name, 101);
  const idOf = (name: Name) => players[name].user.userId!;
  const stateOf = async (name: Name, bRefresh = false) =>
    (await players[name].request('game.pvpQualifyingHandler.getList', { bRefresh })).result!;
  const challenge = async (name: Name, enemyUserId: number) =>
    (await players[name].request('game.pvpQualifyingHandler.challenge', { mapId: '4_1_1', enemyUserId })).code;
  // Redraws until chance offers the rival. The draw reaches from half the own rank to the place
  // just above, so a rival outside that range would keep this looping forever.
  const see = async (name: Name, rival: Name) => {
    while (!(await stateOf(name, true)).list.some(({ userId }) => userId === idOf(rival)));
  };
  /** Answers the winner's place; others may move before the fight ends. */
  const beat = async (winner: Name, loser: Name, meanwhile = async () => {}) => {
    await trainTeam(players[winner], BATTLE_SCENE.PVP_QUALIFYING, 20);
    await see(winner, loser);
    await challenge(winner, idOf(loser));
    // Runs after the challenge is accepted and before it is settled, so the ladder can change
    // under an open fight.
    await meanwhile();
    const { result } = await players[winner].request('game.pvpQualifyingHandler.endChallenge', {});
    expect(result!.bWin).toBe(true);
    return result!.rank;
  };
  const rise = async (name: Name) => void (await players[name].request('game.pvpQualifyingHandler.promote', {}));

  // Fay starts against Ben at 3. Before she is done, Ben takes 1 from Ann, who drops to 3. Fay's
  // win then takes the 1 that Ben holds by now, and Ben gets her old 4.
  expect(await beat('fay', 'ben', async () => expect(await beat('ben', 'ann')).toBe(1))).toBe(1);
  // Each promotion takes the last captain out of group 2 and appends the player. Ann lands on 100,
  // and moves up to 99 when a captain ahead of her makes room for Ben.
  await rise('ann');
  await rise('ben');
  expect([await stateOf('ann'), await stateOf('ben')]).toMatchObject([
    { group: 2, rank: 99 },
    { group: 2, rank: 100 },
  ]);
  // Fay's promotion takes one more captain out from ahead of both, so Ann and Ben stand at 98 and
  // 99 when Ben's fight is settled.
  expect(await beat('ben', 'ann', () => rise('fay'))).toBe(98);

  // Cat is about to fight Eve, who falls behind her, and then others, when she loses her own place.
  await see('cat', 'eve');
  // Dan at 110 draws from places 55 to 109, which puts Eve at 58 within his reach; his win sends
  // her down to 110.
  expect(await beat('dan', 'eve')).toBe(places.eve);
  expect(await challenge('cat', idOf('eve'))).toBe(Code.tooLate);
  const { list } = await stateOf('cat');
  expect(await beat('eve', 'cat')).toBe(places.cat);
  // The refused challenge wasn't counted. Cat's opponents were drawn from 30 to 59 while she stood
  // at 60; at 110 she may keep those from 27 on, so the same list remains.
  expect(await stateOf('cat')).toMatchObject({ rank: places.dan, usedCount: 0, list });
  expect(await challenge('cat', list[0].userId)).toBe(200);
  await server.close();
});
