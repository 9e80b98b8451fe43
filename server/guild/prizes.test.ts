/*
 * Checks what a guild prize comes to when payPrize is called repeatedly for one player, and whom
 * payWeek picks for the week's pay.
 */
import { expect, test } from 'vitest';
import { OwnRecord } from '../players/PlayerRecord';
import { payWeek } from './bossWeek';
import type { Guild } from './Guild';
import { payPrize } from './prizes';

test('a prize that somebody wins in two guilds pays as much as the better place, whichever comes first', () => {
  const player = { own: new OwnRecord(), now: 0, tell() {} };
  const win = (num: number, week = 1, name = 'boss 1') => {
    payPrize(player as never, { name, week, format: 1, reward: [{ id: 5, num }] });
    return player.own.mails.map(({ reward }) => reward[0].num);
  };
  expect(win(100)).toEqual([100]);
  // 100 is already paid, so the better place brings only the missing 400; the 200 after it adds
  // nothing and sends no letter.
  expect(win(500)).toEqual([400, 100]);
  expect(win(200)).toEqual([400, 100]);
  expect(win(200, 1, 'boss 2')).toEqual([200, 400, 100]);
  expect(win(200, 2)).toEqual([200, 200, 400, 100]);
});

test("whoever has hurt the guild's boss and come back on an older server has earned the week", () => {
  const joined = { position: 4, joinTime: 5 };
  // Member 1 has dealt damage and member 3 fought at 6, after the week began at 4; member 2 did
  // neither.
  const guild = { members: { 1: joined, 2: joined, 3: { ...joined, foughtAt: 6 } }, boss: { damageMap: { 1: 100 } } };
  const paid: number[] = [];
  payWeek({ send: (userId: number) => paid.push(userId) } as never, guild as unknown as Guild, 2, 4);
  expect(paid).toEqual([1, 3]);
});
