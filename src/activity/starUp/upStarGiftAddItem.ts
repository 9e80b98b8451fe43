/*
 * Draws one unit in the picker and passes taps back. It holds no state of its own: the picker
 * works out whether the unit can be chosen and is marked, and rebuilds the cells after a tap has
 * changed that.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { color } from '../../foundation/layout/look';
import { box, fill, has, placed, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { chosenMark } from '../../home/items/chosenMark';
import itemIcon from '../../home/items/itemIconPrefab';

export interface UnitToRaise {
  id: number;
  isGet: boolean;
  isSelect: boolean;
  /**
   * Called below as a bare function, detached from its object, so it has to work without this; the
   * picker passes an arrow function.
   */
  select(): void;
}

/** A unit whose stars may count; only one that the player has had can be chosen. */
export class upStarGiftAddItem extends DataThor<UnitToRaise> {
  protected override show({ id, isGet, isSelect }: UnitToRaise): void {
    const { _icon, _labName, _mask, _chosen } = this.$ui;
    _icon.$itemIconPrefab.setData({ id });
    _labName.$i18nLabel.init(AppMain.Invoke.Card.GetNameById(id));
    // The shade lies over units that the player hasn't had, those whose star is 0.
    _mask.active = !isGet;
    _chosen.active = isSelect;
  }

  _onTouchEnd(): void {
    const { isGet, select } = this.content;
    if (isGet) select();
    else TooltipText.i18nShow('7_activity17');
  }
}

const size = 100;

export default widget(
  upStarGiftAddItem,
  132,
  144,
  [
    box('unit', { top: 6, width: size, height: size }, [
      placed('_icon', itemIcon),
      fill('_mask', color.shade, { width: size, height: size, opacity: 170 }),
      chosenMark,
    ]),
    text('_labName', { bottom: 2, width: 128, size: 17, weight: 600, align: 'center' }),
  ],
  { with: has(Button) },
);
