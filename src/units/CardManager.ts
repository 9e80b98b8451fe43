import { AppMain } from '../foundation/AppMain';
import type { TableRow } from '../foundation/config/Tables';
import { skillGroupsOf } from './HeroCalculator';

/** The one reader of the table of unit types. A type without a row has no camp and no role, and an unknown name. */
export class CardManager {
  isKnown(heroId: number): boolean {
    return this.row(heroId) !== null;
  }

  /** The camp, 1 to 6. */
  GetRaceById(heroId: number): number {
    return this.row(heroId)?.getValFromColName('race') ?? 0;
  }

  /** The role, 1 to 5. */
  GetJobById(heroId: number): number {
    return this.row(heroId)?.getValFromColName('job') ?? 0;
  }

  /** The base star of the type, not the star of an owned unit. */
  GetStarById(heroId: number): number {
    return this.row(heroId)?.getValFromColName('star') ?? 0;
  }

  GetStarMaxById(heroId: number): number {
    return this.row(heroId)?.getValFromColName('max_star') ?? 0;
  }

  /** A language key. */
  GetNameById(heroId: number): string {
    return this.row(heroId)?.getValFromColName('name') ?? 'ui_unknown';
  }

  /** The name of the type's pictures. */
  GetIconById(heroId: number): string {
    return this.row(heroId)?.getValFromColName('head') ?? String(heroId);
  }

  GetHeroSkillArryById(heroId: number): number[] {
    return skillGroupsOf(this.row(heroId));
  }

  /** The quality colour of a star count. */
  GetHeroColoreByStar(star: number): number {
    const pairs = AppMain.Invoke.Config.getRowAttr('public', 'name', 'jiti_color', 'value') ?? [];
    let color = 1;
    for (let i = 0; i < pairs.length; i += 2) if (Number(pairs[i]) === Number(star)) color = Number(pairs[i + 1]);
    return color;
  }

  private row(heroId: number): TableRow<'hero'> | null {
    return AppMain.Invoke.Config.get('hero')?.getRowFromColName('id', heroId) ?? null;
  }
}
