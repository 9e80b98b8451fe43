import { DIAMOND } from '../../content/itemIds';
import { range } from '../../content/rows';
import type { Game } from '../../server/Game';
import { TestPlayer } from '../../server/TestPlayer';
import { Besieger } from './Besieger';
import { type Flood, others } from './flood';

/*
 * Players who add without end to what others have to read: gifts to their guild, and orders that their client never confirms.
 */

const [cardForAMonth, smallGift] = [2001, 2081];
const crowd = range(1, 8).map((number) => `hoarder ${number}`);
const founding = { name: 'TheHoard', flag: '1-1', guildNotice: '', automaticJoin: 1, limitLevel: 1 };

/** They are in one guild with all who play on beside the floods. */
export async function gather(game: Game): Promise<void> {
  const [founder, ...members] = [...crowd, ...others].map((uid) => new Besieger(game, uid));
  for (const one of [founder, ...members]) {
    await one.login();
    await one.ask('game.testHandler.setPlayer', { level: 30, threadId: 10_020 });
  }
  await founder.ask('game.testHandler.giveItems', { items: [{ id: DIAMOND, num: 1000 }] });
  await founder.ask('game.guildHandler.create', founding);
  const { guildId } = (await founder.record()).user;
  for (const one of members) await one.ask('game.guildHandler.apply', { guildId });
}

/** As much as in some hours of trying. */
export async function hoard(game: Game, rounds: number): Promise<void> {
  const hoarders = crowd.map((uid) => new Besieger(game, uid));
  for (const one of hoarders) await one.login();
  for (let round = 0; round < rounds; round++) {
    for (const one of hoarders) {
      await one.ask('game.payHandler.pay', { payId: smallGift });
      await one.ask('game.guildGiftHandler.handOut', { id: 1, words: 'Cheers' });
    }
  }
  const [first] = hoarders;
  first.isDeaf = true;
  for (let order = 0; order < rounds * crowd.length; order++)
    await first.ask('game.payHandler.pay', { payId: cardForAMonth });
}

/** The one with the orders logs in again and again. */
export const visits: Flood = async (port) => {
  let isOver = false;
  const come = async () => {
    while (!isOver) (await TestPlayer.login(port, crowd[0])).cut();
  };
  // The server may end before the last visit.
  come().catch((error) => isOver || console.error('a hoarder is kept out:', error));
  return () => {
    isOver = true;
  };
};
