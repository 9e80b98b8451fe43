/*
 * Gathers what screens need to grow a unit: requests to the server, checks of what is possible
 * now, and the sorted roster. Requests go out by the unit's or the piece's key, and callbacks run
 * after the answer. Where power may change, it is read before the request and again after the
 * answer, and CombatChange shows both. The checks look the unit up in heroData and leave the
 * decision to accountRules or to the gear functions, so an unknown key simply means no.
 */
import type { AttrTexts } from '../data/attributes/PropertyManager';
import { ReminderProfessionType } from '../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import type { EquipRecord } from '../equipment/equipData';
import { unitsOf } from '../formation/lineups';
import { netBattleHelper } from '../formation/netBattleHelper';
import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { GuideManager } from '../foundation/guide/GuideManager';
import type { ItemEntry, Message, Result } from '../net/protocol';
import { requestOnce } from '../net/requestOnce';
import { askForUnit } from './askForUnit';
import { bestChips, bestEquip, type ChipPick, hasBetterChip, hasBetterEquip } from './bestGear';
import { CombatChange } from './CombatChange';
import { accountRules } from './growth/accountRules';
import type { StarNeeds } from './growth/GrowthRules';
import { effectiveLevel, type HeroRecord } from './power/HeroCalculator';
import { ReformHelper } from './reform/ReformHelper';

/** Camps in the order of the roster. */
const campOrder = [4, 5, 1, 2, 3, 6];

/** The growth of units: its requests, and whether it is possible now. */
export class cardHelper extends ReformHelper {
  /** A type of page for the unit screen that opens next; 0 is the roster. */
  private static torvikJumpType = 0;

  static setTorvikJumpType(page: number): void {
    cardHelper.torvikJumpType = page;
  }

  /**
   * Reading doesn't reset the page; it stays until the next set.
   */
  static getTorvikJumpType(): number {
    return cardHelper.torvikJumpType;
  }

  // ---- requests

  static heroUpLevel(idAlias: string, addLevel: number, callback?: () => void): void {
    // Read before sending, because the store already holds the new level when the answer is
    // handled.
    const before = AppMain.Invoke.heroData.getMap(true)[idAlias]?.level ?? 0;
    const onRisen = () => {
      const unit = AppMain.Invoke.heroData.getMap(true)[idAlias];
      if (unit && !GuideManager.isGuideColse()) {
        // Several levels can be gained at once, and the guide may wait for one in between. Going
        // from 3 to 6 emits the events of 4, 5 and 6. The loop follows the level in the store, not
        // addLevel.
        for (let level = before + 1; level <= unit.level; level++) Event.emit(`guide_hero_level_${unit.id}_${level}`);
      }
      callback?.();
    };
    // The last argument is the one that lockHero calls isEachSent: quick taps for more levels each
    // count.
    askForUnit('game.heroHandler.heroUpLevel', { heroId: idAlias, addLevel }, onRisen, true);
  }

  static heroSteps(idAlias: string, callback?: () => void): void {
    askForUnit('game.heroHandler.heroSteps', { heroId: idAlias }, () => callback?.());
  }

  /** The callback gets what had been spent on the units that were used up. */
  static heroUpStar(
    idAlias: string,
    cost1: string[],
    cost2: (string | number)[],
    callback?: (rewards: ItemEntry[]) => void,
  ): void {
    // One unit goes out as a list of one, the same message that raiseAll fills with many. An
    // answer without rewards reaches the callback as an empty list.
    askForUnit('game.heroHandler.heroUpStar', { costs: [{ heroId: idAlias, cost1, cost2 }] }, ({ rewards = [] }) =>
      callback?.(rewards),
    );
  }

  /** Many star-ups at once, or none of them; null after a refusal. */
  static raiseAll(
    costs: Message<'game.heroHandler.heroUpStar'>['costs'],
    callback: (rewards: ItemEntry[] | null) => void,
  ): void {
    // Goes to requestOnce directly because the caller has to hear of a refusal as well; heroUpStar
    // calls back only after success.
    requestOnce(
      'game.heroHandler.heroUpStar',
      { costs },
      ({ rewards = [] }) => callback(rewards),
      () => callback(null),
    );
  }

  /** Puts the pieces on (0) or takes them off (1). */
  static wearEquip(idAlias: string, opType: 0 | 1, equipIds: string[], callback?: () => void): void {
    // Must be read before the request: afterwards the store knows only the new power.
    const combatOld = AppMain.Invoke.heroData.combatOf(idAlias);
    askForUnit('game.heroHandler.wearEquip', { heroId: idAlias, opType, equipIds }, () => {
      CombatChange.show({ combatOld, combatNew: AppMain.Invoke.heroData.combatOf(idAlias) });
      callback?.();
    });
  }

