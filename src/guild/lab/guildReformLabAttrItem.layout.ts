/*
 * Builds a card of 354 by 128 for whichever screen class is passed in, with the whole card acting
 * as the button. The progress bar and the _locked row share the bottom strip (18 to 26 and 12 to
 * 38 above the edge), so the class must show one and hide the other. _locked starts hidden, and
 * _dot covers the card to carry the Reminder.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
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
import { guildReformLabAttrItem } from './guildReformLabAttrItem';

/** A reform as a card. */
export const reformCard = (type: ScreenClass): Piece =>
  widget(
    type,
    354,
    128,
    [
      framed('ground', 'ui/panel', whole),
      picture('_icon', '', { left: 14, width: 84, height: 84 }),
      text('_labName', { left: 112, right: 84, top: 13, size: 21, bold: true }),
      text('_labLevel', { right: 16, top: 13, width: 66, size: 21, bold: true, color: color.cyan, align: 'right' }),
      text('_labText', {
        ...{ left: 112, right: 14, top: 42, height: 44, size: 17, flow: 'fit', align: 'left', valign: 'top' },
        color: color.dim,
      }),
      progressBar('_bar', { left: 112, right: 16, bottom: 18, height: 8 }),
      row('_locked', { left: 112, right: 14, bottom: 12, height: 26, gap: 8, active: false }, [
        picture('lock', 'ui/lock', { width: 18, height: 20 }),
        text('_labMissing', { width: 190, size: 17, weight: 600, align: 'left', color: '#ff9a7a' }),
      ]),
      box('_dot', { ...whole, with: has(Reminder) }, [redDot()]),
    ],
    { with: has(Button) },
  );

/**
 * The card tied to guildReformLabAttrItem, which serves as the cell of the lab's list of groups.
 */
export default reformCard(guildReformLabAttrItem);
