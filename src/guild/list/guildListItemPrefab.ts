/*
 * Draws one guild as a row of the guild list and sends the player's application to it. The list
 * calls setData, which keeps the guild and decides which of join, apply or the level limit shows
 * at the right end. Both buttons lead to the same apply, and a successful reply is announced as an
 * event, on which guildListPrefab reloads or moves on to the hall. A tap on the flag opens the
 * guild's details.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, text, whole, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { Thor } from '../../foundation/ui/Thor';
import type { GuildBrief } from '../GuildRecord';
import { guildHelper } from '../guildHelper';
import { flag } from '../pieces/guildFlag';

const info = 'mainScene/prefabs/guildPrefab/guildInfoPrefab';

/** A guild that the player may join. */
export class guildListItemPrefab extends Thor {
  /**
   * Null until setData runs; apply reads it without a check, so a tap has to come after that.
   */
  private guild: GuildBrief | null = null;

  /** The `extra` of the list: whether the player can't apply at all. */
  setData(guild: GuildBrief, _index = 0, _all: unknown[] = [], isReadOnly = false): void {
    this.guild = guild;
    const { $ui } = this;
    const { name, gameId, level, userNum, member_max, active, limitLevel, automaticJoin, recruitNotice } = guild;
    $ui._flag.$guildFlag.show(guild.flag);
    $ui._labName.$i18nLabel.showPlain(name);
    if (recruitNotice) $ui._labNotice.$i18nLabel.showPlain(recruitNotice);
    else $ui._labNotice.$i18nLabel.init(AppMain.Invoke.guildData.getGuildConfigureData('guild_default_out')[0]);
    $ui._labServer.$Label.string = String(gameId);
    $ui._labLevel.$Label.string = level;
    $ui._labMembers.$Label.string = `${userNum} / ${member_max}`;
    $ui._labActive.$Label.string = active;
    // A limit of 1 or less lets everybody in without asking for the player's level. With a limit
    // of 30, level 29 is too low and level 30 is enough.
    const isFarEnough = limitLevel <= 1 || AppMain.Invoke.userData.getLevel() >= limitLevel;
    // At most one of the three shows: the limit if the level is too low, else join when
    // automaticJoin is 1, else apply. For a read-only list all of them are hidden.
    $ui._btnJoin.active = isFarEnough && !isReadOnly && automaticJoin === 1;
    $ui._btnApply.active = isFarEnough && !isReadOnly && automaticJoin !== 1;
    $ui._labLimit.active = !isFarEnough && !isReadOnly;
    $ui._labLimit.$i18nLabel.init('4_guild91', [limitLevel]);
  }

  _onFlagAreaTouchEnd(): void {
    openPopup(info, this.guild);
  }

  _onBtnJoinTouchEnd(): void {
    this.apply();
  }

  _onBtnApplyTouchEnd(): void {
    this.apply();
  }

  /**
   * The count is the one that came with the list, so a guild shown as 30 / 30 is turned down here
   * without a request.
   */
  private apply(): void {
    const { guildId, userNum, member_max } = this.guild!;
    if (userNum >= member_max) return TooltipText.i18nShow('7_guild98');
    guildHelper.applyGuild({ guildId }, () => {
      TooltipText.i18nShow('4_guild66');
      Event.emit(EventKeyEnum.GUILD_REFRESH_MEMBER);
    });
  }
}

/** From the right edge: what the captions over the list stand above, too. */
export const columns = { server: 650, level: 540, members: 400, active: 240 };

const value = (name: string, right: number) =>
  text(name, { right, width: 120, size: 20, weight: 600, align: 'center' });
const end = { right: 14, width: 164, height: 52, size: 19 };

/**
 * Name and notice end 780 from the right edge, just short of the server column, which reaches from
 * 650 to 770.
 */
export default widget(guildListItemPrefab, 1200, 84, [
  framed('ground', 'ui/row', whole),
  box('_flagArea', { left: 8, width: 76, top: 0, bottom: 0, with: has(Button) }, [flag('_flag', 72)]),
  text('_labName', { left: 94, right: 780, top: 16, size: 23, bold: true }),
  text('_labNotice', { left: 94, right: 780, bottom: 15, size: 17, flow: 'cut', color: color.dim }),
  value('_labServer', columns.server),
  value('_labLevel', columns.level),
  value('_labMembers', columns.members),
  value('_labActive', columns.active),
  button('_btnJoin', 'guild_join', end),
  button('_btnApply', 'guild_apply', end),
  text('_labLimit', { ...end, align: 'center', color: color.dim }),
]);
