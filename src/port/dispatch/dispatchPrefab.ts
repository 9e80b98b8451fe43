/*
 * Runs the dispatch screen: it turns the data of `dispatchHelper` into the mission list, the
 * energy row, the level panel and the refresh buttons. `updateUI` redraws them all, events redraw
 * single parts, and `everySecond` picks the smallest redraw that will do, for which it needs the
 * count kept in `finished`. Taps that change the data go to `dispatchHelper`, and its callbacks
 * lead back to `updateUI`.
 */
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { Confirm } from '../../foundation/dialogs/Confirm';
import { Help } from '../../foundation/dialogs/Help';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { openPopup } from '../../foundation/loader/openPopup';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/rewards/getItems';
import type { ItemEntry } from '../../net/protocol';
import { dispatchHelper } from './dispatchHelper';
import { type DispatchRow, missionRows, OFFERED, STARTED } from './missionRows';

const details = 'mainScene/prefabs/dispatchPrefab/dispatchDetailsPrefab';
/**
 * The lowest quality at which a refresh asks before it throws the offers away.
 */
const rareFrom = 3;

/** The missions: what is on offer, who is out, what waits to be claimed, and the dispatch level. */
export class dispatchPrefab extends Thor {
  /**
   * How many missions were finished when the list was last built. Another count later means that
   * the order of the rows is out of date.
   */
  private finished = 0;

