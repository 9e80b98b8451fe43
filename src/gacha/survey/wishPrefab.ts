/*
 * Runs a screen of two survey fields, one on show at a time, where the player pays for draws and
 * follows clues to a chosen target. The server's state of a field is fetched the first time it is
 * opened, kept in `infos`, and from it the finds, the target and the clues are derived anew
 * whenever they are read. Lists, refreshes, draws and the WISH_SELECT event all hand their new
 * state to `take`, which stores it and redraws if that field is on show. Drawing and refreshing
 * both need a target, and without one they open the picker instead.
 */
import { once } from 'es-toolkit';
import { Currency } from '../../data/bag/itemKinds';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { type Node, NodeEvent } from '../../engine/node/Node';
import { inThousands } from '../../engine/text/inThousands';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid, throttle } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import { getItems } from '../../home/items/rewards/getItems';
import { checkCosts } from '../../home/prices/costs';
import type { ItemEntry, WishingInfo } from '../../net/protocol';
import { type DrawNum, roomForUnits } from '../pools/Pool';
import { cluesOf, type Find, findsOf } from './finds';
import { Ticker } from './Ticker';
import { hasCheaperTens, isSecretOpen, type SurveyType, surveySettings, wishHelper } from './wishHelper';
import slot, { type ShownFind, type wishItemPrefab } from './wishItemPrefab';

const folder = 'mainScene/prefabs/wishPrefab/';
/** Where the finds lie, by their number. */
const places: Record<number, readonly [x: number, y: number]> = {
  1: [108, 56],
  2: [-162, 90],
  3: [-236, -135],
  4: [-25, -85],
  5: [205, -148],
  6: [331, 75],
  7: [489, -126],
  8: [542, 130],
};
/**
 * Length of the beam's swing, split into a third out and two thirds back. `lock` waits just as
 * long, so the field darkens when the cells flash.
 */
const sweep = 0.4;
/**
 * How long the beam rests on a found target; `find` and `lock` share it, so that light and dark
 * hold together.
 */
const locked = 0.5;
/** The angle at which the beam lies on the target. */
const toTarget = 9;

/** The survey: draws for supplies, with clues that lead to what the player looks for. */
export class wishPrefab extends Thor {
  private type: SurveyType = 1;
  /**
   * The last known state of each field. An entry is absent until its first answer, so the taps
   * check for it before they go on.
   */
  private readonly infos: Partial<Record<SurveyType, WishingInfo>> = {};

  override start(): void {
    const { _itemNumGold, _itemNumDiamond, _toggle1, _toggle2 } = this.$ui;
    // The item to count is read from the price of a single draw, field 1 for the first counter and
    // field 2 for the second.
    _itemNumGold.$itemNum.setData({ id: wishHelper.getWishCost(1, 1).id });
    _itemNumDiamond.$itemNum.setData({ id: wishHelper.getWishCost(2, 1).id });
    _toggle1.$Reminder.refreshReminder(Kind.Wishing10Type1);
    _toggle2.$Reminder.refreshReminder(Kind.Wishing10Type2);
    Event.on(EventKeyEnum.WISH_SELECT, this.take, this);
    // The bag may change before any list has come, so `showBar` has to work without `infos`.
    Event.on(EventKeyEnum.change_bag_propertyList, this.showBar, this);
    // Ten surveys cost less from a VIP level on.
    Event.on(EventKeyEnum.change_userData, this.showBar, this);
    this.open(1);
    const ticker = new Ticker(this, this.$ui._notice);
    wishHelper.getMsgRequest({ type: 1 }, ({ result }) => ticker.tell(result));
  }

  // ---- the fields

  private open(type: SurveyType): void {
    // Set before all else, as the finds, the target and the bar read it.
    this.type = type;
    const { _toggle1, _toggle2, _field } = this.$ui;
    _toggle1.$Toggle.isChecked = type === 1;
    _toggle2.$Toggle.isChecked = type === 2;
    AppMain.Invoke.Loader.changeSpriteFrame(`ui/draw/survey${type === 1 ? 'Open' : 'Secret'}`, _field.$Sprite);
    // A field opened before is drawn from `infos` with no new request. On a first visit the bar
    // below is drawn at once and the finds follow with the answer.
    if (this.infos[type]) this.redraw();
    else wishHelper.listRequest({ type }, ({ result }) => this.take(type, result.wishingInfo));
    this.showBar();
  }

  _onToggle1TouchEnd(): void {
    if (this.type !== 1) this.open(1);
  }

  _onToggle2TouchEnd(): void {
    // While the secret field is locked, the tap only tells how to unlock it, and `open(1)` sets
    // both toggles back to the first field.
    if (isSecretOpen()) return this.type === 2 ? undefined : this.open(2);
    UnlockManager.getInstance().showUnlockTips(Feature.research);
    this.open(1);
  }

