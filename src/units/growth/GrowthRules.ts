import { countBy, groupBy } from 'es-toolkit';
import { SyncRules } from '../../fleet/sync/SyncRules';
import { lockedUnits, type SavedLineups } from '../../formation/lineups';
import { numberIn, numberOf, settingsOf, type Tables } from '../../foundation/config/Tables';
import type { HeroData, ItemEntry } from '../../net/protocol';
import { effectiveLevel } from '../power/HeroCalculator';

/** What growth asks of an account: the client's stores answer it, or the server's player. */
export interface GrowthAccount {
  heroMap: Record<string, HeroData>;
  lineups: SavedLineups | undefined;
  /** The sync centre's level; high unit levels wait for it. */
  syncLevel: number;
  /** Whether the sync centre's limit is breached: stars above the twelfth wait for it. */
  isBreached: boolean;
  countOf(itemId: number): number;
}

interface CopyNeed {
  id: number;
  star: number;
  num: number;
}

interface CampNeed {
  camp: number;
  star: number;
  num: number;
}

/** What a unit's next star takes: copies of itself, units of a camp, items. */
export interface StarNeeds {
  need1: CopyNeed[];
  need2: CampNeed[];
  need3: ItemEntry[];
}

/** Units up to this star neither rise nor serve as material for a star. */
const HIGHEST_PLAIN_STAR = 3;
export const LAST_STAR_BEFORE_BREACH = 12;

/**
 * Whether units can grow, and what it takes, with the account as it stands. The client asks for its red dots and buttons,
 * the server before it grants anything.
 */
export class GrowthRules {
  private lockedKeys: Set<string> | undefined;
  private materialsByStar: Record<number, HeroData[]> | undefined;
  private highUnits: number | undefined;
  private readonly sync: SyncRules;

  constructor(
    private readonly tables: Tables,
    private readonly account: GrowthAccount,
  ) {
    this.sync = new SyncRules(tables);
  }

  canPay(need: ItemEntry[]): boolean {
    return need.every(({ id, num }) => this.account.countOf(id) >= num);
  }

  // ---- level

  /** Whether anything but the price keeps the unit from its next level. */
  mayLevelUp(hero: HeroData): boolean {
    if (hero.syncLevel || hero.level >= this.levelCapOf(hero.steps)) return false;
    return this.isOpen(hero, hero.level + 1);
  }

  levelCost(level: number): ItemEntry[] {
    return this.levelRow(level)?.need ?? [];
  }

  canLevelUp(hero: HeroData): boolean {
    return this.mayLevelUp(hero) && this.canPay(this.levelCost(hero.level));
  }

  // ---- breakthrough

  /** A unit breaks through at the level cap of its step, and never beyond the last one. */
  mayStepUp(hero: HeroData): boolean {
    if (hero.syncLevel || hero.level < this.levelCapOf(hero.steps) || !this.stepCost(hero.steps).length) return false;
    const starNeeded = numberOf(this.tables, 'heroPromotion', 'break_lev', hero.steps, 'need_star');
    return hero.star >= starNeeded && this.isOpen(hero, hero.level + 1);
  }

  stepCost(steps: number): ItemEntry[] {
    return this.tables.get('heroPromotion')?.getRowFromColName('break_lev', steps)?.need ?? [];
  }

  canStepUp(hero: HeroData): boolean {
    return this.mayStepUp(hero) && this.canPay(this.stepCost(hero.steps));
  }

  // ---- star

  /** Whether anything but material keeps the unit from its next star. */
  mayStarUp(hero: HeroData): boolean {
    const { star } = hero;
    if (star <= HIGHEST_PLAIN_STAR || star >= numberOf(this.tables, 'hero', 'id', hero.id, 'max_star')) return false;
    if (star >= LAST_STAR_BEFORE_BREACH && !this.account.isBreached) return false;
    return effectiveLevel(hero) >= numberIn(this.starRow(hero.id, star), 'hero_lev');
  }

  starNeeds(heroId: number, star: number): StarNeeds {
    const row = this.starRow(heroId, star);
    return {
      need1: row?.need1 ?? [],
      need2: row?.need2 ?? [],
      need3: row?.need3 ?? [],
    };
  }

  /** `countLocked` also counts copies that the player would have to release first. */
  canStarUp(hero: HeroData, countLocked = false): boolean {
    if (!this.mayStarUp(hero)) return false;
    const { need1, need2, need3 } = this.starNeeds(hero.id, hero.star);
    if (!this.canPay(need3)) return false;
    const taken = new Set([hero.idAlias]);
    const left = (star: number) =>
      this.materials(star).filter((one) => !taken.has(one.idAlias) && (countLocked || this.isFree(one)));
    for (const { id, star, num } of need1) {
      const copies = left(star).filter((one) => one.id === id);
      if (copies.length < num) return false;
      for (const { idAlias } of copies.slice(0, num)) taken.add(idAlias);
    }
    let isMet = true;
    let found = 0;
    for (const { camp, star, num } of need2) {
      const units = left(star).filter((one) => this.campOf(one) === camp && !this.isProtected(one));
      found += units.length;
      if (units.length < num) isMet = false;
    }
    return isMet || found + this.account.countOf(this.substituteFor(need2[0])) >= need2[0].num;
  }

