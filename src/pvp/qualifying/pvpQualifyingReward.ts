/*
 * Shows the rewards of the qualifying matches in three tabs: the season's places, the daily places
 * and the number of challenges fought. The fields tab and group hold the whole choice; a toggle
 * changes one of them through choose, and updateUI fills the matching list. The first two tabs
 * read bands from the config tables, the third joins the configured steps with the player's week
 * from pvpQualifyingHelper. Changed user data redraws the third tab only.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list, popup, tab } from '../../foundation/layout/controls';
import { column, has, row, screen } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import claimRow, { type Claim } from '../../home/items/rewards/claimRow';
import { getItems } from '../../home/items/rewards/getItems';
import type { UserInfo } from '../../net/protocol';
import { bandRow } from '../../rank/rewards/BandRow';
import { placesOf, type RankRewardRow } from '../../rank/rewards/bandsOf';
import { groupNames } from './groups';
import { type ActivityStep, pvpQualifyingHelper } from './pvpQualifyingHelper';
import { pvpQualifyingRewardItem } from './pvpQualifyingRewardItem';

/**
 * Numbers of the tabs, as in _tab1 and _tab3; tab 2, the daily rewards, is whatever is neither of
 * them.
 */
const season = 1;
const activity = 3;

/** What places bring, at the week's end and each day, and what challenges bring. */
export class pvpQualifyingReward extends Thor {
  private tab = season;
  private group = 1;

  /**
   * The first tab and group are checked before the listeners are added, so this does not reach
   * choose; the call of updateUI at the end draws the first list.
   */
  override start(): void {
    Event.on(EventKeyEnum.change_userData, this.onChange, this);
    const { $ui } = this;
    $ui._tab1.$Toggle.isChecked = $ui._group1.$Toggle.isChecked = true;
    $ui._tab3.$Reminder.refreshReminder(Kind.pvpQualifyingReward);
    for (const number of [1, 2, 3]) {
      $ui[`_tab${number}`].on(toggled, () => this.choose({ tab: number }));
      $ui[`_group${number}`].on(toggled, () => this.choose({ group: number }));
    }
    this.updateUI();
  }

  /**
   * The keys must be named like the fields they overwrite. A key left out keeps its value: { tab:
   * 2 } stays with the group chosen before.
   */
  private choose(choice: { tab?: number; group?: number }): void {
    Object.assign(this, choice);
    this.updateUI();
  }

  /**
   * Bands are scrolled back to the top, because the choice of another tab or group brings a
   * different table.
   */
  updateUI(): void {
    const { _bands, _steps } = this.$ui;
    _bands.active = this.tab !== activity;
    _steps.active = this.tab === activity;
    if (this.tab === activity) return this.showSteps();
    _bands.$ScrollViewE.initScrollview(bandsOf(this.tab, this.group), 'pvpQualifyingRewardItem');
    _bands.$ScrollViewE.scrollToIndex(0);
  }

  /**
   * The change holds only some fields, so it is passed over unless the week's data is among them.
   * The other tabs show nothing that depends on it.
   */
  private onChange(change: Partial<UserInfo>): void {
    if (this.tab === activity && change?.pvpQualifyingData) this.showSteps();
  }

  private showSteps(): void {
    this.$ui._steps.$ScrollViewE.initScrollview(pvpQualifyingHelper.steps().map(claimOf), 'claimRow');
  }
}

/**
 * Daily rewards come from one table either way; only the season's depend on crossStatus, which
 * swaps both the table and the column of items. Until a timetable has arrived crossStatus is
 * false, so the local table is used.
 */
function bandsOf(tab: number, group: number): RankRewardRow[] {
  const { Config } = AppMain.Invoke;
  if (tab !== season) {
    const rows = rowsOf(Config, 'pvp_qualifying_darank', 'type', group);
    return rows.map((row) => placesOf(row, row.daily_items));
  }
  if (pvpQualifyingHelper.crossStatus) {
    const rows = rowsOf(Config, 'pvp_qualifying_crank', 'type', group);
    return rows.map((row) => placesOf(row, row.cluster_items));
  }
  const rows = rowsOf(Config, 'pvp_qualifying_rank', 'type', group);
  return rows.map((row) => placesOf(row, row.local_items));
}

/**
 * Claimed is tested first, since isReady is false both for a claimed step and for one not reached.
 * With 12 challenges fought and step 10 claimed, step 10 is taken, step 12 ready, and step 20 open
 * with a progress of 12 of 20.
 */
function claimOf({ count, reward }: ActivityStep): Claim {
  const { battleCount = 0, battleCountRewardMap = {} } = pvpQualifyingHelper.getWeek();
  return {
    title: ['5_pvpQualifying35', [count]],
    rewards: reward,
    progress: [battleCount, count],
    state: battleCountRewardMap[count] ? 'taken' : pvpQualifyingHelper.isReady(count) ? 'ready' : 'open',
    words: { claim: '3_pveVirtualDrill10', open: '3_pveVirtualDrill11', taken: '3_pveVirtualDrill12' },
    // Success only shows the items received; the row itself changes when change_userData brings
    // the new week.
    claim: () => pvpQualifyingHelper.receiveReward(count, (getItemList) => getItems.show({ getItemList })),
  };
}

const width = 900;
/**
 * Both lists can share this place because updateUI keeps just one of them active.
 */
const belowGroups = { right: 0, top: 58, bottom: 0, width };

/**
 * The list of steps begins inactive, which fits the first tab that start selects.
 */
export default screen(pvpQualifyingReward, [
  popup('5_pvpQualifying19', { width: width + 264, height: 620 }, [
    column('_tabs', { left: 0, top: 0, bottom: 0, width: 206, with: has(ToggleGroup) }, [
      tab('_tab1', { key: '5_pvpQualifying32', width: 206 }),
      tab('_tab2', { key: '5_pvpQualifying33', width: 206 }),
      tab('_tab3', { key: '5_pvpQualifying34', width: 206 }),
    ]),
    row(
      '_groups',
      { right: 0, top: 0, width, height: 46, gap: 8, with: has(ToggleGroup) },
      [1, 2, 3].map((group) =>
        tab(`_group${group}`, { key: groupNames[group], align: 'center', width: 200, height: 46 }),
      ),
    ),
    list('_bands', { ...belowGroups, cell: bandRow(pvpQualifyingRewardItem, width) }),
    list('_steps', { ...belowGroups, cell: claimRow, active: false }),
  ]),
]);
