/*
 * Shows the player's guild with its notice, funds, upkeep and members, and offers the actions that
 * the player's rights allow. start draws what is known already and then asks for fresh data.
 * updateUI rebuilds the rows from guildData each time, and the one unfolded row is remembered by
 * user id across these rebuilds. Subclasses bring the layout, which has to contain the pieces used
 * here.
 */
import { orderBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { asToastPrefab } from '../../foundation/dialogs/asToastPrefab';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { openPopup } from '../../foundation/loader/openPopup';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { followGuild } from '../followGuild';
import { guildHelper } from '../guildHelper';
import { GuildRight } from '../rights';
import { closedHeight, type MemberRow, openHeight } from './guildManageItemPrefab';
import { hasOperations } from './guildOperationBtnsPrefab';

const folder = 'mainScene/prefabs/guildPrefab/';

/** Who is in the guild, and what can be done about it: in a popup of its own, and on a page of the council. */
export abstract class GuildMembers extends Thor {
  /**
   * The rows in the order last drawn, which is what the index in onManage refers to. They are
   * copies, so the added height never gets into the guild's data.
   */
  private rows: MemberRow[] = [];
  /**
   * The user whose row is unfolded; 0 stands for nobody.
   */
  private openId = 0;

  override start(): void {
    followGuild(this);
    Event.on(EventKeyEnum.GUILD_MANAGE, this.onManage, this);
    this.updateUI();
    guildHelper.getMyGuildMsg();
  }

  @isComponentValid
  updateUI(): void {
    const { $ui } = this;
    const { guildData } = AppMain.Invoke;
    const guild = guildData.getData();
    if (!guild) return;
    if (guild.guildNotice) $ui._labNotice.$i18nLabel.showPlain(guild.guildNotice);
    else $ui._labNotice.$i18nLabel.init(guildData.getGuildConfigureData('guild_default_in')[0]);
    $ui._labFunds.$Label.string = CoinTool.overLength(guild.exp);
    // Red as soon as the funds don't cover one day's upkeep: 900 against 1000 is red, 1000 against
    // 1000 is not.
    $ui._labFunds.$Label.color = guild.exp < guild.daily_cost ? '#ff6a5a' : '#e8eef4';
    $ui._labUpkeep.$Label.string = CoinTool.overLength(guild.daily_cost);
    $ui._btnSettings.active = guildData.may(GuildRight.settings);
    $ui._btnDissolve.active = guildData.may(GuildRight.dissolve);
    // Whoever may dissolve the guild is not offered to leave it, and the other way round.
    $ui._btnLeave.active = !$ui._btnDissolve.active;
    // Lowest position number first; among equals the more active member comes first.
    const members = orderBy(guildData.getMembers(), ['position', 'userActive'], ['asc', 'desc']);
    this.rows = members.map((member) => {
      // Compared by user id, so the same member stays unfolded when the order changes. If no
      // operations are left for that member, the row folds up.
      const isOpen = member.userId === this.openId && hasOperations(member);
      return { ...member, height: isOpen ? openHeight : closedHeight };
    });
    const sizeOf = (index: number) => this.rows[index].height;
    $ui._members.$ScrollViewE.initScrollview(this.rows, 'guildManageItemPrefab', sizeOf);
  }

  /**
   * The id has to be read before updateUI, which replaces the rows. Scrolling comes last, because
   * the row has its full height only after the redraw.
   */
  private onManage(index: number, isClosing = false): void {
    this.openId = isClosing ? 0 : this.rows[index].userId;
    this.updateUI();
    if (!isClosing) this.$ui._members.$ScrollViewE.showWhole(index);
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('ui_guild', 'guild_help');
  }

  _onBtnFindTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}guildListPrefab`, 'TopFullScreen');
  }

  _onBtnSettingsTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}guildSetPrefab`, 'Canvas');
  }

  _onBtnLogTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}guildDailyPrefab`, 'Canvas');
  }

  _onBtnLeaveTouchEnd(): void {
    asToastPrefab.show('guild_askLeave', [], { btnLabel: 'guild_leave' }, () => guildHelper.leave());
  }

  _onBtnDissolveTouchEnd(): void {
    asToastPrefab.show('guild_askDissolve', [], { btnLabel: 'guild_dissolve' }, () => guildHelper.dissolve());
  }
}

/**
 * Checks the right before opening, so that a member without it gets a message; the popup itself
 * would just close.
 */
export function openApplications(): void {
  if (!AppMain.Invoke.guildData.may(GuildRight.applications)) return TooltipText.i18nShow('4_guild42');
  openPopup(`${folder}guildApplyListPrefab`);
}