  @isComponentValid
  private take(type: SurveyType, info: WishingInfo): void {
    // An answer for the field not on show is kept but not drawn. Whoever opens 2 and goes back to
    // 1 before the list comes stays on 1, and finds 2 ready on the next visit.
    this.infos[type] = info;
    if (type === this.type) this.redraw();
  }

  /**
   * Empty until the field's state has come, which also leaves `target` undefined.
   */
  private get finds(): Find[] {
    const info = this.infos[this.type];
    return info ? findsOf(this.type, info) : [];
  }

  /**
   * A find marked as target whose id is 0 counts as no target, so the player is sent to the
   * picker.
   */
  private get target(): Find | undefined {
    return this.finds.find(({ isTarget, id }) => isTarget && id);
  }

  private redraw(): void {
    // Needs the state of the current field, as `showClues` reads it unchecked; `open` looks for it
    // and `take` has just stored it.
    const { _slots } = this.$ui;
    const title = this.type === 1 ? '4_wish9' : '4_wish32';
    const shown = this.finds.map((find): ShownFind => {
      const tell = () => find.item && itemInfoPrefab.show({ id: find.item.id });
      return { ...find, title, tell, choose: () => this.openPicker() };
    });
    fillRows(_slots, slot, shown);
    // Cells are matched to finds by index, so the rows must stand in the order of `shown`. A `pos`
    // outside 1 to 8 has no entry in `places` and would throw here.
    for (const [index, { pos }] of shown.entries()) _slots.children[index].setPosition(...places[pos]);
    this.showClues();
    this.showBar();
  }

  private showClues(): void {
    // The label gives the true count while the bar stops at full: 120 of 100 reads 120/100 with
    // progress 1. A total of 0 gives an empty bar instead of a division by zero.
    const [value, all] = cluesOf(this.type, this.infos[this.type]!);
    this.$ui._labClues.$Label.string = `${inThousands(value)}/${inThousands(all)}`;
    this.$ui._clues.$ProgressBar.progress = all ? Math.min(1, value / all) : 0;
  }

