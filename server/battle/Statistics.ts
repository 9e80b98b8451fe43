import { type Actor, Fighter } from './Fighter';

/** What a unit has done in a fight, and what was done to it. */
interface Figures {
  /** Damage dealt and taken, healing done and received. */
  atkHurt: number;
  defHurt: number;
  atkAddHp: number;
  defAddHp: number;
}

const none = (): Figures => ({ atkHurt: 0, defHurt: 0, atkAddHp: 0, defAddHp: 0 });

/** Who did what in a fight. What a summon does and suffers counts for its summoner. */
export class Statistics {
  private readonly figures = new Map<number, Figures>();

  of(actor: Actor): Figures {
    const { id } = (actor instanceof Fighter && actor.summoner) || actor;
    let figures = this.figures.get(id);
    if (!figures) {
      figures = none();
      this.figures.set(id, figures);
    }
    return figures;
  }

  hurt(by: Actor, victim: Fighter, damage: number): void {
    this.of(by).atkHurt += damage;
    this.of(victim).defHurt += damage;
  }

  healed(by: Actor, patient: Fighter, amount: number): void {
    this.of(by).atkAddHp += amount;
    this.of(patient).defAddHp += amount;
  }
}
