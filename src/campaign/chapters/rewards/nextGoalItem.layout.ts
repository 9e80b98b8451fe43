/*
 * Lays out a goal card of 212 by 62 for nextGoalItem, with the icon at the left and two lines of
 * text beside it. The whole card is a Button.
 */
import { Button } from '../../../engine/ui/Button';
import { color } from '../../../foundation/layout/look';
import { framed, has, picture, placed, text, whole, widget } from '../../../foundation/layout/pieces';
import itemIcon from '../../../home/items/itemIconPrefab.layout';
import { nextGoalItem } from './nextGoalItem';

/**
 * The dot starts hidden and sticks out 3 to the right and 5 above the card.
 */
export default widget(nextGoalItem, 212, 62, [
  framed('_img_goal', 'ui/panel', { ...whole, with: has(Button) }, [
    placed('_icon', itemIcon, { left: 6, width: 50, height: 50 }),
    text('_txt_desc', { left: 64, right: 10, top: 8, size: 17, weight: 600 }),
    text('_txt_progress', { left: 64, right: 10, bottom: 8, size: 16, weight: 600, color: color.dim }),
    picture('_img_ready', 'ui/dot', { right: -3, top: -5, width: 16, height: 16, active: false }),
  ]),
]);
