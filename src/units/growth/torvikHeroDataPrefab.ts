/*
 * Shows one unit's level, power, attributes, skills and price, and turns touches on its button
 * into purchases. setData takes the record from the hero store and updateUI draws it; unit and bag
 * events lead back into the same drawing methods. A touch on the upgrade button starts a timer.
 * Let go before it runs out, one level is bought; held longer, a HeldLevels made from the shown
 * record goes up beat by beat, and the release buys the gained levels in one call. endPress clears
 * what a press left behind.
 */
import { mainAttributes } from '../../data/attributes/attrKeys';
import { Currency } from '../../data/bag/itemKinds';
import { JumpManager } from '../../data/jumps/JumpManager';
import * as to from '../../data/jumps/jumpIds';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import type { TouchEvent } from '../../engine/touch/TouchEvent';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum, type UnitChange } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { dressFrame } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { checkCosts } from '../../home/prices/costs';
import { cardHelper } from '../cardHelper';
import { effectiveLevel, effectiveSteps, type HeroRecord } from '../power/HeroCalculator';
import { showSkills } from '../skill/skillPrefab';
import { capReasonOf, explainCap } from './capReason';
import { HeldLevels } from './HeldLevels';

/**
 * Both go to the scheduler as they are. A press shorter than holdDelay is a tap; after it,
 * holdBeat spaces the steps, ten to each unit of time.
 */
const holdDelay = 0.5;
const holdBeat = 0.1;

/** A unit's figures and skills, and the button that raises it: a tap for one level, held for as many as can be paid. */
export class torvikHeroDataPrefab extends Thor {
  private hero: HeroRecord | null = null;
  /**
   * Set by an accepted touch and cleared by endPress. release does nothing without it, so the end
   * of a refused or already finished press buys nothing.
   */
  private isPressed = false;
  /**
   * Exists from the end of holdDelay until endPress. While it does, its balances come before those
   * of the bag.
   */
  private held: HeldLevels | null = null;

  override start(): void {
    Event.on(EventKeyEnum.TORVIKUPDATE, this.onUnitChange, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.showPrice, this);
    Event.emit(EventKeyEnum.TORVIKUPDATEDATAPREFAB);
    if (this.hero) this.updateUI();
  }

  setData(idAlias: string): void {
    if (!idAlias) return;
    const before = this.hero;
    this.hero = AppMain.Invoke.heroData.getDataByIdAlias(idAlias);
    // buy takes the alias from this.hero, so levels gathered for one unit must not outlive the
    // change to another.
    if (before?.idAlias !== idAlias) this.endPress();
    // A unit set before start is drawn by start. The old record goes along for the same unit
    // alone: a different one has its figures set at once instead of counting.
    if (this.hero && this.started) this.updateUI(before?.idAlias === idAlias ? before : null);
  }

  private onUnitChange(change: UnitChange, idAlias?: string): void {
    // The levels of a held button are ahead of the store: it has its say when the button is released.
    if (change === 'updateBaseInfo' && idAlias && !(this.held && idAlias === this.hero?.idAlias)) this.setData(idAlias);
    // This change ends a press without buying: levels gathered so far are dropped and the stored
    // record is shown again.
    if (change === 'updateHeroData' && this.hero) {
      this.endPress();
      this.setData(this.hero.idAlias);
    }
  }

