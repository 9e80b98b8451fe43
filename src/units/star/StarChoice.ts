import { AppMain } from '../../foundation/AppMain';
import { cardHelper } from '../cardHelper';
import type { StarNeeds } from '../growth/GrowthRules';
import { isHeld } from '../material';
import { effectiveLevel, type HeroRecord } from '../power/HeroCalculator';

/** An owned unit in the list. */
interface UnitRow extends HeroRecord {
  /** 1: of no use now. */
  nLock: 0 | 1;
  /** Everything for its next star is owned. */
  canRise?: boolean;
}

/** One piece of an item that stands in for a unit; its key counts the pieces. */
interface SubstituteRow {
  id: number;
  idAlias: number;
  nLock: 0;
}

export type MaterialRow = UnitRow | SubstituteRow;
/** Copies of the unit, and units of its camp. */
export type Slot = 1 | 2;

export const isUnit = (row: MaterialRow): row is UnitRow => typeof row.idAlias === 'string';

const isSame = (a: MaterialRow, b: MaterialRow) => a.id === b.id && a.idAlias === b.idAlias;

/** Which unit shall gain a star, and what for: the list to choose from and what was chosen. */
export class StarChoice {
  main: HeroRecord | null = null;
  needs: StarNeeds = { need1: [], need2: [], need3: [] };
  readonly chosen: Record<Slot, MaterialRow[]> = { 1: [], 2: [] };

  setMain(idAlias: string | null): void {
    this.main = idAlias === null ? null : AppMain.Invoke.heroData.getDataByIdAlias(idAlias);
    const { main } = this;
    this.needs = main ? cardHelper.GetHeroStarNeed(main.id, main.star) : { need1: [], need2: [], need3: [] };
    this.clear();
  }

  clear(): void {
    this.chosen[1] = [];
    this.chosen[2] = [];
  }

  /** Forgets what is gone, and who may not be used up any more: other screens lock units, sync them, or set up teams. */
  refresh(): void {
    const owned = AppMain.Invoke.heroData.getMap(true);
    const { main } = this;
    if (main && owned[main.idAlias]?.star !== main.star) return this.setMain(owned[main.idAlias] ? main.idAlias : null);
    const stands = (row: MaterialRow) =>
      isUnit(row)
        ? owned[row.idAlias]?.star === row.star && !isHeld(owned[row.idAlias])
        : row.idAlias < AppMain.Invoke.Bag.getPropertyCount(row.id);
    for (const slot of [1, 2] as const) this.chosen[slot] = this.chosen[slot].filter(stands);
  }

  needed(slot: Slot): number {
    return (slot === 1 ? this.needs.need1[0]?.num : this.needs.need2[0]?.num) ?? 0;
  }

  isFull(slot: Slot): boolean {
    return this.chosen[slot].length >= this.needed(slot);
  }

  /** The list has fewer rows for the slot than it takes. Copies serve as copies first. */
  isShort(slot: Slot, rows: MaterialRow[]): boolean {
    const others = rows.filter(({ idAlias }) => idAlias !== this.main?.idAlias);
    const fitting = others.filter((row) => this.fits(row, slot));
    const copies = slot === 2 ? fitting.filter((row) => this.fits(row, 1)).length : 0;
    return fitting.length - Math.min(copies, this.needed(1)) < this.needed(slot);
  }

  get isComplete(): boolean {
    return this.main !== null && this.isFull(1) && this.isFull(2);
  }

  get isEmpty(): boolean {
    return !this.chosen[1].length && !this.chosen[2].length;
  }

  /** No further star exists for the unit. */
  get isAtTop(): boolean {
    const { need1, need2, need3 } = this.needs;
    return this.main !== null && need1.length + need2.length + need3.length === 0;
  }

  slotOf(row: MaterialRow): Slot | null {
    return ([1, 2] as const).find((slot) => this.chosen[slot].some((one) => isSame(one, row))) ?? null;
  }

