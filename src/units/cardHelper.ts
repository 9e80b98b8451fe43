import { ReminderProfessionType } from '../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import type { EquipRecord } from '../equipment/equipData';
import { unitsOf } from '../formation/lineups';
import { netBattleHelper } from '../formation/netBattleHelper';
import { AppMain } from '../foundation/AppMain';
import type { TableRow } from '../foundation/config/Tables';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { GuideManager } from '../foundation/guide/GuideManager';
import type { ItemEntry, Message, Result, RouteName } from '../net/protocol';
import { requestOnce } from '../net/requestOnce';
import { bestChips, bestEquip, betterEquips, type ChipPick, hasBetterChip } from './bestGear';
import { CombatChange } from './CombatChange';
import { GrowthRules, type StarNeeds } from './growth/GrowthRules';
import { effectiveLevel, type HeroRecord } from './power/HeroCalculator';
import { fitsSlotCost, isSlotUnlocked, reformTypes, type SlotCost, slotCost } from './reform/reformSlots';
import * as reforms from './reform/reforms';

type Done<R extends RouteName> = (result: Result<R>) => void;

/** What a unit that has risen may bring about. */
const riseKinds = [
  ReminderProfessionType.MainHeroLevelUp,
  ReminderProfessionType.MainHeroLevelUpByHeroIdAlias,
  ReminderProfessionType.MainHeroStepUp,
  ReminderProfessionType.MainHeroStepUpByHeroIdAlias,
  ReminderProfessionType.MainHeroStarUp,
  ReminderProfessionType.MainHeroStarUpByHeroIdAlias,
];
const starKinds = [...riseKinds, ReminderProfessionType.MainHeroStarUpByAllHeroIdAlias];
const labKinds = [
  ReminderProfessionType.GUILDLABREFORMBYTYPEALL,
  ReminderProfessionType.GUILDLABREFORMBYTYPEATTR,
  ReminderProfessionType.GUILDLABREFORMBYTYPESKILLUP,
];
/** Camps in the order of the roster. */
const campOrder = [4, 5, 1, 2, 3, 6];

const refresh = (kinds: ReminderProfessionType[]) => {
  for (const kind of kinds) ReminderProxy.changeValue(kind);
};
const combatOf = (idAlias: string) => AppMain.Invoke.heroData.getMap(true)[idAlias]?.combat ?? 0;

/**
 * Sends a request; `done` runs when it was granted. After a refusal the open unit page draws anew what the store holds,
 * whatever it had shown in advance.
 */
function send<R extends RouteName>(route: R, message: Message<R>, done: Done<R>): void {
  AppMain.Invoke.Net.request(route, message, ({ code, result }) => {
    if (code === 200) done(result as Result<R>);
    else Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateHeroData');
  });
}

/** The growth of units: its requests, and whether it is possible now. */
export class cardHelper {
  /** The page on which the unit screen opens next; 0 is the roster. */
  private static torvikJumpType = 0;
  private static reformRecord: Record<number, string[]> = { 1: [], 2: [], 3: [] };
  private static reformSelect = 0;

  static setTorvikJumpType(page: number): void {
    cardHelper.torvikJumpType = page;
  }

  static getTorvikJumpType(): number {
    return cardHelper.torvikJumpType;
  }

  // ---- requests

  static heroUpLevel(idAlias: string, addLevel: number, callback?: () => void): void {
    const before = AppMain.Invoke.heroData.getMap(true)[idAlias]?.level ?? 0;
    send('game.heroHandler.heroUpLevel', { heroId: idAlias, addLevel }, () => {
      const unit = AppMain.Invoke.heroData.getMap(true)[idAlias];
      if (unit && !GuideManager.isGuideColse()) {
        for (let level = before + 1; level <= unit.level; level++) Event.emit(`guide_hero_level_${unit.id}_${level}`);
      }
      refresh(riseKinds);
      callback?.();
    });
  }

  static heroSteps(idAlias: string, callback?: () => void): void {
    send('game.heroHandler.heroSteps', { heroId: idAlias }, () => {
      refresh(riseKinds);
      callback?.();
    });
  }

