/*
 * Lets the player pick a team for an action that the opener has supplied. Own teams stand on the
 * left and entrusted ones on the right; picking either runs the supplied command with that team
 * and closes the popup. Both lists, the count of ready teams and the hint are rebuilt together
 * when the war or the guild changes. The command must be handed over through setData before a pick
 * can have an effect.
 */
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { button, list, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { screen, text } from '../../../foundation/layout/pieces';
import { openPopup } from '../../../foundation/loader/openPopup';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { followGuild } from '../../followGuild';
import { folder, type Listed, tipTeam } from '../warRows';
import { commandedTeams, isCommander, type OwnTeam, ownTeams } from '../warState';

/** The own teams, and those that others have entrusted to the commanders. */
export class guildWarTeamPrefab extends Thor {
  /**
   * Does nothing until setData replaces it, so a pick without a command merely closes the popup.
   */
  private command: (team: OwnTeam) => void = () => {};

  setData(command: (team: OwnTeam) => void): void {
    this.command = command;
  }

  override start(): void {
    Event.on(EventKeyEnum.GUILD_WAR_UPDATE, this.updateUI, this);
    // Who commands is a matter of the guild.
    followGuild(this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    // Each row gets its own team bound into choose, so the row needs to know nothing of the
    // command.
    const listed = (team: OwnTeam): Listed => ({ team, choose: () => this.choose(team) });
    const commanded = commandedTeams();
    this.$ui._own.$ScrollViewE.initScrollview(ownTeams().map(listed), 'guildWarTipTeamPrefab');
    this.$ui._commanded.$ScrollViewE.initScrollview(commanded.map(listed), 'guildWarTipTeamPrefab');
    // Counts over both lists: two own teams ready and one entrusted give 3. Teams that hold a
    // place, are repaired or are empty don't count.
    const ready = [...ownTeams(), ...commanded].filter(({ state }) => state === 'ready').length;
    this.$ui._labReady.$i18nLabel.init('7_guild95', [ready]);
    // The hint is for players who don't command, and it goes away once they do.
    this.$ui._labHint.active = !isCommander();
  }

  private choose(team: OwnTeam): void {
    // The command runs first, while the popup is still open; closing follows whatever the command
    // did, unless it throws.
    this.command(team);
    this.close();
  }

  _onBtnCommandersTouchEnd(): void {
    openPopup(`${folder}guildWarRequstCommanderPrefab`);
  }
}

/**
 * Two columns of 456 with a gap of 20 between them: the right one starts at 476.
 */
export default screen(guildWarTeamPrefab, [
  popup('7_guild93', { width: 980, height: 590 }, [
    text('_labReady', { left: 0, top: 0, width: 450, size: 18, weight: 600, color: '#b9df1b' }),
    list('_own', { left: 0, width: 456, top: 36, height: 312, cell: tipTeam, gap: 6 }),
    text('rule', {
      key: 'guild_warEntrustRule',
      left: 0,
      width: 450,
      top: 356,
      height: 60,
      size: 17,
      flow: 'fit',
      color: color.dim,
    }),
    button('_btnCommanders', '7_guild69', { left: 0, bottom: 0, width: 190, height: 52 }),
    text('commanded', { key: '7_guild94', left: 476, top: 0, width: 300, size: 18, weight: 600 }),
    list('_commanded', { left: 476, width: 456, top: 36, bottom: -8, cell: tipTeam, gap: 6, empty: '7_guild130' }),
    text('_labHint', {
      key: 'guild_warOnlyCommanders',
      left: 476,
      width: 456,
      bottom: 30,
      height: 50,
      size: 17,
      flow: 'fit',
      color: color.dim,
    }),
  ]),
]);
