import { AppMain } from '../../foundation/AppMain';
import { Thor } from '../../foundation/ui/Thor';
import type { ItemEntry } from '../../net/protocol';
import { bandAt, type Places } from '../bands';
import { ownLooks, type RankEntry } from '../records';
import type { rankSingleReward } from './rankSingleReward';
import { type SingleTexts, usualScore } from './score';

/** Places that bring the same, as the rankings of events have them. */
export interface RankRewardBand extends Places {
  reward: ItemEntry[];
}

const rewardPopup = 'mainScene/prefabs/rankSinglePrefab/rankSingleReward';

/** A ranking whose list the feature has already: the best three, the others, and what the player's own place brings. */
export class rankSinglePrefab extends Thor {
  static override readonly className: string = 'rankSinglePrefab';

  private rankList: RankEntry[] | null = null;
  private rewardList: RankRewardBand[] = [];
  private myRank: Pick<RankEntry, 'rank' | 'integral'> = { rank: 0 };
  private i18nMap: SingleTexts | undefined;

  setData(
    rankList: RankEntry[],
    rewardList: RankRewardBand[] = [],
    myRank?: Partial<Pick<RankEntry, 'rank' | 'integral'>>,
    i18nMap?: SingleTexts,
  ): void {
    Object.assign(this, { rankList, rewardList, myRank: { rank: 0, ...myRank }, i18nMap });
    this.updateUI();
  }

  override start(): void {
    this.updateUI();
  }

  updateUI(): void {
    const { rankList, i18nMap } = this;
    if (!this.started || !rankList) return;
    this.showOwn();
    const top = [1, 2, 3].map((place) => rankList.find(({ rank }) => rank === place));
    const { $ui } = this;
    for (const [index, entry] of top.entries()) {
      $ui[`_rankSingle123_${index + 1}`].$rankSingle123.setData(entry, i18nMap);
    }
    $ui._podium.$Podium.show(top);
    const others = rankList.filter(({ rank }) => rank > 3);
    $ui._list.$ScrollViewE.setScrollviewDatas(others, i18nMap);
    $ui._list.$ScrollViewE.initScrollview(others, 'rankSinglePrefabItem');
  }

  private showOwn(): void {
    const { _head, _labName, _labPlace, _labCaption, _labScore, _rewards } = this.$ui;
    const { rank, integral = 0 } = this.myRank;
    const own = ownLooks();
    _head.$headPrefab.setData(own);
    _labName.$i18nLabel.showPlain(own.nickname ?? '');
    if (rank) _labPlace.$i18nLabel.showPlain(String(rank));
    else _labPlace.$i18nLabel.init('4_FORTRESS10');
    _labPlace.$Label.color = rank ? '#FFFFFF' : '#959595';
    _labCaption.$i18nLabel.init(this.i18nMap?.scoreName ?? usualScore);
    _labScore.$Label.string = String(integral);
    _rewards.$rewardRow.setData(bandAt(this.rewardList, rank)?.reward ?? []);
  }

  _onBtnRewardTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(rewardPopup, 'Canvas', (node) =>
      node.getComponent<rankSingleReward>('rankSingleReward')?.setData(this.rewardList),
    );
  }
}