  /** Locks the unit, or unlocks it. `isEachSent`: a second tap before the answer turns it back. */
  static lockHero(idAlias: string, callback?: () => void, isEachSent = false): void {
    askForUnit('game.heroHandler.lockHero', { heroId: idAlias }, () => callback?.(), isEachSent);
  }

  static lockEquip(equipId: string, callback?: () => void): void {
    askForUnit('game.equipHandler.lockEquip', { equipId }, () => callback?.());
  }

  /** The cost names items, and equipment to feed by its key. */
  static strongEquip(equipId: string, cost: { id: string | number; num: number }[], callback?: () => void): void {
    // The piece is fed, but the power compared is that of its wearer.
    const combatOld = cardHelper.combatChangeHandle(equipId);
    askForUnit('game.equipHandler.strong', { equipId, cost }, () => {
      callback?.();
      CombatChange.show({ combatOld, combatNew: cardHelper.combatChangeHandle(equipId) });
    });
  }

  static reloadEquip(
    equipAlias: string,
    isLock: boolean,
    callback?: (result: Result<'game.equipHandler.reloadEquip'>) => void,
  ): void {
    askForUnit('game.equipHandler.reloadEquip', { equipAlias, isLock }, (result) => {
      // The store is updated before the callback, so a screen that redraws there finds the new
      // values.
      AppMain.Invoke.equipData.updateEquipDataByIdAlia(equipAlias, result);
      callback?.(result);
    });
  }

  static reloadEquipSave(
    equipAlias: string,
    callback?: (result: Result<'game.equipHandler.reloadEquipSave'>) => void,
  ): void {
    const combatOld = cardHelper.combatChangeHandle(equipAlias);
    askForUnit('game.equipHandler.reloadEquipSave', { equipAlias }, (result) => {
      const { equipData, heroData } = AppMain.Invoke;
      // The order matters here: first the piece is updated, then its wearer is worked out again,
      // and only then is the new power read. Reading it earlier would compare the old power with
      // itself.
      equipData.updateEquipDataByIdAlia(equipAlias, result);
      callback?.(result);
      const wearer = heroData.getDataByIdAlias(equipData.getMap(true)[equipAlias]?.toHeroIdAlias ?? '');
      // For a piece in the bag, no unit changes, so there is nothing more to update or show.
      if (!wearer) return;
      heroData.updateSingleHeroAttr(wearer);
      // Sent after the attributes are updated, so that listeners read the new ones.
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateBaseInfo', wearer.idAlias);
      CombatChange.show({ combatOld, combatNew: AppMain.Invoke.heroData.combatOf(wearer.idAlias) });
    });
  }

  /** Buys room for more units. */
  static addHeroBag(callback?: () => void): void {
    askForUnit('game.bagHandler.addHeroBag', {}, () => callback?.());
  }

  /** The combat power of the unit that wears the piece; 0 when nobody does. */
  static combatChangeHandle(equipId: string): number {
    return AppMain.Invoke.heroData.combatOf(AppMain.Invoke.equipData.getMap(true)[equipId]?.toHeroIdAlias ?? '');
  }

  /** What the server says of the unit's attributes, each as a text. */
  static getProperty(idAlias: string, callback: (texts: AttrTexts) => void): void {
    // The 1 asks about units; getEquipProperty passes 2 for equipment.
    AppMain.Invoke.PropertyMgr.GetAllTypeProperty([idAlias], 1, callback);
  }

  static getEquipProperty(equipId: string, callback: (texts: AttrTexts) => void): void {
    AppMain.Invoke.PropertyMgr.GetAllTypeProperty([equipId], 2, callback);
  }

  // ---- what is possible now

  static readonly rules = accountRules;

  /**
   * The cost of leaving this level: the entry of 3 pays for going from 3 to 4.
   */
  static GetUpHeroLvNeed(level: number): ItemEntry[] {
    return cardHelper.rules().levelCost(level);
  }

  /**
   * The star is the one that the unit has now, not the one it is going to reach.
   */
  static GetHeroStarNeed(heroId: number, star: number): StarNeeds {
    return cardHelper.rules().starNeeds(heroId, star);
  }

  static isEnableHeroLevelUp(idAlias: string): boolean {
    const hero = AppMain.Invoke.heroData.getMap(true)[idAlias];
    return hero !== undefined && cardHelper.rules().canLevelUp(hero);
  }

