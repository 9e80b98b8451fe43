import { fightsClose } from '../../art/units/build';
import { type Buff, cast, ENERGY, type Strike, type Target } from '../cast';
import type { AttrMap } from '../rows';
import { passiveUnlock, skillGroups, skillId, skillLevels } from '../skillIds';
import { pilotTraits, traits } from '../traits';

/** How a skill looks on the stage, a row a skill group. */
export interface SkillShowRow {
  id: number;
  /** normalSkill, activeSkill, uniqueSkill or exSkill: the unit's animation skill0 to skill3. */
  action: string;
  ani: string;
  ani_pos: number;
  hitAni: string;
  hitAni_pos: number;
  missile: number;
  /** 0 stays, 1 goes to the first target, 2 to the centre line, 3 to the centre line level with the target. */
  moveTo: number;
  moveType: number;
  offsetXY: [number, number];
  skillBG: string;
  skillLight: string;
}

const harmOf = new Map(cast.map(({ id, harm }) => [id, harm]));
const isHelp = (target: Target) => ['self', 'weakestAlly', 'team'].includes(target);
const actions = {
  normal: 'normalSkill',
  active: 'activeSkill',
  ultimate: 'uniqueSkill',
  robot: 'normalSkill',
  passive: '',
};

export const C_skillActive: SkillShowRow[] = skillGroups.flatMap(({ id, owner, kind, strike }) => {
  if (!strike) return [];
  const energy = harmOf.get(owner) === ENERGY;
  const help = isHelp(strike.target);
  const aimed = kind === 'normal' || kind === 'robot' || strike.target === 'random';
  const shoots = !help && aimed && !fightsClose(String(owner));
  const hitEffect = help ? 'hit_repair' : energy ? 'hit_energy' : 'hit_kinetic';
  return {
    id,
    action: actions[kind],
    ani: help ? 'cast_help' : kind === 'ultimate' ? (energy ? 'cast_beam' : 'cast_blast') : '0',
    ani_pos: 1,
    hitAni: shoots ? '0' : hitEffect,
    hitAni_pos: 1,
    missile: shoots ? (kind === 'ultimate' ? 3 : energy ? 2 : 1) : 0,
    moveTo:
      help || shoots
        ? 0
        : strike.target === 'enemies'
          ? 2
          : strike.target === 'row' || strike.target === 'column'
            ? 3
            : 1,
    moveType: 0,
    offsetXY: [help || shoots ? 0 : -160, 0],
    skillBG: kind === 'ultimate' ? 'ultimate_back' : '0',
    skillLight: kind === 'ultimate' ? 'ultimate_light' : '0',
  };
});

export interface MissileRow {
  id: number;
  /** 0 skeleton, 1 3D model. */
  type: number;
  res: string;
  muzzle: string;
  offset: string;
  flySpeed: number;
  flyType: number;
  attackType: number;
  across: number;
  parabolic: number;
  delay: number;
  /** Shot times in ms, and each shot's share of the damage in percent. */
  showtime: number[];
  damage: number[];
  hitEffect: string;
}

const missileRow = (id: number, more: Partial<MissileRow>): MissileRow => ({
  id,
  type: 0,
  res: 'missile_bullet',
  muzzle: 'muzzle',
  offset: '0,0',
  flySpeed: 2400,
  flyType: 0,
  attackType: 1,
  across: 0,
  parabolic: 0,
  delay: 0,
  showtime: [0],
  damage: [100],
  hitEffect: 'hit_kinetic',
  ...more,
});

export const missile: MissileRow[] = [
  missileRow(1, { showtime: [0, 90, 180], damage: [30, 30, 40] }),
  missileRow(2, { res: 'missile_beam', flySpeed: 3200, hitEffect: 'hit_energy' }),
  missileRow(3, {
    type: 1,
    res: 'missile001',
    flySpeed: 1100,
    flyType: 1,
    parabolic: 1,
    showtime: [0, 120, 240, 360],
    damage: [25, 25, 25, 25],
    hitEffect: 'hit_blast',
  }),
];

/** What one level of an active skill does in battle. */
export interface SkillActiveRow {
  id: number;
  cd: number;
  target: Target;
  /** Damage or healing in ten-thousandths of the unit's attack. */
  power: number;
  buff: number;
  /** Chance of the buff in ten-thousandths. */
  buff_rate: number;
}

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
  /** Attribute changes, or the damage and repair a round, in ten-thousandths. */
  value: AttrMap;
}

