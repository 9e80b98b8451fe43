/*
 * Spends a player's time and goods on the station, equipment, chips, pilots, robots, carrier and
 * account, by sending the requests that a client would send. Each step reads `one.record`,
 * decides, and asks; a granted request replaces that record, so what was read before it can be out
 * of date. A refused one mostly just ends a row of repeats or is passed over. The team has to be
 * chosen before, as `grow` does: several steps go through `one.team`, and `account` looks up its
 * first unit without a check.
 */
import { chunk, groupBy, minBy, orderBy, partition, range } from 'es-toolkit';
import { tables } from '../../content/index';
import * as id from '../../content/itemIds';
import { items } from '../../content/rows';
import { configTables } from '../../server/rules/tables';
import { chipPower, equipPower } from '../../src/equipment/powerScore';
import type { ChipData, EquipData } from '../../src/net/protocol';
import { bestRobots } from './growth';
import { idsOf, type Regular } from './Regular';

/** The recipe that refines alloy. */
const finerAlloy = 5;

/** Everything beside levels and stars that makes a team stronger. */
export async function lookAfter(one: Regular): Promise<void> {
  // One after the other, because they share the record, the goods and the seconds left; what comes
  // first has first call on them.
  for (const care of [station, strengthen, chips, pilots, robots, carrier, account]) await care(one);
  // Last, since it rolls for what the team wears, and `chips` has just changed that.
  if (one.isThorough) await recast(one);
}

/**
 * Takes the player first and gives a test for pieces and chips alike. The team is read when the
 * test is made, not when it is used.
 */
const isWorn =
  ({ team }: Regular) =>
  ({ toHeroIdAlias }: { toHeroIdAlias: string }) =>
    team.includes(toHeroIdAlias);

/** Those with most stars help in the station: first where combat data is made. */
async function station(one: Regular): Promise<void> {
  // All facilities are emptied before the first is filled, so that nobody is still posted in one
  // when chosen for another.
  const facilities = idsOf(tables.station_facility);
  for (const { id: facility } of facilities) {
    await one.ask('game.workShopHandler.setHeroes', { id: facility, heroIds: [] }, 0);
  }
  // `splice` below takes units off the front of this list, so nobody is posted twice. With 3 and 2
  // places, the first facility gets units 1 to 3 and the second 4 and 5; once the list is used up,
  // the rest get an empty one.
  const best = orderBy(Object.values(one.record.bag.heroMap), ['star'], ['desc']).map(({ idAlias }) => idAlias);
  for (const { id: facility } of facilities) {
    // A facility that isn't on record counts as level 1. Levels begin at 1 and rows at 0, so level
    // 3 is found at index 2.
    const { level = 1 } = one.record.user.workShopData?.facilities?.[facility] ?? {};
    const { places } = tables.station_facility_level[level - 1];
    await one.ask('game.workShopHandler.setHeroes', { id: facility, heroIds: best.splice(0, places) });
  }
}

/** Feeds what is left over of equipment, and oil: to all pieces alike, or to the best one. */
async function strengthen(one: Regular): Promise<void> {
  // A function, because each meal changes the pieces: it splits those of the team from the others
  // in the record as it is now.
  const pieces = () => partition(Object.values(one.record.bag.equipMap), isWorn(one));
  // Pieces that units outside the team wear are in the second half too, so `isWear` has to keep
  // them out. Who isn't thorough also saves those of four stars and more.
  const spare = pieces()[1].filter(({ isWear, star }) => !isWear && (one.isThorough || star < 4));
  const meals = chunk(spare, 5).map((few) => few.map(({ idAlias }) => ({ id: idAlias, num: 1 })));
  // Only whole portions count: 45 of the ordinary oil make two meals of 20, and 5 are left.
  for (const { id: oil, num } of items([id.FINE_OIL, 2], [id.OIL, 20])) {
    meals.push(...range(Math.floor(one.has(oil) / num)).map(() => [{ id: `${oil}`, num }]));
  }
  // The meals were fixed beforehand, but who eats is decided anew for each. A piece is finished at
  // four levels per star, so one of 5 stars at 20. Once the whole team's pieces are finished, the
  // remaining meals are skipped.
  for (const cost of meals) {
    const unfinished = pieces()[0].filter(({ star, strong }) => strong < star * 4);
    // Evenly means that each star is worth three levels of lead: 5 stars at level 10 give -5, 4
    // stars at level 8 give -4, so the first is fed. The other way feeds the piece with most stars
    // until it is finished.
    const next = one.isThorough
      ? minBy(unfinished, ({ star, strong }) => strong - 3 * star)
      : orderBy(unfinished, ['star', 'strong'], ['desc', 'desc'])[0];
    if (next) await one.ask('game.equipHandler.strong', { equipId: next.idAlias, cost }, 1);
  }
}

