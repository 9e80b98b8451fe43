/*
 * Lays out one entry of a choice: the item icon, the chosen mark, and a Button on the whole.
 */
import { Button } from '../../engine/ui/Button';
import { has, placed, widget } from '../../foundation/layout/pieces';
import { chosenMark } from './chosenMark';
import itemIcon from './itemIconPrefab.layout';
import { itemIconSelect } from './itemIconSelect';

export default widget(itemIconSelect, 100, 100, [placed('_icon', itemIcon), chosenMark], { with: has(Button) });
