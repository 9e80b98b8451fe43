/*
 * Changes the mother ship, its captain's rank and the fleet's tactics. The handlers look up prices
 * and limits in the shared rules, refuse what isn't allowed, take the price and only then write
 * the new state. Ship data is read through shipOf and written through change; the rank lies apart
 * from it, in userStep. Technologies build up in order: one is opened, then a skill within it, and
 * then that skill is put to use.
 */
import { activeSkills, FleetRules, firstStep, type ShipData } from '../../src/fleet/carrier/FleetRules';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { give, owned, take, times } from '../rules/inventory';
import { configTables } from '../rules/tables';

const rules = new FleetRules(configTables);

/** The mother ship, its captain and the tactics of the fleet. */
export const fleet = feature({
  'game.shipHandler.setBattleLineup': (player, { skillSort, keepsOrder }) => {
    change(player, { battleLineup: { skillSort, keepsOrder } });
    return {};
  },

  'game.shipHandler.upStep': (player) => {
    const { user } = player;
    // A step of 0 counts as the first one, just like a missing step.
    const step = user.userStep || firstStep;
    const row = rules.rank(step);
    const next = rules.rank(step + 1);
    if (!row || !next) throw refuse(Code.atItsLimit);
    // The level needed and the price stand in the row of the present rank, the reward in that of
    // the next. Going from step 4 to 5 pays by row 4 and rewards by row 5.
    if ((user.level ?? 1) < row.limit_lev) throw refuse(Code.levelTooLow);
    take(player, row.cost);
    user.userStep = step + 1;
    give(player, next.reward);
    return {};
  },

  'game.shipHandler.train': (player, { toNextLevel }) => {
    const { level = 1, lessons = 0 } = shipOf(player);
    const row = rules.training(level);
    const needed = row?.lessons ?? 0;
    // A missing row and a row without lessons both mean that training ends here.
    if (!row || !needed) throw refuse(Code.atItsLimit);
    const cost = row.cost;
    // The scarcest item decides: for a price of 10 and 5 with 35 and 12 owned, 3 and 2 lessons
    // could be paid, so 2 are affordable.
    const affordable = Math.min(...cost.map(({ id, num }) => Math.floor(owned(player, id) / num)));
    // With 20 lessons needed, 16 done and 9 affordable, 4 are taken; with 2 affordable, 2 are, and
    // the level waits. The lower bound of 1 keeps a player who can afford none from getting
    // through with a price of nothing.
    const taken = toNextLevel ? Math.max(1, Math.min(needed - lessons, affordable)) : 1;
    take(player, times(cost, taken));
    const isDone = lessons + taken >= needed;
    change(player, isDone ? { level: level + 1, lessons: 0 } : { lessons: lessons + taken });
    return {};
  },

  'game.shipHandler.openTech': (player, { techId }) => {
    const { techMap = {} } = shipOf(player);
    const row = rules.tech(techId);
    if (!row) throw refuse(Code.noSuchThing);
    if (techMap[techId]) throw refuse(Code.alreadyTaken);
    take(player, row.cost);
    change(player, { techMap: { ...techMap, [techId]: { skills: [], useSkillMap: {} } } });
    return {};
  },

  'game.shipHandler.openSkill': (player, { techId, skillId }) => {
    const { techMap, tech, skill } = skillOf(player, techId, skillId);
    if (activeSkills(tech).includes(skillId)) throw refuse(Code.alreadyTaken);
    if (!rules.isSkillOpen(skillId, player.user.userStep || firstStep)) throw refuse(Code.notActive);
    take(player, skill.cost);
    change(player, { techMap: { ...techMap, [techId]: { ...tech, skills: [...(tech.skills ?? []), skillId] } } });
    return {};
  },

  /** It is released behind those already in use. */
  'game.shipHandler.useSkill': (player, { techId, skillId }) => {
    const { techMap, tech } = skillOf(player, techId, skillId);
    const { useSkillMap = {} } = tech;
    if (!activeSkills(tech).includes(skillId)) throw refuse(Code.notOwned);
    if (Object.values(useSkillMap).some(({ id }) => id === skillId)) throw refuse(Code.alreadyTaken);
    // One behind the highest position in use: 1 and 2 give 3. The 0 stands in when no skill is in
    // use, so the first gets 1.
    const pos = 1 + Math.max(0, ...Object.values(useSkillMap).map((used) => used.pos));
    const used = { ...useSkillMap, [skillId]: { id: skillId, pos } };
    change(player, { techMap: { ...techMap, [techId]: { ...tech, useSkillMap: used } } });
    return {};
  },

  'game.shipHandler.openTactics': (player, { id }) => {
    const { tacticsList = [] } = shipOf(player);
    const row = configTables.get('tactics')?.getRowFromColName('id', id);
    if (!row) throw refuse(Code.noSuchThing);
    if (tacticsList.some((tactic) => tactic.id === id)) throw refuse(Code.alreadyTaken);
    take(player, row.cost);
    change(player, { tacticsList: [...tacticsList, { id, level: 1 }] });
    return {};
  },

  'game.shipHandler.upTactics': (player, { id }) => {
    const level = tacticsLevel(player, id);
    // The next level has to exist, but the price stands in the row of the present one: going from
    // 1 to 2 pays what row 1 asks.
    if (!rules.tacticsLevel(id, level + 1)) throw refuse(Code.atItsLimit);
    take(player, rules.tacticsLevel(id, level)!.cost);
    setTactics(player, id, level + 1);
    return {};
  },

  /** Gives back every manual that its levels have cost; it stays activated. */
  'game.shipHandler.resetTactics': (player, { id }) => {
    // Read before the level is set back, because the refund is reckoned from the old level.
    const level = tacticsLevel(player, id);
    if (level === 1) throw refuse(Code.notUsable);
    setTactics(player, id, 1);
    return { rewards: give(player, rules.spentOnTactics(id, level)) };
  },
});

const shipOf = ({ user }: Player): ShipData => user.shipData ?? {};

function change(player: Player, part: Partial<ShipData>): void {
  // The merge goes one level deep. A techMap or tacticsList in the part replaces the old one
  // whole, so callers have to copy the entries that should stay.
  player.user.shipData = { ...shipOf(player), ...part };
}

function skillOf(player: Player, techId: number, skillId: number) {
  const { techMap = {} } = shipOf(player);
  const tech = techMap[techId];
  if (!tech) throw refuse(Code.notOwned);
  const skill = rules.skill(skillId);
  // A skill that exists but belongs to another technology is refused like an unknown one.
  if (!skill || !rules.tech(techId)?.skills.includes(skillId)) throw refuse(Code.noSuchThing);
  return { techMap, tech, skill };
}

function tacticsLevel(player: Player, id: number): number {
  const tactic = shipOf(player).tacticsList?.find((one) => one.id === id);
  if (!tactic) throw refuse(Code.notOwned);
  return tactic.level;
}

function setTactics(player: Player, id: number, level: number): void {
  const { tacticsList = [] } = shipOf(player);
  change(player, { tacticsList: tacticsList.map((one) => (one.id === id ? { id, level } : one)) });
}
