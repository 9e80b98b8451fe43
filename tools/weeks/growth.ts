/*
 * Picks a team from the units that a player owns and spends materials on their stars, equipment
 * and levels. `chooseTeam` writes `one.team` and `one.raised`, and the other steps go by these two
 * lists, so it has to run first. Each granted request replaces `one.record`; therefore the steps
 * look units up again by alias instead of holding on to them. The loops here have no count of
 * their own and end when the server grants nothing more.
 */
import { maxBy, orderBy, range, sortBy, uniqBy } from 'es-toolkit';
import { baseStarOf, campOf, cast, DEFENCE } from '../../content/cast';
import { tables } from '../../content/index';
import { calculatorFor } from '../../server/units/calculator';
import { growthRulesFor } from '../../server/units/ownedUnits';
import { BATTLE_MODE, BATTLE_SCENE } from '../../src/battle/BattleGNS';
import type { HeroData } from '../../src/net/protocol';
import type { Regular } from './Regular';

const teamSize = 6;
/**
 * From the id of a kind of unit to its job, which decides the order in the team and which
 * equipment fits.
 */
const jobs = new Map(cast.map(({ id: unit, job }) => [unit, job]));

/** Spends what there is on the six best units. */
export async function grow(one: Regular): Promise<void> {
  // The team is needed before stars are raised, as its members come first and are never used as
  // material. It is chosen again afterwards because new stars change what units are worth.
  // Resetting comes before levels, so that what it gives back can be spent on them.
  await chooseTeam(one);
  while (await raiseStar(one));
  await chooseTeam(one);
  await dress(one);
  if (one.isThorough) await resetOthers(one);
  await raiseLevels(one);
}

const unitsOf = ({ record }: Regular): HeroData[] => Object.values(record.bag.heroMap);
/**
 * At most two, those with most stars and then the highest level. With fewer robots the list is
 * shorter or empty.
 */
export const bestRobots = ({ record }: Regular) =>
  orderBy(Object.values(record.bag.reinforceMap), ['star', 'level'], ['desc', 'desc']).slice(0, 2);

/** Who would be worth most at the same level; who is in the team stays, unless somebody clearly better comes. */
async function chooseTeam(one: Regular): Promise<void> {
  // Levels, equipment, chips and pilot are made equal for the comparison only; these copies are
  // never sent. Otherwise units already raised would win because of what was spent on them.
  const calculator = calculatorFor(one.player);
  const alike = { level: 60, steps: 5, syncLevel: 0, wearEquipMap: {}, wearChipMap: {}, pilotIdAlias: '' } as const;
  // A member worth 1000 counts as 1080, so a newcomer with 1050 stays out and one with 1100 goes
  // ahead. Without this, small differences would move the spending from unit to unit.
  const worth = (unit: HeroData) =>
    calculator.update({ ...unit, ...alike }).combat! * (one.team.includes(unit.idAlias) ? 1.08 : 1);
  // `uniqBy` keeps the first of each id, which after sorting is the most valuable copy. So no kind
  // of unit is in the team twice.
  const best = uniqBy(orderBy(unitsOf(one), [worth], ['desc']), (unit) => unit.id);
  one.raised = best.slice(0, one.isThorough ? teamSize : teamSize + 2).map(({ idAlias }) => idAlias);
  // False sorts before true, so defenders stand in front; within both groups the order by worth
  // remains. The first of the team is thus a defender if there is one, and not necessarily the
  // most valuable unit.
  const six = sortBy(best.slice(0, teamSize), [(unit) => jobs.get(unit.id) !== DEFENCE]);
  one.team = six.map(({ idAlias }) => idAlias);
  // The tactics with the highest level, or type 1 while there are none.
  const { id: tacticsType = 1 } = maxBy(one.record.user.shipData?.tacticsList ?? [], ({ level }) => level) ?? {};
  const reinforceIdList = bestRobots(one).map((robot) => robot.id!);
  const list = [{ heroIdAliasList: one.team, formationId: 1, techId: 1, tacticsType, reinforceIdList }];
  for (const scene of [BATTLE_SCENE.MAIN, BATTLE_SCENE.PVE_RIFT]) {
    await one.ask('game.currencyHandler.setBattleData', { scene, mode: BATTLE_MODE.ATTACK, list }, 0);
  }
}

/** What was spent on those who have left the team comes back. */
async function resetOthers(one: Regular): Promise<void> {
  for (const { idAlias: heroId, level, syncLevel } of unitsOf(one)) {
    // Units in the sync centre are passed over here; `raiseLevels` takes them out later, so they
    // can be reset on the next visit at the earliest.
    if (one.raised.includes(heroId) || level === 1 || syncLevel) continue;
    const reset = (isFree: boolean) => one.ask('game.assemblyCenterHandler.resetLevel', { heroId, isFree });
    // The free way is tried first. If it is refused, only units above level 30 are reset the other
    // way; one at 30 stays as it is.
    if (!(await reset(true)) && level > 30) await reset(false);
  }
}

