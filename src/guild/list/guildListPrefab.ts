import { EditEvent } from '../../engine/ui/EditBox';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import type { navigationPrefab } from '../../home/navigation/navigationPrefab';
import type { GuildBrief } from '../GuildRecord';
import { guildHelper } from '../guildHelper';

const folder = 'mainScene/prefabs/guildPrefab/';

/** Where somebody without a guild finds one. Members come by to look at their neighbours. */
export class guildListPrefab extends Thor {
  static override readonly className: string = 'guildListPrefab';

  private guilds: GuildBrief[] = [];

  override start(): void {
    const bar = this.$ui._navigationPrefab.getComponentsInChildren<navigationPrefab>('navigationPrefab')[0];
    bar.switch('_btnGuild');
    this.$ui._editName.on(EditEvent.entered, this.load, this);
    Event.on(EventKeyEnum.GUILD_REFRESH_MEMBER, this.onGuild, this);
    this.updateUI();
    this.load();
  }

  private get isMember(): boolean {
    return Boolean(AppMain.Invoke.userData.getUserInfo().guildId);
  }

  /** Whoever has found one goes on to its hall. */
  private onGuild(): void {
    if (!this.isMember || !this.node.parent) return this.load();
    if (AppMain.Invoke.Loader.findPrefabNode(`${folder}guildPrefab`)) return;
    AppMain.Invoke.Loader.loadPrefab(`${folder}guildPrefab`, 'TopFullScreen', () => this.close());
  }

  private load(): void {
    guildHelper.getList(this.$ui._editName.$EditBox.string, (guilds, servers) => this.take(guilds, servers));
  }

  @isComponentValid
  private take(guilds: GuildBrief[], servers: number[]): void {
    this.guilds = guilds;
    this.$ui._labServers.$i18nLabel.init('guild_cross_server_tips', [servers.join(', ')]);
    this.updateUI();
  }

  updateUI(): void {
    const { $ui, isMember } = this;
    $ui._btnCreate.active = $ui._btnQuick.active = !isMember;
    $ui._list.$ScrollViewE.setScrollviewDatas(this.guilds, isMember);
    $ui._list.$ScrollViewE.initScrollview(this.guilds, 'guildListItemPrefab');
  }

  _onBtnSearchTouchEnd(): void {
    this.load();
  }

  _onBtnRefreshTouchEnd(): void {
    this.$ui._editName.$EditBox.string = '';
    this.load();
    slideIn(this.$ui._list, { y: -16 });
  }

  _onBtnCreateTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}guildCreatePrefab`, 'Canvas');
  }

  _onBtnQuickTouchEnd(): void {
    guildHelper.quickJoin(() => TooltipText.i18nShow('guild_joined'));
  }
}
