/*
 * Places the nodes that vip_item fills by name, on a card of 222 by 368. The buy button and the
 * bought label take the same strip at the bottom, because only one of them is active at a time.
 */
import { Reminder } from '../../data/Reminder';
import { button, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, framed, has, picture, placed, row, text, whole, widget } from '../../foundation/layout/pieces';
import packCrate from '../packs/packCrate.layout';
import { vip_item } from './vip_item';

const edge = { left: 12, right: 12, align: 'center' as const };

/**
 * The contents end at 184 + 108 = 292 and the button begins at 368 - 14 - 50 = 304, which leaves
 * 12 between them.
 */
export default widget(vip_item, 222, 368, [
  framed('ground', 'ui/panelBig', whole),
  text('_labLevel', { ...edge, top: 13, size: 17, bold: true }),
  box('_stand', { bottom: 186, width: 330, height: 300, anchorY: 0 }, [placed('_crateOf', packCrate, { bottom: 0 })]),
  column('_contents', { left: 0, right: 0, top: 184, height: 108, gap: 0 }),
  button('_btnBuy', '', { left: 12, right: 12, bottom: 14, height: 50, with: has(Reminder) }, [
    row('price', { ...whole, gap: 8, justify: 'center' }, [
      picture('_coin', '', { width: 30, height: 30 }),
      text('_labPrice', { size: 22, bold: true }),
    ]),
    redDot(),
  ]),
  text('_labBought', { key: '2_10021', ...edge, bottom: 26, size: 20, color: color.dim }),
]);
