import { placed } from '../../foundation/layout/pieces';
import twoPlayers from './blocks/twoPlayers';
import { countdown, endScreen, okButton } from './EndScreen';
import { ReplayEnd } from './ReplayEnd';

/** A replay has ended badly for the player with whose eyes it was seen. */
export class battleEndLoseVideo extends ReplayEnd {
  protected readonly sound = 'battle_end_lose';
}

export default endScreen(battleEndLoseVideo, 'lost', [placed('_players', twoPlayers)], [countdown, okButton]);
