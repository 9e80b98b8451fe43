/*
 * Lays out a crew place as one 100 by 100 panel: a plus for the empty state and a unit icon that
 * starts hidden, with an up mark and a red dot.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, placed, whole, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { upMark } from './upMark';
import { workshopFacilitiesHero } from './workshopFacilitiesHero';

export default widget(workshopFacilitiesHero, 100, 100, [
  framed(
    '_place',
    'ui/panel',
    {
      ...whole,
      // Both components go on the _place node itself, where the class looks up $Reminder.
      with: (node) => {
        has(Button)(node);
        has(Reminder)(node);
      },
    },
    [
      picture('_add', 'ui/icon/plus', { width: 38, height: 38, color: color.cyan }),
      placed('_unit', itemIcon, { active: false }),
      upMark,
      redDot({ right: -5, top: -5 }),
    ],
  ),
]);