  /** `before`: the same unit as it stood here until now; its figures count on from there. */
  @isComponentValid
  updateUI(before: HeroRecord | null = null): void {
    const hero = this.hero!;
    const { _head, _headGround, _txt_locationValue, _btn_upgrade, _btn_break, _btn_upStar } = this.$ui;
    const { Card, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(`ui/unit/header${Card.GetRaceById(hero.id)}`, _headGround.$Sprite);
    _head.$unitHead.setData(hero);
    _txt_locationValue.$i18nLabel.init('6_pilot_10014', [`LAN.${Card.GetLocationById(hero.id)}`]);
    this.showFigures(before !== null);
    if (before && effectiveLevel(hero) > effectiveLevel(before)) this.popLevel();
    if (!before || effectiveLevel(hero) !== effectiveLevel(before)) this.showSkills();
    const { idAlias } = hero;
    _btn_upgrade.$Reminder.refreshReminder(ReminderProfessionType.MainHeroLevelUpByHeroIdAlias, idAlias);
    _btn_break.$Reminder.refreshReminder(ReminderProfessionType.MainHeroStepUpByHeroIdAlias, idAlias);
    _btn_upStar.$Reminder.refreshReminder(ReminderProfessionType.MainHeroStarUpBySingleHeroIdAlias, idAlias);
  }

  // ---- what it shows

  private showFigures(isCounting: boolean): void {
    const hero = this.hero!;
    const { _txt_power, _txt_level, _bar, _pips } = this.$ui;
    mainAttributes.forEach((attr, index) => {
      this.$ui[`_node_attr${index}`].$attributeCell.show(attr, hero.attr, isCounting);
    });
    if (isCounting) _txt_power.$UpdateLabelValue.value = hero.combat ?? 0;
    else _txt_power.$UpdateLabelValue.jumpTo(hero.combat ?? 0);
    const [level, steps, cap] = [effectiveLevel(hero), effectiveSteps(hero), this.levelCap];
    // In the sync centre no cap of its own holds the unit.
    if (hero.syncLevel) _txt_level.$i18nLabel.init('6_reform_10016', [level]);
    else _txt_level.$i18nLabel.init('6_torvik_10018', [level, cap]);
    _txt_level.$Label.color = hero.syncLevel ? color.synced : color.text;
    _pips.$breakPips.show(steps);
    // The bar covers the levels of the present step. With 20 as the last step's cap and 40 as this
    // one's, level 25 gives 5 / 20 = 0.25. When the cap is not above the start, the bar is full,
    // which also avoids dividing by zero.
    const from = steps ? this.capOfStep(steps - 1) : 0;
    const progress = cap > from ? Math.min(1, (level - from) / (cap - from)) : 1;
    // An unfinished tween would go on writing its own progress over the new one. The tween moves
    // the component but is bound to the node, and the node is what stop is given.
    tweens.stop(_bar);
    if (isCounting) tween(_bar.$ProgressBar).bind(_bar).to(0.2, { progress }).start();
    else _bar.$ProgressBar.progress = progress;
    this.showPrice();
  }

  private popLevel(): void {
    const { _txt_level } = this.$ui;
    tweens.stop(_txt_level);
    _txt_level.scale = 1.2;
    tween(_txt_level).to(0.2, { scale: 1 }, 'cubicOut').start();
  }

  private showSkills(): void {
    const { id, level, syncLevel } = this.hero!;
    const skills = AppMain.Invoke.Card.GetHeroSkillArryById(id);
    showSkills(
      this.$ui._skills,
      skills.map((_, index) => ({ index, heroID: id, hero_level: level, sync_level: syncLevel })),
    );
  }

  private showPrice(): void {
    const { hero, held } = this;
    // Bag changes call this too, and may come before a unit is set.
    if (!hero) return;
    const { Bag } = AppMain.Invoke;
    const balanceOf = (id: number) => held?.balanceOf(id) ?? Bag.getPropertyCount(id);
    const need = cardHelper.GetUpHeroLvNeed(hero.level);
    for (const index of [0, 1]) {
      const cell = this.$ui[`_img_costItem${index}`];
      // need can have fewer than two entries; a cell without one is hidden, and at an empty price
      // both are.
      cell.active = index < need.length;
      if (cell.active) cell.$costCount.setData({ ...need[index], balance: balanceOf(need[index].id) });
    }
    // Must follow the loop above: at the top level showButton hides the cost cells that the loop
    // may have shown.
    this.showButton();
    const report = { torvikExp: balanceOf(Currency.combatData), gold: balanceOf(Currency.gold) };
    Event.emit(EventKeyEnum.TORVIKUPDATEUPDATERESOURCE, 'updatePivotResource', report);
  }

  /** One place, one button: what leads this unit on. */
  private showButton(): void {
    const hero = this.hero!;
    const { Card } = AppMain.Invoke;
    const { $ui } = this;
    const hasPrice = cardHelper.GetUpHeroLvNeed(hero.level).length > 0;
    const maxStar = Card.GetStarMaxById(hero.id);
    // Measured against the last step that the highest star allows, not the present star: a unit
    // held back by its star or step is still below the top.
    const isAtTop = effectiveLevel(hero) >= this.capOfStep(Card.GetHeroStepMaxByStar(maxStar));
    // The level has no price while the step has one, so breaking takes the place of upgrading.
    const endsStep = !hasPrice && cardHelper.rules().stepCost(hero.steps).length > 0;
    const atTop = hero.star < maxStar ? $ui._btn_upStar : $ui._btn_gotoSync;
    const below = endsStep ? $ui._btn_break : $ui._btn_upgrade;
    const way = isAtTop ? atTop : below;
    // Quick taps were meant for the button before it.
    if (!way.active) game.touch.rest(way);
    // Comes after the test of way.active, which needs the state left by the last drawing.
    for (const one of [$ui._btn_upStar, $ui._btn_gotoSync, $ui._btn_break, $ui._btn_upgrade]) one.active = one === way;
    $ui._upgradeWord.$i18nLabel.init(hero.syncLevel ? '6_torvik_10023' : '6_torvik_10009');
    $ui._upgradeWord.$Label.color = hero.syncLevel ? color.dim : color.onAmber;
    dressFrame($ui._btn_upgrade, hero.syncLevel ? 'ui/buttonOff' : 'ui/buttonMain');
    const offered = AppMain.Invoke.syncData.getSyncMinLevel();
    // The bar is full then.
    $ui._txt_synced.active = hero.syncLevel > 0 || (isAtTop && offered > hero.level);
    $ui._bar.active = !$ui._txt_synced.active;
    // Own level 80 with a sync level of 120 is written with 80 and 40.
    if (hero.syncLevel) $ui._txt_synced.$i18nLabel.init('ui_syncLifted', [hero.level, hero.syncLevel - hero.level]);
    else $ui._txt_synced.$i18nLabel.init('ui_syncWaits', [offered]);
    if (isAtTop) $ui._img_costItem0.active = $ui._img_costItem1.active = false;
  }

  private get levelCap(): number {
    const hero = this.hero!;
    // The lookup gives several caps and the lowest one holds: of 60 and 50, 50.
    return Math.min(...AppMain.Invoke.Card.GetHeroLevMaxByStepAdStar(effectiveSteps(hero), hero.star));
  }

  private capOfStep(steps: number): number {
    return AppMain.Invoke.Config.getRowAttr('heroPromotion', 'break_lev', steps, 'max_lev', true) ?? 0;
  }

  // ---- levels

  _onBtn_upgradeTouchStart(): void {
    if (!this.hero) return;
    // Leaves before isPressed is set, so lifting the finger buys nothing.
    if (this.hero.syncLevel) return TooltipText.i18nShow('2_10083');
    this.endPress();
    this.isPressed = true;
    this.scheduleOnce(this.beginHold, holdDelay);
  }

  _onBtn_upgradeTouchEnd(_: Node, event: TouchEvent): void {
    event.off_sound_click = true;
    this.release();
  }

  /**
   * A touch that is cancelled ends like one that is lifted: levels gathered by holding are bought.
   */
  _onBtn_upgradeTouchCancel(): void {
    this.release();
  }

  /**
   * An arrow field keeps this bound and gives unschedule the same function that schedule got.
   */
  private readonly beginHold = (): void => {
    this.held = new HeldLevels(this.hero!);
    this.schedule(this.holdStep, holdBeat);
  };

  private readonly holdStep = (): void => {
    const outcome = this.held?.next(this.levelCap);
    // The press ends here and buys what it gathered. When the finger is lifted later, isPressed is
    // already false.
    if (outcome === 'short') return this.release();
    if (outcome !== 'risen') return;
    this.showFigures(true);
    AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
    Event.emit(EventKeyEnum.TORVIKHEROUPGRADEEFFECT, true);
  };

  private release(): void {
    if (!this.isPressed) return;
    // Taken out before endPress clears it. After seven gained levels buy gets 7; a hold that
    // gained none fetches the unit again, and without a hold it was a tap.
    const { held } = this;
    this.endPress();
    if (held?.gained) this.buy(held.gained);
    // An answer may have come meanwhile.
    else if (held) this.setData(this.hero!.idAlias);
    else this.buyOne();
  }

  private endPress(): void {
    this.isPressed = false;
    this.held = null;
    this.unschedule(this.beginHold);
    this.unschedule(this.holdStep);
  }

  private buyOne(): void {
    const hero = this.hero!;
    const reason = capReasonOf(hero);
    if (reason) return explainCap(reason, hero);
    if (checkCosts(cardHelper.GetUpHeroLvNeed(hero.level))) this.buy(1);
  }

  private buy(levels: number): void {
    // Kept for the answer, as this.hero may be another unit when it arrives.
    const { idAlias } = this.hero!;
    cardHelper.heroUpLevel(idAlias, levels, () => this.onRisen(idAlias));
  }

  /** The player may look at another unit by now, and goes on with that one. */
  @isComponentValid
  private onRisen(idAlias: string): void {
    const shown = this.hero!.idAlias;
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', shown);
    if (shown !== idAlias) return;
    Event.emit(EventKeyEnum.TORVIKHEROUPGRADEEFFECT);
    Event.emit(EventKeyEnum.PILOT_SELECT, idAlias);
    AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
  }

  // ---- the ways on

  _onBtn_breakTouchEnd(_: Node, event: TouchEvent): void {
    const { hero } = this;
    if (!hero) return;
    event.off_sound_click = true;
    if (hero.syncLevel) return TooltipText.i18nShow('6_torvik_10025');
    const reason = capReasonOf(hero);
    if (reason) explainCap(reason, hero);
    else openPopup('mainScene/prefabs/CardDetails/cardProperty/card_step_up', { heroInfo: hero });
  }

  _onBtn_upStarTouchEnd(): void {
    if (this.hero) Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateHeroDataToHeroStarUp', this.hero.idAlias);
  }

  _onBtn_gotoSyncTouchEnd(): void {
    JumpManager.jump(to.SYNC_CENTRE);
  }

  _onBtnChkInfoTouchEnd(): void {
    if (this.hero) openPopup('mainScene/prefabs/torvikPrefab/torvikHeroAttrPrefab', this.hero);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    torvikHeroDataPrefab: torvikHeroDataPrefab;
  }
}
