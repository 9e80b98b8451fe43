/*
 * Lays out a 100 by 100 cell for the chip picker, with the chip icon, the chosen mark and a button
 * for touches.
 */
import { Button } from '../../engine/ui/Button';
import { has, placed, widget } from '../../foundation/layout/pieces';
import { chosenMark } from '../../home/items/chosenMark';
import chipIcon from '../chips/chipIconPrefab.layout';
import { cardChipCompoundPickOnItemPrefab } from './cardChipCompoundPickOnItemPrefab';

export default widget(cardChipCompoundPickOnItemPrefab, 100, 100, [placed('_icon', chipIcon), chosenMark], {
  with: has(Button),
});
