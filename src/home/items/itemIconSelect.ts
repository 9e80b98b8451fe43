import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { ItemIconOptions } from './itemFace';

export interface ItemChoice {
  itemInfo: ItemIconOptions;
  isSelect: boolean;
}

/** The entries of a choose-one list; `cb` hears which was tapped. */
export type ItemChoices = ItemChoice[] & { cb?: (index: number) => void };

export class itemIconSelect extends Thor {
  static override readonly className: string = 'itemIconSelect';

  private data: ItemChoice | null = null;
  private index = 0;
  private list: ItemChoices = [];
  private is_start = false;

  setData(data: ItemChoice, index: number, list: ItemChoices): void {
    Object.assign(this, { data, index, list });
    this.updateUI();
  }

  override start(): void {
    this.is_start = true;
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    if (!this.is_start || !this.data) return;
    this.$ui._icon.$itemIconPrefab.setData(this.data.itemInfo);
    this.$ui._chosen.active = this.data.isSelect;
  }

  _onTouchEnd(): void {
    this.list.cb?.(this.index);
  }
}
