/*
 * Checks how a fight's damage moves the own row up the leaderboard, and that the board held for
 * the day outlives a new fetch. The table runs withOwnRow and climb on made-up boards; the last
 * test runs a client with the fortress screen open and follows the end of a battle.
 */
import { expect, test } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { climb, rankingOfToday, withOwnRow } from './damageRanking';

const board = (count: number) => ({
  rankList: Array.from({ length: count }, (_, index) => ({
    userId: index + 1,
    rank: index + 1,
    integral: (count - index) * 1000,
  })),
  integral1: 300,
});

test.each([
  ['from the 12th place past the 9th', 20, 12, 3500, { place: 9, by: 3 }],
  ['no further than before', 20, 12, 10, null],
  ['last, and without a scratch on the boss', 20, 20, 0, null],
  ['behind a board with room', 20, 99, 100, { place: 21 }],
  ['nowhere by what the board knows already', 20, 99, 0, null],
  ['behind a full board there is no place', 100, 999, 100, null],
  ['onto the board from outside', 20, 99, 5000, { place: 16 }],
])('%s', (_, count, userId, damage, expected) => {
  // On a board of 20, rank r holds (21 - r) * 1000. From outside, 5000 damage lands at 16 just
  // because integral1 adds 300: 5300 beats the 5000 there, while a bare 5000 would tie and give
  // 17.
  const ranking = withOwnRow(board(count), userId);
  const before = ranking.myRankData.integral;
  expect(climb(ranking, damage)).toEqual(expected);
  expect(ranking.myRankData.integral).toBe(before + damage);
});

test('the end of a fight counts on from the board before it', async () => {
  const client = await startTestClient();
  await client.open('mainScene/prefabs/pveMobileFortressPrefab/pveMobileFortressPrefab');
  await client.pass(rankingOfToday);
  const known = rankingOfToday();
  // The screen below fetches another board, which holds the fight already.
  Event.emit(EventKeyEnum.endBattle_callback, BATTLE_SCENE.PVE_FORTRESS);
  await client.request('game.pveHandler.getList', {});
  expect(rankingOfToday()).toBe(known);
  await client.stop();
});
