import { orderBy, sortBy, uniqBy } from 'es-toolkit';
import { baseStarOf, campOf, cast, DEFENCE } from '../../content/cast';
import { tables } from '../../content/index';
import * as id from '../../content/itemIds';
import { calculatorFor } from '../../server/rules/calculator';
import { configTables } from '../../server/rules/tables';
import { growthRulesFor } from '../../server/rules/units';
import { BATTLE_MODE, BATTLE_SCENE } from '../../src/battle/BattleGNS';
import type { HeroData } from '../../src/net/protocol';
import { lastStepOfStar } from '../../src/units/levelCaps';
import type { Regular } from './Regular';

const teamSize = 6;
/** Who is in the team stays, unless somebody clearly better comes. */
const loyalty = 1.08;
const lineups = [BATTLE_SCENE.MAIN, BATTLE_SCENE.PVE_RIFT, BATTLE_SCENE.GUILD_WAR, BATTLE_SCENE.GUILD_ADV];
/** The recipe that refines alloy, and what is kept for the next stars. */
const finerAlloy = 5;
const keptAlloy = 1000;
const jobs = new Map(cast.map(({ id: unit, job }) => [unit, job]));

/** Spends what there is on the six best units. */
export async function grow(one: Regular): Promise<void> {
  await chooseTeam(one);
  while (await raiseStar(one));
  await chooseTeam(one);
  await dress(one);
  if (one.isThorough) await resetOthers(one);
  await raiseLevels(one);
  // Whoever there are copies of may be the best of the team some day.
  while (one.isThorough && (await raiseStar(one, true)));
}

const unitsOf = ({ record }: Regular): HeroData[] => Object.values(record.bag.heroMap);
const bestRobots = ({ record }: Regular) =>
  orderBy(Object.values(record.bag.reinforceMap), ['star', 'level'], ['desc', 'desc']).slice(0, 2);

async function chooseTeam(one: Regular): Promise<void> {
  const { user } = one.record;
  const calculator = calculatorFor(one.player);
  const level = Math.max(...unitsOf(one).map((unit) => unit.level));
  const worth = (unit: HeroData) => {
    const steps = Math.min(Math.ceil(level / 10) - 1, lastStepOfStar(configTables, unit.star));
    const grown = { ...unit, level: Math.min(level, 10 * (steps + 1)), steps, syncLevel: 0 };
    const bare = { ...grown, wearEquipMap: {}, wearChipMap: {}, pilotIdAlias: '' };
    return (calculator.update(bare).combat ?? 0) * (one.team.includes(unit.idAlias) ? loyalty : 1);
  };
  const best = uniqBy(orderBy(unitsOf(one), [worth], ['desc']), (unit) => unit.id);
  const six = sortBy(best.slice(0, teamSize), [(unit) => jobs.get(unit.id) !== DEFENCE]);
  const team = six.map(({ idAlias }) => idAlias);
  one.raised = [...team, ...(one.isThorough ? [] : best.slice(teamSize, teamSize + 2).map(({ idAlias }) => idAlias))];
  if (String(team) === String(one.team)) return;
  one.team = team;
  const [tactic] = orderBy(user.shipData?.tacticsList ?? [], ['level'], ['desc']);
  const reinforceIdList = bestRobots(one).map((robot) => robot.id!);
  const queue = { heroIdAliasList: team, formationId: 1, techId: 1, tacticsType: tactic?.id ?? 1, reinforceIdList };
  for (const scene of lineups) {
    await one.ask('game.currencyHandler.setBattleData', { scene, mode: BATTLE_MODE.ATTACK, list: [queue] }, 0);
  }
}

/** What was spent on those who have left the team comes back. */
async function resetOthers(one: Regular): Promise<void> {
  for (const { idAlias: heroId, level, syncLevel } of unitsOf(one)) {
    if (one.raised.includes(heroId) || level === 1 || syncLevel) continue;
    const reset = (isFree: boolean) => one.ask('game.assemblyCenterHandler.resetLevel', { heroId, isFree });
    if (!(await reset(true)) && level > 30) await reset(false);
  }
}