  private showBar(): void {
    const { $ui, type } = this;
    const words: [string, DrawNum][] = [
      ['4_wish6', 1],
      ['4_wish7', 10],
    ];
    for (const [index, [word, num]] of words.entries()) {
      $ui[index ? '_wishTen' : '_wishOne'].$DrawButton.show(word, wishHelper.getWishCost(type, num), '');
    }
    $ui._vipMoney.active = hasCheaperTens(type);
    $ui._tenDot.$Reminder.refreshReminder(type === 1 ? Kind.Wishing10Type1 : Kind.Wishing10Type2);
    $ui._refresh.active = type === 1;
    // Refreshing belongs to field 1 alone, so its state is read whichever field is open.
    const { flushCount = 0, lastFlushTime = 0 } = this.infos[1] ?? {};
    const most = surveySettings().type_1_refresh[0];
    $ui._labCount.$Label.string = `[${Math.min(flushCount, most)}/${most}]`;
    $ui._labFree.active = this.isRefreshFree;
    // Where the free one stands, nothing costs diamonds a moment later.
    const { place } = $ui._refresh.$Widget;
    $ui._refresh.$Widget.place = { ...place, bottom: this.isRefreshFree ? 96 : 16 };
    $ui._cost.active = !this.isRefreshFree;
    $ui._labTime.active = type === 1 && !this.isRefreshFree;
    // A free refresh has neither a price nor a countdown to fill in.
    if (this.isRefreshFree) return;
    const price = refreshPrice();
    const { Bag, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(Bag.smallPicture(price.id), $ui._costIcon.$Sprite);
    $ui._labCost.$Label.string = price.num;
    $ui._labCost.$Label.color = Bag.covers(price) ? color.text : color.red;
    // When the time is up the bar is drawn again, and `isRefreshFree` then gives the free look.
    $ui._labTime.$Countdown.until(lastFlushTime, {
      isClock: true,
      around: '4_wish8',
      done: () => this.showBar(),
    });
  }

  // ---- what the player does

  private openPicker(): void {
    const screen = this.type === 1 ? 'wishSelItemPrefab' : 'wishSecretItemPrefab';
    // An id of 0 tells the picker that nothing is chosen yet.
    openPopup(`${folder}${screen}`, { target: this.target?.id ?? 0 });
  }

  private get isRefreshFree(): boolean {
    // `lastFlushTime` is compared as the moment from which a refresh is free: at 1000 it is not
    // free at server time 999, but is at 1000. Without a state it is not free.
    const info = this.infos[1];
    return Boolean(info) && info!.lastFlushTime <= AppMain.Invoke.userData.getServerTime();
  }

  @throttle(200)
  _onRefreshTouchEnd(): void {
    const info = this.infos[1];
    if (!info) return;
    // The button shows only on field 1, so this is that field's target. A free refresh passes over
    // both the limit and the diamonds checked below.
    if (!this.target) return this.openPicker();
    const isFree = this.isRefreshFree;
    if (!isFree && info.flushCount >= surveySettings().type_1_refresh[0]) return TooltipText.i18nShow('4_wish136');
    if (!isFree && AppMain.Invoke.Bag.getPropertyCount(Currency.diamond) < refreshPrice().num) {
      return TooltipText.i18nShow('4_wish23');
    }
    wishHelper.refPoolRequest({ type: 1 }, ({ result }) => {
      // Filed under 1 and not under `this.type`, as the player may have changed fields while
      // waiting.
      this.take(1, result.wishingInfo);
      TooltipText.i18nShow('4_wish29');
    });
  }

  _onWishOneTouchEnd(): void {
    this.survey(1);
  }

  _onWishTenTouchEnd(): void {
    this.survey(10);
  }

  @throttle(200)
  private survey(num: DrawNum): void {
    const { type } = this;
    // The checks run from state to target to room to price, and the request goes out only when all
    // have passed. Room for units matters to the secret field alone.
    if (!this.infos[type]) return;
    if (!this.target) return this.openPicker();
    if (type === 2 && roomForUnits() <= 0) return TooltipText.i18nShow('4_wish118');
    if (!checkCosts([wishHelper.getWishCost(type, num)])) return;
    // Type and number are those of the tap, so the answer goes to the field that was paid for even
    // if another is open by then.
    wishHelper.drawRequest({ type, num }, ({ result }) => this.find(type, num, result.rewards, result.wishing));
  }

  /** The beam sweeps over the field; what it has found lights up, and then it is the player's. */
  private find(type: SurveyType, num: DrawNum, rewards: ItemEntry[], info: WishingInfo): void {
    if (!this.isValid) return;
    // Both the end of the sweep and the end of the node call this. Without `once`, closing the
    // screen later would show the same rewards again.
    const show = once(() =>
      getItems.show({
        getItemList: rewards,
        isNoMerge: true,
        ...(num === 10 && { path: `${folder}wishGetItemsPrefab` }),
      }),
    );
    // Whoever leaves while the beam still sweeps sees it, too.
    this.node.once(NodeEvent.destroyed, show);
    const { _beam, _slots, _blockLayer } = this.$ui;
    // Nobody pays again before he has seen what this has found.
    _blockLayer.active = true;
    AppMain.Invoke.AudioMgr.playSound('surveyPing');
    const found = new Set(rewards.map(({ id }) => id));
    // Read before `take` brings the new state, since the new one may hold other finds or another
    // target.
    const isThere = found.has(this.target?.item?.id ?? 0);
    if (isThere) this.lock();
    // The times add up to 0.4 for the swing, when the found cells flash, then 0.3 to settle.
    // Rewards come at 0.7, or at 1.2 when the target was found.
    tween(_beam)
      .to(sweep / 3, { angle: 16, opacity: 255 }, 'sineOut')
      .to((sweep * 2) / 3, { angle: -18 }, 'sineInOut')
      .call(() => {
        for (const cell of _slots.children) {
          const item = cell.getComponent<wishItemPrefab>('wishItemPrefab')!;
          if (found.has(item.itemId)) item.flash();
        }
      })
      .to(0.3, { angle: isThere ? toTarget : 5, opacity: 150 }, 'sineOut')
      .delay(isThere ? locked : 0)
      .call(() => {
        // The new state waits until now so that the cells do not change under the sweeping beam.
        this.take(type, info);
        _blockLayer.active = false;
        show();
      })
      .start();
  }

  /** The target is found: the beam stays on it, and all else goes dark. */
  private lock(): void {
    const { _dark, _slots } = this.$ui;
    const others = _slots.children.filter((cell) => !cell.getComponent<wishItemPrefab>('wishItemPrefab')!.isTarget);
    // Each entry is a node, its opacity while the target is held, and its opacity afterwards: the
    // dark layer goes to 190 and back to 0, the other cells to 50 and back to 255.
    for (const [node, opacity, after] of [[_dark, 190, 0], ...others.map((cell) => [cell, 50, 255] as const)] as [
      Node,
      number,
      number,
    ][]) {
      // Darkening starts at 0.4, is full at 0.55, holds to 1.05 and is gone at 1.25, just after
      // the rewards open at 1.2.
      tween(node).delay(sweep).to(0.15, { opacity }).delay(locked).to(0.2, { opacity: after }).start();
    }
  }

  _onBtnHelpTouchEnd(): void {
    // The help counts its pages from 0, so field 1 passes 0 and field 2 passes 1.
    openPopup(`${folder}wishHelpPrefab`, this.type - 1);
  }
}

/**
 * A function rather than a value, so the settings are read when a price is needed and not while
 * the module loads.
 */
const refreshPrice = () => surveySettings().type_1_refresh_cost[0];
