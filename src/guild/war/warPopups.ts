/*
 * Gathers the popups of the war: sweeping, commanders, choice of a team, schedule, preview, tiers,
 * rewards, tasks and reports. They share one pattern: start reads the war's state or asks the
 * helper, a drawing method fills the named nodes, and some popups listen to an event that calls
 * this method again. Openers pass a queue, a tier or a command through setData, which has to come
 * before the first drawing for it to count. Changes to the war go through guildWarHelper.
 */
import { claimTasks } from '../../activity/tasks/claimTasks';
import { TaskFamily } from '../../activity/tasks/TaskFamily';
import { inOrder, taskGoal } from '../../activity/tasks/taskLists';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { getItems } from '../../home/items/getItems';
import { followGuild } from '../followGuild';
import { GuildRight } from '../rights';
import { guildWarHelper } from './guildWarHelper';
import { mostCommanders, tiers, WarStatus } from './season';
import type { WarReport } from './WarRecord';
import { type Candidate, folder, type Listed, spanOf } from './warRows';
import { band, periodRow, stageRow } from './warRows.layout';
import {
  commandedTeams,
  currentSeason,
  isCommander,
  type OwnTeam,
  ownTeams,
  sweepsLeft,
  warMap,
  warPart,
} from './warState';

// ---- sweeping

/** Machines that roam the desert. */
export class guildWarClearPrefab extends Thor {
  static override readonly className: string = 'guildWarClearPrefab';

  /**
   * Counted from 1, as the texts show it; lists of teams are read at queue - 1.
   */
  private queue = 1;

  setData(queue: number): void {
    this.queue = queue;
  }

  override start(): void {
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { $ui, queue } = this;
    // A band's level is the map's level plus the band's own addition: level 4 with harder 2 gives
    // 6, and without a map the base is 1. The brackets matter, since + binds tighter than ?? and
    // the addition would otherwise be lost whenever the map has a level.
    const bands = rowsOf(AppMain.Invoke.Config, 'guildWarBand').map((row) => ({
      id: row.getValFromColName('id'),
      at: row.getValFromColName('at'),
      reward: row.getValFromColName('reward'),
      level: (warMap()?.level ?? 1) + row.getValFromColName('harder'),
      // The row hands back its id, and the queue is read only at the press, so the team switched
      // to last is the one that goes.
      sweep: (id: number) => this.sweep(id),
    }));
    fillRows($ui._bands, band, bands);
    // A negative remainder is shown as 0.
    $ui._labLeft.$Label.string = String(Math.max(0, sweepsLeft()));
    $ui._labTeam.$i18nLabel.init('guild_warTeam', [queue]);
  }

  /**
   * Checks before asking the helper: an empty team is refused first, then a day without sweeps
   * left. A won sweep shows the items received, a lost one only a message.
   */
  private sweep(id: number): void {
    const { queue } = this;
    if (ownTeams()[queue - 1].state === 'none') return TooltipText.i18nShow('7_guild127');
    if (sweepsLeft() <= 0) return TooltipText.i18nShow('4_battle7');
    guildWarHelper.sweep(queue, id, (won, getItemList) => {
      if (won) getItems.show({ getItemList });
      else TooltipText.i18nShow('guild_warSweepLost');
    });
  }

  _onBtnNextTouchEnd(): void {
    // Steps through the teams and wraps round: with three teams 1 goes to 2, and 3 goes to 3 % 3 +
    // 1 = 1.
    this.queue = (this.queue % ownTeams().length) + 1;
    this.updateUI();
  }
}

// ---- commanders

/** Who commands, and who would like to. */
export class guildWarRequstCommanderPrefab extends Thor {
  static override readonly className: string = 'guildWarRequstCommanderPrefab';

