/*
 * Lays a bagDrop out as a button of 100 by 100 with an item icon and the chosen mark.
 */
import { Button } from '../../engine/ui/Button';
import { has, placed, widget } from '../../foundation/layout/pieces';
import { chosenMark } from '../items/chosenMark';
import itemIcon from '../items/itemIconPrefab.layout';
import { bagDrop } from './bagDrop';

export default widget(bagDrop, 100, 100, [placed('_icon', itemIcon), chosenMark], { with: has(Button) });
