import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { openMode } from '../../battle/openMode';
import { Feature } from '../../data/Feature';
import { UnlockManager } from '../../data/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import type { Claim } from '../../home/items/claimRow';
import { getItems } from '../../home/items/getItems';
import { RankListType } from '../../rank/RankListType';
import { ownRow, type RankListResult } from '../../rank/records';
import { ActivityPanel } from '../ActivityPanel';
import { spaceChallengeHelper } from './spaceChallengeHelper';

/** Whoever brings the most stars out of the rifts in a server's first days. */
export class spaceChallengePrefab extends ActivityPanel {
  static override readonly className: string = 'spaceChallengePrefab';

  private place = 0;

  override start(): void {
    Event.on(EventKeyEnum.ACTIVITY_SPACE_CHALLENGE, this.askForPlace, this);
    this.askForPlace();
    super.start();
  }

  private askForPlace(): void {
    AppMain.Invoke.Net.request('game.rankHandler.getRankList', { type: RankListType.riftStars }, ({ code, result }) => {
      if (code === 200) this.takePlace(ownRow(result as RankListResult).rank);
    });
  }

  @isComponentValid
  private takePlace(place: number): void {
    this.place = place;
    this.updateUI();
  }

  protected override show(): void {
    const { place } = this;
    const { _labStars, _labPlace, _labUnranked, _prize, _marks, _timeEnd } = this.$ui;
    const stars = spaceChallengeHelper.getchapterStar();
    _labStars.$Label.string = String(stars);
    _labPlace.$Label.string = place ? String(place) : '–';
    _prize.active = place > 0;
    _labUnranked.active = !place;
    _prize.$rewardRow.setData(place ? spaceChallengeHelper.getRewards(place) : []);
    _timeEnd.$Countdown.until(spaceChallengeHelper.endTime(), {
      done: () => _timeEnd.$i18nLabel.init('8_upStarGift_15'),
    });
    const marks = spaceChallengeHelper.getCrackDashBasic().map(
      ({ id, reward }): Claim => ({
        title: ['4_SPACE7', [id]],
        ...{ rewards: reward, progress: [stars, id] },
        state: spaceChallengeHelper.isClaimed(id) ? 'taken' : stars >= id ? 'ready' : 'open',
        claim: () => spaceChallengeHelper.getRiftActivityReward(id, (getItemList) => getItems.show({ getItemList })),
      }),
    );
    _marks.$ScrollViewE.initScrollview(marks, 'claimRow');
  }

  _onBtnRankTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(
      'mainScene/prefabs/ActivityPrefab/spaceChallenge/spaceChallengeRank',
      'TopFullScreen',
    );
  }

  _onBtnStarTouchEnd(): void {
    const locks = UnlockManager.getInstance();
    if (locks.isUnlockByCfgId(Feature.rifts)) openMode(BATTLE_SCENE.PVE_PLANE);
    else locks.showUnlockTips(Feature.rifts);
  }
}
