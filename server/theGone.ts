import { remove } from 'es-toolkit';
import { minute } from '../src/foundation/tools/Calendar';
import { moment } from './Agenda';
import { isCaptain } from './captains/Captain';
import { letGo } from './guild/impeachment';
import type { Hand } from './Hand';
import { isClimbed, lookAtLadder, openLadder } from './pvp/ladder';

type IsGone = (userId: number) => boolean;

/**
 * Players whose files were deleted leave what keeps its players by their ids, and can't do without one of them. Whatever else
 * does so has its line here.
 */
moment(
  'the gone',
  (after) => after - (after % minute) + minute,
  async (hand) => {
    const isMissing: IsGone = (userId) => !isCaptain(userId) && !hand.game.briefs.has(userId);
    for (const { gameId } of hand.game.servers) await freePlaces(hand, gameId, isMissing);
    // A damaged file may be mended: its player keeps the guild.
    await letGo(hand, (userId) => hand.game.isGone(userId));
  },
  { isFleeting: true },
);

async function freePlaces(hand: Hand, gameId: number, isGone: IsGone): Promise<void> {
  if (!isClimbed(hand.game, gameId)) return;
  if (!Object.values(lookAtLadder(hand, gameId)).flat().some(isGone)) return;
  for (const places of Object.values(await openLadder(hand, gameId))) remove(places, isGone);
}