  override start(): void {
    followGuild(this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { $ui } = this;
    const { commanders = [], asking = [] } = warPart() ?? {};
    const { guildData, userData } = AppMain.Invoke;
    const members = guildData.getData()?.userMap ?? {};
    const mayDecide = guildData.may(GuildRight.war);
    // Turns ids into rows and skips those whose member data isn't there. The flag tells a
    // commander's row from an applicant's, as both go into one list.
    const of = (ids: number[], commands: boolean) =>
      ids.flatMap((id): Candidate[] => {
        const face = members[id]?.userData;
        return face ? [{ face, commands, mayDecide }] : [];
      });
    $ui._list.$ScrollViewE.initScrollview([...of(commanders, true), ...of(asking, false)], 'warCandidate');
    // Free seats come first, then the total: one commander of two gives 1 and 2.
    $ui._labSeats.$i18nLabel.init('guild_warSeats', [mostCommanders - commanders.length, mostCommanders]);
    const ownId = userData.getUserInfo().userId ?? 0;
    // Needs bUnlock to be set, and an own id that is in neither list, so the button goes away once
    // the application is in the war's data.
    $ui._btnApply.active = Boolean(warPart()?.bUnlock) && ![...commanders, ...asking].includes(ownId);
  }

  _onBtnApplyTouchEnd(): void {
    guildWarHelper.askCommander();
  }
}

// ---- teams

/** The own teams, and those that others have entrusted to the commanders. */
export class guildWarTeamPrefab extends Thor {
  static override readonly className: string = 'guildWarTeamPrefab';

  /**
   * An empty command until the opener sets one; choose can call it without a check.
   */
  private command: (team: OwnTeam) => void = () => {};

  setData(command: (team: OwnTeam) => void): void {
    this.command = command;
  }

  override start(): void {
    Event.on(EventKeyEnum.GUILD_WAR_UPDATE, this.updateUI, this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const listed = (team: OwnTeam): Listed => ({ team, choose: () => this.choose(team) });
    // Read once, so that the right list and the ready count agree on the entrusted teams.
    const commanded = commandedTeams();
    this.$ui._own.$ScrollViewE.initScrollview(ownTeams().map(listed), 'guildWarTipTeamPrefab');
    this.$ui._commanded.$ScrollViewE.initScrollview(commanded.map(listed), 'guildWarTipTeamPrefab');
    const ready = [...ownTeams(), ...commanded].filter(({ state }) => state === 'ready').length;
    this.$ui._labReady.$i18nLabel.init('7_guild95', [ready]);
    this.$ui._labHint.active = !isCommander();
  }

  /**
   * Passes the team on before closing, so the opener's action has begun by the time the popup
   * goes.
   */
  private choose(team: OwnTeam): void {
    this.command(team);
    this.close();
  }

  _onBtnCommandersTouchEnd(): void {
    openPopup(`${folder}guildWarRequstCommanderPrefab`);
  }
}

// ---- the season

/** The four periods of a season. */
export class guildWarSchedulePrefab extends Thor {
  static override readonly className: string = 'guildWarSchedulePrefab';

  override start(): void {
    // Status and periods are taken from a single reading of the season, so the marked row fits the
    // list even close to a change of period.
    const { status, periods } = currentSeason();
    fillRows(
      this.$ui._periods,
      periodRow,
      periods.map((period) => ({ period, isNow: period.status === status })),
    );
  }
}

/** What comes next in the war, once a day. */
export class guildWarPreviewPrefab extends Thor {
  static override readonly className: string = 'guildWarPreviewPrefab';

  override start(): void {
    const { status, periods } = currentSeason();
    // Looks up the running period itself. The lookup counts on a match: seasonAt takes its status
    // from one of these same periods.
    const period = periods.find((one) => one.status === status)!;
    this.$ui._labTime.$i18nLabel.init('7_guild162', spanOf(period));
    this.$ui._labText.$i18nLabel.init(`guild_warPeriod${status}`);
    // The rewards are those of the first row for the guild's tier, or for tier 1 without a part in
    // the war.
    const [first] = rowsOf(AppMain.Invoke.Config, 'guildWarReward', 'tier', warPart()?.tier ?? 1);
    this.$ui._rewards.$rewardRow.setData(first.getValFromColName('reward'));
  }

