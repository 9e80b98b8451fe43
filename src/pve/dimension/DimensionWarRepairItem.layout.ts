/*
 * Lays out one unit of the repair list: its card, a bar and a percentage. The empty _touch box
 * comes last and covers everything, so that touches reach DimensionWarRepairItem and not the card
 * beneath.
 */
import { Button } from '../../engine/ui/Button';
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, has, placed, text, widget } from '../../foundation/layout/pieces';
import card from '../../units/pieces/cardItem.layout';
import { DimensionWarRepairItem } from './DimensionWarRepairItem';

export default widget(
  DimensionWarRepairItem,
  190,
  346,
  [
    placed('_card', card, { top: 0 }),
    progressBar('_bar', { left: 8, width: 174, bottom: 32, height: 10, tint: color.green }),
    text('_labHealth', { left: 8, right: 8, bottom: 4, size: 19, bold: true, align: 'center' }),
    box('_touch', { left: 0, right: 0, top: 0, bottom: 0, blocks: true }),
  ],
  { with: has(Button) },
);
