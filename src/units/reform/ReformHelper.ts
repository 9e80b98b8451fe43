/*
 * Sends the requests that change a unit's reforms and, once one is answered, recalculates what it
 * touched, shows the change in combat power and tells the views by event. A change to a slot
 * concerns one unit, a change to a group concerns all of them. The class also holds the player's
 * picks of material in static fields, shared by every caller until they are replaced or cleared.
 * The red dots read those picks too, so a pick in progress silences the dot for its slot.
 */
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { ItemEntry, Message } from '../../net/protocol';
import { askForUnit } from '../askForUnit';
import { CombatChange } from '../CombatChange';
import { accountRules } from '../growth/accountRules';
import type { HeroRecord } from '../power/HeroCalculator';
import { fitsSlotCost, isSlotUnlocked, reformTypes, type SlotCost, slotCost } from './reformSlots';
import * as reforms from './reforms';

/** Reforms of units: their requests, and what the player has picked on the way there. */
export abstract class ReformHelper {
  /**
   * Picked units by reform type, as their `idAlias`. Each type needs an entry, even an empty one,
   * because reading the picks filters the list without checking that it exists.
   */
  private static reformRecord: Record<number, string[]> = { 1: [], 2: [], 3: [] };
  private static reformSelect = 0;

  /** Opens a slot with the units picked for it. */
  static reformOpen(message: Message<'game.reformHandler.open'>, callback?: (rewards: ItemEntry[]) => void): void {
    // The picks are cleared before the callback and the event run, so code that reads them there
    // finds none left for this type.
    askForUnit('game.reformHandler.open', message, ({ rewards = [] }) => {
      ReformHelper.setTorvikReformRecord(message.reformType, []);
      callback?.(rewards);
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', message.heroAliasId);
    });
  }

  /** Sets a group of the account into an open slot. */
  static setHeroReform(message: Message<'game.reformHandler.setHeroReform'>, callback?: () => void): void {
    // Has to be read before the request: the answer overwrites the unit's attributes, and the old
    // figure would be lost for the comparison.
    const combatOld = AppMain.Invoke.heroData.combatOf(message.heroAliasId);
    // The unit is recalculated before its new combat power is read and before the views are told
    // to redraw. In another order both would use the old attributes.
    askForUnit('game.reformHandler.setHeroReform', message, () => {
      callback?.();
      const { heroData } = AppMain.Invoke;
      const hero = heroData.getDataByIdAlias(message.heroAliasId);
      if (hero) heroData.updateSingleHeroAttr(hero);
      CombatChange.show({ combatOld, combatNew: heroData.combatOf(message.heroAliasId) });
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateHeroData');
    });
  }

  static upGroupLevel(message: Message<'game.reformHandler.upGroupLevel'>, callback?: () => void): void {
    // Taken before the request, while the group still has its old level. A group that is absent or
    // at level 0 counts as new.
    const isNew = !reforms.accountGroups()[message.groupId]?.level;
    const combatOld = AppMain.Invoke.userData.getPlayerTotalCombat();
    const onRaised = () => {
      callback?.();
      ReformHelper.announceGroups(combatOld, isNew);
    };
    askForUnit('game.reformHandler.upGroupLevel', message, onRaised, true);
  }

  static resetReform(
    message: Message<'game.reformHandler.resetReform'>,
    callback?: (rewards: ItemEntry[]) => void,
  ): void {
    // The total is used here, not one unit's power, since a group may be set in several units.
    const combatOld = AppMain.Invoke.userData.getPlayerTotalCombat();
    askForUnit('game.reformHandler.resetReform', message, ({ rewards }) => {
      callback?.(rewards);
      ReformHelper.announceGroups(combatOld, false);
    });
  }

  /** The account's groups strengthen every unit. */
  private static announceGroups(combatOld: number, isNew: boolean): void {
    // The order matters: all units are recalculated first, then the new total is read, then
    // `updateHeroData` goes out. The reminder button is refreshed only for a group that was new,
    // so a reset passes false.
    const { heroData, userData } = AppMain.Invoke;
    Event.emit(EventKeyEnum.TORVIKREFORMUPDATE, 'updateReformInfo');
    if (isNew) Event.emit(EventKeyEnum.TORVIKUPDATE, 'refreshReminderBtnReform');
    heroData.upateAllHeroAttr();
    CombatChange.show({ combatOld, combatNew: userData.getPlayerTotalCombat() });
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateHeroData');
  }

