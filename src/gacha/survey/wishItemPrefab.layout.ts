/*
 * Lays out a find in two forms around one rock: `_btn` with a plain icon, and `_target` with a
 * large card, a name and a tag. The target's parts begin inactive, and wishItemPrefab switches
 * between the forms. The widget itself is only 10 x 10, as the pieces spread around its middle.
 * The tag begins 196 - 2 - 32 = 162 from the top, so it overlaps the foot of the 168 high card by
 * 6.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { wishItemPrefab } from './wishItemPrefab';

const pressable = has(Button);

/** A find on its rock; the one that is looked for is larger and gold. */
export default widget(wishItemPrefab, 10, 10, [
  picture('_rock', '', { centerY: -10, width: 184, height: 144 }),
  picture('_glow', 'ui/glow', {
    width: 420,
    height: 420,
    shines: true,
    color: color.amber,
    opacity: 130,
    active: false,
  }),
  box('_btn', { width: 84, height: 84, blocks: true, with: pressable }, [
    placed('_icon', itemIcon, { ...whole, width: 78, height: 78 }),
  ]),
  box('_target', { width: 168, height: 196, active: false }, [
    picture('_card', '', { top: 0, width: 168, height: 168 }),
    box('_empty', { top: 0, width: 168, height: 168, active: false }, [
      framed('frame', 'ui/panelAmber', whole),
      picture('add', 'ui/icon/add', { width: 60, height: 60, color: color.amber }),
    ]),
    text('_labName', { top: 124, left: 6, right: 6, size: 20, bold: true, align: 'center' }),
    framed('tag', 'ui/bandTitle', { bottom: 2, width: 132, height: 32 }, [
      text('_labTarget', { size: 18, bold: true, left: 18, right: 18, align: 'center', color: color.onAmber }),
    ]),
  ]),
]);
