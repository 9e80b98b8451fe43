/*
 * Shows what the leaderboards bring: main tabs, their sub-tabs, and for the chosen one either a
 * list of marks or the bands of paid places, which are a prefab of their own. Everything follows
 * curRankId: a tap on a tab changes it and calls showList, which picks the content. Nothing is
 * listed until the server's answer has gone through take, not even the bands. A claim draws the
 * list anew and refreshes the red dots.
 */
import { sortBy } from 'es-toolkit';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list, popup } from '../../foundation/layout/controls';
import { box, column, type Piece, row, screen } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { comTab } from '../../foundation/widgets/comTab';
import comTab1 from '../../foundation/widgets/comTab1';
import comTab2 from '../../foundation/widgets/comTab2';
import { askServer } from '../../net/askServer';
import { claimReward } from '../../net/claimReward';
import type { RankTab } from '../hub/rankTabs';
import { type RankReachEntry, type RankRewardListResult, rankHelper } from '../rankHelper';
import type { pveFARankPrefab } from './pveFARankPrefab';
import rankRewardItem, { type RankMark } from './rankRewardItem';

const bandPopup = 'mainScene/prefabs/pveFortressAssault/pveFARankPrefab';
/** Room for the name of a corridor or a race. */
const subTabWidth = 190;
/** Tabs whose places are paid; the others have marks for the first to reach them. */
const hasBands = (id: string) => id === 'pve4' || id === 'trade' || id === 'pvpEliteRank' || id.includes('pve2');

/** The lists begin below the bar of the sub-tabs. */
const belowTabs = 54;

/** What the leaderboards bring: marks that reward everybody once somebody has reached them, and places that are paid. */
export class rankReward extends Thor {
  /**
   * The id of a sub-tab, or of a main tab that has none.
   */
  private curRankId: string | null = null;
  private tabs: RankTab[] = [];
  /** By main tab: the sub-tab where the player was last. */
  private readonly lastSubRankIdMap: Record<string, string> = {};
  /**
   * Null until the first answer, which keeps showList from drawing marks as unreached too early.
   */
  private reachRewardList: RankReachEntry[] | null = null;
  /**
   * As of the last answer. A claim isn't added here but shows through rankHelper.claimed().
   */
  private rewardReceiveRecord: number[] = [];
  /**
   * Loaded once, then hidden and shown again, so layInto runs a single time.
   */
  private pveFARankNode: Node | null = null;

  setData(curRankId: string | null, tabs: RankTab[] = []): void {
    Object.assign(this, { curRankId, tabs });
    // Before start the values are only stored, and start draws them.
    if (this.started) this.updateUI();
  }

  override start(): void {
    // A new login asks again, as the stored answer may be out of date by then.
    Event.on(EventKeyEnum.login_succ, this.request, this);
    this.updateUI();
    this.request();
  }

  private request(): void {
    askServer('game.rankHandler.getRankRewardList', {}, ({ result }) => this.take(result));
  }

  @isComponentValid
  private take({ data, record }: RankRewardListResult): void {
    this.reachRewardList = data;
    this.rewardReceiveRecord = record;
    this.showList();
  }

  private claim(id: number): void {
    claimReward('game.rankHandler.rankReward', { id }, () => {
      this.showList();
      rankHelper.markChanged();
    });
  }

  /** What was claimed as the line broke stands in the player's own record. */
  private isClaimed(id: number): boolean {
    return this.rewardReceiveRecord.includes(id) || rankHelper.claimed().includes(id);
  }

  updateUI(): void {
    this.showMainTabs();
    this.showSubTabs();
    this.showList();
  }

  // ---- tabs

  /** The main tab that is chosen, or that holds the chosen one. */
  private get main(): RankTab | undefined {
    // For 'pve2_1' this is the main tab whose subList holds that id. Undefined when no tab
    // matches.
    const { curRankId } = this;
    return this.tabs.find(({ id, subList = [] }) => id === curRankId || subList.some((sub) => sub.id === curRankId));
  }

  private showMainTabs(): void {
    const choose = (main: RankTab) => {
      const { id, subList = [] } = main;
      const last = subList.find((sub) => sub.id === this.lastSubRankIdMap[id]);
      // The sub-tab visited last wins, then the first one, then the main tab itself if it has no
      // sub-tabs.
      this.curRankId = (last ?? subList[0] ?? main).id;
      this.showSubTabs();
      this.showList();
    };
    fillTabs(this.$ui._mainTabs, comTab1, this.tabs, this.main, choose);
  }

  private showSubTabs(): void {
    const { main, curRankId } = this;
    const { _subTabs, _scrollviewR1, _scrollviewR2 } = this.$ui;
    // Undefined without sub-tabs, and also when curRankId is the id of the main tab itself. Then
    // the bar is hidden and the second list, which uses the full height, takes over.
    const sub = main?.subList?.find(({ id }) => id === curRankId);
    _subTabs.active = Boolean(sub);
    _scrollviewR1.active = Boolean(sub);
    _scrollviewR2.active = !sub;
    if (!sub) return;
    // Also remembers a sub-tab that came in through setData and was never tapped.
    this.lastSubRankIdMap[main!.id] = sub.id;
    const choose = ({ id }: RankTab) => {
      this.curRankId = id;
      this.lastSubRankIdMap[main!.id] = id;
      this.showList();
    };
    fillTabs(_subTabs, comTab2, main!.subList!, sub, choose);
    // Set after fillTabs, which replaces the nodes and their widths with them.
    for (const tab of _subTabs.children) tab.width = subTabWidth;
  }

