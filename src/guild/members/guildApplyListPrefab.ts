import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { GuildMember } from '../GuildRecord';
import { guildHelper } from '../guildHelper';
import { dateOf, presenceColors } from './memberTexts';

type Applicant = NonNullable<GuildMember['userData']>;

/** Who wants to join. */
export class guildApplyListPrefab extends Thor {
  static override readonly className: string = 'guildApplyListPrefab';

  override start(): void {
    Event.on(EventKeyEnum.GUILD_UPDATE_FLAG, this.load, this);
  }

  setData(): void {
    this.load();
  }

  private load(): void {
    guildHelper.getApplyList((list) => this.take(list));
  }

  @isComponentValid
  private take(list: Applicant[]): void {
    this.$ui._list.$ScrollViewE.initScrollview(list, 'guildApplyListItemPrefab');
  }
}

export class guildApplyListItemPrefab extends DataThor<Applicant> {
  static override readonly className: string = 'guildApplyListItemPrefab';

  protected override show(applicant: Applicant): void {
    const { $ui } = this;
    const { nickname, online, loginTime = 0, combat } = applicant;
    $ui._head.$headPrefab.setData({ ...applicant, showLevel: true, isClickShowInfo: true });
    $ui._labName.$i18nLabel.showPlain(nickname);
    $ui._labPower.$i18nLabel.init('9_guild_33', [CoinTool.overLength(combat)]);
    $ui._labState.$i18nLabel.init(online ? '4_guild19' : '4_guild20');
    $ui._labState.$Label.color = online ? presenceColors.online : presenceColors.offline;
    $ui._labLogin.$Label.string = dateOf(loginTime);
  }

  _onBtnAcceptTouchEnd(): void {
    this.answer(1);
  }

  _onBtnRefuseTouchEnd(): void {
    this.answer(0);
  }

  private answer(accept: 0 | 1): void {
    guildHelper.answerApply(this.data!.userId, accept, () => AppMain.Invoke.AudioMgr.playSound('click'));
  }
}
