/*
 * Shows what each place in the race earns, with one tab for each of three config tables. Choosing
 * a tab reads its table, turns the rows into bands and refills the one shared list.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { list, popup } from '../../foundation/layout/controls';
import { column, screen } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { comTab } from '../../foundation/widgets/comTab';
import comTab1 from '../../foundation/widgets/comTab1';
import { bandRow } from '../../rank/rewards/BandRow';
import { placesOf, type RankRewardRow } from '../../rank/rewards/bandsOf';
import { pvpPointsRaceRewardItem } from '../../rank/rewards/pvpPointsRaceRewardItem';
import { pvpPointsRaceHelper } from './pvpPointsRaceHelper';

interface Tab {
  key: string;
  /**
   * A function, so that the table is read when the tab is chosen and not when the module loads.
   */
  bands(): RankRewardRow[];
}

const tabs: Tab[] = [
  {
    key: '3_pvpPointsRaceReward2',
    bands: () => rows('pvp_sports_darank').map((row) => placesOf(row, row.daily_items)),
  },
  {
    key: '3_pvpPointsRaceReward3',
    bands: () => rows('pvp_sports_rank').map((row) => placesOf(row, row.local_items)),
  },
  {
    key: '3_pvpPointsRaceReward4',
    bands: () => rows('pvp_sports_clrank').map((row) => placesOf(row, row.cluster_items)),
  },
];
/**
 * Found by position: whoever reorders the tabs must keep this index on the one for all servers.
 */
const ofAllServers = tabs[2];

/**
 * Declared after the tabs that use it, which works because their functions run only once the
 * module has loaded. Calling one while the array is built would throw.
 */
const rows = <Name extends 'pvp_sports_darank' | 'pvp_sports_rank' | 'pvp_sports_clrank'>(name: Name) =>
  rowsOf(AppMain.Invoke.Config, name);

/** What the places of the points race bring, each day and at the season's end. */
export class pvpPointsRaceReward extends Thor {
  override start(): void {
    const isCross = pvpPointsRaceHelper.getMyData()?.bCross;
    for (const tab of tabs) {
      // Without the player's data, or without bCross in it, the third tab is left out.
      if (tab === ofAllServers && !isCross) continue;
      const node = comTab1();
      this.$ui._tabs.addChild(node);
      node
        .getComponent(comTab)!
        .setData({ i18nString: tab.key, isChecked: tab === tabs[0], cbClick: () => this.choose(tab) });
    }
    // The first tab was marked as checked above; this fills the list to match it.
    this.choose(tabs[0]);
  }

  private choose(tab: Tab): void {
    this.$ui._bands.$ScrollViewE.initScrollview(tab.bands(), 'pvpPointsRaceRewardItem');
    // The tabs share one list, so a new table starts at the top and not where the last one was
    // left.
    this.$ui._bands.$ScrollViewE.scrollToIndex(0);
  }
}

export default screen(pvpPointsRaceReward, [
  popup('3_pvpPointsRaceReward1', { width: 850, height: 600 }, [
    column('_tabs', { left: 0, top: 0, bottom: 0, width: 194 }),
    list('_bands', { left: 210, right: 0, top: 0, bottom: 0, cell: bandRow(pvpPointsRaceRewardItem) }),
  ]),
]);
