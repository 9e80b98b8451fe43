/*
 * Keeps three answers in turn on a bare record and expects just the first to stay.
 */
import { expect, test } from 'vitest';
import { findAnswer, keepAnswer, type LastAnswer } from './lastAnswers';
import type { PlayerRecord } from './PlayerRecord';

test('a lost answer is found again; neither what was looked up nor a long list fills the record', () => {
  const player = { own: { lastAnswers: [] as LastAnswer[] } as PlayerRecord['own'] };
  keepAnswer(player, 'game.bagHandler.use', 'box', { rewards: [{ id: 3, num: 20 }] });
  keepAnswer(player, 'game.userHandler.findAnswer', 'again', { answer: findAnswer(player, 'box') });
  // Each name takes six characters with its quotes and comma, about 120,000 in all, which is above
  // the limit of 65,536.
  keepAnswer(player, 'game.rankHandler.getRankList', 'ranks', { rankList: Array(20_000).fill('Ann') });
  expect(player.own.lastAnswers).toEqual([{ key: 'box', result: { rewards: [{ id: 3, num: 20 }] } }]);
});
