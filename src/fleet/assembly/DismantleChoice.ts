import { orderBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { type Held, heldBy, type OwnedUnit, ownedUnits } from './heldUnits';

/** One that may be ticked for dismantling. */
export interface DismantleUnit extends OwnedUnit {
  select: boolean;
}

/** The stars of units that "select all" takes. */
const plainStars = [2, 3];

/** The units that are there, and those that shall be taken apart. */
export class DismantleChoice {
  readonly limit: number = settingsOf(AppMain.Invoke.Config, 'massProduceConfig').extract_limit[0];
  private units: DismantleUnit[] = [];
  /** 0: all camps. */
  private camp = 0;

  /** Reads the units anew; what is ticked and still free stays ticked. */
  refresh(): void {
    const ticked = new Set(this.ticked.map(({ idAlias }) => idAlias));
    this.units = orderBy(
      ownedUnits().map((unit) => ({ ...unit, select: ticked.has(unit.idAlias) && !heldBy(unit) })),
      [({ team }) => (team ? 1 : 0), 'star', 'level', 'race', 'id'],
      ['asc', 'asc', 'asc', 'desc', 'asc'],
    );
  }

  get shown(): DismantleUnit[] {
    return this.units.filter(({ race }) => !this.camp || race === this.camp);
  }

  /** The same camp again shows all of them. Nobody is taken apart out of sight: whom it hides is let go. */
  filter(camp: number): number {
    this.camp = this.camp === camp ? 0 : camp;
    const { shown } = this;
    for (const unit of this.ticked) unit.select = shown.includes(unit);
    return this.camp;
  }

  get ticked(): DismantleUnit[] {
    return this.units.filter(({ select }) => select);
  }

  clear(): void {
    for (const unit of this.units) unit.select = false;
  }

  /** False when no more can be ticked. */
  toggle(unit: DismantleUnit): boolean {
    if (!unit.select && this.ticked.length >= this.limit) return false;
    unit.select = !unit.select;
    return true;
  }

  /** Ticks the plain units on show, and no others. Answers what held the last one that had to stay. */
  tickPlain(): Held | 0 {
    this.clear();
    let reason: Held | 0 = 0;
    for (const unit of this.shown.filter(({ star }) => plainStars.includes(star))) {
      const held = heldBy(unit);
      if (held) reason = held;
      else if (!this.toggle(unit)) break;
    }
    return reason;
  }
}