  /** The callback gets what had been spent on the units that were used up. */
  static heroUpStar(
    idAlias: string,
    cost1: string[],
    cost2: (string | number)[],
    callback?: (rewards: ItemEntry[]) => void,
  ): void {
    send('game.heroHandler.heroUpStar', { costs: [{ heroId: idAlias, cost1, cost2 }] }, ({ rewards = [] }) => {
      refresh(starKinds);
      callback?.(rewards);
    });
  }

  /** Many star-ups at once, or none of them; null after a refusal. */
  static raiseAll(
    costs: Message<'game.heroHandler.heroUpStar'>['costs'],
    callback: (rewards: ItemEntry[] | null) => void,
  ): void {
    const answer = (rewards: ItemEntry[] | null) => {
      refresh([...starKinds, ReminderProfessionType.MainHeroOneKeyUpStar]);
      callback(rewards);
    };
    requestOnce(
      'game.heroHandler.heroUpStar',
      { costs },
      ({ rewards = [] }) => answer(rewards),
      () => answer(null),
    );
  }

  /** Puts the pieces on (0) or takes them off (1). */
  static wearEquip(idAlias: string, opType: 0 | 1, equipIds: string[], callback?: () => void): void {
    const combatOld = combatOf(idAlias);
    send('game.heroHandler.wearEquip', { heroId: idAlias, opType, equipIds }, () => {
      CombatChange.show({ combatOld, combatNew: combatOf(idAlias) });
      refresh([ReminderProfessionType.MainHeroEquip, ReminderProfessionType.MainHeroEquipByHeroIdAlias]);
      callback?.();
    });
  }

  static lockHero(idAlias: string, callback?: () => void): void {
    send('game.heroHandler.lockHero', { heroId: idAlias }, () => callback?.());
  }

  static lockEquip(equipId: string, callback?: () => void): void {
    send('game.equipHandler.lockEquip', { equipId }, () => callback?.());
  }

  /** The cost names items, and equipment to feed by its key. */
  static strongEquip(equipId: string, cost: { id: string | number; num: number }[], callback?: () => void): void {
    const combatOld = cardHelper.combatChangeHandle(equipId);
    send('game.equipHandler.strong', { equipId, cost }, () => {
      callback?.();
      CombatChange.show({ combatOld, combatNew: cardHelper.combatChangeHandle(equipId) });
    });
  }

  static reloadEquip(
    equipAlias: string,
    isLock: boolean,
    callback?: (result: Result<'game.equipHandler.reloadEquip'>) => void,
  ): void {
    send('game.equipHandler.reloadEquip', { equipAlias, isLock }, (result) => {
      AppMain.Invoke.equipData.updateEquipDataByIdAlia(equipAlias, result);
      callback?.(result);
    });
  }

  static reloadEquipSave(
    equipAlias: string,
    callback?: (result: Result<'game.equipHandler.reloadEquipSave'>) => void,
  ): void {
    const combatOld = cardHelper.combatChangeHandle(equipAlias);
    send('game.equipHandler.reloadEquipSave', { equipAlias }, (result) => {
      const { equipData, heroData } = AppMain.Invoke;
      equipData.updateEquipDataByIdAlia(equipAlias, result);
      callback?.(result);
      const wearer = heroData.getDataByIdAlias(equipData.getMap(true)[equipAlias]?.toHeroIdAlias ?? '');
      if (!wearer) return;
      heroData.updateSingleHeroAttr(wearer);
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateBaseInfo', wearer.idAlias);
      CombatChange.show({ combatOld, combatNew: combatOf(wearer.idAlias) });
    });
  }

  /** Buys room for more units. */
  static addHeroBag(callback?: () => void): void {
    send('game.bagHandler.addHeroBag', {}, () => callback?.());
  }

  /** The combat power of the unit that wears the piece; 0 when nobody does. */
  static combatChangeHandle(equipId: string): number {
    return combatOf(AppMain.Invoke.equipData.getMap(true)[equipId]?.toHeroIdAlias ?? '');
  }

  // ---- what is possible now

  /** The rules with the stores as they stand; good for as long as nothing changes. */
  static rules(): GrowthRules {
    const { Bag, Config, heroData, syncData, userData } = AppMain.Invoke;
    return new GrowthRules(Config, {
      heroMap: heroData.getMap(true),
      lineups: userData.getUserInfo().commonCountData?.atkAndDefMap,
      syncLevel: syncData.getSyncMinLevel(),
      isBreached: syncData.isBreachLevel(),
      countOf: (id) => Bag.getPropertyCount(id),
    });
  }