const buffs: [name: Buff, type: number, turn: number, add: number, value: AttrMap][] = [
  ['burn', 3, 2, 1, { dot: 3000 }],
  ['stun', 4, 1, 0, {}],
  ['silence', 4, 1, 0, {}],
  ['taunt', 4, 2, 0, { res: 1500 }],
  ['shield', 2, 2, 0, { shield: 10_000 }],
  ['repair', 2, 2, 1, { heal: 3000 }],
  ['atkUp', 1, 2, 1, { atk_per: 2000 }],
  ['atkDown', 1, 2, 1, { atk_per: -2000 }],
  ['defUp', 1, 2, 1, { def_per: 3000 }],
  ['defDown', 1, 2, 1, { def_per: -3000 }],
  ['speedUp', 1, 2, 0, { speed_per: 1500 }],
  ['speedDown', 1, 2, 0, { speed_per: -2000 }],
];

const buffId = (name: Buff) => 9001 + buffs.findIndex(([buff]) => buff === name);

export const skillBuff: SkillBuffRow[] = buffs.map(([name, type, turn, add, value]) => ({
  id: buffId(name),
  type,
  name: `buff_${name}`,
  desc: `buff_${name}_text`,
  show_name: `buff_${name}`,
  icon: name,
  turn,
  add,
  fold: buffId(name),
  isClear: 1,
  effect: `buff_${name}`,
  effect_B: '0',
  effect_pos: name === 'stun' || name === 'silence' ? 1 : 0,
  loop_effect: name === 'shield' || name === 'burn' ? `buff_${name}_loop` : '0',
  loop_effect_B: '0',
  loop_effect_pos: 0,
  value,
}));

/** Classes: 1 attributes, 2 protection, 3 damage over time, 4 control, 5 area buff of a side. */
export const skillBuffType: { id: number; type: number }[] = [1, 2, 3, 4, 5].map((type) => ({ id: type, type }));

const activeRow = ({ target, power, buff, cd }: Strike, id: number, share: number): SkillActiveRow => ({
  id,
  cd,
  target,
  power: power * share,
  buff: buff ? buffId(buff[0]) : 0,
  buff_rate: buff ? buff[1] * 100 : 0,
});

export const skillActive: SkillActiveRow[] = skillGroups.flatMap(({ id, strike }) =>
  strike ? skillLevels.map(({ lev, share }) => activeRow(strike, skillId(id, lev), share)) : [],
);

/** Attribute name to a number, or to a formula that begins with the unit's level. */
export const skillPassive: { id: number; value: Record<string, number | string> }[] = [
  ...skillGroups.flatMap(({ id, value }) =>
    value
      ? skillLevels.map(({ lev, share }) => ({
          id: skillId(id, lev),
          value: Object.fromEntries(
            Object.entries(value).map(([name, amount]) => [name, Math.round((amount * share) / 100)]),
          ),
        }))
      : [],
  ),
  ...traits.map(({ id, value }) => ({ id, value })),
];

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

const skillTypes = { normal: 1, active: 2, ultimate: 2, robot: 2, passive: 3 };

export const skill_lev: SkillLevRow[] = [
  ...skillGroups.flatMap(({ id, kind }) =>
    skillLevels.map(({ lev, unlock }) => ({
      skill_id: skillId(id, lev),
      skill_group_id: id,
      lev,
      skill_type: skillTypes[kind],
      type: skillTypes[kind],
      unlock_lev: kind === 'passive' ? passiveUnlock((id % 10) - 4, lev) : unlock,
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

export const skill_desc: SkillDescRow[] = [
  ...skillGroups.map(({ id, kind, strike }) => ({
    id,
    name: kind === 'normal' ? 'skill_normal' : `skill_${id}`,
    icon: `${id}`,
    cd: strike?.cd ?? 0,
    base_desc: `skill_${id}_text`,
    lev2_desc: `skill_${id}_lev2`,
    lev3_desc: `skill_${id}_lev3`,
    reinforce_ent_desc: kind === 'robot' ? 'skill_robot_entry' : '',
    affix_id: strike?.buff ? [buffId(strike.buff[0])] : [],
  })),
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
