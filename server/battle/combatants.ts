import { mapValues } from 'es-toolkit';
import { bosses } from '../../content/cast';
import { growthAt } from '../../content/enemies';
import { levelsOf, skillGroups, skillId } from '../../content/skillIds';
import { type MonsterRow, monster } from '../../content/tables/monsters';
import { skillPassive } from '../../content/tables/skills';
import { hero } from '../../content/tables/units';
import type { HeroData } from '../../src/net/protocol';
import { type AttrMap, addAttributes, getPropertyAddThousand, mergeAttrAdded } from '../../src/units/power/attributes';
import { effectiveSteps, HeroCalculator, type HeroRecord } from '../../src/units/power/HeroCalculator';
import { amountAt } from '../../src/units/power/PassiveSkills';
import { configTables } from '../rules/tables';
import type { Combatant } from './Lineup';
import { fractions } from './skillBook';

const heroes = new Map(hero.map((row) => [row.id, row]));
const monsters = new Map(monster.map((row) => [row.bid, row]));
const passives = new Map(skillPassive.map((row) => [row.id, row]));
const groups = new Map(skillGroups.map((group) => [group.id, group]));
const harmOf = new Map(bosses.map(({ id, harm }) => [id, harm]));
const CHASE = 9;

/** Computer opponents have no account behind them. */
const nobody = new HeroCalculator(configTables, {
  serverTime: 0,
  guildLevel: 0,
  syncLinkLevel: 0,
  isPilotOpen: false,
  pilotMap: {},
  pilotBonus: () => ({ haveNum: 0, maxNum: 0, attrMap: {} }),
  bonds: {},
  equipMap: {},
  chipMap: {},
});

/** The level of each skill that a unit of that level uses. */
function skillsAt(groupIds: number[], level: number): number[] {
  return groupIds.map((id) => {
    const open = levelsOf(groups.get(id)!).findLast(({ unlock }) => unlock <= level);
    return skillId(id, open?.lev ?? 1);
  });
}

/** A player's unit, with the attributes that the client shows and what its pilot adds in battle. */
export function ownUnit(calculator: HeroCalculator, unit: HeroData, pilot?: { id: number; skill: number }): Combatant {
  const record: HeroRecord = { ...unit };
  const row = heroes.get(unit.id);
  if (!row) throw new Error(`no unit type ${unit.id}`);
  let attr = calculator.getHeroAllAttrAdded(record);
  const ofPilot = pilot && passives.get(pilot.skill);
  const level = unit.syncLevel || unit.level;
  if (ofPilot)
    attr = strengthened(
      attr,
      mapValues(ofPilot.value, (value) => amountAt(level, value)),
    );
  const counted = Object.values(record.skillPassiveGroup ?? {}).map(({ skill_id }) => skill_id);
  const talent = talentsOf(ofPilot ? [...counted, ofPilot.id] : counted);
  const { race, job, harm_type: harm, activeSkill } = row;
  return {
    type: 0,
    heroId: unit.id,
    key: unit.idAlias,
    level: unit.level,
    syncLevel: unit.syncLevel,
    star: unit.star,
    steps: effectiveSteps(unit),
    pilotId: pilot?.id ?? 0,
    race,
    job,
    harm,
    attr,
    talent,
    skills: skillsAt(activeSkill, level),
    ...(talent.chase && { chaseSkill: skillsAt([unit.id * 10 + CHASE], level)[0] }),
  };
}

/** Worked out once: computer opponents come again and again. */
const known = new Map<string, Combatant>();
function once(key: string, make: () => Combatant): Combatant {
  const combatant = known.get(key) ?? make();
  known.set(key, combatant);
  return { ...combatant };
}

/** One for all: thousands of units have it. */
const nothing = Object.freeze({});
const nothingWorn = { wearEquipMap: nothing, wearChipMap: nothing, reformMap: nothing };

/** A unit that no player owns, as far as its type can go towards that star. Only to be read. */
export function bare(heroId: number, level: number, wanted = growthAt(level).star): HeroData {
  const row = heroes.get(heroId);
  const star = Math.max(row?.star ?? 1, Math.min(row?.max_star ?? 1, wanted));
  const synced = { lock: 0, syncLevel: 0, syncHeroSteps: 0, pilotIdAlias: '' } as const;
  return { id: heroId, idAlias: '', level, star, steps: growthAt(level).steps, ...synced, ...nothingWorn };
}

export function unitAt(heroId: number, level: number, star = growthAt(level).star): Combatant {
  return once(`${heroId} ${level} ${star}`, () => ownUnit(nobody, bare(heroId, level, star)));
}

/** Its combat power, as the client shows it. */
export const powerAt = (heroId: number, level: number): number => nobody.update(bare(heroId, level)).combat ?? 0;

/** A monster of that level: a share of what a unit of its kin would be, and so many percent of that. */
export function monsterAt(bid: number, level: number, strength = 100): Combatant {
  const row = monsters.get(bid);
  if (!row) throw new Error(`no monster ${bid}`);
  return once(`${bid} ${level} ${strength}`, () => grown(row, level, strength / 100));
}

function grown(row: MonsterRow, level: number, drill: number): Combatant {
  const kin = unitAt(row.kin, level);
  const { hpMax, atk, def } = kin.attr;
  const share = (row.strength / 100) * drill;
  return {
    ...kin,
    type: 3,
    heroId: row.bid,
    star: row.star,
    race: row.race,
    job: row.job,
    harm: harmOf.get(row.bid) ?? kin.harm,
    isBoss: row.isboss,
    attr: strengthened(
      { ...kin.attr, hpMax: (hpMax * share * row.toughness) / 100, atk: atk * share, def: def * share },
      row.value,
    ),
    talent: fractions(row.talent),
    skills: skillsAt(row.skill_show, level),
    chaseSkill: undefined,
  };
}

/** Whom a unit calls to its side: a share of itself that knows basic attacks only. */
export function summoned(bid: number, summoner: Combatant, share: number): Combatant {
  const row = monsters.get(bid);
  if (!row) throw new Error(`no monster ${bid} to summon`);
  const { hpMax, atk, def } = summoner.attr;
  return {
    ...summoner,
    type: 3,
    heroId: bid,
    race: row.race,
    job: row.job,
    pilotId: 0,
    attr: { ...summoner.attr, hpMax: hpMax * share, atk: atk * share, def: def * share },
    talent: {},
    skills: skillsAt(row.skill_show.slice(0, 1), summoner.syncLevel || summoner.level),
    chaseSkill: undefined,
    hpRate: 1,
  };
}

/** The attributes with more on top, in table units: multipliers raise everything. */
export function strengthened(attr: AttrMap, ...more: AttrMap[]): AttrMap {
  const sum: AttrMap = {};
  for (const map of more) addAttributes(sum, map);
  return mergeAttrAdded(attr, getPropertyAddThousand(sum));
}

function talentsOf(skillIds: number[]): AttrMap {
  const sum: AttrMap = {};
  for (const id of skillIds) addAttributes(sum, passives.get(id)?.talent);
  return fractions(sum);
}
