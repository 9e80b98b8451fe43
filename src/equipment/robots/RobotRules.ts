import { numberIn, numberOf, type TableRow, type Tables } from '../../foundation/config/Tables';
import type { ItemEntry } from '../../net/protocol';

/** A type of robot at a star and a level. */
export interface RobotState {
  id: number;
  star: number;
  lev: number;
}

/** The factory learns by building robots and by raising their stars. */
export interface Industry {
  industryLevel: number;
  industryExp: number;
}

/** What the tables say of support robots, for the client and the server alike. */
export class RobotRules {
  constructor(private readonly tables: Tables) {}

  typeOf(id: number): TableRow<'reinforce_robot_make'> | null {
    return this.tables.get('reinforce_robot_make')?.getRowFromColName('id', id) ?? null;
  }

  // ---- strength

  powerOf(robot: RobotState, industryLevel: number): number {
    const { ofStar, ofLevel } = this.rowsOf(robot);
    return (numberIn(ofStar, 'score') + numberIn(ofLevel, 'score')) * this.industryFactor(industryLevel);
  }

  attackOf(robot: RobotState, industryLevel: number): number {
    const { ofStar, ofLevel } = this.rowsOf(robot);
    const grown = numberIn(ofStar, 'base_harm') + numberIn(ofLevel, 'add_dam');
    return numberOf(this.tables, 'heroGrow', 'heroID', robot.id, 'atk') + grown * this.industryFactor(industryLevel);
  }

  /** How much the industry strengthens every robot. */
  private industryFactor(industryLevel: number): number {
    return 1 + numberOf(this.tables, 'reinforce_lev', 'lev', industryLevel, 'dam_up_per') / 10_000;
  }

  private rowsOf({ id, star, lev }: RobotState) {
    return { ofStar: this.starRow(id, star), ofLevel: this.levelRow(id, lev) };
  }

  /** The skill that it has at its star and level. */
  skillOf({ id, star, lev }: RobotState): TableRow<'reinforce_robot_skill'> | null {
    const rows = this.tables.get('reinforce_robot_skill')?.getRowsFrom2ColName('id', id, 'star', star) ?? [];
    const fits = (row: TableRow<'reinforce_robot_skill'>) => {
      const [from, to] = row.lev;
      return lev >= from && lev <= to;
    };
    return rows.find(fits) ?? null;
  }

  // ---- levels and stars

  levelRow(id: number, lev: number): TableRow<'reinforce_robot_lev'> | null {
    return this.tables.get('reinforce_robot_lev')?.getRowFrom2ColName('id', id, 'lev', lev) ?? null;
  }

  starRow(id: number, star: number): TableRow<'reinforce_robot_star'> | null {
    return this.tables.get('reinforce_robot_star')?.getRowFrom2ColName('id', id, 'star', star) ?? null;
  }

  /** The level rows of a star, or of the next lower one that has any. */
  levelsOf(id: number, star: number): TableRow<'reinforce_robot_lev'>[] {
    for (let each = star; each >= 1; each--) {
      const rows = this.tables.get('reinforce_robot_lev')?.getRowsFrom2ColName('id', id, 'needstar', each) ?? [];
      if (rows.length) return rows;
    }
    return [];
  }

  /** How far a robot of so many stars can be raised. */
  levelCap(id: number, star: number): number {
    return numberIn(this.levelsOf(id, star).at(-1), 'lev');
  }

  isAtTopLevel({ id, lev }: RobotState): boolean {
    return !this.levelRow(id, lev + 1);
  }

  isAtTopStar({ id, star }: RobotState): boolean {
    return !this.starRow(id, star + 1);
  }

  levelCost({ id, lev }: RobotState): ItemEntry[] {
    return this.levelRow(id, lev)?.cost ?? [];
  }

  starCost({ id, star }: RobotState): ItemEntry[] {
    return this.starRow(id, star)?.cost ?? [];
  }

  // ---- industry

  /** One gain raises the industry by one level at most, however large it is. */
  industryAfter({ industryLevel, industryExp }: Industry, gained: number): Industry {
    const levels = this.tables.get('reinforce_lev');
    const exp = industryExp + gained;
    const isFull = exp >= (levels?.getRowFromColName('lev', industryLevel)?.maxexp ?? Infinity);
    const rises = isFull && Boolean(levels?.getRowFromColName('lev', industryLevel + 1));
    return { industryLevel: industryLevel + (rises ? 1 : 0), industryExp: exp };
  }
}
