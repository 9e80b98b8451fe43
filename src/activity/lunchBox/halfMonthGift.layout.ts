/*
 * Lays out nodes for halfMonthGift: a column at the left with the summary and the purchase, and at
 * the right the picture of the box with the grid of trays over it. The class reaches nodes such as
 * _trays, _sure and _btnBuy by these names through $ui, so a name changed here must change there
 * too.
 */
import { amberButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, grid, picture, screen, text } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { activityHead } from '../activityHead';
import { halfMonthGift } from './halfMonthGift';

const lunch = { width: 744, height: 520 };
/**
 * Keeps the column clear of the box: 744 + 36 = 780 from the right edge, while the box itself ends
 * at 16 + 744 = 760.
 */
const sideRight = lunch.width + 36;

/**
 * _btnBuy and _bought overlap at the foot of the column, which works because the class has just
 * one of them active at a time.
 */
export default screen(halfMonthGift, [
  box('side', { left: 0, right: sideRight, bottom: 0, height: 560 }, [
    picture('lid', 'ui/event/lunchLid', { bottom: 330, width: 300, height: 210 }),
    framed('sum', 'ui/panel', { left: 24, right: 0, bottom: 116, height: 196 }, [
      text('title', { key: '7_activity2', left: 18, right: 18, top: 14, size: 20, bold: true, color: color.amber }),
      text('line', {
        key: '7_activity3',
        left: 18,
        right: 14,
        top: 42,
        height: 40,
        size: 16,
        flow: 'fit',
        valign: 'top',
      }),
      rewards('_sure', { left: 18, bottom: 14, size: 84, most: 1 }),
      text('_choices', { left: 116, right: 12, bottom: 22, height: 66, size: 17, flow: 'fit', color: '#c9dde8' }),
    ]),
    amberButton('_btnBuy', '2_10018', { left: 24, right: 0, bottom: 36, height: 62, size: 25 }),
    text('_bought', {
      ...{ left: 24, right: 0, bottom: 50, size: 22, bold: true, align: 'center' },
      outline: { color: color.ink, width: 3 },
    }),
  ]),
  picture('lunchBox', 'ui/event/lunchBox', { right: 16, bottom: 24, ...lunch }),
  grid('_trays', { right: 46, bottom: 50, width: lunch.width - 60, height: lunch.height - 52, gap: 8 }),
  ...activityHead,
]);
