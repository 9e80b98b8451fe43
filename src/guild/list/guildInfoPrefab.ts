import { sortBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { partsOfFlag, platePicture } from '../flag/guildFlag';
import type { GuildBrief, GuildMember } from '../GuildRecord';
import { guildHelper } from '../guildHelper';
import { dateOf, positionColors, presenceColors } from '../members/memberTexts';

/** A guild as outsiders see it, with its members. */
export class guildInfoPrefab extends DataThor<GuildBrief> {
  static override readonly className: string = 'guildInfoPrefab';

  protected override show(guild: GuildBrief): void {
    const { $ui } = this;
    const { guildId, name, level, userNum, member_max, recruitNotice } = guild;
    $ui._flag.$guildFlag.show(guild.flag);
    AppMain.Invoke.Loader.loadSpriteFrame(platePicture(partsOfFlag(guild.flag)[0]), $ui._plate.$Sprite);
    $ui._labName.$i18nLabel.showPlain(name);
    $ui._labLevel.$Label.string = String(level);
    $ui._labMembers.$Label.string = `${userNum} / ${member_max}`;
    // Nobody tells outsiders how strong a guild is.
    $ui._labPower.$Label.string = '∞';
    if (recruitNotice) $ui._labNotice.$i18nLabel.showPlain(recruitNotice);
    else $ui._labNotice.$i18nLabel.init(AppMain.Invoke.guildData.getGuildConfigureData('guild_default_out')[0]);
    guildHelper.getGuildUserList({ guildId }, true, ({ result }) => this.list(result.userMap));
  }

  @isComponentValid
  private list(userMap: Record<string, GuildMember>): void {
    const members = sortBy(Object.values(userMap), ['position']).filter(({ userData }) => userData);
    this.$ui._list.$ScrollViewE.initScrollview(members, 'guildInfoMember');
  }
}

export class guildInfoMember extends DataThor<GuildMember> {
  static override readonly className: string = 'guildInfoMember';

  protected override show({ userId, position, userActive = 0, userData }: GuildMember): void {
    if (!userData) return;
    const { $ui } = this;
    const { nickname = '', online, loginTime = 0, level = 1 } = userData;
    const isHere = online || userId === AppMain.Invoke.userData.getUserInfo().userId;
    $ui._head.$headPrefab.setData({ ...userData, level, showLevel: true, isClickShowInfo: true });
    $ui._labName.$i18nLabel.showPlain(nickname);
    $ui._labActive.$Label.string = String(userActive);
    const positionKey = AppMain.Invoke.guildData.getI18nKeyByPosition(position);
    $ui._labPosition.$i18nLabel.init('4_guild94', [`LAN.${positionKey}`]);
    $ui._labPosition.$Label.color = positionColors[position];
    $ui._labState.$i18nLabel.init(isHere ? '4_guild19' : '4_guild20');
    $ui._labState.$Label.color = isHere ? presenceColors.online : presenceColors.offline;
    $ui._labLogin.$Label.string = dateOf(loginTime);
  }
}
