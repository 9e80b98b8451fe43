/*
 * Answers whether the red dots about growing units should light. A table pairs each kind of dot
 * with a function, and registerReminder hands them all to ReminderProxy, which calls them with the
 * parameter of the dot. Small tests of a single unit are wrapped by inMainTeam, ofUnit or atPlace,
 * which find the unit that the parameter names. The stores and rules are read when a dot is
 * counted, so nothing is cached here.
 */
import { ReminderProfessionType as Kind } from '../data/reminders/ReminderProfessionType';
import { type ReminderCount, ReminderProxy } from '../data/reminders/ReminderProxy';
import { Feature } from '../data/unlocks/Feature';
import { UnlockManager } from '../data/unlocks/UnlockManager';
import { levelCapOf } from '../equipment/forge/strengthening';
import { unitsOf } from '../formation/lineups';
import { netBattleHelper } from '../formation/netBattleHelper';
import { AppMain } from '../foundation/AppMain';
import { rowsOf, settingsOf } from '../foundation/config/Tables';
import { bestEquip, hasBetterChip, hasBetterEquip } from './bestGear';
import { cardHelper } from './cardHelper';
import { effectiveLevel, type HeroRecord } from './power/HeroCalculator';

/** A place of a unit; `isAllHero` asks also for units outside of the main team. */
interface PlaceQuestion {
  heroIdAlias: string;
  pos: number;
  isAllHero?: boolean;
}

/**
 * A question about one unit, without regard to which team it is in; the wrappers below add that.
 */
type Test = (hero: HeroRecord) => boolean;

/** Red dots of growing units. Most of them light for the main team alone: nobody raises everyone. */
export class cardRedManager {
  static registerReminder(): void {
    for (const [kind, count] of counts) ReminderProxy.registerCommand(kind, count);
  }
}

const canLevelUp: Test = (hero) => cardHelper.rules().canLevelUp(hero);
const canStepUp: Test = (hero) => cardHelper.rules().canStepUp(hero);
/**
 * Leaves countLocked out, while the dots for a whole group pass true through canAnyStarUp.
 */
const canStarUp: Test = (hero) => cardHelper.rules().canStarUp(hero);
const hasChip: Test = (hero) => hasBetterChip(hero, 0) || hasBetterChip(hero, 1);

/**
 * Built while the module loads. The tests above are constants and have to stand before this table;
 * the wrappers below are function declarations and can be used early.
 */
const counts: [Kind, ReminderCount][] = [
  [Kind.MainHeroLevelUp, () => mainTeam().some(canLevelUp)],
  [Kind.MainHeroLevelUpByHeroIdAlias, inMainTeam(canLevelUp)],
  [Kind.MainHeroStepUp, () => mainTeam().some(canStepUp)],
  [Kind.MainHeroStepUpByHeroIdAlias, inMainTeam(canStepUp)],
  [Kind.MainHeroStarUp, () => canAnyStarUp(mainTeam(), true)],
  [Kind.MainHeroStarUpByHeroIdAlias, inMainTeam(canStarUp)],
  [Kind.MainHeroEquip, () => mainTeam().some(hasBetterEquip)],
  [Kind.MainHeroEquipByHeroIdAlias, inMainTeam(hasBetterEquip)],
  [Kind.MainHeroEquipByHeroIdAliasAndPos, atPlace((hero, pos) => hasIdleEquip(hero, pos))],
  [Kind.MainHeroChip, () => mainTeam().some(hasChip)],
  [Kind.MainHeroChipByHeroIdAlias, inMainTeam(hasChip)],
  [Kind.MainHeroChipByHeroIdAliasAndPos, atPlace(hasBetterChip)],
  [Kind.MainHeroEquipByHeroIdAliasCostItem, (asked) => Boolean(asked) && canStrengthen(asked as PlaceQuestion)],
  [Kind.MainHeroByHeroIdAliasHeroData, hasTrainingItem],
  [Kind.AddPilotByMainHero, () => hasIdlePilot() && mainTeam().some((hero) => !hero.pilotIdAlias)],
  [Kind.AddPilotByMainHeroIdAlias, inMainTeam(canTakePilot)],
  [Kind.AddPilotByMainAllHeroIdAlias, ofUnit(canTakePilot)],
  [Kind.MainHeroOneKeyUpStar, canRaiseAtOnce],
  [Kind.MainHeroStarUpByAllHeroIdAlias, () => canAnyStarUp(AppMain.Invoke.heroData.getDatas(true), true)],
  [Kind.MainHeroStarUpBySingleHeroIdAlias, ofUnit(canStarUp)],
];

