/*
 * Draws a pass and turns taps into its callbacks, popups or a payment. `show` rebuilds everything
 * from the `Pass` it is given: the steps in the list, the last step apart from them, the level,
 * and the offer to pay. `update` runs alongside and only moves slats and gate after the list's
 * offset. Nothing is claimed or bought in here; the screen changes once a new `Pass` arrives. What
 * it keeps itself is the drift of the belts and the place the list was last moved to.
 */
import { inThousands } from '../../engine/text/inThousands';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import {
  amberButton,
  button,
  lightAmber,
  list,
  progressBar,
  redDot,
  relabel,
  showDot,
} from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  row,
  text,
  widget,
} from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { thingPicture } from '../../home/items/thingPicture';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { priceOf } from '../../net/pay/purchases';
import { priceText } from '../money';
import { ClaimState, waitingBehind } from './ladder';
import { levelOrder } from './levelOrder';
import type { Pass } from './Pass';
import { hasTaskDone, isPackDue } from './passDots';
import passThing from './passThing';
import type { warOrderBuyPrefab } from './warOrderBuyPrefab';
import warOrderItemPrefab, { type PassStep } from './warOrderItemPrefab';

/**
 * The three popups opened here share this path.
 */
const folder = 'mainScene/prefabs/warOrderPrefab/';
/**
 * Width of a step in the list. The gate is placed by it, so it has to match the list's cells,
 * which stand without a gap.
 */
const stepWidth = 158;
/**
 * The slats are shifted by less than this and then jump back, which goes unseen only if their
 * picture repeats every 40.
 */
const slat = 40;
/**
 * Per second, so the upper belt begins its round of 40 again after about 3.3 seconds.
 */
const beltSpeed = 12;

/** Two belts run through the workshop: what has passed the gate has arrived. The lower one waits for its switch. */
export class passBelts extends DataThor<Pass> {
  /**
   * How far the belt has run by itself, from 0 to just under 40.
   */
  private drift = 0;
  /** The pass on show, and the level that its list was moved to. */
  private begin = '';

  override start(): void {
    Event.on(EventKeyEnum.recharge_succ, this.onRecharge, this);
    super.start();
  }

  private onRecharge(payId: number): void {
    // Other purchases raise the same event; before the first data nothing matches.
    if (payId === this.data?.payId) TooltipText.i18nShow('4_WARORDER33');
  }

  protected override show(pass: Pass): void {
    const { record, expPack, tasks, levelPrice, cost } = pass;
    const { $ui } = this;
    this.showSteps(pass);
    this.showLast(pass);
    this.showLevel(pass);
    $ui._task.active = tasks.length > 0;
    showDot($ui._task, hasTaskDone(tasks));
    $ui._buyLevel.active = Boolean(levelPrice);
    $ui._exp.active = Boolean(expPack);
    if (expPack) relabel($ui._exp, expPack.title);
    showDot($ui._exp, isPackDue(pass));
    // The button is merely dimmed, not disabled: a tap still tells why there is nothing to take.
    $ui._exp.opacity = isPackDue(pass) ? 255 : 150;
    $ui._locked.active = !record.unLock2;
    $ui._unLock.active = Boolean(cost);
    if (cost) relabel($ui._unLock, '4_WARORDER9');
    $ui._lower.opacity = record.unLock2 ? 255 : 130;
    this.showOffer(pass);
  }

  /** They begin with the last one whose free reward was claimed, until the player scrolls. */
  private showSteps(pass: Pass): void {
    const { steps } = pass.ladder;
    const list = this.$ui._levels.$ScrollViewE;
    // The last step is left out, because `showLast` shows it at the end of the belts.
    list.initScrollview(
      steps.slice(0, -1).map((step): PassStep => ({ step, pass })),
      'warOrderItemPrefab',
    );
    const claimed = steps.findLastIndex(({ itemType }) => itemType === ClaimState.claimed);
    const begin = `${pass.id} ${claimed}`;
    // The key holds the pass and the last claimed place, say `7 3`. A redraw with the same key
    // leaves the list where the player put it; the next free claim makes it `7 4` and moves the
    // list. Paid claims don't count. With no claim the place is -1, and the first show still
    // scrolls, as the key begins empty.
    if (begin !== this.begin) list.scrollToIndex(claimed, 0.01);
    this.begin = begin;
  }

