/*
 * Decides when the carrier's red dots show. registerReminder hands ReminderProxy a predicate for
 * each kind of dot, and the predicates read the player's data, the bag and the rules each time
 * they are called, keeping no state of their own. Where something has to be bought, the answer
 * comes down to isPaid, which holds a cost against the bag. The methods call one another through
 * the class name instead of this, because several are passed on as bare functions.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { reinforceHelper } from '../../equipment/robots/reinforceHelper';
import { netBattleHelper } from '../../formation/netBattleHelper';
import { AppMain } from '../../foundation/AppMain';
import type { ItemEntry } from '../../net/protocol';
import { activeSkills, type FleetRules } from './FleetRules';
import { commanderHelper } from './study/commanderHelper';

/**
 * These four are functions so that AppMain.Invoke is looked up at each use and not while the
 * module loads.
 */
const rules = (): FleetRules => AppMain.Invoke.Carrier.rules;
const store = () => AppMain.Invoke.carrierData;
const ships = () => AppMain.Invoke.Carrier.getShips().map((row) => row.type);
const tactics = () => AppMain.Invoke.Carrier.getDatasByTactics().map((row) => row.id);
/**
 * A missing or empty cost counts as not payable, so an unknown row gives no dot. With a num of 20
 * and times of 6 the bag must hold 120; with times of 0 nothing is needed and the check passes.
 */
const isPaid = (cost: ItemEntry[] | undefined, times = 1) =>
  Boolean(cost?.length && cost.every(({ id, num }) => AppMain.Invoke.Bag.getPropertyCount(id) >= num * times));

/** The carrier opens before all that it leads to. */
const isOpen = (feature: number) => UnlockManager.getInstance().isUnlockByCfgId(feature);

/** Red dots of the carrier: something can be raised, activated or put to use at once. */
export class carrierRmHelper {
  static registerReminder(): void {
    commanderHelper.registerReminder();
    // The result of reinforceHelper.registerReminder serves as the state of the dot, and it is
    // asked for only once the robots are unlocked.
    ReminderProxy.registerCommand(
      Kind.CarrierReinforce,
      () => isOpen(Feature.robots) && reinforceHelper.registerReminder(),
    );
    // some also passes the index, so a second parameter added to hasShipWork would receive it.
    ReminderProxy.registerCommand(Kind.CarrierUnLockScience, () => ships().some(carrierRmHelper.hasShipWork));
    ReminderProxy.registerCommand(Kind.CarrierUnLockSingleScience, (ship) => carrierRmHelper.hasShipWork(Number(ship)));
    // Skill ids are compared strictly further down, so the argument has to become a number first.
    ReminderProxy.registerCommand(Kind.CarrierActiveOrSetingSkillSingle, (skill) =>
      carrierRmHelper.hasSkillWork(Number(skill)),
    );
    ReminderProxy.registerCommand(Kind.CarrierUseSingleSkill, (skill) => carrierRmHelper.canUse(Number(skill)));
    ReminderProxy.registerCommand(
      Kind.CarrierTacticsPage,
      () => isOpen(Feature.tactics) && tactics().some(carrierRmHelper.hasTacticsWork),
    );
    ReminderProxy.registerCommand(Kind.CarrierTacticsSingle, (id) => carrierRmHelper.canActivate(Number(id)));
    ReminderProxy.registerCommand(Kind.CarrierUpgradeTacticsSingle, (id) => carrierRmHelper.canRaise(Number(id)));
    ReminderProxy.registerCommand(Kind.CarrierSetingTacticsSingle, (id) => carrierRmHelper.waitsForTeam(Number(id)));
    ReminderProxy.registerCommand(Kind.CarrierCaptainUpgrade, carrierRmHelper.canPromote);
    ReminderProxy.registerCommand(Kind.CarrierUpgrade, carrierRmHelper.canTrain);
  }

  // ---- ships

  private static hasShipWork(ship: number): boolean {
    // Until the ship has an entry in techMap only its opening cost counts; from then on its skills
    // decide.
    const row = rules().tech(ship);
    if (!store().getCarrierInfo().techMap?.[ship]) return isPaid(row?.cost);
    return (row?.skills ?? []).some(carrierRmHelper.hasSkillWork);
  }

  private static hasSkillWork(id: number): boolean {
    const tech = rules().techOfSkill(id, store().getCarrierInfo().techMap);
    if (!tech) return false;
    // An active skill has work only while it isn't set for battle. An inactive one needs both the
    // captain's rank and the cost.
    if (activeSkills(tech).includes(id)) return carrierRmHelper.canUse(id);
    const skill = rules().skill(id);
    return rules().isSkillOpen(id, store().getStep()) && isPaid(skill?.cost);
  }

  /** Active, but not set for battle. */
  private static canUse(id: number): boolean {
    const tech = rules().techOfSkill(id, store().getCarrierInfo().techMap);
    const isUsed = Object.values(tech?.useSkillMap ?? {}).some((used) => used.id === id);
    return activeSkills(tech).includes(id) && !isUsed;
  }

  // ---- tactics

  private static hasTacticsWork(id: number): boolean {
    return carrierRmHelper.canActivate(id) || carrierRmHelper.canRaise(id);
  }

  private static canActivate(id: number): boolean {
    return !store().isUnlockTactics(id) && isPaid(AppMain.Invoke.Config.getRowAttr('tactics', 'id', id, 'cost') ?? []);
  }

  private static canRaise(id: number): boolean {
    // The row is looked up by the present level, so its cost is the price of leaving that level.
    // Without a row or a cost there is no dot.
    return isPaid(rules().tacticsLevel(id, store().getTacticsLevel(id))?.cost);
  }

  /** Activated, while the main team goes without any. */
  private static waitsForTeam(id: number): boolean {
    // Only the first saved team counts. While it has no tactic, this holds for every activated
    // tactic at once.
    const [team] = netBattleHelper.getSaveMainBattleTeamList();
    return store().isUnlockTactics(id) && Boolean(team) && !team?.tacticsType;
  }

  // ---- captain

  private static canPromote(): boolean {
    const { Carrier, userData } = AppMain.Invoke;
    const step = store().getStep();
    const level = userData.getUserInfo().level ?? 1;
    return level >= Carrier.GetDatasByStepLimitLv(step) && isPaid(Carrier.GetDatasByStepCostItems(step));
  }

  /** All the way to the next level. */
  private static canTrain(): boolean {
    // With 10 lessons in the row and 4 taken, the bag must cover the cost 6 times over. A level
    // without a row gives no dot.
    const { level = 1, lessons = 0 } = store().getCarrierInfo();
    const row = rules().training(level);
    return isPaid(row?.cost, (row?.lessons ?? 0) - lessons);
  }
}
