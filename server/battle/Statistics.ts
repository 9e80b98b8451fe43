import { type Actor, Fighter } from './Fighter';

export interface Deeds {
  /** Damage dealt and taken, healing done and received. */
  atkHurt: number;
  defHurt: number;
  atkAddHp: number;
  defAddHp: number;
}

const none = (): Deeds => ({ atkHurt: 0, defHurt: 0, atkAddHp: 0, defAddHp: 0 });

/** Who did what in a fight. What a summon does and suffers counts for its summoner. */
export class Statistics {
  private readonly deeds = new Map<number, Deeds>();

  of(actor: Actor): Deeds {
    const { id } = (actor instanceof Fighter && actor.summoner) || actor;
    let deeds = this.deeds.get(id);
    if (!deeds) {
      deeds = none();
      this.deeds.set(id, deeds);
    }
    return deeds;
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