  override start(): void {
    this.updateUI();
    const { _img, _level_img } = this.$ui;
    // The resting places are read before the tweens set their starting points, which are measured
    // from them: 70 off for the deck, 270 to the left for the panel.
    const { x } = _level_img;
    const { y } = _img;
    tween(_img)
      .set({ y: y - 70 })
      .to(0.4, { y }, 'cubicOut')
      .start();
    tween(_level_img)
      .set({ x: x - 270 })
      .to(0.4, { x }, 'cubicOut')
      .start();
    this.schedule(this.everySecond, 1);
    Event.on(EventKeyEnum.DispatchItem_show, this.showDetails, this);
    Event.on(EventKeyEnum.DispatchItem_Refresh, this.onStarted, this);
    Event.on(EventKeyEnum.DispatchPrefab_update_list, this.updateList, this);
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.updateLevel, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateRefresh, this);
    Event.on(EventKeyEnum.login_succ, this.updateUI, this);
  }

  @isComponentValid
  updateUI(): void {
    this.updateList();
    this.updateLevel();
    this.updateRefresh();
  }

  // ---- what it shows

  private updateList(): void {
    const { _scrollview } = this.$ui;
    const rows = missionRows(dispatchHelper.getDispatchData());
    _scrollview.$ScrollViewE.initScrollview(rows, 'dispatchItem');
    // Counted before `updateEnergy` runs, because that colours the claim button by it.
    this.finished = this.countFinished();
    this.updateEnergy();
  }

  /**
   * Holds what changes with the clock, so that it can run each second without building the list.
   */
  private updateEnergy(): void {
    const { level, point = 0, pointTime = 0, processingList = [] } = dispatchHelper.getDispatchData();
    const { _energy, _labCrews, _labExtra, _btnAll } = this.$ui;
    lightAmber(_btnAll, this.finished > 0);
    _energy.$energyCounter.updateUI();
    const left = pointTime - AppMain.Invoke.userData.getServerTime();
    // The countdown needs both: energy above the cap and a `pointTime` still ahead. With 130
    // points against a cap of 100 it shows until the time is up; at exactly 100 it stays hidden.
    _labExtra.active = point > dispatchHelper.GetDispatchIntelligence() && left > 0;
    _labExtra.$i18nLabel.init('2_10322', [TimeTool.getStrHHmmss(left)]);
    const crews = dispatchHelper.rules.level(level)?.crews ?? 0;
    _labCrews.$i18nLabel.init('port_crews', [processingList.length, crews]);
    // The hub listens for this, so its news follows each redraw made here.
    Event.emit(EventKeyEnum.DISPATCH_ENERGE);
  }

  private updateLevel(): void {
    const { $ui } = this;
    const level = dispatchHelper.rules.level(dispatchHelper.getDispatchData().level);
    const tasks = level?.task ?? [];
    // A level without tasks is the top one, and a level that the rules don't know is treated the
    // same. At the top only `_labMax` shows; below it `canRise` chooses between the button and the
    // tip.
    const isTop = tasks.length === 0;
    const canRise = dispatchHelper.canLevelUp();
    $ui._labLevel.$i18nLabel.init(level?.name ?? '');
    $ui._goals.active = !isTop;
    $ui._labMax.active = isTop;
    $ui._btnUp.active = !isTop && canRise;
    $ui._labUpTip.active = !isTop && !canRise;
    // Data without a level counts as level 1, so the next one is then 2. Where the rules have no
    // next level the box is hidden, and the zeros below only fill texts that nobody sees.
    const next = dispatchHelper.rules.level((dispatchHelper.getDispatchData().level ?? 1) + 1);
    $ui._next.active = next !== null;
    $ui._labNextCap.$i18nLabel.init('port_nextCap', [next?.cap ?? 0]);
    $ui._labNextCrews.$i18nLabel.init('port_nextCrews', [next?.crews ?? 0]);
    $ui._scrollview1.$ScrollViewE.initScrollview(tasks, 'dispatchLevelItem');
  }

  private updateRefresh(): void {
    const { _btnFree, _btnPaid, _costIcon, _labCost } = this.$ui;
    const { free, paid } = this.refreshesLeft;
    _btnFree.active = free > 0;
    // Takes over when the free ones are used up. With no paid ones left either, the button stays
    // but is dimmed, and a tap on it brings a notice.
    _btnPaid.active = !free;
    _btnPaid.opacity = paid ? 255 : 130;
    const { cost, isPayable } = this.refreshCost();
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.picture(cost.id), _costIcon.$Sprite);
    _labCost.$Label.string = cost.num;
    _labCost.$Label.color = isPayable ? '#ffffff' : '#ff0000';
  }

  private get refreshesLeft() {
    return dispatchHelper.rules.refreshesLeft(dispatchHelper.getDispatchData());
  }

  /** The first cost that the player can pay, else the last one. */
  private refreshCost(): { cost: ItemEntry; index: number; isPayable: boolean } {
    const { Bag, Config } = AppMain.Invoke;
    const costs = settingsOf(Config, 'dispatch_config').refresh_cost;
    // The order of the costs is the order in which they are tried. If only the second of two is
    // covered, the index is 1; if neither is, it is -1 and the last one is shown in red. The list
    // must therefore hold at least one cost.
    const index = costs.findIndex((price) => Bag.covers(price));
    const isPayable = index >= 0;
    return { cost: isPayable ? costs[index] : costs[costs.length - 1], index, isPayable };
  }

  private countFinished(): number {
    // `isFinished` is handed over without its object, so it has to work without a `this` from the
    // call.
    return (dispatchHelper.getDispatchData().processingList ?? []).filter(dispatchHelper.isFinished).length;
  }

  /** A new day brings one while the screen is open. */
  private hasNewBoard(): boolean {
    const rows = this.$ui._scrollview.$ScrollViewE.getScrollviewDatas() as DispatchRow[];
    // Offers 4 and 7 against rows 4 and 9 count as new because of the 7. An offer that merely
    // disappears doesn't, and an id that still stands in a started row is taken as known.
    const { eventList = [] } = dispatchHelper.getDispatchData();
    return eventList.some((id) => !rows.some(({ eventID }) => eventID === id));
  }

  /**
   * Goes from the widest redraw to the narrowest and does one of them: everything for a new board,
   * the list when a crew has come back, else just the energy row.
   */
  private everySecond(): void {
    if (this.hasNewBoard()) this.updateUI();
    else if (this.countFinished() !== this.finished) this.updateList();
    else this.updateEnergy();
  }

  // ---- a mission's details

  private showDetails(row: DispatchRow): void {
    openPopup(details, row);
  }

  /** The row stays where it is until the list is built anew. */
  private onStarted({ eventData }: { eventData: { eventId: number } }): void {
    const { _scrollview } = this.$ui;
    const { processingList = [] } = dispatchHelper.getDispatchData();
    const rows = _scrollview.$ScrollViewE.getScrollviewDatas() as DispatchRow[];
    // Others may have come back meanwhile, and moved it.
    const at = rows.findIndex(({ type, eventID }) => type === OFFERED && eventID === eventData.eventId);
    // The mission just started is taken to be the last in `processingList`: with three out, its
    // index is 2.
    if (at >= 0) rows[at] = { type: STARTED, eventID: eventData.eventId, index: processingList.length - 1 };
    _scrollview.$ScrollViewE.refreshScrollview();
    // `finished` is left as it was, so a crew that came back meanwhile is still noticed at the
    // next tick.
    this.updateEnergy();
    this.takeOff();
  }

  /** The crew leaves from the deck. */
  @isComponentValid
  private takeOff(): void {
    const { _ship } = this.$ui;
    // The flight lasts 1.9 seconds. If another crew starts within that time, the old flight must
    // end first, or two tweens would pull at the same ship.
    tweens.stop(_ship);
    tween(_ship)
      .set({ x: 40, y: 46, scale: 1, opacity: 0 })
      .to(0.3, { opacity: 255 })
      .to(1.6, { x: 300, y: 150, scale: 0.3, opacity: 0 }, 'cubicIn')
      .start();
  }

  // ---- refresh

  _onBtnFreeTouchEnd(): void {
    this.askToRefresh();
  }

  _onBtnPaidTouchEnd(): void {
    const { index, isPayable } = this.refreshCost();
    // The limit is checked before the price, so whoever has no refresh left is told that, even
    // when the price couldn't be paid either.
    if (!this.refreshesLeft.paid) TooltipText.i18nShow('4_wish136');
    else if (isPayable) this.askToRefresh(index);
    else TooltipText.i18nShow('2_10015');
  }

  /** Rare missions aren't thrown away in passing. */
  private askToRefresh(costIndex?: number): void {
    // Without `costIndex` the refresh is a free one; otherwise it names the chosen entry of
    // `refresh_cost`.
    const refresh = () => dispatchHelper.flushEvent(() => this.updateUI(), costIndex);
    const { eventList = [] } = dispatchHelper.getDispatchData();
    // Quality 3 asks first, quality 2 doesn't. A mission that the rules don't know counts as 0 and
    // never asks.
    const isRare = (id: number) => (dispatchHelper.rules.mission(id)?.quality ?? 0) >= rareFrom;
    if (eventList.some(isRare)) Confirm.show({ strTip: '8_dispatch_4', cbClickR: refresh });
    else refresh();
  }

  // ---- the other buttons

  override _onBtnCloseTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    this.close();
  }

  _onBtnAllTouchEnd(): void {
    if (!this.finished) return TooltipText.i18nShow('port_noneDone');
    dispatchHelper.eventEnd((getItemList) => {
      this.updateUI();
      getItems.show({ getItemList, i18nTitleString: '3_pvpPointsRace15' });
    });
  }

  _onBtnUpTouchEnd(): void {
    dispatchHelper.upLevel(() => {
      this.updateUI();
      TooltipText.i18nShow('2_10323');
    });
  }

  _onBtnAccessTouchEnd(): void {
    TooltipText.i18nShow('2_10301');
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('2_10306', 'dispatch_tips');
  }
}
