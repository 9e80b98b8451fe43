/*
 * Builds support robots, raises their level and star, and exchanges items by recipe. Each step
 * looks up the robot or recipe, refuses what isn't possible, takes the cost and only then changes
 * the record. Building a robot and raising its star also earn experience for the player's
 * industry, whose level in turn decides which types can be built.
 */
import { compose } from '../../content/tables/robots';
import { RobotRules } from '../../src/equipment/robots/RobotRules';
import { earnSupplies } from '../activity/kinds/supplies';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { give, take, times } from '../rules/inventory';
import { configTables } from '../rules/tables';

const rules = new RobotRules(configTables);

/** The factory of the support robots: it builds and raises them, and turns items into others. */
export const robots = feature({
  'game.reinforceHandler.getList': (player) => ({ ...player.own.industry, reinforceList: builtBy(player) }),

  'game.reinforceHandler.createRobot': (player, { id }) => {
    const type = rules.typeOf(id);
    if (!type) throw refuse(Code.noSuchThing);
    // One robot of each id is allowed, which also keeps the alias made from the id below unique.
    if (robotOf(player, id)) throw refuse(Code.alreadyTaken);
    if (player.own.industry.industryLevel < type.need_reinforce_lev) throw refuse(Code.notActive);
    take(player, type.cost);
    const idAlias = `robot_${id}`;
    player.bag.reinforceMap[idAlias] = { idAlias, id, level: 0, star: 1 };
    learn(player, type.reinforce_exp);
    return { reinforceList: builtBy(player) };
  },

  'game.reinforceHandler.upLevel': (player, { id }) => {
    const { record, star, lev } = ownedRobot(player, id);
    const cost = rules.levelCost({ id, star, lev });
    // An empty cost list counts as the end of the road too, so a missing price never means a free
    // level. The cap depends on the star.
    if (!cost.length || lev >= rules.levelCap(id, star)) throw refuse(Code.atItsLimit);
    take(player, cost);
    record.level = lev + 1;
    return {};
  },

  'game.reinforceHandler.upStar': (player, { id }) => {
    const { record, star, lev } = ownedRobot(player, id);
    const cost = rules.starCost({ id, star, lev });
    if (!cost.length || rules.isAtTopStar({ id, star, lev })) throw refuse(Code.atItsLimit);
    take(player, cost);
    record.star = star + 1;
    // star still holds the value from before the raise: going from 2 to 3 earns the experience in
    // the row of star 2.
    learn(player, rules.starRow(id, star)!.reinforce_exp);
    return {};
  },

  'game.bagHandler.itemCompose': (player, { id, num }) => {
    const recipe = compose.find((one) => one.id === id);
    if (!recipe) throw refuse(Code.noSuchThing);
    // num multiplies both sides: 3 takes the materials three times and gives the product three
    // times.
    take(player, times(recipe.material, num));
    return { rewards: give(player, times(recipe.item, num)) };
  },
});

function learn(player: Player, gained: number): void {
  player.own.industry = rules.industryAfter(player.own.industry, gained);
  // The same points count for the supplies activity as well.
  earnSupplies(player, gained);
}

const robotOf = ({ bag }: Player, id: number) => Object.values(bag.reinforceMap).find((robot) => robot.id === id);

function ownedRobot(player: Player, id: number) {
  const record = robotOf(player, id);
  if (!record) throw refuse(Code.notOwned);
  // A record without these fields counts as star 1 and level 0, the same defaults that builtBy
  // reports to the client.
  return { record, star: record.star ?? 1, lev: record.level ?? 0 };
}

const builtBy = ({ bag }: Player) =>
  Object.values(bag.reinforceMap).map(({ id = 0, idAlias, level = 0, star = 1 }) => ({
    reinforceId: id,
    idAlias,
    level,
    star,
  }));
