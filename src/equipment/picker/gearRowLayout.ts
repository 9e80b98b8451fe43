import { Reminder } from '../../data/reminders/Reminder';
import { amberButton, button, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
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

const place = { right: 12, bottom: 10, width: 122, height: 46, with: has(Reminder) };
const left = 116;
/** What the buttons and the skill before them take. */
const right = 212;

/** Where the second attribute stands. */
const besideFirst = { left: left + 122, width: 170, top: 16 };
export const belowFirst = { left, width: 224, top: 62 };

/** Icon and attributes on the left, skills in the middle, and on the right what it changes with the button for it. */
export const gearRow = (
  type: ScreenClass,
  icon: Piece,
  skills: Piece[],
  besides: Piece[] = [],
  second = besideFirst,
): Piece =>
  widget(type, 604, 112, [
    framed('_ground', 'ui/row', whole),
    icon,
    text('_txt_atr', { size: 20, bold: true, left, width: 116, top: 16 }),
    text('_txt_atr2', { size: 20, bold: true, ...second }),
    ...besides,
    ...skills,
    row('change', { right: 14, top: 12, width: 240, height: 28, gap: 6, justify: 'end' }, [
      text('_txt_power', { size: 18, bold: true }),
      picture('_arrow_green', '$bundleRes/public/img/arrow_green', { width: 18, height: 18 }),
      picture('_arrow_red', '$bundleRes/public/img/arrow_red', { width: 18, height: 18 }),
    ]),
    button('_btn_unwear', '6_torvik_10026', { ...place, size: 18 }),
    button('_btn_wear', '1_cardChipCompound_10004', { ...place, size: 18 }, [redDot()]),
    amberButton('_btn_best', '1_cardChipCompound_10004', { ...place, size: 20 }, [redDot()]),
  ]);

export const secondLine = (name: string, top: number): Piece =>
  text(name, { size: 16, color: color.dim, left, right, top });