/** Five units set the level of the sync centre: there the others follow them. The lowest is raised first. */
async function raiseLevels(one: Regular): Promise<void> {
  // Units for which the server has refused every way to rise. Without this set the loop below
  // would pick the same lowest unit forever.
  const stuck = new Set<string>();
  // Looks into the current record at each call, since placing and raising change who is outside
  // the centre and who is lowest.
  const unsynced = () => {
    const units = one.raised.map((alias) => one.record.bag.heroMap[alias]).filter(({ syncLevel }) => !syncLevel);
    return orderBy(units, ['level'], ['asc']);
  };
  // Makes room first: whoever is no longer raised gives up the place in the centre.
  for (const { idAlias: heroId, syncLevel } of unitsOf(one)) {
    if (syncLevel && !one.raised.includes(heroId)) await one.ask('game.syncHandler.removeHero', { heroId });
  }
  // Five units hold up the centre until its limit is broken; then all of them rise in it.
  const { breach, slots = [] } = one.record.user.heroSyncData ?? {};
  // With six raised units outside and no breach, the lowest has five others and is placed; then
  // only four others would remain, so it stops. With eight, three can go in. After the breach none
  // has to stay outside.
  const standing = breach ? 0 : 5;
  for (const pos of range(1, slots.length + 1)) {
    const [lowest, ...others] = unsynced();
    if (lowest && others.length >= standing)
      await one.ask('game.syncHandler.placeHero', { heroId: lowest.idAlias, pos });
  }
  const next = () => unsynced().find(({ idAlias }) => !stuck.has(idAlias));
  for (let unit = next(); unit; unit = next()) {
    const heroId = unit.idAlias;
    const raise = (addLevel: number) => one.ask('game.heroHandler.heroUpLevel', { heroId, addLevel });
    // Nine levels at once save requests; if that is refused, a single level is tried, and then the
    // step that may hold the unit back. After a success the lowest is sought again, so the units
    // rise together.
    const isRaised = (await raise(9)) || (await raise(1)) || (await one.ask('game.heroHandler.heroSteps', { heroId }));
    if (!isRaised) stuck.add(heroId);
  }
  // The centre comes last, when the units outside it have their new levels. Slots opened here, and
  // places freed by a breach now, are filled only on the next call, because placing is already
  // over.
  await one.repeat('game.syncHandler.upLink', {});
  await one.ask('game.syncHandler.breach', {});
  await one.repeat('game.syncHandler.openSlot', {});
  await one.repeat('game.syncHandler.upLevel', {});
}

/** Of the team before others, which are raised to be its material or, some day, part of it. */
async function raiseStar(one: Regular): Promise<boolean> {
  const rules = growthRulesFor(one.player);
  const isOwn = ({ idAlias }: HeroData) => one.team.includes(idAlias);
  // Material comes from outside the team only, and those with the lowest base star are used up
  // first.
  const free = unitsOf(one).filter((unit) => rules.isFree(unit) && !isOwn(unit));
  const spare = sortBy(free, [({ id: unit }) => baseStarOf(unit)]);
  // The team leads, as true sorts first when descending, and within each group those with most
  // stars.
  for (const unit of orderBy(unitsOf(one), [isOwn, 'star'], ['desc', 'desc'])) {
    if (!rules.mayStarUp(unit) || !(isOwn(unit) || unit.star === 4 || one.isThorough)) continue;
    const { need1, need2, need3 } = rules.starNeeds(unit.id, unit.star);
    // Comparing objects works because both lists come from the same record, which stays in place
    // until a request is granted.
    const others = spare.filter((other) => other !== unit);
    const copies = need1.flatMap(({ id: type, star, num }) =>
      others.filter((other) => other.id === type && other.star === star).slice(0, num),
    );
    const [{ camp, star, num }] = need2;
    // Copies already chosen are left out, so that no unit pays twice. Either list may turn out too
    // short, which is why `fitsStarUp` is asked before anything is sent.
    const kin = others.filter((other) => !copies.includes(other) && other.star === star && campOf(other.id) === camp);
    const cost1 = copies.map(({ idAlias }) => idAlias);
    const cost2 = kin.slice(0, num).map(({ idAlias }) => idAlias);
    if (!rules.canPay(need3) || !rules.fitsStarUp(unit, cost1, cost2)) continue;
    const costs = [{ heroId: unit.idAlias, cost1, cost2 }];
    // Stops after one success, because the units paid are gone and the lists above are out of
    // date; `grow` calls again until this gives false.
    if (await one.ask('game.heroHandler.heroUpStar', { costs }, 5)) return true;
  }
  return false;
}

/** The best equipment in every place. */
async function dress(one: Regular): Promise<void> {
  for (const heroId of one.team) {
    // Read again for each unit, since the one before may just have taken pieces.
    const { heroMap, equipMap } = one.record.bag;
    // Pieces of other team members are out of reach, so the team doesn't undress itself in turn.
    // Those in front choose first among the rest.
    const isFree = (wearer: string) => wearer === heroId || !one.team.includes(wearer);
    // An empty list drops a piece and an object keeps it, now with the place taken from its item
    // row.
    const pieces = Object.values(equipMap).flatMap((piece) => {
      const { job, pos } = tables.item.find((row) => row.id === piece.id)!;
      return isFree(piece.toHeroIdAlias) && job === jobs.get(heroMap[heroId].id) ? { ...piece, pos } : [];
    });
    // Sorted best first, so `uniqBy` leaves the best piece for each place.
    const best = uniqBy(orderBy(pieces, ['star', 'strong'], ['desc', 'desc']), ({ pos }) => pos);
    // Only changes are sent: if three of four chosen pieces are already on this unit, one alias
    // remains, and if all are, nothing is asked.
    const equipIds = best.filter(({ toHeroIdAlias }) => toHeroIdAlias !== heroId).map(({ idAlias }) => idAlias);
    if (equipIds.length) await one.ask('game.heroHandler.wearEquip', { heroId, opType: 0, equipIds }, 1);
  }
}
