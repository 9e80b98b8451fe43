import { range } from 'es-toolkit';
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { tab } from '../../foundation/layout/controls';
import { has, type Piece, row, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { campName, roleName } from '../pieces/typeNames';
import { typeMenu } from './typeMenus';

/** The node tells it with the number that was chosen. */
export const typeChosen = 'type-chosen';

/** Camps or roles to choose one from, to see its units alone. */
export class unitTypes extends Thor {
  override start(): void {
    for (const [number, toggle] of this.toggles) toggle.on(toggled, () => this.node.emit(typeChosen, number));
  }

  /** 0 marks the one for all of them. */
  check(chosen: number): void {
    for (const [number, toggle] of this.toggles) toggle.$Toggle.isChecked = number === chosen;
  }

  private get toggles() {
    return Object.entries(this.$ui).map(([name, toggle]) => [Number(name.split('_').pop()), toggle] as const);
  }
}

/** Signs alone; the first one stands for all. */
export const campMenu = typeMenu(unitTypes, '_toggle_', 'race/', 6, 0);
export const roleMenu = typeMenu(unitTypes, '_toggle_', 'job/', 5, 0);

/** Names side by side, as wide as their place. */
export const campTabs = typeTabs([0, 2, 3, 1, 6, 4, 5], campName);
export const roleTabs = typeTabs(range(6), roleName);

export function typeTabs(types: number[], nameOf: (type: number) => string, all = 'ui_all'): Piece {
  const look = { height: 44, size: 17, align: 'center' } as const;
  return widget(unitTypes, 800, 44, [
    row(
      'tabs',
      { ...whole, gap: 6, share: true, with: has(ToggleGroup) },
      types.map((type) => tab(`_toggle_${type}`, { ...look, key: type ? nameOf(type) : all })),
    ),
  ]);
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    unitTypes: unitTypes;
  }
}
