import type { BattlePlayerEntry } from '../../src/net/protocol/battleRecord';
import type { AttrMap } from '../../src/units/power/attributes';

/** A unit or a monster as it comes into battle. */
export interface Combatant {
  /** 0 a player's unit, 3 a monster. */
  type: 0 | 3;
  heroId: number;
  /** The `idAlias` of a player's own unit. */
  key?: string;
  level: number;
  /** What players see instead, where the level stands for strength alone. */
  shownLevel?: number;
  syncLevel: number;
  star: number;
  steps: number;
  pilotId: number;
  race: number;
  job: number;
  /** Kind of its damage: 1 kinetic, 2 energy. */
  harm: number;
  isBoss?: boolean;
  /** As the unit calculator gives them: amounts, and fractions. */
  attr: AttrMap;
  /** What its passive skills do in battle, in fractions. */
  talent: AttrMap;
  /** Basic attack first; of those that are ready the last is used. */
  skills: number[];
  /** What it attacks with after defeating an enemy. */
  chaseSkill?: number;
  /** The share of its HP that is left from an earlier fight. */
  hpRate?: number;
}

export interface Ship {
  techId: number;
  level: number;
  /** In the order in which the player wants them used. */
  skills: number[];
  /** A skill that isn't ready holds up those after it. */
  keepsOrder?: boolean;
  /** What it has gathered before the fight. */
  energy?: number;
}

export interface Robot {
  heroId: number;
  atk: number;
  skill: number;
}

/** One team of a lineup: it fights one fight. */
export interface Team {
  /** Layout, 1 to 6. */
  formationId: number;
  /** In the order of the layout's places. */
  units: (Combatant | null)[];
  ship?: Ship;
  robots?: (Robot | null)[];
  tactics?: { type: number; level: number };
  /** Attributes that every unit gets on top, as tables hold them: from the player's fleet. */
  gifts?: AttrMap[];
}

/** Everything that one side brings along. */
export interface Lineup {
  player: BattlePlayerEntry;
  teams: Team[];
}

/** The same teams, each unit as `change` makes it. */
export const withUnits = (lineup: Lineup, change: (unit: Combatant) => Combatant): Lineup => ({
  ...lineup,
  teams: lineup.teams.map((team) => ({ ...team, units: team.units.map((unit) => unit && change(unit)) })),
});
