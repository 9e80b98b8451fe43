/*
 * Keeps one tree of tabs and shows the board that belongs to the checked one. start hands the tree
 * to rankToggleContainerMain, which calls back into onChecked; that sets the title, has Panels
 * show the right prefab and gives its component the list type. The reward button opens a popup
 * with the same tree, less the tabs marked as bringing no reward.
 */
import { Reminder } from '../../data/reminders/Reminder';
import type { Component } from '../../engine/node/Component';
import type { Node } from '../../engine/node/Node';
import { button, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, picture, placed, text } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Panels } from '../../foundation/ui/Panels';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import { RankListType } from '../RankListType';
import { rankHelper } from '../rankHelper';
import type { rankReward } from '../rewards/rankReward';
import { type RankTab, rankTabs } from './rankTabs';
import tabs from './rankToggleContainerMain';

const folder = 'mainScene/prefabs/rankPrefab/';
/**
 * These use the arena's prefab; the other lists, the qualifying ones among them, use pveFortRank.
 */
const arenaBoards = [RankListType.pointsRace, RankListType.pointsRaceAll, RankListType.elite];
/**
 * The id of a tab; that the arena's prefab bears the same name plays no part in finding it.
 */
const firstTab = 'pvpPointsRaceRank';

type Board = Component & { setData(type: RankListType): void };

/** Every leaderboard of the game behind one tree of tabs. */
export class rankPrefab extends Thor {
  private defaultRankId = firstTab;
  private curRankId: string | null = null;
  /**
   * Made once and kept: the container rebuilds its nodes when it gets another array, and it
   * compares tabs by identity.
   */
  private readonly tabs = this.tree();
  private panels!: Panels;

  override start(): void {
    // Must exist before setDefaultRank below, which checks a tab and so reaches panels.show
    // through onChecked.
    this.panels = new Panels(this.$ui._nodeRank);
    this.$ui._btn_reward.$Reminder.refreshReminder(rankHelper.shownKinds);
    rankHelper.getRankRewardList();
    this.setDefaultRank(this.defaultRankId);
  }

  /** The tab on which it opens: the screens of the modes lead to their own boards. */
  @isComponentValid
  setDefaultRank(id: string): void {
    // Before start the id is just remembered, and start passes it on; later the tree moves to it
    // at once.
    this.defaultRankId = id;
    if (this.started) this.$ui._rankToggleContainerMain.$rankToggleContainerMain.setData(this.tabs, id);
  }

  /**
   * Copies main and sub-tabs alike, so that both report to onChecked of this hub.
   */
  private tree(): RankTab[] {
    const cbChecked = (checked: boolean, tab: RankTab) => this.onChecked(checked, tab);
    return rankTabs().map((main) => ({
      ...main,
      cbChecked,
      subList: main.subList!.map((sub) => ({ ...sub, cbChecked })),
    }));
  }

  private onChecked(checked: boolean, tab: RankTab): void {
    if (!checked) return;
    this.curRankId = tab.id;
    // A group has no board of its own. Its sub-tab is reported right after it and replaces the id:
    // pve2 comes first, then pve2_1, which is shown.
    if (tab.subList?.length) return;
    this.$ui._labBoard.$i18nLabel.init(tab.i18nString, tab.i18nParams);
    const name = arenaBoards.includes(tab.rankListId) ? 'pvpPointsRaceRank' : 'pveFortRank';
    // Many tabs share one path, so the panel goes by the tab's id: pve3 and pve4 both load
    // pveFortRank but get different list types.
    this.panels.show(tab.id, `${folder}${name}/${name}`, (node) =>
      node.getComponent<Board>(name)?.setData(tab.rankListId),
    );
  }

  _onBtn_rewardTouchEnd(): void {
    const isPaid = ({ bNotShowReward }: RankTab) => !bNotShowReward;
    // Filters into new objects, so the hub's own tree keeps its unpaid tabs.
    const paid = this.tabs.filter(isPaid).map((main) => ({ ...main, subList: main.subList!.filter(isPaid) }));
    // The qualifying tabs have just been filtered out, so pvpQualifyingRank26, say, would not be
    // found in the popup; it opens on the first tab instead.
    const current = this.curRankId?.includes('pvpQualifyingRank') ? firstTab : this.curRankId;
    openPopup<rankReward>(`${folder}rankReward/rankReward`, current, paid);
  }
}

const tabsWidth = 240;
/**
 * The width of a board's side column and its margin, 372 + 16; the title thus keeps to the middle
 * of the podium.
 */
const listWidth = 388;

const dressReward = (node: Node) => {
  node.addComponent(Reminder);
  node.getChildByName('icon')!.$Sprite.color = color.amber;
};

export default fullScreen(rankPrefab, { title: '3_basePrefab12', home: true, background: 'ui/bg/ranks' }, [
  picture('dark', 'ui/ranks/side', { left: 0, width: tabsWidth, top: 64, bottom: 0 }),
  box('_nodeRank', { left: tabsWidth, right: 0, top: 64, bottom: 0, safe: 'left' }),
  text('_labBoard', {
    left: tabsWidth,
    right: listWidth,
    centerY: 268,
    size: 30,
    bold: true,
    align: 'center',
    outline: 3,
  }),
  placed('_rankToggleContainerMain', tabs, { left: 16, top: 76, bottom: 4, safe: true }),
  button(
    '_btn_reward',
    '3_rankPrefab4',
    { icon: 'ui/icon/gift', right: 80, top: 10, width: 150, height: 44, size: 19, safe: true, with: dressReward },
    [redDot()],
  ),
]);
