/*
 * Runs the star-up page: the player picks a main unit, fills its unit costs from the list and then
 * asks for the star. One StarChoice holds the main unit and the chosen material; the cells, costs
 * and buttons are all drawn from it. updateUI() builds the rows anew and redraws everything, while
 * refreshCells() keeps the rows and redraws only cells and costs. Quick add and taps on a cost go
 * through fill(); once the choice is complete, the same button leads to raise(), and its answer to
 * onRisen().
 */
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import type { TouchEvent } from '../../engine/touch/TouchEvent';
import { oneKeyStarUp } from '../../fleet/assembly/oneKeyStarUp';
import { AppMain } from '../../foundation/AppMain';
import { Confirm } from '../../foundation/dialogs/Confirm';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/rewards/getItems';
import { checkCosts } from '../../home/prices/costs';
import type { ItemEntry } from '../../net/protocol';
import { cardHelper } from '../cardHelper';
import { LAST_STAR_BEFORE_BREACH } from '../growth/GrowthRules';
import { isHeld, offerRelease } from '../material';
import { effectiveLevel, type HeroRecord } from '../power/HeroCalculator';
import { isUnit, type MaterialRow, type Slot, StarChoice } from './StarChoice';
import { torvikUpStarItem } from './torvikUpStarItem';

/** The camps behind the tabs, from left to right. */
export const tabCamps = [0, 2, 3, 1, 6, 4, 5];
/** Where the camps and the list begin while the forecast shows above them. */
const belowForecast = 126;
const slots = [1, 2] as const;

/** Choosing which unit gains a star, and what is used up for it. */
export class torvikUpStarPrefab extends Thor {
  private readonly choice = new StarChoice();
  private rows: MaterialRow[] = [];
  private selectRace = 0;

  override start(): void {
    Event.on(EventKeyEnum.TORVIKUPDATEUPSTAR, this.onStarEvent, this);
    // A change of items can only alter the costs, while a change of units can alter the rows and
    // the choice as well, so that one takes the full update.
    Event.on(EventKeyEnum.change_bag_propertyList, this.showCosts, this);
    Event.on(EventKeyEnum.change_bag_heroList, this.updateUI, this);
    // Matches selectRace, which begins at 0, the camp of the first tab.
    this.$ui._node_race0.$Toggle.isChecked = true;
    this.$ui._btn_oneKeyUp.$Reminder.refreshReminder(ReminderProfessionType.MainHeroOneKeyUpStar);
    this.updateUI();
  }

  /** A unit that can't rise now gives way to the list, which begins with those that can. */
  setData(idAlias: string): void {
    // Null stands for no main unit, and the page then shows the guide in place of the foot.
    this.choice.setMain(cardHelper.isEnableHeroStarUp(idAlias, true) ? idAlias : null);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    // setData() may come before start(), when there is nothing to draw on yet. The main unit it
    // has set stays in choice for the next update.
    if (!this.started) return;
    // Comes first, so that the rows, the costs and the event for the model all go by the same
    // refreshed choice.
    this.choice.refresh();
    this.rows = this.choice.rows(this.selectRace);
    this.showList();
    this.showCosts();
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateHero3dModel', this.choice.main?.idAlias);
  }

  // ---- what others say

  private onStarEvent(change: string, slot?: Slot): void {
    if (change === 'updateUpStarHero' || change === 'updateBuildHero') this.updateUI();
    // A tap on a cost fills just that slot, while quick add tries both.
    if (change === 'updateQuickUpStarHero' && slot) this.fill([slot]);
    if (change === 'updateCancelMainHero' || change === 'updateOneKeysUpStar') this.setMain(null);
  }

  // ---- what it shows

  private showList(): void {
    this.$ui._list.$ScrollViewE.fill(this.rows, torvikUpStarItem, (item, row) => {
      item.choice = this.choice;
      item.onTap = (tapped) => this.onTap(tapped);
      item.setData(row);
    });
  }