async function chips(one: Regular): Promise<void> {
  // Worn chips go into a group of their own, which the next line replaces by an empty one, so that
  // none of them is merged.
  const alike = groupBy(Object.values(one.record.bag.chipMap), ({ id: chip, isWear }) => (isWear ? 'worn' : chip));
  const fives = Object.values({ ...alike, worn: [] }).flatMap((few) => chunk(few, 5));
  // Twelve alike make chunks of 5, 5 and 2; the incomplete one is kept.
  for (const five of fives) {
    if (five.length === 5) await one.ask('game.chipHandler.merge', { chipIds: five.map(({ idAlias }) => idAlias) });
  }
  // Read after merging, so that new chips count. They are ranked by the last digit of their id,
  // and worn ones take part, so a chip can pass from one unit to another.
  const best = orderBy(Object.values(one.record.bag.chipMap), [({ id: chip }) => chip % 10], ['desc']);
  for (const [index, heroId] of one.team.entries()) {
    // The unit at index 2 gets the chips at 4 and 5, in places 0 and 1. When chips run short, the
    // last units of the team get one or none.
    const pair = best.slice(index * 2, index * 2 + 2).map(({ idAlias }, pos) => ({ chipId: idAlias, pos }));
    if (pair.length) await one.ask('game.chipHandler.wear', { heroId, opType: 0, chips: pair }, 1);
  }
}

/** Each piece and chip of the team once; what comes out better is kept. */
async function recast(one: Regular): Promise<void> {
  const { equipMap, chipMap, heroMap } = one.record.bag;
  // The id of the wearer's kind of unit, not its alias. It only works for what somebody in
  // `heroMap` wears, which the filter by team sees to.
  const typeOf = ({ toHeroIdAlias }: EquipData | ChipData) => heroMap[toHeroIdAlias].id;
  for (const piece of Object.values(equipMap).filter(isWorn(one))) {
    const ask = { equipAlias: piece.idAlias, isLock: false };
    // If the request is refused, both lists are empty and the comparison is with a bare piece; it
    // is saved only if that scores higher.
    const { reloadAttr = [], reloadSkill = [] } = (await one.ask('game.equipHandler.reloadEquip', ask)) ?? {};
    const fresh = { ...piece, randomAttr: reloadAttr, skill: reloadSkill };
    // Both are scored for the same wearer, so only the roll makes a difference. A tie keeps the
    // old one.
    const [now, then] = [piece, fresh].map((some) => equipPower(configTables, some, [], typeOf(piece)));
    if (then > now) await one.ask('game.equipHandler.reloadEquipSave', ask);
  }
  for (const chip of Object.values(chipMap).filter(isWorn(one))) {
    const ask = { chipId: chip.idAlias };
    if (!(await one.ask('game.chipHandler.reload', ask))) continue;
    // Unlike that of equipment, the roll isn't taken from the reply but from the record, which
    // `ask` has just fetched again.
    const { reloadAttr: attr, reloadSkill: skill } = one.record.bag.chipMap[chip.idAlias];
    const [now, then] = [chip, { ...chip, attr, skill }].map((some) => chipPower(configTables, some, typeOf(chip)));
    if (then > now) await one.ask('game.chipHandler.reloadSave', ask);
  }
}

