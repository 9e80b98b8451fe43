import { EVENT_TOKEN, GOLD } from '../../../content/itemIds';
import { letterOf } from '../../../content/letters';
import type { Player } from '../../players/Player';
import { owned, take } from '../../rules/inventory';
import { receiveLetter } from '../../social/letters';

const goldForOne = 500;

/** Tokens are worth something only while an event takes them: what is left then becomes gold, by mail. */
export function buyTokens(player: Player): void {
  const left = owned(player, EVENT_TOKEN);
  if (!left) return;
  take(player, [{ id: EVENT_TOKEN, num: left }]);
  receiveLetter(player, {
    format: letterOf('event_tokens'),
    params: [left],
    reward: [{ id: GOLD, num: left * goldForOne }],
  });
}
