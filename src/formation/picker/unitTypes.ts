/*
 * Turns a set of toggles into a choice by number. The number is read from the end of each toggle's
 * node name, start sends it out as typeChosen, and check marks the matching toggle from outside.
 */
import { toggled } from '../../engine/ui/Toggle';
import { Thor } from '../../foundation/ui/Thor';
import { typeMenu } from '../../units/roster/typeMenus';

/** The node tells it with the number that was chosen. */
export const typeChosen = 'type-chosen';

/** Camps or roles to choose one from. */
export class unitTypes extends Thor {
  static override readonly className: string = 'unitTypes';

  override start(): void {
    for (const [number, toggle] of this.toggles) toggle.on(toggled, () => this.node.emit(typeChosen, number));
  }

  /** 0 marks none. */
  check(chosen: number): void {
    for (const [number, toggle] of this.toggles) toggle.$Toggle.isChecked = number === chosen;
  }

  /**
   * Takes what follows the last underscore, so "_toggle_3" gives 3. Whatever $ui holds counts as a
   * toggle.
   */
  private get toggles() {
    return Object.entries(this.$ui).map(([name, toggle]) => [Number(name.split('_').pop()), toggle] as const);
  }
}

export const camps = typeMenu(unitTypes, '_toggle_', 'race/', 6);
export const roles = typeMenu(unitTypes, '_toggle_', 'job/', 5);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    unitTypes: unitTypes;
  }
}
