/*
 * Handles the player's requests to level, step and star up units, lock them, dress them and
 * enlarge the room for them. A growth request finds the owned unit, asks the rules that
 * growthRulesFor gives for this player, takes the cost, notes it on the unit through notePaid and
 * only then raises the number. A star also uses up other units, and what useUp hands back for them
 * becomes the reply's rewards. Wearing keeps two records in step: the unit's wearEquipMap and the
 * piece's toHeroIdAlias.
 */
import { DIAMOND, starredUnit } from '../../content/itemIds';
import { bagMax } from '../../content/tables/item';
import { LEVEL_UPS, STARS } from '../../content/taskTypes';
import type { HeroData, ItemEntry, Message } from '../../src/net/protocol';
import { notePaid } from '../../src/units/growth/paid';
import { did } from '../activity/taskProgress';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { give, itemRow, take } from '../rules/inventory';
import { noteStar } from '../rules/things';
import { growthRulesFor, layDown, ownedUnit, unitTypeOf, useUp } from './ownedUnits';

const ROOMS_AT_ONCE = 5;
const setting = (name: string) => bagMax.find((row) => row.name === name)!.num;

/** How units grow, what they wear, and the room that they stand in. */
export const units = feature({
  'game.heroHandler.heroUpLevel': (player, { heroId, addLevel }) => {
    const unit = ownedUnit(player, heroId);
    const rules = growthRulesFor(player);
    if (addLevel < 1) throw refuse(Code.notUsable);
    for (let gained = 0; gained < addLevel; gained++) {
      // Read anew in each round, as unit.level has risen: three levels from 10 pay the costs of
      // 10, 11 and 12 and end at 13. An empty cost means that there is no further level.
      const cost = rules.levelCost(unit.level);
      if (!rules.mayLevelUp(unit) || !cost.length) throw refuse(Code.atItsLimit);
      take(player, cost);
      notePaid(unit, 'levels', cost);
      unit.level++;
    }
    did(player, LEVEL_UPS, addLevel);
    return {};
  },

  'game.heroHandler.heroSteps': (player, { heroId }) => {
    const unit = ownedUnit(player, heroId);
    const rules = growthRulesFor(player);
    if (!rules.mayStepUp(unit)) throw refuse(Code.atItsLimit);
    const cost = rules.stepCost(unit.steps);
    take(player, cost);
    notePaid(unit, 'levels', cost);
    unit.steps++;
    unit.level++;
    did(player, LEVEL_UPS);
    return {};
  },

  'game.heroHandler.heroUpStar': (player, { costs }) => {
    const spent = costs.flatMap((cost) => raiseStar(player, cost));
    return { rewards: give(player, spent) };
  },

  'game.heroHandler.lockHero': (player, { heroId }) => {
    const unit = ownedUnit(player, heroId);
    unit.lock = unit.lock ? 0 : 1;
    return {};
  },

  'game.heroHandler.wearEquip': (player, { heroId, opType, equipIds }) => {
    const unit = ownedUnit(player, heroId);
    for (const idAlias of equipIds) {
      if (!Object.hasOwn(player.bag.equipMap, idAlias)) throw refuse(Code.notOwned);
      // Only 0 puts on; any other opType takes off, and a piece that this unit doesn't wear is
      // skipped without a refusal.
      if (opType === 0) wear(player, heroId, idAlias);
      else if (unit.wearEquipMap[idAlias]) takeOff(player, idAlias);
    }
    return {};
  },

  'game.bagHandler.addHeroBag': (player) => {
    const { bag } = player;
    if (bag.heroBagNum >= setting('hero_bag_max')) throw refuse(Code.atItsLimit);
    take(player, [{ id: DIAMOND, num: setting('hero_bag_price') }]);
    // With a maximum of 100, 98 places become 100 and not 103, at the full price.
    bag.heroBagNum = Math.min(bag.heroBagNum + ROOMS_AT_ONCE, setting('hero_bag_max'));
    return { heroBagNum: bag.heroBagNum };
  },
});

type StarCost = Message<'game.heroHandler.heroUpStar'>['costs'][number];

function raiseStar(player: Player, { heroId, cost1, cost2 }: StarCost) {
  const unit = ownedUnit(player, heroId);
  const rules = growthRulesFor(player);
  if (!rules.mayStarUp(unit)) throw refuse(Code.atItsLimit);
  if (!rules.fitsStarUp(unit, cost1, cost2)) throw refuse(Code.unitsChanged);
  const { need3 } = rules.starNeeds(unit.id, unit.star);
  const standIns = rules.substitutesIn(cost2);
  const used = [...cost1, ...cost2.filter((one) => typeof one === 'string')];
  notePaid(unit, 'stars', need3);
  // Must precede useUp: ownedUnit looks each unit up among those the player has, and asItem needs
  // its star.
  notePaid(unit, 'units', [...standIns, ...used.map((idAlias) => asItem(ownedUnit(player, idAlias)))]);
  take(player, [...need3, ...standIns]);
  const spent = useUp(player, used);
  unit.star++;
  did(player, STARS);
  noteStar(player, unit.id, unit.star);
  return spent;
}

/** The item that gives such a unit again. */
function asItem(unit: HeroData): ItemEntry {
  const { id, star } = unit;
  // A unit at its type's own star is its plain id; if that star is 3, one at 5 becomes
  // starredUnit(id, 5).
  return { id: star === unitTypeOf(unit).star ? id : starredUnit(id, star), num: 1 };
}

/** Puts a piece into its place, which whatever was there leaves; so does the piece the unit that wore it. */
function wear(player: Player, heroId: string, idAlias: string): void {
  const unit = ownedUnit(player, heroId);
  const equip = player.bag.equipMap[idAlias];
  const { job, pos } = itemRow(equip.id);
  if (job !== unitTypeOf(unit).job) throw refuse(Code.notUsable);
  // Frees the piece from its earlier wearer, if it has one; as this ends in layDown, isWear and
  // toHeroIdAlias are set after it.
  takeOff(player, idAlias);
  for (const worn of Object.values(unit.wearEquipMap)) if (worn.pos === pos) takeOff(player, worn.idAlias);
  unit.wearEquipMap[idAlias] = { idAlias, pos, id: equip.id };
  equip.isWear = 1;
  equip.toHeroIdAlias = heroId;
}

function takeOff({ bag }: Player, idAlias: string): void {
  const equip = bag.equipMap[idAlias];
  const wearer = bag.heroMap[equip.toHeroIdAlias];
  if (wearer) delete wearer.wearEquipMap[idAlias];
  layDown(equip);
}
