/*
 * Arranges the large unit card under the node names that cardItem fills. Pictures with an empty
 * path get their image when a record is shown, and the glow, rarity badge, lock and team tag start
 * inactive because a record may have no use for them.
 */
import { Reminder } from '../../data/Reminder';
import { redDot } from '../../foundation/layout/controls';
import { box, column, fill, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { cardItem } from './cardItem';
import { starRow } from './starRow';

/**
 * Stars of 26 make a row of 130 on the 190 wide card. Name and level take 23 + 20 = 43 of the 46
 * that their column is high. `_nodeRed` is a 1 by 1 corner node that carries the Reminder, with
 * the red dot as its child.
 */
export default widget(cardItem, 190, 290, [
  box('_card', whole, [
    framed('base', 'ui/panel', whole),
    picture('_img_bg', '', whole),
    picture('_aura', 'ui/glow', { top: 10, width: 220, height: 220, active: false }),
    picture('_img_icon', '', { top: 2, width: 186, height: 255 }),
    picture('_foot', '', whole),
    picture('_race', '', { left: 9, top: 10, width: 38, height: 38 }),
    picture('_rankBg', '', { right: 8, top: 12, width: 64, height: 30, active: false }),
    picture('_lock', 'ui/lock', { right: 10, top: 48, width: 24, height: 24, active: false }),
    framed('_team', 'ui/tag', { left: 0, top: 56, width: 84, height: 26, active: false }, [
      text('_teamstr', { size: 16, bold: true, left: 5, right: 5, align: 'center', color: '#2b1a04' }),
    ]),
    placed('_stars', starRow(26, 'center'), { bottom: 54 }),
    column('words', { left: 8, right: 8, bottom: 1, height: 46, gap: 0, justify: 'center' }, [
      text('_name', { size: 19, bold: true, width: 170, height: 23 }),
      text('_level', { size: 16, weight: 600, width: 170, height: 20 }),
    ]),
    fill('_nodeRed', '#000000', { right: 0, top: 0, width: 1, height: 1, with: has(Reminder) }, [redDot()]),
  ]),
]);
