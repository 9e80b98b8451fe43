/*
 * Shows one guild in a popup: flag, name, level, member count and notice on the left, the members
 * on the right. The left side is drawn at once from the brief that was handed in, while the
 * members are asked for by the guild's id and arrive later in list. That method sorts them and
 * gives them to the scroll view, where guildInfoMember draws one row per member. The layout at the
 * end holds the pieces of both classes.
 */
import { sortBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, picture, placed, screen, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import head from '../../home/items/heads/headPrefab';
import type { GuildBrief, GuildMember } from '../GuildRecord';
import { guildHelper } from '../guildHelper';
import { dateOf, positionColors, presenceColors } from '../members/memberTexts';
import { flag, partsOfFlag, platePicture } from '../pieces/guildFlag';

/** A guild as outsiders see it, with its members. */
export class guildInfoPrefab extends DataThor<GuildBrief> {
  protected override show(guild: GuildBrief): void {
    const { $ui } = this;
    const { guildId, name, level, userNum, member_max, recruitNotice } = guild;
    $ui._flag.$guildFlag.show(guild.flag);
    // The first part of the flag alone decides which plate lies behind the name.
    AppMain.Invoke.Loader.loadSpriteFrame(platePicture(partsOfFlag(guild.flag)[0]), $ui._plate.$Sprite);
    $ui._labName.$i18nLabel.showPlain(name);
    $ui._labLevel.$Label.string = level;
    $ui._labMembers.$Label.string = `${userNum} / ${member_max}`;
    // Nobody tells outsiders how strong a guild is.
    $ui._labPower.$Label.string = '∞';
    // A guild without a notice, or with an empty one, gets the default text from the guild
    // configuration. That one is a text key and goes through init, while the guild's own words are
    // shown as they are.
    if (recruitNotice) $ui._labNotice.$i18nLabel.showPlain(recruitNotice);
    else $ui._labNotice.$i18nLabel.init(AppMain.Invoke.guildData.getGuildConfigureData('guild_default_out')[0]);
    guildHelper.getGuildUserList({ guildId }, true, ({ result }) => this.list(result.userMap));
  }

  /**
   * Runs when the reply comes, by which time the popup may be closed; the decorator is there for
   * that case.
   */
  @isComponentValid
  private list(userMap: Record<string, GuildMember>): void {
    // Lowest position number first. Entries without userData are dropped here, so they leave no
    // empty rows in the list.
    const members = sortBy(Object.values(userMap), ['position']).filter(({ userData }) => userData);
    this.$ui._list.$ScrollViewE.initScrollview(members, 'guildInfoMember');
  }
}

/**
 * One row of the member list.
 */
export class guildInfoMember extends DataThor<GuildMember> {
  protected override show({ userId, position, userActive = 0, userData }: GuildMember): void {
    if (!userData) return;
    const { $ui } = this;
    const { nickname = '', online, loginTime = 0, level = 1 } = userData;
    // The player's own row counts as present whatever online says.
    const isHere = online || userId === AppMain.Invoke.userData.getUserInfo().userId;
    // level comes after the spread on purpose: if userData has none, the default 1 from above
    // replaces the undefined.
    $ui._head.$headPrefab.setData({ ...userData, level, showLevel: true, isClickShowInfo: true });
    $ui._labName.$i18nLabel.showPlain(nickname);
    $ui._labActive.$Label.string = userActive;
    const positionKey = AppMain.Invoke.guildData.getI18nKeyByPosition(position);
    $ui._labPosition.$i18nLabel.init('4_guild94', [`LAN.${positionKey}`]);
    $ui._labPosition.$Label.color = positionColors[position];
    $ui._labState.$i18nLabel.init(isHere ? '4_guild19' : '4_guild20');
    $ui._labState.$Label.color = isHere ? presenceColors.online : presenceColors.offline;
    $ui._labLogin.$Label.string = dateOf(loginTime);
  }
}

/**
 * The left offsets and widths are those of the captions over the list: activity, for instance, has
 * 278 and 90 in both. Move a column here and its caption has to move along.
 */
const member = widget(guildInfoMember, 600, 70, [
  framed('ground', 'ui/row', whole),
  placed('_head', head, { left: 8, width: 58, height: 58 }),
  text('_labName', { left: 78, top: 11, width: 190, size: 20, bold: true }),
  text('_labPosition', { left: 78, bottom: 11, width: 190, size: 17, weight: 600 }),
  text('_labActive', { left: 278, width: 90, size: 20, weight: 600, align: 'center' }),
  text('_labState', { left: 372, width: 90, size: 18, weight: 600, align: 'center' }),
  text('_labLogin', { left: 462, width: 126, size: 17, color: color.dim, align: 'center' }),
]);

const caption = (key: string, left: number, width: number) =>
  text(key, { key, left, width, top: 0, size: 16, align: 'center', color: color.dim });
/**
 * The name serves twice: 'Level' names the box and, with the prefix, the label _labLevel that show
 * writes to.
 */
const fact = (key: string, name: string, top: number) =>
  box(name, { left: 0, width: 250, top, height: 30 }, [
    text('caption', { key, left: 6, width: 120, size: 18, color: color.dim }),
    text(`_lab${name}`, { right: 6, width: 120, size: 20, bold: true, align: 'right' }),
  ]);

/**
 * The captions and the list share left 274 and width 600, which is also the width of a row, so
 * equal offsets inside them line up.
 */
export default screen(guildInfoPrefab, [
  popup('ui_guild', { width: 940, height: 600 }, [
    flag('_flag', 190, { left: 54, top: 0 }),
    picture('_plate', '', { left: 0, top: 198, width: 250, height: 48 }),
    text('_labName', { left: 6, width: 238, top: 206, size: 24, bold: true, align: 'center' }),
    fact('4_guild112', 'Level', 256),
    fact('4_guild111', 'Members', 288),
    fact('4_guild93', 'Power', 320),
    framed('notice', 'ui/well', { left: 0, width: 250, top: 360, bottom: 0 }, [
      text('_labNotice', {
        left: 14,
        right: 14,
        top: 12,
        bottom: 12,
        size: 17,
        flow: 'fit',
        align: 'left',
        valign: 'top',
      }),
    ]),
    box('captions', { left: 274, width: 600, top: 0, height: 24 }, [
      caption('4_guild10', 78, 190),
      caption('4_guild11', 278, 90),
      caption('4_guild13', 372, 90),
      caption('4_guild14', 462, 126),
    ]),
    list('_list', { left: 274, width: 600, top: 28, bottom: -8, cell: member, gap: 6, empty: '4_guild90' }),
  ]),
]);
