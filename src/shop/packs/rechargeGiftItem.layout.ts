/*
 * Builds the widget of one pack for sale: a crate above, and below it a panel with the name, the
 * contents, the worth and the price. The whole card carries a Button.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot, tag } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, framed, has, placed, text, whole, widget } from '../../foundation/layout/pieces';
import packCrate from './packCrate.layout';
import { rechargeGiftItem } from './rechargeGiftItem';

const edge = { left: 16, right: 16 };

/**
 * The crate's bottom of 270 equals the panel's height, so it stands right on it. Inside the panel
 * the contents run from 48 to 160, the worth starts at 170 and the button at 200.
 */
export default widget(
  rechargeGiftItem,
  256,
  590,
  [
    placed('_crateOf', packCrate, { bottom: 270 }),
    framed('_label', 'ui/panelBig', { left: 0, right: 0, bottom: 0, height: 270, with: has(Reminder) }, [
      text('_labName', { left: 16, right: 78, top: 15, size: 21, bold: true }),
      text('_labLeft', { right: 14, top: 18, width: 66, size: 16, color: color.dim }),
      column('_contents', { left: 0, right: 0, top: 48, height: 112, gap: 0 }),
      text('_labWorth', { ...edge, top: 170, size: 16, align: 'center', color: color.dim }),
      framed('_price', 'ui/button', { left: 12, right: 12, bottom: 14, height: 56 }, [
        text('_labPrice', { left: 8, right: 8, size: 24, bold: true, align: 'center' }),
      ]),
      redDot({ right: -4, top: -4 }),
    ]),
    tag('_imgNew', 'ui_new', { left: 8, bottom: 262, width: 56, height: 26, active: false }),
  ],
  { ...whole, with: has(Button) },
);