  static GetUpHeroLvNeed(level: number): ItemEntry[] {
    return cardHelper.rules().levelCost(level);
  }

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
    return hero !== undefined && betterEquips(hero).length > 0;
  }

  static isEnableHeroChip(idAlias: string, pos: number): boolean {
    const hero = AppMain.Invoke.heroData.getMap(true)[idAlias];
    return hero !== undefined && hasBetterChip(hero, pos);
  }

  static getHeroBestEquip(hero: HeroRecord, pos: number): EquipRecord | null {
    return bestEquip(hero, pos);
  }

  static getHeroBestChip(hero: HeroRecord): ChipPick[] {
    return bestChips(hero);
  }

  // ---- the roster of the unit screen

  /** The units of a camp and a role (0 is all): those of the main lineup first. */
  static getCalcHeroEmbattleData({ selectRace = 0, selectJob = 0 }): HeroRecord[] {
    const { Card, heroData } = AppMain.Invoke;
    const placed = new Set(netBattleHelper.getSaveMainBattleTeamList().flatMap(unitsOf));
    const units = heroData
      .getDatas(true)
      .filter(({ id }) => !selectRace || Card.GetRaceById(id) === selectRace)
      .filter(({ id }) => !selectJob || Card.GetJobById(id) === selectJob);
    cardHelper.getHeroBattleSortRule(units);
    const isPlaced = ({ idAlias }: HeroRecord) => placed.has(idAlias);
    return [...units.filter(isPlaced), ...units.filter((unit) => !isPlaced(unit))].map((unit) => ({ ...unit }));
  }

  /** Sorts in place: by star, level, camp and type. */
  static getHeroBattleSortRule(units: HeroRecord[]): HeroRecord[] {
    const { Card } = AppMain.Invoke;
    const place = new Map(units.map(({ id }) => [id, campOrder.indexOf(Card.GetRaceById(id))]));
    return units.sort(
      (a, b) =>
        b.star - a.star || effectiveLevel(b) - effectiveLevel(a) || place.get(a.id)! - place.get(b.id)! || a.id - b.id,
    );
  }

  // ---- reforms

  /** Opens a slot with the units picked for it. */
  static reformOpen(message: Message<'game.reformHandler.open'>, callback?: (rewards: ItemEntry[]) => void): void {
    send('game.reformHandler.open', message, ({ rewards = [] }) => {
      cardHelper.setTorvikReformRecord(message.reformType, []);
      callback?.(rewards);
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', message.heroAliasId);
    });
  }

  /** Sets a group of the account into an open slot. */
  static setHeroReform(message: Message<'game.reformHandler.setHeroReform'>, callback?: () => void): void {
    const combatOld = combatOf(message.heroAliasId);
    send('game.reformHandler.setHeroReform', message, () => {
      callback?.();
      const { heroData } = AppMain.Invoke;
      const hero = heroData.getDataByIdAlias(message.heroAliasId);
      if (hero) heroData.updateSingleHeroAttr(hero);
      CombatChange.show({ combatOld, combatNew: combatOf(message.heroAliasId) });
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateHeroData');
    });
  }

  static upGroupLevel(message: Message<'game.reformHandler.upGroupLevel'>, callback?: () => void): void {
    const isNew = !reforms.accountGroups()[message.groupId]?.level;
    const combatOld = AppMain.Invoke.userData.getPlayerTotalCombat();
    send('game.reformHandler.upGroupLevel', message, () => {
      callback?.();
      cardHelper.announceGroups(combatOld, isNew);
    });
  }

  static resetReform(
    message: Message<'game.reformHandler.resetReform'>,
    callback?: (rewards: ItemEntry[]) => void,
  ): void {
    const combatOld = AppMain.Invoke.userData.getPlayerTotalCombat();
    send('game.reformHandler.resetReform', message, ({ rewards }) => {
      callback?.(rewards);
      cardHelper.announceGroups(combatOld, false);
    });
  }

  /** The account's groups strengthen every unit. */
  private static announceGroups(combatOld: number, isNew: boolean): void {
    const { heroData, userData } = AppMain.Invoke;
    refresh(labKinds);
    Event.emit(EventKeyEnum.TORVIKREFORMUPDATE, 'updateReformInfo');
    if (isNew) Event.emit(EventKeyEnum.TORVIKUPDATE, 'refreshReminderBtnReform');
    heroData.upateAllHeroAttr();
    CombatChange.show({ combatOld, combatNew: userData.getPlayerTotalCombat() });
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateHeroData');
  }

  static reformByHeroSkill({ heroInfo, reformType }: { heroInfo: HeroRecord; reformType: number }): 0 | 1 {
    return reforms.isSlotIdle(heroInfo, reformType) ? 1 : 0;
  }

  static GetHeroReformNeedHeros(cost: SlotCost, target: string): HeroRecord[] {
    return reforms.slotMaterial(cost, target);
  }

  static GetHeroReformSkillAttr(type: number) {
    return reforms.attributesOfType(type);
  }

  static GetHeroReformSkillCondition(type: number, tier = 0): number {
    return reforms.levelsInTier(type, tier);
  }

  static GetHeroReformSkill(tier: number, type: number): TableRow<'reform'>[] {
    return reforms.groupsToChoose(type, tier);
  }

  static GetHeroReformSkillUp(heroId: number, skillNum: number): TableRow<'reform_skill_lev'>[] {
    return reforms.skillLevels(heroId, skillNum);
  }

  /** The material picked for a slot of that type; what is gone meanwhile is picked no more. */
  static getTorvikReformRecord(type: number): string[] {
    const owned = AppMain.Invoke.heroData.getMap(true);
    cardHelper.reformRecord[type] = cardHelper.reformRecord[type].filter((idAlias) => owned[idAlias]);
    return cardHelper.reformRecord[type];
  }

  static setTorvikReformRecord(type: number, idAliases: string[]): void {
    cardHelper.reformRecord[type] = idAliases;
  }

  static setTorvikCleanReformRecord(): void {
    cardHelper.reformRecord = { 1: [], 2: [], 3: [] };
  }

  static getTorvikReformSelect(): number {
    return cardHelper.reformSelect;
  }

  static setTorvikReformSelect(index: number): void {
    cardHelper.reformSelect = index;
  }

  // ---- red dots

  static registerReminder(): void {
    ReminderProxy.registerCommand(ReminderProfessionType.TORVIKHERORECYCLE, hasUnitToRecycle);
    ReminderProxy.registerCommand(ReminderProfessionType.TORVIKREFORMBYHERO, (asked) =>
      canOpenSlot(asked as ReformQuestion),
    );
    ReminderProxy.registerCommand(ReminderProfessionType.TORVIKREFORMBYHEROSKILL, (asked) =>
      cardHelper.reformByHeroSkill(asked as ReformQuestion),
    );
    ReminderProxy.registerCommand(ReminderProfessionType.TORVIKREFORMBYHEROALLSKILL, (asked) => {
      const { heroInfo } = asked as ReformQuestion;
      return reformTypes.some((reformType) => cardHelper.reformByHeroSkill({ heroInfo, reformType }));
    });
  }
}

interface ReformQuestion {
  heroInfo: HeroRecord;
  reformType: number;
}

const BEST_STAR_TO_RECYCLE = 3;

function hasUnitToRecycle(): boolean {
  const rules = cardHelper.rules();
  return AppMain.Invoke.heroData
    .getDatas(true)
    .some((hero) => hero.star <= BEST_STAR_TO_RECYCLE && !hero.lock && !rules.isInLockedLineup(hero.idAlias));
}

/** Quiet while the player is picking material for the slot. */
function canOpenSlot({ heroInfo, reformType }: ReformQuestion): boolean {
  const { Config, heroData } = AppMain.Invoke;
  if (cardHelper.getTorvikReformRecord(reformType).length || heroInfo.reformMap[reformType]) return false;
  const cost = slotCost(Config, heroInfo.id, reformType);
  if (!cost || !isSlotUnlocked(Config, heroInfo, reformType)) return false;
  const rules = cardHelper.rules();
  const material = heroData
    .getDatas(true)
    .filter((hero) => hero.idAlias !== heroInfo.idAlias && fitsSlotCost(Config, cost, hero) && rules.isFree(hero));
  return material.length >= cost.count;
}
