/*
 * Fills one card of the everyday floors and answers its touches. setData has to run first: it
 * keeps the floor and its free fights, which the drawing methods and the touch handlers read
 * later. A touch on the button goes through the price and the two limits, then either sweeps the
 * floor through pveBattleHelper or opens the formation screen. A sweep stores its outcome in the
 * helper and emits an event, on which pveBattlePrefab draws the list again.
 */
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { inThousands } from '../../engine/text/inThousands';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { sellFirst } from '../../formation/results/spoils';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, panel, redDot, showDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, dressFrame, fill, framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import { getItems } from '../../home/items/rewards/getItems';
import { rewards } from '../../home/items/rewards/rewardRow';
import { checkCosts } from '../../home/prices/costs';
import type { ItemEntry } from '../../net/protocol';
import { autoResolve } from './autoResolve';
import { type EverydayFloor, pveBattleHelper } from './pveBattleHelper';

const pictures = 'mainScene/img/pveBattlePrefab/';

/** A floor of the everyday battles: who waits there, what it drops, and what a fight costs now. */
export class pveBattleItemPrefab extends Thor {
  /**
   * Unset until setData runs; `!` only quiets the compiler.
   */
  private floor!: EverydayFloor;
  private free = 0;

  setData(floor: EverydayFloor, index: number): void {
    this.floor = floor;
    // Stops at zero: with 3 free fights and 5 fought, 3 - 5 gives 0 and not -2. Zero is what makes
    // the price show and be checked.
    this.free = Math.max(0, pveBattleHelper.setting('boss_free_num') - floor.battleCount);
    const { $ui } = this;
    const { line, lev, unlock } = floor;
    // The index counts from 0 and the pictures from 1, so the first card loads picture 1.
    AppMain.Invoke.Loader.loadSpriteFrame(pictures + (index + 1), $ui._picture.$Sprite);
    $ui._labLev.$Label.string = `Lv.${lev}`;
    $ui._labName.$i18nLabel.init(line.name);
    // A time of 0 means that the floor has no limit of its own, so the line is hidden. With time 3
    // and battleNum 1 it shows 2.
    $ui._labLeft.active = floor.time > 0;
    $ui._labLeft.$i18nLabel.init('4_battle2', [floor.time - floor.battleNum]);
    $ui._drops.$rewardRow.setData(this.shownDrops());
    // Both looks are written on every call, so a card that is given another floor keeps nothing of
    // the one before.
    $ui._mask.active = $ui._locked.active = !unlock;
    $ui._open.active = unlock;
    $ui._labLock.$i18nLabel.init('4_battle5', [line.hero_lev]);
    // These two read `free` and `floor`, so they come after both are set.
    this.showButton(index);
    this.showCost();
  }

  private showButton(index: number): void {
    const { _btnGo } = this.$ui;
    // Relies on the button's text node being named `label`.
    const label = _btnGo.getChildByName('label')!;
    // The same getter decides what a touch does, so the word on the button and its action agree.
    label.$i18nLabel.init(this.isSwept ? '4_wish100' : '3_pveVirtualDrill1');
    // floorToFight is compared with the position in the list, not with the floor's level.
    const isNext = index === pveBattleHelper.floorToFight();
    dressFrame(_btnGo, isNext ? 'ui/buttonMain' : 'ui/button');
    label.$Label.color = isNext ? color.onAmber : color.text;
    showDot(_btnGo, this.free > 0);
  }

