import { toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { netPayHelper } from '../../net/netPayHelper';
import { gifts, partsADay } from '../council';
import { followGuild } from '../followGuild';
import { doneToday } from '../GuildWork';
import { guildHelper } from '../guildHelper';
import { ownWork } from '../ownWork';

const records = 'mainScene/prefabs/guildPrefab/guildWelfareRecordsPrefab';
const kinds = [1, 2, 3] as const;

/** Hearts are paid for, luck is earned; all members share both. */
export class guildWelfarePrefab extends Thor {
  static override readonly className: string = 'guildWelfarePrefab';

  private kind: number = 3;

  override start(): void {
    for (const kind of kinds) {
      this.$ui[`_kind${kind}`].on(toggled, () => {
        this.kind = kind;
        this.showKind();
      });
    }
    followGuild(this);
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    Event.on(EventKeyEnum.GUILD_EXIT, this.close, this);
    // What was bought and waits comes first.
    this.$ui[`_kind${ownWork.packs?.[0] ?? 3}`].$Toggle.isChecked = true;
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { $ui } = this;
    $ui._labParts.$i18nLabel.init('guild_giftsToday', [doneToday(ownWork, 'giftParts'), partsADay]);
    $ui._gifts.$ScrollViewE.initScrollview(gifts(), 'guildWelfareLuckyItem');
    this.showKind();
  }

  private get row() {
    return AppMain.Invoke.Config.get('guildGift')!.getRowFromColName('id', this.kind)!;
  }

  private get isBought(): boolean {
    return ownWork.packs?.includes(this.kind) ?? false;
  }

  private get activityToday(): number {
    const own = AppMain.Invoke.userData.getUserInfo().userId ?? 0;
    return AppMain.Invoke.guildData.getData()?.userMap[own]?.todayActive ?? 0;
  }

  private showKind(): void {
    const { $ui, row, isBought } = this;
    const [pay, active] = [row.getValFromColName('pay'), row.getValFromColName('active')];
    const content = row.getValFromColName('content');
    $ui._labShared.$i18nLabel.init('7_guild24', [row.getValFromColName('parts')]);
    $ui._content.$rewardRow.setData([content]);
    const reward = row.getValFromColName('reward');
    $ui._reward.$rewardRow.setData(reward);
    $ui._give.getChildByName('buyer')!.active = reward.length > 0;
    $ui._labNeed.active = !pay;
    const done = this.activityToday;
    $ui._labNeed.$i18nLabel.init('guild_giftNeeds', [Math.min(done, active), active]);
    const isSent = !pay && doneToday(ownWork, 'luckyGifts') > 0;
    const price = (AppMain.Invoke.Config.getRowAttr('pay', 'id', pay, 'price') ?? 0) / 100;
    const label = $ui._btnGive.getChildByName('label') as typeof $ui._btnGive;
    if (pay && !isBought) label.$i18nLabel.init('guild_giftBuy', [price]);
    else label.$i18nLabel.init(isSent ? 'guild_giftTomorrow' : '7_guild36');
    lightAmber($ui._btnGive, pay ? true : done >= active && !isSent);
  }

  _onBtnGiveTouchEnd(): void {
    const { row, kind, isBought } = this;
    const [pay, active] = [row.getValFromColName('pay'), row.getValFromColName('active')];
    if (pay && !isBought) return netPayHelper.pay(pay);
    if (!pay && doneToday(ownWork, 'luckyGifts')) return TooltipText.i18nShow('guild_giftTomorrow');
    const done = this.activityToday;
    if (done < active) return TooltipText.i18nShow('guild_giftNeeds', [done, active]);
    const words = this.$ui._editWords.$EditBox.string;
    guildHelper.handOutGift(kind, words, () => {
      AppMain.Invoke.AudioMgr.playSound('receiveAward');
      if (this.isValid) this.$ui._editWords.$EditBox.string = '';
    });
  }

  _onBtnRecordsTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(records, 'Canvas');
  }
}
