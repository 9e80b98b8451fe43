import { buffId, buffs, buffTypes } from '../buffs';
import type { Deed, Effect, Target } from '../effects';
import type { AttrMap } from '../rows';
import { coolDownOf, levelsOf, type SkillGroup, type SkillKind, skillGroups, skillId } from '../skillIds';
import { sorted } from '../talents';
import { pilotTraits, traits } from '../traits';

/** An effect as its level has it: `power` and `rate` in ten-thousandths. */
export interface EffectCell {
  does: Deed;
  to: Target;
  power: number;
  times: number;
  buff: number;
  rate: number;
  monster: number;
}

/** What one level of an active skill does in battle. */
export interface SkillActiveRow {
  id: number;
  cd: number;
  /** The first round in which it is ready. */
  start: number;
  effects: EffectCell[];
}

const starts: Partial<Record<SkillKind, number>> = { ultimate: 3, robot: 2 };
/** These don't grow with the level of the skill. */
const fixed: Deed[] = ['summon', 'revive'];

const cellOf = ({ does, to, power, times, buff, chance, monster }: Effect, share: number): EffectCell => ({
  does,
  to,
  // Whole percents, as the texts tell them.
  power: Math.round((power * (fixed.includes(does) ? 100 : share)) / 100) * 100,
  times,
  buff: buff ? buffId(buff) : 0,
  rate: chance * 100,
  monster,
});

export const skillActive: SkillActiveRow[] = skillGroups.flatMap((group) => {
  const { id, kind, strike } = group;
  if (!strike) return [];
  return levelsOf(group).map(({ lev, share }) => ({
    id: skillId(id, lev),
    cd: coolDownOf(group, lev),
    start: starts[kind] ?? 1,
    effects: strike.effects.map((effect) => cellOf(effect, share)),
  }));
});

export interface SkillBuffRow {
  id: number;
  type: number;
  name: string;
  desc: string;
  show_name: string;
  icon: string;
  turn: number;
  /** Above 0 it stacks. */
  add: number;
  fold: number;
  isClear: number;
  effect: string;
  effect_B: string;
  effect_pos: number;
  loop_effect: string;
  loop_effect_B: string;
  loop_effect_pos: number;
  /** Attribute changes, and what the battle knows of it, in ten-thousandths. */
  value: AttrMap;
  isHarm: boolean;
}

const OVER_HEAD = 1;
const overHead = ['stun', 'silence', 'seal', 'taunt'];
const lasting = ['shield', 'burn', 'stun', 'freeze', 'screen'];

export const skillBuff: SkillBuffRow[] = buffs.map(({ id, name, type, turn, add, value, isHarm }) => ({
  id,
  type,
  name: `buff_${name}`,
  desc: `buff_${name}_text`,
  show_name: `buff_${name}`,
  icon: name,
  turn,
  add,
  fold: id,
  isClear: 1,
  effect: `buff_${name}`,
  effect_B: '0',
  effect_pos: overHead.includes(name) ? OVER_HEAD : 0,
  loop_effect: lasting.includes(name) ? `buff_${name}_loop` : '0',
  loop_effect_B: '0',
  loop_effect_pos: overHead.includes(name) ? OVER_HEAD : 0,
  value,
  isHarm,
}));

/** The class of each type: 1 attributes, 2 protection, 3 damage over time, 4 control, 5 area buff of a side. */
export const skillBuffType: { id: number; type: number }[] = Object.entries(buffTypes).map(([id, type]) => ({
  id: Number(id),
  type,
}));

/**
 * Attribute name to a number, or to a formula that begins with the unit's level; and what the skill does in battle
 * besides.
 */
export const skillPassive: { id: number; value: Record<string, number | string>; talent: AttrMap }[] = [
  ...skillGroups.flatMap((group) => {
    const { id, value } = group;
    return value
      ? levelsOf(group).map(({ lev, share }) => ({ id: skillId(id, lev), ...sorted(scaled(value, share)) }))
      : [];
  }),
  ...traits.map(({ id, value }) => ({ id, ...sorted(value) })),
];

function scaled(value: AttrMap, share: number): AttrMap {
  return Object.fromEntries(Object.entries(value).map(([name, amount]) => [name, Math.round((amount * share) / 100)]));
}

export interface SkillLevRow {
  skill_id: number;
  skill_group_id: number;
  lev: number;
  /** 1 normal attack, 2 active skill, 3 passive skill. */
  skill_type: number;
  type: number;
  unlock_lev: number;
  /** Rank within the group: the higher replaces the lower. */
  first: number;
}

const skillTypes: Record<SkillKind, number> = {
  normal: 1,
  chase: 1,
  active: 2,
  ultimate: 2,
  robot: 2,
  ship: 2,
  passive: 3,
};

export const skill_lev: SkillLevRow[] = [
  ...skillGroups.flatMap((group) =>
    levelsOf(group).map(({ lev, unlock }) => ({
      skill_id: skillId(group.id, lev),
      skill_group_id: group.id,
      lev,
      skill_type: skillTypes[group.kind],
      type: skillTypes[group.kind],
      unlock_lev: unlock,
      first: lev,
    })),
  ),
  ...traits.map(({ id }) => ({
    skill_id: id,
    skill_group_id: id,
    lev: 1,
    skill_type: 3,
    type: 3,
    unlock_lev: 1,
    first: 1,
  })),
];

export interface SkillDescRow {
  id: number;
  name: string;
  icon: string;
  cd: number;
  base_desc: string;
  lev2_desc: string;
  lev3_desc: string;
  reinforce_ent_desc: string;
  affix_id: number[];
}

/** A chase belongs to the talent that allows it, and ship skills have a table of their own. */
const described = skillGroups.filter(({ kind }) => kind !== 'chase' && kind !== 'ship');

const descOf = ({ id, kind, strike }: SkillGroup): SkillDescRow => ({
  id,
  name: kind === 'normal' ? 'skill_normal' : `skill_${id}`,
  icon: `${id}`,
  cd: strike?.cd ?? 0,
  base_desc: `skill_${id}_text`,
  lev2_desc: `skill_${id}_lev2`,
  lev3_desc: `skill_${id}_lev3`,
  reinforce_ent_desc: '',
  affix_id: strike?.effects.flatMap(({ buff }) => (buff ? [buffId(buff)] : [])) ?? [],
});

/** Each level of a robot's skill is described whole: the robot's stars tell which one it has. */
const robotDescs = (group: SkillGroup): SkillDescRow[] =>
  levelsOf(group).map(({ lev }) => {
    const cd = coolDownOf(group, lev);
    const text = lev === 1 ? 'text' : `lev${lev}`;
    return {
      ...descOf(group),
      id: skillId(group.id, lev),
      cd,
      base_desc: `skill_${group.id}_${text}`,
      reinforce_ent_desc: `skill_robot_entry${cd}`,
    };
  });

export const skill_desc: SkillDescRow[] = [
  ...described.map(descOf),
  ...described.filter(({ kind }) => kind === 'robot').flatMap(robotDescs),
  ...pilotTraits.map(({ id }) => ({
    id,
    name: `trait_${id}`,
    icon: `${id}`,
    cd: 0,
    base_desc: `trait_${id}_text`,
    lev2_desc: '',
    lev3_desc: '',
    reinforce_ent_desc: '',
    affix_id: [],
  })),
];
