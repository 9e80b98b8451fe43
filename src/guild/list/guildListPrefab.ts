/*
 * Lists guilds, lets the player search them, and offers to found or quickly join one. Loads go
 * through load, which asks for guilds by the text in the search box; take stores the reply and
 * updateUI draws it. The refresh event ends in onGuild, which either loads again or, once the
 * player has a guild, replaces this screen with the hall. Members see the same list, but without
 * the buttons for joining or founding.
 */
import { EditEvent } from '../../engine/ui/EditBox';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, iconButton, input, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, type Piece, picture, placed, row, text } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import { fullScreen } from '../../home/fullScreen';
import navigationPrefab from '../../home/navigation/navigationPrefab';
import type { GuildBrief } from '../GuildRecord';
import { guildHelper } from '../guildHelper';
import guildListItemPrefab, { columns } from './guildListItemPrefab';

const folder = 'mainScene/prefabs/guildPrefab/';

/** Where somebody without a guild finds or founds one. Members come by to look at their neighbours. */
export class guildListPrefab extends Thor {
  private guilds: GuildBrief[] = [];

  override start(): void {
    this.$ui._navigationPrefab.$navigationPrefab.switch('_btnGuild');
    this.$ui._editName.on(EditEvent.entered, this.load, this);
    Event.on(EventKeyEnum.GUILD_REFRESH_MEMBER, this.onGuild, this);
    // Draws the empty list and the right buttons first, so the screen is in order before the reply
    // to load arrives.
    this.updateUI();
    this.load();
  }

  private get isMember(): boolean {
    return Boolean(AppMain.Invoke.userData.getUserInfo().guildId);
  }

  /** Whoever has found one goes on to its hall. */
  private onGuild(): void {
    // Without a guild, or with this node no longer in the tree, there is no hall to go to, and the
    // list is merely loaded again.
    if (!this.isMember || !this.node.parent) return this.load();
    const { Loader } = AppMain.Invoke;
    // With the hall already there, this list was opened by a member, and it stays as it is.
    if (Loader.findPrefabNode(`${folder}guildPrefab`)) return;
    // Whoever was about to found one was accepted by another meanwhile: that form goes, too.
    Loader.loadPrefab(`${folder}guildPrefab`, 'TopFullScreen', () => this.isValid && Loader.endScreen(this.node));
  }

  /**
   * Takes the text as it stands in the box, so a reload after an event keeps the current search.
   */
  private load(): void {
    guildHelper.getList(this.$ui._editName.$EditBox.string, (guilds, servers) => this.take(guilds, servers));
  }

  /**
   * Replies come late, possibly after the screen has gone, which is what the decorator is for.
   */
  @isComponentValid
  private take(guilds: GuildBrief[], servers: number[]): void {
    this.guilds = guilds;
    this.$ui._labServers.$i18nLabel.init('guild_cross_server_tips', [servers.join(', ')]);
    this.updateUI();
  }

  updateUI(): void {
    const { $ui, isMember } = this;
    $ui._btnCreate.active = $ui._btnQuick.active = !isMember;
    // Sets the extra value before the rows are made: it reaches guildListItemPrefab as isReadOnly
    // and hides its buttons and limit for members. The other order could make rows without it.
    $ui._list.$ScrollViewE.setScrollviewDatas(this.guilds, isMember);
    $ui._list.$ScrollViewE.initScrollview(this.guilds, 'guildListItemPrefab');
  }

  _onBtnSearchTouchEnd(): void {
    this.load();
  }

  _onBtnRefreshTouchEnd(): void {
    // Has to be emptied before load, which would otherwise search for the old text again.
    this.$ui._editName.$EditBox.string = '';
    this.load();
    slideIn(this.$ui._list, { y: -16 });
  }

  _onBtnCreateTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}guildCreatePrefab`, 'Canvas');
  }

  /**
   * Tells of the success and no more; going on to the hall is left to onGuild.
   */
  _onBtnQuickTouchEnd(): void {
    guildHelper.quickJoin(() => TooltipText.i18nShow('guild_joined'));
  }
}

/**
 * Callers pass the column's offset less 10, because a caption is 140 wide and a figure 120: 390 +
 * 70 and 400 + 60 both put the centre of the members column at 460.
 */
const caption = (key: string, right: number): Piece =>
  text(key, { key, right, width: 140, size: 16, align: 'center', color: color.dim });

/**
 * The line about the servers takes 108 to 150 from the bottom, and the list ends at 154. If that
 * line gets higher, the list has to end higher, too.
 */
export default fullScreen(
  guildListPrefab,
  {
    title: 'ui_guild',
    home: true,
    background: picture('background', 'ui/guild/night', { width: 1740, height: 980 }),
  },
  [
    box('_head', { left: 16, right: 16, top: 76, height: 52, safe: true }, [
      input('_editName', {
        left: 0,
        width: 300,
        height: 52,
        hint: 'guild_searchHint',
        kind: 'name',
        maxLength: 14,
        size: 18,
      }),
      iconButton('_btnSearch', 'ui/icon/search', { left: 308, width: 56, height: 52 }),
      button('_btnRefresh', '4_guild7', { left: 372, width: 130, height: 52 }),
      row('own', { right: 0, width: 480, height: 52, justify: 'end' }, [
        button('_btnCreate', '4_guild9', { width: 210, height: 52, icon: 'ui/icon/flag' }),
        amberButton('_btnQuick', '4_guild8', { width: 190, height: 52 }),
      ]),
    ]),
    box('captions', { left: 16, right: 16, top: 134, height: 26, safe: true }, [
      text('name', { key: '4_guild2', left: 94, size: 16, color: color.dim }),
      caption('4_guild3', columns.server - 10),
      caption('4_guild4', columns.level - 10),
      caption('4_guild5', columns.members - 10),
      caption('4_guild6', columns.active - 10),
    ]),
    list('_list', {
      left: 16,
      right: 16,
      top: 162,
      bottom: 154,
      safe: true,
      cell: guildListItemPrefab,
      stretch: true,
      gap: 6,
      empty: 'guild_noneFound',
      emptyIcon: 'ui/icon/search',
    }),
    text('_labServers', {
      left: 20,
      right: 20,
      bottom: 108,
      height: 42,
      size: 16,
      flow: 'fit',
      align: 'left',
      color: color.dim,
      safe: true,
    }),
    placed('_navigationPrefab', navigationPrefab, { left: 0, right: 0, bottom: 0 }),
  ],
);