  private showCosts(): void {
    const { choice } = this;
    const { main, needs } = choice;
    const { $ui } = this;
    $ui._img_upStar.active = main !== null;
    $ui._img_bigGuide.active = main === null;
    // At the top there is no next star to forecast, so the forecast hides and the camps and the
    // list move up from 126 to 16.
    $ui._forecast.active = main !== null && !choice.isAtTop;
    const top = $ui._forecast.active ? belowForecast : 16;
    // The spread keeps the sides and the bottom from the layout, and only top changes.
    $ui._choice.$Widget.place = { ...$ui._choice.$Widget.place, top };
    // The rest fills the foot, which is hidden without a main unit.
    if (!main) return;
    if (!choice.isAtTop) $ui._forecast.$starForecast.setData(main);
    const { Card } = AppMain.Invoke;
    $ui._main.$torvikItem.setData(main, 2);
    $ui._txt_mainLv.$Label.string = `Lv.${effectiveLevel(main)}`;
    // Only the first entry of each need counts here. An empty list gives undefined, which hides
    // its cost.
    const [copy] = needs.need1;
    const [camp] = needs.need2;
    $ui._cost1.active = Boolean(copy);
    $ui._cost2.active = Boolean(camp);
    // Asked for without a camp, unlike the rows of the list, so that whether a cost is short
    // doesn't depend on the open tab.
    const owned = choice.rows();
    const chosen = (slot: Slot) => ({
      num: choice.chosen[slot].length,
      needNum: choice.needed(slot),
      selMaterType: slot,
      isShort: choice.isShort(slot, owned),
    });
    // chosen() is spread last, so its counts win over fields of the same name in the cost's own
    // data.
    if (copy) $ui._cost1.$torvikUpStarCostPrefab.setData({ ...copy, race: Card.GetRaceById(copy.id), ...chosen(1) });
    if (camp) {
      // Until a unit is chosen the id is 0 and the cost shows its camp. After that it shows the
      // first one chosen, even if the others are of another type.
      const id = choice.chosen[2][0]?.id ?? 0;
      $ui._cost2.$torvikUpStarCostPrefab.setData({ ...camp, id, race: camp.camp, ...chosen(2) });
    }
    // From LAST_STAR_BEFORE_BREACH on, a star also needs isBreachLevel(). Until that holds, the
    // level text takes the place of the item cost and both buttons are hidden.
    const waitsForBreach = main.star >= LAST_STAR_BEFORE_BREACH && !AppMain.Invoke.syncData.isBreachLevel();
    const [item] = needs.need3;
    $ui._img_costNeed.active = Boolean(item) && !waitsForBreach;
    $ui._costName.active = $ui._img_costNeed.active;
    if (item) $ui._img_costNeed.$costCount.setData(item);
    $ui._txt_upStarLvLimit.active = waitsForBreach;
    $ui._txt_upStarLvLimit.$i18nLabel.init('6_torvikupstar_10001', [effectiveLevel(main), this.neededLevel(main)]);
    $ui._txt_starMax.active = choice.isAtTop;
    this.showButtons(!waitsForBreach && !choice.isAtTop);
  }

  private showButtons(canRise: boolean): void {
    const { choice } = this;
    const { _btn_oneAdd, _btn_oneUnAdd, _txt_upStar_lb } = this.$ui;
    _btn_oneAdd.active = canRise;
    _btn_oneUnAdd.active = canRise && !choice.isEmpty;
    // The tap handler tests isComplete as well, so the word on the button and what a tap does
    // change together.
    const word = choice.isComplete ? '6_torvik_10033' : '6_torvik_10013';
    // Whoever taps twice to add has not asked for the star yet.
    if (word !== _txt_upStar_lb.$i18nLabel.string) game.touch.rest(_btn_oneAdd);
    // Set after the comparison above, which needs the word that was there before; the other way
    // round the two would match and the button would not rest.
    _txt_upStar_lb.$i18nLabel.init(word);
    _btn_oneAdd.$Reminder.refreshReminder(
      ReminderProfessionType.MainHeroStarUpBySingleHeroIdAlias,
      choice.main?.idAlias ?? '',
    );
  }

  private neededLevel({ id, star }: HeroRecord): number {
    // Without a value in the table the answer is 0, and the level check before rising then lets
    // the unit through.
    return AppMain.Invoke.Config.getRowAttrByKey2('hero_star', 'bid', id, 'star', star, 'hero_lev') ?? 0;
  }

  // ---- choosing

  private setMain(idAlias: string | null): void {
    this.choice.setMain(idAlias);
    this.updateUI();
    this.$ui._list.$ScrollView.scrollToTop();
    if (idAlias) slideIn(this.$ui._list, { y: -30 });
  }

  /**
   * The order of the tests decides what a tap means. Without a main unit the row becomes it; a tap
   * on the main unit lets it go; a held unit leads to an offer of release; any other row is
   * toggled as material. The release is followed by a full update and not by choosing the unit, so
   * that takes another tap.
   */
  private onTap(row: MaterialRow): void {
    const { choice } = this;
    if (!choice.main) return this.setMain(isUnit(row) ? row.idAlias : null);
    if (row.idAlias === choice.main.idAlias) return this.setMain(null);
    if (isUnit(row) && isHeld(row)) return offerRelease(row, () => this.updateUI());
    if (!choice.toggle(row)) return TooltipText.i18nShow('6_torvik_10029');
    this.refreshCells();
    this.$ui._list.$ScrollView.scrollToTop(1);
  }

  /** The list keeps its order while the player chooses. */
  private refreshCells(): void {
    // Draws the rows handed over earlier; asking choice.rows() again could move them under the
    // player's finger.
    this.$ui._list.$ScrollViewE.refreshScrollview();
    this.showCosts();
  }

