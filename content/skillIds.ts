import { baseStarOf, bosses, cast, robots, type Unit } from './cast';
import { damage, gives, repair, type Strike, shield, strike } from './effects';
import type { AttrMap } from './rows';

export type SkillKind = 'normal' | 'active' | 'ultimate' | 'passive' | 'chase' | 'robot' | 'ship';

/** A skill group: one skill of a unit with all its levels. */
export interface SkillGroup {
  id: number;
  owner: number;
  kind: SkillKind;
  strike?: Strike;
  /** Attributes and talents. */
  value?: AttrMap;
}

/** A unit's skills are numbered in their order: 234011 is the normal attack of 23401. */
export const skillGroup = (unitId: number, position: number) => unitId * 10 + position;

const normalAttack = strike(0, damage('front', 100));
/** After defeating an enemy: not on any list of skills, it belongs to the talent. */
const chase = strike(0, damage('weakest', 80));
const CHASE = 9;

const strikesOf = ({ id, active, ultimate }: Pick<Unit, 'id' | 'active' | 'ultimate'>): SkillGroup[] => [
  { id: skillGroup(id, 1), owner: id, kind: 'normal', strike: normalAttack },
  { id: skillGroup(id, 2), owner: id, kind: 'active', strike: active },
  { id: skillGroup(id, 3), owner: id, kind: 'ultimate', strike: ultimate },
];

/** The skills that a unit's page lists. */
export const unitGroups = ({ passives, ...unit }: Unit): SkillGroup[] => [
  ...strikesOf(unit),
  ...passives.map(
    (value, index): SkillGroup => ({ id: skillGroup(unit.id, 4 + index), owner: unit.id, kind: 'passive', value }),
  ),
];

const chaseOf = ({ id, passives }: Unit): SkillGroup[] =>
  passives.some((passive) => 'chase' in passive)
    ? [{ id: skillGroup(id, CHASE), owner: id, kind: 'chase', strike: chase }]
    : [];

/**
 * Skills of mother ships by their tech; each costs energy. What comes in while the first one cools down pays the second: if it
 * were dearer, it would never have its turn.
 */
export const shipSkills: { id: number; tech: number; energy: number; strike: Strike }[] = [
  { id: 11, tech: 1, energy: 60, strike: strike(2, damage('enemies', 90)) },
  { id: 12, tech: 1, energy: 30, strike: strike(3, gives('defDown', 100, 'enemies')) },
  { id: 21, tech: 2, energy: 50, strike: strike(2, shield('team', 90)) },
  { id: 22, tech: 2, energy: 25, strike: strike(3, gives('screen', 100, 'team')) },
  { id: 31, tech: 3, energy: 50, strike: strike(2, repair('team', 80)) },
  { id: 32, tech: 3, energy: 25, strike: strike(3, gives('speedUp', 100, 'team')) },
];

export const skillGroups: SkillGroup[] = [
  ...cast.flatMap((unit) => [...unitGroups(unit), ...chaseOf(unit)]),
  ...bosses.flatMap(strikesOf),
  ...robots.map(({ id, strike }): SkillGroup => ({ id: skillGroup(id, 1), owner: id, kind: 'robot', strike })),
  ...shipSkills.map(({ id, tech, strike }): SkillGroup => ({ id, owner: tech, kind: 'ship', strike })),
];

interface SkillLevel {
  lev: number;
  /** The unit level that opens it. */
  unlock: number;
  /** Its strength in percent of the first level. */
  share: number;
}

const allLevels: SkillLevel[] = [
  { lev: 1, unlock: 1, share: 100 },
  { lev: 2, unlock: 21, share: 115 },
  { lev: 3, unlock: 51, share: 135 },
];
/** Passive skills open later, one after the other: each breakthrough up to level 71 brings something. */
const passiveUnlock = (position: number, level: number) => [1, 11, 31][position] + (level - 1) * 30;

/** No unit's own level opens these: only reforms lead there. */
const reformedLevels = [145, 155, 165, 175, 185, 195].map(
  (share, index): SkillLevel => ({ lev: index + 4, unlock: 9999, share }),
);
/** The places of the passive skills that reforms raise, on units of five stars. */
export const reformedPlaces = [4, 5];

/** A robot's skill rises with each of its stars. */
const robotLevels = [100, 115, 130, 145, 165].map((share, index): SkillLevel => ({ lev: index + 1, unlock: 1, share }));

export const levelsOf = ({ id, owner, kind }: SkillGroup): SkillLevel[] => {
  if (kind === 'ship') return allLevels.slice(0, 1);
  if (kind === 'robot') return robotLevels;
  if (kind !== 'passive') return allLevels;
  const place = id % 10;
  const own = allLevels.map((level) => ({ ...level, unlock: passiveUnlock(place - 4, level.lev) }));
  return reformedPlaces.includes(place) && baseStarOf(owner) === 5 ? [...own, ...reformedLevels] : own;
};

/** Rounds from one use to the next. At its last star a robot comes a round sooner. */
export const coolDownOf = ({ kind, strike }: SkillGroup, level: number): number =>
  (strike?.cd ?? 0) - (kind === 'robot' && level === robotLevels.length ? 1 : 0);

/** One level of a skill: what battle records carry. A ship's skill has the same number everywhere. */
export const skillId = (group: number, level: number) => (group < 100 ? group : group * 10 + level);
