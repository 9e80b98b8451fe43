import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { DataThor } from '../../foundation/ui/DataThor';
import { checkCosts, markCosts, showCosts } from '../../home/prices/costs';
import { buyPrefab } from '../../shop/shopPurchase';
import { cardHelper } from '../../units/cardHelper';
import { plainText } from '../../units/reforms';
import { attributes, gainOf } from './effects';
import { canRaise, labGroup } from './groups';

const labShop = 13;

/** Raises one reform by a level: what it costs, and what all units gain. Its data is the group's number. */
export class guildReformLabSkillLvPrefab extends DataThor<number> {
  static override readonly className: string = 'guildReformLabSkillLvPrefab';

  override start(): void {
    Event.on(EventKeyEnum.TORVIKREFORMUPDATE, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag, this.updateUI, this);
    super.start();
  }

  protected override show(group: number): void {
    const { $ui } = this;
    const lab = labGroup(group);
    const { now, next, level, last, cost } = lab;
    const icon = now.getValFromColName('icon');
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroReformIcon/${icon}`, $ui._icon.$Sprite);
    $ui._labName.$i18nLabel.init(now.getValFromColName('name'));
    $ui._labLevel.$i18nLabel.init('6_reform_10030', [level, last]);
    $ui._bar.$ProgressBar.progress = level / last;
    for (const [column] of attributes) {
      const [before, after] = [gainOf(now, column), next && gainOf(next, column)];
      $ui[`_rise_${column}`].active = before > 0 || Boolean(after);
      $ui[`_lab_${column}`].$Label.string = `+${before}`;
      $ui[`_next_${column}`].$Label.string = after === undefined || after === before ? '' : `› +${after}`;
    }
    $ui._labEffect.$i18nLabel.showPlain(plainText(next ?? now));
    showCosts($ui._costs, markCosts(cost));
    $ui._btnRaise.active = $ui._btnBuy.active = cost.length > 0;
    $ui._labFull.active = !cost.length;
    lightAmber($ui._btnRaise, canRaise(lab));
  }

  _onBtnRaiseTouchEnd(): void {
    const groupId = this.data!;
    const { cost, missing } = labGroup(groupId);
    if (missing) return TooltipText.i18nShow('guild_labMissing', [missing]);
    if (!checkCosts(cost)) return;
    cardHelper.upGroupLevel({ groupId }, () => {
      AppMain.Invoke.AudioMgr.playSound('levelTick');
      if (!this.isValid) return;
      const { _icon } = this.$ui;
      tween(_icon).set({ scale: 1.25 }).to(0.35, { scale: 1 }, 'cubicOut').start();
    });
  }

  _onBtnBuyTouchEnd(): void {
    buyPrefab.show({ shopId: labShop, goodsId: 1 });
  }
}
