/*
 * Lays out the breakthrough popup as a tree of named pieces bound to `card_step_up`. The picture
 * takes the left side, while the other pieces share one left edge and stack down from the top or
 * up from the bottom. The underscored names are those the class reads through `$ui` or repeats in
 * its touch handlers, so a name has to change in both places.
 */
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, clipped, fill, picture, placed, row, screen, text, whole } from '../../foundation/layout/pieces';
import costCount from '../../home/prices/costCount.layout';
import { card_step_up } from './card_step_up';
import card_up_text, { riseWidth } from './card_up_text.layout';

/**
 * Left edge of the column beside the picture. With `riseWidth` at 500 the column ends at 786,
 * short of the popup's 840.
 */
const left = 286;

/**
 * The four rows lie at 56, 106, 156 and 206; at 46 high the last one ends at 252, ten above the
 * skill box. At the bottom, 246 + 8 + 246 and 180 + 12 + 308 both fill the column's 500.
 */
export default screen(card_step_up, [
  popup('5_card_step_up_1', { width: 840, height: 620 }, [
    clipped('picture', { left: -20, top: 0, bottom: 0, width: 290 }, [
      picture('_img_hero', '', { width: 560, height: 665, centerY: -60 }),
    ]),
    box('cap', { left, top: 0, width: riseWidth, height: 50 }, [
      fill('ground', color.amber, { ...whole, opacity: 40 }),
      text('name', { key: '5_card_step_up_2', size: 20, weight: 600, left: 16, width: 170 }),
      text('_label1', { size: 22, right: 228, width: 100, color: color.dim }),
      picture('arrow', 'ui/next', { right: 188, width: 10, height: 16 }),
      text('_label2', { size: 32, bold: true, right: 30, width: 130, color: color.amber }),
    ]),
    ...[1, 2, 3, 4].map((line, index) => placed(`_card_up_text${line}`, card_up_text, { left, top: 56 + index * 50 })),
    box('_skillNode', { left, top: 262, width: riseWidth, height: 122 }, [
      heading('5_card_step_up_3', { left: 0, top: 0 }),
      row('_skillNode1', { left: 0, right: 0, top: 26, height: 92, gap: 10, justify: 'start' }),
    ]),
    heading('2_10008', { left, bottom: 112 }),
    placed('_need1', costCount, { left, bottom: 66, width: 246 }),
    placed('_need2', costCount, { left: left + 254, bottom: 66, width: 246 }),
    button('_btnClose1', '2_10007', { left, bottom: 0, width: 180, height: 54 }),
    amberButton('_btn_up_step', '2_10002', { left: left + 192, bottom: 0, width: 308, height: 54, size: 24 }),
  ]),
]);
