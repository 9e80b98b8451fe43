/*
 * Lays out a cell of 100 by 106: the unit's icon at the bottom, the two marks, and a Button on the
 * cell itself.
 */
import { Button } from '../../engine/ui/Button';
import { has, placed, widget } from '../../foundation/layout/pieces';
import { chosenMark } from '../../home/items/chosenMark';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { upMark } from './upMark';
import { workshopAddHeroItem } from './workshopAddHeroItem';

export default widget(workshopAddHeroItem, 100, 106, [placed('_icon', itemIcon, { bottom: 0 }), chosenMark, upMark], {
  with: has(Button),
});