/** The first team of the saved main lineup. */
function mainTeam(): HeroRecord[] {
  const units = AppMain.Invoke.heroData.getMap(true);
  // A key in the lineup without a unit in the store is dropped, so the tests get real units only.
  return unitsOf(netBattleHelper.getSaveMainBattleTeamList()[0]).flatMap((idAlias) => units[idAlias] ?? []);
}

function ofUnit(test: Test): ReminderCount {
  return (idAlias) => {
    // A dot asked without a key looks up an empty one, and without a unit there the answer is
    // false.
    const hero = AppMain.Invoke.heroData.getMap(true)[String(idAlias ?? '')];
    return hero !== undefined && test(hero);
  };
}

function inMainTeam(test: Test): ReminderCount {
  // The test runs only for the unit asked about; one outside the main team gives false whatever it
  // could do.
  return (idAlias) => mainTeam().some((hero) => hero.idAlias === idAlias && test(hero));
}

function atPlace(test: (hero: HeroRecord, pos: number) => boolean): ReminderCount {
  return (asked) => {
    if (!asked) return 0;
    const { heroIdAlias, pos, isAllHero } = asked as PlaceQuestion;
    // The flag picks the wrapper, the place is bound into a test of one unit, and the result is
    // called at once with the key.
    return (isAllHero ? ofUnit : inMainTeam)((hero) => test(hero, pos))(heroIdAlias);
  };
}

function hasIdleEquip(hero: HeroRecord, pos: number): boolean {
  const best = bestEquip(hero, pos);
  // bestEquip falls back on the worn piece, which names its wearer. Only an idle piece is news, so
  // the dot goes out once the best one is put on.
  return best !== null && !best.toHeroIdAlias;
}

/** One look at the stores serves all of the units. */
function canAnyStarUp(units: HeroRecord[], countLocked: boolean): boolean {
  const rules = cardHelper.rules();
  return units.some((hero) => rules.canStarUp(hero, countLocked));
}

function canRaiseAtOnce(): boolean {
  const rules = cardHelper.rules();
  return AppMain.Invoke.heroData.getDatas(true).some((hero) => {
    // Only units with exactly 4 stars are raised together.
    if (hero.star !== 4) return false;
    const { need1, need2, need3 } = rules.starNeeds(hero.id, 4);
    // A unit with three empty lists of needs has nothing to hand in, so it doesn't light the dot.
    return need1.length + need2.length + need3.length > 0 && rules.canStarUp(hero);
  });
}

/** The worn piece can still be strengthened, and there is something to do it with. */
function canStrengthen({ heroIdAlias, pos }: PlaceQuestion): boolean {
  const { Bag, Config, equipData, heroData } = AppMain.Invoke;
  const worn = heroData.getHeroWearEquipInfo(heroData.getMap(true)[heroIdAlias], pos);
  const equip = equipData.getMap(true)[worn?.idAlias ?? ''];
  // An empty place or a piece at its level cap gives no dot, whatever is in the bag.
  if (!equip || equip.strong >= levelCapOf(Config, equip.id)) return false;
  const pairs = Config.getRowAttr('equip_config', 'id', 1, 'cost') ?? [];
  // The list is flat, with item ids at even positions: of [a, 5, b, 3] only a and b are looked up.
  // One of either is enough; the amounts are not compared.
  return pairs.some((itemId, index) => index % 2 === 0 && Bag.getPropertyCount(itemId) > 0);
}

/**
 * Doesn't look at the unit at all: any one training item in the bag lights the dot for everyone.
 */
function hasTrainingItem(): boolean {
  const { Bag, Config } = AppMain.Invoke;
  return rowsOf(Config, 'heroDataItem').some((row) => Bag.getPropertyCount(row.item_id) > 0);
}

function hasIdlePilot(): boolean {
  // While pilots are locked, idle ones don't count, which also keeps both dots about adding a
  // pilot dark.
  if (!UnlockManager.getInstance().isUnlockByCfgId(Feature.pilots)) return false;
  return AppMain.Invoke.pilotData.getDatas(true).some((pilot) => !pilot.heroIdAlias);
}

function canTakePilot(hero: HeroRecord): boolean {
  const [openLevel] = settingsOf(AppMain.Invoke.Config, 'public').heroPilotOpenLev;
  // Uses the effective level, so a synced unit can qualify by its level in the sync centre. The
  // search through the pilots comes last, after the cheap checks.
  return !hero.pilotIdAlias && effectiveLevel(hero) >= openLevel && hasIdlePilot();
}
