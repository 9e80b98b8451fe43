/*
 * Draws one damage mark as a small tile: the amount, the picture of a reward item, and a dimmed
 * look with a tick once it is reached. Whoever owns the tile hands it a Mark through setData, and
 * a tap runs the open function that came with it.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import type { ItemEntry } from '../../net/protocol';

interface Mark {
  hurt: number;
  show_items: ItemEntry[];
  isReached: boolean;
  open(): void;
}

/** A mark on the boss, and what reaching it brings. */
export class pveMFHurtItemPrefab extends DataThor<Mark> {
  protected override show({ hurt, show_items, isReached }: Mark): void {
    const { _ground, _labHurt, _icon, _done } = this.$ui;
    _labHurt.$Label.string = CoinTool.overLength(hurt);
    _labHurt.$Label.color = isReached ? '#ffe0a0' : '#ffffff';
    // One picture stands for the whole reward, so show_items needs at least one entry; an empty
    // list would throw here.
    _icon.$itemIconPrefab.setData({ id: show_items[0].id });
    _icon.opacity = isReached ? 90 : 255;
    _done.active = isReached;
    _ground.opacity = isReached ? 150 : 255;
  }

  _onTouchEnd(): void {
    // A tap before the first setData finds no data and does nothing.
    this.data?.open();
  }
}

export default widget(
  pveMFHurtItemPrefab,
  132,
  58,
  [
    framed('_ground', 'ui/panel', whole),
    text('_labHurt', { left: 10, width: 62, size: 20, bold: true }),
    placed('_icon', itemIcon, { right: 5, width: 48, height: 48 }),
    picture('_done', 'ui/check', { right: 16, width: 26, height: 26, active: false, color: color.green }),
  ],
  { with: has(Button) },
);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    pveMFHurtItemPrefab: pveMFHurtItemPrefab;
  }
}