  private showLevel({ ladder, record, byExp }: Pass): void {
    const { level, nowExp, maxExp, steps } = ladder;
    const { _labCaption, _labNow, _labExp, _bar, _labNext } = this.$ui;
    // Undefined at the top level, where the label of the next one becomes empty.
    const next = steps.find((step) => step.level > level);
    _labCaption.$i18nLabel.init(byExp ? '4_WARORDER8' : '4_WARORDER30');
    if (byExp) _labNow.$i18nLabel.init('4_WARORDER7', [record.exp ?? 0]);
    else _labNow.$i18nLabel.init('4_WARORDER11', [level]);
    // `maxExp` is 0 at the top, so the bar is set full instead of dividing by it. With levels at
    // 100 and 250 and an experience of 160 it reads 60/150 and stands at 0.4.
    _labExp.$Label.string = maxExp ? `${inThousands(nowExp)}/${inThousands(maxExp)}` : 'MAX';
    _bar.$ProgressBar.progress = maxExp ? nowExp / maxExp : 1;
    _labNext.$Label.string = (byExp ? next?.needed_exp : next?.level) ?? '';
  }

  /** What all of it leads to waits where the belts end. */
  private showLast({ ladder, record, byExp, claim }: Pass): void {
    const { $ui } = this;
    // Needs a pass with at least one level above 0, and that level needs a free reward, since the
    // first one is the big prize.
    const last = ladder.steps.at(-1)!;
    const { level, needed_exp, reward_0, reward_1, itemType, itemType1 } = last;
    const { Bag, Loader } = AppMain.Invoke;
    const [prize] = reward_0;
    Loader.loadSpriteFrame(thingPicture(prize.id), $ui._prize.$Sprite);
    $ui._labPrize.$i18nLabel.init(Bag.GetNameById(prize.id));
    if (byExp) $ui._labLast.$i18nLabel.init('4_WARORDER7', [needed_exp]);
    else $ui._labLast.$i18nLabel.init('shop_passLevel', [level]);
    $ui._last0.$passThing.setData({ reward: prize, state: itemType, claim: () => claim(0, level) });
    // Both paid things share one state and one claim, because a record marks claims by level and
    // track, not by single reward.
    [$ui._last1, $ui._last2].forEach((thing, index) => {
      thing.$passThing.setData({ reward: reward_1[index], state: itemType1, claim: () => claim(1, level) });
    });
    // Covers the paid things of the last level until the player has paid; a tap on it leads to the
    // offer.
    $ui._mask2.active = !record.unLock2;
  }

  private showOffer({ record, levels, unlockLevels, payId, tips }: Pass): void {
    const { $ui } = this;
    const isPaid = Boolean(record.unLock2);
    $ui._unLock2.active = !isPaid;
    relabel($ui._unLock2, '4_WARORDER10');
    lightAmber($ui._unLock2, true);
    $ui._labPrice.$i18nLabel.init(...priceText(priceOf(payId)));
    // Counts the paid rewards within reach after paying, including the levels that come along: at
    // level 4 with 5 more, those up to level 9. Once paid, there is nothing to advertise.
    const waiting = isPaid ? 0 : waitingBehind(levels, record, unlockLevels);
    $ui._labWaiting.$i18nLabel.init(waiting ? 'shop_passWaiting' : '', [waiting]);
    $ui._labTip1.$i18nLabel.init(tips[0]);
    $ui._labTip2.$i18nLabel.init(tips[1]);
  }