  static reformByHeroSkill({ heroInfo, reformType }: { heroInfo: HeroRecord; reformType: number }): 0 | 1 {
    return reforms.isSlotIdle(heroInfo, reformType) ? 1 : 0;
  }

  /**
   * The cost is read by position: [5, 3, 2] means key 5, star 3 and count 2.
   */
  static GetHeroReformNeedHeros(
    kind: SlotCost['kind'],
    [key, star, count]: readonly number[],
    target: string,
  ): HeroRecord[] {
    return reforms.slotMaterial({ kind, key, star, count }, target);
  }

  static GetHeroReformSkillAttr(type: number) {
    return reforms.attributesOfType(type);
  }

  static GetHeroReformSkillCondition(type: number, tier = 0): number {
    return reforms.levelsInTier(type, tier);
  }

  /**
   * Takes the tier first, while `GetHeroReformSkillCondition` takes the type first. Both are
   * numbers, so the compiler does not notice a swap.
   */
  static GetHeroReformSkill(tier: number, type: number): TableRow<'reform'>[] {
    return reforms.groupsToChoose(type, tier);
  }

  static GetHeroReformSkillUp(heroId: number, skillNum: number): TableRow<'reform_skill_lev'>[] {
    return reforms.skillLevels(heroId, skillNum);
  }

  /** The material picked for a slot of that type; what is gone or held meanwhile is picked no more. */
  static getTorvikReformRecord(type: number): string[] {
    const owned = AppMain.Invoke.heroData.getMap(true);
    const rules = accountRules();
    // The shortened list is stored, so a unit dropped here does not come back by itself when it is
    // free again. The caller gets the stored array, and changing it changes the picks.
    ReformHelper.reformRecord[type] = ReformHelper.reformRecord[type].filter((idAlias) => rules.isFree(owned[idAlias]));
    return ReformHelper.reformRecord[type];
  }

  /**
   * Keeps the given array itself, without a copy.
   */
  static setTorvikReformRecord(type: number, idAliases: string[]): void {
    ReformHelper.reformRecord[type] = idAliases;
  }

  /**
   * Clears the picks of all three types; the selected index stays as it is.
   */
  static setTorvikCleanReformRecord(): void {
    ReformHelper.reformRecord = { 1: [], 2: [], 3: [] };
  }

  static getTorvikReformSelect(): number {
    return ReformHelper.reformSelect;
  }

  static setTorvikReformSelect(index: number): void {
    ReformHelper.reformSelect = index;
  }

  // ---- red dots

  protected static registerReformDots(): void {
    // A reminder asked without a subject answers false before the test runs, so the tests can take
    // `heroInfo` for granted.
    const register = (kind: ReminderProfessionType, test: (asked: ReformQuestion) => boolean | number) =>
      ReminderProxy.registerCommand(kind, (asked) => Boolean(asked) && test(asked as ReformQuestion));
    register(ReminderProfessionType.TORVIKREFORMBYHERO, canOpenSlot);
    register(ReminderProfessionType.TORVIKREFORMBYHEROSKILL, ReformHelper.reformByHeroSkill);
    // Tries every type in turn and takes only the unit from the question.
    register(ReminderProfessionType.TORVIKREFORMBYHEROALLSKILL, ({ heroInfo }) =>
      reformTypes.some((reformType) => ReformHelper.reformByHeroSkill({ heroInfo, reformType })),
    );
  }
}

interface ReformQuestion {
  heroInfo: HeroRecord;
  reformType: number;
}

/** Quiet while the player is picking material for the slot. */
function canOpenSlot({ heroInfo, reformType }: ReformQuestion): boolean {
  const { Config, heroData } = AppMain.Invoke;
  // Reading the picks also drops units that are no longer free, so stale picks don't keep the dot
  // hidden. A slot that already has an entry in `reformMap` is open and needs no dot.
  if (ReformHelper.getTorvikReformRecord(reformType).length || heroInfo.reformMap[reformType]) return false;
  const cost = slotCost(Config, heroInfo.id, reformType);
  if (!cost || !isSlotUnlocked(Config, heroInfo, reformType)) return false;
  const rules = accountRules();
  // The unit can't pay for its own slot, so it is left out even where it fits the cost.
  const material = heroData
    .getDatas(true)
    .filter((hero) => hero.idAlias !== heroInfo.idAlias && fitsSlotCost(Config, cost, hero) && rules.isFree(hero));
  // With a count of 2, one fitting free unit gives no dot and two do.
  return material.length >= cost.count;
}
