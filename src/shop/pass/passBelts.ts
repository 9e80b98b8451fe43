import { ScrollView } from '../../engine/ui/ScrollView';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber, relabel } from '../../foundation/layout/controls';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { thingPicture } from '../../home/items/thingPicture';
import { netPayHelper } from '../../net/netPayHelper';
import { priceOf } from '../../net/purchases';
import { priceText } from '../money';
import { waitingBehind } from './ladder';
import type { Pass } from './Pass';
import { hasTaskDone, isPackDue } from './passDots';
import type { PassStep } from './warOrderItemPrefab';

const folder = 'mainScene/prefabs/warOrderPrefab/';
const stepWidth = 158;
const slat = 40;
const beltSpeed = 12;

/** Two belts run through the workshop: what has passed the gate has arrived. The lower one waits for its switch. */
export class passBelts extends DataThor<Pass> {
  static override readonly className: string = 'passBelts';

  private drift = 0;
  private shown = '';

  override start(): void {
    Event.on(EventKeyEnum.recharge_succ, this.onRecharge, this);
    super.start();
  }

  private onRecharge(payId: number): void {
    if (payId === this.data?.payId) TooltipText.i18nShow('4_WARORDER33');
  }

  protected override show(pass: Pass): void {
    const { ladder, record, byExp, expPack, tasks, levelPrice, cost } = pass;
    const { $ui } = this;
    this.showSteps(pass);
    this.showLast(pass);
    $ui._labCaption.$i18nLabel.init(byExp ? '4_WARORDER8' : '4_WARORDER30');
    $ui._labNow.$Label.string = String(byExp ? record.exp : ladder.level);
    $ui._labExp.$Label.string = ladder.maxExp ? `${ladder.nowExp} / ${ladder.maxExp}` : 'MAX';
    $ui._bar.$ProgressBar.progress = ladder.maxExp ? ladder.nowExp / ladder.maxExp : 1;
    $ui._task.active = tasks.length > 0;
    $ui._task.getChildByName('ReminderBadge')!.active = hasTaskDone(tasks);
    $ui._buyLevel.active = Boolean(levelPrice);
    $ui._exp.active = Boolean(expPack);
    if (expPack) relabel($ui._exp, expPack.title);
    $ui._exp.getChildByName('ReminderBadge')!.active = isPackDue(pass);
    $ui._exp.opacity = isPackDue(pass) ? 255 : 150;
    $ui._locked.active = !record.unLock2;
    $ui._unLock.active = Boolean(cost);
    if (cost) relabel($ui._unLock, '4_WARORDER9');
    $ui._lower.opacity = record.unLock2 ? 255 : 130;
    this.showOffer(pass);
  }

  private showSteps(pass: Pass): void {
    const { ladder, levels } = pass;
    const steps = ladder.steps.slice(0, -1).map((step): PassStep => ({ step, pass }));
    const list = this.$ui._levels.$ScrollViewE;
    const isNew = this.shown !== String(levels[1]?.needed_exp) + levels.length + pass.tips[0];
    this.shown = String(levels[1]?.needed_exp) + levels.length + pass.tips[0];
    if (isNew) {
      list.initScrollview(steps, 'warOrderItemPrefab');
      list.scrollToIndex(Math.max(0, ladder.level - 2), 0.01);
    } else {
      list.setScrollviewDatas(steps);
      list.refreshScrollview();
    }
  }

  /** What all of it leads to waits where the belts end. */
  private showLast({ ladder, byExp, claim }: Pass): void {
    const { $ui } = this;
    const last = ladder.steps.at(-1)!;
    const { level, needed_exp, reward_0, reward_1, itemType, itemType1 } = last;
    const { Bag, Loader } = AppMain.Invoke;
    const [prize] = reward_0;
    Loader.loadSpriteFrame(thingPicture(prize.id), $ui._prize.$Sprite);
    $ui._labPrize.$i18nLabel.init(Bag.GetNameById(prize.id));
    if (byExp) $ui._labLast.$i18nLabel.init('4_WARORDER7', [needed_exp]);
    else $ui._labLast.$i18nLabel.init('shop_passLevel', [level]);
    $ui._last0.$passThing.setData({ reward: prize, state: itemType, claim: () => claim(0, level) });
    [$ui._last1, $ui._last2].forEach((thing, index) => {
      thing.$passThing.setData({ reward: reward_1[index], state: itemType1, claim: () => claim(1, level) });
    });
  }

  private showOffer({ record, levels, unlockLevels, payId, tips }: Pass): void {
    const { $ui } = this;
    const isPaid = Boolean(record.unLock2);
    $ui._unLock2.active = !isPaid;
    relabel($ui._unLock2, '4_WARORDER10');
    lightAmber($ui._unLock2, true);
    $ui._labPrice.$i18nLabel.init(...priceText(priceOf(payId)));
    const waiting = isPaid ? 0 : waitingBehind(levels, record, unlockLevels);
    if (waiting) $ui._labTip.$i18nLabel.init('shop_passWaiting', [waiting]);
    else $ui._labTip.$i18nLabel.init(tips[isPaid ? 1 : 0]);
  }

  /** The slats go with the things when the player drags them, and the upper ones go on by themselves. */
  override update(seconds: number): void {
    if (!this.data) return;
    const { offset } = this.$ui._levels.getComponent(ScrollView)!;
    this.drift = (this.drift + seconds * beltSpeed) % slat;
    const { record, ladder } = this.data;
    const at = (shift: number) => -((((offset.x + shift) % slat) + slat) % slat);
    this.$ui._upperSlats.x = this.$ui._upper.width / -2 + at(-this.drift);
    this.$ui._lowerSlats.x = this.$ui._lower.width / -2 + at(record.unLock2 ? -this.drift : 0);
    this.$ui._gate.x = this.$ui._levels.x - this.$ui._levels.width / 2 + ladder.level * stepWidth - offset.x;
    this.$ui._gate.active = Math.abs(this.$ui._gate.x - this.$ui._levels.x) < this.$ui._levels.width / 2;
  }

  _onTaskTouchEnd(): void {
    openPopup(`${folder}warOrderTaskListPrefab`, this.data!.tasks);
  }

  _onBuyLevelTouchEnd(): void {
    if (!this.data!.ladder.maxExp) TooltipText.i18nShow('4_reinforce20');
    else openPopup(`${folder}warOrderBuyPrefab`, this.data);
  }

  _onExpTouchEnd(): void {
    const { record, expPack } = this.data!;
    if (!record.unLock2) TooltipText.i18nShow('4_WARORDER27');
    else if (expPack!.isTaken) TooltipText.i18nShow('4_SPACE6');
    else expPack!.take();
  }

  _onUnLockTouchEnd(): void {
    this.data!.openFree?.();
  }

  _onUnLock2TouchEnd(): void {
    if (this.data!.offer) openPopup(`${folder}warOrderUnLockPrefab`, this.data);
    else netPayHelper.pay(this.data!.payId);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    passBelts: passBelts;
  }
}