  /** The slats go with the things when the player drags them, and the upper ones go on by themselves. */
  override update(seconds: number): void {
    // Frames may come before the first `setData`.
    if (!this.data) return;
    const { offset } = this.$ui._levels.$ScrollView;
    this.drift = (this.drift + seconds * beltSpeed) % slat;
    const { record, ladder } = this.data;
    // Gives a shift above -40 and up to 0. The remainder of a negative number is negative in
    // JavaScript, hence the second round: offset 5 and drift 12 make -7, then 33, and so -33. As
    // the drift grows the slats move right; as the offset grows they move left.
    const at = (shift: number) => -((((offset.x + shift) % slat) + slat) % slat);
    // The slats hang by their left end, so this starts them at the belt's left edge or up to 40
    // before it.
    this.$ui._upperSlats.x = this.$ui._upper.width / -2 + at(-this.drift);
    // Until the player has paid, the lower belt follows the dragging but doesn't run by itself.
    this.$ui._lowerSlats.x = this.$ui._lower.width / -2 + at(record.unLock2 ? -this.drift : 0);
    // Starts at the list's left edge and goes one width per level, less what is scrolled away:
    // level 3 at offset 100 gives 474 - 100 = 374. Reached steps thus lie left of the gate.
    this.$ui._gate.x = this.$ui._levels.x - this.$ui._levels.width / 2 + ladder.level * stepWidth - offset.x;
    // Hidden when scrolled out of the list, as it isn't one of the list's cells and wouldn't be
    // cut off with them.
    this.$ui._gate.active = Math.abs(this.$ui._gate.x - this.$ui._levels.x) < this.$ui._levels.width / 2;
  }

  _onTaskTouchEnd(): void {
    openPopup(`${folder}warOrderTaskListPrefab`, this.content.tasks);
  }

  _onBuyLevelTouchEnd(): void {
    // At the top there is no level left to sell, so a message takes the place of an order for 0.
    if (!this.content.ladder.maxExp) TooltipText.i18nShow('4_reinforce20');
    else openPopup<warOrderBuyPrefab>(`${folder}warOrderBuyPrefab`, levelOrder(this.content));
  }

  _onExpTouchEnd(): void {
    const { record, expPack } = this.content;
    // Paying comes first: who hasn't paid is told so even if the pack counts as taken. `expPack`
    // is there, as the button is shown only with it.
    if (!record.unLock2) TooltipText.i18nShow('4_WARORDER27');
    else if (expPack!.isTaken) TooltipText.i18nShow('4_SPACE6');
    else expPack!.take();
  }

  _onUnLockTouchEnd(): void {
    // Optional, since a pass whose free track is open from the start has no use for it.
    this.content.openFree?.();
  }

  _onUnLock2TouchEnd(): void {
    // With an offer the popup gets the whole pass and the payment isn't begun here.
    if (this.content.offer) openPopup(`${folder}warOrderUnLockPrefab`, this.data);
    else netPayHelper.pay(this.content.payId);
  }

  _onMask2TouchEnd(): void {
    this._onUnLock2TouchEnd();
  }
}

/**
 * Keeps the two tips between the button that ends at 330 and the last 280 on the right. They stand
 * 25 apart, one more than their height.
 */
const tip = { left: 344, right: 296, height: 24, size: 17, color: '#c9dde8', outline: 2 };
const footHeight = 92;
/**
 * The list stops this far from the right edge, where the corner of the last level begins.
 */
const lastWidth = 280;
const foot = { width: 122, height: 58, size: 17 };
/** Belts and floor run on beside a notch. */
const beyond = -130;

/** Its slats run under its edge. */
const belt = (name: string, bottom: number, lit: 'A' | 'B'): Piece =>
  box(name, { left: beyond, right: beyond, bottom, height: 130 }, [
    clipped('bed', { left: 0, right: 0, top: 0, height: 46 }, [
      picture(`${name}Slats`, `ui/shop/belt${lit}Slats`, { top: 0, width: 1760, height: 46, anchorX: 0 }),
    ]),
    clipped('side', { left: 0, right: 0, top: 46, bottom: 0 }, [
      picture('frame', `ui/shop/belt${lit}`, { left: 0, top: 0, width: 1760, height: 84 }),
    ]),
  ]);

/**
 * Belts, floor and the corner's backgrounds reach 130 past the sides, while texts and buttons stay
 * inside. At 1280 a belt is thus 1540 wide, and slats of 1760 still cover it when shifted by 40.
 * The corner's pictures are 470 wide, its 340 and the 130 beyond, so their left edge stays in line
 * with the box.
 */
