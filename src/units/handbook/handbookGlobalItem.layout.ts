/*
 * Lays out a row of 640 by 52: a ground, a second panel that covers it, a level text, two
 * attribute groups and a check mark. handbookGlobalItem finds these pieces by name, so names here
 * and there must change together.
 */
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { handbookGlobalItem } from './handbookGlobalItem';

/**
 * Slot 0 spans 110 to 340; slot 1 starts at 110 + 238 = 348, which leaves 8 between them.
 */
const attribute = (slot: number): Piece =>
  box('attribute', { left: 110 + slot * 238, width: 230, height: 40 }, [
    picture(`_carrier_proPic${slot}`, '', { left: 0, width: 26, height: 26 }),
    text(`_carrier_proName${slot}`, { size: 17, left: 34, width: 116, color: color.dim }),
    text(`_carrier_proValue${slot}`, { size: 19, bold: true, right: 0, width: 74 }),
  ]);

export default widget(handbookGlobalItem, 640, 52, [
  framed('ground', 'ui/row', whole),
  framed('_img_bg_tips', 'ui/panelOn', whole),
  text('_txt_level', { size: 20, bold: true, left: 16, width: 80 }),
  attribute(0),
  attribute(1),
  picture('_reached', 'ui/check', { right: 14, width: 22, height: 22 }),
]);