  /**
   * Each slot is tried before a dialog opens, so a held unit met in one doesn't keep the other
   * from being filled. Only the first refusal leads to an offer of release, and returning there
   * skips the offer to build and leaves the add button as showCosts() has set it.
   */
  private fill(which: readonly Slot[]): void {
    // Takes from the rows of the open tab. A result other than null is the held unit that fill()
    // has refused.
    const refused = which.map((slot) => this.choice.fill(slot, this.rows, (row) => isUnit(row) && isHeld(row)));
    // Has to come before the last line: showCosts() sets the add button, and the last line may
    // hide it again, as it does at 1/2.
    this.refreshCells();
    const held = refused.find((one) => one !== null);
    if (held) return offerRelease(held, () => this.updateUI());
    if (!which.every((slot) => this.choice.isFull(slot))) this.offerBuilding();
    // What is left open is chosen by hand, or all is let go.
    this.$ui._btn_oneAdd.active &&= this.choice.isEmpty || this.choice.isComplete;
  }

  private offerBuilding(): void {
    Confirm.show({
      strTip: '6_torvik_10035',
      strBtnL: '6_torvik_10036',
      strBtnR: '6_torvik_10037',
      isModal: true,
      cbClickR: () => AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/buildPrefab/buildPrefab', 'TopFullScreen'),
    });
  }

  _onNode_modelTouchEnd(): void {
    if (this.choice.main) this.setMain(null);
  }

  _onBtn_oneUnAddTouchEnd(): void {
    this.choice.clear();
    this.refreshCells();
  }

  _onBtn_oneKeyUpTouchEnd(): void {
    oneKeyStarUp();
  }

  // ---- rising

  _onBtn_oneAddTouchEnd(_: Node, event: TouchEvent): void {
    const { main, needs, isComplete } = this.choice;
    if (!main) return;
    // The tap ends with the filling, even when that completes the choice, so using units up takes
    // a tap of its own.
    if (!isComplete) return this.fill(slots);
    event.off_sound_click = true;
    // The level is tested before the price, so a unit that is too low gets the hint about its
    // level and the costs are not checked at all.
    if (effectiveLevel(main) < this.neededLevel(main)) return TooltipText.i18nShow('6_torvikupstar_10002');
    if (checkCosts(needs.need3)) this.raise(main);
  }

  private raise(main: HeroRecord): void {
    const { chosen } = this.choice;
    const keysOf = (slot: Slot) => chosen[slot].map((row) => (isUnit(row) ? row.idAlias : row.id));
    // Looked up before the request goes out, because onRisen() hands its attr on as the old
    // values. The main unit of the choice serves if the lookup finds nothing.
    const before = AppMain.Invoke.heroData.getDataByIdAlias(main.idAlias) ?? main;
    cardHelper.heroUpStar(main.idAlias, keysOf(1) as string[], keysOf(2), (rewards) => this.onRisen(before, rewards));
  }

  @isComponentValid
  private onRisen(before: HeroRecord, rewards: ItemEntry[]): void {
    const { idAlias } = before;
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', idAlias);
    // Set without the check that setData() makes, so the page stays on the risen unit even if it
    // can't rise again now.
    this.choice.setMain(idAlias);
    this.updateUI();
    const property_new = AppMain.Invoke.heroData.getDataByIdAlias(idAlias)?.attr ?? {};
    const result = { heroInfo: before, property_old: before.attr ?? {}, property_new };
    openPopup('mainScene/prefabs/CardDetails/cardProperty/card_star_success', result);
    // Takes itself off first, so that one closing shows the rewards once and the popup of a later
    // star doesn't bring them back.
    const onClosed = () => {
      Event.off('closeUI://card_star_success', onClosed, this);
      // What the used units had cost comes after the joy.
      if (rewards.length) getItems.show({ getItemList: rewards });
    };
    Event.on('closeUI://card_star_success', onClosed, this);
  }

  // ---- camps

  _onNode_race0TouchEnd(): void {
    this.openTab(0);
  }

  _onNode_race1TouchEnd(): void {
    this.openTab(1);
  }

  _onNode_race2TouchEnd(): void {
    this.openTab(2);
  }

  _onNode_race3TouchEnd(): void {
    this.openTab(3);
  }

  _onNode_race4TouchEnd(): void {
    this.openTab(4);
  }

  _onNode_race5TouchEnd(): void {
    this.openTab(5);
  }

  _onNode_race6TouchEnd(): void {
    this.openTab(6);
  }

  private openTab(tab: number): void {
    this.$ui[`_node_race${tab}`].$Toggle.isChecked = true;
    // Has to change before updateUI(), which builds the rows from it. The main unit is not
    // touched, so the player can look for material in other camps. Tab 4, for example, opens camp
    // 6.
    this.selectRace = tabCamps[tab];
    this.updateUI();
    this.$ui._list.$ScrollView.scrollToTop();
  }
}
