import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { buyPrefab } from '../../shop/shopPurchase';
import { requisition } from '../shop/campaignShop';
import { markCampaignDots } from '../state/campaignDots';
import { mainLineHelper } from '../state/mainLineHelper';
import { drawTrace, traceWidth } from './trace';

/** Where the item for repairs is sold. */
const patches = { shopId: 4, goodsId: 3, notCheckBefore: true };
const secondsAcross = 5;

/** How far space-time has come out of joint, drawn by a needle, and the way to calm it. */
export class principalLineSpaceTimePrefab extends Thor {
  static override readonly className: string = 'principalLineSpaceTimePrefab';

  private hasRepaired = false;

  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    Event.on(EventKeyEnum.notify_updateThreadProgress, this.countOn, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.showCost, this);
    this.$ui._itemNum.$itemNum.setData({ id: requisition, cbClick: () => buyPrefab.show(patches) });
    this.show();
    this.scroll();
  }

  override onDestroy(): void {
    if (this.hasRepaired) Event.emit(EventKeyEnum.switch_principalLine, 'updateSpaceTime');
  }

  private show(): void {
    const { MainLineManager } = AppMain.Invoke;
    const most = MainLineManager.setting('wave_max');
    const { _txt_value, _txt_most, _txt_max, _txt_alert, _txt_change, _txt_explain } = this.$ui;
    _txt_value.$UpdateLabelValue.jumpTo(this.wave);
    _txt_most.$Label.string = `/${most}`;
    _txt_max.$Label.string = String(most);
    _txt_alert.$Label.string = String(MainLineManager.setting('wave_alert'));
    _txt_change.$Label.string = String(MainLineManager.setting('wave_repair'));
    _txt_explain.$i18nLabel.init('1_reversi_10044', [most]);
    this.showCost();
    this.draw();
    markCampaignDots();
  }

  private showCost(): void {
    const { Bag, Loader } = AppMain.Invoke;
    const { _img_cost, _txt_cost, _btn_repair, _change } = this.$ui;
    const { id, num } = this.cost;
    Loader.loadSpriteFrame(Bag.smallPicture(id), _img_cost.$Sprite);
    _txt_cost.$Label.string = `${this.patches}/${num}`;
    _txt_cost.$Label.color = this.patches < num ? color.red : color.text;
    lightAmber(_btn_repair, this.wave > 0);
    _change.active = this.wave > 0;
  }

  private draw(): void {
    const isHigh = this.wave >= AppMain.Invoke.MainLineManager.setting('wave_alert');
    for (const trace of this.traces) drawTrace(trace.$Graphics, this.wave, isHigh ? color.red : color.cyan);
  }

  /** Two sheets follow each other through the window, for ever. */
  private scroll(): void {
    const [first, second] = this.traces;
    const pass = (sheet: Node) =>
      tween<Node>(sheet)
        .set({ x: traceWidth })
        .to(2 * secondsAcross, { x: -traceWidth }, 'linear')
        .forever()
        .start();
    tween<Node>(first)
      .to(secondsAcross, { x: -traceWidth }, 'linear')
      .call(() => pass(first))
      .start();
    pass(second);
  }

  private countOn(): void {
    this.$ui._txt_value.$UpdateLabelValue.value = this.wave;
  }

  _onBtn_repairTouchEnd(): void {
    if (this.patches < this.cost.num) return buyPrefab.show(patches);
    if (this.wave <= 0) return TooltipText.i18nShow('1_reversi_10047');
    mainLineHelper.addWave({ num: 1 }, () => {
      TooltipText.i18nShow('1_user_100003');
      this.onRepaired();
    });
  }

  @isComponentValid
  private onRepaired(): void {
    this.hasRepaired = true;
    this.draw();
    this.showCost();
  }

  private get traces() {
    return [this.$ui._trace0, this.$ui._trace1];
  }

  private get wave(): number {
    return AppMain.Invoke.mainLineData.getMainLineInfo().waveValue ?? 0;
  }

  private get cost() {
    return AppMain.Invoke.MainLineManager.price('wave_repair_cost');
  }

  private get patches(): number {
    return AppMain.Invoke.Bag.getPropertyCount(this.cost.id);
  }
}