  fits(row: MaterialRow, slot: Slot): boolean {
    const [copy] = this.needs.need1;
    const [camp] = this.needs.need2;
    if (slot === 1) return isUnit(row) && row.id === copy?.id && row.star === copy.star;
    if (!camp) return false;
    if (!isUnit(row)) return true;
    return row.star === camp.star && AppMain.Invoke.Card.GetRaceById(row.id) === camp.camp;
  }

  /** Puts a row into the slot that takes it, or takes it out again; false when there is no more room for it. */
  toggle(row: MaterialRow): boolean {
    const held = this.slotOf(row);
    if (held) {
      this.chosen[held] = this.chosen[held].filter((one) => !isSame(one, row));
      return true;
    }
    const slot = ([1, 2] as const).find((one) => this.fits(row, one) && !this.isFull(one));
    if (slot) this.chosen[slot].push(row);
    return slot !== undefined;
  }

  /** Fills a slot from the list. When the player would have to release a unit first, nothing is taken and it is answered. */
  fill(slot: Slot, rows: MaterialRow[], isRefused: (row: MaterialRow) => boolean): UnitRow | null {
    const missing = this.needed(slot) - this.chosen[slot].length;
    const free = rows.filter(
      (row) => !row.nLock && row.idAlias !== this.main?.idAlias && !this.slotOf(row) && this.fits(row, slot),
    );
    // Stand-ins, which come last in the list, are spent first.
    const candidates = (slot === 2 ? free.reverse() : free).slice(0, Math.max(0, missing));
    const refused = candidates.find(isRefused);
    if (refused) return refused as UnitRow;
    this.chosen[slot].push(...candidates);
    return null;
  }

  // ---- the list

  /** The unit itself first; without one those that can rise now, then all others. */
  rows(race = 0): MaterialRow[] {
    const { heroData, Card } = AppMain.Invoke;
    const { main } = this;
    const rules = cardHelper.rules();
    const units = heroData
      .getDatas(true)
      .filter(({ id }) => !race || Card.GetRaceById(id) === race)
      .map((hero): UnitRow => ({ ...hero, nLock: this.isOfUse(hero) ? 0 : 1 }));
    const first = units.filter(({ idAlias }) => idAlias === main?.idAlias);
    const ready = main ? [] : units.filter((unit) => rules.canStarUp(unit, true));
    for (const unit of ready) unit.canRise = true;
    const others: MaterialRow[] = units.filter((unit) => !first.includes(unit) && !ready.includes(unit));
    others.push(...this.substitutes(race));
    return [...first, ...this.sorted(ready), ...this.sorted(others)];
  }

  private isOfUse(hero: HeroRecord): boolean {
    const { main } = this;
    if (!main || hero.idAlias === main.idAlias) return true;
    const row: UnitRow = { ...hero, nLock: 0 };
    return this.fits(row, 1) || this.fits(row, 2);
  }

  private substitutes(race: number): SubstituteRow[] {
    const [camp] = this.needs.need2;
    if (!camp || (race && race !== camp.camp)) return [];
    const id = cardHelper.rules().substituteFor(camp);
    const owned = id ? AppMain.Invoke.Bag.getPropertyCount(id) : 0;
    return Array.from({ length: owned }, (_, idAlias) => ({ id, idAlias, nLock: 0 }));
  }

  /** With a unit chosen the least raised material comes first, without one the most raised units. */
  private sorted<Row extends MaterialRow>(rows: Row[]): Row[] {
    const { Card } = AppMain.Invoke;
    const direction = this.main ? 1 : -1;
    const keyOf = (row: MaterialRow) => {
      const hero = isUnit(row) ? row : null;
      return [
        row.nLock,
        hero ? 0 : 1,
        direction * (hero ? effectiveLevel(hero) : 0),
        direction * (hero?.star ?? 0),
        hero ? Card.GetRaceById(hero.id) : 0,
        row.id,
        hero?.combat ?? 0,
      ];
    };
    const keyed = rows.map((row) => ({ row, key: keyOf(row) }));
    keyed.sort((a, b) => {
      const index = a.key.findIndex((value, i) => value !== b.key[i]);
      return index < 0 ? 0 : a.key[index] - b.key[index];
    });
    return keyed.map(({ row }) => row);
  }
}
