import { AppMain } from '../../foundation/AppMain';
import { Thor } from '../../foundation/ui/Thor';
import { RankListType } from '../../rank/RankListType';

/** Who has brought how many stars out of the rifts. */
export class spaceChallengeRank extends Thor {
  static override readonly className: string = 'spaceChallengeRank';

  override start(): void {
    this.$ui._board.$pveFortRank.setData(RankListType.riftStars);
  }

  _onBtnRewardsTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/ActivityPrefab/spaceChallenge/spaceChallengeReward', 'Canvas');
  }
}
