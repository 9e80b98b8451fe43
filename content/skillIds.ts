import { cast, robots, type Strike, type Unit } from './cast';
import type { AttrMap } from './rows';

/** A skill group: one skill of a unit with all its levels. */
export interface SkillGroup {
  id: number;
  owner: number;
  kind: 'normal' | 'active' | 'ultimate' | 'passive' | 'robot';
  strike?: Strike;
  value?: AttrMap;
}

/** A unit's skills are numbered in their order: 234011 is the normal attack of 23401. */
export const skillGroup = (unitId: number, position: number) => unitId * 10 + position;
/** One level of a skill: what battle records carry. */
export const skillId = (group: number, level: number) => group * 10 + level;

const normalAttack: Strike = { target: 'front', power: 100, cd: 0 };

export const unitGroups = ({ id, active, ultimate, passives }: Unit): SkillGroup[] => [
  { id: skillGroup(id, 1), owner: id, kind: 'normal', strike: normalAttack },
  { id: skillGroup(id, 2), owner: id, kind: 'active', strike: active },
  { id: skillGroup(id, 3), owner: id, kind: 'ultimate', strike: ultimate },
  ...passives.map((value, index): SkillGroup => ({ id: skillGroup(id, 4 + index), owner: id, kind: 'passive', value })),
];

export const skillGroups: SkillGroup[] = [
  ...cast.flatMap(unitGroups),
  ...robots.map(({ id, strike }): SkillGroup => ({ id: skillGroup(id, 1), owner: id, kind: 'robot', strike })),
];

/** Levels of a skill: the unit level that opens each, and its strength in percent of the first. */
export const skillLevels = [
  { lev: 1, unlock: 1, share: 100 },
  { lev: 2, unlock: 21, share: 115 },
  { lev: 3, unlock: 51, share: 135 },
];
/** Passive skills open later, one after the other: each breakthrough up to level 71 brings something. */
export const passiveUnlock = (position: number, level: number) => [1, 11, 31][position] + (level - 1) * 30;
