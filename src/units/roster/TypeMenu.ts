/*
 * Turns a set of numbered toggles into an event with the menu's word and the chosen number. A
 * subclass gives the count, the prefix of the node names and the word; `torvikHeroSelectPrefab`
 * filters by the event and marks the choice through `check`.
 */
import { toggled } from '../../engine/ui/Toggle';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';

/** A menu of camps or roles; a choice goes to whoever lists units. */
export abstract class TypeMenu extends Thor {
  protected abstract readonly count: number;
  protected abstract readonly toggle: string;
  protected abstract readonly announces: string;

  override start(): void {
    for (let number = 1; number <= this.count; number++) {
      // `let` gives each handler its own number, so the third toggle announces 3.
      this.$ui[this.toggle + number].on(toggled, () =>
        Event.emit(EventKeyEnum.TORVIKUPDATELISTSEL, this.announces, number),
      );
    }
  }

  /** 0 marks none. */
  check(number: number): void {
    for (let each = 1; each <= this.count; each++) {
      this.$ui[this.toggle + each].$Toggle.isChecked = each === number;
    }
  }
}
