/*
 * Lays out the star-up panel in two parts: the unit with its name, rule and build button at the
 * left, and the mobile of stars at the right. The unit's picture and the add button overlap, since
 * the class shows one or the other.
 */
import { Button } from '../../engine/ui/Button';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, has, picture, placed, row, screen, text } from '../../foundation/layout/pieces';
import starsPrefab from '../../home/items/starsPrefab.layout';
import { activityHead } from '../activityHead';
import { upStarGiftPrefab } from './upStarGiftPrefab';

/**
 * Keeps both parts in step: the unit side ends where the mobile begins.
 */
const mobileWidth = 792;
const outline = { color: color.ink, width: 3 };

/**
 * The row of stars is 792 - 24 = 768 wide; five stars of 148 with four gaps of 6 take 764.
 */
export default screen(upStarGiftPrefab, [
  box('unitSide', { left: 0, right: mobileWidth, bottom: 0, height: 570 }, [
    picture('_unit', '', { bottom: 116, width: 372, height: 442 }),
    picture('_btnAdd', 'ui/event/emptyPlinth', { bottom: 130, width: 270, height: 330, with: has(Button) }),
    placed('_stars1', starsPrefab, { bottom: 150, width: 100, height: 18, scale: 1.3 }),
    text('_labUnit', { left: 20, right: 8, bottom: 112, size: 24, bold: true, align: 'center', outline }),
    text('_labRule', {
      ...{ left: 24, right: 4, bottom: 66, height: 44, size: 16, flow: 'fit', align: 'center', outline },
      color: '#c9dde8',
    }),
    button('_btnBuild', '8_upStarGift_9', { bottom: 14, width: 220, height: 48 }),
  ]),
  picture('mobile', 'ui/event/mobileBar', { right: 0, bottom: 524, width: mobileWidth, height: 66 }),
  row('_stars', { right: 12, bottom: 14, width: mobileWidth - 24, height: 520, gap: 6, justify: 'center' }),
  ...activityHead,
]);
