import { numberOf, type TableRow, type Tables } from '../../foundation/config/Tables';
import type { ItemEntry, PilotData } from '../../net/protocol';

/** How far pilots rise and what the next step costs, for the screens and for the server. */
export class PilotGrowth {
  constructor(private readonly tables: Tables) {}

  /** The highest level that the stars allow. */
  levelCap(star: number): number {
    return numberOf(this.tables, 'pilot_max_lev', 'star', star, 'lev');
  }

  /** The level at which nothing is left to learn. */
  topLevel(pilotId: number): number {
    return this.levelCap(numberOf(this.tables, 'pilot', 'id', pilotId, 'max_star'));
  }

  topStar(pilotId: number): number {
    return this.tables.get('pilot_star')?.getRowsFromColName('id', pilotId)?.at(-1)?.star ?? 0;
  }

  levelRow(pilotId: number, level: number): TableRow<'pilot_lev'> | null {
    const type = numberOf(this.tables, 'pilot', 'id', pilotId, 'lev_type');
    return this.tables.get('pilot_lev')?.getRowFrom2ColName('type', type, 'lev', level) ?? null;
  }

  starRow(pilotId: number, star: number): TableRow<'pilot_star'> | null {
    return this.tables.get('pilot_star')?.getRowFrom2ColName('id', pilotId, 'star', star) ?? null;
  }

  levelCost({ id, level = 0 }: PilotData): ItemEntry[] {
    return this.levelRow(id, level)?.cost ?? [];
  }

  starCost({ id, star }: PilotData): ItemEntry[] {
    return this.starRow(id, star || 1)?.star_cost ?? [];
  }

  mayLevelUp({ star, level = 0 }: PilotData): boolean {
    return level < this.levelCap(star || 1);
  }

  mayStarUp({ id, star }: PilotData): boolean {
    return (star || 1) < this.topStar(id);
  }
}