  static isEnableHeroStepUp(idAlias: string): boolean {
    const hero = AppMain.Invoke.heroData.getMap(true)[idAlias];
    return hero !== undefined && cardHelper.rules().canStepUp(hero);
  }

  /** `countLocked` also counts material that the player would have to release first. */
  static isEnableHeroStarUp(idAlias: string, countLocked = false): boolean {
    const hero = AppMain.Invoke.heroData.getMap(true)[idAlias];
    return hero !== undefined && cardHelper.rules().canStarUp(hero, countLocked);
  }

  static isEnableHeroEquip(idAlias: string): boolean {
    const hero = AppMain.Invoke.heroData.getMap(true)[idAlias];
    return hero !== undefined && hasBetterEquip(hero);
  }

  /**
   * A closed place gives false even when idle chips are at hand.
   */
  static isEnableHeroChip(idAlias: string, pos: number): boolean {
    const hero = AppMain.Invoke.heroData.getMap(true)[idAlias];
    return hero !== undefined && hasBetterChip(hero, pos);
  }

  /**
   * The result can be the piece that is already worn, so check toHeroIdAlias before calling it
   * new. It is a copy whose combat is the power used for the comparison. Null means that the place
   * is empty and no idle piece qualifies.
   */
  static getHeroBestEquip(hero: HeroRecord, pos: number): EquipRecord | null {
    return bestEquip(hero, pos);
  }

  /**
   * At most two picks, and no chip twice. If place 0 holds a chip of power 100, place 1 is open
   * and empty, and the idle chips have 300 and 200, then 300 goes to place 1 and 200 replaces the
   * chip in place 0.
   */
  static getHeroBestChip(hero: HeroRecord): ChipPick[] {
    return bestChips(hero);
  }

  // ---- the roster of the unit screen

  /** The units of a camp and a role (0 is all): those of the main lineup first. */
  static getCalcHeroEmbattleData({ selectRace = 0, selectJob = 0 }): HeroRecord[] {
    const { Card, heroData } = AppMain.Invoke;
    // Takes in the units of all teams in the main lineup, whereas the red dots look at the first
    // team alone.
    const placed = new Set(netBattleHelper.getSaveMainBattleTeamList().flatMap(unitsOf));
    const units = heroData
      .getDatas(true)
      .filter(({ id }) => !selectRace || Card.GetRaceById(id) === selectRace)
      .filter(({ id }) => !selectJob || Card.GetJobById(id) === selectJob);
    // Sorting in place is harmless to the store, since the filters above have made a new array.
    cardHelper.getHeroBattleSortRule(units);
    const isPlaced = ({ idAlias }: HeroRecord) => placed.has(idAlias);
    // Splitting keeps the sorted order within both halves. The units are handed out as shallow
    // copies, so setting a field on one doesn't change the store.
    return [...units.filter(isPlaced), ...units.filter((unit) => !isPlaced(unit))].map((unit) => ({ ...unit }));
  }

  /** Sorts in place: by star, level, camp and type. */
  static getHeroBattleSortRule(units: HeroRecord[]): HeroRecord[] {
    const { Card } = AppMain.Invoke;
    // Worked out once for each type instead of in every comparison. A camp that campOrder doesn't
    // list gets -1 and would come before the others.
    const place = new Map(units.map(({ id }) => [id, campOrder.indexOf(Card.GetRaceById(id))]));
    // A difference of 0 passes the decision on to the next rule. Stars and levels fall, while camp
    // places and ids rise: between camps 5 and 1 the places are 1 and 2, so camp 5 comes first.
    // The level is the effective one, not the unit's own.
    return units.sort(
      (a, b) =>
        b.star - a.star || effectiveLevel(b) - effectiveLevel(a) || place.get(a.id)! - place.get(b.id)! || a.id - b.id,
    );
  }

  // ---- red dots

  static registerReminder(): void {
    // The dots for reforming come from the parent class; the one for recycling is added here.
    cardHelper.registerReformDots();
    ReminderProxy.registerCommand(ReminderProfessionType.TORVIKHERORECYCLE, hasUnitToRecycle);
  }
}

/**
 * Inclusive: a unit of exactly 3 stars still counts.
 */
const BEST_STAR_TO_RECYCLE = 3;

/**
 * One unit is enough for the dot. Locked units and those in a locked lineup don't count, since
 * they can't be given up as they are.
 */
function hasUnitToRecycle(): boolean {
  const rules = cardHelper.rules();
  return AppMain.Invoke.heroData
    .getDatas(true)
    .some((hero) => hero.star <= BEST_STAR_TO_RECYCLE && !hero.lock && !rules.isInLockedLineup(hero.idAlias));
}
