/*
 * Builds the page of one tier, the same for both but for the delivery picture and the tier number
 * given to firstPay_node. On the left stands the unit with its name, stars and a button to look at
 * it; on the right the progress, the reward rows and one button. That component fills in the unit,
 * the texts and the rows.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { amberButton, button, redDot } from '../../foundation/layout/controls';
import {
  box,
  clipped,
  column,
  has,
  type Piece,
  picture,
  placed,
  richText,
  screen,
  text,
} from '../../foundation/layout/pieces';
import starsPrefab from '../../home/items/starsPrefab';
import { firstPay_node } from './firstPay_node';

/** A tier of the first top-ups: the unit that it brings, and what else comes when. */
export const firstPayPage = (tierId: 1 | 2): Piece =>
  screen(
    firstPay_node,
    [
      clipped('stage', { left: 0, top: 0, bottom: 0, width: 400 }, [
        picture('delivery', `ui/shop/delivery${tierId}`, { bottom: 0, width: 400, height: 470 }),
        picture('_unit', '', { bottom: 84, width: 290, height: 359 }),
        text('_labUnit', { left: 20, bottom: 44, width: 230, size: 26, bold: true, outline: 2 }),
        placed('_stars', starsPrefab, { left: 20, bottom: 14 }),
        button('_btnLook', 'shop_look', { right: 14, bottom: 14, width: 110, height: 46, size: 18 }),
      ]),
      box('rewards', { left: 420, right: 0, top: 0, bottom: 0 }, [
        richText('_str1', { left: 4, top: 4, size: 20 }),
        column('_cells', { left: 0, right: 0, top: 40, height: 350, gap: 10 }),
        amberButton('_btn', '', { left: 0, right: 0, bottom: 0, height: 58, size: 24, with: has(Reminder) }, [
          redDot(),
        ]),
      ]),
    ],
    {
      // The class starts out with tier 1, so without this the second page would show the first
      // tier. It has to be set before start runs, because start already reads the tier's unit.
      with: (node) => {
        node.getComponent(firstPay_node)!.tierId = tierId;
      },
    },
  );
