/*
 * Shows a popup with two lists: bands of machines, one of which is the target, and the player's
 * own teams that can sweep it. Both lists are rebuilt together in updateUI from the config table,
 * the war state and the module variable target. The rows hold no logic of their own: each gets a
 * data object whose closures lead back into the popup, and a tap just calls them. Picking a team
 * hands it to the callback from setData and closes the popup, while a sweep goes to guildWarHelper
 * and leaves it open.
 */
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { rowsOf } from '../../../foundation/config/Tables';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { button, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import {
  column,
  dressFrame,
  framed,
  has,
  placed,
  row,
  screen,
  text,
  whole,
  widget,
} from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import { getItems } from '../../../home/items/rewards/getItems';
import { rewards } from '../../../home/items/rewards/rewardRow';
import type { ItemEntry } from '../../../net/protocol';
import { guildWarHelper } from '../guildWarHelper';
import { editTeam } from '../teams/editTeam';
import { type Listed, tipTeam } from '../warRows';
import { type OwnTeam, ownTeams, sweepsLeft, warMap } from '../warState';

/** The band that the player went for last. */
let target = 1;

/** Machines that roam the desert: one band is the target, and each team can go for it. */
export class guildWarClearPrefab extends Thor {
  /**
   * Does nothing until setData has been called, so a team picked before that only closes the
   * popup.
   */
  private command: (team: OwnTeam) => void = () => {};

  setData(command: (team: OwnTeam) => void): void {
    this.command = command;
  }

  override start(): void {
    Event.on(EventKeyEnum.GUILD_WAR_UPDATE, this.updateUI, this);
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { $ui } = this;
    // The level shown is the map's level plus the band's own surplus: on a map of level 12 a band
    // with harder 3 comes to 15. Without a map the base is 1, so the same band comes to 4.
    const bands = rowsOf(AppMain.Invoke.Config, 'guildWarBand').map(
      ({ id, at, reward, harder }): Band => ({
        at,
        reward,
        level: (warMap()?.level ?? 1) + harder,
        isTarget: id === target,
        choose: () => this.aimAt(id),
      }),
    );
    fillRows($ui._bands, band, bands);
    const sweepers = ownTeams().map(
      (team): Sweeper => ({ team, choose: () => this.send(team), sweep: () => this.sweep(team) }),
    );
    fillRows($ui._teams, sweeper, sweepers);
    // The count is held at 0 from below, so a negative rest never shows.
    $ui._labLeft.$Label.string = Math.max(0, sweepsLeft());
  }

  private aimAt(id: number): void {
    // The choice lives in the module, not in the popup, so it is still there when the popup is
    // opened again. The redraw moves the highlight, because isTarget is worked out anew for each
    // band.
    target = id;
    this.updateUI();
  }

  private send(team: OwnTeam): void {
    this.command(team);
    this.close();
  }

  /**
   * Both refusals come before the request: first a team in state 'none', then a day without sweeps
   * left. Nothing is redrawn here afterwards; new figures appear when one of the two events from
   * start calls updateUI.
   */
  private sweep({ queue, state }: OwnTeam): void {
    if (state === 'none') return TooltipText.i18nShow('7_guild127');
    if (sweepsLeft() <= 0) return TooltipText.i18nShow('4_battle7');
    guildWarHelper.sweep(queue, target, (won, getItemList) => {
      if (won) getItems.show({ getItemList });
      else TooltipText.i18nShow('guild_warSweepLost');
    });
  }
}

interface Band {
  at: string;
  reward: ItemEntry[];
  level: number;
  isTarget: boolean;
  choose(): void;
}

/** A band of machines with the place where it was seen. */
export class guildWarClearItemPrefab extends DataThor<Band> {
  protected override show({ at, reward, level, isTarget }: Band): void {
    const { $ui } = this;
    dressFrame($ui._ground, isTarget ? 'ui/panelOn' : 'ui/row');
    $ui._labAt.$i18nLabel.init('7_guild89', [at]);
    // A band may be easier than the map. With level 1 and harder -2 the sum is -1, and the label
    // shows 1.
    $ui._labLevel.$i18nLabel.init('guild_warLevel', [Math.max(1, level)]);
    $ui._rewards.$rewardRow.setData(reward);
  }

  _onTouchEnd(): void {
    this.content.choose();
  }
}

/**
 * Three bands of 190 with two gaps of 9 fill the 588 of the _bands row exactly. The Button on the
 * root makes the whole tile the touch area for _onTouchEnd.
 */
const band = widget(
  guildWarClearItemPrefab,
  190,
  150,
  [
    framed('_ground', 'ui/row', whole),
    text('_labAt', { left: 12, right: 12, top: 10, size: 19, bold: true }),
    text('_labLevel', { left: 12, right: 12, top: 35, size: 17, color: color.dim }),
    text('caption', { key: '7_guild87', left: 12, right: 12, top: 62, size: 16, color: color.dim }),
    rewards('_rewards', { left: 12, bottom: 8, width: 150, size: 56, most: 2, justify: 'start' }),
  ],
  { with: has(Button) },
);

interface Sweeper extends Listed {
  sweep(): void;
}

/** An own team, with what it can do here. */
export class warSweeper extends DataThor<Sweeper> {
  /**
   * The whole object goes on to the team row, which takes it as Listed; only sweep is used by this
   * class itself.
   */
  protected override show(sweeper: Sweeper): void {
    this.$ui._team.$guildWarTipTeamPrefab.setData(sweeper);
  }

  _onBtnEditTouchEnd(): void {
    editTeam(this.content.team.queue);
  }

  _onBtnSweepTouchEnd(): void {
    this.content.sweep();
  }
}

const sweeper = widget(warSweeper, 588, 100, [
  placed('_team', tipTeam, { left: 0 }),
  button('_btnEdit', '7_guild113', { right: 0, top: 6, width: 128, height: 42, size: 17 }),
  button('_btnSweep', '7_guild86', { right: 0, bottom: 6, width: 128, height: 42, size: 17 }),
]);

/**
 * The teams column is as high as three rows of 100 with two gaps of 6, which makes 312. A change
 * to the height of the sweeper row has to be matched here.
 */
export default screen(guildWarClearPrefab, [
  popup('7_guild85', { width: 636, height: 606 }, [
    row('line', { left: 0, top: -4, width: 588, height: 36, gap: 10, justify: 'start' }, [
      text('caption', { key: '7_guild88', size: 18, color: color.dim }),
      text('_labLeft', { size: 22, bold: true }),
    ]),
    row('_bands', { left: 0, top: 40, width: 588, height: 150, gap: 9, justify: 'start' }),
    column('_teams', { left: 0, top: 202, width: 588, height: 312, gap: 6, justify: 'start' }),
  ]),
]);