  // ---- what they hold

  @isComponentValid
  private showList(): void {
    const { curRankId, reachRewardList, main } = this;
    const { _scrollviewR1, _scrollviewR2 } = this.$ui;
    // Hidden before the early return, so that bands of the previous tab can't stay in view.
    if (this.pveFARankNode) this.pveFARankNode.active = false;
    if (!reachRewardList || !curRankId) return;
    const isBelowTabs = this.$ui._subTabs.active;
    const isPaid = hasBands(curRankId);
    // Overrides what showSubTabs has set: for paid places both lists are off.
    _scrollviewR1.active = isBelowTabs && !isPaid;
    _scrollviewR2.active = !isBelowTabs && !isPaid;
    if (isPaid) return this.showBands(curRankId);
    // If curRankId names a main tab with sub-tabs, the marks of its first sub-tab are listed.
    const tab = main?.subList?.find(({ id }) => id === curRankId) ?? main?.subList?.[0] ?? main;
    const list = isBelowTabs ? _scrollviewR1 : _scrollviewR2;
    list.$ScrollViewE.initScrollview(tab ? this.marksOf(tab.rankListId) : [], 'rankRewardItem');
  }

  /** What can still be claimed comes first. */
  private marksOf(rankId: number): RankMark[] {
    const marks = rowsOf(AppMain.Invoke.Config, 'rankReward', 'rank_id', rankId).map((row): RankMark => {
      const id = row.id;
      const reachUserInfo = this.reachRewardList!.find(({ rankRewardId }) => rankRewardId === id);
      return { id, reachUserInfo, bReceive: this.isClaimed(id), claim: () => this.claim(id) };
    });
    // False counts as 0 and true as 1, then the id decides: of marks 1, 2 and 3 with 1 claimed,
    // the order is 2, 3, 1. Marks nobody has reached aren't set apart from the claimable ones.
    return sortBy(marks, [({ bReceive }) => Number(bReceive), 'id']);
  }

  private showBands(kind: string): void {
    const { _bands, _subTabs } = this.$ui;
    const { place } = _bands.$Widget;
    // The place is assigned as a new object, with only top changed: 54 under the sub-tabs, else 0.
    _bands.$Widget.place = { ...place, top: _subTabs.active ? belowTabs : 0 };
    const show = (node: Node) => {
      node.active = true;
      node.getComponent<pveFARankPrefab>('pveFARankPrefab')!.setData(kind);
    };
    if (this.pveFARankNode) return show(this.pveFARankNode);
    AppMain.Invoke.Loader.loadPrefab(bandPopup, _bands, (node) => {
      // After two taps in haste the first one has brought it already.
      if (this.pveFARankNode) return node.destroy();
      this.pveFARankNode = node;
      node.getComponent<pveFARankPrefab>('pveFARankPrefab')!.layInto();
      // Loading takes time, and the player may have changed tabs meanwhile. So the current
      // curRankId decides whether the node is shown at all.
      if (this.curRankId && hasBands(this.curRankId)) show(node);
      else node.active = false;
    });
  }
}

function fillTabs(
  bar: Node,
  piece: Piece,
  tabs: RankTab[],
  chosen: RankTab | undefined,
  choose: (tab: RankTab) => void,
) {
  bar.destroyAllChildren();
  for (const tab of tabs) {
    const node = piece();
    bar.addChild(node);
    const { i18nString, i18nParams, rewardRedType } = tab;
    // Compared by identity, so chosen has to be an object out of tabs, as main and sub are.
    const isChecked = tab === chosen;
    node.getComponent(comTab)!.setData({ i18nString, i18nParams, isChecked, cbClick: () => choose(tab) });
    if (rewardRedType) node.$Reminder.refreshReminder(rewardRedType);
  }
}

const area = { left: 192, right: 0, bottom: 0 };
const marks = { cell: rankRewardItem, empty: 'rank_noMarks', emptyIcon: 'ui/icon/gift' };

/**
 * The bar is 44 high and belowTabs is 54, which leaves a gap of 10 above the first list. The bar
 * sets bottom to undefined to drop the value it would take from area.
 */
export default screen(rankReward, [
  popup('3_rankReward1', { width: 1032, height: 600 }, [
    column('_mainTabs', { left: 0, width: 176, top: 0, bottom: 0, gap: 6 }),
    row('_subTabs', { ...area, bottom: undefined, top: 0, height: 44, gap: 6 }),
    list('_scrollviewR1', { ...area, top: belowTabs, ...marks }),
    list('_scrollviewR2', { ...area, top: 0, ...marks }),
    box('_bands', { ...area, top: 0 }),
  ]),
]);