/** Five units set the level of the sync centre: there the others follow them. The lowest is raised first. */
async function raiseLevels(one: Regular): Promise<void> {
  const stuck = new Set<string>();
  const unsynced = () => {
    const units = one.raised.map((alias) => one.record.bag.heroMap[alias]);
    return sortBy(
      units.filter(({ syncLevel }) => !syncLevel),
      ['level'],
    );
  };
  for (const { idAlias: heroId, syncLevel } of unitsOf(one)) {
    if (syncLevel && !one.raised.includes(heroId)) await one.ask('game.syncHandler.removeHero', { heroId });
  }
  for (const pos of [1, 2, 3]) {
    const [lowest, ...others] = unsynced();
    if (others.length >= 5) await one.ask('game.syncHandler.placeHero', { heroId: lowest.idAlias, pos });
  }
  const next = () => unsynced().find(({ idAlias }) => !stuck.has(idAlias));
  for (let unit = next(); unit; unit = next()) {
    const heroId = unit.idAlias;
    const raise = (addLevel: number) => one.ask('game.heroHandler.heroUpLevel', { heroId, addLevel });
    const isRaised =
      (await raise(9)) ||
      (await raise(3)) ||
      (await raise(1)) ||
      (await one.ask('game.heroHandler.heroSteps', { heroId }));
    if (isRaised) continue;
    stuck.add(heroId);
    one.miss(unit);
  }
  await one.repeat('game.syncHandler.upLink', {});
  await one.ask('game.syncHandler.breach', {});
  await one.repeat('game.syncHandler.upLevel', {});
}

/** Of the team before others, which are raised to be its material. */
async function raiseStar(one: Regular, isForAll = false): Promise<boolean> {
  const rules = growthRulesFor(one.player);
  const isOwn = ({ idAlias }: HeroData) => one.team.includes(idAlias);
  const spare = sortBy(
    unitsOf(one).filter((unit) => rules.isFree(unit) && !isOwn(unit)),
    [({ id: unit }) => baseStarOf(unit)],
  );
  const wanted = orderBy(unitsOf(one), [isOwn, 'star'], ['desc', 'desc']).filter(
    (unit) => isOwn(unit) || unit.star === 4 || isForAll,
  );
  for (const unit of wanted) {
    if (!rules.mayStarUp(unit)) continue;
    const { need1, need2, need3 } = rules.starNeeds(unit.id, unit.star);
    const others = spare.filter((other) => other !== unit);
    const copies = need1.flatMap(({ id: type, star, num }) =>
      others.filter((other) => other.id === type && other.star === star).slice(0, num),
    );
    const [{ camp, star, num }] = need2;
    const kin = others.filter((other) => !copies.includes(other) && other.star === star && campOf(other.id) === camp);
    const cost1 = copies.map(({ idAlias }) => idAlias);
    const cost2 = kin.slice(0, num).map(({ idAlias }) => idAlias);
    if (!rules.canPay(need3) || !rules.fitsStarUp(unit, cost1, cost2)) continue;
    if (await one.ask('game.heroHandler.heroUpStar', { costs: [{ heroId: unit.idAlias, cost1, cost2 }] }, 5))
      return true;
  }
  return false;
}

/** The best equipment in every place. */
async function dress(one: Regular): Promise<void> {
  for (const heroId of one.team) {
    for (const pos of [1, 2, 3, 4, 5, 6]) {
      const { heroMap, equipMap } = one.record.bag;
      const fits = (item: number) => {
        const row = tables.item.find((each) => each.id === item)!;
        return row.job === jobs.get(heroMap[heroId].id) && row.pos === pos;
      };
      const pieces = Object.values(equipMap).filter(
        (piece) => fits(piece.id) && (!one.team.includes(piece.toHeroIdAlias) || piece.toHeroIdAlias === heroId),
      );
      const [best] = orderBy(pieces, ['star', 'strong'], ['desc', 'desc']);
      if (!best || best.toHeroIdAlias === heroId) continue;
      await one.ask('game.heroHandler.wearEquip', { heroId, opType: 0, equipIds: [best.idAlias] }, 1);
    }
  }
}

