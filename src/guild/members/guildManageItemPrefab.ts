/*
 * Shows one member of the guild as a row of a list, with buttons for managing that member folded
 * in or out. The row does not decide for itself whether it is open: that is read from the height
 * in its data, and an arrow only emits GUILD_MANAGE with the row's index. A listener has to change
 * the height and have setData called again before the row looks different. The layout below
 * supplies the nodes that setData fills by name.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, placed, row, text, whole, widget } from '../../foundation/layout/pieces';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { Thor } from '../../foundation/ui/Thor';
import head from '../../home/items/heads/headPrefab';
import type { GuildMember } from '../GuildRecord';
import { guildOperationBtnsPrefab } from './guildOperationBtnsPrefab';
import { dateAndTimeOf, positionColors, presenceColors } from './memberTexts';

/** As the lists show a member: higher while it tells what can be done. */
export interface MemberRow extends GuildMember {
  /**
   * Compared with openHeight for equality, so a row of any other height is shown closed.
   */
  height: number;
}

export const closedHeight = 64;
/**
 * The face's 64 and the 48 of the button strip.
 */
export const openHeight = 112;

/** A member of the player's own guild. */
export class guildManageItemPrefab extends Thor {
  /**
   * Place in the list as of the last setData; the arrows send it, so it must be current whenever a
   * row gets another member.
   */
  private index = 0;

  setData(member: MemberRow, index: number): void {
    this.index = index;
    const { $ui } = this;
    const { userId, position, userActive = 0, totalActive = 0, userData, height } = member;
    // A member without user data still makes a row, with an empty name, level 1 and a login time
    // of 0.
    const { nickname = '', online, loginTime = 0, level = 1 } = userData ?? {};
    $ui._labName.$i18nLabel.showPlain(nickname);
    $ui._labActive.$Label.string = userActive;
    $ui._labTotal.$Label.string = totalActive;
    const { Config, guildData, userData: own } = AppMain.Invoke;
    const [key] = settingsOf(Config, 'guildConfig')[guildData.getI18nKeyByPosition(position)];
    $ui._labPosition.$i18nLabel.init(key);
    $ui._labPosition.$Label.color = positionColors[position];
    // The player's own row counts as online whatever the data say.
    const isHere = online || userId === own.getUserInfo().userId;
    if (isHere) $ui._labState.$i18nLabel.init('4_guild19');
    else {
      // Wants whole seconds, while loginTime is in milliseconds: 90500 becomes 90.
      const [passed, param] = TimeTool.passTime(Math.floor(loginTime / 1000));
      $ui._labState.$i18nLabel.init(passed, [param]);
    }
    $ui._labState.$Label.color = isHere ? presenceColors.online : presenceColors.offline;
    $ui._labLogin.$Label.string = dateAndTimeOf(loginTime);
    // The user data are spread first, so that the member's userId and the level with its default
    // win over them.
    $ui._head.$headPrefab.setData({ ...userData, userId, level, showLevel: true, isClickShowInfo: true });
    const isOpen = height === openHeight;
    // Runs for closed rows too, because its answer decides whether the arrow for opening appears.
    // It is compared with -1 since 0 would still mean that removal is possible.
    const hasOperations = $ui._operations.$guildOperationBtnsPrefab.setData(member) !== -1;
    $ui._operations.active = isOpen;
    $ui._btnExpand.active = !isOpen && hasOperations;
    $ui._btnCollapse.active = isOpen;
  }

  _onBtnExpandTouchEnd(): void {
    Event.emit(EventKeyEnum.GUILD_MANAGE, this.index);
  }

  _onBtnCollapseTouchEnd(): void {
    // The added true tells folding in from folding out.
    Event.emit(EventKeyEnum.GUILD_MANAGE, this.index, true);
  }
}

/** From the left edge: what the captions over the list stand above, too. */
export const columns = { position: 300, login: 410, total: 556, week: 668, state: 780 };

const value = (name: string, left: number, width: number) =>
  text(name, { left, width, size: 18, weight: 600, align: 'center' });
const operation = { height: 44, size: 17 };

/**
 * The position buttons end in the number of their position, because the code that shows and hides
 * them builds their names from it.
 */
const operations = widget(guildOperationBtnsPrefab, 900, 48, [
  row('row', { right: 0, width: 860, height: 46, gap: 8, justify: 'end' }, [
    button('_btnPosition1', 'guild_makeLeader', { width: 170, ...operation }),
    button('_btnPosition2', 'guild_position_submaster', { width: 140, ...operation }),
    button('_btnPosition3', 'guild_position_offical', { width: 140, ...operation }),
    button('_btnPosition4', 'guild_position_member', { width: 140, ...operation }),
    button('_btnKick', 'guild_remove', { width: 150, ...operation }),
  ]),
]);

/**
 * The strip keeps its place from the bottom: in a row of 112 it lies from 60 to 108, but in one of
 * 64 from 12 to 60, across the face, so it has to be inactive there.
 */
export default widget(guildManageItemPrefab, 960, 64, [
  framed('_ground', 'ui/row', whole),
  box('face', { left: 0, right: 0, top: 0, height: 64 }, [
    placed('_head', head, { left: 6, width: 60, height: 60 }),
    text('_labName', { left: 76, width: 220, size: 20, bold: true }),
    value('_labPosition', columns.position, 110),
    value('_labLogin', columns.login, 144),
    value('_labTotal', columns.total, 110),
    value('_labActive', columns.week, 110),
    value('_labState', columns.state, 110),
    iconButton('_btnExpand', 'ui/icon/down', { right: 8, width: 48, height: 48, size: 20, ink: color.dim }),
    iconButton('_btnCollapse', 'ui/icon/up', { right: 8, width: 48, height: 48, size: 20, ink: color.cyan }),
  ]),
  placed('_operations', operations, { left: 8, right: 8, bottom: 4, height: 48, with: has(Button) }),
]);
