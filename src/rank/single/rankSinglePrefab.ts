/*
 * Shows a ranking from data the caller already holds, without asking the server for it. setData()
 * stores list, reward bands, own place and texts, and updateUI() spreads them over the own panel,
 * the podium and the list. Drawing waits until the component has started and a list has been
 * given, so setData() and start() may come in either order. The reward button passes the same
 * bands on to a popup.
 */
import { button, list, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, placed, text } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import head from '../../home/items/heads/headPrefab';
import { rewards } from '../../home/items/rewards/rewardRow';
import type { ItemEntry } from '../../net/protocol';
import { bandAt, type Places } from '../bands';
import { podium } from '../board/Podium';
import { ownLooks, type RankEntry } from '../records';
import { rankRow } from '../rows/RankRow';
import { rankSingle123 } from './rankSingle123';
import { rankSinglePrefabItem } from './rankSinglePrefabItem';
import type { rankSingleReward } from './rankSingleReward';
import { type SingleTexts, usualScore } from './score';

/** Places that bring the same, as the rankings of events have them. */
export interface RankRewardBand extends Places {
  /**
   * Given for each place from min_rank to max_rank of the band.
   */
  reward: ItemEntry[];
}

const rewardPopup = 'mainScene/prefabs/rankSinglePrefab/rankSingleReward';

/** A ranking whose list the feature has already: the best three, the others, and what the player's own place brings. */
export class rankSinglePrefab extends Thor {
  /**
   * Null means that no data has come yet, which stops updateUI(). An empty list does get drawn,
   * with an empty podium.
   */
  private rankList: RankEntry[] | null = null;
  private rewardList: RankRewardBand[] = [];
  /**
   * Rank 0 stands for a player who is not on the board.
   */
  private myRank: Pick<RankEntry, 'rank' | 'integral'> = { rank: 0 };
  private i18nMap: SingleTexts | undefined;

  setData(
    rankList: RankEntry[],
    rewardList: RankRewardBand[] = [],
    myRank?: Partial<Pick<RankEntry, 'rank' | 'integral'>>,
    i18nMap?: SingleTexts,
  ): void {
    // The 0 comes first in the spread so that a given rank replaces it: { integral: 50 } becomes {
    // rank: 0, integral: 50 }.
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
    // Looks for the rank, not the position, so the list need not be sorted. With only ranks 1 and
    // 3 present, the middle element is undefined and still keeps its slot.
    const top = [1, 2, 3].map((place) => rankList.find(({ rank }) => rank === place));
    const { $ui } = this;
    for (const [index, entry] of top.entries()) {
      // Index 0 addresses _rankSingle123_1 and so on; these names must match the three given to
      // podium() in the layout below.
      $ui[`_rankSingle123_${index + 1}`].$rankSingle123.setData(entry, i18nMap);
    }
    $ui._podium.$Podium.show(top);
    // The best three stand on the podium already, so the list starts with rank 4.
    const others = rankList.filter(({ rank }) => rank > 3);
    // The cells need the texts for their captions; they are handed over here, before
    // initScrollview() names the cell and sets up the list.
    $ui._list.$ScrollViewE.setScrollviewDatas(others, i18nMap);
    $ui._list.$ScrollViewE.initScrollview(others, 'rankSinglePrefabItem');
  }

  private showOwn(): void {
    const { _head, _labName, _labPlace, _labCaption, _labScore, _rewards } = this.$ui;
    const { rank, integral = 0 } = this.myRank;
    const own = ownLooks();
    _head.$headPrefab.setData(own);
    _labName.$i18nLabel.showPlain(own.nickname ?? '');
    // Rank 0 is falsy, so it gets the words for no place and the grey colour instead of a number.
    if (rank) _labPlace.$i18nLabel.showPlain(rank);
    else _labPlace.$i18nLabel.init('4_FORTRESS10');
    _labPlace.$Label.color = rank ? '#FFFFFF' : '#959595';
    // Falls back just as scoreWorth() does, so the panel and the rows name the score alike.
    _labCaption.$i18nLabel.init(this.i18nMap?.scoreName ?? usualScore);
    _labScore.$Label.string = integral;
    // A place outside the bands brings nothing, and the empty array clears rewards shown earlier.
    _rewards.$rewardRow.setData(bandAt(this.rewardList, rank)?.reward ?? []);
  }

  _onBtnRewardTouchEnd(): void {
    openPopup<rankSingleReward>(rewardPopup, this.rewardList);
  }
}

/**
 * Includes the left margin of 16: the panel is 216 wide and ends at 232, and the middle starts at
 * 240.
 */
const ownWidth = 232;
const caption = (name: string, key: string, top: number) =>
  text(name, { key, size: 17, left: 16, right: 16, top, align: 'center', color: color.dim });
const value = (name: string, top: number, size: number) =>
  text(name, { size, bold: true, left: 16, right: 16, top, align: 'center' });

export default fullScreen(rankSinglePrefab, { title: '3_pvpPointsRace6', home: true, background: 'ui/bg/ranks' }, [
  box('middle', { left: ownWidth + 8, right: 388, top: 64, bottom: 0 }, [
    podium('_podium', rankSingle123, ['_rankSingle123_1', '_rankSingle123_2', '_rankSingle123_3']),
  ]),
  panel({ left: 16, width: ownWidth - 16, top: 84, height: 470, safe: true }, [
    placed('_head', head, { top: 18, width: 84, height: 84 }),
    value('_labName', 108, 20),
    caption('rank', '4_activity36', 148),
    value('_labPlace', 170, 34),
    caption('_labCaption', '5_rankSingle1', 226),
    value('_labScore', 248, 26),
    caption('rewards', '4_FORTRESS2', 300),
    rewards('_rewards', { top: 328, left: 12, right: 12, size: 60, gap: 6, most: 3, justify: 'center' }),
    button('_btnReward', '3_rankPrefab4', { bottom: 16, width: 168, height: 48, icon: 'ui/icon/gift' }),
  ]),
  list('_list', {
    right: 16,
    width: 372,
    top: 80,
    bottom: 16,
    safe: true,
    cell: rankRow(rankSinglePrefabItem),
    empty: 'rank_nobody',
    emptyIcon: 'ui/icon/rank',
  }),
]);
