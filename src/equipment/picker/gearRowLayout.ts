/*
 * Builds the frame that the rows of a picker share, 604 by 112: the ground, the pieces the caller
 * brings, the change of power with its two arrows at the top right, and the buttons beneath it.
 * The caller's pieces have to keep clear of that right side themselves; attributesLeft tells them
 * where their texts begin.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { amberButton, button, redDot } from '../../foundation/layout/controls';
import {
  framed,
  has,
  type Piece,
  picture,
  row,
  type ScreenClass,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';

/**
 * One spot for all three buttons, which therefore cover one another: no more than one of them
 * should be active at a time. In a row of 604 by 112 it spans 470 to 592 across and 56 to 102
 * down, below the change, which ends at 40.
 */
const place = { right: 12, bottom: 10, width: 122, height: 46, with: has(Reminder) };
export const attributesLeft = 116;

/** `pieces`: icon, attributes and skills. On the right stands what it changes, with the button for it. */
export const gearRow = (type: ScreenClass, pieces: Piece[]): Piece =>
  widget(type, 604, 112, [
    framed('_ground', 'ui/row', whole),
    ...pieces,
    row('change', { right: 14, top: 12, width: 240, height: 28, gap: 6, justify: 'end' }, [
      text('_txt_power', { size: 18, bold: true }),
      picture('_arrow_green', '$bundleRes/public/img/arrow_green', { width: 18, height: 18 }),
      picture('_arrow_red', '$bundleRes/public/img/arrow_red', { width: 18, height: 18 }),
    ]),
    button('_btn_unwear', '6_torvik_10026', { ...place, size: 18 }),
    button('_btn_wear', '1_cardChipCompound_10004', { ...place, size: 18 }, [redDot()]),
    amberButton('_btn_best', '1_cardChipCompound_10004', { ...place, size: 20 }, [redDot()]),
  ]);
