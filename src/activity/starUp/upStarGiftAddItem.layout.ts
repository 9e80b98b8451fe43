/*
 * Lays out one unit in the picker: an icon with a shade and a chosen mark, and the name below. The
 * class turns the shade and the mark on and off.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { box, fill, has, placed, text, widget } from '../../foundation/layout/pieces';
import { chosenMark } from '../../home/items/chosenMark';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { upStarGiftAddItem } from './upStarGiftAddItem';

/**
 * Shared by the box and the shade, so that the shade covers the whole box.
 */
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
