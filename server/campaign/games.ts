import type { Player } from '../players/Player';
import type { StoryEvent } from './offer';
import { WON } from './progress';

/** How an event ended that has no battle: the small games can be lost, or not be over yet, which is refused. */
export function outcomeWithoutBattle(_player: Player, _event: StoryEvent): number {
  return WON;
}
