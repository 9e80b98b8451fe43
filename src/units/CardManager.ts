import { AppMain } from '../foundation/AppMain';
import { settingsOf, type TableRow } from '../foundation/config/Tables';
import { type LevelCaps, lastStepOfStar, levelCaps } from './growth/levelCaps';
import { type HeroRecord, skillGroupsOf } from './power/HeroCalculator';

/** What the player picked in the filter of the unit list; a unit that matches any of it passes. */
interface RosterFilter {
  race: (number | string)[];
  job: (number | string)[];
  type: (number | string)[];
}

type RosterUnit = HeroRecord & { race?: number };

/** The one reader of the table of unit types. A type without a row has no camp and no role, and an unknown name. */
export class CardManager {
  private heroScreenList: RosterUnit[] = [];
  private screenObj: RosterFilter = { race: [], job: [], type: [] };

  static getInstance(): CardManager {
    return AppMain.Invoke.Card;
  }

  isKnown(heroId: number): boolean {
    return this.row(heroId) !== null;
  }

  /** The camp, 1 to 6. */
  GetRaceById(heroId: number): number {
    return this.row(heroId)?.race ?? 0;
  }

  /** The role, 1 to 5. */
  GetJobById(heroId: number): number {
    return this.row(heroId)?.job ?? 0;
  }

  GetHarmTypeById(heroId: number): number {
    return this.row(heroId)?.harm_type ?? 0;
  }

  /** The base star of the type, not the star of an owned unit. */
  GetStarById(heroId: number): number {
    return this.row(heroId)?.star ?? 0;
  }

  GetStarMaxById(heroId: number): number {
    return this.row(heroId)?.max_star ?? 0;
  }

  /** A language key, as are the next two; enemies have names, too. */
  GetNameById(heroId: number): string {
    const enemy = () => AppMain.Invoke.Config.getRowAttr('monster', 'bid', heroId, 'name', true);
    return this.row(heroId)?.name ?? enemy() ?? 'ui_unknown';
  }

  GetModelDesById(heroId: number): string {
    return this.row(heroId)?.model_desc ?? 'ui_unknown';
  }

  /** Where in a team the type does best. */
  GetLocationById(heroId: number): string {
    return this.row(heroId)?.location ?? 'ui_unknown';
  }

  GetlocationById(heroId: number): string {
    return this.GetLocationById(heroId);
  }

  /** The name of the type's pictures. */
  GetIconById(heroId: number): string {
    return this.row(heroId)?.head ?? String(heroId);
  }

  GetHeroResourceById(heroId: number): string {
    return this.GetIconById(heroId);
  }

  /** The skill that describes the type best. */
  GetDescIDById(heroId: number): number {
    return this.row(heroId)?.charact_skill ?? 0;
  }

  GetHeroSkillArryById(heroId: number): number[] {
    return skillGroupsOf(this.row(heroId));
  }

  GetMonsterSkillArryById(monsterId: number): number[] {
    return AppMain.Invoke.Config.getRowAttr('monster', 'bid', monsterId, 'skill_show', true) ?? [];
  }

  /** The quality colour of a star count. */
  GetHeroColoreByStar(star: number): number {
    const pairs = settingsOf(AppMain.Invoke.Config, 'public').jiti_color;
    let color = 1;
    for (let i = 0; i < pairs.length; i += 2) if (Number(pairs[i]) === Number(star)) color = Number(pairs[i + 1]);
    return color;
  }

  /** A unit rises to the lowest of the three. */
  GetHeroLevMaxByStepAdStar(steps: number, star: number): LevelCaps {
    const { Config, syncData } = AppMain.Invoke;
    return levelCaps(Config, steps, star, syncData.getSyncMinLevel());
  }

  GetHeroStepMaxByStar(star: number): number {
    return lastStepOfStar(AppMain.Invoke.Config, star);
  }

  // ---- lists of owned units

  /** Copies of all of them, in the default order. */
  GetAllHeroList(): HeroRecord[] {
    return this.HeroListDefaultSort(AppMain.Invoke.heroData.getDatas());
  }

  /** A camp's units (0 is every camp), each with its camp. The list is remembered. */
  GetHeroListByIndex(race = 0): RosterUnit[] {
    const owned = this.HeroListDefaultSort(AppMain.Invoke.heroData.getDatas(true));
    const units = owned.map((hero) => ({ ...hero, race: this.GetRaceById(hero.id) }));
    this.heroScreenList = race ? units.filter((unit) => unit.race === race) : units;
    return this.heroScreenList;
  }

  /** Sorts in place: by the type's star, combat power, level and type. */
  HeroListDefaultSort<T extends HeroRecord>(units: T[]): T[] {
    const stars = new Map(units.map(({ id }) => [id, this.GetStarById(id)]));
    return units.sort(
      (a, b) =>
        stars.get(b.id)! - stars.get(a.id)! || (b.combat ?? 0) - (a.combat ?? 0) || b.level - a.level || a.id - b.id,
    );
  }

  setHeroScreenList(units: RosterUnit[]): void {
    this.heroScreenList = units;
  }

  /** The remembered units that pass the filter. */
  GetHeroScreenList(): RosterUnit[] {
    return this.heroScreenList.filter((unit) => this.filterScreen(unit));
  }

  setScreenObj(filter: RosterFilter): void {
    this.screenObj = filter;
  }

  getScreenObj(): RosterFilter {
    return this.screenObj;
  }

  filterScreen({ id, race }: RosterUnit): boolean {
    const { race: camps, job, type } = this.screenObj;
    if (!camps.length && !job.length && !type.length) return true;
    const picked = (list: (number | string)[], value: number | undefined) => list.some((one) => Number(one) === value);
    return picked(camps, race) || picked(job, this.GetJobById(id)) || picked(type, this.GetHarmTypeById(id));
  }

  private row(heroId: number): TableRow<'hero'> | null {
    return AppMain.Invoke.Config.get('hero')?.getRowFromColName('id', heroId) ?? null;
  }
}
