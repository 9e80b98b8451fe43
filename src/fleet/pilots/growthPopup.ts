import { Reminder } from '../../data/reminders/Reminder';
import { amberButton, popup, redDot } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { box, has, type Piece, placed, row } from '../../foundation/layout/pieces';
import card_up_text from '../../units/rise/card_up_text';
import pilotItem from './pilotItem';

export const bodyWidth = 772;
export const besideCard = 190;

interface GrowthLook {
  title: string;
  height: number;
  /** Language keys of the price's heading and of the button. */
  price: string;
  action: string;
}

/** What raising a pilot brings and costs: who it is on the left, the gains beside them, and the way on below. */
export function growthPopup({ title, height, price, action }: GrowthLook, more: Piece[]): Piece {
  return popup(title, { width: bodyWidth + 48, height }, [
    box('who', { left: 0, top: 0, width: 160, height: 214 }, [placed('_who', pilotItem, { scale: 1.42 })]),
    heading('6_pilot_10005', { left: besideCard, top: 88 }),
    placed('_gain0', card_up_text, { left: besideCard, right: 0, top: 114 }),
    placed('_gain1', card_up_text, { left: besideCard, right: 0, top: 166 }),
    ...more,
    box('_price', { left: 0, right: 0, bottom: 0, height: 92 }, [
      heading(price, { left: 0, top: 0 }),
      row('_costs', { left: 0, bottom: 0, width: 500, height: 62, gap: 12, justify: 'start' }),
      amberButton('_btnRise', action, { right: 0, bottom: 2, width: 220, height: 58, size: 26, with: has(Reminder) }, [
        redDot(),
      ]),
    ]),
  ]);
}