/** Everything else that makes a team stronger. */
export async function lookAfter(one: Regular): Promise<void> {
  const { bag } = one.record;
  for (const piece of Object.values(bag.equipMap).filter(({ toHeroIdAlias }) => one.team.includes(toHeroIdAlias))) {
    await one.repeat('game.equipHandler.strong', { equipId: piece.idAlias, cost: [{ id: id.OIL, num: 20 }] });
  }
  const chips = orderBy(Object.values(bag.chipMap), [({ id: chip }) => chip % 10], ['desc']);
  for (const [index, heroId] of one.team.entries()) {
    const pair = chips.slice(index * 2, index * 2 + 2).map(({ idAlias }, pos) => ({ chipId: idAlias, pos }));
    if (pair.length) await one.ask('game.chipHandler.wear', { heroId, opType: 0, chips: pair }, 1);
  }
  await one.each(
    'game.pilotHandler.pilotUnlock',
    tables.pilot.map((pilot) => ({ id: pilot.id })),
  );
  for (const [index, { idAlias }] of Object.values(one.record.bag.pilotMap).entries()) {
    const heroIdAlias = one.team[index];
    if (heroIdAlias) await one.ask('game.pilotHandler.entryHero', { heroIdAlias, pilotIdAlias: idAlias });
    await one.repeat('game.pilotHandler.upgradeStar', { pilotIdAlias: idAlias });
    await one.repeat('game.pilotHandler.upgradeLevel', { pilotIdAlias: idAlias });
  }
  await one.each(
    'game.reinforceHandler.createRobot',
    tables.reinforce_robot_make.map((robot) => ({ id: robot.id })),
  );
  for (const robot of bestRobots(one)) {
    await one.repeat('game.reinforceHandler.upStar', { id: robot.id! });
    await one.repeat('game.reinforceHandler.upLevel', { id: robot.id! });
  }
  const alloyLeft = Math.floor(Math.min(one.has(id.ALLOY) - keptAlloy, one.has(id.GOLD) / 200) / 10);
  if (alloyLeft > 0) await one.ask('game.bagHandler.itemCompose', { id: finerAlloy, num: alloyLeft });
  await one.repeat('game.shipHandler.upStep', {});
  await one.repeat('game.shipHandler.train', { toNextLevel: true });
  for (const skillId of tables.mothership_tech[0].skills) {
    await one.ask('game.shipHandler.openSkill', { techId: 1, skillId }, 0);
    await one.ask('game.shipHandler.useSkill', { techId: 1, skillId }, 0);
  }
  for (const { id: tactic } of tables.tactics) {
    await one.ask('game.shipHandler.openTactics', { id: tactic }, 0);
    await one.repeat('game.shipHandler.upTactics', { id: tactic });
  }
  await study(one);
  for (const type of [1, 2, 3]) await one.repeat('game.commandKnowledgeHandler.upgradeKnowledge', { type });
  for (const type of [1, 2, 3, 4, 5]) await one.repeat('game.commandKnowledgeHandler.upgradeCommand', { type });
  for (const { group } of tables.reform_group) await one.repeat('game.reformHandler.upGroupLevel', { groupId: group });
}

/** Research whatever the notes suffice for; what it finds makes all units of a type stronger. */
async function study(one: Regular): Promise<void> {
  await one.ask('game.researchHandler.receive', {});
  await one.repeat('game.researchHandler.openSlot', {});
  for (const grade of [3, 2, 1]) await one.ask('game.researchHandler.startAll', { grade });
  const cost = id.UNIT_DATA.map((item) => ({ id: item, num: one.has(item) })).filter(({ num }) => num);
  const heroId = one.record.bag.heroMap[one.team[0]].id;
  if (cost.length) await one.ask('game.atlasHandler.usePro', { heroId, cost });
}