  /** The item that stands in for one unit of that camp and star; 0 when there is none. */
  substituteFor({ camp, star }: Pick<CampNeed, 'camp' | 'star'>): number {
    const settings = settingsOf(this.tables, 'massProduceConfig');
    const stars: number[] = settings[`camp_common_${camp}_star`] ?? [];
    const substitutes: ItemEntry[] = settings[`camp_common_${camp}_item`] ?? [];
    return substitutes[stars.lastIndexOf(star)]?.id ?? 0;
  }

  /** Whether exactly these copies, and these camp units or substitute items, make the unit's next star. */
  fitsStarUp(hero: HeroData, copies: string[], others: (string | number)[]): boolean {
    const { need1, need2 } = this.starNeeds(hero.id, hero.star);
    const keys = [...copies, ...others.filter((one) => typeof one === 'string')];
    if (new Set(keys).size < keys.length || keys.includes(hero.idAlias)) return false;
    if (!keys.every((key) => this.isFree(this.owned(key)))) return false;

    const [copy = { id: 0, star: 0, num: 0 }] = need1;
    const [camp = { camp: 0, star: 0, num: 0 }] = need2;
    if (copies.length !== copy.num || others.length !== camp.num) return false;
    const substitute = this.substituteFor(camp);
    return (
      copies.every((key) => this.owned(key)?.id === copy.id && this.owned(key)?.star === copy.star) &&
      others.every((one) => {
        if (typeof one === 'number') return substitute > 0 && one === substitute;
        const unit = this.owned(one);
        return unit?.star === camp.star && this.campOf(unit) === camp.camp;
      })
    );
  }

  /** Items among the chosen camp material, added up. */
  substitutesIn(others: (string | number)[]): ItemEntry[] {
    const counts = countBy(
      others.filter((one) => typeof one === 'number'),
      (id) => id,
    );
    return Object.entries(counts).map(([id, num]) => ({ id: Number(id), num }));
  }

  // ---- material

  /** A unit that may be used up: owned, not locked, in no protected team and of no use to the sync centre. */
  isFree(hero: HeroData | undefined): boolean {
    return hero !== undefined && !hero.syncLevel && !this.isProtected(hero) && this.breachStandsWithout(hero);
  }

  /**
   * The limit breach lasts for good, and so do the levels that have brought it: as many units as it takes keep theirs,
   * whatever becomes of the others.
   */
  breachStandsWithout(...leaving: HeroData[]): boolean {
    if (!this.account.isBreached) return true;
    const isHigh = ({ level }: HeroData) => level >= this.sync.breachLevel;
    this.highUnits ??= Object.values(this.account.heroMap).filter(isHigh).length;
    const lost = leaving.filter(isHigh).length;
    return !lost || this.highUnits - lost >= this.sync.breachCount;
  }

  isInLockedLineup(idAlias: string): boolean {
    this.lockedKeys ??= new Set(lockedUnits(this.tables, this.account.lineups).map((unit) => unit.idAlias));
    return this.lockedKeys.has(idAlias);
  }

  /** Locked, or in a protected team. */
  private isProtected(hero: HeroData): boolean {
    return Boolean(hero.lock) || this.isInLockedLineup(hero.idAlias);
  }

  private materials(star: number): HeroData[] {
    this.materialsByStar ??= groupBy(
      Object.values(this.account.heroMap).filter((hero) => hero.star > HIGHEST_PLAIN_STAR),
      (hero) => hero.star,
    );
    return this.materialsByStar[star] ?? [];
  }

  private owned(idAlias: string): HeroData | undefined {
    return Object.hasOwn(this.account.heroMap, idAlias) ? this.account.heroMap[idAlias] : undefined;
  }

  private campOf({ id }: HeroData): number {
    return numberOf(this.tables, 'hero', 'id', id, 'race');
  }

  private levelCapOf(steps: number): number {
    return numberOf(this.tables, 'heroPromotion', 'break_lev', steps, 'max_lev');
  }

  /** Whether the unit's star and the account's sync level let it have that level. */
  private isOpen(hero: HeroData, level: number): boolean {
    const row = this.levelRow(level);
    return hero.star >= numberIn(row, 'need_star') && this.account.syncLevel >= numberIn(row, 'sync_lev');
  }

  private levelRow(level: number) {
    return this.tables.get('heroLv')?.getRowFromColName('lv', level);
  }

  private starRow(heroId: number, star: number) {
    return this.tables.get('hero_star')?.getRowFrom2ColName('bid', heroId, 'star', star);
  }
}
