import { AREA } from '../../content/buffs';
import { type EffectCell, skillActive, skillBuff, skillBuffType } from '../../content/tables/skills';
import { toCamelCase } from '../../src/data/attributes/attrKeys';
import type { AttrMap } from '../../src/units/power/attributes';

/** An effect with its figures as fractions. */
export interface SkillEffect extends Omit<EffectCell, 'buff' | 'rate'> {
  buff?: BuffKind;
  chance: number;
}

export interface Skill {
  id: number;
  /** Rounds until it is ready again. */
  cd: number;
  /** The first round in which it is ready. */
  start: number;
  effects: SkillEffect[];
}

export interface BuffKind {
  id: number;
  turn: number;
  stacks: boolean;
  /** Belongs to the whole side. */
  isArea: boolean;
  isHarm: boolean;
  canBeRemoved: boolean;
  value: AttrMap;
}

const classes = new Map(skillBuffType.map(({ id, type }) => [id, type]));

/** Table units to fractions, under the names that the calculator uses. */
export const fractions = (map: AttrMap): AttrMap =>
  Object.fromEntries(Object.entries(map).map(([name, value]) => [toCamelCase(name), value / 10_000]));

const buffKinds = new Map(
  skillBuff.map(({ id, type, turn, add, isClear, isHarm, value }): [number, BuffKind] => [
    id,
    {
      id,
      turn,
      stacks: add > 0,
      isArea: classes.get(type) === AREA,
      isHarm,
      canBeRemoved: isClear > 0,
      value: fractions(value),
    },
  ]),
);

const skills = new Map(
  skillActive.map(({ effects, ...skill }): [number, Skill] => [
    skill.id,
    {
      ...skill,
      effects: effects.map(({ buff, rate, power, ...effect }) => ({
        ...effect,
        power: power / 10_000,
        chance: rate / 10_000,
        buff: buff ? buffKind(buff) : undefined,
      })),
    },
  ]),
);

/** The skill that a record calls by this number. */
export function skillOf(skillId: number): Skill {
  const skill = skills.get(skillId);
  if (!skill) throw new Error(`no skill ${skillId}`);
  return skill;
}

export function buffKind(buffId: number): BuffKind {
  const kind = buffKinds.get(buffId);
  if (!kind) throw new Error(`no buff ${buffId}`);
  return kind;
}
