/*
 * Shows a ranking of stars as a full screen. On start the screen tells the placed board which list
 * to show, and that list type is the one thing it hands over. A tap on the gift button loads the
 * reward prefab onto the canvas.
 */
import { AppMain } from '../../foundation/AppMain';
import { button } from '../../foundation/layout/controls';
import { placed } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import board from '../../rank/board/pveFortRank';
import { RankListType } from '../../rank/RankListType';

/** Who has brought how many stars out of the rifts. */
export class spaceChallengeRank extends Thor {
  override start(): void {
    this.$ui._board.$pveFortRank.setData(RankListType.riftStars);
  }

  _onBtnRewardsTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/ActivityPrefab/spaceChallenge/spaceChallengeReward', 'Canvas');
  }
}

/**
 * The button ends at 10 + 44 = 54, so it stays clear of the board, which begins at 64.
 */
export default fullScreen(spaceChallengeRank, { title: '8_spaceChallenge_6', home: true, background: 'ui/bg/ranks' }, [
  placed('_board', board, { left: 0, right: 0, top: 64, bottom: 0 }),
  button('_btnRewards', '3_rankPrefab4', {
    right: 80,
    top: 10,
    width: 150,
    height: 44,
    size: 19,
    icon: 'ui/icon/gift',
    safe: true,
  }),
]);
