import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { Thor } from '../../foundation/ui/Thor';
import type { GuildMember } from '../GuildRecord';
import { dateAndTimeOf, positionColors, presenceColors } from './memberTexts';

/** As the lists show a member: higher while it tells what can be done. */
export interface MemberRow extends GuildMember {
  height: number;
}

export const closedHeight = 64;
export const openHeight = 112;

/** A member of the player's own guild. */
export class guildManageItemPrefab extends Thor {
  static override readonly className: string = 'guildManageItemPrefab';

  private index = 0;

  setData(member: MemberRow, index: number): void {
    this.index = index;
    const { $ui } = this;
    const { userId, position, userActive = 0, totalActive = 0, userData, height } = member;
    const { nickname = '', online, loginTime = 0, level = 1 } = userData ?? {};
    $ui._labName.$i18nLabel.showPlain(nickname);
    $ui._labLevel.$i18nLabel.init('ui_fleetLevel', [level]);
    $ui._labActive.$Label.string = String(userActive);
    $ui._labTotal.$Label.string = String(totalActive);
    const { Config, guildData, userData: own } = AppMain.Invoke;
    const key = Config.getRowAttr('guildConfig', 'id', guildData.getI18nKeyByPosition(position), 'value')?.[0];
    $ui._labPosition.$i18nLabel.init(String(key));
    $ui._labPosition.$Label.color = positionColors[position];
    const isHere = online || userId === own.getUserInfo().userId;
    if (isHere) $ui._labState.$i18nLabel.init('4_guild19');
    else {
      const [passed, param] = TimeTool.passTime(Math.floor(loginTime / 1000));
      $ui._labState.$i18nLabel.init(passed, [param]);
    }
    $ui._labState.$Label.color = isHere ? presenceColors.online : presenceColors.offline;
    $ui._labLogin.$Label.string = dateAndTimeOf(loginTime);
    $ui._head.$headPrefab.setData({ ...userData, userId, isClickShowInfo: true });
    const isOpen = height === openHeight;
    const hasOperations = $ui._operations.$guildOperationBtnsPrefab.setData(member) !== -1;
    $ui._operations.active = isOpen;
    $ui._btnExpand.active = !isOpen && hasOperations;
    $ui._btnCollapse.active = isOpen;
  }

  _onBtnExpandTouchEnd(): void {
    Event.emit(EventKeyEnum.GUILD_MANAGE, this.index);
  }

  _onBtnCollapseTouchEnd(): void {
    Event.emit(EventKeyEnum.GUILD_MANAGE, this.index, true);
  }
}