  private showCost(): void {
    const { _cost, _ticket, _labCost } = this.$ui;
    const { id, num } = pveBattleHelper.ticket();
    _cost.active = this.free === 0;
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.smallPicture(id), _ticket.$Sprite);
    _labCost.$Label.string = `X${inThousands(num)}`;
    // A price that the bag doesn't cover turns red, but the button can still be touched;
    // checkCosts then stops the fight.
    _labCost.$Label.color = AppMain.Invoke.Bag.covers({ id, num }) ? color.text : color.red;
  }

  /** What is sold at once shows as the money that it brings. */
  private shownDrops(): ItemEntry[] {
    // Only the first drop can turn into money, and the list must hold at least one when selling is
    // on, since its id is read.
    const [first, ...others] = this.floor.line.show_drop_items;
    // The empty list leaves `money` undefined, and the drop itself is shown. It does the same when
    // the item has no money entry.
    const [money] = autoResolve.isOn() ? AppMain.Invoke.Bag.GetitemMoneyById(first.id) : [];
    // The money is per piece: 3 pieces at 20 each show as 60.
    return [money ? { id: money.id, num: money.num * first.num } : first, ...others];
  }

  private get isSwept(): boolean {
    return this.floor.complete && AppMain.Invoke.userData.getLevel() >= pveBattleHelper.setting('sweep_open_lev');
  }

  _onTicketTouchEnd(): void {
    itemInfoPrefab.show({ id: pveBattleHelper.ticket().id });
  }

  _onBtnGoTouchEnd(): void {
    const { time, battleNum, battleCount, lev, line } = this.floor;
    // The ticket is asked for only when no free fight is left. The floor's lock isn't tested here:
    // the button lies in `_open`, which is inactive on a locked floor.
    if (!this.free && !checkCosts([pveBattleHelper.ticket()])) return;
    // Without `time > 0` a floor with no limit and no fights would stop here, because 0 <= 0
    // holds.
    if (time > 0 && time <= battleNum) return TooltipText.i18nShow('4_battle6');
    if (battleCount >= pveBattleHelper.setting('boss_limit_num')) return TooltipText.i18nShow('4_battle7');
    // The sweep comes after the checks, so it keeps to the same price and limits as a fight.
    if (this.isSwept) return this.sweep(lev);
    CurEmbattleMgr.goEmbattle({
      battleScene: BATTLE_SCENE.PVE_BATTLE,
      battleMode: BATTLE_MODE.ATTACK,
      pveSceneParam: { pveFloor: lev },
      npcGroup: line.unit_id,
      race_limit: [],
      job_limit: [],
    });
  }

  private sweep(lev: number): void {
    pveBattleHelper.battleSweep({ lev }, async ({ result: { rewards } }) => {
      // The helper is updated before the event, because the screen redraws from the helper's data
      // and asks the server for nothing. The event goes out before the wait for sellFirst, so the
      // cards don't wait for the sale.
      pveBattleHelper.setPveBattleSweepData(lev);
      Event.emit(EventKeyEnum.pveBattleSweepnum);
      getItems.show({ getItemList: await sellFirst(rewards) });
    });
  }
}

/**
 * `_cost` stands beside `_open` here, not inside it, so showCost alone decides whether the price
 * is seen. `_mask` and `_locked` start inactive until setData has read the lock.
 */
export default widget(pveBattleItemPrefab, 264, 520, [
  panel(whole),
  picture('_picture', '', { top: 2, width: 260, height: 330 }),
  fill('foot', color.ink, { left: 2, right: 2, top: 282, height: 50, opacity: 190 }),
  text('_labLev', { left: 18, top: 14, width: 90, size: 26, bold: true, outline: 4 }),
  text('_labName', { left: 16, right: 16, top: 292, size: 24, bold: true }),
  text('drops', { key: '4_battle1', left: 16, top: 342, width: 130, size: 16, color: color.dim }),
  text('_labLeft', { right: 16, top: 342, width: 110, size: 16, color: color.cyan }),
  rewards('_drops', { left: 13, top: 368, size: 46, gap: 2, most: 5 }),
  box('_open', whole, [
    button('_btnGo', '3_pveVirtualDrill1', { left: 16, right: 16, bottom: 18, height: 62, size: 24 }, [
      redDot({ right: -4, top: -5 }),
    ]),
  ]),
  framed('_mask', 'ui/panelBig', { ...whole, color: '#1a2430', opacity: 170, active: false }),
  framed('_cost', 'ui/panel', { right: 12, top: 10, width: 112, height: 60 }, [
    picture('_ticket', '', { left: 2, width: 60, height: 60 }),
    text('_labCost', { right: 12, width: 40, size: 22, weight: 600 }),
  ]),
  box('_locked', { left: 0, right: 0, bottom: 0, height: 104, active: false }, [
    picture('lock', 'ui/lock', { top: 4, width: 26, height: 30, color: color.dim }),
    text('_labLock', { left: 16, right: 16, top: 44, height: 48, size: 18, flow: 'fit', align: 'center' }),
  ]),
]);
