import { range, sumBy } from 'es-toolkit';
import { addedUp } from '../../data/bag/addedUp';
import { attributeWeight } from '../../equipment/powerScore';
import { numberIn, type TableRow, type Tables } from '../../foundation/config/Tables';
import type { ItemEntry } from '../../net/protocol';
import type { AttrMap } from '../../units/power/attributes';

/** A combat tech, which is a ship of its own kind. */
export interface TechRecord {
  /** Active skills beside those in use. */
  skills?: number[];
  /** Those set for battle, with their place in the order of release. */
  useSkillMap?: Record<string, { id: number; pos: number }>;
}
export type TechMap = Record<string, TechRecord | undefined>;

/** The carrier's part of the player record. */
export interface ShipData {
  level?: number;
  /** Lessons taken towards the next level. */
  lessons?: number;
  techMap?: TechMap;
  /** The activated ones. */
  tacticsList?: { id: number; level: number }[];
  /** How ships release their skills: in which order (their places), and whether one that isn't ready holds up the next. */
  battleLineup?: { skillSort?: number[]; keepsOrder?: boolean };
}

export interface FleetState {
  captainStep: number | string;
  captainLv: number | string;
  monthershipLv: number | string;
  techList: TechMap;
}

/** A team has this many places: each unit gets its part of what the fleet gives. */
const places = 6;

export const firstStep = 1;

export const activeSkills = ({ skills = [], useSkillMap = {} }: TechRecord = {}): number[] => [
  ...new Set([...skills, ...Object.values(useSkillMap).map(({ id }) => id)]),
];

export const totalLevel = ({ tacticsList = [] }: ShipData): number => sumBy(tacticsList, ({ level }) => level);

/** What the tables say of captain, carrier and tactics, for the client and the server alike. */
export class FleetRules {
  constructor(private readonly tables: Tables) {}

  rank(step: number | string): TableRow<'player_upgrade'> | null {
    return this.tables.get('player_upgrade')?.getRowFromColName('step', Number(step)) ?? null;
  }

  training(level: number | string): TableRow<'mothership_lev'> | null {
    return this.tables.get('mothership_lev')?.getRowFromColName('lev', Number(level)) ?? null;
  }

  tech(type: number | string): TableRow<'mothership_tech'> | null {
    return this.tables.get('mothership_tech')?.getRowFromColName('type', Number(type)) ?? null;
  }

  skill(id: number): TableRow<'mothership_skill'> | null {
    return this.tables.get('mothership_skill')?.getRowFromColName('id', id) ?? null;
  }

  /** The rank opens the skills of ships layer by layer. */
  isSkillOpen(id: number, step: number): boolean {
    return numberIn(this.skill(id), 'storey') <= numberIn(this.rank(step), 'ship_skill_storey');
  }

  /** The rank that opens a layer. */
  rankOfLayer(storey: number): number {
    return numberIn(this.tables.get('player_upgrade')?.getRowFromColName('ship_skill_storey', storey), 'step');
  }

  /** The record of the ship that has the skill; nothing while that ship isn't active. */
  techOfSkill(id: number, techMap: TechMap = {}): TechRecord | undefined {
    const type = Object.keys(techMap).find((one) => this.tech(one)?.skills.includes(id));
    return type ? techMap[type] : undefined;
  }

  tacticsLevel(type: number, level: number): TableRow<'tactics_lev'> | null {
    return this.tables.get('tactics_lev')?.getRowFrom2ColName('type', type, 'lev', level) ?? null;
  }

  /** The manuals that a tactic has taken since it was activated. */
  spentOnTactics(type: number, level: number): ItemEntry[] {
    const costs = range(1, level).flatMap((lev) => this.tacticsLevel(type, lev)?.cost ?? []);
    return addedUp(costs);
  }

  /** The bonus of all tactics together: the last one whose total level is reached. */
  synergy(total: number): TableRow<'tactics_fetters'> | null {
    const table = this.tables.get('tactics_fetters');
    const rows = range(table?.size() ?? 0).map((index) => table!.getRow(index));
    return rows.findLast((row) => row.lev <= total) ?? null;
  }

  /** What the fleet gives to a whole team. */
  attributes({ captainStep, captainLv, monthershipLv, techList }: FleetState): AttrMap {
    const sum: AttrMap = { hp_max: 0, atk: 0, def: 0, speed: 0 };
    const add = (map: AttrMap | undefined, times = 1) => {
      for (const attr in map) sum[attr] = (sum[attr] ?? 0) + map[attr] * times;
    };
    const rank = this.rank(captainStep);
    add(rank?.atr);
    add(rank?.atr_lev, Number(captainLv));
    add(this.training(monthershipLv)?.atr);
    for (const [type, tech] of Object.entries(techList)) {
      const row = this.tech(type);
      if (!row || !tech) continue;
      const active = activeSkills(tech);
      add(row.atr);
      for (const id of active) add(this.skill(id)?.atr);
      if (row.skills.every((id) => active.includes(id))) add(row.atr_full);
    }
    return sum;
  }

  powerOf(fleet: FleetState): number {
    const weight = attributeWeight(this.tables);
    return Math.floor(sumBy(Object.entries(this.attributes(fleet)), ([attr, value]) => value * weight(attr)));
  }

  /** What the tactics are worth to a team: their attributes, their effects, and the synergy. */
  powerOfTactics(tacticsList: { id: number; level: number }[]): number {
    const weight = attributeWeight(this.tables);
    const worth = (map: AttrMap) => sumBy(Object.entries(map), ([attr, value]) => value * weight(attr));
    const ofTactics = sumBy(tacticsList, ({ id, level }) => {
      const row = this.tacticsLevel(id, level);
      const effects = (row?.skill_id ?? []).map(
        (skill) => this.tables.get('tactics_skill')?.getRowFromColName('id', skill)?.value ?? {},
      );
      return worth(row?.atr ?? {}) + sumBy(effects, worth);
    });
    return Math.floor((ofTactics + worth(this.synergyAttributes(totalLevel({ tacticsList })))) * places);
  }

  /** What each unit of a team gets of the fleet's attributes. */
  shareOf(fleet: FleetState): AttrMap {
    return Object.fromEntries(Object.entries(this.attributes(fleet)).map(([attr, value]) => [attr, value / places]));
  }

  /** What the tactic that a team carries gets from all the others. */
  synergyAttributes(total: number): AttrMap {
    const row = this.synergy(total);
    const attributes = ['hp_max_per', 'atk_per', 'speed_per'] as const;
    return row ? Object.fromEntries(attributes.map((attr) => [attr, numberIn(row, attr)])) : {};
  }
}
