import { openStatistics } from '../../battle/statistics/openStatistics';
import { placed } from '../../foundation/layout/pieces';
import twoPlayers from './blocks/twoPlayers';
import { countdown, endScreen, okButton, statisticsButton } from './EndScreen';
import { ReplayEnd } from './ReplayEnd';

/** A replay has ended well for the player with whose eyes it was seen. */
export class battleEndWinVideo extends ReplayEnd {
  protected readonly sound = 'battle_end_win';

  _onBtnStatisticsTouchEnd(): void {
    openStatistics(this.playBattleInfo?.getBattleInfo());
  }
}

export default endScreen(
  battleEndWinVideo,
  'won',
  [placed('_players', twoPlayers)],
  [countdown, statisticsButton, okButton],
);