  _onBtnGoTouchEnd(): void {
    this.close();
    // Read anew, because a period may have begun while the popup was open. From garrison (21) on
    // the map is shown, provided there is one; otherwise the war's main screen.
    const { status } = currentSeason();
    const screen = warMap() && status >= WarStatus.garrison ? 'guildWarMapPrefab' : 'guildWarPrefab';
    AppMain.Invoke.Loader.loadPrefab(folder + screen, 'TopFullScreen');
  }
}

/** All tiers, and how many guilds are in each. */
export class guildWarStageListPrefab extends Thor {
  static override readonly className: string = 'guildWarStageListPrefab';

  override start(): void {
    // An empty list makes every count 0, which fills the column until the answer comes.
    this.showTiers([]);
    guildWarHelper.getTiers((counts) => this.showTiers(counts));
  }

  @isComponentValid
  private showTiers(counts: number[]): void {
    // A tier's count lies at tier - 1: the top row, tier 5, reads counts[4], and the bottom row,
    // tier 1, reads counts[0].
    const all = Array.from({ length: tiers }, (_, index) => ({
      tier: tiers - index,
      count: counts[tiers - index - 1] ?? 0,
    }));
    fillRows(this.$ui._stages, stageRow, all);
  }
}

/** What a season in a tier brings: by the place of the guild, and by the own one. */
export class guildWarStageRewardPrefab extends Thor {
  static override readonly className: string = 'guildWarStageRewardPrefab';

  private tier = 1;

  setData(tier: number): void {
    this.tier = tier;
  }

  override start(): void {
    const { Config } = AppMain.Invoke;
    // Renames the columns to the fields of the shared reward row. Only the guild's rewards depend
    // on the tier; the personal ones below take the whole table.
    const guilds = rowsOf(Config, 'guildWarReward', 'tier', this.tier).map((row) => ({
      minRank: row.getValFromColName('min_rank'),
      maxRank: row.getValFromColName('max_rank'),
      reward: row.getValFromColName('reward'),
    }));
    const members = rowsOf(Config, 'guildWarPersonal').map((row) => ({
      minRank: row.getValFromColName('min_rank'),
      maxRank: row.getValFromColName('max_rank'),
      reward: row.getValFromColName('reward'),
    }));
    this.$ui._guilds.$ScrollViewE.initScrollview(guilds, 'pvpPointsRaceRewardItem');
    this.$ui._members.$ScrollViewE.initScrollview(members, 'pvpPointsRaceRewardItem');
  }
}

/** Tasks of the season, which pay by themselves. */
export class guildWarSeasonRewardsPrefab extends Thor {
  static override readonly className: string = 'guildWarSeasonRewardsPrefab';

  override start(): void {
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateUI, this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    // Picks the tasks whose sys_type belongs to the war, puts their ids in order and gives each
    // row a claim for its own id.
    const tasks = rowsOf(AppMain.Invoke.Config, 'task', 'sys_type', TaskFamily.guildWar);
    const ids = inOrder(tasks.map((row) => row.getValFromColName('id')));
    this.$ui._tasks.$ScrollViewE.initScrollview(
      ids.map((id) => taskGoal(id, () => claimTasks([id]))),
      'claimRow',
    );
  }
}

// ---- reports

/** What has happened on the map. */
export class guildWarRecordPrefab extends Thor {
  static override readonly className: string = 'guildWarRecordPrefab';

  override start(): void {
    // Nothing is drawn until the reports arrive; they then go to the rows unchanged, in the order
    // received.
    guildWarHelper.getReports((reports) => this.take(reports));
  }

  @isComponentValid
  private take(reports: WarReport[]): void {
    this.$ui._reports.$ScrollViewE.initScrollview(reports, 'warReportRow');
  }
}
