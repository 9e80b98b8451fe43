/*
 * Shows one unit in a line of 232 x 76 that has two states. The filled one has the item's icon,
 * name and a second text; the empty one has a frame with a plus and a single word. The two methods
 * switch the same nodes and both set the name's colour, so a line can go from either state to the
 * other without traces of the last one.
 */
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { type Box, column, fill, type Piece, picture, placed, text, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import itemIcon from '../../home/items/itemIconPrefab';

export class UnitLine extends Thor {
  /** `second` is a text, or a language key; `isDone` covers what has come already. */
  show(id: number, second: string, isDone = false): void {
    const { _icon, _free, _labName, _labSecond, _done } = this.$ui;
    // The icon and the empty frame share one place at the left, so exactly one of them is on.
    _icon.active = true;
    _free.active = false;
    _icon.$itemIconPrefab.setData({ id });
    _labName.$i18nLabel.init(AppMain.Invoke.Bag.GetNameById(id));
    _labName.$Label.color = isDone ? color.dim : color.text;
    _labSecond.active = true;
    _labSecond.$i18nLabel.init(second);
    _done.active = isDone;
  }

  /** Nobody stands there yet. */
  showEmpty(word: string): void {
    const { _icon, _free, _labName, _labSecond, _done } = this.$ui;
    // The second text and the cover keep their old contents while hidden; a later call of show
    // sets or switches them again.
    _icon.active = _labSecond.active = _done.active = false;
    _free.active = true;
    _labName.$i18nLabel.init(word);
    _labName.$Label.color = color.cyan;
  }
}

/** Somebody or something that a pool gives: its icon, its name, and a word about it. */
export const unitLine = (name: string, place: Box = {}): Piece =>
  placed(
    name,
    widget(UnitLine, 232, 76, [
      picture('_free', '$bundleRes/public/common_frame/item_4', { left: 0, width: 76, height: 76, active: false }, [
        picture('add', 'ui/icon/add', { width: 30, height: 30, color: color.amber }),
      ]),
      placed('_icon', itemIcon, { left: 0, width: 76, height: 76 }),
      fill('_done', color.ink, { left: 2, top: 2, width: 72, height: 64, opacity: 184, active: false }, [
        text('_labDone', { key: '4_wish62', size: 16, bold: true, left: 2, right: 2, align: 'center' }),
      ]),
      column('words', { left: 90, width: 142, height: 76, gap: 3, align: 'start', justify: 'center' }, [
        text('_labName', { size: 20, bold: true, width: 142, align: 'left' }),
        text('_labSecond', { size: 16, width: 142, align: 'left', color: color.dim }),
      ]),
    ]),
    place,
  );

/**
 * This merges the class into the map of component names for the type checker, and does nothing at
 * run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    UnitLine: UnitLine;
  }
}
