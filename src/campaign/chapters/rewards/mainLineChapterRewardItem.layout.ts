/*
 * Lays out a reward card of 124 by 148 whose middle holds two pictures in one place: _img_reward
 * for things and _img_head for faces, of which the component turns on one. The face is 90 wide
 * inside a round mask, while the ring of 106 stands outside that mask and so isn't cut by it. The
 * claimed and ready marks stay inactive until show sets them.
 */
import { Mask } from '../../../engine/draw/Mask';
import { Button } from '../../../engine/ui/Button';
import { color } from '../../../foundation/layout/look';
import { box, framed, has, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { circle } from '../../../home/items/headPrefab.layout';
import { mainLineChapterRewardItem } from './mainLineChapterRewardItem';

export default widget(mainLineChapterRewardItem, 124, 148, [
  framed('_img_cell', 'ui/cell', { ...whole, with: has(Button) }, [
    picture('_img_glow', 'ui/glow', { centerY: 14, width: 120, height: 120, color: color.amber }),
    picture('_img_reward', '', { centerY: 14, width: 80, height: 80 }),
    box('_img_head', { centerY: 14, width: 90, height: 90 }, [
      box('round', { width: 90, height: 90, with: has(Mask, { polygon: circle }) }, [
        picture('_img_face', '', { width: 90, height: 90 }),
      ]),
      picture('frame', 'ui/ring', { width: 106, height: 106 }),
    ]),
    text('_txt_num', { right: 10, top: 8, width: 80, size: 18, bold: true, outline: { color: color.ink, width: 3 } }),
    text('_txt_desc', { left: 6, right: 6, bottom: 8, size: 17, weight: 600, align: 'center' }),
    picture('_img_claimed', 'ui/check', { centerY: 14, width: 44, height: 44, active: false }),
    picture('_img_ready', 'ui/dot', { right: 2, top: 2, width: 16, height: 16, active: false }),
  ]),
]);
