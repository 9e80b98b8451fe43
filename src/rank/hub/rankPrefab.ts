import type { Component } from '../../engine/node/Component';
import { AppMain } from '../../foundation/AppMain';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Panels } from '../../foundation/ui/Panels';
import { Thor } from '../../foundation/ui/Thor';
import { RankListType } from '../RankListType';
import { rankHelper } from '../rankHelper';
import type { rankReward } from '../rewards/rankReward';
import { type RankTab, rankTabs } from './rankTabs';

const folder = 'mainScene/prefabs/rankPrefab/';
const arenaBoards = [RankListType.pointsRace, RankListType.pointsRaceAll, RankListType.elite];
const firstTab = 'pvpPointsRaceRank';

type Board = Component & { setData(type: RankListType): void };

/** Every leaderboard of the game behind one tree of tabs. */
export class rankPrefab extends Thor {
  static override readonly className: string = 'rankPrefab';

  private defaultRankId = firstTab;
  private curRankId: string | null = null;
  private readonly tabs = this.tree();
  private panels!: Panels;

  override start(): void {
    this.panels = new Panels(this.$ui._nodeRank);
    this.$ui._btn_reward.$Reminder.refreshReminder(rankHelper.shownKinds);
    rankHelper.getRankRewardList();
    this.setDefaultRank(this.defaultRankId);
  }

  /** The tab on which it opens: the screens of the modes lead to their own boards. */
  @isComponentValid
  setDefaultRank(id: string): void {
    this.defaultRankId = id;
    if (this.started) this.$ui._rankToggleContainerMain.$rankToggleContainerMain.setData(this.tabs, id);
  }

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
    if (tab.subList?.length) return;
    this.$ui._labBoard.$i18nLabel.init(tab.i18nString, tab.i18nParams);
    const name = arenaBoards.includes(tab.rankListId) ? 'pvpPointsRaceRank' : 'pveFortRank';
    this.panels.show(tab.id, `${folder}${name}/${name}`, (node) =>
      node.getComponent<Board>(name)?.setData(tab.rankListId),
    );
  }

  _onBtn_rewardTouchEnd(): void {
    const isPaid = ({ bNotShowReward }: RankTab) => !bNotShowReward;
    const paid = this.tabs.filter(isPaid).map((main) => ({ ...main, subList: main.subList!.filter(isPaid) }));
    const current = this.curRankId?.includes('pvpQualifyingRank') ? firstTab : this.curRankId;
    AppMain.Invoke.Loader.loadPrefab(`${folder}rankReward/rankReward`, 'Canvas', (node) =>
      node.getComponent<rankReward>('rankReward')?.setData(current, paid),
    );
  }
}
