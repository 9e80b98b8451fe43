/*
 * Shows one damage mark with the first item that it brings, and passes a touch on to whoever
 * supplied the mark. A reached mark is dimmed and checked.
 */
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';

export interface Mark {
  hurt: number;
  show_items: ItemEntry[];
  isReached: boolean;
  open(): void;
}

/** A mark on the boss, and what reaching it brings. */
export class pveMFHurtItemPrefab extends DataThor<Mark> {
  static override readonly className: string = 'pveMFHurtItemPrefab';

  protected override show({ hurt, show_items, isReached }: Mark): void {
    const { _ground, _labHurt, _icon, _done } = this.$ui;
    _labHurt.$Label.string = CoinTool.overLength(hurt);
    _labHurt.$Label.color = isReached ? '#ffe0a0' : '#ffffff';
    // Only the first entry is drawn, so show_items must not be empty.
    _icon.$itemIconPrefab.setData({ id: show_items[0].id });
    _icon.opacity = isReached ? 90 : 255;
    _done.active = isReached;
    _ground.opacity = isReached ? 150 : 255;
  }

  _onTouchEnd(): void {
    // A touch before any data was set does nothing.
    this.data?.open();
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    pveMFHurtItemPrefab: pveMFHurtItemPrefab;
  }
}