async function pilots(one: Regular): Promise<void> {
  await one.repeat('game.pilotHandler.pilotUnlock', ...idsOf(tables.pilot));
  // Read after unlocking, so that new pilots are among them. The first pilot goes to the first
  // unit and so on; units beyond the number of pilots get none.
  const crew = Object.keys(one.record.bag.pilotMap).map((pilotIdAlias) => ({ pilotIdAlias }));
  for (const [index, heroIdAlias] of one.team.entries()) {
    if (crew[index]) await one.ask('game.pilotHandler.entryHero', { heroIdAlias, ...crew[index] });
  }
  await one.repeat('game.pilotHandler.upgradeStar', ...crew);
  await one.repeat('game.pilotHandler.upgradeLevel', ...crew);
}

async function robots(one: Regular): Promise<void> {
  await one.repeat('game.reinforceHandler.createRobot', ...idsOf(tables.reinforce_robot_make));
  // Chosen after building, so a new robot can be one of the two. The first is raised until the
  // server refuses, and only then the second.
  const pair = bestRobots(one).map((robot) => ({ id: robot.id! }));
  await one.repeat('game.reinforceHandler.upStar', ...pair);
  await one.repeat('game.reinforceHandler.upLevel', ...pair);
}

async function carrier(one: Regular): Promise<void> {
  // The stock is checked before each batch of five, not after it, so 1000 is the point to stop at
  // and not a reserve that is surely left.
  while (one.has(id.ALLOY) > 1000 && (await one.ask('game.bagHandler.itemCompose', { id: finerAlloy, num: 5 })));
  await one.repeat('game.shipHandler.upStep', {});
  await one.repeat('game.shipHandler.train', { toNextLevel: true });
  // Only the skills of the first tech row are used. They are all opened before the first is put to
  // use.
  const skills = tables.mothership_tech[0].skills.map((skillId) => ({ techId: 1, skillId }));
  await one.repeat('game.shipHandler.openSkill', ...skills);
  await one.repeat('game.shipHandler.useSkill', ...skills);
  await one.repeat('game.shipHandler.openTactics', ...idsOf(tables.tactics));
  await one.repeat('game.shipHandler.upTactics', ...idsOf(tables.tactics));
}

/** What makes all units stronger. */
async function account(one: Regular): Promise<void> {
  const types = [1, 2, 3, 4, 5].map((type) => ({ type }));
  await one.repeat('game.commandKnowledgeHandler.upgradeKnowledge', ...types.slice(0, 3));
  await one.repeat('game.commandKnowledgeHandler.upgradeCommand', ...types);
  // Sent before the groups are raised, and with number 0 too when there are no cubes.
  await one.ask('game.bagHandler.ceil', { ceilList: [{ id: id.REFORM_CUBE, num: one.has(id.REFORM_CUBE) }] });
  await one.repeat('game.reformHandler.upGroupLevel', ...tables.reform_group.map(({ group }) => ({ groupId: group })));
  await one.ask('game.researchHandler.receive', {});
  await one.repeat('game.researchHandler.openSlot', {});
  // Higher grades are started first, after finished research has been received and slots have been
  // opened.
  for (const grade of [3, 2, 1]) await one.ask('game.researchHandler.startAll', { grade });
  const cost = id.UNIT_DATA.map((item) => ({ id: item, num: one.has(item) })).filter(({ num }) => num);
  // Here `heroId` is the id of a kind of unit; in the requests for chips it is the alias of a
  // single one.
  const heroId = one.record.bag.heroMap[one.team[0]].id;
  if (cost.length) await one.ask('game.atlasHandler.usePro', { heroId, cost });
}
