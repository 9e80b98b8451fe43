/*
 * Checks how `receiveLetter` trims the mailbox, on a plain object with just the fields it uses.
 */
import { expect, test } from 'vitest';
import { GOLD } from '../../content/itemIds';
import { letterOf } from '../../content/letters';
import { items, range } from '../../content/rows';
import type { Player } from '../players/Player';
import { receiveLetter } from './letters';

test('of the letters in which nothing waits the newest 200 stay, of the others all', () => {
  const player = { own: { letters: 0, mails: [] }, now: 0, tell() {} } as unknown as Player;
  const format = letterOf('guild_position');
  receiveLetter(player, { format, reward: items([GOLD, 1]) });
  for (const number of range(1, 250)) receiveLetter(player, { format, params: [number] });
  const { mails } = player.own;
  // The newest come first, so letters 250 down to 51 fill indexes 0 to 199. The gold letter,
  // oldest of all, survives behind them because its reward is unclaimed.
  expect([mails.length, mails[0].params, mails[199].params, mails[200].reward]).toEqual([
    201,
    [250],
    [51],
    items([GOLD, 1]),
  ]);
});