export default widget(passBelts, 1280, 582, [
  belt('_upper', footHeight + 234, 'A'),
  belt('_lower', footHeight + 8, 'B'),
  picture('_gate', 'ui/shop/gate', { bottom: footHeight + 56, width: 96, height: 424 }),
  list('_levels', {
    left: 0,
    right: lastWidth,
    bottom: footHeight,
    height: 470,
    horizontal: true,
    gap: 0,
    cell: warOrderItemPrefab,
  }),
  text('standard', {
    key: 'shop_standard',
    left: 20,
    bottom: footHeight + 434,
    width: 200,
    size: 20,
    bold: true,
    outline: 2,
  }),
  text('_labTip1', { bottom: footHeight + 456, ...tip }),
  text('_labTip2', { bottom: footHeight + 431, ...tip }),
  row('advanced', { left: 20, bottom: footHeight + 216, width: 260, height: 28, gap: 8 }, [
    picture('_locked', 'ui/lock', { width: 20, height: 24, color: color.amber }),
    text('word', { key: 'shop_advanced', size: 20, bold: true, color: color.amber, outline: 2 }),
  ]),
  button('_unLock', '', { left: 130, bottom: footHeight + 426, width: 200, height: 44, size: 17 }),
  box('last', { right: 0, bottom: footHeight, width: lastWidth + 60, height: 490 }, [
    picture('light', 'ui/shop/passLight', { right: beyond, bottom: 0, width: 470, height: 490 }),
    picture('_prize', '', { right: 6, bottom: 116, width: 268, height: 332 }),
    picture('dark', 'ui/shop/passFoot', { right: beyond, bottom: 0, width: 470, height: 220 }),
    text('_labLast', {
      right: 20,
      bottom: 170,
      width: 240,
      size: 18,
      bold: true,
      align: 'center',
      color: color.amber,
      outline: 2,
    }),
    text('_labPrize', { right: 20, bottom: 136, width: 240, size: 26, bold: true, align: 'center', outline: 2 }),
    placed('_last0', passThing, { right: 170, bottom: 6, scale: 0.78 }),
    placed('_last1', passThing, { right: 80, bottom: 6, scale: 0.78 }),
    placed('_last2', passThing, { right: -10, bottom: 6, scale: 0.78 }),
    framed('_mask2', 'ui/panel', { right: 8, bottom: 6, width: 176, height: 96, opacity: 170, with: has(Button) }, [
      picture('lock', 'ui/lock', { width: 26, height: 32, color: color.amber }),
    ]),
  ]),
  fill('ground', color.ink, { left: beyond, right: beyond, bottom: 0, height: footHeight, blocks: true }, [
    fill('line', color.line, { left: 0, right: 0, top: 0, height: 1 }),
  ]),
  box('foot', { left: 0, right: 0, bottom: 0, height: footHeight }, [
    text('_labCaption', { left: 24, top: 10, width: 110, size: 16, color: color.dim }),
    text('_labExp', { left: 134, top: 10, width: 108, size: 16, weight: 600, align: 'right' }),
    text('_labNow', { left: 24, top: 31, width: 218, size: 24, bold: true }),
    progressBar('_bar', { left: 24, top: 68, width: 178, ground: color.line }),
    text('_labNext', { left: 206, top: 59, width: 36, size: 18, weight: 600, align: 'right', color: color.dim }),
    row('doors', { left: 262, top: 17, width: 382, height: 58 }, [
      button('_task', '4_WARORDER14', foot, [redDot()]),
      button('_buyLevel', '4_WARORDER34', foot),
      button('_exp', '', foot, [redDot()]),
    ]),
    text('_labWaiting', {
      left: 656,
      right: 264,
      top: 18,
      height: 56,
      size: 17,
      flow: 'fit',
      align: 'right',
      color: '#c9dde8',
    }),
    amberButton('_unLock2', '', { right: 16, top: 13, width: 236, height: 66, size: 21, second: '_labPrice' }),
  ]),
]);

/**
 * Adds the class to the known component names for the type checker; nothing of it remains at run
 * time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    passBelts: passBelts;
  }
}
